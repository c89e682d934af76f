/*
 * Draws the capital's map, 2366 by 1920, in vertical strips, and apart from it the signs and the
 * lit shapes of its buildings. The tables of coordinates feed scenery, a list of drawing
 * functions, each with the stretch of x it covers; worldMap keeps those near the strip and runs
 * them in list order, so later entries paint over earlier ones. The tables are read while scenery
 * is being built and must stay above it. Seeds and some colours come from an entry's index, so
 * inserting a row in the middle changes the look of those after it.
 */
import { letters } from '../kit/lettering.ts';
import type { RampName } from '../kit/palette.ts';
import { bridge, country, field, grove, hill, river, tracks } from '../kit/scene/chart.ts';
import { hall } from '../kit/scene/hall.ts';
import { mist, mountains, water, type Tree } from '../kit/scene/land.ts';
import { longWall } from '../kit/scene/masonry.ts';
import { quarters, type Quarter } from '../kit/scene/quarters.ts';
import { plaque } from '../kit/surfaces.ts';
import { aglow, box, group, line, linear, move, radial, type Point } from '../kit/svg.ts';

/** Where each building's button lies on the map, the size of its drawing there, and the word on its sign. */
export const places: Readonly<
  Record<Quarter, readonly [x: number, y: number, width: number, height: number, scale: number, sign: string]>
> = {
  palace: [1263, 610, 442, 400, 1.02, '皇宫'],
  school: [927, 766, 285, 214, 0.94, '书院'],
  copy: [66, 953, 372, 278, 1, '副本'],
  rank: [1626, 478, 239, 268, 1, '排行'],
  academy: [1696, 760, 318, 337, 0.98, '翰林院'],
  yamen: [577, 1027, 301, 200, 0.9, '衙门'],
  restaurant: [170, 1292, 306, 378, 1.04, '酒楼'],
  home: [1232, 1011, 298, 291, 1.12, '府邸'],
  level: [1513, 1193, 302, 359, 1, '关卡'],
  alliance: [1960, 1052, 339, 350, 1, '联盟'],
  crusade: [432, 1170, 260, 400, 1, '讨伐'],
  cell: [2103, 795, 241, 297, 1.1, '牢房'],
  search: [367, 914, 257, 200, 0.9, '寻访'],
  business: [289, 709, 238, 194, 1, '通商'],
};

/** The foot of a building stands this far above the lower edge of its button, which leaves room for the sign. */
const signRoom = 48;

/**
 * Centres the building on its button and lifts its foot above the lower edge. The palace, at 1263,
 * 610 and 442 by 400, has its foot at 1484, 962.
 */
const standing = (name: Quarter) => {
  const [x, y, width, height, scale] = places[name];
  return move(x + width / 2, y + height - signRoom, group(`scale(${scale})`, quarters[name]()));
};

/** The building as it shines under the finger; it lies exactly over the painted one. */
export const pressed = (name: Quarter) => {
  // Same placing as in standing but measured from the button's own corner, so the palace's foot is
  // at 221, 352. A change to one formula must be made in the other, or the glow slips off the
  // painted building.
  const [, , width, height, scale] = places[name];
  return aglow(16, '#ffe08a', move(width / 2, height - signRoom, group(`scale(${scale})`, quarters[name]())));
};

/**
 * Two characters give 156 and three give 192. The plaque is drawn 46 narrower and centred, which
 * leaves 23 free at either end.
 */
export const signWidth = (words: string) => 84 + words.length * 36;
export const sign = (words: string) => {
  const width = signWidth(words);
  return (
    plaque(width / 2, 30, width - 46, 54) + letters(words, width / 2, 29, 36, { face: 'brush', fill: '#ffe9a8', spacing: 5 })
  );
};

/**
 * Single houses with their turn set by hand. They are painted after the rows of dwellings, and so
 * over them where the two meet.
 */
const village: readonly (readonly [x: number, y: number, yaw: number])[] = [
  [600, 800, 24],
  [690, 730, -22],
  [1010, 600, 24],
  [1090, 640, -22],
  [1160, 1120, 22],
  [1110, 1180, -24],
  [1190, 1230, 24],
  [760, 1420, 24],
  [840, 1460, -22],
  [770, 1500, -24],
  [1200, 1470, 22],
  [1290, 1510, -24],
  [1250, 1600, 24],
  [1830, 1470, -22],
  [1900, 1500, 24],
  [1780, 1540, 22],
  [2230, 1500, -24],
  [2060, 690, 22],
  [2200, 740, -22],
  [120, 760, 24],
  [60, 1420, -24],
  [560, 1660, 24],
  [640, 1700, -22],
  [1500, 1640, 24],
  [1560, 1100, 24],
  [1630, 1130, -22],
  [1120, 900, 24],
  [1900, 1140, 24],
  [840, 1260, -22],
  [120, 1330, 24],
  [1380, 1680, -22],
];

