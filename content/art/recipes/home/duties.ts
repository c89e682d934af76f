/*
 * Builds the pictures of two office pages as SVG markup and lists them by folder and file name. A
 * scene is one long sum of strings, and since SVG paints in document order, the terms run from the
 * sky or back wall to the nearest things, with the light from glow last. Scenes are laid out in
 * units 1000 wide; three of them are shrunk by fit, the others become recipes through scene. The
 * table holds functions rather than finished markup, so a drawing is made when its draw function
 * is called.
 */
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { ramps, type Ramp } from '../../kit/palette.ts';
import { folders } from '../../kit/folder.ts';
import { band, inlay, titledSlab } from '../../kit/panels.ts';
import { banner, pavilion, tent } from '../../kit/scene/camp.ts';
import { lampPost } from '../../kit/scene/court.ts';
import { hangingScroll, potted, shelves, table } from '../../kit/scene/furniture.ts';
import { floor, paving } from '../../kit/scene/ground.ts';
import { plain } from '../../kit/scene/plain.ts';
import { hall } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, tree } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { masonry } from '../../kit/scene/masonry.ts';
import { latticeWindow } from '../../kit/scene/openings.ts';
import { board, column, dais, desk, panelling, screen } from '../../kit/scene/room.ts';
import { shop, stall } from '../../kit/scene/street.ts';
import { courtBoard, courtDrum, sack, straw, strongBox, weapons } from '../../kit/scene/stores.ts';
import { soldier } from '../../kit/sprite/soldier.ts';
import { brickwork, plaster } from '../../kit/scene/walls.ts';
import { notched, wire } from '../../kit/surfaces.ts';
import { box, group, line, linear, move, n, path, polygon, type Point } from '../../kit/svg.ts';
import type { Recipe } from '../../kit/workshop.ts';
import { sideEntry } from '../../kit/menu.ts';
import { abacus } from '../../kit/items/goodsOrders.ts';

/** Scenes of the steward's and the secretary's pages, drawn 1000 wide. */
const glow = (width: number, height: number, dark = 0.45) => vignette(width, height, dark, 0.22, '#ffe9b0');

/**
 * The sky reaches 20 units below the horizon so that no gap opens where the ground begins. Callers
 * must start their ground within that strip: the market paves from 290 with its horizon at 300,
 * the drill ground starts at 232 with its horizon at 230. The mist comes last because it has to
 * veil the foot of the mountains.
 */
const daylight = (width: number, height: number, horizon: number, seed: string) =>
  box(0, 0, width, horizon + 20, 0, linear(['#8fc0cf', '#d5e5d6', '#f5ead0'])) +
  cloud(width * 0.08, height * 0.08, width * 0.22) +
  cloud(width * 0.66, height * 0.05, width * 0.26) +
  move(
    0,
    horizon,
    mountains({ seed, width, height: height * 0.34, colour: '#6d9a9c', mist: '#e6e8d0', peaks: 7, texture: 0.25 }),
  ) +
  mist(width / 2, horizon, width * 1.3, height * 0.2, '#f3ecd2', 0.9);

/**
 * The height of 584 belongs to the 565 by 330 picture it ends up in: fit scales by 0.565, and 584
 * * 0.565 is 329.96. The goods handed to shop and stall are placed around 0, not around the 500,
 * 176 or 836 where these stand.
 */
const market = () =>
  daylight(1000, 584, 300, 'market') +
  paving(0, 290, 1000, 300, 'market', '#d9cba8', 120) +
  hall(170, 310, 0.9, { width: 170, depth: 110, storeys: 2, bays: 3, yaw: -22, tiles: 'ink' }) +
  hall(860, 310, 0.9, { width: 190, depth: 110, storeys: 2, bays: 3, yaw: 22, tiles: 'indigo' }) +
  shop(
    500,
    428,
    330,
    190,
    '通宝号',
    'cinnabar',
    strongBox(-86, -44, 84) + strongBox(0, -44, 90, 'gold') + strongBox(86, -44, 84),
  ) +
  stall(176, 520, 250, 'cinnabar', [-60, -20, 20, 60].map((x) => strongBox(x, 2, 34)).join('')) +
  stall(836, 520, 250, 'indigo', [-66, -22, 22, 66].map((x) => sack(x, 2, 40)).join('')) +
  lampPost(350, 560, 150) +
  glow(1000, 584);

