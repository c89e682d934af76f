import { expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import type { PageKey } from '../../src/app/pages.ts';
import { type Box, HSlider, stage } from '../../src/kit/index.ts';
import { owned } from '../../world/features/items/purse.ts';
import type { Player } from '../../world/Player.ts';
import { World } from '../../world/World.ts';
import { played } from '../played.ts';
import { later } from '../screen.ts';
import { nameOf, type Spot, spots } from '../whole/finger.ts';
import { enrich, leadAlliance, summonAll } from '../whole/grandee.ts';
import { isOpen, open, openable, startAnew } from '../whole/pages.ts';

/** `SEED=x TAPS=40 DAY=7 PAGES=HOME,TRADE npx vitest run test/net/alike` tries other and more taps, on another day, on some pages. */
const { SEED = 'alike', TAPS = '6', DAY = '4' } = process.env;
/** So long a page has, in milliseconds: whatever differs on one doesn't put off the next. */
const pageMs = (Number(TAPS) + 2) * 4500;

/** Both plays meet the same luck, tap by tap. The world draws from its own, as a page may draw more often for what adorns it. */
function shareLuck(): (tap: string) => void {
  let [client, world] = [new Chance(SEED), new Chance(SEED)];
  Math.random = () => client.next();
  const { happen } = World.prototype;
  vi.spyOn(World.prototype, 'happen').mockImplementation(function (this: World, what) {
    const { random } = Math;
    Math.random = () => world.next();
    try {
      return happen.call(this, what);
    } finally {
      Math.random = random;
    }
  });
  return (tap) => void ([client, world] = [new Chance(SEED + tap), new Chance(SEED + tap)]);
}

const within = (node: Box): readonly Box[] => (node.visible && node.alpha ? [node, ...node.children.flatMap(within)] : []);
const lookOf = ({ el, skin, disabled }: Box): string => `${el.textContent || skin}${disabled ? ' (grey)' : ''}`;

/** Every text and picture, and what the player has. Clocks may be a second apart. */
function read(player: Player): readonly string[] {
  stage.update();
  const looks = within(stage).flatMap((node) => (node.children.length ? [] : lookOf(node)));
  const goods = Object.entries(owned(player)).map(([id, count]) => `${count} of item ${id}`);
  return [...looks.map((look) => look.replace(/(?<=\d+:\d\d):\d\d/g, '')), ...goods];
}

/** Two looks at the screen in a row: what is only in one of them comes or goes by itself. */
type Sight = readonly [readonly string[], readonly string[]];
const onlyIn = ([first, second]: Sight, other: Sight): string[] =>
  first.filter((one) => second.includes(one) && !other.some((look) => look.includes(one)));

/** What was tapped, as the other play finds it again: several may have one name. */
interface Tap {
  readonly name: string;
  readonly nth: number;
}
const nameless = (name: string): string => name.replace(/\d+/g, '#');
const called = (name: string): Spot[] => spots().filter(({ node }) => nameless(nameOf(node)) === name);
const worn = new Map<string, number>();

/** Curious: what has been tapped least comes first. All icons of items count as one. Nothing stands for opening the page anew. */
function choose(key: PageKey, chance: Chance): Tap | undefined {
  if (!isOpen(key) || chance.next() < 0.1) return undefined;
  const kindOf = (node: Box): string => (node.el.matches('button') ? nameless(nameOf(node)) : node.constructor.name);
  // Whoever switches accounts, or dissolves his alliance, plays no more.
  const free = spots().filter(({ node }) => nameOf(node) && !/切换|解散/.test(nameOf(node)));
  const wear = free.map(({ node }) => (1 + (worn.get(kindOf(node)) ?? 0)) * (0.2 + chance.next()));
  const node = free[wear.indexOf(Math.min(...wear))]?.node;
  if (!node) return undefined;
  worn.set(kindOf(node), (worn.get(kindOf(node)) ?? 0) + 1);
  const name = nameless(nameOf(node));
  return { name, nth: called(name).findIndex((spot) => spot.node === node) };
}
function tap({ name, nth }: Tap): void {
  const { node, at } = called(name)[nth] ?? {};
  if (node instanceof HSlider) node.value = node.min + Math.round(Math.random() * (node.max - node.min));
  else for (const kind of ['press', 'release', 'tap'] as const) node?.touch(kind, at);
}

/** What was tapped on each page with the local server, and what showed then. */
const walks = new Map<string, { readonly tap: Tap | undefined; readonly sight: Sight }[]>();

/** He has everything as he comes in, or comes with nothing and is given it then. */
const lives = {
  grandee: { before: enrich, after: leadAlliance, keys: openable },
  newcomer: {
    before: undefined,
    after(player: Player) {
      enrich(player);
      summonAll(player);
    },
    keys: openable.filter((key) => /^(WIVES|CHILDREN|CELL|YAMUN|MARRIAGE|SEARCH)$/.test(key)),
  },
};

test.each([
  ['grandee', 'local'],
  ['grandee', 'strange'],
  ['newcomer', 'local'],
  ['newcomer', 'strange'],
] as const)('every tap of a %s shows and brings the same: %s server', { timeout: 3_600_000 }, async (life, server) => {
  localStorage.clear();
  vi.stubEnv('SERVER', server);
  const draw = shareLuck();
  const { before, after, keys } = lives[life];
  const game = await played(before);
  game.happen(after);
  game.wait(Number(DAY) * 86_400);
  const look = async (): Promise<Sight> => {
    await later(2000);
    const first = read(game.player);
    await later(200);
    return [first, read(game.player)];
  };

  const [start, chance, differences] = [Date.now(), new Chance(SEED), [] as string[]];
  for (const [place, key] of keys.entries()) {
    const walk = walks.get(life + key) ?? [];
    const trail: string[] = [];
    let isAlike = true;
    for (let taps = 0; taps <= Number(TAPS); taps++) {
      draw(`${key} ${taps}`);
      const next = server === 'local' ? (taps ? choose(key, chance) : undefined) : walk[taps]!.tap;
      if (next) tap(next);
      else {
        await startAnew();
        await open(key);
      }
      const sight = await look();
      trail.push(next?.name.slice(0, 8) ?? key);
      if (server === 'local') walk.push({ tap: next, sight });
      const known = walk[taps]!.sight;
      const [gone, come] = [onlyIn(known, sight), onlyIn(sight, known)].map((all) => all.slice(0, 6).join(' | '));
      if (isAlike && (gone || come)) differences.push(`${trail.join(' > ')}: "${gone}" became "${come}"`);
      isAlike &&= !gone && !come;
    }
    walks.set(life + key, walk);
    await later(start + (place + 1) * pageMs - Date.now());
  }
  expect(differences.join('\n')).toBe('');
});
