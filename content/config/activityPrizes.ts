import type { ItemName, Pack } from './items/all.ts';

/** A run of ranks that win the same; the first three stand alone. */
export interface Band<Prize> {
  from: number;
  to: number;
  prize: Prize;
}

const band = <Prize>(from: number, to: number, prize: Prize): Band<Prize> => ({ from, to, prize });

/** Prizes of a recharge event, one for each score. */
export const chargePrizes: readonly Pack[] = [
  { 银票: 2, 粮票: 2, 兵符: 2, 政务令: 1 },
  { 银票: 3, 征收令: 2, 政务令: 2, 玛瑙心: 2 },
  { 卷轴书箱: 1, 属性丸: 2, 翡翠心: 2, 金簪: 1 },
  { 卷轴书箱: 2, 属性丸: 3, 翡翠心: 3, 金簪: 2 },
  { 高阶宝典匣: 1, 属性丹: 3, 亲密香囊: 2, 魅力香囊: 2 },
  { 高阶宝典匣: 2, 属性果: 2, 亲密香囊: 4, 魅力香囊: 4 },
  { 龙纹宝箱: 1, 属性果: 4, 亲密香囊: 6, 魅力香囊: 6 },
];

/** Prizes of a time-limited event, one for each score. */
export const timePrizes: readonly Pack[] = [
  { 元宝: 10, 银票: 1, 粮票: 1 },
  { 元宝: 20, 兵符: 1, 政务令: 1 },
  { 元宝: 30, 征收令: 1, 书籍经验包: 1, 玛瑙心: 1 },
  { 元宝: 50, 卷轴匣: 1, 技能经验包: 2, 木簪: 2 },
  { 元宝: 80, 卷轴书箱: 1, 属性丸: 2, 翡翠心: 2 },
  { 元宝: 120, 中阶宝典匣: 1, 属性丹: 1, 金簪: 3 },
  { 元宝: 200, 高阶宝典匣: 1, 属性果: 1, 亲密香囊: 1 },
];

/** Prizes of a race among players. */
export const racePrizes: readonly Band<Pack>[] = [
  band(1, 1, { 龙纹宝箱: 1, 属性果: 5, 高阶宝典匣: 5, 亲密香囊: 5, 魅力香囊: 5 }),
  band(2, 2, { 玉宝箱: 1, 属性果: 3, 高阶宝典匣: 3, 亲密香囊: 3, 魅力香囊: 3 }),
  band(3, 3, { 金宝箱: 1, 属性果: 2, 高阶宝典匣: 2, 亲密香囊: 2, 魅力香囊: 2 }),
  band(4, 10, { 银宝箱: 1, 属性丹: 5, 中阶宝典匣: 3, 亲密香囊: 1, 魅力香囊: 1 }),
  band(11, 20, { 铁宝箱: 1, 属性丹: 3, 中阶宝典匣: 2, 翡翠心: 5 }),
  band(21, 50, { 木宝箱: 1, 属性丸: 3, 卷轴书箱: 2, 翡翠心: 3 }),
  band(51, 100, { 属性丸: 2, 卷轴书箱: 1, 玛瑙心: 3 }),
];

/** Prizes of a race among alliances. */
export const allianceRacePrizes: readonly Band<{ president: Pack; member: Pack }>[] = [
  band(1, 1, {
    president: { 龙纹宝箱: 1, 属性果: 4, 高级强盟令: 3, 高阶宝典匣: 3 },
    member: { 玉宝箱: 1, 属性果: 2, 强盟令: 3, 高阶宝典匣: 1 },
  }),
  band(2, 2, {
    president: { 玉宝箱: 1, 属性果: 3, 高级强盟令: 2, 高阶宝典匣: 2 },
    member: { 金宝箱: 1, 属性果: 1, 强盟令: 2, 中阶宝典匣: 2 },
  }),
  band(3, 3, {
    president: { 金宝箱: 1, 属性果: 2, 高级强盟令: 1, 高阶宝典匣: 1 },
    member: { 银宝箱: 1, 属性丹: 3, 强盟令: 2, 中阶宝典匣: 1 },
  }),
  band(4, 10, {
    president: { 银宝箱: 1, 属性丹: 3, 强盟令: 3, 中阶宝典匣: 1 },
    member: { 铁宝箱: 1, 属性丹: 1, 强盟令: 1, 卷轴书箱: 1 },
  }),
  band(11, 20, {
    president: { 铁宝箱: 1, 属性丹: 2, 强盟令: 2 },
    member: { 木宝箱: 1, 属性丸: 2, 强盟令: 1 },
  }),
];

/** What a tool of a store event is worth and how players come by it. */
export interface Tool {
  item: ItemName;
  /** Score and credit of one use. */
  score: number;
  /** The last two are won in the game's shop and by recharging. */
  sold: 'COIN' | 'GOLD' | 'STORE' | 'CHARGE';
  price: number;
  /** How many a player may buy. */
  limit: number;
}

const terms: readonly Omit<Tool, 'item'>[] = [
  { score: 10, sold: 'COIN', price: 50_000, limit: 20 },
  { score: 20, sold: 'GOLD', price: 20, limit: 50 },
  { score: 50, sold: 'GOLD', price: 45, limit: 50 },
  { score: 120, sold: 'STORE', price: 0, limit: 0 },
  { score: 300, sold: 'CHARGE', price: 0, limit: 0 },
];

const kit = (...names: readonly [ItemName, ItemName, ItemName, ItemName, ItemName]): readonly Tool[] =>
  terms.map((term, index) => ({ item: names[index]!, ...term }));

export const storeTools: Record<number, readonly Tool[]> = {
  2: kit('热馒头', '铜锣', '招兵旗', '征兵榜', '高头大马'),
  5: kit('朴刀', '硬弓', '滚木', '床弩', '神威炮'),
  7: kit('锄头', '铁锹', '油灯', '罗盘', '寻宝犬'),
  9: kit('镰刀', '箩筐', '连枷', '风谷车', '水牛'),
};

/** What the credit of a store event buys. */
export const storeCreditGoods: readonly { item: ItemName; credit: number; limit: number }[] = [
  { item: '银票', credit: 20, limit: 20 },
  { item: '政务令', credit: 40, limit: 10 },
  { item: '翡翠心', credit: 60, limit: 10 },
  { item: '金簪', credit: 60, limit: 10 },
  { item: '卷轴书箱', credit: 120, limit: 5 },
  { item: '属性丹', credit: 200, limit: 5 },
  { item: '高阶宝典匣', credit: 500, limit: 3 },
  { item: '属性果', credit: 900, limit: 2 },
];
