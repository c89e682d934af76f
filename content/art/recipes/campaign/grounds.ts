/*
 * Paints the land behind the fights: for every land a field by day, the same field by night, an
 * arena for the boss and a strip of roofs. One table holds the colours of each land and a function
 * that draws what stands on its horizon. Three functions turn an entry into a scene by spreading
 * it and then overriding colours, horizon and scale, so a change to an entry shows by day, by
 * night and in the arena. The helpers before the table build pieces that several lands share, in
 * units measured from the middle of the horizon.
 */
import { type Land, lands } from '../../../config/lands.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { lighten, mix, ramps, type RampName } from '../../kit/palette.ts';
import { banner, palisade, pavilion, tent } from '../../kit/scene/camp.ts';
import { boat, bridge } from '../../kit/scene/chart.ts';
import { lampPost } from '../../kit/scene/court.ts';
import { facade } from '../../kit/scene/facade.ts';
import { bloomingTree } from '../../kit/scene/garden.ts';
import { hall } from '../../kit/scene/hall.ts';
import { type Lamp, nightfall } from '../../kit/scene/light.ts';
import { cloud, rock, tree, type Tree, water } from '../../kit/scene/land.ts';
import { junk, longWall, masonry } from '../../kit/scene/masonry.ts';
import { balustrade, bronzeCrane } from '../../kit/scene/stairs.ts';
import { courtDrum, sack } from '../../kit/scene/stores.ts';
import { stall, wineFlag } from '../../kit/scene/street.ts';
import { flame, roofs, smoke, warfield, type Warfield } from '../../kit/scene/war.ts';
import { adit, cliff, gallery, heap, reeds } from '../../kit/scene/wilds.ts';
import { box, group, line, linear, move, n, path } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, sandal, paper, silver } = ramps;

/**
 * A part of the world as its fights see it. Soldiers meet there by day, and the boss comes out when the sun is low. What stands on the
 * horizon reaches 900 to either side and is little more than 250 high.
 */
interface Ground extends Omit<Warfield, 'seed' | 'horizon' | 'scale' | 'flags' | 'evening'> {
  /**
   * Picks the light of the boss's arena only. The field by night takes its sky from the night
   * entry, whatever is set here.
   */
  hour: keyof typeof evenings;
  /** What shines in the evening. */
  lamps: readonly Lamp[];
  /** Colour of the flags of whoever holds the land. */
  foes: RampName;
}

/**
 * Every sky needs four colours, because the arena blends the haze with the fourth. The const
 * assertion keeps each sky a tuple, so that sky[3] is known to be there. By day the skies have
 * three colours and are not read this way.
 */
const evenings = {
  blaze: { sky: ['#2c1723', '#7a2f2c', '#d8743f', '#f3c27a'], shade: '#7a2f2c', sun: '#ffd79a' },
  dusk: { sky: ['#241a38', '#5f3764', '#c9707a', '#f3c79a'], shade: '#5f3764', sun: '#ffe6c0' },
  night: { sky: ['#101d33', '#284768', '#5f7f9f', '#b9c4c0'], shade: '#2b4d86', sun: '#fff3d0' },
  storm: { sky: ['#15211f', '#2f4f4a', '#6f8f7c', '#d6cf9a'], shade: '#1c4740', sun: '#f3efc8' },
} as const;

/**
 * Shared by day colours that a land spreads first, so that a key it names afterwards wins. They
 * hold no ground, which each land has to give itself.
 */
const clear = { sky: ['#9cc9d6', '#cfe4da', '#eceacd'], ranges: ['#8fb3b8', '#6d9a92'], haze: '#e3e6cd' };
const golden = { sky: ['#e8a878', '#f2cf9c', '#f6e4bd'], ranges: ['#b99a9a', '#8d8f86'], haze: '#f1dcae' };
const grass = ['#cfd196', '#aebd74', '#86a05a'];
const stone = ['#d9cba8', '#c4b48f', '#a39270'];

