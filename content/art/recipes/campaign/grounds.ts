import { type Land, lands } from '../../../config/lands.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { banner, palisade, pavilion, tent } from '../../kit/scene/camp.ts';
import { boat, bridge } from '../../kit/scene/chart.ts';
import { lampPost } from '../../kit/scene/court.ts';
import { facade } from '../../kit/scene/facade.ts';
import { bloomingTree } from '../../kit/scene/garden.ts';
import { paving } from '../../kit/scene/ground.ts';
import { hall } from '../../kit/scene/hall.ts';
import type { Lamp } from '../../kit/scene/light.ts';
import { cloud, rock, tree, type Tree, water } from '../../kit/scene/land.ts';
import { junk, longWall, masonry } from '../../kit/scene/masonry.ts';
import { balustrade, bronzeCrane } from '../../kit/scene/stairs.ts';
import { courtDrum, sack } from '../../kit/scene/stores.ts';
import { stall, wineFlag } from '../../kit/scene/street.ts';
import { flame, smoke, warfield, type Warfield } from '../../kit/scene/war.ts';
import { adit, cliff, company, type Company, gallery, heap, reeds } from '../../kit/scene/wilds.ts';
import { box, group, line, linear, path } from '../../kit/svg.ts';

const { cinnabar, gold, sandal, paper, silver } = ramps;

/** A part of the world as its fights see it. Soldiers meet there by day, and the boss comes out when the sun is low. */
interface Ground extends Pick<Warfield, 'sky' | 'ranges' | 'haze' | 'ground' | 'floor' | 'air'> {
  /** What stands on the horizon, from its middle, 540 to either side. The boss hides the middle third. */
  skyline: () => string;
  evening: keyof typeof evenings;
  /** What shines there in the evening, drawn like the skyline. */
  lamps: readonly Lamp[];
  /** Who holds the land. */
  foes: Pick<Company, 'tone' | 'wears'>;
}

const evenings = {
  blaze: { sky: ['#2c1723', '#7a2f2c', '#d8743f', '#f3c27a'], shade: '#7a2f2c', sun: '#ffd79a' },
  dusk: { sky: ['#241a38', '#5f3764', '#c9707a', '#f3c79a'], shade: '#5f3764', sun: '#ffe6c0' },
  night: { sky: ['#101d33', '#284768', '#5f7f9f', '#b9c4c0'], shade: '#2b4d86', sun: '#fff3d0' },
  storm: { sky: ['#15211f', '#2f4f4a', '#6f8f7c', '#d6cf9a'], shade: '#1c4740', sun: '#f3efc8' },
} as const;

const clear = { sky: ['#9cc9d6', '#cfe4da', '#eceacd'], ranges: ['#8fb3b8', '#6d9a92'], haze: '#e3e6cd' };
const golden = { sky: ['#e8a878', '#f2cf9c', '#f6e4bd'], ranges: ['#b99a9a', '#8d8f86'], haze: '#f1dcae' };
const grass = ['#c9cc8c', '#a2b56d', '#7d9656'];
const stone = ['#d9cba8', '#c4b48f', '#a39270'];

/** Lamps side by side about the middle. */
const row = (count: number, apart: number, y: number, reach: number) =>
  Array.from({ length: count }, (_, i): Lamp => [(i - (count - 1) / 2) * apart, y, reach]);
const both = (draw: (side: number) => string) => draw(-1) + draw(1);
const paved = (colour: string) => (width: number, depth: number) => paving(0, 0, width, depth, 'field', colour, 210);
const trees = (...all: readonly (readonly [Tree, x: number, y: number, size: number])[]) =>
  all.map(([kind, x, y, size]) => tree(kind, x, y, size, x)).join('');
/** Houses of a street turn towards its middle; one that stands alone looks at whoever comes. */
const house = (x: number, y: number, size: number, tiles: RampName, storeys = 1, yaw = 0) =>
  hall(x, y, size, {
    width: 160,
    depth: 100,
    yaw,
    bays: 3,
    storeys,
    tiles,
    paint: 'sandal',
    base: 8,
    steps: false,
  });
