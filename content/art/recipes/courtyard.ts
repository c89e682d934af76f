/*
 * Draws the mansion's courtyard and the loose things around it, such as cranes, smoke, a lantern
 * and a boat. The still scene is composed once in a single coordinate system and then rendered
 * twice, shifted up by different amounts, to give a picture of the roofs and one of the ground.
 * Anything moved in the scene therefore moves in whichever of the two shows it, and may cross the
 * seam between them. Sky and mountains are a picture of their own behind the open part.
 */
import { folders } from '../kit/folder.ts';
import { ramps } from '../kit/palette.ts';
import { lawn, paving, post, vessel } from '../kit/scene/court.ts';
import { facade } from '../kit/scene/facade.ts';
import { bloomingTree, gateWall, lotus, tub, wishes } from '../kit/scene/garden.ts';
import { hall, lantern } from '../kit/scene/hall.ts';
import { cloud, mist, mountains, rock, tree, water } from '../kit/scene/land.ts';
import { junk } from '../kit/scene/masonry.ts';
import { balustrade, bronzeCrane, platformFace } from '../kit/scene/stairs.ts';
import { blur, box, dot, group, line, linear, move, oval, path, radial } from '../kit/svg.ts';

const { rose, moss, jade } = ramps;
/**
 * The size of the whole scene, not of one picture. The ground picture depends on it: shifted by
 * 1030 and 890 high, it ends exactly at 1920.
 */
const [width, height] = [1921, 1920];

/**
 * The tone colours the six blossoms alone; the leaves keep their greens. Blossoms are painted
 * after the leaves so that they lie on top. The group is raised by 54, which puts the foot of the
 * leaves at about -50, above the origin of the tub that receives it.
 */
const shrub = (tone: typeof rose) =>
  group(
    'translate(0 -54)',
    path('M-40 4C-58 -18 -34 -52 -14 -46C-8 -72 32 -70 34 -44C58 -42 56 -6 40 4Z', linear([moss.light, moss.mid, jade.deep]), {
      stroke: jade.deep,
      'stroke-width': 2,
    }),
    (
      [
        [-24, -26],
        [4, -46],
        [26, -24],
        [0, -16],
        [-8, -34],
        [34, -10],
      ] as const
    )
      .map(([x, y]) => dot(x, y, 7, tone.mid, { stroke: tone.dark, 'stroke-width': 1.6 }))
      .join(''),
  );

/**
 * Light between two darker ends, which makes the long edge stones of the way look rounded.
 */
const stone = ['#c9bc98', '#f6eed6', '#b3a580'];

