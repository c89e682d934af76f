import type { ItemName, Pack } from './items/all.ts';

/**
 * What a grown player's silver and soldiers are for. Each step costs more than the last, by its number squared: half a day's income
 * carries a player who has just arrived some 25 steps far.
 */
export const tradeRank = 10;

/** Places won in one day, and waves won in all, that open the one-key forms. */
export const oneKeyWins = 50;

/** How likely each thing is that a win may bring. */
export const dropChance = 0.2;

/** The farther the country, the rarer its ware. */
const wares: readonly ItemName[] = ['胡椒', '波斯毯', '琉璃盏', '猫眼石', '珊瑚树', '龙涎香'];
const trophies: readonly ItemName[] = ['缴获弯刀', '敌营帅旗', '汗血宝马'];
const at = (row: readonly ItemName[], step: number, stretch: number): ItemName =>
  row[Math.min(Math.floor((step - 1) / stretch), row.length - 1)]!;

/** A place of the route, counted from 1. The last of each sheet of the map is a capital. */
export function tradePartner(place: number) {
  const goods: Pack = { [at(wares, place, 15)]: 1, [place % 2 ? '木簪' : '智力散']: 1 };
  if (place % 5 === 0) goods.书籍经验包 = 1;
  if (place % 10 === 0) goods.智力丸 = 1;
  return { intel: 2000 * place, coins: 50_000 * place, goods };
}

/** An enemy of a wave, counted from 1; his grade, 1 to 3, is also the score that he is worth. */
export function crusadeEnemy(wave: number, grade: number) {
  const goods: Pack = { [at(trophies, wave, 30)]: 1 };
  if (grade > 1) goods[grade > 2 && wave % 5 === 0 ? '武力丸' : '武力散'] = 1;
  return {
    soldiers: 40_000 * wave * (2 + grade),
    force: 250 * wave * (1 + grade),
    exp: grade * (2 + Math.ceil(wave / 5)),
    goods,
  };
}