const waters = (tall: number) => water(`M-660 ${-tall}H660V22Q330 44 0 26T-660 30Z`, [-660, -tall, 1320, tall + 30], 3, 0);

/** The wall of a town that won't give in. */
const wall = (tiles: RampName, colour = paper.deep) =>
  both((side) => masonry(side * 420, 6, { width: 480, height: 150, colour })) +
  masonry(0, 12, { width: 420, height: 190, arch: true, colour }) +
  hall(0, -176, 1.25, { width: 230, depth: 60, walls: 46, storeys: 2, bays: 5, tiles, base: 6, steps: false });
const towers = (tiles: RampName) =>
  both((side) =>
    hall(side * 370, -142, 0.95, { width: 110, depth: 60, walls: 46, storeys: 2, bays: 3, tiles, base: 4, steps: false }),
  );

/** Bolts of silk that dry in the wind. */
const silks = (x: number, y: number, ...tones: readonly RampName[]) =>
  line(`M${x} ${y}v-250m0 14h${tones.length * 52 + 16}m0 -14v250`, sandal.dark, 9) +
  tones
    .map((tone, i) => {
      const { light, mid, dark } = ramps[tone];
      return path(
        `M${x + 12 + i * 52} ${y - 242}h44q-8 90 10 ${170 + (i % 2) * 26}h-44q-18 -90 -10 ${-170 - (i % 2) * 26}Z`,
        linear([light, mid], 70),
        { stroke: dark, 'stroke-width': 2 },
      );
    })
    .join('');

