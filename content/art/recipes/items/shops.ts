/*
 * Draws the pictures of the shop and top-up pages: packs of gold with their treasures, badges,
 * price tags, tabs, headings and two large backgrounds. Nearly everything golden is built from one
 * ingot, which heap stacks into rows and other recipes of the program borrow. The treasures are
 * finished strings made while the module loads, so ingot and heap have to be defined above them;
 * the other pictures are drawn when the function in their row is called. The table at the end
 * gives each row its folder and file name.
 */
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { oneIngot } from '../../kit/items/goods.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { treasureBowl } from '../../kit/items/goodsWealth.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { pageTitle } from '../../kit/pageTitle.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { channel, filling, sheet, slab, titledSlab } from '../../kit/panels.ts';
import { gala } from '../../kit/scene/gala.ts';
import { strongBox } from '../../kit/scene/stores.ts';
import { gilt, notched, watermark } from '../../kit/surfaces.ts';
import { clip, dot, fade, group, line, linear, move, n, oval, path, radial, shadow, shrink } from '../../kit/svg.ts';

const { cinnabar, gold, sandal } = ramps;

/**
 * The transforms act from right to left: the ingot's middle at 64, 64 goes to the origin, is
 * scaled and turned there, and only then moved. So x and y mean its centre, and a turn does not
 * shift it. Size is the width of the whole 128 field, so 64 gives a scale of 0.5. The heap varies
 * the turn between -7, 0 and 7 degrees to look less regular.
 */
