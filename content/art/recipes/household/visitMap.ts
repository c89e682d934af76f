/*
 * Draws the map of places to visit as one wide town cut into strips, plus a button picture and a
 * hanging name sign for each entry in the button table. The town is a flat list of parts, painted
 * in list order, so a later part covers an earlier one. Each part carries the horizontal span it
 * may touch and a function that draws it in town coordinates. A strip picks the parts whose span
 * overlaps its own, shifts them left and shades the result. A part that crosses a seam is drawn in
 * both strips, so its span must not be narrower than its drawing.
 */
import { places } from '../../../config/place.ts';
import { Chance } from '../../kit/chance.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { letters } from '../../kit/lettering.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { bridge, country, grove, hill, river, tracks } from '../../kit/scene/chart.ts';
import { gardenWall, lampPost } from '../../kit/scene/court.ts';
import { dwelling, well } from '../../kit/scene/dwelling.ts';
import { hall } from '../../kit/scene/hall.ts';
import { haunts } from '../../kit/scene/haunts.ts';
import { mist, type Tree } from '../../kit/scene/land.ts';
import { masonry } from '../../kit/scene/masonry.ts';
import { dyedSilk } from '../../kit/scene/washing.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, group, line, linear, move, path, shadow, type Point } from '../../kit/svg.ts';

const { cinnabar, gold } = ramps;

/**
 * Size of the whole town before it is cut. The export makes exactly four strips of at most 1080,
 * so the width has to stay above 3240 and must not pass 4320: less leaves the last strip empty,
 * more leaves the right end out.
 */
const [width, height] = [3634, 1456];

/** The size of each place's button, the scale of its drawing, and how far its foot stands above the lower edge. */
const buttons: Readonly<Record<number, readonly [width: number, height: number, scale: number, foot: number]>> = {
  1: [323, 243, 0.85, 46],
  2: [364, 409, 0.91, 18],
  3: [387, 299, 0.84, 56],
  4: [317, 333, 0.76, 36],
  5: [428, 327, 0.82, 20],
  6: [453, 419, 0.8, 44],
  7: [368, 341, 0.92, 16],
  8: [414, 333, 0.88, 34],
  9: [424, 379, 0.87, 36],
  10: [442, 406, 0.86, 20],
  11: [355, 432, 0.84, 20],
  12: [505, 330, 0.84, 26],
};

/**
 * Puts the drawing's origin at the middle of the button, raised from the lower edge by its foot.
 * Button 1 is 323 by 243 with foot 46, so its origin lands at (161.5, 197). The scale applies
 * after that shift and does not move the origin.
 */
const place = (id: number): Row => {
  const [w, h, scale, foot] = buttons[id]!;
  return [w, h, () => group(`translate(${w / 2} ${h - foot}) scale(${scale})`, haunts[id]!())];
};

/** A place's name on a board that hangs from its post. */
const sign = (name: string): Row => {
  // Array.from counts whole code points, so a character that takes two UTF-16 units still adds
  // only one space to the board.
  const marks = Array.from(name).length;
  // One character takes 37: the letter size 33 plus the spacing 4 used below. The other 62 leave
  // room for the hanger and the margins. Four characters give 4 * 37 + 62 = 210.
  const tall = marks * 37 + 62;
  return [
    64,
    tall,
    () => {
      // The board starts at 22, under the hanger, and ends 14 above the lower edge, since 22 +
      // tall - 36 = tall - 14.
      const d = notched(9, 22, 46, tall - 36, 9);
      return (
        line('M32 2V24', gold.dark, 4) +
        shadow(3, path(d, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), { stroke: gold.deep, 'stroke-width': 5 })) +
        line(d, gilt(80), 2.8) +
        letters(name, 32, 30, 33, { face: 'brush', vertical: true, fill: '#ffefbe', spacing: 4 })
      );
    },
  ];
};

/**
 * The span is in town coordinates and serves only to choose strips; it clips nothing.
 */
type Part = readonly [from: number, to: number, draw: () => string];
const wide = (draw: () => string): Part => [0, width, draw];
/**
 * The reach goes to both sides of x and should be generous. Too small a reach drops the part from
 * a neighbouring strip and cuts it off at the seam.
 */
const spot = (x: number, reach: number, draw: () => string): Part => [x - reach, x + reach, draw];

/**
 * Both streets begin and end outside the picture, at -60 and 3700, so no road end shows at the
 * borders.
 */
const streets: readonly (readonly Point[])[] = [
  [-60, 880, 1760, 2640, 3700].map((x, i): Point => [x, 872 + (i % 2) * 12]),
  [-60, 880, 1760, 2640, 3700].map((x, i): Point => [x, 1412 - (i % 2) * 10]),
];
/**
 * The first point holds the lane's nominal x, which the walls, gates and lamp posts read back. The
 * tuple type promises that this point exists. Lower down the lane sways a little, for instance
 * 602, 614, 594, 606.
 */