/** Lamps side by side about the middle. */
const row = (count: number, apart: number, y: number, reach: number) =>
  Array.from({ length: count }, (_, i): Lamp => [(i - (count - 1) / 2) * apart, y, reach]);
/**
 * Calls draw with -1 for the left and then 1 for the right. Multiplying x by side mirrors a place,
 * and anything left without side, such as a height, is the same on both. Where the halves overlap,
 * the right one lies on top.
 */
const both = (draw: (side: number) => string) => draw(-1) + draw(1);
const trees = (...all: readonly (readonly [Tree, x: number, size: number])[]) =>
  all.map(([kind, x, size]) => tree(kind, x, 10, size, x)).join('');
/** Houses of a street turn towards its middle; one that stands alone looks at whoever comes. */
const house = (x: number, size: number, tiles: RampName, storeys = 1, yaw = 0) =>
  hall(x, 0, size, { width: 160, depth: 90, yaw, bays: 3, storeys, tiles, paint: 'sandal', base: 8, steps: false });
/**
 * The shore is a curve, and the box given along with it must enclose it. With tall at 70 the box
 * runs from -70 to 30, just past the lowest point of the shore at about 26.
 */
const waters = (tall: number) => water(`M-920 ${-tall}H920V16Q460 34 0 20T-920 22Z`, [-920, -tall, 1840, tall + 30], 3, 0);

/** The wall of a town that won't give in, with a tower over its gate and others along it. */
const wall = (tiles: RampName, colour = paper.deep) =>
  both(
    (side) =>
      masonry(side * 660, 2, { width: 900, height: 96, colour }) +
      hall(side * 470, -92, 0.66, { width: 120, depth: 60, walls: 46, storeys: 2, bays: 3, tiles, base: 4, steps: false }),
  ) +
  masonry(0, 8, { width: 400, height: 128, arch: true, colour }) +
  hall(0, -116, 0.86, { width: 250, depth: 60, walls: 46, storeys: 2, bays: 5, tiles, base: 6, steps: false });

/** Bolts of silk that dry in the wind. */
const silks = (x: number, ...tones: readonly RampName[]) =>
  move(
    x,
    8,
    group(
      'scale(.72)',
      line(`M0 0v-250m0 14h${tones.length * 52 + 16}m0 -14v250`, sandal.dark, 9),
      ...tones.map((tone, i) => {
        // Bolts start at 12 and follow every 52. With four tones the last one ends at 212, inside
        // the bar of 224, which grows with the number of tones.
        const { light, mid, dark } = ramps[tone];
        // Even bolts hang 170 down and odd ones 196. The way back up repeats the same length with
        // a minus, so both have to change together or the top edge would slant.
        return path(
          `M${12 + i * 52} -242h44q-8 90 10 ${170 + (i % 2) * 26}h-44q-18 -90 -10 ${-170 - (i % 2) * 26}Z`,
          linear([light, mid], 70),
          { stroke: dark, 'stroke-width': 2 },
        );
      }),
    ),
  );

