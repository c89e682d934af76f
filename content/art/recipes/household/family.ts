/*
 * Paints what the rooms of the wives and children show: cards, frames, chambers, buttons, tags and
 * plates for examination ranks. Helpers return either a drawing as a string or a row, which is a
 * width, a height and a function that draws when called. The table at the end sorts the rows by
 * folder and file name. Strings are joined from back to front, so what comes later covers what
 * came before. A lady's card and the gauze over it are separate pictures that match because both
 * ask `windowOf` for the window.
 */
import { skin } from '../../kit/buttons.ts';
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { lantern as festiveLantern, rabbitLantern } from '../../kit/items/goodsFestive.ts';
import { candles, redThread, smallHeart } from '../../kit/items/goodsGifts.ts';
import { drum } from '../../kit/items/goodsTools.ts';
import { openBook, silkFan } from '../../kit/items/goodsValues.ts';
import { gift } from '../../kit/items/goods.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { plate } from '../../kit/panels.ts';
import { chamber, rug } from '../../kit/scene/chamber.ts';
import { candleStand, hangingScroll, potted, shelves, stool, table } from '../../kit/scene/furniture.ts';
import { bough } from '../../kit/scene/garden.ts';
import { planks } from '../../kit/scene/ground.ts';
import { petals } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { moonGate, outlook } from '../../kit/scene/openings.ts';
import { curtain } from '../../kit/scene/room.ts';
import { brocade, plaster } from '../../kit/scene/walls.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, move, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold, moss, plum, rose } = ramps;

/**
 * Fits a drawing made on a grid of 128 into a square of `size` whose upper left corner is x, y. A
 * size of 64 halves it, so its point 128, 128 lands 64 right of and below that corner.
 */
const at = (x: number, y: number, size: number, drawing: string) => group(`translate(${x} ${y}) scale(${size / 128})`, drawing);

/** The round window in a lady's card: its middle and its radius. */
const windowOf = (width: number, height: number) => [width * 0.2, height * 0.52, height * 0.42] as const;

/** The silk behind a lady's card: her garden on the left, room for words on the right. */
function ladyCard(width: number, height: number, night: boolean): string {
  // Night swaps rose and plum for two shades of indigo. The veil made of them thickens from 0.1 on
  // the left to 0.97 on the right, so the window around a fifth of the width stays clear while the
  // words get an even ground.
  const [near, far] = night ? [ramps.indigo.deep, ramps.indigo.dark] : [rose.dark, plum.dark];
  // Everything is cut to this outline, so the bough can begin 20 beyond the right edge and seem to
  // grow in from outside.
  const d = notched(0, 0, width, height, 18);
  return clip(
    path(d, '#000'),
    outlook(width, height, { seed: 'lady', trees: ['plum', 'plum', 'bamboo'], night, moon: false }),
    moonGate(...windowOf(width, height), { seed: 'lady gate', trees: ['plum'], night, moon: false }),
    box(
      0,
      0,
      width,
      height,
      0,
      linear(
        [
          [0, near, 0.1],
          [0.34, near, 0.35],
          [0.52, near, 0.88],
          [1, far, 0.97],
        ],
        0,
      ),
    ),
    bough({
      spine: [
        [width + 20, height * 0.16],
        [width * 0.86, height * 0.2],
        [width * 0.74, height * 0.12],
        [width * 0.62, height * 0.2],
      ],
      width: 15,
      seed: 'lady bough',
      tone: night ? ramps.silver : rose,
      flowers: 26,
    }),
    petals(width, height, 14, 'lady'),
  );
}

/** A gold frame with nothing in it. */
const emptyFrame = (width: number, height: number) => {
  // The inset of 5 leaves room for half of the widest stroke, 4.5, which would otherwise be cut
  // off at the picture's edge.
  const d = notched(5, 5, width - 10, height - 10, 20);
  // Narrow gilt over wide dark gold leaves a rim of 1.8 on either side. One ornament serves all
  // four corners by mirroring: at a width of 1000, its point 30, 62 comes to 970, 62 on the right.
  return (
    line(d, gold.deep, 9) +
    line(d, gilt(80), 5.4) +
    line(notched(14, 14, width - 28, height - 28, 16), gold.mid, 1.8, { opacity: 0.8 }) +
    [
      [1, 1, 0, 0],
      [-1, 1, width, 0],
      [1, -1, 0, height],
      [-1, -1, width, height],
    ]
      .map(([sx, sy, x, y]) =>
        group(
          `translate(${x} ${y}) scale(${sx} ${sy})`,
          line('M30 62C30 40 40 30 62 30C54 36 56 46 64 46', gold.deep, 8),
          line('M30 62C30 40 40 30 62 30C54 36 56 46 64 46', gold.mid, 4.4),
        ),
      )
      .join('')
  );
};

