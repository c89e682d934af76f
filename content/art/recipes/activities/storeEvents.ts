/*
 * Produces the artwork of the store events, with landscapes, covers, titles and buttons, as rows
 * for folders(). Tables keyed by event number hold what differs: countries for the land, targets
 * for the thing in the middle, standing for its place on the cover and grounds for special fight
 * scenes. The numbers come from countries, and the per-event files are generated from them.
 * country() paints from the sky forward to the vignette, and callers append what stands in front.
 * Scenes and icons are built on import, the pictures only when their row is drawn.
 */
import { proclamation } from '../../kit/items/goodsOrders.ts';
import { store } from '../../../config/activity.ts';
import { skin } from '../../kit/buttons.ts';
import { rays } from '../../kit/effects.ts';
import { figure } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { oneIngot } from '../../kit/items/goods.ts';
import { chest, basketOf } from '../../kit/items/goodsBoxes.ts';
import { gilded } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { band, pageBody, pageTop, plate, rule, slab, speechBand } from '../../kit/panels.ts';
import { palisade } from '../../kit/scene/camp.ts';
import { field } from '../../kit/scene/chart.ts';
import { road } from '../../kit/scene/ground.ts';
import { plain } from '../../kit/scene/plain.ts';
import { hall } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, petals, rock, sky, tree, type Tree } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { haystack, riceSheaf } from '../../kit/scene/rice.ts';
import { sack } from '../../kit/scene/stores.ts';
import { flame, smoke } from '../../kit/scene/war.ts';
import { box, dot, fade, group, line, linear, move, path, radial, silhouette } from '../../kit/svg.ts';
import { bossLooks } from '../people/campaignLooks.ts';
import { banditCamp, weaponRack } from './bandits.ts';
import { bunting, fair, toolRack } from './fair.ts';
import { cutField, halfCutField, onlookers, riceKinds, riceStrip, scarecrow, stripSize } from './harvest.ts';
import { hidingPlaces } from './recruit.ts';
import { treasurePit } from './treasure.ts';

const { gold, ink, sandal } = ramps;
const [width, height] = [1080, 1920];

/**
 * The palette and props that country() needs; positions are fixed there and follow the horizon.
 */
interface Country {
  sky: readonly string[];
  /**
   * Far range first, near range second. With the horizon at 640 the far one stands at 580 and is
   * 320 tall, the near one stands at 660 and is about 205 tall; the plain begins at 640 and is
   * painted later, so it covers the near one's foot.
   */
  ranges: readonly [string, string];
  /**
   * Used in both ranges and again as a band of mist across the horizon, which softens the seam
   * between land and sky.
   */
  haze: string;
  /**
   * Needs at least two colours: the second, darkened with ink, becomes the growth on the plain and
   * beside the road.
   */
  ground: readonly string[];
  /**
   * Left, then right. The left one stands 330 below the horizon, the right one only 92, and so
   * farther away.
   */
  trees: readonly [Tree, Tree];
  /** What stands between the trees, drawn from the middle of the horizon. */
  scene: string;
}

/** Open country with a village life of its own; the middle stays free for what everybody has come for. */
const country = ({ sky: colours, ranges, haze, ground, trees: [left, right], scene }: Country, seed: string, horizon: number) =>
  sky(width, horizon + 40, colours) +
  move(
    -20,
    horizon - 60,
    mountains({
      seed: `${seed} far`,
      width: width + 40,
      height: horizon * 0.5,
      colour: ranges[0],
      mist: haze,
      peaks: 6,
      texture: 0.2,
    }),
  ) +
  move(
    -20,
    horizon + 20,
    mountains({
      seed: `${seed} near`,
      width: width + 40,
      height: horizon * 0.32,
      colour: ranges[1],
      mist: haze,
      peaks: 5,
      texture: 0.24,
    }),
  ) +
  cloud(90, horizon * 0.3, 300, '#ffffff', 0.8) +
  cloud(700, horizon * 0.2, 260, '#ffffff', 0.7) +
  move(0, horizon, plain(width, height - horizon, { seed, colours: ground, grows: mix(ground[1]!, ink.deep, 0.4) })) +
  mist(540, horizon, 1500, 110, haze, 0.9) +
  move(540, horizon, scene) +
  road({
    way: [
      [1140, horizon + 232],
      [880, horizon + 240],
      [620, horizon + 290],
      [480, horizon + 430],
      [500, horizon + 660],
      [600, horizon + 900],
      [540, height + 60],
    ],
    width: 230,
    earth: '#dcc48c',
    grows: mix(ground[1]!, ink.deep, 0.35),
    seed,
  }) +
  tree(left, 70, horizon + 330, 470, seed) +
  tree(right, 1010, horizon + 92, 450, `${seed} b`) +
  rock(960, horizon + 620, 150, seed) +
  petals(width, height, 10, seed) +
  vignette(width, height);