/** Shallow basins in which the sea dries, as flat as all that lies: far ones are a mere line. */
function saltPans(width: number, depth: number): string {
  // The basins step through these two at a time, so the farthest row goes 0, 2, 4, 1, 3. Five and
  // two share no factor, hence all five colours appear before one returns and neighbours differ.
  const waters = ['#9cc6c6', '#bcd9d4', '#e9d3cb', '#d3e4dc', '#f3ece0'];
  // Where each row begins, as a share of the depth. The gaps widen towards the viewer, which makes
  // the pans lie flat.
  return [0.014, 0.036, 0.064, 0.1]
    .map((share, row, all) => {
      // A basin fills 0.84 of the gap to the next row and leaves the rest as a dam; the last row
      // measures against 0.146. At a depth of 1000 the first row starts at 14 and is about 18
      // tall, the last starts at 100 and is about 39.
      const [y, tall] = [share * depth, ((all[row + 1] ?? 0.146) - share) * depth * 0.84];
      // Basins widen from 0.13 of the picture in the farthest row to 0.235 in the nearest.
      const wide = width * (0.13 + row * 0.035);
      // Two more than fit, starting one basin to the left, because rows are shifted by 37 each and
      // the sides slant. At a width of 966 the first row needs 8 and gets 10. Each is 9 narrower
      // than its step, which leaves the path between them.
      return Array.from({ length: Math.ceil(width / wide) + 2 }, (_, i) =>
        path(
          `M${n((i - 1) * wide + row * 37)} ${n(y)}h${n(wide - 9)}l${n(-tall * 1.4)} ${n(tall)}h${n(9 - wide)}Z`,
          linear([waters[(i * 2 + row) % 5]!, lighten(waters[(i * 2 + row) % 5]!, 0.5)]),
          { stroke: '#fffdf6', 'stroke-width': 2 + row * 1.3 },
        ),
      ).join('');
    })
    .join('');
}

