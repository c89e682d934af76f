/** Where a man of a formation stands: `file` and `rank` are 0 at the middle of its front and 1 at its end. */
type Formation = (file: number, rank: number) => number;

/** How far behind the front line its men stand, 0 to 1: trained men in a slanting block, others as they know it from home. */
const formations: readonly Formation[] = [
  (file) => (file + 1) / 2,
  // A wedge, a pair of horns, two lines that cross, and whoever has found his place.
  (file) => Math.abs(file),
  (file) => 1 - Math.abs(file),
  (file) => Math.abs(Math.abs(file) - 0.5) * 2,
  (file, rank) => Math.abs(Math.sin(31 * file + 17 * rank)),
];

/** How an enemy's troops line up; the player's have number 0. */
export const formationOf = (troops: string): Formation =>
  formations[(Number(/^npc_(\d+)/.exec(troops)?.[1]) || 0) % formations.length]!;