const ingot = (x: number, y: number, size: number, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${n(size / 128)}) translate(-64 -64)`, oneIngot('gold'));

/** Ingots in a heap, the back rows first; (x, y) is the middle of its foot. */
export const heap = (x: number, y: number, rows: number, size: number) =>
  Array.from({ length: rows }, (_, row) => rows - 1 - row)
    .map((row) =>
      Array.from({ length: rows - row }, (_, i) =>
        ingot(x + (i - (rows - row - 1) / 2) * size * 0.74, y - size * 0.3 - row * size * 0.38, size, ((i + row) % 3) * 7 - 7),
      ).join(''),
    )
    .join('');

/** What lies in the six packs, from a single ingot to the treasury's own chest. */
const treasures: readonly string[] = [
  ingot(150, 104, 142),
  heap(150, 158, 2, 122),
  group('translate(72 6) scale(1.22)', treasureBowl(oneIngot('gold'))),
  heap(66, 166, 1, 84) + strongBox(150, 162, 138, 'gold') + heap(240, 168, 1, 84),
  heap(150, 116, 3, 78) +
    heap(64, 168, 2, 74) +
    heap(236, 168, 2, 74) +
    group('translate(96 56) scale(0.86)', chest(cinnabar, gold, 3)),
  heap(150, 106, 3, 76) +
    heap(66, 168, 2, 74) +
    heap(234, 168, 2, 74) +
    group('translate(86 44) scale(1)', chest(ramps.plum, gold, 6)),
];

/**
 * The drawings are laid out on a field about 300 wide, and 0.932 brings that to the 280 of the
 * picture. The glow and the shadow are painted first, under the treasure. The shadow and shrink
 * share the point 150, 162; if one is moved the other must follow, or the treasure no longer
 * stands on its shadow.
 */
const treasure = (drawing: string): Row => [
  280,
  164,
  () =>
    group(
      'scale(0.932)',
      oval(
        150,
        96,
        146,
        80,
        radial([
          [0, '#ffe9a8', 0.75],
          [0.5, '#ffc861', 0.3],
          [1, '#ffc861', 0],
        ]),
      ),
      oval(150, 162, 112, 10, '#1d0f0b', { opacity: 0.35 }),
      shrink(0.95, [150, 162], drawing),
    ),
];

/** A pack of gold: its name above, a lit alcove for the treasure, a plate for the price. */
function goldPack(width: number, height: number): string {
  // One outline serves the fill, the clipping, the pattern and both border lines, so they cannot
  // drift apart. The alcove ends at 248 whatever the height, while the price plate hangs from the
  // bottom edge: at 349 it begins at 253. A pack lower than 344 would push the plate into the
  // alcove. Its 164 is also the height of a treasure picture.
  const alcove = notched(30, 84, width - 60, 164, 18);
  return (
    slab(width, height, 'cinnabar', 22) +
    path(notched(18, 14, width - 36, 66, 12), linear([cinnabar.mid, cinnabar.dark]), { stroke: gold.deep, 'stroke-width': 2 }) +
    path(alcove, radial(['#8f4a2a', '#5b2118', '#32100f'], 0.5, 0.5, 0.62)) +
    clip(path(alcove, '#000'), move(width / 2 - 190, -24, fade(0.4, rays(380, 16))), watermark(alcove, gold.mid, 0.1)) +
    line(alcove, gold.deep, 4.6) +
    line(alcove, gilt(80), 2.4) +
    path(notched(60, height - 96, width - 120, 80, 16), linear([mix(gold.mid, gold.light, 0.4), gold.mid, gold.dark]), {
      stroke: gold.deep,
      'stroke-width': 3,
    }) +
    path(notched(66, height - 90, width - 132, 68, 12), linear([sandal.dark, sandal.deep]), {
      stroke: gold.deep,
      'stroke-width': 1.6,
    })
  );
}

const badge = (tone: RampName): Row => [
  136,
  58,
  () => {
    const { light, mid, dark } = ramps[tone];
    const d = 'M14 8H122L134 29L122 50H14L2 29Z';
    // The narrow gilt line runs over a wider one of deep gold along the same path, so a dark rim
    // of 0.6 is left on both sides. The flag and the price tag get their borders in the same way.
    return path(d, linear([light, mid, dark]), { stroke: gold.deep, 'stroke-width': 3 }) + line(d, gilt(80), 1.8);
  },
];

/** A seal of cinnabar in the corner of what is doubled at its first purchase. */
const doubled = () => {
  // Thirty-two points at steps of a sixteenth of pi close one full circle. Radii of 64 and 56
  // alternate, which makes a rim of sixteen teeth. Changing the number of points means changing
  // the step as well.
  const d = Array.from({ length: 32 }, (_, i) => {
    const [r, a] = [i % 2 ? 56 : 64, (i * Math.PI) / 16];
    // The first point opens the path with M and the others continue it with L; the closing Z is
    // added where the path is drawn. Point 0 lies at 131, 67, point 8 at 67, 131.
    return `${i ? 'L' : 'M'}${n(67 + r * Math.cos(a))} ${n(67 + r * Math.sin(a))}`;
  }).join('');
  return (
    shadow(
      3,
      path(`${d}Z`, linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 60), { stroke: gold.deep, 'stroke-width': 2 }),
    ) +
    dot(67, 67, 49, 'none', { stroke: gold.light, 'stroke-width': 2.4 }) +
    group('rotate(-14 67 67)', gilded('首购', 67, 44, 34, { raised: false }) + gilded('双倍', 67, 84, 46, { raised: false }))
  );
};

const flag = () => {
  // A banner whose point hangs at 68, the middle of the 136 wide picture. The thin inner line at
  // the end repeats this shape by hand, 10 further in at the sides, so both need editing together.
  const d = 'M10 4H126V158L68 184L10 158Z';
  return (
    shadow(3, path(d, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]))) +
    watermark(d, cinnabar.light, 0.16) +
    line(d, gold.deep, 6) +
    line(d, gilt(80), 3.6) +
    line('M20 12H116V151L68 173L20 151Z', gold.mid, 1.4, { opacity: 0.7 })
  );
};

/** The price hangs on a cord like the tag of a shop: a dark one, for its red digits. */
const priceTag = () => {
  // The tag tapers to a tip at 8, 54 on the left and has rounded corners on the right. The hole
  // for the cord is centred at the height of the tip, halfway between the edges at 10 and 98.
  const d = 'M40 10H448Q462 10 462 24V84Q462 98 448 98H40L8 54Z';
  return (
    shadow(3, path(d, linear([sandal.deep, '#1d0f0b']))) +
    watermark(d, sandal.light, 0.14) +
    line(d, gold.deep, 6) +
    line(d, gilt(80), 3.4) +
    dot(34, 54, 9, sandal.deep, { stroke: gold.mid, 'stroke-width': 3 })
  );
};

/**
 * Both states share size, centre and letter height, so the words stay in place when a tab is
 * chosen and only their finish changes.
 */
const caption = (words: string, chosen: boolean): Row => [
  150,
  44,
  () =>
    chosen
      ? gilded(words, 75, 21, 34, { raised: false })
      : letters(words, 75, 21, 34, { face: 'brush', fill: '#e9d3a6', edge: sandal.deep, edgeWidth: 1.6 }),
];
/**
 * The position gives the number in the file name, counted from 0, so reordering the words swaps
 * the pictures. The second caption makes tab1 when plain and tab01 when chosen; a plain number
 * never starts with a zero, so the two sets cannot collide.
 */
const captions = ['每日充值', '累计充值', '充值天数'];

/**
 * Nine characters of 30 with gaps of 2 take about 286 of the 460. The height of 33 leaves hardly
 * any room around letters of 30, so larger ones would be cut off.
 */
const heading = (words: string): Row => [
  460,
  33,
  () => letters(words, 230, 16, 30, { face: 'heavy', fill: '#ffe3a0', spacing: 2 }),
];

/** Only its head shows above the list of rewards: the palace and the curtains' cords lie deeper. */
const rewardHall = () =>
  gala(1080, 1920, { tone: 'cinnabar', view: 'palace', seed: 'reward' }) + gilded('充值有礼', 540, 62, 88, { spacing: 14 });

/** The floor of the treasury, under the packs. */
const hoard = () =>
  oval(
    540,
    340,
    530,
    300,
    radial([
      [0, gold.mid, 0.55],
      [1, gold.mid, 0],
    ]),
  ) +
  heap(540, 330, 4, 104) +
  strongBox(250, 350, 210, 'gold') +
  strongBox(830, 350, 210, 'gold') +
  heap(120, 385, 2, 100) +
  heap(960, 385, 2, 100) +
  group('translate(420 160) scale(1.9)', treasureBowl(oneIngot('gold'))) +
  [
    [370, 365],
    [715, 368],
  ]
    .map(([x, y], i) => ingot(x!, y!, 96, i * 20 - 10))
    .join('');

/**
 * The pack and its treasure are separate pictures, so one pack background serves all six
 * treasures. Their file names count from 1, unlike those of the tabs: the single ingot becomes
 * icon_1 and the plum chest icon_6.
 */
export const shops = folders({
  'zhs/assets/store': {
    'bg_store_title.png': pageTitle('商城'),
    'bg_store_package_price.png': [170, 60, () => gilded('特惠价', 85, 28, 46, { raised: false })],
  },
  'def/assets/store': {
    'bg_store_time.png': [278, 38, () => channel(278, 38, 2)],
    'gd_bg_store_item.png': [1000, 190, () => sheet(1000, 190, 18)],
    'bg_store_package.png': [1000, 650, () => titledSlab(1000, 650, 'sandal', 70, 24)],
    'bg_store_special_offer.png': [470, 110, priceTag],
    'bg_store_special_vip_limit.png': [136, 190, flag],
  },
  'zhs/assets/recharge': {
    'bg_recharge_title.png': pageTitle('充值'),
    'icon_double_recharge.png': [135, 136, doubled],
  },
  'def/assets/recharge': {
    'bg_recharge_item.png': [486, 349, () => goldPack(486, 349)],
    'bg_recharge_hoard.png': [1080, 420, hoard],
    'bg_recharge_sheet.png': [200, 200, () => sheet(200, 200, 16, false)],
    'bg_recharge_privilege.png': [980, 650, () => slab(980, 650, 'cinnabar', 18)],
    'bg_recharge_vip0.png': badge('ink'),
    'bg_recharge_vip1.png': badge('plum'),
    'bg_recharge_experience.png': [949, 51, () => channel(949, 51, 5)],
    'bg_recharge_experience_bar.png': [949, 51, () => filling(949, 51, 'gold', 5)],
    ...Object.fromEntries(treasures.map((drawing, i) => [`gd_bg_recharge_icon_${i + 1}.png`, treasure(drawing)])),
  },
  'def/assets/recharge/reward': { 'bg_recharge_reward_right2.png': [980, 314, () => slab(980, 314, 'sandal', 20)] },
  'zhs/assets/recharge/reward': {
    'bg_recharge_reward.jpg': [1080, 1920, rewardHall],
    ...Object.fromEntries(captions.map((words, i) => [`gd_bg_recharge_reward_tab${i}.png`, caption(words, false)])),
    ...Object.fromEntries(captions.map((words, i) => [`gd_bg_recharge_reward_tab0${i}.png`, caption(words, true)])),
    'bg_recharge_reward_tip1.png': heading('今日充值，今日有礼'),
    'bg_recharge_reward_tip2.png': heading('累计越多，返利越厚'),
    'bg_recharge_reward_tip3.png': heading('日日充值，日日有喜'),
  },
});
