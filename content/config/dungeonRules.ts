import { itemID } from './items/all.ts';

const hours = (from: number, until: number) => ({ startTime: { hour: from, minute: 0 }, endTime: { hour: until, minute: 0 } });

/** When the army attacks each day, and when its king is hunted. */
export const armyHours = hours(9, 15);
export const huntHours = hours(16, 23);

export const lastWave = 20;

/** The score for a blow that beats a wave, and for any other blow. The player gets the same amount of credit. */
export const wavePoints = (wave: number): number => 20 + 2 * wave;
export const blowPoints = 10;

/** Later waves carry the better loot. */
const loot = [
  '碎银袋',
  '糙米袋',
  '缴获弯刀',
  '属性散',
  '书籍经验包',
  '技能经验包',
  '银票',
  '出战令',
  '属性丸',
  '属性丹',
] as const;
export const waveLoot = (wave: number): number => itemID(loot[Math.floor((wave - 1) / 2)]!);

/** What the fallen king brings to those who have hurt him most. */
export const huntRewards = (
  [
    [1, 300, '汗血宝马', 1],
    [3, 200, '敌营帅旗', 1],
    [10, 150, '缴获弯刀', 1],
    [30, 100, '属性散', 3],
    [100, 50, '属性散', 1],
  ] as const
).map(([lastRank, points, name, count]) => ({ lastRank, points, item: { id: itemID(name), count } }));

/**
 * The goods that credit buys: item, price, and how often a player can buy it each day. New ones belong at the end, because the day's
 * purchases are counted by place.
 */
export const creditGoods = (
  [
    ['银票', 120, 5],
    ['兵符', 120, 5],
    ['属性散', 60, 5],
    ['书籍经验包', 60, 3],
    ['技能经验包', 60, 3],
    ['出战令', 120, 2],
    ['属性丸', 250, 1],
    ['卷轴匣', 100, 2],
    ['狼头金符', 600, 1],
    ['技能经验书', 500, 1],
    ['书籍经验书', 500, 1],
    ['剿匪勋章一品', 900, 1],
  ] as const
).map(([name, price, limit], index) => ({ id: index + 1, price, limit, items: [{ id: itemID(name), count: 1 }] }));