/** Gauze in the window, behind which only an outline can be seen. */
const gauze = (x: number, y: number, r: number) => {
  // The odd number of stripes makes the folds begin and end dark, so both sides of the window
  // match.
  const folds = Array.from({ length: 17 }, (_, i) => (i % 2 ? '#a9bfd6' : '#4a6a92'));
  return dot(x, y, r, linear(folds, 0), { opacity: 0.45 });
};

/** What can't be used yet lies in the dark, behind a lock. */
const unlit = (width: number, height: number) =>
  path(notched(4, 3, width - 8, height - 10, 14), '#17110f', { stroke: ramps.sandal.dark, 'stroke-width': 3 }) +
  move(
    width - 130,
    height / 2,
    fade(
      0.7,
      line('M-24 -14V-36Q0 -64 24 -36V-14', gold.dark, 9),
      path(notched(-42, -16, 84, 54, 9), linear([gold.dark, gold.deep]), { stroke: '#17110f', 'stroke-width': 3 }),
      path('M-5 4H5L8 24H-8Z', '#17110f'),
    ),
  );

const entry = (icon: string, name: string, tone: RampName): Row => [190, 200, () => sideEntry(190, 200, icon, name, tone)];

/** A word or sign that rises from a child who has grown. */
const risen = (words: string, width: number): Row => [
  width,
  39,
  () =>
    letters(words, width / 2, 19, 34, {
      face: 'brush',
      fill: linear(['#f4ffd9', '#d5ee9a', moss.mid]),
      edge: moss.deep,
      edgeWidth: 2.6,
    }),
];

const tag = (words: string, tone: RampName): Row => [
  150,
  70,
  () => {
    const { mid, dark, deep } = ramps[tone];
    // The right end is forked, from 146 back to 132. The words are centred on 68, midway between
    // the left edge at 4 and the fork, and not on the picture's middle at 75.
    const d = 'M4 6H146L132 33L146 60H4Z';
    return (
      path(d, linear([mid, dark], 0), { stroke: deep, 'stroke-width': 3 }) +
      line(d, gold.mid, 2) +
      gilded(words, 68, 32, 44, { spacing: 4 })
    );
  },
];

/**
 * Furniture is measured by width and floor and grows with the room, while the toys keep fixed
 * sizes. Toys are placed by their upper left corner: with a floor of 780, the drum reaches from
 * 800 down to 920.
 */
const nursery = (width: number, height: number, floor: number) =>
  chamber(width, height, {
    seed: 'nursery',
    silk: ramps.jade,
    wall: plaster,
    floor,
    trees: ['bamboo', 'plum'],
    furniture:
      shelves(width * 0.22, floor, width * 0.16, floor * 0.56, 'books', 'nursery', 3) +
      hangingScroll(width * 0.8, floor * 0.26, width * 0.12, floor * 0.42),
    nearby:
      at(width * 0.06, floor + 20, 120, drum()) +
      at(width * 0.82, floor + 26, 130, rabbitLantern()) +
      at(width * 0.7, floor - 60, 110, openBook()),
  });

/** The room of a birth, by candlelight. Its middle stays free for the cradle. */
const born = () =>
  group('scale(0.62)', brocade(1226, 692, 'rose')) +
  planks(428, 760, 192) +
  dot(
    380,
    300,
    430,
    radial([
      [0, '#fff6d8', 0.95],
      [0.4, '#ffdf9e', 0.6],
      [1, '#ffc861', 0],
    ]),
  ) +
  rug(380, 500, 640, ramps.jade) +
  group('scale(0.62)', curtain(-16, 80, 250, 650, cinnabar), curtain(1242, 80, 250, 650, cinnabar, true)) +
  at(136, 44, 116, festiveLantern('喜', 'cinnabar')) +
  at(508, 44, 116, festiveLantern('福', 'cinnabar')) +
  candleStand(96, 520, 250) +
  candleStand(664, 520, 250) +
  petals(760, 620, 22, 'born') +
  vignette(760, 620, 0.4, 0);

/** Ranks that an examination can give, the lowest first. */
const degrees = ['童生', '秀才', '举人', '进士', '探花', '榜眼', '状元'];
/**
 * The place in `degrees` picks colour and splendour. Only indexes 4 to 6, the three highest ranks,
 * get rays; these are 110 wide and shifted by 95, so their middle falls on 150, the middle of the
 * plate.
 */
