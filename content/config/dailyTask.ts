import type { Deed } from './deeds.ts';
import type { Pack } from './items/all.ts';
import { numbered } from './numbered.ts';
import { monthCard, yearCard } from './shopPayment.ts';

/** A small duty of the day. */
interface DailyTask {
  /** Exactly four signs: the badge shows them two by two. */
  title: string;
}

/** What the player must do for the duty, and what he gets for it. */
export interface DailyDuty {
  deed: Deed;
  target: number;
  activePoints: number;
  merit: number;
  gold: number;
}

type Row = readonly [title: string, deed: Deed, target: number, activePoints: number, merit: number, gold: number];

// A player of the first day reaches the fourth chest without spending; the fifth wants the yamen or an alliance.
const rows: readonly Row[] = [
  ['门客升级', 'heroUpgrade', 10, 10, 40, 5],
  ['经营商产', 'business', 10, 10, 30, 5],
  ['经营农产', 'agriculture', 10, 10, 30, 5],
  ['招募士兵', 'military', 10, 10, 30, 5],
  ['处理政务', 'affair', 8, 10, 50, 5],
  ['推图过关', 'stageWin', 8, 10, 50, 5],
  ['每日膜拜', 'worship', 1, 5, 20, 10],
  ['领取俸禄', 'salary', 1, 5, 20, 0],
  ['强化书籍', 'bookUpgrade', 1, 5, 30, 5],
  ['领取月卡', 'monthCard', 1, 10, 50, monthCard.dailyGold],
  ['随机传唤', 'summons', 3, 10, 30, 5],
  ['培养子嗣', 'childTraining', 3, 5, 30, 5],
  ['每日寻访', 'visit', 3, 5, 30, 5],
  ['衙门出战', 'yamenBattle', 2, 10, 60, 10],
  ['书院学习', 'study', 1, 5, 30, 5],
  ['惩戒犯人', 'punish', 5, 5, 30, 5],
  ['联盟建设', 'allianceBuild', 1, 10, 40, 5],
  ['出兵讨伐', 'crusadeWin', 3, 10, 60, 10],
  ['宴会赴宴', 'banquetVisit', 1, 5, 30, 5],
  ['领取年卡', 'yearCard', 1, 10, 50, yearCard.dailyGold],
  ['世界通商', 'tradeWin', 3, 5, 40, 5],
  ['每日分享', 'share', 1, 5, 20, 10],
];

export const dailyTask: Record<number, DailyTask> = numbered(rows.map(([title]) => ({ title })));

export const dailyDuties: Record<number, DailyDuty> = numbered(
  rows.map(([, deed, target, activePoints, merit, gold]) => ({ deed, target, activePoints, merit, gold })),
);

/** The day's five chests, by the activity points that open them. Those that a player has opened today are remembered by place. */
export const dailyChests: readonly { points: number; rewards: Pack }[] = [
  { points: 20, rewards: { 元宝: 10, 碎银袋: 1, 征收令: 1 } },
  { points: 40, rewards: { 元宝: 20, 糙米袋: 1, 政务令: 1 } },
  { points: 60, rewards: { 元宝: 20, 乡勇名册: 2, 精力丹: 1, 技能经验包: 1 } },
  { points: 90, rewards: { 元宝: 30, 体力丹: 1, 书籍经验包: 1, 玛瑙心: 1 } },
  { points: 120, rewards: { 元宝: 50, 出战令: 1, 属性丸: 1, 男爵册封匣: 1 } },
];
