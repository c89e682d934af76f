import type { StoreEvent } from './activity.ts';
import type { Measure } from './deeds.ts';
import type { ItemName, Pack } from './items/all.ts';

/** Ranks that win the same prize, from one to another. Each of the first three ranks has a prize of its own. */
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
  { 元宝: 10, 碎银袋: 1, 糙米袋: 1 },
  { 元宝: 10, 征收令: 1, 政务令: 1 },
  { 元宝: 20, 银票: 1, 书籍经验包: 1, 玛瑙心: 1 },
  { 元宝: 30, 兵符: 1, 技能经验包: 1, 木簪: 2 },
  { 元宝: 50, 卷轴书箱: 1, 属性丸: 1, 翡翠心: 2 },
  { 元宝: 80, 中阶宝典匣: 1, 属性丸: 2, 金簪: 3 },
  { 元宝: 120, 高阶宝典匣: 1, 属性丹: 1, 亲密香囊: 1 },
];

/** Prizes of a race among players. */
export const racePrizes: readonly Band<Pack>[] = [
  band(1, 1, { 龙纹宝箱: 1, 属性果: 1, 高阶宝典匣: 3, 亲密香囊: 2 }),
  band(2, 2, { 玉宝箱: 1, 属性丹: 3, 高阶宝典匣: 2, 亲密香囊: 1, 魅力香囊: 1 }),
  band(3, 3, { 金宝箱: 1, 属性丹: 2, 高阶宝典匣: 1, 亲密香囊: 1, 魅力香囊: 1 }),
  band(4, 10, { 银宝箱: 1, 属性丸: 3, 中阶宝典匣: 2, 翡翠心: 5, 金簪: 5 }),
  band(11, 20, { 铁宝箱: 1, 属性丸: 2, 中阶宝典匣: 1, 翡翠心: 5 }),
  band(21, 50, { 木宝箱: 1, 属性丸: 1, 卷轴书箱: 1, 翡翠心: 3 }),
  band(51, 100, { 属性散: 3, 卷轴匣: 3, 玛瑙心: 3 }),
];

/** Prizes of a race among alliances. */
export const allianceRacePrizes: readonly Band<{ president: Pack; member: Pack }>[] = [
  band(1, 1, {
    president: { 龙纹宝箱: 1, 属性果: 1, 高级强盟令: 2, 高阶宝典匣: 2 },
    member: { 金宝箱: 1, 属性丹: 1, 强盟令: 2, 高阶宝典匣: 1 },
  }),
  band(2, 2, {
    president: { 玉宝箱: 1, 属性丹: 3, 高级强盟令: 1, 高阶宝典匣: 1 },
    member: { 银宝箱: 1, 属性丹: 1, 强盟令: 2, 中阶宝典匣: 1 },
  }),
  band(3, 3, {
    president: { 金宝箱: 1, 属性丹: 2, 高级强盟令: 1, 中阶宝典匣: 1 },
    member: { 银宝箱: 1, 属性丸: 1, 强盟令: 1, 中阶宝典匣: 1 },
  }),
  band(4, 10, {
    president: { 银宝箱: 1, 属性丹: 1, 强盟令: 2, 中阶宝典匣: 1 },
    member: { 铁宝箱: 1, 属性丸: 1, 强盟令: 1, 卷轴匣: 3 },
  }),
  band(11, 20, {
    president: { 铁宝箱: 1, 属性丸: 1, 强盟令: 2 },
    member: { 木宝箱: 1, 属性散: 3, 强盟令: 1 },
  }),
];

/** The title whose robe goes to the winner, by kind and number of the activity. Emperors and kings stand in the palace. */
export const winnersTitles: Readonly<Record<string, Readonly<Record<number, number>>>> = {
  rank: { 4: 1, 2: 2, 1: 3, 3: 4, 7: 5, 8: 6, 9: 7, 10: 8 },
  store: { 2: 9, 5: 10, 7: 17, 9: 19 },
};

/** The titles for winning a race among alliances, by the race's number. The president becomes a minister, the members dukes. */
export const alliesTitles: Readonly<Record<number, { readonly president: number; readonly member: number }>> = {
  1: { president: 11, member: 15 },
  2: { president: 12, member: 16 },
  3: { president: 13, member: 18 },
  4: { president: 14, member: 20 },
};

