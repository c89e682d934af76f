/*
 * Paints the capital's map in strips. The painting is a list of parts, and a part pairs its reach
 * across the map with a function that draws it. Flat and distant things come first in a fixed
 * order, then the upright ones sorted by their foot, then a light over the whole. worldMap calls
 * the parts near its strip and moves the result left; standingTown draws the upright ones by
 * themselves.
 */
import { bridge, country, field, grove, hill, knoll, rivers, tracks } from '../../kit/scene/chart.ts';
import { dwelling } from '../../kit/scene/dwelling.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mist, mountains, tree, water, type Tree } from '../../kit/scene/land.ts';
import { longWall, masonry } from '../../kit/scene/masonry.ts';
import type { Quarter } from '../../kit/scene/quarters.ts';
import { blur, box, line, linear, move, radial } from '../../kit/svg.ts';
import { frontier, lake, lots, roads, streams, streets } from './worldLand.ts';
import { places, signRoom, standing } from './worldPlaces.ts';

/**
 * The x is the middle, as the reach of x - w / 2 to x + w / 2 shows. The index picks the colour
 * and goes into the seed, so a peak inserted in the middle changes those after it. The two low
 * ones come last and lie in front.
 */
const peaks: readonly (readonly [x: number, y: number, width: number, height: number])[] = [
  [120, 500, 460, 250],
  [430, 470, 430, 300],
  [760, 440, 380, 230],
  [1080, 470, 420, 280],
  [1400, 460, 460, 330],
  [1740, 440, 400, 240],
  [2060, 480, 460, 310],
  [2330, 500, 360, 250],
  [1120, 530, 300, 130],
  [2200, 540, 340, 160],
];

const fields: readonly (readonly [x: number, y: number, size: number])[] = [
  [440, 660, 0.8],
  [1130, 1545, 0.9],
  [1140, 1625, 0.9],
  [1740, 1740, 0.9],
  [40, 1290, 0.7],
];

/** Rises in the meadows, with woods on them. */
const lowHills: readonly (readonly [x: number, y: number, width: number, height: number, colour: string])[] = [
  [50, 1010, 220, 110, '#a3ad77'],
  [330, 1840, 360, 130, '#7d9f7c'],
];

/**
 * A grove gives its middle as its reach. The margin of 260 in worldMap makes up for the spread,
 * which is 190 at most.
 */
const groves: readonly (readonly [x: number, y: number, spread: number, count: number, ...kinds: Tree[]])[] = [
  [50, 970, 50, 4, 'pine', 'maple'],
  [330, 1800, 70, 5, 'pine', 'plum'],
  [890, 690, 36, 4, 'pine', 'bamboo'],
  [1270, 850, 26, 4, 'plum', 'pine'],
  [1560, 660, 70, 6, 'pine', 'plum'],
  [60, 680, 60, 6, 'pine', 'maple'],
  [330, 690, 40, 4, 'maple', 'pine'],
  [710, 950, 50, 6, 'plum', 'plum', 'pine'],
  [860, 1270, 30, 4, 'bamboo', 'plum'],
  [2330, 1270, 36, 5, 'maple', 'pine'],
  [1800, 1600, 40, 4, 'willow', 'plum'],
  [70, 1560, 60, 7, 'pine', 'maple'],
  [860, 1600, 50, 5, 'pine', 'plum'],
  [2120, 1830, 190, 9, 'plum', 'pine'],
];

/**
 * Bridges are the last of the ground, so they cover the water and the roads they cross. The first
 * two lie on the lake, on either side of the pavilion at 2090.
 */
export const bridges: readonly (readonly [x: number, y: number, long: number, turn: number])[] = [
  [2210, 1650, 130, 4],
  [1965, 1642, 120, -4],
  [908, 1006, 150, 10],
  [950, 1392, 160, -6],
  [640, 842, 110, -10],
];

/** The city's walls, north and south: the river guards its west. */
const walls: readonly (readonly [y: number, left: number, height: number, towers: readonly number[]])[] = [
  [612, 950, 44, [950, 1330, 1950, 2290]],
  [1498, 1090, 58, [1090, 2010, 2310]],
];

/** Anything that reaches over the whole map. */
const everywhere = [0, 2366] as const;

/** A part of the painting, with where it stands or how far it reaches. */
type Part = readonly [x: number | readonly number[], draw: () => string];

/** What lies flat, or far away. */
const ground: readonly Part[] = [
  [[900, 2366], () => blur(18, box(1030, 610, 1400, 880, 60, '#e4d7a8', { opacity: 0.62 }))],
  [everywhere, () => box(0, 0, 2366, 470, 0, linear(['#8fc0cf', '#cfe3d6', '#e3e6cd']))],
  [
    everywhere,
    () =>
      box(
        0,
        469,
        2366,
        130,
        0,
        linear([
          [0, '#e3e6cd', 1],
          [1, '#e3e6cd', 0],
        ]),
      ),
  ],
  ...[0, 1, 2, 3].map(
    (i) =>
      [
        [i * 610, i * 610 + 740],
        () =>
          move(
            i * 610 - 20,
            440,
            mountains({
              seed: `realm far ${i}`,
              width: 760,
              height: 240,
              colour: '#9dbfc6',
              mist: '#e3e6cd',
              peaks: 5,
              texture: 0.2,
            }),
          ),
      ] as const,
  ),
  ...peaks.map(
    ([x, y, w, h], i) => [[x - w / 2, x + w / 2], () => hill(x, y, w, h, `realm${i}`, i % 2 ? '#86aeb0' : '#5f8f8c')] as const,
  ),
  [
    streams.flatMap(([course]) => course.map(([x]) => x)),
    () => rivers(streams.map(([course, wide], i) => [course, wide, `realm${i}`])),
  ],
  ...[180, 640, 1100, 1560, 2020].map((x) => [[x - 450, x + 450], () => mist(x, 470, 900, 170, '#dfe2b8', 0.95)] as const),
  [2090, () => line(lake, '#e7d9a6', 18) + water(lake, [1850, 1540, 480, 210], 7, 12)],
  [everywhere, () => tracks(roads, 22) + tracks(streets, 38, ['#7b6f54', '#ddd0b2', '#f6eed6'])],
  ...fields.map(([x, y, size]): Part => [x, () => field(x, y, size)]),
  ...bridges.map(([x, y, long, turn]): Part => [x, () => bridge(x, y, long, turn)]),
];

