/*
 * Paints the academy at night as a stack of storeys under a roof, and exports the single storey
 * and its measures for use elsewhere. `library` repeats the four furnished rooms in turn until the
 * page is filled, stretches each from 1068 to 1080 wide and lays a dark veil over it. The keeper
 * is painted after the veils, so his lantern light stays bright; he stands in the second storey.
 * Brackets and roof come after the storeys and cover the upper edge of the first.
 */
import { figure } from '../../kit/figure/figure.ts';
import { bundle, handscroll } from '../../kit/items/goodsBooks.ts';
import { ramps } from '../../kit/palette.ts';
import { brackets } from '../../kit/scene/facade.ts';
import { hangingScroll, potted, shelves, stool, table } from '../../kit/scene/furniture.ts';
import { paving } from '../../kit/scene/ground.ts';
import { view } from '../../kit/scene/hall.ts';
import { armillary } from '../../kit/scene/haunts.ts';
import { moonGate } from '../../kit/scene/openings.ts';
import { roof } from '../../kit/scene/roof.ts';
import { bronzeCrane } from '../../kit/scene/stairs.ts';
import { brocade } from '../../kit/scene/walls.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, group, line, linear, move, oval, radial } from '../../kit/svg.ts';
import { roomHeight } from './rooms.ts';

const { cinnabar, gold, indigo, sandal } = ramps;

/** An item's picture as a thing that lies on a table. */
export const piled = (x: number, scale: number, item: string) => group(`translate(${x} ${-112 * scale}) scale(${scale})`, item);

/**
 * Width and height of one storey, in its own units. Several numbers in `storey` depend on them
 * without naming them: the columns at 16 and 1052 are even about the middle, the gold frame is 14
 * + 1040 + 14 wide, and the lowest gilt bar is 378 + 9 = 387. Change them together.
 */
export const storeySize = [1068, 387] as const;
/**
 * `height` is also the distance from storey to storey in `library`: they begin at 280, 667, 1054
 * and so on. The count is rounded up, so the last one may run past the foot of the page but leaves
 * no gap.
 */
const [width, height] = storeySize;
/** Below its beam a storey has a wall, and then its floor. */
export const [wallTop, wallFoot] = [84, 322];

/** A storey of the academy: its beam, its columns, and what stands between them. */
export const storey = (...inside: string[]): string =>
  box(0, 0, width, height, 0, indigo.deep) +
  move(0, wallTop, brocade(width, wallFoot - wallTop, 'paper')) +
  box(0, wallTop, width, wallFoot - wallTop, 0, linear(['#5a3a20', '#d9b98a', '#fff3d0']), { opacity: 0.35 }) +
  paving(0, wallFoot, width, height - wallFoot, 'row', '#6a5a4a', 150) +
  box(0, wallFoot - 5, width, 9, 0, linear([sandal.mid, sandal.deep])) +
  inside.join('') +
  box(
    0,
    wallTop,
    width,
    26,
    0,
    linear([
      [0, '#1d0f0b', 0.55],
      [1, '#1d0f0b', 0],
    ]),
  ) +
  [16, 1052]
    .map((x) =>
      box(x - 14, wallTop, 28, height - wallTop, 0, linear([cinnabar.deep, cinnabar.light, cinnabar.mid, cinnabar.deep], 0)),
    )
    .join('') +
  box(0, 0, width, wallTop, 0, linear([indigo.mid, indigo.dark, indigo.deep])) +
  box(0, wallTop - 8, width, 10, 0, gilt(0), { stroke: gold.deep, 'stroke-width': 2 }) +
  box(0, 6, width, 3, 0, gold.mid, { opacity: 0.7 }) +
  line(notched(14, 14, 1040, 56, 12), gold.mid, 1.6, { opacity: 0.5 }) +
  box(0, 378, width, 9, 0, gilt(0), { stroke: gold.deep, 'stroke-width': 2 });