// prettier-ignore
const farmer: Traits = { role: 'scholar', seed: 'farmer', wears: 'servant', robe: 'indigo', trim: 'sandal', hat: 'straw',
  holds: 'rice', beard: 'goatee', mood: 'laugh', tan: 0.6, age: 0.5 };

/** A terrace of rice that runs across the picture, with rows of plants on it. */
const terrace = (y: number, swing: number, { light, mid, dark }: Ramp) => {
  // The edge swings at most 15 units either side of y. One full wave takes about 1320 units, so
  // the picture shows less than one, and swing sets which part of it.
  const brink = (x: number) => y + Math.sin(x / 210 + swing) * 15;
  // The outline runs from -10 to 1010 and down to 600, beyond the picture on three sides. That
  // keeps the stroke along the sides and the bottom out of sight, so that just the upper edge
  // shows as a bank.
  const d = polygon([...Array.from({ length: 52 }, (_, i): Point => [i * 20 - 10, brink(i * 20)]), [1010, 600], [-10, 600]]);
  // The 78 plants stand in three rows of 26, and joined into one path they need a single element.
  const plants = Array.from({ length: 78 }, (_, i) => {
    // Each row starts 14 units further right than the one behind it, so the plants don't line up
    // in columns. Plant 30 is in row 1, column 4, which gives x = 160 + 14 = 174.
    const [x, row] = [(i % 26) * 40 + Math.floor(i / 26) * 14, Math.floor(i / 26)];
    // Rows follow the curve of the bank at 28, 49 and 70 units below it. The relative moves draw a
    // V with its point on the ground, return to that point and add an upright blade of 15.
    return `M${x} ${n(brink(x) + 28 + row * 21)}m-6 -11l6 11l6 -11m-6 11v-15`;
  });
  return path(d, linear([light, mid, mid]), { stroke: ramps.sandal.light, 'stroke-width': 8 }) + line(plants.join(''), dark, 2.4);
};

/**
 * The strip of grass begins fully transparent, which melts it into the hills. The terraces must go
 * from the highest to the lowest, as each is filled down to 600 and the next has to cover its
 * lower part. The farmer and the sacks follow, or the fields would hide them.
 */
const farm = () =>
  daylight(1000, 584, 230, 'farm') +
  box(0, 226, 1000, 100, 0, linear([[0, '#c3cf93', 0], [0.3, '#c3cf93'], '#a6b85c'])) +
  tree('willow', 130, 290, 210, 'farm') +
  tree('plum', 930, 280, 170, 'farm') +
  hall(770, 272, 0.95, { width: 190, depth: 120, bays: 3, tiles: 'ink', paint: 'sandal' }) +
  terrace(322, 0.4, ramps.moss) +
  terrace(404, 1.2, ramps.jade) +
  terrace(488, 2, ramps.gold) +
  figure(farmer, 420, 500, 0.36) +
  sack(770, 566, 100) +
  sack(870, 572, 116) +
  glow(1000, 584, 0.3);

/**
 * A depth of 380 suits both users: from 232 it ends at 612, past the 584 of the drill picture, and
 * from 240 it ends exactly at the 620 of the barracks.
 */
const drillGround = (y: number) =>
  move(0, y, plain(1000, 380, { seed: 'drill', colours: ['#dccf95', '#d8c48c', '#b89f63'], grows: '#94804f' }));

/**
 * Ten soldiers stand in two rows of five, the second shifted by 60 to the right and 104 down. Row
 * 1, place 2 comes to x = 20 + 280 + 60 = 360 and y = 322 + 104 = 426. The back row is listed
 * first, so the front one overlaps it.
 */
