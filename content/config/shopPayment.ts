/** Gold for money, ids 1 to 6. The first purchase of each pack brings its gold twice. */
export interface GoldPack {
  id: number;
  gold: number;
  price: { rmb: number; usd: number };
}

export const goldPacks: readonly GoldPack[] = [
  { id: 1, gold: 60, price: { rmb: 6, usd: 0.99 } },
  { id: 2, gold: 300, price: { rmb: 30, usd: 4.99 } },
  { id: 3, gold: 680, price: { rmb: 68, usd: 9.99 } },
  { id: 4, gold: 2280, price: { rmb: 228, usd: 33.99 } },
  { id: 5, gold: 3280, price: { rmb: 328, usd: 49.99 } },
  { id: 6, gold: 6480, price: { rmb: 648, usd: 99.99 } },
];

/** Cards bring gold at once and, through the daily tasks, a little every day. */
export interface GoldCard extends GoldPack {
  dailyGold: number;
  days: number;
}

export const monthCard: GoldCard = { id: 7, gold: 300, dailyGold: 100, days: 30, price: { rmb: 30, usd: 4.99 } };
export const yearCard: GoldCard = { id: 8, gold: 2580, dailyGold: 120, days: 365, price: { rmb: 258, usd: 37.99 } };