// prettier-ignore
const grounds: Readonly<Record<Land, Ground>> = {
  hills: {
    ...clear, ground: grass, grows: '#5b7340', strewn: '#fff0b8', hour: 'blaze', lamps: [[0, -60, 120]], foes: 'moss',
    // The two palisades end at -80 and 80, and the gate posts at 92, being 50 wide, cover those
    // ends. The posts therefore have to come after them.
    enemy: () =>
      both((side) => cliff(side * 700, 6, 440, side, '#8a9a86') + cliff(side * 560, 6, 300, side, '#94a48f') + pavilion(side * 270, -8, 130, 'sandal')) +
      hall(0, -10, 0.98, { width: 170, depth: 90, bays: 3, storeys: 2, tiles: 'sandal', paint: 'sandal', base: 10, steps: false }) +
      palisade(-640, 12, 560, 70) + palisade(80, 12, 560, 70) +
      both((side) => masonry(side * 92, 14, { width: 50, height: 130, batter: 4, colour: sandal.mid }) + banner(side * 170, 10, 190, 'moss', 0.5 + side * 0.2)) +
      trees(['pine', -450, 210], ['maple', -720, 200], ['pine', -820, 260], ['maple', 430, 180], ['pine', 700, 250], ['maple', 830, 190]),
  },
  town: {
    ...clear, ground: stone, paved: '#cfc3a4', hour: 'night', lamps: row(5, 100, -75, 80), foes: 'indigo',
    // The yaw of -side * 22 turns the left houses by 22 and the right ones by -22, so both face
    // the street. The five lamps stand from -200 to 200 and stay within the front, which is 560
    // wide.
    enemy: () =>
      both((side) => house(side * 800, 1, 'ink', 2, -side * 22) + tree('willow', side * 650, 4, 230, side) + house(side * 480, 1.1, 'ink', 2, -side * 22)) +
      facade(0, 8, { width: 560, walls: 120, bays: 5, rise: 90, tiles: 'indigo', open: 1, lanterns: true }) +
      courtDrum(-360, 14, 110) + stall(370, 14, 150, 'cinnabar'),
  },
  saltPans: {
    sky: ['#a9c3c6', '#d3dccb', '#ece7cb'], ranges: ['#b3c4b8'], haze: '#e7e5c8', ground: ['#f4f1e4', '#e9e6d6', '#cfd0bd'], floor: saltPans,
    strewn: '#ffffff', hour: 'dusk', lamps: [[130, -20, 90]], foes: 'paper',
    // Each triple is x, width and height of a heap of salt. Neighbours overlap, as the first two
    // do, so their order decides which one lies in front. The reeds come last, as the nearest
    // things.
    enemy: () =>
      waters(46) + boat(-70, -6, 130) + boat(330, -20, 80) + house(130, 0.9, 'moss') +
      ([[-460, 340, 210], [-300, 240, 130], [-800, 380, 250], [-640, 200, 110], [420, 260, 150], [570, 330, 220], [800, 340, 170]] as const).map(([x, wide, tall]) => heap(x, 12, wide, tall, '#f6f4ea', '#b8c6cc')).join('') +
      both((side) => reeds(side * 250, 14, 90) + reeds(side * 700, 16, 120)),
  },
  canal: {
    ...golden, ground: ['#e3d49c', '#cdbb7e', '#a89a62'], grows: '#7d7540', strewn: '#fff0b8', hour: 'dusk', lamps: row(2, 670, -40, 120), foes: 'indigo',
    // The lamps fall at -335 and 335, close to the two large junks. The third junk is smaller and
    // sits higher, which sets it farther off.
    enemy: () =>
      waters(70) + bridge(0, -44, 340) + junk(-300, -6, 250) + junk(310, 0, 270) + junk(640, -30, 150) + house(-700, 1, 'ink', 2, 20) + house(860, 1, 'ink', 1, -20) +
      trees(['willow', -500, 250], ['willow', 520, 230], ['willow', -860, 270]) + sack(-400, 16, 46) + sack(-360, 18, 42) + reeds(430, 14, 80),
  },
  silkCity: {
    sky: ['#bcd8e0', '#f0e4d8', '#f7ecd0'], ranges: ['#b9c4c8', '#a3b5ae'], haze: '#f3e6d6', ground: stone, paved: '#dccdb4',
    air: ramps.rose.light, hour: 'dusk', lamps: [...row(3, 110, -70, 80), ...row(2, 620, -70, 110)], foes: 'indigo',
    // The outer lamps at 310 to either side belong to the inner houses there. The silks grow
    // rightwards from their x: at a scale of .72 four bolts span about 161, so the first rack runs
    // from -600 to about -439.
    enemy: () =>
      both((side) => house(side * 830, 1, 'jade', 2, -side * 22) + house(side * 310, 1.05, 'jade', 3, -side * 22)) +
      facade(0, 4, { width: 360, walls: 116, bays: 3, rise: 84, tiles: 'jade', open: 1, lanterns: true }) +
      silks(-600, 'rose', 'gold', 'jade', 'plum') + silks(430, 'indigo', 'cinnabar', 'paper', 'rose') +
      both((side) => bloomingTree(side * 700, 14, 250, `silk ${side}`)),
  },
  mines: {
    sky: ['#8f9a8c', '#c9bfa0', '#e8cfa0'], ranges: ['#8a9a86', '#6d7f6c'], haze: '#d9c49c', ground: ['#d0a571', '#b58556', '#8a603d'],
    air: '#ffb45a', grows: '#6b4a30', strewn: '#8a6a4c', hour: 'blaze', lamps: [...row(2, 760, -20, 130), [-60, -20, 100]], foes: 'ink',
    // Smoke is drawn first and starts at -130, lower than the top of the masonry at -144, so it
    // seems to rise out of it. The lamps match what glows: -380 and 380 the nearer adits, -60 the
    // flame. Cliffs go from the outer and tallest to the inner and lowest, or the tall ones would
    // hide the others.
    enemy: () =>
      smoke(-60, -130, 230) + smoke(250, -60, 160) +
      both((side) => cliff(side * 640, 8, 500, side, '#9a6c4c') + cliff(side * 400, 8, 380, side, '#a87a58') + cliff(side * 250, 10, 230, side, '#b0825e') + adit(side * 380, 14, 120) + adit(side * 690, 14, 100)) +
      masonry(-60, 6, { width: 120, height: 150, batter: 24, arch: true, crenels: false, colour: sandal.light }) + flame(-60, 4, 46) +
      house(110, 0.85, 'sandal') + both((side) => heap(side * 520, 18, 170, 66, ramps.jade.mid, ramps.jade.dark) + heap(side * 240, 16, 130, 44, '#b98a5c', '#7d5436')),
  },
  coast: {
    sky: ['#7fb2c9', '#b9d9dc', '#e9eddb'], ranges: ['#93b8c2'], haze: '#e6ecd9', ground: ['#f4e7bd', '#e8d3a0', '#cdb27e'],
    grows: '#a08a52', strewn: '#fffaf0', hour: 'night', lamps: [[-340, -40, 120]], foes: 'indigo',
    // The pale line is the surf and follows the lower edge of the water, so a new shore has to be
    // drawn in both paths. The pine has y -230 because it grows on the cliff at 740, and it must
    // come after that cliff.
    enemy: () =>
      cloud(-460, -240, 240) + cloud(230, -260, 200) +
      water('M-920 -100H920V18Q460 40 0 22T-920 26Z', [-920, -100, 1840, 130], 5, 0) + line('M-920 26Q-460 14 0 24T920 20', '#fffaf0', 8) +
      junk(-90, -80, 100) + junk(130, -70, 130) + junk(-360, -14, 300) + junk(330, -6, 220) + junk(-740, -50, 140) +
      cliff(740, 14, 420, 1, '#7f8a88') + cliff(600, 16, 240, 1, '#8a9490') + rock(560, 18, 60, 'coast') + rock(-560, 16, 46, 'coast b') + tree('pine', 740, -230, 120, 'coast'),
  },
  gorge: {
    sky: ['#a9c3c6', '#d8dfcf', '#f0e6cf'], ranges: ['#8fa8a8', '#5f8580'], haze: '#e3e6d6', ground: ['#c2cf96', '#9fb56c', '#738f55'],
    air: ramps.rose.light, grows: '#4f6a3c', strewn: '#fbd3c6', hour: 'storm', lamps: [[0, -130, 90]], foes: 'moss',
    // The wall comes first so that the cliffs cover its wings and leave the gate between them. The
    // galleries hang on the cliffs and so follow them.
    enemy: () =>
      group('scale(.86)', wall('ink')) +
      both((side) => cliff(side * 640, 10, 560, side, '#728a80') + cliff(side * 440, 10, 460, side, '#7f948c') + cliff(side * 300, 12, 300, side, '#8ba097')) + gallery(-580, -110, 252) + gallery(336, -170, 252) +
      both((side) => bloomingTree(side * 380, 14, 170, `peach ${side}`) + bloomingTree(side * 760, 14, 210, `peach b${side}`)),
  },
  capital: {
    ...golden, ground: stone, paved: '#c9bfa8', hour: 'dusk', lamps: [...row(2, 560, -70, 100), [0, -160, 110]], foes: 'ink',
    // The lamp posts at 280 to either side stand where row(2, 560, …) puts their light; moving one
    // means moving the other.
    enemy: () => wall('gold', cinnabar.dark) + both((side) => lampPost(side * 280, 12, 130) + tree('pine', side * 620, 10, 200, side) + tree('pine', side * 840, 10, 230, side * 2)),
  },
  pass: {
    sky: ['#8fa9bd', '#c2d2d9', '#e9ece6'], ranges: ['#c4d2da', '#9db3c0'], haze: '#edf0ec', ground: ['#fbfbf6', '#e9eeec', '#c6d4da'],
    air: '#ffffff', strewn: '#ffffff', hour: 'night', lamps: [[0, -160, 120]], foes: 'silver',
    // The long wall climbs to -290 at 560 to either side, just under the top of the snow hill 300
    // high behind it, and then falls away. The low heaps come after the town's wall to bank snow
    // against its foot.
    enemy: () =>
      both((side) => heap(side * 560, 0, 640, 300, '#eef2ee', '#9db3c0') + longWall([[side * 200, -90], [side * 380, -190], [side * 560, -290], [side * 760, -170], [side * 920, -150]], 34)) +
      wall('silver', silver.dark) +
      both((side) => heap(side * 380, 20, 420, 44, '#fbfbf6', '#c2d2d9') + tree('pine', side * 540, 12, 210, side) + tree('pine', side * 820, 12, 240, side * 2)),
  },
  steppe: {
    sky: ['#6fa9cf', '#b5d6e0', '#ecefd6'], ranges: ['#a9c4b0'], haze: '#e3ead0', ground: ['#d6dc98', '#b3c670', '#88a756'],
    grows: '#5f7d3a', strewn: '#f6c06a', hour: 'night', lamps: [[0, -20, 130], ...row(2, 680, 0, 90)], foes: 'sandal',
    // The low hills lie behind the tents, and the small tents come before the large. The lamps at
    // 0, -340 and 340 belong to the golden tent and the two large ones beside it.
    enemy: () =>
      cloud(-500, -250, 260) + cloud(260, -270, 230) +
      both((side) => heap(side * 480, 4, 1000, 110, '#b9c97c', '#93ad62') + tent(side * 190, -12, 96) + tent(side * 520, -26, 110) + tent(side * 700, -4, 130)) +
      tent(0, 10, 230, 'gold') + both((side) => tent(side * 340, 12, 170) + banner(side * 450, 14, 230, 'indigo', 0.5 + side * 0.2) + tent(side * 860, 12, 170)),
  },
  desert: {
    sky: ['#e9b877', '#f3d7a1', '#f8e8c4'], ranges: ['#d9b183'], haze: '#f3ddb0', ground: ['#f2d9a6', '#e0be82', '#c69c62'],
    air: gold.light, strewn: '#b98a58', hour: 'blaze', lamps: [[0, -20, 110]], foes: 'ink',
    // Here side also changes heights, so that the halves differ: the dunes are 110 and 150 high,
    // the towers 176 and 224.
    enemy: () =>
      both((side) => heap(side * 500, 4, 1100, 130 + side * 20, '#e0b06a', '#b98650')) +
      masonry(0, 8, { width: 380, height: 130, arch: true, colour: '#c99a5c' }) +
      both((side) => masonry(side * 250, 12, { width: 120, height: 200 + side * 24, batter: 16, colour: '#c99a5c' }) + heap(side * 440, 16, 460, 64, '#f2d9a6', '#cfa268')) +
      trees(['maple', -470, 160], ['maple', 760, 170]),
  },
  road: {
    ...golden, ground: ['#e0d197', '#c9bd7a', '#a09a5a'], air: '#dd7a3a', grows: '#75703a', strewn: '#dd7a3a', hour: 'dusk', lamps: [[-250, -40, 130], [60, -20, 80]], foes: 'indigo',
    // The lamps at -250 and 60 are those of the two houses at the same x, and have to move with
    // them.
    enemy: () =>
      house(-250, 1.15, 'ink', 2) + house(60, 0.95, 'ink') + masonry(330, 8, { width: 110, height: 190, batter: 16, arch: true }) +
      palisade(150, 14, 140, 50) + palisade(-620, 14, 230, 50) + wineFlag(-140, -120, 150, '驿') + house(720, 1, 'ink', 1, -22) +
      trees(['maple', -430, 220], ['maple', -700, 240], ['maple', -860, 200], ['maple', 480, 220], ['maple', 880, 240]),
  },
  palace: {
    ...golden, ground: ['#e6dcc4', '#d3c6a8', '#b0a280'], hour: 'blaze', lamps: row(5, 150, -80, 100), foes: 'silver',
    paved: '#e3dac4',
    // Here x counts from the left edge and not from the middle, hence width / 2. At a width of 966
    // the carpet runs from 363 to 603. The gold line goes down one side, jumps 212 across and
    // comes back up the other.
    floor: (width, depth) =>
      box(width / 2 - 120, 0, 240, depth, 0, linear([cinnabar.mid, cinnabar.dark])) + line(`M${width / 2 - 106} 0V${depth}m212 0V0`, gold.mid, 5),
    // The balustrades run from -900 to -140 and from 140 to 900, which keeps the way to the front
    // open. The cranes are given -side, so that they mirror each other.
    enemy: () =>
      both((side) => house(side * 740, 1.2, 'gold', 2, -side * 16)) +
      facade(0, 0, { width: 900, walls: 136, bays: 7, rise: 104, tiles: 'gold', open: 1, lanterns: true }) +
      balustrade(-900, 18, 760, 46) + balustrade(140, 18, 760, 46) + both((side) => bronzeCrane(side * 380, 22, 110, -side)),
  },
};

