/*
 * Paints the mansion's grounds in one large coordinate space and cuts it into stacked pictures:
 * the sky, the roofs that stand before it, and the ground below. Each cut shifts the shared scene
 * upwards, so the pieces fit together only while their offsets and heights agree. Buildings and
 * the wishing tree are functions because both the roofs and the ground need them. Small things
 * such as the lantern, the fish and the smoke are pictures of their own.
 */
import { Chance } from '../../kit/chance.ts';
import { folders } from '../../kit/folder.ts';
import { ramps } from '../../kit/palette.ts';
import { flowerBed, lawn, post } from '../../kit/scene/court.ts';
import { facade } from '../../kit/scene/facade.ts';
import { bloomingTree, gateWall, lotus, tub, wishes } from '../../kit/scene/garden.ts';
import { paving } from '../../kit/scene/ground.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, rock, tree, water } from '../../kit/scene/land.ts';
import { junk } from '../../kit/scene/masonry.ts';
import { balustrade, bronzeCrane, platformFace } from '../../kit/scene/stairs.ts';
import { blur, box, dot, group, line, linear, move, oval, radial } from '../../kit/svg.ts';
import { censer, cranes, koi, lattice, shrub, stone } from './courtOrnaments.ts';

const { rose } = ramps;
/**
 * The size of the whole scene, not of any one picture. Shapes that run to the lower edge derive
 * their height from it.
 */
const [width, height] = [1921, 1920];

/** The great way from the hall's steps to the gate, clouds carved into its slabs. */
const way = (x: number, top: number, wide: number) => {
  // The number of slabs is rounded up so that no gap remains at the bottom. From 1150 down to 1920
  // there are 770 units, which makes 5.83 slabs and so 6; the last begins at 1810 and runs past
  // the edge.
  const slab = 132;
  // Drawn around the origin, because each slab scales and mirrors it there.
  const cloudCarving =
    'M-52 12C-70 12 -68 -12 -52 -10C-50 -30 -18 -28 -18 -10C-8 -24 22 -22 20 -4C38 -14 60 4 46 16H-52M-40 5C-44 -7 -28 -12 -28 0M2 5C-2 -7 14 -12 14 2';
  // Every second slab mirrors its cloud through the negative scale, so neighbours differ. The
  // carving is stroked twice, with a light copy shifted by 1.5 and 2 beneath the darker line,
  // which makes it look cut into the stone. The kerbs come last and cover the ends of the joints.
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
        box(x + (side * wide) / 2 - 14, top, 28, height - top, 3, linear(stone, 0), { stroke: '#8f8263', 'stroke-width': 1.8 }),
      )
      .join('')
  );
};

/** Sky and mountains behind the mansion. */
const horizon = () =>
  [
    box(0, 0, width, 1060, 0, linear(['#5fa3c0', '#a9d5d4', '#f8ecd0', '#f6ddb8'])),
    dot(
      1290,
      360,
      420,
      radial([
        [0, '#fff6d8', 0.95],
        [0.4, '#ffeec0', 0.4],
        [1, '#ffeec0', 0],
      ]),
    ),
    dot(1290, 360, 64, '#fffaf0'),
    move(
      0,
      690,
      mountains({ seed: 'mansion far', width, height: 330, colour: '#9dbfc6', mist: '#f1ead2', peaks: 13, texture: 0.1 }),
    ),
    mist(500, 680, 1500, 190, '#fbf1d8', 0.9),
    mist(1500, 680, 1500, 190, '#fbf1d8', 0.9),
    move(
      0,
      800,
      mountains({ seed: 'mansion near', width, height: 250, colour: '#5f8f96', mist: '#efe6ca', peaks: 11, texture: 0.18 }),
    ),
    mist(480, 810, 1300, 260, '#f3ecd2', 0.9),
    mist(1500, 810, 1300, 260, '#f3ecd2', 0.9),
  ].join('');

/**
 * Runs past the right edge of the scene, to x 1960, so that no border of the lawn shows there.
 */
