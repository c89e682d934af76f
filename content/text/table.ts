import { speeches } from './speeches.ts';
import { templates } from './templates.ts';

/** A run of rich text. The size holds for the following runs too, the colour does not. */
export interface TextPiece {
  text: string;
  color?: string;
  size?: number;
}

/** What is shown for a text key: a text, parts and values joined, or rich text. */
export interface TextEntry {
  text: string | readonly string[] | readonly TextPiece[];
}

function filled(key: string): TextEntry {
  const words = key.split('_any_');
  const value = (place: number) => (words.length > 2 ? `_any_data_${place}` : '_any_');
  return { text: words.flatMap((word, place) => (place ? [value(place), word] : [word])).filter(Boolean) };
}

/** Keys that show another text than the key itself. */
const reworded: Readonly<Record<string, TextEntry>> = {
  '：': { text: ': ' },
  // Only for other currencies: in the game's home currency the client shows the sign without looking it up.
  '¥': { text: 'USD ' },
  // Shows in the palace for an official without a slogan, and for an empty throne.
  tindrel: { text: '这位子有些凉，坐久了就好。' },
  请官老爷再接再励哦: { text: '请官老爷再接再厉哦' },
  七日登陆: { text: '七日登录' },
  登陆天数: { text: '登录天数' },
  _any_日内登陆过的_any_: { text: ['_any_data_1', '日内登录过的', '_any_data_2'] },
  '属下凭借三寸不烂之舌将 _any_ 其下门客说的哑口无言': {
    text: ['属下凭借三寸不烂之舌将 ', '_any_', ' 其下门客说得哑口无言'],
  },
  '进行了_any_，获得 联盟经验+_any_、联盟财富+_any_个人贡献+_any_': {
    text: [
      '进行了',
      '_any_data_1',
      '，获得 联盟经验+',
      '_any_data_2',
      '、联盟财富+',
      '_any_data_3',
      '、个人贡献+',
      '_any_data_4',
    ],
  },

  '_any_已被_any_解散！': { text: ['_any_data_1', ' 已被 ', '_any_data_2', ' 解散！'] },
  累计充值_any_元即可享受该级特权: { text: ['累计充值', '_any_', '元宝即可享受该级特权'] },
  对_any_造成_any_伤害: { text: ['对 ', '_any_data_1', ' 造成 ', '_any_data_2', ' 伤害'] },
  '故意在宴会中放_any_捣乱，宴会分数': { text: ['故意在宴会中放', '_any_data_1', '捣乱，宴会分数', '_any_data_2'] },
  前往_any_的宴会中: { text: ['前往', '_any_', '的宴会中...'] },
  '举办了_any_，共有_any_人赴宴，其中_any_人前来捣乱。': {
    text: ['举办了', '_any_data_1', '，共有 ', '_any_data_2', ' 人赴宴，其中 ', '_any_data_3', ' 人前来捣乱。'],
  },
  // The same value in two places.
  '不知_any_在此，小的有眼无珠，还望_any_恕罪！': {
    text: ['不知', '_any_', '在此，小的有眼无珠，还望', '_any_', '恕罪！'],
  },

  普通同庆: { text: '普天同庆' },
  '是否屏蔽玩家发言24小时？': { text: '是否屏蔽该玩家的发言？' },
  '即日起，您每天将获得': {
    text: '即日起，您便是大晏的从九品命官。官不大，事不少：商农要管，兵粮要筹，百姓要护，俸禄照领。丹墀一百零八级，请您从这一级走起...',
  },
  '老爷，今日之后奴家': { text: '今日之后，灯铺门前那盏灯，只为你一人留着。提亲的话，我可记下了。' },
  次日清晨AAA: { text: '次日清晨，史官添了一行：新官昨夜送秦姑娘回灯铺，三条街，走了一个时辰。' },
};

/** Longer texts with a short key. */
const notes: Readonly<Record<string, TextEntry>> = {
  qv_guide_cell: { text: '解锁新功能: 牢房系统\n每日惩罚犯人即可领取丰厚奖励' },
  qv_guide_search: { text: '解锁新功能: 寻访系统\n可通过寻访解锁新红颜并获得大量亲密度' },
  qv_guide_yamun: { text: '解锁新功能: 衙门系统\n竞技系统，可使用门客与其他玩家进行论战' },
  qv_guide_children: { text: '解锁新功能: 子嗣系统\n大人与红颜生子后即可在子嗣系统中进行培养' },
  qv_guide_meipo: { text: '解锁新功能: 联姻系统\n成年子嗣可在联姻系统与其他玩家联姻' },

  qv_soilder_tip: {
    text: '1.升级门客提升武力可减少士兵消耗\n2.升级门客提升魅力可增加招募士兵数量\n3.经营资产可获得士兵哦！',
  },
  qv_随机: { text: '随机传唤，宠幸红颜知己可触发生子' },
  qv_席位解锁条件: { text: ['*席位达', '_any_', '个解锁一键培养'] },

  qv_zozuz_礼包: { text: '新的礼包每日更新\n明日登录，记得再来领取哦！' },
  qv_wx_gift_tip_2: { text: '关注公众号后即可在此页领取奖励' },
  qv_cd_gift_tip_2: { text: '次日登录后即可在此页领取门客' },
  qv_qr_gift_tip: { text: '累计登录七日后即可在此页领取红颜' },

  qv_hold_success_1: { text: '  老爷，【家宴】已准备就绪，快快邀请亲朋好友通过编号前来赴宴吧~' },
  qv_hold_success_2: { text: '  老爷，【官宴】已准备就绪，快快邀请亲朋好友通过编号前来赴宴吧~' },
  qv_宴会离线消息: {
    text: [
      { text: '大人离线期间，共有&nbsp;', color: '#ffffff', size: 42 },
      { text: '_any_data_1', color: '#24ff00', size: 42 },
      { text: '&nbsp;人前来赴宴，其中有&nbsp;', color: '#ffffff', size: 42 },
      { text: '_any_data_2', color: '#ff2300', size: 42 },
      { text: '&nbsp;捣乱，宴会分数&nbsp;', color: '#ffffff', size: 42 },
      { text: '_any_data_3', color: '_any_data_4', size: 42 },
    ],
  },

  // Those who run a server should write here how players can reach them.
  qv_客服信息: { text: '大人若遇难处，请记下编号与区服，联系所在平台的客服。' },
  qv_客服信息_国内: { text: '大人若遇难处，请记下编号与区服，联系所在平台的客服。' },
};

/** All keys that have a text in the table. The client shows any other key as it is written in the code. */
export const texts: Readonly<Record<string, TextEntry>> = {
  ...Object.fromEntries(templates.map((key) => [key, filled(key)])),
  ...reworded,
  ...notes,
  ...speeches,
};