const [fieldWidth, fieldHeight] = [966, 1100];
/** Where soldiers meet, the land lies far behind their last row. */
const far = { horizon: 345, scale: 0.56 };
/**
 * The horizon and scale come after the land so that they win. The seed is the land's name, the
 * same as by night.
 */
const field = (seed: Land): string => warfield(fieldWidth, fieldHeight, { ...grounds[seed], ...far, seed });

/** After dark the land lies in moonlight, and only what shines in it keeps its colours. */
function fieldByNight(seed: Land): string {
  // Takes out the colours that moonlight changes, and the lamps, which are lit separately. The
  // rest, such as the floor and what stands on the horizon, goes on unchanged.
  const { ranges, haze, ground, paved, lamps, ...land } = grounds[seed];
  const pale = (colour: string) => mix(colour, indigo.light, 0.5);
  // Not every land is paved, so a missing colour stays undefined and never reaches pale.
  const moonlit = { ranges: ranges.map(pale), haze: pale(haze), ground: ground.map(pale), paved: paved && pale(paved) };
  const { horizon, scale } = far;
  // Nightfall goes over the finished land, so the lamps must be turned into places in the picture.
  // A lamp of the town at -200, -75 comes to x 483 - 112 = 371 and y 345 - 42 = 303, and its reach
  // of 80 to 52. A lamp moved in the table thus moves here as well.
  return (
    warfield(fieldWidth, fieldHeight, { ...land, ...far, ...moonlit, sky: evenings.night.sky, seed }) +
    nightfall(
      fieldWidth,
      fieldHeight,
      '#3a5a94',
      lamps.map(([x, y, reach]) => [fieldWidth / 2 + x * scale, horizon + y * scale, reach * 0.65]),
      0.72,
    )
  );
}

