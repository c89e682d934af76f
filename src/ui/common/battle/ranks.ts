import { rowMax } from './Battle.ts';
import { type FightItem, FightItemDirection } from './FightItem.ts';

/** A man to draw: a figure of the battle, or one of the men behind it, who do the same as the figure. */
export interface Man {
  readonly item: FightItem;
  readonly dx: number;
  readonly dy: number;
  /** Shifts his movement by so many milliseconds, so that neighbours don't move in step. */
  readonly beat: number;
}

/** A small battle has only three figures. So that it looks like an army, up to `wanted` men are drawn, at most `deepest` in a row. */
const [wanted, deepest] = [24, 5];
const fileStep = 52;

/** The men of one side: its figures, and others behind them. A narrow front spreads out into a wedge. */
function wedge(items: readonly FightItem[]): Man[] {
  const { length } = items;
  const middle = items.reduce((sum, { y }) => sum + y, 0) / length;
  const [step, spread] = [fileStep * Math.ceil(length / rowMax), 5 * Math.max(0, rowMax - length)];
  return Array.from({ length: Math.min(Math.max(length, wanted), deepest * length) }, (_, i) => {
    const [item, file] = [items[i % length]!, Math.floor(i / length)];
    const back = item.direction === FightItemDirection.Left ? -1 : 1;
    return {
      item,
      dx: back * file * step,
      dy: Math.sign(item.y - middle) * file * spread,
      beat: (i * 97 + item.direction * 200) % 420,
    };
  });
}

/** Everybody who is seen of a battle that is lined up. */
export const menOf = (items: readonly FightItem[]): Man[] =>
  Object.values(FightItemDirection).flatMap((side) => wedge(items.filter(({ direction }) => direction === side)));
