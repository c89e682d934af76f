import { proclamation } from '../../kit/items/goodsOrders.ts';
import { store } from '../../../config/activity.ts';
import { skin } from '../../kit/buttons.ts';
import { rays } from '../../kit/effects.ts';
import { figure } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { oneIngot } from '../../kit/items/goods.ts';
import { chest, basketOf } from '../../kit/items/goodsBoxes.ts';
import { dragon } from '../../kit/figure/emblems.ts';
import { rankSeal } from '../../kit/items/goodsHonours.ts';
import { coral } from '../../kit/items/goodsWealth.ts';
import { ball, gilding, gleam, rim } from '../../kit/items/paint.ts';
import { gilt, watermark } from '../../kit/surfaces.ts';
import { Chance } from '../../kit/chance.ts';
import { gilded, letters } from '../../kit/lettering.ts';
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
import { riceSheaf } from '../../kit/scene/rice.ts';
import { sack } from '../../kit/scene/stores.ts';
import { flame, smoke } from '../../kit/scene/war.ts';
import { box, clip, dot, group, line, linear, move, n, oval, path, radial } from '../../kit/svg.ts';
import { bossLooks } from '../people/campaignLooks.ts';
import { banditCamp, weaponRack } from './bandits.ts';
import { bunting, fair, toolRack } from './fair.ts';
import { cutField, halfCutField, onlookers, riceKinds, riceStrip, scarecrow, stripSize } from './harvest.ts';
import { minionLooks } from '../people/foeLooks.ts';

const { cinnabar, gold, ink, sandal } = ramps;
const [width, height] = [1080, 1920];

interface Country {
  sky: readonly string[];
  ranges: readonly [string, string];
  haze: string;
  ground: readonly string[];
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

const cottage = (x: number, y: number, size: number) =>
  hall(x, y, size, { width: 150, depth: 104, bays: 3, tiles: 'sandal', paint: 'sandal', base: 8, steps: false });

const haystack = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(4, 2, 62, 10, '#1d0f0b', { opacity: 0.35 }),
      path('M-56 0C-62 -50 -34 -96 0 -112C34 -96 62 -50 56 0Q0 14 -56 0Z', linear([gold.light, gold.mid, gold.dark], 30), {
        stroke: gold.deep,
        'stroke-width': 2.6,
      }),
      line(
        Array.from({ length: 24 }, (_, i) => {
          const k = (i % 8) / 7 - 0.5;
          const y0 = -10 - Math.floor(i / 8) * 32;
          return `M${n(k * (96 + y0 * 0.5))} ${y0}l${n(k * -16)} -26`;
        }).join(''),
        gold.dark,
        2.4,
        { opacity: 0.8 },
      ),
      path('M-12 -108Q0 -132 12 -108Z', gold.mid, { stroke: gold.deep, 'stroke-width': 2.4 }),
    ),
  );

/** Where a recruit has thought himself hidden. */
const riceVat = (() => {
  const belly = 'M186 424C140 470 150 570 222 628Q320 652 418 628C490 570 500 470 454 424Q320 462 186 424Z';
  const edge = { stroke: ink.deep, 'stroke-width': 3 };
  return (
    oval(326, 632, 170, 20, '#1d0f0b', { opacity: 0.35 }) +
    path(belly, linear([sandal.light, sandal.mid, sandal.deep], 20), edge) +
    line('M196 470Q176 520 204 578', '#fff3cf', 7, { opacity: 0.35 }) +
    line('M172 478Q320 516 468 478M196 600Q320 632 444 600', sandal.deep, 2.4, { opacity: 0.6 }) +
    path('M176 402Q320 440 464 402Q476 416 462 432Q320 472 178 432Q164 416 176 402Z', linear([sandal.light, sandal.dark]), edge) +
    path('M320 490L382 552L320 614L258 552Z', linear([cinnabar.light, cinnabar.dark], 60), {
      stroke: gold.mid,
      'stroke-width': 3,
    }) +
    letters('米', 320, 550, 70, { face: 'brush', fill: ink.deep })
  );
})();

