/** A kind of the player's soldiers: the more of them he leads, the better they are. */
interface SoldierType {
  readonly res: string;
  /** The number of soldiers from which on there are figures of this kind, and how many soldiers each further figure needs. */
  readonly limit: number;
  readonly constant: number;
}

const types: readonly [SoldierType, SoldierType, SoldierType] = [
  { res: 'hero_1', limit: 340_000, constant: 100_000 },
  { res: 'hero_2', limit: -3_500_000, constant: 1_000_000 },
  { res: 'hero_3', limit: -42_000_000, constant: 10_000_000 },
];

/** Figures on a side at most. */
export const limitNum = 48;
/** Even the smallest army has so many figures. */
const fewest = 3;

/** Figures that look alike, and the soldiers that each of them stands for. */
export interface Troop {
  readonly res: string;
  readonly count: number;
  readonly blood: number;
}

/** The player's army as figures, the best first. */
export function troopsOf(soldiers: number): Troop[] {
  for (const type of [2, 1] as const) {
    const { res, limit, constant } = types[type];
    const wanted = Math.floor((soldiers + limit) / constant);
    if (wanted <= 0) continue;
    const count = Math.min(wanted, limitNum);
    const others = limitNum - count;
    return [
      { res, count, blood: (wanted > limitNum ? soldiers : soldiers + limit) / count },
      ...(others ? [{ res: types[type - 1]!.res, count: others, blood: -limit / others }] : []),
    ];
  }
  const [{ res, limit, constant }] = types;
  const count = soldiers > 0 ? Math.min(Math.floor((soldiers + limit) / constant), limitNum) : 0;
  return count ? [{ res, count, blood: soldiers / count }] : [];
}

/** The kind that the survivors of a battle are shown as. */
export const survivingType = (soldiers: number): string => (types.findLast(({ limit }) => soldiers > -limit) ?? types[0]).res;

/** How many figures an enemy's soldiers are; each further one stands for `each` soldiers. */
export function enemyCount(soldiers: number, each = 100_000): number {
  if (soldiers <= 0) return 0;
  const count = Math.min(Math.floor((soldiers + 320_000) / each), limitNum);
  return count > 1 ? count : fewest;
}