/**
 * Coordinates count from the middle of the horizon, as country() moves the whole scene to (540,
 * horizon): -330 becomes 210 in the picture.
 */
const cottage = (x: number, y: number, size: number) =>
  hall(x, y, size, { width: 150, depth: 104, bays: 3, tiles: 'sandal', paint: 'sandal', base: 8, steps: false });

/** So far away that the air lies over it, on a hill of its own. */
const farPagoda = (x: number, y: number, size: number) => {
  // Kept in a variable because it is painted twice: once as it is, once as a pale silhouette on
  // top. Both must be the same drawing for the tint to fit. The tint and the mist at its foot
  // repeat the haze of country 7, so those colours belong together.
  const pagoda = hall(0, 0, size, {
    width: 104,
    depth: 104,
    storeys: 3,
    pointed: true,
    bays: 3,
    yaw: 24,
    tiles: 'ink',
    roofRise: 46,
  });
  return move(
    x,
    y,
    path('M-230 62C-150 50 -110 8 -50 0Q0 -10 60 2C120 14 160 52 240 62Z', linear(['#c9a674', '#ead09c'])),
    pagoda,
    fade(0.42, silhouette('#f3ddb0', pagoda)),
    mist(0, 44, 620, 70, '#f3ddb0', 0.9),
  );
};

/**
 * A new number here creates new files by itself, so it also needs an entry in targets, standing
 * and the store config; without one, drawing that event fails. Only grounds may lack it.
 */
const countries: Readonly<Record<number, Country>> = {
  2: {
    sky: ['#9cc9d6', '#cfe4da', '#f3ecd0'],
    ranges: ['#a3c0c6', '#7fa8a0'],
    haze: '#e8e8cc',
    ground: ['#c9cc8c', '#a2b56d', '#6b8450'],
    trees: ['willow', 'plum'],
    scene: cottage(-330, 20, 0.9) + cottage(-140, 6, 0.8) + haystack(130, 22, 74),
  },
  5: {
    sky: ['#4a5a78', '#b08a86', '#f0bf8a'],
    ranges: ['#8f7f8a', '#5f6a72'],
    haze: '#e0b494',
    ground: ['#a8a274', '#7a7a52', '#454a34'],
    trees: ['pine', 'pine'],
    scene:
      smoke(-260, 0, 340) +
      palisade(-420, 20, 300, 76) +
      palisade(120, 20, 300, 76) +
      hall(-20, 30, 1, { width: 190, depth: 100, bays: 3, tiles: 'sandal', paint: 'sandal', base: 10, steps: false }),
  },
  7: {
    sky: ['#e9b877', '#f3d7a1', '#f8e8c4'],
    ranges: ['#cfa87a', '#b08a5c'],
    haze: '#f3ddb0',
    ground: ['#dcc088', '#b99560', '#7d5f3c'],
    trees: ['maple', 'pine'],
    scene: farPagoda(-26, -22, 0.46) + rock(250, 6, 62, 'ruin') + rock(316, 12, 40, 'ruin b'),
  },
  9: {
    sky: ['#8fc0d6', '#cfe4d6', '#f6ecc4'],
    ranges: ['#a9c6bc', '#86ab8c'],
    haze: '#f0e8be',
    ground: ['#e6cd7c', '#cfae58', '#8f7a3c'],
    trees: ['willow', 'maple'],
    scene: field(-420, 30, 1.6) + cottage(20, 10, 0.8),
  },
};

