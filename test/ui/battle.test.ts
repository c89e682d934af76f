import { expect, test } from 'vitest';
import { enemyCount, troopsOf } from '../../src/ui/common/battle/armies.ts';
import { Battle, type BattleKind, crusadeBattle, stageBattle } from '../../src/ui/common/battle/Battle.ts';
import { FightItemDirection } from '../../src/ui/common/battle/FightItem.ts';
import { menOf } from '../../src/ui/common/battle/ranks.ts';

test.each([
  [0, []],
  [1, [['hero_1', 3]]],
  [1_000_000, [['hero_1', 13]]],
  [4_499_999, [['hero_1', 48]]],
  [
    4_500_000,
    [
      ['hero_2', 1],
      ['hero_1', 47],
    ],
  ],
  [
    10_000_000,
    [
      ['hero_2', 6],
      ['hero_1', 42],
    ],
  ],
  [
    60_000_000,
    [
      ['hero_3', 1],
      ['hero_2', 47],
    ],
  ],
  [
    460_000_000,
    [
      ['hero_3', 41],
      ['hero_2', 7],
    ],
  ],
  [540_000_000, [['hero_3', 48]]],
])('%i soldiers are %j, who stand for all of them', (soldiers, troops) => {
  const army = troopsOf(soldiers);
  expect(army.map(({ res, count }) => [res, count])).toEqual(troops);
  expect(army.reduce((sum, { count, blood }) => sum + count * blood, 0)).toBeCloseTo(soldiers, 3);
});

test('an enemy who still has anybody shows at least three', () => {
  expect([0, 1, 79_999, 100_000, 4_480_000, 1e9].map((soldiers) => enemyCount(soldiers))).toEqual([0, 3, 3, 4, 48, 48]);
});

interface Fight {
  readonly kind: BattleKind;
  readonly own: number;
  readonly enemy: number;
  readonly left: number;
  readonly enemyLeft: number;
}
/** Fights a battle to its end. Tells which side has lost everybody, and whether it was short. */
function fight({ kind, own, enemy, left, enemyLeft }: Fight, win: boolean) {
  const battle = new Battle(kind, own, { res: 'npc_1', soldiers: enemy });
  battle.begin({ win, remainSoldiers: left, enemyRemainSoldiers: enemyLeft });
  let ticks = 0;
  let lowest = 0;
  while (!battle.isOver && ticks < 600) {
    battle.tick();
    ticks++;
    lowest = Math.max(lowest, ...battle.items.map(({ y }) => y));
  }
  // The canvas ends here.
  expect(lowest).toBeLessThan(468);
  const fallen = battle.items.filter(({ isDeath }) => isDeath).map(({ direction }) => direction);
  const isBeaten = (side: FightItemDirection): boolean =>
    battle.items.every(({ direction, isDeath }) => direction !== side || isDeath) && fallen.includes(side);
  return { ownBeaten: isBeaten(FightItemDirection.Left), enemyBeaten: isBeaten(FightItemDirection.Right), isShort: ticks <= 200 };
}

test.each([
  ['equal crowds', 3_200_000, 3_100_000],
  ['a handful', 1000, 33],
  ['a handful against a host', 500, 40_000],
  ['soldiers of two kinds', 4_600_000, 2_000_000],
  ['veterans', 60_000_000, 4_000_000],
])('%s: whoever has lost on the server falls, however chance has it', (_, own, enemy) => {
  for (const kind of [stageBattle, crusadeBattle]) {
    for (let round = 0; round < 4; round++) {
      // With only one survivor. So few soldiers would normally be drawn as another kind than those who set out.
      const won = fight({ kind, own, enemy, left: 1, enemyLeft: 0 }, true);
      expect(won).toEqual({ ownBeaten: false, enemyBeaten: true, isShort: true });
      const lost = fight({ kind, own, enemy, left: 0, enemyLeft: 1 }, false);
      expect(lost).toEqual({ ownBeaten: true, enemyBeaten: false, isShort: true });
    }
  }
});

test.each([
  [0, 1, [0, 15]],
  [1_000_000, 9_000_000, [24, 48]],
])('armies of %i and %i soldiers are seen as %j men, no two in one place', (own, soldiers, counts) => {
  const men = menOf(new Battle(stageBattle, own, { res: 'npc_1', soldiers }).items);
  const sides = Object.values(FightItemDirection).map((side) => men.filter(({ item }) => item.direction === side).length);
  expect(sides).toEqual(counts);
  expect(new Set(men.map(({ item, dx, dy }) => `${item.x + dx} ${item.y + dy}`)).size).toBe(men.length);
});
