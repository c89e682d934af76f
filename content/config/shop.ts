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

const goods: readonly (readonly [item: ItemName, gold: number, perDay?: number, vipLevel?: number])[] = [
  ['挑战书', 50, 10],
  ['体力丹', 20, 10],
  ['精力丹', 20, 10],
  ['活力丹', 20, 10],
  ['政务令', 10, 20],
  ['征收令', 10, 20],
  ['出使令', 50, 5],
  ['出战令', 30, 10],
  ['追捕令', 80, 5],
  ['宴会请柬', 30, 5],
  ['武力强化卷轴', 50],
  ['智力强化卷轴', 50],
  ['政治强化卷轴', 50],
  ['魅力强化卷轴', 50],
  ['玛瑙心', 15, 20],
  ['木簪', 15, 20],
  ['翡翠心', 28, 20, 2],
  ['金簪', 28, 20, 2],
  ['属性散', 30, 10],
  ['属性丸', 120, 5, 3],
  ['技能经验包', 60, 10],
  ['书籍经验包', 60, 10],
  ['强盟令', 280, 3],
  ['家宴食盒', 100, 3],
  ['官宴食盒', 300, 3],
  ['宴会贺礼', 60, 10],
  ['老鼠', 60, 3],
  ['翰林令牌', 200, 2],
  ['黄马褂', 50, 5],
  ['药材篓', 25, 10],
  ['文房匣', 25, 10],
  ['点心料盒', 10, 10],
  ['绣坊锦盒', 25, 10],
  ['残片匣', 15, 10],
  ['改名卡', 200],
  ['征兵榜', 100, 5],
  ['床弩', 100, 5],
  ['罗盘', 100, 5],
  ['风谷车', 100, 5],
];

export const shopItems: readonly ShopItem[] = goods.map(([item, gold, perDay = -1, vipLevel = -1], index) => ({
  id: index + 1,
  itemID: itemID(item),
  gold,
  perDay,
  vipLevel,
}));

/** The shop page shows eight items of a pack. */
const packs: readonly (readonly [name: string, gold: number, perWeek: number, vipLevel: number, items: Pack])[] = [
  ['早朝提神包', 68, 3, 0, { 体力丹: 2, 精力丹: 2, 活力丹: 2, 贡茶: 2 }],
  ['开仓放粮包', 128, 3, 0, { 银票: 3, 粮票: 3, 兵符: 3, 征收令: 5 }],
  ['寒窗苦读包', 198, 2, 0, { 卷轴书箱: 2, 初阶宝典匣: 2, 技能经验包: 2, 书籍经验包: 2 }],
  ['红颜一笑包', 288, 2, 2, { 翡翠心: 5, 金簪: 5, 亲密香囊: 1, 魅力香囊: 1, 精力丹: 2 }],
  ['衙门扬威包', 488, 2, 4, { 挑战书: 10, 出使令: 3, 追捕令: 2, 属性丸: 2 }],
  [
    '国公家底包',
    1288,
    1,
    6,
    { 银库钥匙: 1, 官仓钥匙: 1, 虎符: 1, 万民伞: 1, 属性果: 1, 中阶宝典匣: 2, 金宝箱: 3, 侯爵册封匣: 1 },
  ],
];

export const shopPacks: readonly ShopPack[] = packs.map(([name, gold, perWeek, vipLevel, items], index) => ({
  id: index + 1,
  name,
  gold,
  perWeek,
  vipLevel,
  items: stacks(items),
}));