const degree = (words: string, i: number): Row => {
  // One tone for each of the seven ranks, in the same order. A further rank needs a further tone:
  // the `!` only quiets the type check, and `plate` would be given undefined.
  const tone = (['sandal', 'moss', 'jade', 'indigo', 'plum', 'rose', 'cinnabar'] as const)[i]!;
  return [
    300,
    110,
    () =>
      (i > 3 ? fade(0.6, move(95, 0, rays(110, 14))) : '') + plate(300, 110, tone) + gilded(words, 150, 51, 58, { spacing: 10 }),
  ];
};

/**
 * Where a drawing needs its size, the size is written twice, for the picture and for the call, and
 * the two must agree. Pictures under `zhs` bear Chinese words. Some names are built: rank 0
 * becomes `bg_children_status1.png`. If a name came twice in one folder, the later drawing would
 * silently win.
 */
export const family = folders({
  'def/assets/wives': {
    'bg_wives_item_2000.jpg': [1000, 354, () => ladyCard(1000, 354, false)],
    'bg_wives_item_2000_unlock.jpg': [1000, 404, () => ladyCard(1000, 404, true)],
    'bg_wives_item_frame.png': [1000, 354, () => emptyFrame(1000, 354)],
    'bg_wives_unlock_frame.png': [1000, 404, () => gauze(...windowOf(1000, 404)) + emptyFrame(1000, 404)],
    'bg_wives.jpg': [
      1080,
      1743,
      () =>
        chamber(1080, 1743, {
          seed: 'lady day',
          silk: rose,
          // The nursery hands over `plaster` as it is; here a wrapper adds the tone to the size
          // that `chamber` passes in.
          wall: (width, height) => plaster(width, height, 'rose'),
          floor: 1180,
          furniture: potted(210, 1190, 250, 'orchid') + stool(880, 1200, 170, 'rose'),
        }),
    ],
    'bg_wives_chongxing.jpg': [
      1080,
      1920,
      () =>
        chamber(1080, 1920, {
          seed: 'lady night',
          silk: plum,
          // The entry under `night` shares its x of 190 with the table that bears the candles, so
          // move the two together.
          wall: (width, height) => brocade(width, height, 'rose'),
          floor: 1300,
          night: [[190, 1120, 330]],
          furniture:
            table(190, 1310, 230, 150, at(-64, -124, 128, candles())) + table(890, 1310, 230, 150, at(-60, -120, 120, silkFan())),
        }),
    ],
    'bg_wives_skill_locked.png': [900, 250, () => unlit(900, 250)],
    'ic_wives_charm.png': [64, 62, () => at(0, -2, 64, silkFan())],
    'ic_wives_intimacy.png': [64, 62, () => smallHeart(32, 30, 50)],
  },
  'zhs/assets/wives': {
    'btn_wives_play.png': entry(redThread(), '宠幸', 'rose'),
    'btn_wives_gift.png': entry(gift(), '赏赐', 'cinnabar'),
    'btn_wives_skill.png': entry(openBook(), '技能', 'jade'),
  },
  'def/assets/children': {
    'bg_children.jpg': [1080, 1060, () => nursery(1080, 1060, 780)],
    'bg_children_born.jpg': [760, 620, born],
  },
  'zhs/assets/children': {
    'gd_btn_one_key_recover.png': [303, 100, () => skin(303, 100, 'jade') + gilded('一键恢复', 151, 44, 48, { raised: false })],
    'gd_btn_one_key_train.png': [303, 100, () => skin(303, 100, 'gold') + gilded('一键培养', 151, 44, 48, { raised: false })],
    ...Object.fromEntries(
      Object.entries({ wu: '武力', zhi: '智力', zheng: '政治', mei: '魅力' }).map(([key, words]) => [
        `gd_text_children_${key}.png`,
        risen(words, 90),
      ]),
    ),
    'gd_icon_one_key_upgrade.png': risen('升级', 90),
    'gd_icon_one_key_exp.png': risen('经验', 90),
    'tag_children_boy.png': tag('公子', 'indigo'),
    'tag_children_girl.png': tag('千金', 'rose'),
    'bg_children_take_exam_title.png': [620, 170, () => gilded('金榜题名', 310, 82, 136, { spacing: 8 })],
    ...Object.fromEntries(degrees.map((words, i) => [`bg_children_status${i + 1}.png`, degree(words, i)])),
  },
});
