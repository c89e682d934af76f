/*
 * Holds the lie of the land in the coordinates of the whole map, and works out from it where
 * ordinary houses may stand. The wards are filled with rows of plots, and isFree then removes
 * those too close to water, ways or places. Moving a stream or a road thus clears its plots by
 * itself.
 */
import { smooth } from '../../kit/brush.ts';
import { Chance } from '../../kit/chance.ts';
import type { Point } from '../../kit/svg.ts';
import { places } from './worldPlaces.ts';

/**
 * Courses run past the map's edge so that no end shows. The first stream ends at 806, 800, inside
 * the broad second one, which makes them join.
 */
export const streams: readonly (readonly [course: readonly Point[], width: number])[] = [
  [
    [
      [-30, 700],
      [120, 830],
      [330, 872],
      [560, 862],
      [700, 826],
      [806, 800],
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

/** Paved, within the city's walls. */
export const streets: readonly (readonly Point[])[] = [
  [
    [975, 1014],
    [1200, 1034],
    [1484, 1036],
    [1700, 1084],
    [2000, 1104],
    [2380, 1110],
  ],
  [
    [1025, 1384],
    [1200, 1346],
    [1400, 1340],
    [1664, 1376],
    [2000, 1408],
    [2380, 1400],
  ],
  [
    [1745, 700],
    [1730, 860],
    [1676, 1080],
    [1664, 1500],
  ],
  [
    [1381, 1250],
    [1381, 1300],
    [1381, 1340],
  ],
];

/**
 * Ways meet by sharing a point: 1664, 1500 ends a street and begins the first road. Move such a
 * point in both lists.
 */
export const roads: readonly (readonly Point[])[] = [
  [
    [1664, 1500],
    [1670, 1700],
    [1700, 1960],
  ],
  [
    [850, 1004],
    [780, 1090],
    [720, 1200],
    [480, 1250],
    [220, 1210],
    [-20, 1240],
  ],
  [
    [880, 1400],
    [800, 1490],
    [700, 1570],
    [330, 1640],
  ],
  [
    [480, 1060],
    [600, 1130],
    [720, 1200],
  ],
  [
    [480, 1060],
    [590, 980],
    [640, 850],
    [610, 730],
    [450, 580],
  ],
];

/**
 * The map fills this outline with water from a box of 1850, 1540, 480 and 210, which has to follow
 * any change here.
 */
export const lake =
  'M1850 1590C1900 1530 2040 1540 2110 1560C2200 1540 2330 1570 2330 1640C2330 1730 2180 1750 2080 1740C1960 1760 1810 1690 1850 1590Z';

export const frontier: readonly Point[] = [
  [-20, 640],
  [130, 575],
  [290, 620],
  [450, 560],
  [640, 600],
];

/** The areas with ordinary houses: left, top, right and bottom of each ward or village. */
const wards: readonly (readonly [left: number, top: number, right: number, bottom: number])[] = [
  [1010, 690, 1280, 760],
  [1930, 690, 2366, 810],
  [2050, 860, 2070, 1050],
  [1080, 1110, 1230, 1300],
  [1570, 1150, 1600, 1210],
  [1750, 1170, 1940, 1350],
  [1130, 1415, 1500, 1430],
  [690, 690, 720, 760],
  [740, 1330, 850, 1440],
  [1340, 1600, 1600, 1790],
  [560, 1680, 860, 1800],
  [90, 740, 240, 770],
];

/**
 * Measures to the points that smooth returns, not to the stretches between them.
 */
const distanceTo = (course: readonly Point[], [x, y]: Point): number =>
  Math.min(...smooth(course, 14).map(([a, b]) => Math.hypot(a - x, b - y)));

/**
 * A stream keeps half its width and 44 more free: 88 from the middle of the broad one, 70 from the
 * narrow.
 */
const isFree = ([x, y]: Point): boolean =>
  streams.every(([course, wide]) => distanceTo(course, [x, y]) > wide / 2 + 44) &&
  [...streets, ...roads].every((course) => distanceTo(course, [x, y]) > 38) &&
  Object.values(places).every(
    ([left, top, width, height]) => Math.abs(x - left - width / 2) > width / 2 || y < top || y > top + height,
  );

/**
 * Plots take their numbers before the filter runs, so a removed plot does not shift the draws of
 * the others. The first ward, 270 by 70, gives two rows of four; the second row starts 30 further
 * right and may pass the ward's edge.
 */
const chance = new Chance('lots');

/** Plots in rows, but none on a road, in the water or in the way of a building that the player enters. Some are gardens. */
export const lots = wards.flatMap(([left, top, right, bottom]) =>
  Array.from({ length: Math.floor((bottom - top) / 58) + 1 }, (_, row) =>
    Array.from({ length: Math.floor((right - left) / 88) + 1 }, (_, place) => ({
      x: left + place * 88 + (row % 2) * 30,
      y: top + row * 58 + chance.between(-3, 3),
      luck: chance.next(),
    })),
  )
    .flat()
    .filter(({ x, y }) => isFree([x, y])),
);