/** What a tool of a store event is worth and how players come by it. */
export interface Tool {
  item: ItemName;
  /** Score and credit of one use. */
  score: number;
  /** `COIN` and `GOLD` are prices in the event's shop. Players get `STORE` tools in the game's shop, and `CHARGE` tools by recharging. */
  sold: 'COIN' | 'GOLD' | 'STORE' | 'CHARGE';
  price: number;
  /** How many a player may buy. */
  limit: number;
}

const terms: readonly Omit<Tool, 'item'>[] = [
  { score: 10, sold: 'COIN', price: 10_000, limit: 20 },
  { score: 20, sold: 'GOLD', price: 20, limit: 50 },
  { score: 50, sold: 'GOLD', price: 45, limit: 50 },
  { score: 120, sold: 'STORE', price: 0, limit: 0 },
  { score: 300, sold: 'CHARGE', price: 0, limit: 0 },
];

/** The gold that a player must buy to get the last tool, as the tool's description says. */
export const GOLD_FOR_A_TOOL = 300;

const kit = (...names: readonly [ItemName, ItemName, ItemName, ItemName, ItemName]): readonly Tool[] =>
  terms.map((term, index) => ({ item: names[index]!, ...term }));

export const storeTools: Record<number, readonly Tool[]> = {
  2: kit('热馒头', '铜锣', '招兵旗', '征兵榜', '高头大马'),
  5: kit('朴刀', '硬弓', '滚木', '床弩', '神威炮'),
  7: kit('锄头', '铁锹', '油灯', '罗盘', '寻宝犬'),
  9: kit('镰刀', '箩筐', '连枷', '风谷车', '水牛'),
} satisfies Record<StoreEvent, readonly Tool[]>;

/** What the credit of a store event buys. New goods belong at the end, because purchases are counted by place while an event runs. */
export const storeCreditGoods: readonly { item: ItemName; credit: number; limit: number }[] = [
  { item: '银票', credit: 20, limit: 5 },
  { item: '政务令', credit: 40, limit: 10 },
  { item: '翡翠心', credit: 60, limit: 10 },
  { item: '金簪', credit: 60, limit: 10 },
  { item: '卷轴书箱', credit: 280, limit: 5 },
  { item: '属性丹', credit: 400, limit: 5 },
  { item: '招贤榜', credit: 100, limit: 5 },
  { item: '巾帼帖', credit: 100, limit: 5 },
  { item: '权臣密函', credit: 400, limit: 2 },
  { item: '凤翎令旗', credit: 400, limit: 2 },
  { item: '高阶宝典匣', credit: 500, limit: 1 },
  { item: '属性果', credit: 1800, limit: 2 },
  { item: '公爵册封匣', credit: 3000, limit: 1 },
  { item: '王爵册封匣', credit: 5000, limit: 1 },
];

/** When each store event opens and closes, every day. */
export const storeHours: Readonly<Record<number, readonly [opens: number, closes: number]>> = {
  2: [7, 22],
  5: [8, 23],
  7: [8, 22],
  9: [6, 21],
} satisfies Record<StoreEvent, readonly [number, number]>;

/** The items that a tool may find, by event. There is a row for each of the event's tools, with the strongest tool last. */
export const storeLoot: Readonly<Record<number, readonly (readonly ItemName[])[]>> = {
  2: [
    ['乡勇名册', '糙米袋'],
    ['乡勇名册', '状元红'],
    ['缴获弯刀', '武力散', '招贤榜'],
    ['男爵册封匣', '招贤榜'],
    ['虎符', '子爵册封匣'],
  ],
  5: [
    ['剿匪勋章七品', '碎银袋'],
    ['剿匪勋章七品', '剿匪勋章六品'],
    ['剿匪勋章五品', '缴获弯刀', '招贤榜'],
    ['剿匪勋章四品', '剿匪勋章三品', '剿匪勋章二品'],
    ['剿匪勋章一品', '汗血宝马'],
  ],
  7: [
    ['碎银袋', '藏宝图残片'],
    ['银票', '玉料'],
    ['官银箱', '猫眼石', '巾帼帖'],
    ['金宝箱', '珊瑚树'],
    ['聚宝盆', '玉宝箱'],
  ],
  9: [
    ['糙米袋', '糯米'],
    ['粮票', '政治散'],
    ['漕粮船', '状元红', '巾帼帖'],
    ['灵丹匣', '巾帼帖'],
    ['官仓钥匙', '仙果篮'],
  ],
} satisfies Record<StoreEvent, readonly (readonly ItemName[])[]>;

