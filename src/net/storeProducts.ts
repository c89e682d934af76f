/** The currencies in which the players of some channels pay. */
export const Currency = { AsiaSamiro: 'TWD', DVZht: 'USD' } as const;

/** The products in the store of the channel overseas, each with the id of the game's offer that it pays for. */
export const INAPP_PURCHARSE: ReadonlyMap<string, number> = new Map([
  ['tovek_0.99usd_60yb', 1],
  ['tovek_4.99usd_300yb', 2],
  ['tovek_9.99usd_680yb', 3],
  ['tovek_33.99usd_2280yb', 4],
  ['tovek_49.99usd_3280yb', 5],
  ['tovek_99.99usd_6480yb', 6],
  ['tovek_4.99usd_yk', 7],
  ['tovek_37.99usd_nk', 8],
]);
