/*
 * Paints one large scene by joining SVG pieces from back to front, so each later piece covers what
 * it overlaps. Sky, mountains and far halls come first, then the gate wall and paving, the great
 * way with the facade and its steps, the pond with its plants, and at last a wash of light over
 * everything. `shrub` and `way` return markup for parts of it, and `pond` is one outline shared by
 * shore and water, so the two cannot drift apart.
 */
import { ramps } from '../kit/palette.ts';
import { censer, lampPost, paving } from '../kit/scene/court.ts';
import { facade } from '../kit/scene/facade.ts';
import { bloomingTree, bough, gateWall, lotus, tub, wishes } from '../kit/scene/garden.ts';
import { hall } from '../kit/scene/hall.ts';
import { cloud, mist, mountains, rock, tree, water } from '../kit/scene/land.ts';
import { balustrade } from '../kit/scene/stairs.ts';
import { box, dot, group, line, linear, move, path, radial } from '../kit/svg.ts';

/**
 * `moss` and `jade` colour the leaves of `shrub`. `rose` is handed in for the blossoms, and its
 * type serves as the type of any ramp.
 */
const { rose, moss, jade } = ramps;
/**
 * Full-width layers and the foot of `way` follow these two, but most other coordinates are fixed
 * numbers, so changing the size does not rescale the scene.
 */
const [width, height] = [1921, 1920];

/**
 * Leaves come first and the six blossoms after them, or the leaves would hide the flowers. The
 * group is lifted by 54, so its lowest leaves, at 4, end at -50 from the point where it is put.
 * `tone` changes the blossoms alone. `x!` and `y!` hold because each inner array has two numbers.
 */
const shrub = (tone: typeof rose) =>
  group(
    'translate(0 -54)',
    path('M-40 4C-58 -18 -34 -52 -14 -46C-8 -72 32 -70 34 -44C58 -42 56 -6 40 4Z', linear([moss.light, moss.mid, jade.deep]), {
      stroke: jade.deep,
      'stroke-width': 2,
    }),
    [
      [-24, -26],
      [4, -46],
      [26, -24],
      [0, -16],
      [-8, -34],
      [34, -10],
    ]
      .map(([x, y]) => dot(x!, y!, 7, tone.mid, { stroke: tone.dark, 'stroke-width': 1.6 }))
      .join(''),
  );

/** The great way from the hall's steps to the gate. */
const way = (x: number, top: number, wide: number) => {
  // Rounding up lets the slabs reach the bottom: from 1150 to 1920 are 770, which makes 5.83 and
  // so 6 slabs, the last running 22 past the edge. Rounding down would leave 110 without joint or
  // carving.
  const slab = 132;
  // Stroked twice, first broad and pale with a slight shift, then thin and dark, which makes it
  // look cut into the stone. Its scale is fixed, so a much narrower way would not hold it.
  const cloudCarving =
    'M-52 12C-70 12 -68 -12 -52 -10C-50 -30 -18 -28 -18 -10C-8 -24 22 -22 20 -4C38 -14 60 4 46 16H-52M-40 5C-44 -7 -28 -12 -28 0M2 5C-2 -7 14 -12 14 2';
  // The kerbs come last to cover the ends of the joints. Each is 28 wide and centred on an edge:
  // for x 700 and width 330 the left one spans 521 to 549. Odd slabs mirror the carving, so
  // neighbours differ.
  return (
    box(x - wide / 2, top, wide, height - top, 0, linear(['#e2d6b4', '#f3ebd2', '#ddcea8'], 0)) +
    Array.from({ length: Math.ceil((height - top) / slab) }, (_, i) =>
      move(
        x,
        top + i * slab,
        line(`M${-wide / 2} 0H${wide / 2}`, '#a89a78', 2.4),
        group(
          `translate(0 ${slab / 2}) scale(${i % 2 ? -1.6 : 1.6} 1.05)`,
          line(cloudCarving, '#fffaf0', 5, { transform: 'translate(1.5 2)', opacity: 0.8 }),
          line(cloudCarving, '#b3a27a', 3.4),
        ),
      ),
    ).join('') +
    [-1, 1]
      .map((side) =>
        box(x + (side * wide) / 2 - 14, top, 28, height - top, 3, linear(['#c9bc98', '#f6eed6', '#b3a580'], 0), {
          stroke: '#8f8263',
          'stroke-width': 1.8,
        }),
      )
      .join('')
  );
};

/** The lotus pond bends round the place where the matchmaker stands. */
const pond =
  'M1290 1236C1330 1186 1600 1180 1990 1196V1604C1850 1622 1716 1596 1694 1490C1676 1386 1600 1356 1500 1342C1400 1336 1300 1306 1290 1236Z';