// prettier-ignore
const grounds: Readonly<Record<Land, Ground>> = {
  hills: {
    ...clear, ground: grass, evening: 'blaze', lamps: [[0, -70, 120]], foes: { tone: 'moss', wears: 'scarf' },
    skyline: () =>
      both((side) => cliff(side * 330, 0, 420, side, '#8a9a86') + pavilion(side * 250, -14, 150, 'sandal')) +
      hall(0, -20, 1.25, { width: 170, depth: 90, bays: 3, storeys: 2, tiles: 'sandal', paint: 'sandal', base: 10, steps: false }) +
      palisade(-628, 16, 528, 78) + palisade(100, 16, 528, 78) +
      both((side) => masonry(side * 100, 22, { width: 54, height: 150, batter: 4, colour: sandal.mid })) +
      trees(['pine', -450, 70, 300], ['maple', 440, 76, 260], ['pine', 530, 90, 320]),
  },
  town: {
    ...clear, ground: stone, floor: paved('#cfc3a4'), evening: 'night', lamps: row(5, 100, -85, 85), foes: { tone: 'indigo' },
    skyline: () =>
      both((side) => house(side * 440, -20, 1.3, 'ink', 2, -side * 22)) +
      facade(0, 10, { width: 560, walls: 150, bays: 5, rise: 110, tiles: 'indigo', open: 1, lanterns: true }) +
      courtDrum(-350, 60, 150) + stall(400, 66, 190, 'cinnabar') + trees(['willow', -530, 80, 300]),
  },
  saltPans: {
    sky: ['#a9c3c6', '#d3dccb', '#ece7cb'], ranges: ['#b3c4b8'], haze: '#e7e5c8', ground: ['#f1eee0', '#dcd9c4', '#b5b79c'],
    // Pans on both sides of a causeway.
    floor: (width, depth) =>
      both((side) => [0.03, 0.15, 0.27, 0.39, 0.51, 0.63, 0.75].map((down) =>
        path(`M${width * (0.5 + side * 0.25)} ${depth * down}H${width * (0.5 + side * 0.55)}v${depth * 0.095}H${width * (0.5 + side * 0.25)}Z`, linear(['#a9cbc8', '#dfe9de'], 70), { stroke: '#f6f4ea', 'stroke-width': 9 }) +
        line(`M${width * (0.5 + side * 0.27)} ${depth * (down + 0.03)}h${side * width * 0.07}m${side * width * 0.04} ${depth * 0.03}h${side * width * 0.05}`, '#ffffff', 3, { opacity: 0.7 })).join('')),
    evening: 'dusk', lamps: [[110, -20, 90]], foes: { tone: 'paper', wears: 'scarf' },
    skyline: () =>
      waters(40) + boat(-60, -4, 130) + house(110, 20, 1, 'moss') +
      ([[-420, 20, 400, 280], [-250, 36, 260, 160], [440, 24, 420, 310], [290, 44, 220, 130]] as const).map(([x, y, wide, tall]) => heap(x, y, wide, tall, '#f6f4ea', '#b8c6cc')).join('') +
      reeds(-500, 110, 170) + reeds(500, 120, 180),
  },
  canal: {
    ...golden, ground: ['#dccb92', '#c2ad72', '#8f8253'], evening: 'night', lamps: row(2, 670, -40, 120), foes: { tone: 'indigo', wears: 'straw' },
    skyline: () =>
      waters(84) + bridge(0, -54, 380) + junk(-330, -6, 330) + junk(340, 0, 360) +
      trees(['willow', -510, 84, 340], ['willow', 530, 96, 300]) + sack(-400, 84, 60) + sack(-345, 92, 56) + reeds(430, 70, 110),
  },
  silkCity: {
    sky: ['#bcd8e0', '#f0e4d8', '#f7ecd0'], ranges: ['#b9c4c8', '#a3b5ae'], haze: '#f3e6d6', ground: stone, floor: paved('#dccdb4'),
    air: ramps.rose.light, evening: 'dusk', lamps: [...row(3, 120, -80, 90), ...row(2, 660, -70, 110)], foes: { tone: 'indigo' },
    skyline: () =>
      both((side) => house(side * 330, -30, 1.45, 'jade', 3, -side * 22)) +
      facade(0, 4, { width: 380, walls: 140, bays: 3, rise: 100, tiles: 'jade', open: 1, lanterns: true }) +
      silks(-470, 50, 'rose', 'gold', 'jade', 'plum') + silks(250, 50, 'indigo', 'cinnabar', 'paper', 'rose') +
      bloomingTree(-540, 110, 320, 'silk') + bloomingTree(560, 110, 320, 'silk b'),
  },
  mines: {
    sky: ['#8f9a8c', '#c9bfa0', '#e8cfa0'], ranges: ['#8a9a86', '#6d7f6c'], haze: '#d9c49c', ground: ['#c79a68', '#ab7a4e', '#7d5436'],
    air: '#ffb45a', evening: 'blaze', lamps: [...row(2, 700, -20, 150), [-60, -20, 100]], foes: { tone: 'ink', wears: 'scarf' },
    skyline: () =>
      smoke(-60, -150, 260) + masonry(-60, 6, { width: 130, height: 170, batter: 26, arch: true, crenels: false, colour: sandal.light }) + flame(-60, 4, 50) +
      house(110, 8, 0.9, 'sandal') +
      both((side) => cliff(side * 200, 14, 590, side, '#a87a58') + adit(side * 350, 28, 140) + heap(side * 480, 84, 220, 90, ramps.jade.mid, ramps.jade.dark)),
  },
  coast: {
    sky: ['#7fb2c9', '#b9d9dc', '#e9eddb'], ranges: ['#93b8c2'], haze: '#e6ecd9', ground: ['#f1e2b4', '#e3cc94', '#c4a870'],
    floor: (width) => line(`M0 36Q${width * 0.25} 14 ${width / 2} 32T${width} 28`, '#fffaf0', 9),
    evening: 'storm', lamps: [[-340, -40, 120]], foes: { tone: 'indigo', wears: 'straw' },
    skyline: () =>
      cloud(-420, -300, 240) + cloud(230, -340, 200) +
      water('M-660 -130H660V28Q330 50 0 32T-660 36Z', [-660, -130, 1320, 160], 5, 0) +
      junk(-90, -104, 110) + junk(120, -90, 150) + junk(-340, -10, 380) + cliff(360, 40, 330, 1, '#8a9490') + junk(300, 6, 240) + rock(-480, 80, 120, 'coast') + tree('pine', 520, -270, 170, 'coast'),
  },
  gorge: {
    sky: ['#a9c3c6', '#d8dfcf', '#f0e6cf'], ranges: ['#8fa8a8', '#5f8580'], haze: '#e3e6d6', ground: ['#b4c487', '#93ad62', '#64804c'],
    air: ramps.rose.light, evening: 'storm', lamps: [[0, -150, 90]], foes: { tone: 'moss' },
    skyline: () =>
      group('scale(.7)', wall('ink')) +
      both((side) => cliff(side * 180, 20, 620, side, '#7f948c')) + gallery(-560, -130, 324) + gallery(272, -250, 288) +
      bloomingTree(-450, 96, 230, 'peach') + bloomingTree(460, 100, 250, 'peach b'),
  },
  capital: {
    ...golden, ground: stone, floor: paved('#c9bfa8'), evening: 'dusk', lamps: [...row(2, 600, -110, 130), [0, -225, 120]], foes: { tone: 'ink' },
    skyline: () => towers('gold') + wall('gold', cinnabar.dark) + both((side) => lampPost(side * 300, 60, 170) + tree('pine', side * 520, 90, 280, side)),
  },
  pass: {
    sky: ['#8fa9bd', '#c2d2d9', '#e9ece6'], ranges: ['#c4d2da', '#9db3c0'], haze: '#edf0ec', ground: ['#f6f7f2', '#e3eaea', '#bccbd2'],
    floor: (width, depth) => [[0.1, 0.2], [0.86, 0.14], [0.3, 0.78], [0.75, 0.9]].map(([x, y]) => heap(width * x!, depth * y!, 340, 34, '#f6f7f2', '#c2d2d9')).join(''),
    air: '#ffffff', evening: 'night', lamps: [[0, -220, 120]], foes: { tone: 'silver', wears: 'fur' },
    skyline: () =>
      both((side) => heap(side * 430, -40, 700, 400, '#eef2ee', '#9db3c0') + longWall([[side * 200, -120], [side * 330, -230], [side * 560, -190]], 40)) +
      wall('silver', silver.dark) +
      both((side) => heap(side * 380, 44, 380, 60, '#f6f7f2', '#c2d2d9') + tree('pine', side * 490, 84, 290, side)),
  },
  steppe: {
    sky: ['#6fa9cf', '#b5d6e0', '#ecefd6'], ranges: ['#a9c4b0'], haze: '#e3ead0', ground: ['#cfd68c', '#a9bd66', '#7d9c4e'],
    evening: 'night', lamps: [[0, -20, 130], ...row(2, 680, 20, 90)], foes: { tone: 'sandal', wears: 'fur' },
    skyline: () =>
      cloud(-460, -330, 300) + cloud(200, -380, 260) +
      both((side) => heap(side * 380, 4, 900, 130, '#b9c97c', '#93ad62') + tent(side * 190, -16, 110) + tent(side * 470, -30, 120)) +
      tent(0, 24, 270, 'gold') + both((side) => tent(side * 340, 50, 200) + banner(side * 470, 70, 260, 'indigo', 0.5 + side * 0.2)),
  },
  desert: {
    sky: ['#e9b877', '#f3d7a1', '#f8e8c4'], ranges: ['#d9b183'], haze: '#f3ddb0', ground: ['#ecd09a', '#d6b273', '#b88d54'],
    floor: (width, depth) => line(Array.from({ length: 22 }, (_, i) => `M${((i * 0.37) % 1) * width - 90} ${(depth * (i + 1)) / 22}q60 -16 120 0t120 0`).join(''), sandal.light, 3, { opacity: 0.5 }),
    air: gold.light, evening: 'blaze', lamps: [[0, -20, 110]], foes: { tone: 'ink', wears: 'scarf' },
    skyline: () =>
      both((side) => heap(side * 400, 0, 820, 270 + side * 40, '#d9a55c', '#a8733c')) +
      masonry(0, 10, { width: 380, height: 170, arch: true, colour: '#c99a5c' }) +
      both((side) => masonry(side * 260, 18, { width: 130, height: 250 + side * 40, batter: 16, colour: '#c99a5c' }) + heap(side * 390, 50, 480, 90, '#ecd09a', '#c99a5c')) + tree('maple', -470, 90, 220, 'poplar'),
  },
  road: {
    ...golden, ground: ['#d9c98c', '#bdb06c', '#8f8a50'], air: '#dd7a3a', evening: 'dusk', lamps: [[-300, -40, 130], [20, -20, 80]], foes: { tone: 'indigo' },
    skyline: () =>
      house(-300, 10, 1.4, 'ink', 2) + house(20, -6, 1, 'ink') + masonry(330, 10, { width: 130, height: 230, batter: 18, arch: true }) +
      palisade(120, 24, 140, 56) + wineFlag(-190, -170, 190, '驿') + trees(['maple', -500, 84, 320], ['maple', 480, 90, 340]),
  },
  palace: {
    ...golden, ground: ['#e6dcc4', '#d3c6a8', '#b0a280'], evening: 'blaze', lamps: row(5, 150, -100, 110), foes: { tone: 'silver' },
    floor: (width, depth) =>
      paved('#e3dac4')(width, depth) + box(width / 2 - 170, 0, 340, depth, 0, linear([cinnabar.mid, cinnabar.dark])) + line(`M${width / 2 - 152} 0V${depth}m304 0V0`, gold.mid, 6),
    skyline: () =>
      facade(0, 0, { width: 900, walls: 210, bays: 7, rise: 170, tiles: 'gold', open: 1, lanterns: true }) +
      balustrade(-620, 50, 440) + balustrade(180, 50, 440) + both((side) => bronzeCrane(side * 400, 110, 200, -side)),
  },
};