const lanes: readonly (readonly [Point, ...Point[]])[] = [602, 1110, 2268, 2830, 3440].map((x) => [
  [x, 500],
  [x + 12, 880],
  [x - 8, 1150],
  [x + 4, 1396],
]);
const stone = ['#7d7460', '#cfc3a2', '#dfd5b8'] as const;

/** Roofs behind the places: the town goes on as far as one sees. */
const roofs = (): Part[] => {
  // The numbers are drawn here, while the list is built, and not inside the draw functions. A roof
  // on a seam therefore looks the same in both strips. The seed and the order of the calls fix the
  // whole pattern, so one more call shifts all roofs after it.
  const chance = new Chance('roofs');
  const tiles: readonly RampName[] = ['ink', 'ink', 'ink', 'indigo', 'jade', 'sandal'];
  return [0, 1, 2].flatMap((row) =>
    Array.from({ length: 25 }, (_, i) => {
      // The middle row is set off by 75, half the step of 150, so its roofs fill the gaps of the
      // rows before and after.
      const x = 20 + i * 150 + (row % 2) * 75 + chance.between(-8, 8);
      const [y, tone, kind] = [376 + row * 58 + chance.between(-5, 5), chance.pick(tiles), Math.floor(chance.next() * 6)];
      return spot(x, 130, () => dwelling(kind, x, y, 0.5 + row * 0.06, tone));
    }),
  );
};

/** Every ward lies behind its wall, and its lane leaves it under a gate. */
const yards = (): Part[] =>
  [-40, ...lanes.map(([[x]]) => x), width + 40].flatMap((left, i, all) => {
    // Neighbouring entries bound one ward, so seven borders give six wards. The last border has no
    // right neighbour and yields nothing.
    const right = all[i + 1];
    if (right === undefined) return [];
    // Leaves 46 free on both sides of a lane's x. Between the lanes at 1110 and 2268 the wall runs
    // from 1156 to 2222 and is split into 1156 to 1618 and 1742 to 2222.
    const [from, to] = [left + 46, right - 46];
    // The canal runs through one of them.
    const walls =
      from < 1680 && to > 1680
        ? [
            [from, 1618],
            [1742, to],
          ]
        : [[from, to]];
    return [546, 962].flatMap((y) => walls.map(([a, b]): Part => [a!, b!, () => gardenWall(a!, y, b! - a!, 44)]));
  });

/**
 * The index of an entry goes into the seed of its grove, so a new row is best added at the end;
 * put in earlier, it reshapes all groves after it.
 */
const woods: readonly (readonly [x: number, y: number, spread: number, count: number, ...kinds: Tree[]])[] = [
  [90, 720, 80, 7, 'pine', 'maple'],
  [520, 660, 20, 2, 'willow'],
  [1560, 640, 30, 4, 'willow', 'plum'],
  [2390, 700, 50, 5, 'plum', 'maple'],
  [2740, 660, 30, 3, 'willow'],
  [3560, 700, 60, 9, 'maple', 'pine'],
  [70, 1180, 70, 6, 'bamboo', 'pine'],
  [510, 1340, 30, 3, 'plum'],
  [1030, 1340, 20, 2, 'pine'],
  [1790, 1320, 30, 3, 'willow'],
  [2370, 1340, 40, 3, 'bamboo'],
  [2720, 1340, 40, 4, 'plum', 'willow'],
  [3560, 1220, 60, 8, 'plum', 'pine'],
  // Along the backs of the wards.
  [230, 610, 40, 4, 'bamboo'],
  [690, 640, 34, 4, 'bamboo', 'plum'],
  [1060, 650, 26, 3, 'pine'],
  [1200, 640, 30, 3, 'maple'],
  [1800, 650, 34, 4, 'willow'],
  [2180, 660, 40, 5, 'maple', 'pine'],
  [2920, 640, 30, 3, 'bamboo'],
  [3330, 650, 50, 5, 'plum', 'pine'],
  [330, 1050, 50, 5, 'maple', 'pine'],
  [690, 1050, 34, 4, 'bamboo'],
  [1370, 1050, 50, 5, 'plum', 'bamboo'],
  [2200, 1070, 34, 4, 'willow', 'plum'],
  [2400, 1060, 44, 5, 'pine', 'maple'],
  [3110, 1050, 44, 5, 'bamboo', 'pine'],
  [3310, 1070, 34, 3, 'plum'],
];

/**
 * Here y is both the foot of the house and its depth in the sort. The index picks the roof:
 * entries 0, 3, 6 and 9 are indigo, the others ink.
 */
const houses: readonly (readonly [x: number, y: number, kind: number])[] = [
  [110, 820, 3],
  [3350, 800, 4],
  [3540, 830, 5],
  [90, 1090, 1],
  [90, 1350, 2],
  [1560, 1040, 5],
  [1850, 1034, 0],
  [2100, 1040, 4],
  [2690, 1040, 3],
  [3540, 1060, 2],
  [3540, 1380, 3],
];
const wells = [
  [560, 800],
  [1060, 1060],
  [1560, 800],
  [2330, 800],
  [2770, 820],
  [3400, 1320],
] as const;
const washing = [
  [1220, 1070],
  [2950, 1070],
] as const;