/** The court of the mansion, from the hall of audience on the left to the garden on the right. */
export function mansion(): string {
  // The order here is the depth of the scene; moving an entry changes what hides what. The four
  // steps follow the way to cover its upper end: the last spans 1136 to 1157, the way begins at
  // 1150. Each is 21 high but only 20 lower than the one before, which leaves no gap.
  return [
    box(0, 0, width, 900, 0, linear(['#7fb6c8', '#bcdcd6', '#f5ead0'])),
    dot(
      1430,
      330,
      190,
      radial([
        [0, '#fff3d0', 0.8],
        [1, '#fff3d0', 0],
      ]),
    ),
    dot(1430, 330, 62, '#fff8e0'),
    cloud(60, 250, 330),
    cloud(900, 170, 300, '#fffaf0', 0.8),
    cloud(1560, 240, 380),
    move(
      0,
      660,
      mountains({ seed: 'mansion far', width, height: 300, colour: '#9dbfc6', mist: '#e9ead6', peaks: 13, texture: 0.2 }),
    ),
    move(
      0,
      760,
      mountains({ seed: 'mansion near', width, height: 230, colour: '#5f8f96', mist: '#e3e6cb', peaks: 11, texture: 0.3 }),
    ),
    mist(480, 760, 1300, 240, '#f3ecd2', 0.9),
    mist(1500, 760, 1300, 240, '#f3ecd2', 0.9),
    hall(1500, 872, 1.15, { width: 120, depth: 110, storeys: 4, pointed: true, bays: 3, tiles: 'jade', yaw: -18 }),
    hall(1790, 880, 1.2, { width: 220, depth: 120, bays: 5, tiles: 'indigo', yaw: 20 }),
    tree('pine', 60, 960, 420, 'm1'),
    tree('plum', 1330, 900, 330, 'm2'),
    tree('bamboo', 1660, 930, 280, 'm3'),
    tree('pine', 1890, 940, 330, 'm4'),
    gateWall(1560, 1030, 1700, 420, 236, 100, { seed: 'mansion gate', trees: ['plum'] }),
    paving(0, 1028, width, 900, 'mansion', '#dccfac', [118, 50]),
    box(
      0,
      1028,
      width,
      60,
      0,
      linear([
        [0, '#2b1b17', 0.4],
        [1, '#2b1b17', 0],
      ]),
    ),
    way(700, 1150, 330),
    facade(700, 1110, { width: 880, walls: 310, bays: 5, rise: 230, base: 56, name: '明德堂', boardRise: 112 }),
    [0, 1, 2, 3]
      .map((i) =>
        box(500 - i * 8, 1076 + i * 20, 400 + i * 16, 21, 2, linear(['#f6eed6', '#c9bb95']), {
          stroke: '#8f8263',
          'stroke-width': 1.8,
        }),
      )
      .join(''),
    tub(330, 1166, 110, shrub(rose)),
    tub(1070, 1166, 110, shrub(rose)),
    censer(490, 1262, 104),
    censer(910, 1262, 104),
    line(pond, '#cfc4a0', 26),
    line(pond, '#8f8263', 3, { transform: 'translate(0 12)', opacity: 0.6 }),
    water(pond, [1290, 1190, 680, 400], 4, 16),
    rock(1306, 1290, 36, 'p1'),
    rock(1560, 1368, 40, 'p2'),
    rock(1716, 1590, 46, 'p3'),
    rock(1880, 1590, 58, 'p4'),
    lotus(1760, 1330, 130, 'l1'),
    lotus(1830, 1480, 150, 'l2'),
    lotus(1450, 1262, 96, 'l3'),
    balustrade(1250, 1672, 720, 84),
    bloomingTree(1770, 1740, 560, 'm5'),
    wishes(1760, 1330, 380, 220, 26, 'm5'),
    tree('willow', 1340, 1206, 300, 'm6'),
    lampPost(118, 1290, 210),
    lampPost(1235, 1290, 210),
    bough({
      spine: [
        [-30, 1300],
        [60, 1230],
        [150, 1210],
        [240, 1150],
        [300, 1160],
      ],
      width: 22,
      seed: 'mansion bough',
      flowers: 40,
    }),
    box(
      0,
      0,
      width,
      height,
      0,
      radial(
        [
          [0, '#fff1c8', 0.16],
          [0.55, '#fff1c8', 0],
          [1, '#3a1a10', 0.34],
        ],
        0.42,
        0.45,
        0.8,
      ),
    ),
  ].join('');
}
