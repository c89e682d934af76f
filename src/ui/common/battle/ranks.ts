import { type FightItem, FightItemDirection } from './FightItem.ts';

/** Somebody who is drawn: a figure of the battle, or one of those who keep their place behind it and do as it does. */
export interface Man {
  readonly item: FightItem;
  readonly dx: number;
  readonly dy: number;
  /** Milliseconds that set neighbours apart, who else would all step and breathe as one. */
  readonly beat: number;
}

/** Three figures decide a small battle, but three men are no army. */
const fewest = 15;
const [fileStep, spread] = [52, 26];

/** The men of one side: its figures, and as many behind them as it takes to form a wedge. */
function wedge(items: readonly FightItem[]): Man[] {
  const middle = items.reduce((sum, { y }) => sum + y, 0) / items.length;
  return Array.from({ length: items.length && Math.max(items.length, fewest) }, (_, i) => {
    const [item, file] = [items[i % items.length]!, Math.floor(i / items.length)];
    const back = item.direction === FightItemDirection.Left ? -1 : 1;
    return {
      item,
      dx: back * file * fileStep,
      dy: Math.sign(item.y - middle) * file * spread,
      beat: (i * 97 + back * 50 + 50) % 420,
    };
  });
}

/** Everybody who is seen of a battle that is lined up. */
export const menOf = (items: readonly FightItem[]): Man[] =>
  Object.values(FightItemDirection).flatMap((side) => wedge(items.filter(({ direction }) => direction === side)));