/** Quarters of the town where people simply live: the first house, how many stand in a row, and how many rows. */
const blocks: readonly (readonly [x: number, y: number, across: number, rows: number])[] = [
  [1024, 612, 3, 2],
  [1076, 1066, 2, 5],
  [1578, 1126, 2, 2],
  [1168, 1404, 3, 2],
  [1738, 1590, 1, 4],
  [1930, 1452, 4, 2],
  [724, 1440, 2, 4],
  [1330, 1760, 3, 3],
  [420, 640, 2, 2],
];

/**
 * Ink is repeated to make dark roofs the commonest. The list is walked in steps of 3, which shares
 * no factor with its length of 7, so seven houses in a row of counting use every entry once; a
 * length divisible by 3 would leave some colours out.
 */
const roofs: readonly RampName[] = ['ink', 'ink', 'indigo', 'ink', 'sandal', 'ink', 'jade'];

const dwellings = blocks.flatMap(([x, y, across, rows], block) =>
  Array.from({ length: across * rows }, (_, i) => {
    // Odd rows shift by 44, nearly half the spacing of 92, and every second house in a row stands
    // 9 lower. In the first block, house 4 has row 1 and place 1, which puts it at 1160, 667 with
    // a yaw of 23. As 9 is less than the 46 between rows, a front row is never painted before the
    // one behind it.
    const [row, place] = [Math.floor(i / across), i % across];
    return {
      x: x + place * 92 + (row % 2) * 44,
      y: y + row * 46 + (place % 2) * 9,
      yaw: (i + row) % 2 ? 23 : -23,
      tiles: roofs[(i * 3 + block) % roofs.length]!,
    };
  }),
);

/**
 * Each x is the middle of a peak, and neighbours overlap so that the ridge has no gaps. Even
 * entries take the darker colour, odd ones the paler.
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
];

/**
 * The narrow stream ends beside the wide one near 800, 760 and is painted first, so the wide one
 * runs over its mouth. Courses begin or end beyond the map's edge where the water should seem to
 * flow on.
 */
const streams: readonly (readonly [course: readonly Point[], width: number])[] = [
  [
    [
      [-30, 700],
      [120, 830],
      [330, 872],
      [560, 862],
      [760, 790],
    ],
    52,
  ],
  [
    [
      [880, 440],
      [750, 590],
      [800, 760],
      [905, 1000],
      [1010, 1180],
      [930, 1400],
      [1040, 1640],
      [980, 1960],
    ],
    88,
  ],
];

/**
 * Some roads meet at a point written in both, such as 1640, 1500 and 720, 1200; move one and the
 * other must follow. All are drawn in one call, whose reach spans the whole map.
 */
const roads: readonly (readonly Point[])[] = [
  [
    [1470, 972],
    [1400, 1030],
    [1440, 1280],
    [1640, 1500],
    [1680, 1960],
  ],
  [
    [2380, 1110],
    [2080, 1060],
    [1760, 1080],
    [1500, 972],
    [1180, 990],
    [905, 1010],
    [720, 1200],
    [480, 1250],
    [220, 1210],
    [-20, 1240],
  ],
  [
    [1430, 1290],
    [1180, 1350],
    [940, 1390],
    [700, 1560],
    [330, 1640],
  ],
  [
    [1740, 730],
    [1700, 900],
    [1728, 1046],
  ],
  [
    [1640, 1500],
    [1900, 1430],
    [2060, 1400],
    [2120, 1320],
  ],
  [
    [480, 1060],
    [600, 1130],
    [720, 1200],
  ],
];

/**
 * Scenery files the lake under x 2090 alone. Its shore reaches about 256 to the left of that, just
 * inside the margin of 260 in worldMap, so a wider lake would need a proper reach. The rectangle
 * passed to water is written by hand and has to follow this outline.
 */
const lake =
  'M1850 1590C1900 1530 2040 1540 2110 1560C2200 1540 2330 1570 2330 1640C2330 1730 2180 1750 2080 1740C1960 1760 1810 1690 1850 1590Z';

const frontier: readonly Point[] = [
  [-20, 640],
  [130, 575],
  [290, 620],
  [450, 560],
  [640, 600],
];

const fields: readonly (readonly [x: number, y: number, size: number])[] = [
  [560, 690, 0.9],
  [1120, 1490, 1],
  [1150, 1580, 1],
  [1940, 600, 0.9],
  [2010, 660, 0.9],
];

/**
 * The widest is 300, so half of it fits within the margin and the middle x is enough to find it.
 */
