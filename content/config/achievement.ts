import type { Measure } from './deeds.ts';
import { type ItemName, stacks } from './items/all.ts';

/** An achievement: prizes for something that is counted for as long as the player plays. */
interface Achievement {
  title: string;
  /** The name that players read. */
  desc: string;
  /** The planned number of stages. The real ones follow from the values in `rows`. */
  level: number;
}

export interface AchievementStage {
  value: number;
  rewards: readonly { id: number; count: number }[];
}

export interface AchievementLadder {
  measure: Measure;
  stages: readonly AchievementStage[];
}

/** Rising values from first to last, close together at the start, each as round as the step to the next allows. */
function climb(count: number, first: number, last: number, steepness = 2): number[] {
  const exact = (step: number) => first + (last - first) * (step / (count - 1)) ** steepness;
  const values = [first];
  for (let step = 1; step < count; step++) {
    const stride = Math.max(1, exact(step) - exact(step - 1));
    const ten = 10 ** Math.floor(Math.log10(stride));
    const grain = stride >= 5 * ten ? 5 * ten : ten;
    values.push(Math.min(last, Math.max(Math.round(exact(step) / grain) * grain, values.at(-1)! + 1)));
  }
  return values;
}

const each = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

type Row = readonly [
  title: string,
  desc: string,
  level: number,
  measure: Measure,
  values: readonly number[],
  /** Gold for every stage. */
  gold: number,
  /** Added to every fifth stage. */
  treat: ItemName,
];

/** Saved worlds hold the prizes that a player has had by these numbers, so a row must never get another number. */
const rows: Readonly<Record<number, Row>> = {
  1: ['登录', '登陆天数', 30, 'login', climb(30, 1, 365), 20, '属性丸'],
  2: ['官品', '官品等级', 17, 'careerLevel', each(2, 18), 50, '政务令'],
  3: ['势力', '累计势力', 60, 'power', climb(60, 1000, 5_000_000), 10, '属性散'],
  4: ['门客', '解锁门客', 52, 'heroes', each(2, 49), 20, '书籍经验包'],
  5: ['关卡', '关卡胜利次数', 200, 'stageWin', climb(200, 5, 5600, 1.3), 5, '乡勇名册'],
  6: ['经商', '经营商产次数', 40, 'business', climb(40, 10, 30_000), 10, '征收令'],
  7: ['经农', '经营农产次数', 40, 'agriculture', climb(40, 10, 30_000), 10, '征收令'],
  8: ['征兵', '招募士兵次数', 40, 'military', climb(40, 10, 30_000), 10, '征收令'],
  9: ['政务', '处理政务次数', 40, 'affair', climb(40, 10, 10_000), 10, '政务令'],
  10: ['VIP', 'VIP等级', 9, 'vipLevel', each(1, 9), 50, '属性果'],
  11: ['衙门', '衙门出战次数', 40, 'yamenBattle', climb(40, 5, 5000), 10, '挑战书'],
  12: ['书院', '书院学习次数', 40, 'study', climb(40, 5, 3000), 10, '书籍经验包'],
  13: ['牢房', '惩戒犯人次数', 40, 'punish', climb(40, 10, 10_000), 10, '功绩簿'],
  14: ['红颜', '累计红颜数量', 30, 'wives', each(1, 28), 20, '翡翠心'],
  15: ['传唤', '随机传唤次数', 40, 'summons', climb(40, 5, 5000), 10, '精力丹'],
  16: ['寻访', '累计寻访次数', 40, 'visit', climb(40, 5, 5000), 10, '体力丹'],
  17: ['子嗣', '子嗣累计数量', 40, 'children', climb(40, 1, 200, 1.5), 10, '活力丹'],
  18: ['联姻', '累计联姻次数', 40, 'marriage', climb(40, 1, 150, 1.5), 20, '活力丹'],
  19: ['突厥王', '突厥王击杀次数', 16, 'warlordKill', climb(16, 1, 30, 1.2), 50, '出战令'],
  20: ['联盟', '联盟建设次数', 30, 'allianceBuild', climb(30, 1, 365, 1.5), 20, '强盟令'],
  21: ['讨伐', '讨伐胜利次数', 100, 'crusadeWin', climb(100, 5, 5000, 1.5), 5, '兵符'],
  22: ['宴会', '宴会赴宴次数', 100, 'banquetVisit', climb(100, 1, 1000, 1.5), 5, '宴会请柬'],
  23: ['通商', '通商胜利次数', 100, 'tradeWin', climb(100, 5, 5000, 1.5), 5, '银票'],
};

export const achievement: Record<number, Achievement> = Object.fromEntries(
  Object.entries(rows).map(([id, [title, desc, level]]) => [id, { title, desc, level }]),
);

export const achievementLadders: Record<number, AchievementLadder> = Object.fromEntries(
  Object.entries(rows).map(([id, [, , , measure, values, gold, treat]]) => {
    const rewards = (index: number) => stacks((index + 1) % 5 === 0 ? { 元宝: gold, [treat]: 1 } : { 元宝: gold });
    return [id, { measure, stages: values.map((value, index) => ({ value, rewards: rewards(index) })) }];
  }),
);