/** What stands upright: the nearer hides the further. */
const upright: readonly (readonly [y: number, part: Part])[] = [
  ...houses.map(([x, y, kind], i) => [y, spot(x, 160, () => dwelling(kind, x, y, 0.74, i % 3 ? 'ink' : 'indigo'))] as const),
  ...woods.map(
    ([x, y, spread, count, ...kinds], i) =>
      [y + spread * 0.4, spot(x, spread + 80, () => grove(x, y, spread, count, kinds, `town ${i}`, 1.3))] as const,
  ),
  ...wells.map(([x, y]) => [y, spot(x, 60, () => well(x, y, 62))] as const),
  ...washing.map(([x, y]) => [y, spot(x, 120, () => dyedSilk(x - 55, y, 110, 84))] as const),
  ...lanes.map(([[x]]) => [954, spot(x, 200, () => [-62, 66].map((side) => lampPost(x + side, 954, 104)).join(''))] as const),
];

/**
 * The order matters: the roads are laid over the canal, the bridges over the roads, and the gates
 * after the ward walls. The upright things come last, sorted by depth.
 */
const town: readonly Part[] = [
  wide(() => box(0, 0, width, 330, 0, linear(['#8fc0cf', '#cfe3d6', '#ebe8cd']))),
  ...Array.from({ length: 15 }, (_, i) => {
    const x = 60 + i * 250;
    // The height varies without chance: 150, 217, 194 and 171 for the first four hills.
    return spot(x, 330, () => hill(x, 318, 520, 150 + ((i * 67) % 90), `town ${i}`, i % 2 ? '#86aeb0' : '#9dbfc6', '#e3e6cd'));
  }),
  ...[300, 1000, 1700, 2400, 3100].map((x) => spot(x, 620, () => mist(x, 300, 1100, 100, '#e7e6cb', 0.95))),
  ...Array.from({ length: 11 }, (_, i) =>
    spot(
      i * 360,
      200,
      () =>
        masonry(i * 360, 330, { width: 370, height: 44, batter: 0 }) +
        masonry(i * 360, 332, { width: 74, height: 66, batter: 6 }),
    ),
  ),
  spot(1690, 200, () =>
    river(
      [
        [1680, 400],
        [1672, 540],
        [1700, 700],
        [1668, 880],
        [1690, 1090],
        [1664, 1300],
        [1690, 1500],
      ],
      74,
      'town canal',
    ),
  ),
  ...roofs(),
  wide(() => tracks([...lanes, ...streets], 64, stone)),
  spot(1672, 120, () => bridge(1672, 874, 170) + bridge(1676, 1408, 170)),
  ...yards(),
  ...lanes.map(([[x]]) =>
    spot(
      x,
      140,
      () =>
        masonry(x, 560, { width: 118, height: 64, batter: 4, arch: true, crenels: false }) +
        hall(x, 500, 0.56, { width: 190, depth: 50, walls: 34, bays: 3, tiles: 'jade', base: 4, steps: false, roofRise: 40 }),
    ),
  ),
  ...upright.toSorted(([a], [b]) => a - b).map(([, part]) => part),
];

/** A strip of the town, without the places that are buttons of their own. Only what reaches into the strip is drawn. */
const strip = (left: number, long: number): Row => [
  long,
  height,
  () =>
    move(
      -left,
      0,
      country(width, height, 'visits', [left, left + long], {
        base: ['#d6cba6', '#cdc096', '#cabb90'],
        patches: ['#ded3ac', '#b9b983', '#e5d8ae', '#c9bd92', '#a9b07a'],
        grass: '#5f6b3d',
      }),
      ...town.filter(([from, to]) => to > left && from < left + long).map(([, , draw]) => draw()),
    ) +
    box(
      0,
      0,
      long,
      height,
      0,
      linear([
        [0, '#1d1713', 0.16],
        [0.2, '#1d1713', 0],
        [0.85, '#1d1713', 0],
        [1, '#1d1713', 0.32],
      ]),
    ),
];

/**
 * Numeric keys come out in ascending order as strings, hence the conversion. An id added to the
 * table also needs an entry in both haunts and places, as the lookups assert that one is there.
 */
const ids = Object.keys(buttons).map(Number);

/**
 * The strips start at 0, 1080, 2160 and 3240; the last is only 3634 - 3240 = 394 wide.
 */
export const visitMap = folders({
  'def/assets/world/search': {
    ...Object.fromEntries([0, 1, 2, 3].map((i) => [`bg_search_${i + 1}.jpg`, strip(i * 1080, Math.min(1080, width - i * 1080))])),
    ...Object.fromEntries(ids.map((id) => [`btn_search_${id}.png`, place(id)])),
  },
  'zhs/assets/world/search': Object.fromEntries(ids.map((id) => [`icon_search_title_${id}.png`, sign(places[id]!.name)])),
});