const countries: Readonly<Record<number, Country>> = {
  2: {
    sky: ['#9cc9d6', '#cfe4da', '#f3ecd0'],
    ranges: ['#a3c0c6', '#7fa8a0'],
    haze: '#e8e8cc',
    ground: ['#c9cc8c', '#a2b56d', '#6b8450'],
    trees: ['willow', 'plum'],
    scene: cottage(-330, 20, 0.9) + cottage(-140, 6, 0.8) + haystack(120, 40, 130),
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
    scene:
      hall(-230, 20, 0.9, { width: 104, depth: 104, storeys: 3, pointed: true, bays: 3, yaw: 24, tiles: 'ink', roofRise: 46 }) +
      rock(210, 30, 130, 'ruin') +
      rock(330, 40, 90, 'ruin b'),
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

const recruit = {
  role: 'scholar',
  seed: 'recruit',
  wears: 'ranger',
  robe: 'indigo',
  hat: 'headband',
  beard: 'stubble',
  holds: 'none',
} as const;

/** The old court's treasury: a lacquered chest with its lid thrown back, too full to shut. */
const hoard = () => {
  const chance = new Chance('hoard');
  const small = (thing: string, x: number, y: number, size: number, turn = 0) =>
    group(`translate(${x} ${y}) rotate(${turn}) scale(${size / 128}) translate(-64 -64)`, thing);
  const lid = 'M122 414L148 268Q154 226 196 222Q320 204 444 222Q486 226 492 268L518 414Z';
  const lining = 'M146 414L168 280Q172 250 204 247Q320 232 436 247Q468 250 472 280L494 414Z';
  const body = 'M108 408H532L518 584Q516 598 502 598H138Q124 598 122 584Z';
  const hoop = (x: number, lean: number) =>
    path(`M${x - 13} 408H${x + 13}L${x + 13 + lean} 598H${x - 13 + lean}Z`, ...gilding(0, 2.4)) +
    [440, 474, 508, 542, 576].map((y) => dot(x + (lean * (y - 408)) / 190, y, 3.6, gold.light, rim(gold, 1.4))).join('');
  const coins = Array.from({ length: 46 }, () => {
    const x = chance.between(-1, 1);
    return oval(320 + x * 168, 404 - (1 - x * x) * chance.between(0, 74), 15, 8, ...gilding(60, 1.8));
  });
  const pearls = Array.from({ length: 17 }, (_, i) =>
    ball(206 + i * 8.4, 404 + Math.sin((i / 16) * Math.PI) * 52, 6.4, ramps.paper, 1.4),
  );
  return (
    path(lid, linear([cinnabar.mid, cinnabar.dark], 70), rim(cinnabar, 3)) +
    line(lid, gold.deep, 11) +
    line(lid, gilt(80), 6.4) +
    path(lining, linear([cinnabar.deep, ink.deep]), rim(gold, 2)) +
    watermark(lining, gold.mid, 0.35) +
    path(
      lining,
      radial(
        [
          [0, gold.light, 0.7],
          [0.6, gold.mid, 0.2],
          [1, gold.mid, 0],
        ],
        0.5,
        0.95,
        0.7,
      ),
    ) +
    small(coral(), 208, 322, 150, -10) +
    small(rankSeal(5), 436, 330, 112, 10) +
    path('M136 412Q200 322 320 318Q440 322 504 412Z', linear([gold.mid, gold.dark]), rim(gold, 2)) +
    coins.join('') +
    small(oneIngot('gold'), 322, 300, 118, -4) +
    small(oneIngot('gold'), 256, 346, 112, -12) +
    small(oneIngot('gold'), 388, 350, 116, 10) +
    small(oneIngot('silver'), 324, 372, 108, 2) +
    small(oneIngot('gold'), 188, 388, 92, -8) +
    small(oneIngot('gold'), 452, 390, 92, 8) +
    path(body, linear([cinnabar.light, cinnabar.mid, cinnabar.dark, cinnabar.deep], 70), rim(cinnabar, 3)) +
    watermark('M128 430H512L502 588H138Z', gold.mid, 0.3) +
    hoop(172, 10) +
    hoop(468, -10) +
    path('M100 402H540V428H100Z', ...gilding(80, 2.6)) +
    path('M122 574H518L516 598H124Z', ...gilding(80, 2.6)) +
    pearls.join('') +
    dot(320, 506, 54, ...gilding(60, 3)) +
    dot(320, 506, 45, linear([cinnabar.mid, cinnabar.deep], 60), rim(gold, 2)) +
    dragon(320, 508, 0.78) +
    gleam('138 446 140 500 148 556', 7, 0.4)
  );
};

/** What everybody works on, 640 x 640, its foot near the lower edge. */
const targets: Readonly<Record<number, () => string>> = {
  2: () =>
    haystack(110, 600, 150) +
    oval(320, 404, 146, 24, sandal.deep, { stroke: sandal.mid, 'stroke-width': 9 }) +
    clip(box(0, 0, 640, 440, 0, '#000'), figure({ ...minionLooks[6]!, ...recruit }, 320, 680, 0.8)) +
    riceVat +
    sack(545, 634, 140),
  5: () => figure({ ...bossLooks['过山虎']!, seed: 'chief' }, 320, 626, 0.68) + rock(160, 630, 84, 'chief'),
  7: () =>
    oval(320, 560, 290, 60, '#57432c') +
    oval(320, 552, 260, 48, '#2c1c10') +
    hoard() +
    path(
      'M20 580Q120 520 190 580Q250 620 320 606Q420 630 470 580Q540 530 620 590Q560 650 320 640Q90 650 20 580Z',
      linear(['#b99560', '#7d5f3c']),
      { stroke: '#57432c', 'stroke-width': 4 },
    ) +
    [
      [110, 560],
      [520, 552],
      [240, 604],
      [430, 606],
    ]
      .map(([x, y]) => group(`translate(${x} ${y}) scale(0.5) translate(-64 -64)`, oneIngot('gold')))
      .join(''),
  9: () => scarecrow(320, 616),
};

const ids = Object.keys(countries).map(Number);
const entry = (icon: string, name: string, tone: RampName): Row => [190, 200, () => sideEntry(190, 200, icon, name, tone)];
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
  const logs = 'M-54 2L42 -8M-42 -10L54 4M-24 8L26 8';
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
  7: [460, 900, 1.34],
  9: [540, 1080, 0.94],
};

/** Half a screen of it, in flames or in glory. */
const boss = (id: number): Row => [
  1080,
  1500,
  () => {
    const [x, foot, scale] = standing[id]!;
    const glory = () => move(x - 450, foot - 290 * scale - 450, rays(900, 20));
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

/** Where the work goes on, if not at a fair. */
const grounds: Readonly<Record<number, () => string>> = {
  5: banditCamp,
  9: () => bunting(300, 60) + onlookers() + cutField(height),
};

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