const garden =
  'M1290 1250C1300 1170 1420 1150 1560 1160H1960V1790H1420C1270 1790 1240 1640 1250 1500C1252 1400 1270 1330 1290 1250Z';
/**
 * Lies on the lawn and must be painted after it. The call to water also states a box, from 1370 to
 * 2010 across and 1250 to 1690 down, which does not follow this outline by itself and needs
 * changing along with it.
 */
const pond =
  'M1380 1330C1430 1240 1600 1246 1700 1262C1820 1244 1990 1262 2010 1350V1600C1920 1690 1700 1700 1600 1668C1440 1690 1300 1560 1380 1330Z';

/** What the wind has shaken from the trees. */
const fallenPetals = () => {
  // All petals draw from this one source in turn: place, length, colour, then angle. An added or
  // reordered draw would shift what the petals after it receive.
  const chance = new Chance('fallen');
  return Array.from({ length: 150 }, () => {
    // The square root crowds the petals towards the right, where the wishing tree stands. A draw
    // of 0.25 lands at half the width, and with evenly spread draws half of the petals lie beyond
    // about x 1358.
    const [x, y] = [width * Math.sqrt(chance.next()), chance.between(1060, 1800)];
    // Centred on the origin, so that the rotation below turns the petal in place.
    const petal = oval(0, 0, chance.between(4, 7), 3, chance.pick([rose.light, rose.mid]), {
      stroke: rose.dark,
      'stroke-width': 0.5,
    });
    // Rotation sits inside the move; the other way round, the petal would swing around the corner
    // of the scene.
    return move(x, y, group(`rotate(${Math.round(chance.between(-40, 40))})`, petal));
  }).join('');
};

/** A lantern's light stands still, so that only the lantern itself has to be moved. */
const lamplight = (x: number, y: number, reach: number) =>
  dot(
    x,
    y,
    reach,
    radial([
      [0, '#ffc56a', 0.6],
      [1, '#ffb45a', 0],
    ]),
  );

/** The garden wall, and what looks over it. */
const beyond = () =>
  [
    hall(1430, 884, 1.25, { width: 120, depth: 110, storeys: 4, pointed: true, bays: 3, tiles: 'jade', yaw: -18 }),
    hall(1790, 890, 1.25, { width: 220, depth: 120, bays: 5, tiles: 'indigo', yaw: 20 }),
    hall(110, 900, 1.1, { width: 200, depth: 120, bays: 5, tiles: 'indigo', yaw: -20 }),
    tree('pine', 30, 980, 400, 'm1'),
    tree('plum', 1280, 930, 300, 'm2'),
    tree('bamboo', 1620, 940, 280, 'm3'),
    tree('pine', 1900, 950, 330, 'm4'),
    gateWall(1560, 1030, 1700, 420, 236, 100, { seed: 'mansion gate', trees: ['plum'] }),
  ].join('');

/** Two storeys, each under its golden roof. */
const greatHall = () =>
  [
    facade(700, 1110, { width: 860, walls: 262, bays: 3, rise: 44, base: 54, lanterns: false }),
    facade(700, 724, {
      width: 510,
      walls: 112,
      bays: 5,
      rise: 78,
      base: 10,
      open: 0,
      name: '明德堂',
      lanterns: false,
      boardRise: -30,
    }),
  ].join('');

/**
 * The tree reaches across the cut between roofs and ground and is drawn in both, so its place and
 * size are kept here once. Its seed is also given to the picture of the wishes, and the two should
 * stay the same.
 */
const wishingTree = () => bloomingTree(1835, 1233, 505, 'm5');

