import { itemID, stacks, type ItemName, type Pack } from './items/all.ts';

/** A single item on sale. */
export interface ShopItem {
  id: number;
  itemID: number;
  gold: number;
  /** Purchases a day, -1 without limit. */
  perDay: number;
  /** VIP level needed, -1 for none. */
  vipLevel: number;
}

/** Several items at one price; renewed every week. */
export interface ShopPack {
  id: number;
  name: string;
  gold: number;
  perWeek: number;
  /** VIP level needed, 0 for none. */
  vipLevel: number;
  items: { id: number; count: number }[];
}

/**
 * In the order of the page. Saved worlds count purchases by the numbers of goods and packs. So each keeps its number, and a new one gets a
 * number that none has had.
 */
const goods: readonly (readonly [id: number, item: ItemName, gold: number, perDay?: number, vipLevel?: number])[] = [
  [1, '挑战书', 50, 10],
  [2, '体力丹', 20, 10],
  [3, '精力丹', 20, 10],
  [4, '活力丹', 20, 10],
  [5, '政务令', 10, 20],
  [6, '征收令', 10, 20],
  [7, '出使令', 50, 5],
  [8, '出战令', 30, 10],
  [9, '追捕令', 80, 5],
  [10, '宴会请柬', 30, 5],
  [11, '武力强化卷轴', 50],
  [12, '智力强化卷轴', 50],
  [13, '政治强化卷轴', 50],
  [14, '魅力强化卷轴', 50],
  [15, '玛瑙心', 15, 20],
  [16, '木簪', 15, 20],
  [17, '翡翠心', 28, 20, 2],
  [18, '金簪', 28, 20, 2],
  [19, '属性散', 30, 10],
  [20, '属性丸', 120, 5, 3],
  [21, '技能经验包', 60, 10],
  [22, '书籍经验包', 60, 10],
  [23, '强盟令', 280, 3],
  [24, '家宴食盒', 100, 3],
  [25, '官宴食盒', 300, 3],
  [26, '宴会贺礼', 60, 10],
  [27, '老鼠', 60, 3],
  [28, '翰林令牌', 200, 2],
  [29, '黄马褂', 50, 5],
  [30, '药材篓', 25, 10],
  [31, '文房匣', 25, 10],
  [32, '点心料盒', 10, 10],
  [33, '绣坊锦盒', 25, 10],
  [34, '残片匣', 15, 10],
  [35, '改名卡', 200],
  [36, '征兵榜', 100, 5],
  [37, '床弩', 100, 5],
  [38, '罗盘', 100, 5],
  [39, '风谷车', 100, 5],
];

export const shopItems: readonly ShopItem[] = goods.map(([id, item, gold, perDay = -1, vipLevel = -1]) => ({
  id,
  itemID: itemID(item),
  gold,
  perDay,
  vipLevel,
}));

/** The shop page shows eight items of a pack. */
const packs: readonly (readonly [id: number, name: string, gold: number, perWeek: number, vipLevel: number, items: Pack])[] = [
  [1, '早朝提神包', 68, 3, 0, { 体力丹: 2, 精力丹: 2, 活力丹: 2, 贡茶: 2 }],
  [2, '开仓放粮包', 128, 3, 0, { 银票: 3, 粮票: 3, 兵符: 3, 征收令: 5 }],
  [3, '寒窗苦读包', 198, 2, 0, { 卷轴书箱: 2, 初阶宝典匣: 2, 技能经验包: 2, 书籍经验包: 2 }],
  [4, '红颜一笑包', 288, 2, 2, { 翡翠心: 5, 金簪: 5, 亲密香囊: 1, 魅力香囊: 1, 精力丹: 2 }],
  [5, '衙门扬威包', 488, 2, 4, { 挑战书: 10, 出使令: 3, 追捕令: 2, 属性丸: 2 }],
  [
    6,
    '国公家底包',
    1288,
    1,
    6,
    { 银库钥匙: 1, 官仓钥匙: 1, 虎符: 1, 万民伞: 1, 属性果: 1, 中阶宝典匣: 2, 金宝箱: 3, 侯爵册封匣: 1 },
  ],
];

export const shopPacks: readonly ShopPack[] = packs.map(([id, name, gold, perWeek, vipLevel, items]) => ({
  id,
  name,
  gold,
  perWeek,
  vipLevel,
  items: stacks(items),
}));