/** Where the boss awaits the hero. */
function arena(seed: Land): Warfield {
  const land = grounds[seed];
  // Separates the sky, which is a field of the scene itself, from the shade and sun, which go into
  // its evening.
  const { sky, ...light } = evenings[land.hour];
  // The overrides have to follow the spread land, or its daytime colours would stay. The lamps go
  // in as they are, in the land's own units, unlike by night. The land's own flag colour comes
  // first, before cinnabar.
  return {
    ...land,
    seed,
    sky,
    ranges: land.ranges.map((colour) => mix(colour, light.shade, 0.6)),
    haze: mix(land.haze, sky[3], 0.7),
    horizon: 640,
    scale: 0.72,
    evening: { ...light, lamps: land.lamps },
    flags: [land.foes, 'cinnabar'],
  };
}

/**
 * The number in a name is the land's place in lands, counted from 0, so reordering that list gives
 * the pictures to other levels. The boss's background and its roofs both come from arena with the
 * same land and the full 1080 by 1920, though the roofs are only 720 high; they have to change
 * together to stay aligned.
 */
export const fightGrounds = folders({
  'def/assets/world/level': Object.fromEntries(
    lands.flatMap((land, i): [string, Row][] => [
      [`bg_fight_level_${i}.png`, [fieldWidth, fieldHeight, () => field(land)]],
      [`bg_fight_level_${i}_night.png`, [fieldWidth, fieldHeight, () => fieldByNight(land)]],
      [`bg_boss_${i}.jpg`, [1080, 1920, () => warfield(1080, 1920, arena(land))]],
      [`bg_boss_roofs_${i}.png`, [1080, 720, () => roofs(1080, 1920, arena(land))]],
    ]),
  ),
});