/** Everything on the mansion's ground. */
const court = () =>
  [
    beyond(),
    paving(0, 1028, width, 900, 'mansion', '#dccfac', 190),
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
    fallenPetals(),
    lattice(88, 900),
    lattice(1314, 900),
    greatHall(),
    ...[413, 987].map((x) => lamplight(x, 902, 110)),
    [0, 1, 2, 3]
      .map((i) =>
        box(500 - i * 8, 1076 + i * 20, 400 + i * 16, 21, 2, linear(['#f6eed6', '#c9bb95']), {
          stroke: '#8f8263',
          'stroke-width': 1.8,
        }),
      )
      .join(''),
    tub(300, 1176, 112, shrub(rose)),
    tub(1100, 1176, 112, shrub(rose)),
    bronzeCrane(430, 1200, 150, 1),
    bronzeCrane(970, 1200, 150, -1),
    lawn('M-40 1130H90C190 1130 214 1220 206 1330C200 1440 236 1560 150 1640C110 1680 40 1690 -40 1690Z'),
    tree('maple', 40, 1230, 290, 'm7'),
    rock(50, 1500, 64, 'p5'),
    rock(122, 1530, 36, 'p6'),
    lawn(garden),
    group(
      'scale(1.6)',
      flowerBed(
        [
          [30, 860],
          [84, 990],
          [30, 1010],
          [850, 760],
          [1130, 752],
          [812, 1040],
        ],
        'mansion',
      ),
    ),
    wishingTree(),
    tree('willow', 1370, 1262, 320, 'm6'),
    water(pond, [1370, 1250, 640, 440], 4, 14),
    rock(1392, 1352, 40, 'p1'),
    rock(1420, 1600, 52, 'p2'),
    rock(1880, 1268, 46, 'p4'),
    lotus(1850, 1420, 130, 'l1'),
    lotus(1800, 1640, 150, 'l2'),
    lotus(1470, 1400, 110, 'l3'),
    // Where the matchmaker waits: a terrace in the water.
    balustrade(1312, 1502, 430, 60),
    box(1300, 1500, 454, 78, 0, linear(['#e9dfc2', '#f5eed8']), { stroke: '#8f8263', 'stroke-width': 2 }),
    line('M1300 1526H1754M1414 1500L1402 1578M1527 1500V1578M1640 1500L1652 1578', '#b3a580', 1.8),
    platformFace(1300, 1578, 454, 46),
    ...[96, 1190].map((x) => post(x, 1400, 200) + lamplight(x + 28, 1240, 130)),
    censer(700, 1480),
    box(
      0,
      330,
      width,
      height - 330,
      0,
      linear([
        [0.6, '#3a1a10', 0],
        [1, '#3a1a10', 0.3],
      ]),
    ),
  ].join('');

/**
 * The three large pictures overlap slightly to avoid a seam. The sky covers 0 to 802, the roofs
 * begin at 330 and, being 474 high, end at 804, and the ground begins at 800 and ends at 1920.
 * Whoever changes a shift must change the height with it. The small pictures have coordinates of
 * their own, starting at their upper left corner.
 */
export const courtyard = folders({
  'def/assets/home/court': {
    'horizon.jpg': [width, 802, horizon],
    // What stands before the sky. The renderer breaks off at blurred parts that lie far outside a picture.
    'roofs.png': [width, 474, () => move(0, -330, beyond(), greatHall(), wishingTree())],
    'ground.jpg': [width, 1120, () => move(0, -800, court())],
    'cloud.png': [340, 110, () => cloud(5, 4, 330, '#fffaf0', 0.92)],
    'lantern.png': [120, 210, () => lantern(60, 38, 105, false)],
    'wishes.png': [110, 210, () => wishes(55, 56, 80, 100, 7, 'm5')],
    'smoke.png': [90, 150, () => blur(7, line('M40 150C14 112 70 92 44 58C28 34 56 20 50 0', '#ffffff', 17, { opacity: 0.8 }))],
    'koi.png': [64, 30, koi],
    'cranes.png': [240, 110, cranes],
    'glint.png': [110, 16, () => line('M6 8q24 -9 49 0t49 0', '#ffffff', 3.4) + oval(55, 8, 22, 2, '#ffffff', { opacity: 0.5 })],
  },
  'def/assets/home/country': {
    'boat.png': [130, 104, () => junk(64, 92, 112)],
  },
});
