import type { Measure } from './deeds.ts';

/** A timed event, as its pages introduce it. */
interface Activity {
  name: string;
  /** In a race, "%" stands for the last rank that wins something. */
  desc: string;
  /**
   * The name of what is measured. It shows in conditions of prizes, above columns, and after "限时" as the name of a time-limited event.
   */
  event: string;
}

/** An event with prizes for certain scores. The score is how much the measure has risen since the event began. */
export interface Challenge extends Activity {
  measure: Measure;
  /** One prize for each score. */
  scores: readonly number[];
}

/** An event that pays by rank when it is over. */
export interface Race extends Activity {
  measure: Measure;
}

type ChallengeRow = readonly [
  id: number,
  measure: Measure,
  name: string,
  event: string,
  scores: readonly number[],
  desc?: string,
];
type RaceRow = readonly [id: number, measure: Measure, name: string, event: string, desc: string];

const challenges = (rows: readonly ChallengeRow[]): Record<number, Challenge> =>
  Object.fromEntries(rows.map(([id, measure, name, event, scores, desc = '']) => [id, { name, desc, event, measure, scores }]));

const races = (rows: readonly RaceRow[]): Record<number, Race> =>
  Object.fromEntries(rows.map(([id, measure, name, event, desc]) => [id, { name, desc, event, measure }]));

export const charge = challenges([
  [1, 'goldCharged', '每日充值', '充值金额', [60, 300, 680, 1280, 3280, 6480], '今日充值满足相应档次即可领取丰厚奖励！'],
  [
    2,
    'goldCharged',
    '累计充值',
    '累计充值',
    [300, 980, 1980, 3280, 6480, 12960, 20000],
    '金山非一日堆成，每过一档，另有厚礼相赠！',
  ],
  [3, 'chargeDay', '累天充值', '充值天数', [1, 2, 3, 5, 7, 10, 15], '细水长流，充值一日便记一日，日子越多礼越重！'],
]);

export const time = challenges([
  [1, 'goldSpent', '限时元宝消耗', '消耗元宝', [100, 500, 1000, 3000, 8000, 20000, 50000]],
  [2, 'intimacy', '限时亲密涨幅', '亲密度涨幅', [10, 30, 80, 200, 500, 1200, 3000]],
  [3, 'power', '限时势力涨幅', '势力涨幅', [3000, 10_000, 30_000, 100_000, 300_000, 1_000_000, 3_000_000]],
  [4, 'soldiersSpent', '限时士兵消耗', '消耗士兵', [10_000, 50_000, 200_000, 1_000_000, 5_000_000, 20_000_000, 80_000_000]],
  [5, 'coinSpent', '限时银两消耗', '消耗银两', [20_000, 100_000, 500_000, 2_000_000, 10_000_000, 50_000_000, 200_000_000]],
  [6, 'grainSpent', '限时粮食消耗', '消耗粮食', [10_000, 50_000, 200_000, 1_000_000, 5_000_000, 20_000_000, 80_000_000]],
  [7, 'login', '限时登录天数', '登录天数', [1, 2, 3, 4, 5, 6, 7]],
  [8, 'business', '限时经营商产', '经营商产次数', [20, 50, 100, 180, 300, 450, 600]],
  [9, 'agriculture', '限时经营农产', '经营农产次数', [20, 50, 100, 180, 300, 450, 600]],
  [10, 'military', '限时招募士兵', '招募士兵次数', [20, 50, 100, 180, 300, 450, 600]],
  [11, 'affair', '限时处理政务', '处理政务次数', [10, 25, 50, 80, 120, 180, 250]],
  [12, 'energyPill', '限时精力丹消耗', '消耗精力丹', [1, 3, 6, 10, 20, 40, 80]],
  [13, 'challengeLetter', '限时挑战书消耗', '消耗挑战书', [1, 3, 6, 10, 20, 40, 80]],
  [14, 'vigourPill', '限时活力丹消耗', '消耗活力丹', [1, 3, 6, 10, 20, 40, 80]],
  [15, 'staminaPill', '限时体力丹消耗', '消耗体力丹', [1, 3, 6, 10, 20, 40, 80]],
  [16, 'scroll', '限时卷轴消耗', '消耗强化卷轴', [5, 15, 30, 60, 120, 250, 500]],
  [17, 'study', '限时书院学习', '书院学习次数', [3, 8, 15, 25, 40, 60, 90]],
  [18, 'charm', '限时魅力涨幅', '魅力涨幅', [10, 30, 80, 200, 500, 1200, 3000]],
  [19, 'warlordKill', '限时击杀突厥王', '击杀突厥王', [1, 2, 3, 4, 5, 6, 7]],
  [20, 'yamenScore', '限时衙门积分', '衙门积分涨幅', [10, 30, 80, 150, 300, 600, 1000]],
  [21, 'banquetScore', '限时宴会分数', '宴会分数涨幅', [100, 300, 800, 2000, 5000, 10_000, 20_000]],
  [22, 'crusadeWin', '限时出兵讨伐', '讨伐胜利次数', [10, 30, 60, 100, 160, 240, 350]],
  [23, 'tradeWin', '限时世界通商', '通商胜利次数', [10, 30, 60, 100, 160, 240, 350]],
  [24, 'punish', '限时惩戒犯人', '惩戒犯人次数', [10, 30, 60, 100, 160, 240, 350]],
  [25, 'summons', '限时随机传唤', '随机传唤次数', [5, 15, 30, 50, 80, 120, 200]],
  [26, 'visit', '限时城中寻访', '寻访次数', [5, 15, 30, 50, 80, 120, 200]],
  [27, 'marriage', '限时子嗣联姻', '联姻次数', [1, 2, 3, 5, 8, 12, 18]],
]);

