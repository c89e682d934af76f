import { BanquetType, type Draft } from '../proto/messages.ts';
import { type ItemName, itemID, type Pack, stacks } from './items/all.ts';

export const banquetRank = 5;
/** How many banquets a player may attend in a day. */
export const banquetVisits = 3;

const { HOME, OFFICE } = BanquetType.ID;

export const banquetTypes = [
  { id: HOME, needItems: stacks({ 家宴食材: 1, 家宴佐料: 1 }), needGold: 200, seatsNum: 10, canBePrivate: true },
  { id: OFFICE, needItems: stacks({ 官宴食材: 1, 官宴佐料: 1 }), needGold: 600, seatsNum: 30, canBePrivate: false },
] as const satisfies readonly Draft<BanquetType>[];

const gift = (id: number, item: ItemName, count: number, score: number, thanks: Pack) => ({
  id,
  item: { id: itemID(item), count },
  score,
  thanks: stacks(thanks),
});

/** What a guest brings, what it does to the banquet's score, and what the host gives him for the way home. */
export const banquetGifts = [
  gift(1, '元宝', 10, 100, { 碎银袋: 1 }),
  gift(2, '元宝', 50, 500, { 青团: 1, 状元红: 1 }),
  gift(3, '宴会贺礼', 1, 800, { 银票: 1, 属性散: 1 }),
  gift(4, '老鼠', 1, -1000, {}),
] as const;

/**
 * The credit that the host gets. Each seat counts, so that he gets something even if guests have ruined the score by letting mice out.
 */
export const banquetCredit = (score: number, seats: number): number => 20 * seats + Math.max(0, Math.round(score / 2));

/** The goods that the credit shop may have, with their price in credit and the number of pieces. */
export const banquetGoods: readonly (readonly [item: ItemName, credit: number, pieces: number])[] = [
  ['政务令', 40, 5],
  ['征收令', 40, 5],
  ['体力丹', 80, 3],
  ['精力丹', 80, 3],
  ['活力丹', 80, 3],
  ['卷轴匣', 80, 5],
  ['翡翠心', 110, 3],
  ['金簪', 110, 3],
  ['属性散', 120, 5],
  ['宴会请柬', 120, 2],
  ['挑战书', 200, 2],
  ['黄马褂', 200, 1],
  ['技能经验包', 240, 3],
  ['书籍经验包', 240, 3],
  ['宴会贺礼', 240, 2],
  ['老鼠', 240, 1],
  ['初阶宝典匣', 300, 2],
  ['家宴食盒', 400, 1],
  ['特级技能书卷', 440, 2],
  ['特级书籍书卷', 440, 2],
  ['属性丸', 480, 2],
  ['政治丸', 520, 1],
  ['魅力丸', 520, 1],
  ['男爵册封匣', 600, 1],
  ['翰林令牌', 800, 1],
  ['中阶宝典匣', 1000, 1],
  ['灵丹匣', 1500, 1],
  ['御用书籍珍藏', 2000, 1],
];