/** What everybody works on, 640 x 640, its foot near the lower edge. */
const targets: Readonly<Record<number, () => string>> = {
  2: hidingPlaces,
  // The seed stands after the spread so that it replaces any that the look brings along.
  5: () => figure({ ...bossLooks['过山虎']!, seed: 'chief' }, 320, 626, 0.68) + rock(160, 630, 84, 'chief'),
  7: treasurePit,
  // target() puts the point (320, 630) on the ground, so this foot at 616 ends slightly higher: on
  // the cover, with 1080 and a scale of 0.94, at about 1067.
  9: () => scarecrow(320, 616),
};

/**
 * Object keys are strings, while the tables and file names are used with numbers. Whole-number
 * keys come in ascending order, here 2, 5, 7, 9.
 */
const ids = Object.keys(countries).map(Number);
const entry = (icon: string, name: string, tone: RampName): Row => [190, 200, () => sideEntry(190, 200, icon, name, tone)];
/**
 * The seed depends on the event and not on the picture, so both landscapes of an event share their
 * trees and rocks while the horizon differs. Whatever middle() returns is painted over the
 * finished country, vignette included.
 */
const scenes = (name: string, horizon: number, middle: (id: number) => string = () => '') =>
  Object.fromEntries(
    ids.map((id): [string, Row] => [
      `${name}_${id}.jpg`,
      [width, height, () => country(countries[id]!, `event ${id}`, horizon) + middle(id)],
    ]),
  );

/** A target with the middle of its foot at a point. */
const target = (id: number, x: number, y: number, scale: number) =>
  group(`translate(${x} ${y}) scale(${scale}) translate(-320 -630)`, targets[id]!());

const bonfire = (x: number, y: number, size: number) => {
  // Drawn for a fire of 100 and scaled with it: at 170 the pile is about 184 wide. The two
  // strokes, 15 and 7, leave a dark edge of 4 on each side.
  const logs = 'M-54 2L42 -8M-42 -10L54 4M-24 8L26 8';
  // The flame is given its size directly and stays outside the scaled group, or it would grow
  // twice. The logs are painted over its foot.
  return (
    flame(x, y, size) +
    group(`translate(${x} ${y}) scale(${size / 100})`, line(logs, sandal.deep, 15) + line(logs, sandal.mid, 7))
  );
};

/** The chief's camp burns behind him; (0, 0) is the ground that he stands on. */
const burning = () =>
  smoke(-300, -60, 620) +
  smoke(150, -40, 480) +
  dot(
    0,
    -300,
    460,
    radial([
      [0, '#ff9a4a', 0.5],
      [1, '#ff8a3a', 0],
    ]),
  ) +
  (
    [
      [-230, -60, 170],
      [230, -60, 210],
      [370, -20, 130],
    ] as const
  )
    .map(([x, y, size]) => bonfire(x, y, size))
    .join('');

/** Where each stands in its picture, and how large: what reaches far to the right makes room for the stall. */
const standing: Readonly<Record<number, readonly [x: number, foot: number, scale: number]>> = {
  2: [540, 1130, 1.75],
  5: [480, 1130, 1.75],
  7: [476, 900, 1.32],
  9: [540, 1080, 0.94],
};

/** The picture on the cover of an event: what it is about, in flames or in rays of light. */
const boss = (id: number): Row => [
  1080,
  1500,
  () => {
    const [x, foot, scale] = standing[id]!;
    // Half of 900 is taken off both ways to centre the rays 290 scaled units above the foot. For
    // event 2 that is 1130 - 507.5 = 622.5, so they start at (90, 172.5).
    const glory = () => move(x - 450, foot - 290 * scale - 450, rays(900, 20));
    // The chief gets his burning camp and the scarecrow no backdrop; the others get rays. The
    // backdrop precedes the target so that it stays behind it.
    return (id === 5 ? move(x, foot, burning()) : id === 9 ? '' : glory()) + target(id, x, foot, scale);
  },
];