export const rank = races([
  [1, 'coinSpent', '银两消耗冲榜', '消耗银两', '活动期间，银两消耗排名前%名可领取丰盛奖励'],
  [2, 'campaign', '关卡进度冲榜', '关卡进度', '走得最远的%位，不必回头，朝廷有赏。'],
  [3, 'intimacy', '亲密涨幅冲榜', '亲密度涨幅', '公文搁一搁，回家吃饭。情意涨幅前%名有赏。'],
  [4, 'power', '势力涨幅冲榜', '势力涨幅', '不比家底，只比长势。涨得最多的%位有赏。'],
  // This event has no pictures and is never held. Its row only completes the table.
  [6, 'affair', '处理政务冲榜', '处理政务', '公文会生小的。批得最多的%位，师爷敬茶。'],
  [7, 'yamenScore', '衙门积分冲榜', '积分涨幅', '动嘴不动刀。积分涨得最多的%位，润喉有赏。'],
  [8, 'soldiersSpent', '士兵消耗冲榜', '消耗士兵', '养兵千日，用在这几日。用兵最多的%位有赏。'],
  [9, 'grainSpent', '粮食消耗冲榜', '消耗粮食', '仓空不丢人，放霉才丢人。开仓最多的%位有赏。'],
  [10, 'banquetScore', '宴会分数冲榜', '宴会分数', '满城都闻见酒香。席面最热闹的%位，礼部还礼。'],
]);

export const unionRank = races([
  [1, 'allianceExp', '联盟经验冲榜', '经验涨幅', '砖多成墙。经验涨得最多的%个联盟，全盟有赏。'],
  [2, 'power', '联盟势力冲榜', '势力涨幅', '盟主一人强不算强。势力涨得最多的%个联盟有赏。'],
  [3, 'intimacy', '联盟亲密冲榜', '亲密度涨幅', '家里和气，出门硬气。情意涨幅前%名的联盟有赏。'],
  [4, 'yamenScore', '联盟衙门冲榜', '积分涨幅', '一张嘴说不过，便全盟上。积分前%名的联盟有赏。'],
]);

/** The numbers of the store events. Each event must be in all tables that are sorted by these numbers, or in none. */
export type StoreEvent = 2 | 5 | 7 | 9;

/** Events with a shop of their own and a target that everybody works on. */
export const store: Record<number, Activity> = {
  2: {
    name: '抓壮丁',
    desc: '北境告急，征兵令一日三道。乡里壮丁听见锣响，躲进了米缸、草垛和丈母娘家。备好热馒头与高头大马，把他们一个个请出来。',
    event: '征召士兵',
  },
  5: {
    name: '剿土匪',
    desc: '黑风寨的土匪下山收“过冬钱”，连村口的稻草人都被搜了身。官府悬赏剿匪，刀炮管够。打得越狠，赏得越多，寨主的虎皮椅归大人。',
    event: '攻打匪徒',
  },
  7: {
    name: '挖宝藏',
    desc: '老石匠酒后说漏了嘴：前朝国库就埋在城外荒丘。一夜之间，满城锄头涨价三倍。趁别人还在排队买铁锹，大人先挖为敬。',
    event: '挖掘宝藏',
  },
  9: {
    name: '大丰收',
    desc: '今年风调雨顺，稻子压弯了腰，麻雀吃得飞不动。里正急得直跺脚：再不收，谷子就要在田里抱孙子了。借把镰刀，与万民同收同乐。',
    event: '收割稻田',
  },
} satisfies Record<StoreEvent, Activity>;

const told = (events: Record<number, Activity>): Record<number, Activity> =>
  Object.fromEntries(Object.entries(events).map(([id, { name, desc, event }]) => [id, { name, desc, event }]));

export const activity = {
  charge: told(charge),
  rank: told(rank),
  union_rank: told(unionRank),
  time: told(time),
  store,
};
