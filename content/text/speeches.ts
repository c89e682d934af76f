import type { TextEntry } from './table.ts';

const green = '#24ff00';

/** The steward, wife 2018, the secretary of the yamen and the matchmaker explain the game. A speech box holds 80 signs at most. */
export const speeches: Readonly<Record<string, TextEntry>> = {
  // The steward on heroes
  qv_guide_1: {
    text: [
      { text: '大人，门客的' },
      { text: '等级', color: green },
      { text: '与' },
      { text: '资质', color: green },
      { text: '越高，属性便越高。先提拔小的试试？小的不贵！' },
    ],
  },
  qv_guide_2: {
    text: [{ text: '使用' }, { text: '强化卷轴', color: green }, { text: '可提升书籍等级，只是偶尔会失手。失手了，权当练字。' }],
  },
  qv_guide_3: {
    text: [{ text: '使用' }, { text: '书籍宝典', color: green }, { text: '强化书籍，必定成功，大人可要收好！' }],
  },
  qv_门客资质: { text: '资质好比底子，底子越厚，升级时属性长得越快。点这里强化书籍，便可提升资质。' },

  // Wife 2018 on her household and on visits
  'qv_相公，外面风大': { text: '相公，外面风大，快进来。这是你我的亲密度，亲密度越高，日后孩儿的属性便越高。' },
  qv_然后呢: { text: '然后呢，这是魅力值。魅力越高，每次传唤与宠幸得来的红颜经验就越多。' },
  qv_好啦: { text: '好啦，旁的规矩都写在规则里，点一点便知。面要凉了，先吃饭。' },
  qv_guide_search_rule: {
    text: '相公，点下方的寻访，便可上街走走，会遇上许多奇事，也会结识新的红颜。见了她们，替我带盏灯去。',
  },
  qv_guide_search_rule_tips: { text: '每次寻访消耗2点运势，运势越高，越容易遇到红颜' },

  // The secretary on the yamen
  qv_恭迎大人前来衙门: {
    text: '恭迎大人！此处不动刀枪，只动嘴皮。派门客与别家门客论战，赢了，是大人慧眼；输了，是学生没备好茶。',
  },
  qv_进入衙门点击前来: {
    text: [
      { text: '大人点一点堂前候着的门客，便可派他前去论战。' },
      { text: '每日可免费出使4次，每次间隔60分钟。', color: green },
    ],
  },
  'qv_战斗方式: 我方出战': {
    text: '战斗方式: 我方出战一名门客，逐一与对方门客论战，直到血量耗尽，或说得对方无人敢应。',
  },
  qv_衙门系统如有疑问: { text: '衙门里若有不明之处，大人点一点规则便知。学生告退，润润嗓子去。' },

  // The matchmaker on marriages
  'qv_guide_meipo_老爷，少爷': { text: '哎哟老爷，少爷小姐都长大成人啦！点这里，老身这就替他们说一门好亲！' },
  qv_guide_meipo_通过招亲: { text: '招亲嘛，就是瞧瞧全服有谁来提亲，慢慢挑，不吃亏！' },
  qv_guide_meipo_老爷不妨点击提亲: { text: '好姻缘不等人！老爷不妨点击提亲，咱们先开这个口。' },
  qv_guide_meipo_指定提亲需输入: {
    text: '认得亲家的，输入对方编号便可指定提亲；不认得的，就全服提亲，人人招亲时都瞧得见。礼金用元宝或联姻道具都成！',
  },
  'qv_guide_meipo_在这里，老爷可以': { text: '这里都是全服来提亲的人家。功名要相当，属性要出挑，老身替您盯着呢！' },
  qv_guide_meipo_当少爷小姐联姻成功: { text: '恭喜老爷！往后亲家孩儿的属性也会添进咱家的势力，这才叫亲上加劲！' },
};