/** A ladder along the books. */
const ladder = (x: number, foot: number, tall: number) => {
  // Rungs are 42 apart, the first 24 above the foot; rounding down keeps the highest at least 18
  // below the top. A ladder of 214 has 5. Each is 2.5 shorter than the one below, from 48 to 38,
  // to follow rails that lean together. These steps are fixed, so a ladder of a very different
  // height needs others to keep the ends on the rails.
  const rungs = Array.from({ length: Math.floor(tall / 42) }, (_, i) => `M${-22 + i * 1.5} ${-24 - i * 42}H${26 - i}`).join('');
  // Rails first, then the rungs across them, each as a dark stroke with a narrower light one on
  // top for an outline.
  return move(
    x,
    foot,
    line(`M-26 0L-12 ${-tall}M30 0L22 ${-tall}`, sandal.deep, 12) + line(`M-26 0L-12 ${-tall}M30 0L22 ${-tall}`, sandal.light, 6),
    line(rungs, sandal.deep, 9) + line(rungs, sandal.light, 4.4),
  );
};

/**
 * Six below the foot of the wall, so furniture stands on the paving. Pieces nearer to the viewer
 * add up to 34, which gives 362 and stays above the gilt bar at 378 that `storey` paints over its
 * contents.
 */
const floor = wallFoot + 6;
/**
 * At half size a scroll 370 long takes up 185, which from 104 ends at 289, well within the wall
 * from 84 to 322.
 */
const pictures = (x: number) => move(x, 104, group('scale(0.5)', hangingScroll(0, 0, 150, 370)));

/** What waits in the storeys where nobody studies now. */
const rooms: readonly (readonly string[])[] = [
  [
    shelves(190, floor, 260, 204, 'books', 'storey a', 3),
    shelves(470, floor, 260, 204, 'scrolls', 'storey b', 3),
    shelves(750, floor, 260, 204, 'books', 'storey c', 3),
    ladder(612, floor + 12, 214),
    potted(950, floor + 22, 120, 'orchid'),
  ],
  [
    pictures(110),
    armillary(300, floor + 26, 170),
    shelves(540, floor, 230, 160, 'scrolls', 'storey d', 2),
    table(790, floor + 30, 230, 60, piled(-96, 0.62, bundle('史', 'cinnabar')), piled(10, 0.62, handscroll('文', 'jade'))),
    pictures(960),
  ],
  [
    clip(
      box(0, wallTop, width, wallFoot - wallTop, 0, '#000'),
      moonGate(534, 214, 104, { seed: 'night storey', trees: ['plum', 'bamboo'], night: true }),
    ),
    shelves(210, floor, 280, 204, 'books', 'storey e', 3),
    shelves(858, floor, 280, 204, 'books', 'storey f', 3),
    bronzeCrane(396, floor + 30, 120),
    bronzeCrane(672, floor + 30, 120, -1),
  ],
  [
    shelves(200, floor, 280, 160, 'scrolls', 'storey g', 2),
    pictures(420),
    table(560, floor + 30, 230, 60, piled(-96, 0.62, bundle('经', 'indigo')), piled(-10, 0.62, bundle('子', 'jade'))),
    stool(740, floor + 34, 56),
    shelves(900, floor, 220, 204, 'books', 'storey h', 3),
  ],
];

/** Whoever looks after the books at night, in the light of his lantern. */
const keeper = (x: number, y: number) =>
  oval(
    x,
    y - 70,
    210,
    120,
    radial([
      [0, '#ffc56a', 0.5],
      [1, '#ffb45a', 0],
    ]),
  ) +
  figure(
    {
      role: 'scholar',
      seed: 'keeper',
      wears: 'servant',
      robe: 'moss',
      trim: 'sandal',
      hat: 'servant',
      holds: 'lantern',
      age: 0.85,
    },
    x,
    y,
    0.29,
  );

/** Where the storeys of the list begin, and the roof ends. */
const eaves = 280;

/** The academy at night from its eaves down. Groups that meet light their storeys, which the list lays exactly over these. */
export const library = (): string =>
  Array.from({ length: Math.ceil((roomHeight - eaves) / height) }, (_, i) =>
    group(
      `translate(0 ${eaves + i * height}) scale(${1080 / width} 1)`,
      storey(...rooms[i % rooms.length]!),
      box(0, 0, width, height, 0, '#141433', { opacity: 0.5 }),
    ),
  ).join('') +
  keeper(680, eaves + height + floor + 34) +
  move(0, eaves - 46, brackets(1080, 46)) +
  move(
    540,
    eaves - 96,
    roof({ width: 1300, depth: 260, ridge: 1290, eaves: 0, top: 240, gable: 0.4 }, ramps.indigo, view(0), 20),
  ) +
  box(
    0,
    0,
    1080,
    eaves,
    0,
    linear([
      [0, '#141433', 0.6],
      [1, '#141433', 0.2],
    ]),
  );