/** What the heroes of the two recruitments cost. */
export const heroOffers: Readonly<
  Record<number, { readonly token: ItemName; readonly prices: Readonly<Record<number, number>> }>
> = {
  1: { token: '招贤榜', prices: { 1020: 3, 1021: 6, 1022: 10, 1023: 15 } },
  2: { token: '巾帼帖', prices: { 1024: 3, 1025: 6, 1026: 9, 1027: 12, 1028: 15 } },
};

/** A score with its prize, and perhaps further prizes of which one is chosen. */
export interface Target {
  score: number;
  prize: Pack;
  choice?: Pack;
}

/** A festival counts the gold that is bought, or the days on which any is. */
export const festivals: Readonly<Record<number, { readonly measure: Measure; readonly targets: readonly Target[] }>> = {
  4: {
    measure: 'goldCharged',
    targets: [
      { score: 60, prize: { 红包: 2, 花灯: 1, 烟花: 1 } },
      { score: 300, prize: { 福袋: 1, 锦鲤: 1, 政务令: 2 }, choice: { 招贤榜: 3, 巾帼帖: 3 } },
      { score: 980, prize: { 如意礼盒: 1, 属性丸: 2, 翡翠心: 3 }, choice: { 招贤榜: 6, 巾帼帖: 6, 男爵册封匣: 1 } },
      { score: 3280, prize: { 吉祥礼盒: 2, 属性丹: 3, 金簪: 5 }, choice: { 权臣密函: 3, 凤翎令旗: 3, 狼头金符: 3 } },
      { score: 6480, prize: { 鸿运礼盒: 2, 属性果: 2, 高阶宝典匣: 2 }, choice: { 招贤榜: 15, 巾帼帖: 15, 伯爵册封匣: 2 } },
      {
        score: 12_960,
        prize: { 龙纹宝箱: 1, 属性果: 4, 俸禄箱: 3 },
        choice: { 公爵册封匣: 1, 八星书籍宝典: 2, 九星书籍宝典: 1 },
      },
    ],
  },
  5: {
    measure: 'chargeDay',
    targets: [
      { score: 1, prize: { 红包: 1, 纸鸢: 1, 银票: 2 } },
      { score: 2, prize: { 福袋: 1, 体力丹: 2, 精力丹: 2, 活力丹: 2, 征收令: 2 } },
      { score: 3, prize: { 如意礼盒: 1, 卷轴书箱: 2 }, choice: { 招贤榜: 2, 巾帼帖: 2 } },
      { score: 4, prize: { 鸿运礼盒: 1, 属性丹: 2 }, choice: { 权臣密函: 1, 凤翎令旗: 1, 七星书籍宝典: 1 } },
    ],
  },
};

/** An alliance counts its members who buy gold; each prize goes to the first who come for it. */
export const allianceChargeTargets: readonly Target[] = [
  { score: 1, prize: { 元宝: 20, 银票: 2, 粮票: 2 } },
  { score: 3, prize: { 元宝: 40, 强盟令: 1, 政务令: 2, 征收令: 2 } },
  { score: 6, prize: { 元宝: 60, 强盟令: 1, 卷轴书箱: 1, 属性丸: 1 } },
  { score: 10, prize: { 元宝: 100, 强盟令: 2, 中阶宝典匣: 1, 招贤榜: 1, 巾帼帖: 1 } },
  { score: 15, prize: { 元宝: 200, 高级强盟令: 1, 高阶宝典匣: 1, 属性丹: 1, 金宝箱: 1 } },
];
export const CLAIMS_OF_A_TARGET = 15;

// prettier-ignore
const trifles: Pack = {
  元宝: 10, 银票: 1, 粮票: 1, 兵符: 1, 红包: 1, 政务令: 1, 征收令: 1, 体力丹: 1, 精力丹: 1, 活力丹: 1, 玛瑙心: 2, 木簪: 2,
  属性散: 1, 贡茶: 1, 卷轴匣: 1, 碎银袋: 3, 糙米袋: 3, 功绩簿: 1, 残片匣: 1, 点心料盒: 1,
};

/** The prizes that the lanterns of the two festivals carry. Each lantern in the air has another one. */
export const lanternPrizes: Readonly<Record<number, Pack>> = {
  1: { 五仁月饼: 1, 冰皮月饼: 1, 奶皮月饼: 1, 花灯: 1, 锦鲤: 1, ...trifles },
  2: { 欢: 1, 度: 1, 国: 1, 庆: 1, 烟花: 1, ...trifles },
};
