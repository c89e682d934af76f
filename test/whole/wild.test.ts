import { expect, test } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type Box, HSlider, TextInput } from '../../src/kit/index.ts';
import { takeFaults } from '../faults.ts';
import { line } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { later, press, texts, view } from '../screen.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { flawsOnScreen, nameOf, type Spot, spots } from './finger.ts';

/** `PLAYERS=4 TAPS=150 SEED=x` plays with more players, more taps behind each door of the mansion and the map, and other luck. */
const { PLAYERS = '1', TAPS = '25', SEED = 'grandee' } = process.env;
const seeds = Array.from({ length: Number(PLAYERS) }, (_, i) => `${SEED} ${i}`);

/** The name of the page or dialog that contains a node. */
function pageOf(node: Box): string {
  const container = view(AppContainer);
  while (node.parent && node.parent.parent !== container) node = node.parent;
  return node.constructor.name;
}

const waysOut = ['跳过', '取消', '否', '关闭', '退出', '返回', '回府'];
const wayOut = (free: readonly Spot[]): Spot | undefined => free.findLast(({ node }) => waysOut.includes(nameOf(node)));

function touch({ node, at }: Spot, chance: Chance): void {
  if (node instanceof HSlider) node.value = node.min + chance.next() * (node.max - node.min);
  else if (node instanceof TextInput) node.text = chance.pick(['', '清风', '100001', '1000000007', '<b>甲</b>']);
  else for (const kind of ['press', 'release', 'tap'] as const) node.touch(kind, at);
}

/** Leads back to the mansion by tapping the ways out and waiting. Fails if that isn't possible. */
async function goHome(game: Played, chance: Chance): Promise<void> {
  game.way.isSlow = false;
  game.way.arrive();
  const trail: string[] = [];
  for (let tries = 0; tries < 150; tries++) {
    if (line().readyState === 0) line().happen('open');
    const free = spots();
    if (free.some(({ node }) => nameOf(node) === '出府')) return;
    const spot = (chance.next() < 0.7 && wayOut(free)) || free.at(Math.floor(chance.next() * free.length));
    trail.push(spot ? `${pageOf(spot.node)} ${nameOf(spot.node).slice(0, 8)}` : 'nothing');
    if (spot) touch(spot, chance);
    await later(1000);
  }
  throw new Error(`Nothing leads home: ${trail.slice(-20).join(', ')}. The screen reads: ${texts().join(' | ')}`);
}

const keyOf = ({ node }: Spot): string => `${pageOf(node)} ${nameOf(node).replace(/\d+/g, '').slice(0, 6)}`;

/** The buttons of the mansion or the map that lead to pages and can be tapped now. */
const doors = (): Spot[] =>
  spots().filter(
    ({ node }) => pageOf(node) === 'HomeUI' && !/^(出府|回府|府邸)$/.test(nameOf(node)) && node.el.matches('button'),
  );

async function goOut(): Promise<void> {
  press('出府');
  await later(1000);
}

test.each(seeds)('%s, rich and of high rank, taps through everything on a bad line', { timeout: 3_600_000 }, async (seed) => {
  const chance = new Chance(seed);
  const game = await played(enrich);
  if (chance.next() < 0.7) game.happen(leadAlliance);
  // Activities of many kinds run on these days.
  game.wait(chance.pick([2, 4, 7, 8]) * 86_400);
  const tapped = new Map<string, number>();
  const trail: string[] = [];
  const flaws = new Set<string>();

  /** Taps a random button, most likely one that was tapped least so far. Ways out come later than others. */
  function tapSomething(free: readonly Spot[]): void {
    const wear = (one: Spot): number => ((tapped.get(keyOf(one)) ?? 0) + (wayOut([one]) ? 3 : 1)) * (0.2 + chance.next());
    const spot = free.map((one) => ({ one, wear: wear(one) })).sort((a, b) => a.wear - b.wear)[0]?.one;
    if (!spot) return;
    tapped.set(keyOf(spot), (tapped.get(keyOf(spot)) ?? 0) + 1);
    trail.push(keyOf(spot));
    touch(spot, chance);
    if (chance.next() < 0.15 && spot.node.isShown) touch(spot, chance);
  }

  async function letTimePass(): Promise<void> {
    const luck = chance.next();
    if (luck < 0.08) game.way.isSlow = true;
    else if (luck < 0.1) await game.lose();
    else if (luck < 0.103) game.wait(Math.round(chance.next() * 86_400));
    else if (luck < 0.5) {
      game.way.isSlow = false;
      game.way.arrive();
    }
    await later(chance.pick([20, 250, 250, 600]));
    if (line().readyState === 0) line().happen('open');
  }

  await goHome(game, chance);
  const rounds = doors().map((door) => ({ door: keyOf(door), isOutside: false }));
  await goOut();
  for (const door of doors().map(keyOf)) if (!rounds.some((round) => round.door === door)) rounds.push({ door, isOutside: true });
  expect(rounds.length).toBeGreaterThan(25);

  for (const { door, isOutside } of rounds) {
    await goHome(game, chance);
    if (isOutside) await goOut();
    for (let taps = 0; taps < Number(TAPS); taps++) {
      // A switch of accounts would end the game. The tests of the settings cover it.
      const free = spots().filter((one) =>
        pageOf(one.node) === 'HomeUI' ? keyOf(one) === door : !/切换/.test(nameOf(one.node)),
      );
      for (const flaw of flawsOnScreen(free)) flaws.add(`${flaw} behind ${door}`);
      tapSomething(free);
      await letTimePass();
      for (const fault of takeFaults()) flaws.add(`After ${trail.slice(-4).join(', ')}: ${(fault as Error).stack}`);
    }
  }
  await goHome(game, chance);
  expect([...flaws]).toEqual([]);
});