const lowHills: readonly (readonly [x: number, y: number, width: number, height: number, colour: string])[] = [
  [1120, 560, 260, 120, '#86a884'],
  [2260, 660, 300, 150, '#7d9f7c'],
  [2300, 1010, 190, 120, '#7d9f7c'],
  [60, 900, 260, 130, '#a3ad77'],
  [780, 1720, 300, 130, '#7d9f7c'],
];

const groves: readonly (readonly [x: number, y: number, spread: number, count: number, ...kinds: Tree[]])[] = [
  [850, 690, 50, 5, 'pine', 'bamboo'],
  [1150, 740, 46, 5, 'plum', 'pine'],
  [1920, 690, 60, 6, 'maple', 'pine'],
  [60, 660, 70, 6, 'pine', 'maple'],
  [760, 1310, 70, 7, 'bamboo', 'plum'],
  [1160, 1420, 70, 6, 'plum', 'willow'],
  [1900, 1260, 50, 5, 'pine', 'maple'],
  [2300, 1440, 60, 6, 'maple', 'pine'],
  [1420, 1560, 90, 8, 'willow', 'plum'],
  [100, 1600, 90, 8, 'pine', 'maple'],
  [700, 1640, 60, 5, 'pine'],
];

/**
 * The first two stand in the lake on either side of the hall at 2090, 1640; the others cross the
 * streams, two of them where a road does. Moving water or road means moving its bridge.
 */
const bridges: readonly (readonly [x: number, y: number, long: number, turn: number])[] = [
  [2210, 1650, 130, 4],
  [1965, 1642, 120, -4],
  [908, 1006, 150, 10],
  [950, 1392, 160, -6],
  [640, 842, 110, -10],
];

/** Anything that reaches over the whole map. */
const everywhere = [0, 2366] as const;

/** What stands on the map, from back to front, each with where it stands or how far it reaches. */
const scenery: readonly (readonly [x: number | readonly number[], draw: () => string])[] = [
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
  ...streams.map(([course, wide], i) => [course.map(([x]) => x), () => river(course, wide, `realm${i}`)] as const),
  ...[180, 640, 1100, 1560, 2020].map((x) => [[x - 450, x + 450], () => mist(x, 470, 900, 170, '#dfe2b8', 0.95)] as const),
  [frontier.map(([x]) => x), () => longWall(frontier, 20)],
  [2090, () => line(lake, '#e7d9a6', 18) + water(lake, [1850, 1540, 480, 210], 7, 12)],
  [roads.flat().map(([x]) => x), () => tracks(roads, 22)],
  ...fields.map(([x, y, size]) => [x, () => field(x, y, size)] as const),
  ...lowHills.map(([x, y, w, h, colour], i) => [x, () => hill(x, y, w, h, `low${i}`, colour)] as const),
  ...groves.map(([x, y, spread, count, ...kinds], i) => [x, () => grove(x, y, spread, count, kinds, `realm${i}`)] as const),
  ...dwellings.map(
    ({ x, y, yaw, tiles }) =>
      [
        x,
        () => hall(x, y, 0.36, { width: 150, depth: 110, yaw, bays: 3, tiles, paint: 'sandal', base: 8, steps: false }),
      ] as const,
  ),
  ...village.map(
    ([x, y, yaw]) =>
      [
        x,
        () => hall(x, y, 0.34, { width: 150, depth: 110, yaw, bays: 3, tiles: 'ink', paint: 'sandal', base: 8, steps: false }),
      ] as const,
  ),
  [
    1300,
    () =>
      hall(1300, 1700, 0.62, {
        width: 104,
        depth: 104,
        storeys: 5,
        pointed: true,
        bays: 3,
        yaw: -24,
        tiles: 'jade',
        walls: 50,
        roofRise: 50,
      }),
  ],
  [2090, () => hall(2090, 1640, 0.5, { width: 116, depth: 104, yaw: 26, pointed: true, bays: 3, tiles: 'jade', roofRise: 64 })],
  ...bridges.map(([x, y, long, turn]) => [x, () => bridge(x, y, long, turn)] as const),
  ...(Object.keys(places) as Quarter[])
    .sort((a, b) => places[a][1] + places[a][3] - places[b][1] - places[b][3])
    .map((name) => [[places[name][0], places[name][0] + places[name][2]], () => standing(name)] as const),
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
        // A lone x and a list of them are treated alike, and only the outermost values count. The
        // margin of 260 keeps things whose x lies outside the strip but whose drawing may lean
        // into it. For a strip from 1000 to 1500 the limits are 740 and 1760: the palace, 1263 to
        // 1705, is drawn, while the first peak, -110 to 350, is not.
        const reach = [x].flat();
        return Math.max(...reach) > left - 260 && Math.min(...reach) < left + width + 260;
      })
      .map(([, draw]) => draw()),
  );