function lot({ x, y, luck }: (typeof lots)[number]): string {
  // One number settles the whole plot, so it looks the same in whichever strip it is drawn. Below
  // 0.12 stands a plum, below 0.24 a pine, and from there on a house.
  if (luck < 0.24) return tree(luck < 0.12 ? 'plum' : 'pine', x, y + 8, 70, x);
  const tiles = luck > 0.84 ? 'indigo' : 'ink';
  // For houses luck begins at 0.24, so this whole number runs from 23 upwards: a luck of 0.5 gives
  // 48.
  return dwelling(Math.floor(luck * 97), x, y, 0.36, tiles);
}

/**
 * The hall is set on the masonry by the same height * 1.25, so change both together. For a wall of
 * 44 the base is 74.8 wide and 55 high, and the hall, scaled by 44 / 120, is 44 wide.
 */
const tower = (x: number, y: number, height: number) =>
  masonry(x, y + 6, { width: height * 1.7, height: height * 1.25, batter: 7 }) +
  hall(x, y + 4 - height * 1.25, height / 120, {
    width: 120,
    depth: 70,
    bays: 3,
    tiles: 'ink',
    base: 5,
    steps: false,
    roofRise: 44,
  });

const pagoda = {
  width: 104,
  depth: 104,
  storeys: 5,
  pointed: true,
  bays: 3,
  yaw: -24,
  tiles: 'jade',
  walls: 50,
  roofRise: 50,
} as const;
const pavilion = { width: 116, depth: 104, yaw: 26, pointed: true, bays: 3, tiles: 'jade', roofRise: 64 } as const;

/** What stands upright, each with where its foot is: the nearer hides the further. */
const upright: readonly (readonly [y: number, ...part: Part])[] = [
  [590, frontier.map(([x]) => x), () => longWall(frontier, 20)],
  [1830, 1220, () => hall(1220, 1830, 0.5, pagoda)],
  [1640, 2090, () => hall(2090, 1640, 0.5, pavilion)],
  ...walls.flatMap(([y, left, height, towers]) => [
    [y, [left, 2366], () => masonry((left + 2400) / 2, y, { width: 2400 - left, height, batter: 0 })] as const,
    ...towers.map((x) => [y + 1, x, () => tower(x, y, height)] as const),
  ]),
  ...lowHills.map(([x, y, w, h, colour]) => [y - 90, x, () => knoll(x, y, w, h * 0.7, colour, '#b9c47d')] as const),
  ...groves.map(([x, y, spread, count, ...kinds], i) => [y, x, () => grove(x, y, spread, count, kinds, `realm${i}`)] as const),
  ...lots.map((each) => [each.y, each.x, () => lot(each)] as const),
  ...Object.entries(places).map(
    ([name, [x, y, width, height]]) => [y + height - signRoom, [x, x + width], () => standing(name as Quarter)] as const,
  ),
];

/**
 * Sorts by the foot and then drops it. Equal feet keep their order in the list, and towers add 1
 * to come after their wall. A low hill sorts 90 further back than its y: the one at 1010 counts as
 * 920 and so stays behind its grove at 970. toSorted returns a new list and leaves upright as it
 * is.
 */
const town: readonly Part[] = upright.toSorted(([a], [b]) => a - b).map(([, ...part]) => part);

/**
 * The light has to stay last, as it tints the ground and the town alike.
 */
const scenery: readonly Part[] = [
  ...ground,
  ...town,
  [
    everywhere,
    () =>
      box(
        0,
        0,
        2366,
        1920,
        0,
        radial(
          [
            [0, '#fff1c8', 0.12],
            [0.6, '#fff1c8', 0],
            [1, '#2a2416', 0.4],
          ],
          0.5,
          0.5,
          0.8,
        ),
      ),
  ],
];

/** All that stands on the map, and nothing of the ground. */
export const standingTown = (): string => town.map(([, draw]) => draw()).join('');

/**
 * A strip of the capital's map, 1920 high and without buttons. Only what can be seen is drawn: the renderer breaks off at clipped or
 * blurred parts that lie far outside the picture.
 */
export const worldMap = (left: number, width: number) =>
  move(
    -left,
    0,
    country(2366, 1920, 'realm', [left, left + width]),
    ...scenery
      .filter(([x]) => {
        // A reach is one x or several, and flat makes a list of either. A part stays if it
        // overlaps the strip widened by 260 on both sides. For left 600 and width 500, the peak
        // from 1170 to 1630 is kept, since 1170 lies below 1360, and the one that starts at 1830
        // is left out. The seeds were fixed before this filter, so leaving parts out does not
        // change the rest.
        const reach = [x].flat();
        return Math.max(...reach) > left - 260 && Math.min(...reach) < left + width + 260;
      })
      .map(([, draw]) => draw()),
  );