/** Where soldiers meet. The reserves of both sides wait behind the ground that they fight on. */
function field(seed: Land): string {
  const { skyline, foes, ...land } = grounds[seed];
  const reserve = { files: ['spear', 'spear', 'spear', 'bow', 'bow', 'bow'], rows: 2 } as const;
  return warfield(966, 1100, {
    ...land,
    seed,
    horizon: 0.37,
    enemy: () => group('scale(.8 .8)', skyline()),
    armies: () =>
      company(250, 462, 0.52, -1, { ...reserve, tone: 'cinnabar' }) + company(716, 462, 0.52, 1, { ...reserve, ...foes }),
  });
}

/** Where the boss stands between his men, and the hero between the player's. */
function arena(seed: Land): string {
  const { skyline, foes, evening, ranges, haze, ground, ...land } = grounds[seed];
  const { sky, shade, sun } = evenings[evening];
  return warfield(1080, 1920, {
    ...land,
    seed,
    sky,
    sun,
    ranges: ranges.map((colour) => mix(colour, shade, 0.6)),
    haze: mix(haze, sky[3], 0.7),
    ground,
    horizon: 0.29,
    hour: shade,
    enemy: skyline,
    armies: () =>
      both((side) =>
        company(540 + side * 250, 1110, 0.9, side, { ...foes, files: ['blade', 'spear', 'spear', 'bow', 'bow'], rows: 3 }),
      ) +
      both((side) =>
        company(540 + side * 265, 1580, 1.25, side, { tone: 'cinnabar', files: ['blade', 'spear', 'spear', 'bow'], rows: 4 }),
      ),
  });
}

export const fightGrounds = folders({
  'def/assets/world/level': Object.fromEntries(
    lands.flatMap((land, i): [string, Row][] => [
      [`bg_fight_level_${i}.png`, [966, 1100, () => field(land)]],
      [`bg_boss_${i}.jpg`, [1080, 1920, () => arena(land)]],
    ]),
  ),
});