/** After the harvest: stubble, sheaves and an evening sky. */
const harvested = () =>
  country(
    {
      ...countries[9]!,
      sky: ['#5f6f9a', '#c98f8a', '#f3c48a'],
      ground: ['#d9b870', '#a8844a', '#5f4a2c'],
      haze: '#f0c49a',
      ranges: ['#a08a9a', '#7d7a80'],
    },
    'event 9',
    700,
  ) +
  [
    [330, 900, 90],
    [730, 930, 120],
    [250, 1060, 150],
  ]
    .map(([x, y, size]) => haystack(x!, y!, size!))
    .join('') +
  riceSheaf(760, 1130, 220, 'evening a') +
  riceSheaf(560, 1190, 300, 'evening b') +
  sack(390, 1200, 140) +
  sack(700, 1230, 120);

/** The grounds of events that don't take place at a fair. */
const grounds: Readonly<Record<number, () => string>> = {
  5: banditCamp,
  // Events 2 and 7 have no entry and fall back to a fair of their own seed.
  9: () => bunting(300, 60) + onlookers() + cutField(height),
};

/**
 * In the first set of scenes the half cut field precedes the target, so the scarecrow stands in
 * front of it. The rice strips take their number and size from the harvest module, so a further
 * kind there adds a file here. Only event 9 has a closing picture, whose name is written out.
 */
export const storeEvents = folders({
  'def/assets/home/storeActivities': {
    ...scenes('bg_store_activity', 640, (id) => (id === 9 ? halfCutField(height) : '') + target(id, 560, 1180, 1.05)),
    ...scenes('bg_store_activity_fight', 560, (id) => grounds[id]?.() ?? fair(`fair ${id}`)),
    ...Object.fromEntries(
      ids.map((id): [string, Row] => [
        `bg_store_activity_rack_${id}.png`,
        [330, 456, () => (id === 5 ? weaponRack(330, 456) : toolRack(330, 456))],
      ]),
    ),
    ...Object.fromEntries(
      Array.from({ length: riceKinds }, (_, i): [string, Row] => [
        `bg_store_activity_rice_${i}.png`,
        [...stripSize, () => riceStrip(i)],
      ]),
    ),
    'bg_store_activity_end_9.jpg': [width, height, harvested],
    ...Object.fromEntries(ids.map((id): [string, Row] => [`bg_store_activity_fight_boss_${id}.png`, boss(id)])),
    'bg_store_activity_fight_news.png': [1080, 70, () => box(0, 0, 1080, 70, 0, ink.deep) + rule(1080, 6)],
    'bg_store_activity_fight_rank.png': [1080, 382, () => pageBody(1080, 382, 'sandal')],
    'bg_store_activity_item_title.png': [330, 62, () => plate(330, 62, 'cinnabar')],
    'bg_store_activity_info.png': [1080, 520, () => speechBand(1080, 520)],
    'bg_store_activity_closed.png': [1080, 150, () => band(1080, 150, 'sandal', 34)],
    'bg_store_activity_rank_awards.jpg': [
      width,
      height,
      () => move(0, 177, pageBody(width, 1743, 'cinnabar')) + pageTop(width, 177),
    ],
    'bg_store_activity_union_rewards_list_item.png': [880, 220, () => slab(880, 220, 'cinnabar', 18)],
  },
  'zhs/assets/home/storeActivities': {
    ...Object.fromEntries(
      ids.map((id): [string, Row] => [
        `bg_store_activity_title_${id}.png`,
        [560, 150, () => gilded(store[id]!.name, 280, 72, 124, { spacing: 10 })],
      ]),
    ),
    'text_store_activity_rank_awards.png': [700, 120, () => gilded('排行奖励', 350, 58, 92, { spacing: 6 })],
    'bg_store_activity_fight_success.png': [620, 250, () => outcome('满载而归', true)],
    'btn_store_activity_store.png': entry(basketOf(oneIngot('gold')), '商店', 'cinnabar'),
    'btn_store_activity_exchange.png': entry(chest(sandal, gold, 3), '兑换', 'jade'),
    'btn_store_activity_rank.png': entry(proclamation('榜'), '排行奖励', 'plum'),
    'btn_store_activity_enter.png': [
      420,
      150,
      () => skin(420, 150, 'cinnabar') + gilded('进入活动', 210, 66, 76, { spacing: 6 }),
    ],
    'text_store_activity_end.png': [420, 90, () => gilded('活动已结束', 210, 43, 66, { spacing: 4 })],
  },
});
