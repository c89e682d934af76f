import type { ItemName, Pack } from './items/all.ts';

/**
 * Trade and crusade, on which advanced players spend their silver and soldiers. The price of a step rises with the square of its number.
 * When they open for a player, half a day's income is enough for some 25 steps.
 */
export const tradeRank = 10;

/** Places won in one day, and waves won in all, that open the one-key forms. */
export const oneKeyWins = 50;

/** The chance for each of the goods that a win may bring. */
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