const drill = () =>
  daylight(1000, 584, 230, 'drill') +
  drillGround(232) +
  masonry(840, 300, { width: 320, height: 110, arch: true }) +
  hall(840, 194, 0.8, { width: 220, depth: 70, bays: 5, tiles: 'jade', base: 4, steps: false }) +
  tent(120, 310, 150) +
  pavilion(300, 310, 190) +
  banner(430, 330, 190, 'cinnabar') +
  banner(560, 320, 170, 'indigo', 0.6) +
  weapons(910, 520, 150) +
  [0, 1]
    .flatMap((row) =>
      [0, 1, 2, 3, 4].map((i) =>
        group(
          `translate(${20 + i * 140 + row * 60} ${322 + row * 104}) scale(1.5)`,
          soldier(i % 2 ? 'blade' : 'spear', 'cinnabar', 'stand', i),
        ),
      ),
    )
    .join('') +
  glow(1000, 584, 0.3);

/**
 * The wall goes down to 420 while the floor starts at 410, and the floor is painted later, so no
 * seam is left between them. The floor's 410 and 210 add up to the 620 of the recipe.
 */
const treasury = () =>
  brickwork(1000, 420, 'silver') +
  shelves(180, 440, 250, 320, 'scrolls', 'treasury', 4) +
  shelves(820, 440, 250, 320, 'jars', 'treasury', 4) +
  latticeWindow(400, 130, 200, 200) +
  floor(410, 1000, 210) +
  table(500, 500, 360, 130, group('translate(-60 -54) scale(0.8)', abacus()), strongBox(110, 6, 90)) +
  strongBox(170, 590, 170) +
  strongBox(330, 606, 150, 'gold') +
  strongBox(690, 606, 150) +
  strongBox(850, 590, 170, 'gold') +
  glow(1000, 620);

/**
 * The upper two sacks sit midway between the lower three, at 460 and 540 over 420, 500 and 580. In
 * front, the heights alternate between 530 and 564, and the last argument is false just for the
 * second and fifth sacks, at 200 and 800, which mirror each other about the middle.
 */
const granary = () =>
  brickwork(1000, 420, 'paper') +
  latticeWindow(140, 130, 180, 200, { seed: 'granary', trees: ['willow'] }) +
  latticeWindow(680, 130, 180, 200, { seed: 'granary2', trees: ['plum'] }) +
  floor(410, 1000, 210) +
  [420, 500, 580].map((x) => sack(x, 440, 140)).join('') +
  [460, 540].map((x) => sack(x, 356, 130)).join('') +
  [90, 200, 310, 690, 800, 910].map((x, i) => sack(x, 530 + (i % 2) * 34, 170, i % 3 !== 1)).join('') +
  straw(500, 590, 300, 'granary') +
  glow(1000, 620);

/**
 * The four soldiers stand 130 apart from 230 on. Weapons go by odd and even, colours by halves:
 * the left two wear cinnabar, the right two indigo, to match the tent on the right.
 */
const barracks = () =>
  daylight(1000, 620, 240, 'barracks') +
  drillGround(240) +
  pavilion(500, 340, 300) +
  tent(140, 360, 190) +
  tent(850, 360, 190, 'indigo') +
  banner(300, 400, 260, 'cinnabar') +
  banner(700, 400, 260, 'cinnabar', 0.6) +
  weapons(110, 570, 180) +
  weapons(890, 570, 180) +
  [0, 1, 2, 3]
    .map((i) =>
      group(
        `translate(${230 + i * 130} 330) scale(1.7)`,
        soldier(i % 2 ? 'bow' : 'spear', i < 2 ? 'cinnabar' : 'indigo', 'stand', i * 2),
      ),
    )
    .join('') +
  glow(1000, 620, 0.35);

