/*
 * Builds the pictures of feasting tables as SVG strings, joined back to front, so that a later
 * string covers an earlier one. The house scenes share a 360 x 360 frame with its middle at x =
 * 180: what stands behind comes first, then the seated figures, cut off at y = 262, and last the
 * stools and the table with its food. The hall's table has a 400 x 400 frame of its own and
 * follows the same order. Scenes given as functions are drawn when called, while a few pieces used
 * within them are drawn once, as the module loads.
 */
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { mouse } from '../../kit/items/goodsBeasts.ts';
import { buns, dumplings, mooncake, riceBalls, wineJar } from '../../kit/items/goodsFeasts.ts';
import { feastIngredients } from '../../kit/items/goodsKitchen.ts';
import { ramps } from '../../kit/palette.ts';
import { dishes, potted, roundTable, stool, table } from '../../kit/scene/furniture.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { screen } from '../../kit/scene/room.ts';
import { box, clip, group, line, linear, move, oval, path } from '../../kit/svg.ts';

/**
 * Shades of these ramps are used directly below. Robes, trims and stools name their colours as
 * strings instead, so jade and others appear without being taken out here.
 */
const { cinnabar, gold, indigo, sandal } = ramps;

/** An item's picture as a thing that stands at a point. */
const served = (x: number, y: number, size: number, item: string, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${size / 128}) translate(-64 -112)`, item);

/**
 * Each pole is drawn twice, 13 wide in dark wood and 6 wide in gold, which leaves a dark rim of
 * 3.5 on either side. The two drapes mirror each other through way = -1 and 1 and end at x = 52
 * and 308, the edges of the cloth behind them. Ten pennants, 31 wide, run from x = 25 to 335.
 * Their height follows the arched eave: the first hangs from 80 + 4.5² / 2 = 90.1, the two in the
 * middle from 80.1. They come after the roof and so cover its lower edge.
 */
const canopy = () =>
  line('M46 290V70M314 290V70', sandal.deep, 13) +
  line('M46 290V70M314 290V70', gold.mid, 6) +
  path('M52 90H308V250H52Z', linear([cinnabar.deep, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 2 }) +
  [-1, 1]
    .map((way) =>
      path(`M180 90Q${180 + way * 40} 170 ${180 + way * 128} 196V90Z`, linear([cinnabar.light, cinnabar.mid], 60), {
        stroke: gold.mid,
        'stroke-width': 3,
      }),
    )
    .join('') +
  path('M18 92L60 34H300L342 92Q180 62 18 92Z', linear([gold.light, gold.mid, gold.dark]), {
    stroke: gold.deep,
    'stroke-width': 4,
  }) +
  Array.from({ length: 10 }, (_, i) =>
    path(`M${25 + i * 31} ${80 + Math.abs(i - 4.5) ** 2 / 2}h31l-15.5 24Z`, cinnabar.mid, {
      stroke: gold.deep,
      'stroke-width': 1.6,
    }),
  ).join('') +
  // Their light would end at the picture's edge.
  [30, 330].map((x) => lantern(x, 100, 44, false)).join('');

/**
 * The friends record must have an entry for each kind, so the compiler asks for one when a kind is
 * added. The other choices only test for 'office', and a new kind would quietly get the screen,
 * jade tone, food and figure size of 'home'.
 */
type Kind = 'home' | 'office';

/** What stands behind a table of the house, 360 x 360: a screen for friends, a canopy for officials. */
export const backdrop = (kind: Kind) =>
  kind === 'office'
    ? canopy()
    : group('translate(180 84) scale(0.5)', screen(0, 0, 520, 320, 'home')) + potted(296, 262, 130, 'orchid');

/** The table before it; its host sits between the two. */
export function houseTable(kind: Kind): string {
  // One name colours both stools and the round table, and it is also the third argument of dishes,
  // so a change of tone reaches the crockery call as well.
  const tone = kind === 'office' ? 'cinnabar' : 'jade';
  // Inside this function the name hides the exported courses further down. The points are offsets
  // from the middle of the table top, and served puts the point (64, 112) of a 128-unit item
  // there: at size 92 the item is scaled by 0.72 and that point lands on (0, 24). The large dish
  // in the middle stands furthest forward and comes last, so that it overlaps its two neighbours.
  const courses =
    kind === 'office'
      ? served(-74, 4, 70, wineJar()) + served(74, 4, 70, buns()) + served(0, 24, 92, feastIngredients())
      : served(-76, 6, 66, riceBalls()) + served(76, 6, 66, wineJar()) + served(0, 24, 84, dumplings());
  // The stools stand 132 to either side of x = 180 and are drawn before the table, which may
  // therefore cover their inner edges.
  return stool(48, 306, 84, tone) + stool(312, 306, 84, tone) + roundTable(180, 322, 260, tone, dishes(250, 8, tone), courses);
}

/**
 * Order matters: feast puts the first of each pair at x = 126 and the second, the host by his
 * seed, at x = 234, both 54 from the middle. It reads exactly these two places. The type does not
 * fix the length, so a third person would not be drawn and a lacking one would pass the compiler.
 */
const friends: Readonly<Record<Kind, readonly Traits[]>> = {
  home: [
    { role: 'wife', seed: 'house guest', robe: 'rose', trim: 'jade', holds: 'none' },
    { role: 'scholar', seed: 'house host', robe: 'indigo', trim: 'silver', hat: 'scholar', holds: 'none', mood: 'laugh' },
  ],
  office: [
    { role: 'official', seed: 'office guest', robe: 'jade', trim: 'ink', holds: 'none', mood: 'smile' },
    { role: 'official', seed: 'office host', robe: 'indigo', trim: 'ink', holds: 'none', mood: 'laugh' },
  ],
};

/** Who sits behind a table, without what the table hides. */
const seated = (size: number, ...who: readonly (readonly [x: number, traits: Traits])[]) =>
  clip(box(0, 0, 360, 262, 0, '#000'), ...who.map(([x, traits]) => figure(traits, x, 368, size)));

/** The same with a merry company. */
export const feast = (kind: Kind) =>
  backdrop(kind) + seated(kind === 'office' ? 0.36 : 0.4, [126, friends[kind][0]!], [234, friends[kind][1]!]) + houseTable(kind);

/** Those who have come with a host and leave him the middle. */
const companions: readonly (readonly [Traits, Traits])[] = [
  [
    { role: 'scholar', seed: 'house a', robe: 'moss', trim: 'sandal', hat: 'scholar', holds: 'goblet', mood: 'laugh' },
    { role: 'wife', seed: 'house b', robe: 'rose', trim: 'plum', hair: 'loops', holds: 'roundFan' },
  ],
  [
    { role: 'official', seed: 'house c', robe: 'jade', trim: 'ink', holds: 'none', mood: 'smile' },
    { role: 'scholar', seed: 'house d', robe: 'silver', trim: 'plum', hat: 'recluse', holds: 'goblet', age: 0.8 },
  ],
  [
    { role: 'wife', seed: 'house e', robe: 'paper', trim: 'cinnabar', hair: 'knot', holds: 'tea' },
    { role: 'official', seed: 'house f', robe: 'plum', trim: 'ink', holds: 'none', mood: 'laugh', stout: true },
  ],
  [
    {
      role: 'general',
      seed: 'house g',
      wears: 'ranger',
      robe: 'indigo',
      trim: 'cinnabar',
      hat: 'leather',
      holds: 'none',
      mood: 'laugh',
    },
    {
      role: 'scholar',
      seed: 'house h',
      wears: 'merchant',
      robe: 'gold',
      trim: 'sandal',
      hat: 'melon',
      holds: 'none',
      stout: true,
      mood: 'smile',
    },
  ],
  [
    { role: 'scholar', seed: 'house i', robe: 'indigo', trim: 'silver', hat: 'turned', holds: 'foldingFan', age: 0.3 },
    { role: 'scholar', seed: 'house j', robe: 'paper', trim: 'indigo', hat: 'ribbon', holds: 'goblet', mood: 'laugh', age: 0.25 },
  ],
  [
    { role: 'official', seed: 'house k', robe: 'cinnabar', trim: 'ink', holds: 'none', mood: 'laugh', age: 0.5 },
    { role: 'wife', seed: 'house l', robe: 'jade', trim: 'rose', hair: 'clouds', holds: 'foldingFan' },
  ],
];
/**
 * Turns each pair into a function, in the order of the list, so no figure is drawn until its scene
 * is asked for. The two sit at x = 78 and 282, 102 from the middle instead of the 54 of a feast,
 * and are a little smaller at 0.34; that is what keeps the host's place free.
 */
export const company = companions.map(
  ([left, right]) =>
    () =>
      seated(0.34, [78, left], [282, right]),
);

/**
 * What servants have in common. Seed, robe, trim and what they hold are left to whoever spreads
 * this. The const assertion keeps 'scholar' and the other words as literal types; as plain strings
 * they would no longer fit the narrower fields of Traits.
 */
const servant = {
  role: 'scholar',
  wears: 'servant',
  hat: 'servant',
  extras: ['towel'],
  beard: 'none',
  age: 0.25,
  mood: 'laugh',
} as const;
/**
 * Exported as traits and not as a picture, so the caller chooses place and size. The servant in
 * the first everyday scene is a separate figure with another seed, robe and thing in hand; a
 * change here does not reach him.
 */
export const waiter: Traits = { ...servant, seed: 'waiter', robe: 'indigo', trim: 'sandal', holds: 'cakes' };

/** A plain table of the house, and what an evening brings to it while nobody gives a banquet there. */
const plain = (behind: string, ...upon: string[]) =>
  behind + stool(66, 312, 76, 'sandal') + stool(294, 312, 76, 'sandal') + table(180, 326, 196, 66, ...upon);
/** A game of go under way. */
const board = group(
  'translate(0 -8) scale(1 0.26)',
  box(-44, -36, 88, 88, 3, sandal.dark),
  box(-44, -44, 88, 88, 3, '#e6c07e', { stroke: sandal.deep, 'stroke-width': 3 }),
  line([-24, -8, 8, 24].map((at) => `M${at} -38V38M-38 ${at}H38`).join(''), sandal.mid, 2),
  ...[
    [-24, -8],
    [8, 8],
    [24, -24],
    [-8, 24],
    [8, -8],
    [-8, 8],
  ].map(([x, y], i) => oval(x!, y!, 7, 12, i % 2 ? '#fffaf0' : '#352b29')),
);
/**
 * Drawn once and put into two of the evenings below. It stands left of the middle, at a scale of
 * 54 / 128 = 0.42.
 */
const pot = served(-52, 8, 54, wineJar());
/**
 * Six evenings, each drawn when called. The first argument of plain is what is behind the table,
 * and the rest goes on top of it. An empty string leaves the place behind the table bare, as in
 * the second, and a plant may stand there instead of people, as in the fifth. A lone guest sits at
 * x = 180, while pairs keep to either side of it.
 */
export const everyday: readonly (() => string)[] = [
  // The waiter pours from where he stands.
  () =>
    plain(
      seated(
        0.36,
        [112, { role: 'scholar', seed: 'every a', robe: 'paper', trim: 'indigo', hat: 'scholar', holds: 'none', mood: 'smile' }],
        [240, { ...servant, seed: 1, robe: 'moss', trim: 'sandal', holds: 'spout' }],
      ),
      dishes(150, 5, 'every a'),
    ),
  () => plain('', dishes(150, 4, 'every b'), pot),
  () =>
    plain(
      seated(0.36, [
        180,
        {
          role: 'scholar',
          seed: 'every c',
          wears: 'merchant',
          robe: 'indigo',
          trim: 'sandal',
          hat: 'felt',
          holds: 'noodles',
          stout: true,
          mood: 'laugh',
          age: 0.4,
        },
      ]),
      pot,
    ),
  () =>
    plain(
      seated(
        0.36,
        [122, { role: 'scholar', seed: 'every d', robe: 'silver', trim: 'plum', hat: 'recluse', holds: 'stone', age: 0.85 }],
        [238, { role: 'scholar', seed: 'every e', robe: 'jade', trim: 'ink', hat: 'ribbon', holds: 'foldingFan', age: 0.3 }],
      ),
      board,
    ),
  () => plain(potted(180, 250, 90, 'orchid'), dishes(150, 3, 'every f')),
  () =>
    plain(
      seated(
        0.36,
        [132, { role: 'wife', seed: 'every g', wears: 'jacket', robe: 'plum', trim: 'jade', hair: 'knot', holds: 'tea' }],
        [236, { role: 'wife', seed: 'every h', wears: 'gown', robe: 'jade', trim: 'rose', hair: 'clouds', holds: 'roundFan' }],
      ),
      dishes(150, 5, 'every g'),
    ),
];

/** An empty plate with its chopsticks. */
const cover = (x: number, y: number) =>
  move(
    x,
    y,
    oval(0, 0, 27, 10, linear(['#ffffff', indigo.light]), { stroke: indigo.dark, 'stroke-width': 1.8 }),
    oval(0, 0, 16, 5, 'none', { stroke: indigo.mid, 'stroke-width': 1.6 }),
    line('M-24 9L22 -7M-21 12L25 -3', gold.light, 2.6),
  );

/** A guest's table in the hall, 400 x 400, laid for him; his place is at its far side. */
export const guestTable = () =>
  oval(200, 350, 168, 30, '#1d0f0b', { opacity: 0.3 }) +
  stool(62, 346, 92, 'cinnabar') +
  stool(338, 346, 92, 'cinnabar') +
  roundTable(200, 366, 280, 'cinnabar') +
  line('M62 322Q84 372 130 346Q165 388 200 354Q235 388 270 346Q316 372 338 322', gold.mid, 3.4) +
  move(200, 280, oval(0, 0, 58, 19, linear([gold.light, gold.mid]), { stroke: gold.dark, 'stroke-width': 2 })) +
  [cover(108, 274), cover(292, 274), cover(152, 304), cover(248, 304)].join('') +
  served(200, 288, 72, wineJar());

/** What lies on it once the guest has come. */
export const courses = () =>
  move(
    200,
    280,
    dishes(270, 8, 'guest'),
    served(-84, 2, 66, buns()),
    served(84, 2, 60, mooncake('nuts')),
    served(0, 24, 104, feastIngredients()),
  );

/**
 * A piece of a broken plate, in the white and indigo of the plates that cover lays. Two arcs
 * follow the old rim, and the corner at (4, 2) between them is the jagged break. It is turned
 * about its own middle before it is moved, so x and y stay its place on the floor whatever the
 * turn, and one shape can serve for several pieces.
 */
const shard = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    path('M-26 0A26 12 0 0 1 14 -10L4 2L18 10A26 12 0 0 1 -26 0Z', linear(['#ffffff', indigo.light]), {
      stroke: indigo.dark,
      'stroke-width': 2,
    }),
  );

/** The same table on its side, its legs towards the hall, and the mouse on its way out. */
export const overturned = () =>
  oval(200, 364, 186, 28, '#1d0f0b', { opacity: 0.35 }) +
  path('M30 376Q70 352 130 364T240 372Q220 396 140 392T30 376Z', '#a5431f', { opacity: 0.75 }) +
  group('translate(352 322) rotate(78)', stool(0, 30, 84, 'cinnabar')) +
  group(
    'translate(196 288) rotate(-14)',
    oval(0, -8, 138, 78, linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 3 }),
    oval(0, 2, 126, 66, linear([sandal.mid, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 3 }),
    line('M-70 -24L70 28M70 -24L-70 28', sandal.deep, 12),
    ...[
      [-70, -24],
      [70, -24],
      [-70, 28],
      [70, 28],
    ].map(
      ([x, y]) => line(`M${x} ${y}l${x! * 0.42} -58`, sandal.deep, 20) + line(`M${x} ${y}l${x! * 0.42} -58`, sandal.light, 13),
    ),
  ) +
  served(34, 352, 74, wineJar(), 74) +
  shard(140, 380, -20) +
  shard(196, 388, 30) +
  shard(348, 378, 12) +
  served(276, 394, 104, mouse());
