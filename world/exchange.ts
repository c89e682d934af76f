import { Code } from '../content/proto/messages.ts';
import { receive, type Stack } from './features/items/purse.ts';
import type { Player } from './Player.ts';
import { refuse } from './Refusal.ts';

export interface Good {
  readonly id: number;
  readonly price: number;
  /** How often it can be bought; -1 for as often as one likes. */
  readonly limit: number;
  readonly items: readonly Stack[];
}

/** How many of each good a player has bought since the shelves were filled. */
export type Bought = Record<number, number>;

/** Purchases left; -1 for a good without limit. */
export const leftOf = ({ id, limit }: Pick<Good, 'id' | 'limit'>, bought: Bought): number =>
  limit < 0 ? -1 : limit - (bought[id] ?? 0);

/** Subtracts a price from points that aren't an item, such as contributions. Refuses if there are too few. */
export const less = (points: number, price: number, shortage: Code = Code.NO_ENOUGH): number =>
  points >= price ? points - price : refuse(shortage);

interface Purchase {
  readonly bought: Bought;
  /** Takes the whole price, or refuses. */
  readonly charge: (price: number) => void;
  readonly count?: number;
  readonly soldOut?: Code;
}

/** Sells a good, or refuses if there is none. Returns its items in the form that answers use. */
export function buy(
  player: Player,
  good: Good | undefined,
  { bought, charge, count = 1, soldOut = Code.NO_BUY_COUNT }: Purchase,
) {
  if (!good || !count) return refuse(Code.INVALID_ID);
  if (good.limit >= 0 && leftOf(good, bought) < count) refuse(soldOut);
  charge(good.price * count);
  bought[good.id] = (bought[good.id] ?? 0) + count;
  return receive(player, ...good.items.map((item) => ({ id: item.id, count: item.count * count })));
}