/** Where officials are brought to trial. */
const tribunal = () =>
  panelling(1000, 440, 'indigo') +
  screen(500, 96, 380, 300, 'tribunal') +
  board('明镜高悬', 500, 70, 40) +
  floor(430, 1000, 190) +
  group('translate(500 490) scale(0.8) translate(-500 -490)', dais(500, 510, 640), desk(500, 430, 360)) +
  column(110, 84, 470, 54) +
  column(890, 84, 470, 54) +
  courtDrum(250, 560, 170) +
  courtBoard(60, 590, 230, '肃静') +
  courtBoard(940, 590, 230, '回避') +
  weapons(750, 566, 210) +
  glow(1000, 620);

/** The secretary's room when nothing waits: tea, a clean desk, an open window. */
const quietOffice = () =>
  plaster(1000, 440, 'jade') +
  latticeWindow(320, 120, 360, 230, { seed: 'quiet', trees: ['bamboo', 'plum'] }) +
  shelves(140, 450, 220, 320, 'books', 'quiet', 4) +
  shelves(860, 450, 220, 320, 'scrolls', 'quiet', 4) +
  floor(430, 1000, 190) +
  hangingScroll(270, 130, 64, 200) +
  hangingScroll(730, 130, 64, 200) +
  desk(500, 560, 420) +
  potted(150, 590, 150, 'orchid') +
  potted(850, 590, 150) +
  glow(1000, 620);
/**
 * Returns a function instead of markup, as a row of the table expects. Only the width sets the
 * scale, so a scene has to bring the right proportions itself.
 */
const fit = (width: number, draw: () => string) => () => group(`scale(${width / 1000})`, draw());

/** Shown half as large again: the page cuts it to its own shape. */
const scene = (draw: () => string): Recipe => ({ width: 1000, height: 620, density: 1.5, draw });

/** The banner of an answer, and the wire around the scene. */
const answerBanner = (width: number, height: number) => band(width, height, 'cinnabar', 60);
/**
 * With the even-odd rule the notched shape inside the rectangle becomes a hole, so the dark red
 * fills just the rim and the corners while the middle stays transparent for the scene beneath. The
 * first wire runs one unit outside the hole to cover its edge.
 */
const goldBorder = (width: number, height: number) =>
  [
    path(`M0 0H${width}V${height}H0Z${notched(9, 9, width - 18, height - 18, 16)}`, '#4d1013', { 'fill-rule': 'evenodd' }),
    wire(notched(8, 8, width - 16, height - 16, 16), 5),
    wire(notched(18, 18, width - 36, height - 36, 12), 2),
  ].join('');

/**
 * A row is either a tuple of width, height and draw function or a recipe object from scene. Sizes
 * given twice, such as 1009 by 454, must agree, because the drawing isn't scaled to its row.
 */
export const duties = folders({
  'def/assets/steward': {
    'bg_home_steward_business.png': [565, 330, fit(565, market)],
    'bg_home_steward_agriculture.png': [565, 330, fit(565, farm)],
    'bg_home_steward_military.png': [565, 330, fit(565, drill)],
  },
  'def/assets/home/steward': {
    'bg_steward_item.png': [1009, 454, () => titledSlab(1009, 454, 'sandal', 74)],
    'bg_steward_field.png': [200, 58, () => inlay(200, 58, 'sandal', 18)],
  },
  'zhs/assets/home/steward': {
    'btn_steward_onekey.png': [187, 188, () => sideEntry(187, 188, abacus(), '一键经营', 'cinnabar')],
  },
  'def/assets/publicfun': {
    'bg_publicfun_1.jpg': scene(treasury),
    'bg_publicfun_2.jpg': scene(granary),
    'bg_publicfun_3.jpg': scene(barracks),
    'bg_publicfun_4.jpg': scene(tribunal),
    'bg_publicfun.png': scene(quietOffice),
    'btn_publicfun_answer.png': [1002, 170, () => answerBanner(1002, 170)],
    'bg_publicfun_border.png': [240, 240, () => goldBorder(240, 240)],
  },
});