/** The great way from the hall's steps to the gate, clouds carved into its slabs. */
const way = (x: number, top: number, wide: number) => {
  // The length of one slab along the way. The count is rounded up so that no gap stays at the
  // bottom: from 1150 to 1920 are 770 units, 770 / 132 = 5.83, hence six slabs. The last starts at
  // 1810 and runs 22 units past the scene's end, where the picture cuts it.
  const slab = 132;
  // One cloud serves all slabs; a negative horizontal scale mirrors it on odd ones, so neighbours
  // differ. It is stroked first in a pale tone with a small offset, then darker in place, which
  // makes it look cut into the stone.
  const cloudCarving =
    'M-52 12C-70 12 -68 -12 -52 -10C-50 -30 -18 -28 -18 -10C-8 -24 22 -22 20 -4C38 -14 60 4 46 16H-52M-40 5C-44 -7 -28 -12 -28 0M2 5C-2 -7 14 -12 14 2';
  // The edge stones come last because they cover the ends of the joints. Each is 28 wide and
  // centred on the edge, so a way of 330 takes up 358 in all: at x = 700 the stones start at 521
  // and end at 879.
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
    box(0, 0, width, 1060, 0, linear(['#6fadc4', '#a9d5d4', '#f8ecd0', '#f6ddb8'])),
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
 * The right side runs to 1960, beyond the scene's width of 1921, so the lawn shows no border
 * there.
 */
const garden =
  'M1290 1250C1300 1170 1420 1150 1560 1160H1960V1790H1420C1270 1790 1240 1640 1250 1500C1252 1400 1270 1330 1290 1250Z';
/**
 * Lies on the lawn and must be painted after it. It too leaves the scene on the right, at 2010.
 * The area handed to the water along with this outline, 1370 to 2010 across and 1250 to 1690 down,
 * is written by hand and has to follow when the pond is moved or reshaped.
 */
const pond =
  'M1380 1330C1430 1240 1600 1246 1700 1262C1820 1244 1990 1262 2010 1350V1600C1920 1690 1700 1700 1600 1668C1440 1690 1300 1560 1380 1330Z';

/** Three cranes on their way south. */
const cranes = () => {
  // The bird flies to the right with its body around the origin, legs trailing to -62 and the beak
  // reaching 70. Wings are painted before the body, which hides their roots.
  const crane = (x: number, y: number, size: number) =>
    group(
      `translate(${x} ${y}) scale(${size})`,
      path('M0 0C-16 -6 -30 -30 -52 -34C-44 -20 -32 -4 -8 6Z', linear(['#2b2a33', '#ffffff'], 30), {
        stroke: '#57504a',
        'stroke-width': 1.2,
      }),
      path('M2 0C14 -10 22 -32 44 -40C42 -22 30 -4 10 6Z', linear(['#2b2a33', '#ffffff'], 150), {
        stroke: '#57504a',
        'stroke-width': 1.2,
      }),
      path('M-40 12C-24 -2 4 -6 22 2C34 6 44 2 56 -4L58 -1C48 8 36 12 22 10C4 16 -22 16 -40 12Z', '#fffaf0', {
        stroke: '#57504a',
        'stroke-width': 1.2,
      }),
      line('M-40 12L-62 18M-36 13L-60 22', '#352b29', 1.6),
      line('M58 -3L70 -5', '#8a6a3a', 2.2),
      dot(57, -4, 2.8, ramps.cinnabar.mid),
    );
  // Places and sizes are fitted to a picture of 240 by 110. The largest reaches from 172 - 62 ×
  // 0.82 = 121 to 172 + 70 × 0.82 = 229, so there is little room to enlarge it or move it right.
  return crane(172, 42, 0.82) + crane(84, 62, 0.62) + crane(150, 88, 0.5);
};

/** Everything that stands on the mansion's ground; the sky above it is left open. */
const court = () =>
  [
    hall(1430, 884, 1.25, { width: 120, depth: 110, storeys: 4, pointed: true, bays: 3, tiles: 'jade', yaw: -18 }),
    hall(1790, 890, 1.25, { width: 220, depth: 120, bays: 5, tiles: 'indigo', yaw: 20 }),
    hall(110, 900, 1.1, { width: 200, depth: 120, bays: 5, tiles: 'indigo', yaw: -20 }),
    tree('pine', 30, 980, 400, 'm1'),
    tree('plum', 1280, 930, 300, 'm2'),
    tree('bamboo', 1620, 940, 280, 'm3'),
    tree('pine', 1900, 950, 330, 'm4'),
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
    facade(700, 1110, { width: 860, walls: 300, bays: 5, rise: 190, base: 54, name: '明德堂', lanterns: false, boardRise: 126 }),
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
    lawn(garden),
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
    post(905, 1560, 270),
    post(150, 1360, 230),
    vessel(700, 1392, 150),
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
 * The roofs show the scene from 330 to 1034 and the ground from 1030 to 1920, so they overlap by 4
 * units at the seam. Each renders the complete court, and its fixed seeds are the same in both.
 * The shade that closes the scene begins at 330 + 0.6 × 1590 = 1284, so it darkens the ground
 * picture only. The horizon is 1060 high and so ends below that seam.
 */
export const courtyard = folders({
  'def/assets/home/court': {
    'horizon.jpg': [width, 1060, horizon],
    'roofs.png': [width, 704, () => move(0, -330, court())],
    'ground.jpg': [width, 890, () => move(0, -1030, court())],
    'cloud.png': [340, 110, () => cloud(5, 4, 330, '#fffaf0', 0.92)],
    'lantern.png': [340, 380, () => lantern(170, 105, 105)],
    'willow.png': [360, 380, () => tree('willow', 180, 370, 350, 'm6')],
    'wishes.png': [620, 590, () => bloomingTree(310, 580, 540, 'm5') + wishes(300, 250, 360, 230, 26, 'm5')],
    'smoke.png': [90, 150, () => blur(7, line('M40 150C14 112 70 92 44 58C28 34 56 20 50 0', '#ffffff', 17, { opacity: 0.8 }))],
    'cranes.png': [240, 110, cranes],
    'glint.png': [110, 16, () => line('M6 8q24 -9 49 0t49 0', '#ffffff', 3.4) + oval(55, 8, 22, 2, '#ffffff', { opacity: 0.5 })],
  },
  'def/assets/home/country': {
    'boat.png': [130, 104, () => junk(64, 92, 112)],
    'shade.png': [640, 260, () => blur(30, oval(320, 130, 210, 60, '#24404a', { opacity: 0.34 }))],
  },
});
