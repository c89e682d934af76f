import { heroRanks } from '../../../config/heroStatus.ts';
import { knob } from '../../kit/buttons.ts';
import { star } from '../../kit/marks.ts';
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { bow, sabre } from '../../kit/items/goodsArms.ts';
import { flag, memorial } from '../../kit/items/goodsOrders.ts';
import { drum } from '../../kit/items/goodsTools.ts';
import { officialHat, openBook, silkFan, virtue } from '../../kit/items/goodsValues.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { lighten, mix, qualities, ramps, type RampName } from '../../kit/palette.ts';
import { bubble, inlay, plate, rule, sheet, slab } from '../../kit/panels.ts';
import { hangingScroll, potted, shelves, table } from '../../kit/scene/furniture.ts';
import { flower } from '../../kit/scene/garden.ts';
import { planks } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { latticeWindow } from '../../kit/scene/openings.ts';
import { board, column } from '../../kit/scene/room.ts';
import { plaster } from '../../kit/scene/walls.ts';
import { gilt, medallion, notched } from '../../kit/surfaces.ts';
import { blur, box, fade, group, line, linear, move, oval, path, radial } from '../../kit/svg.ts';

const { gold, indigo, ink, jade, paper, sandal } = ramps;

/** The four attributes: file name, sign, words and colour. */
const attributes: readonly (readonly [key: string, sign: string, words: string, tone: RampName])[] = [
  ['wu', '武', '武力资质', 'cinnabar'],
  ['zhi', '智', '智力资质', 'indigo'],
  ['zheng', '政', '政治资质', 'jade'],
  ['mei', '魅', '魅力资质', 'plum'],
];

/** Points to what has grown: cut jade in a gold rim. */
const arrow = (x: number, y: number, size: number) => {
  const d = 'M0 -48L42 -4H19V46H-19V-4H-42Z';
  return group(
    `translate(${x} ${y}) scale(${size / 100})`,
    line(d, gold.deep, 11),
    line(d, gilt(60), 7),
    path(d, linear([jade.light, jade.mid, jade.dark], 60)),
    line('M-26 -10L0 -36L10 -26', '#ffffff', 4, { opacity: 0.7 }),
  );
};

/** What a book has gained rises over the dialog. */
const gain = (words: string): Row => [
  290,
  60,
  () =>
    letters(words, 128, 29, 46, {
      face: 'brush',
      fill: linear(['#ffffff', jade.light, jade.mid]),
      edge: jade.deep,
      edgeWidth: 3.4,
      raised: true,
    }) + arrow(256, 30, 44),
];

/** Light that rises from the ground round whoever has grown. */
const pillar = (width: number, height: number) => {
  const rise = (inset: number, opacity: number) =>
    blur(
      12,
      path(
        `M${inset} ${height - 70}Q${width / 2} ${height - 10} ${width - inset} ${height - 70}L${width - inset - 34} 30H${inset + 34}Z`,
        linear([
          [0, '#ffe9a8', 0],
          [0.6, '#ffe9a8', opacity * 0.6],
          [1, '#fff6d8', opacity],
        ]),
      ),
    );
  return (
    rise(60, 0.5) +
    rise(130, 0.8) +
    oval(
      width / 2,
      height - 62,
      width * 0.44,
      46,
      radial([
        [0, '#fffbe6', 0.95],
        [0.5, '#ffe08a', 0.6],
        [1, '#ffc861', 0],
      ]),
    ) +
    oval(width / 2, height - 62, width * 0.36, 34, 'none', { stroke: '#fff6d8', 'stroke-width': 4, opacity: 0.8 }) +
    [90, 150, 210, 290, 350, 400]
      .map((x, i) => line(`M${x} ${height - 120 - (i % 3) * 70}v${-60 - (i % 2) * 50}`, '#fff6d8', 3.4, { opacity: 0.7 }))
      .join('')
  );
};

const skill = (tone: RampName, sign: string): Row => [
  160,
  160,
  () => medallion(80, 78, 72, ramps[tone]) + group('translate(27 25) scale(0.83)', sign),
];

/** A study hall: its floor looks the same all the way down, however many seats the school has. */
const studyHall = () =>
  plaster(1080, 650, 'jade') +
  [180, 690]
    .map((x, i) => latticeWindow(x, 190, 210, 300, { seed: `study ${i}`, trees: ['bamboo', 'bamboo', 'plum'] }))
    .join('') +
  hangingScroll(540, 200, 190, 380) +
  shelves(78, 650, 150, 470, 'books', 'study left', 4) +
  shelves(1002, 650, 150, 470, 'scrolls', 'study right', 4) +
  planks(640, 1080, 460) +
  box(492, 640, 96, 460, 0, jade.dark) +
  line('M502 640V1100M578 640V1100', gold.mid, 3) +
  box(0, 628, 1080, 16, 0, linear([sandal.mid, sandal.deep]), { stroke: sandal.deep, 'stroke-width': 2 }) +
  potted(330, 690, 170, 'orchid') +
  potted(750, 690, 170) +
  [-6, 1086].map((x) => column(x, 84, 690, 62)).join('') +
  board('学海无涯', 540, 128, 56) +
  lantern(330, 92, 74) +
  lantern(750, 92, 74);

/** He has read all of it, twice. */
const schoolmaster: Traits = {
  role: 'scholar',
  seed: 'schoolmaster',
  wears: 'scholar',
  robe: 'indigo',
  trim: 'paper',
  weave: 'bamboo',
  hat: 'scholar',
  holds: 'book',
  age: 0.92,
};

/** The place of a seat: a mat with a cushion, on which a desk may come to stand. */
const studyMat = () =>
  box(8, 12, 454, 200, 8, ink.deep, { opacity: 0.25 }) +
  box(4, 4, 454, 200, 8, linear([paper.dark, mix(paper.dark, sandal.light, 0.5)]), { stroke: jade.deep, 'stroke-width': 3 }) +
  line(Array.from({ length: 17 }, (_, i) => `M20 ${24 + i * 10}H442`).join(''), paper.deep, 1.6, { opacity: 0.45 }) +
  box(14, 14, 434, 180, 4, 'none', { stroke: jade.dark, 'stroke-width': 16 }) +
  box(23, 23, 416, 162, 2, 'none', { stroke: gold.mid, 'stroke-width': 2 }) +
  oval(236, 120, 88, 38, ink.deep, { opacity: 0.25 }) +
  oval(231, 110, 84, 38, indigo.dark, { stroke: indigo.deep, 'stroke-width': 2.4 }) +
  oval(231, 98, 84, 36, linear([indigo.light, indigo.mid], 70), { stroke: indigo.deep, 'stroke-width': 2.4 }) +
  oval(231, 98, 58, 23, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }) +
  group('translate(231 98) scale(1 0.42)', flower(0, 0, 26, gold)) +
  group('translate(338 62) scale(0.62)', openBook());

/** A scholar's desk: books, a brush on its rest, an ink stone, and paper in the middle for what is being read. */
const studyDesk = () =>
  box(46, 96, 338, 122, 3, linear([sandal.mid, sandal.dark, sandal.deep]), { stroke: sandal.deep, 'stroke-width': 2.4 }) +
  [0, 1, 2]
    .map(
      (i) =>
        path(notched(62 + i * 104, 112, 98, 88, 10), linear([sandal.dark, sandal.deep]), {
          stroke: gold.dark,
          'stroke-width': 2,
        }) + line(`M${78 + i * 104} 156q16 -22 33 0t33 0`, gold.mid, 3, { opacity: 0.7 }),
    )
    .join('') +
  table(
    215,
    226,
    400,
    146,
    path('M-70 -8L-54 -24H66L82 -8Z', paper.light, { stroke: paper.deep, 'stroke-width': 2.2 }),
    line('M-40 -12L-32 -20M-20 -12L-14 -20M2 -12L4 -20M24 -12L22 -20M46 -12L42 -20', ink.mid, 2),
    [0, 1, 2, 3]
      .map(
        (i) =>
          box(-172 + (i % 2) * 5, -20 - i * 13, 74, 13, 2, [indigo.mid, paper.mid, ramps.cinnabar.mid, indigo.dark][i]!, {
            stroke: sandal.deep,
            'stroke-width': 2,
          }) + line(`M${-164 + (i % 2) * 5} ${-13.5 - i * 13}h52`, paper.light, 1.4, { opacity: 0.7 }),
      )
      .join(''),
    path('M104 -6L112 -22H148L156 -6Z', linear([ink.mid, ink.deep]), { stroke: ink.deep, 'stroke-width': 2 }),
    oval(130, -15, 14, 4.4, '#120a08'),
    move(
      174,
      -12,
      path('M-11 0V-28H11V0Z', linear(['#ffffff', indigo.light], 0), { stroke: indigo.deep, 'stroke-width': 2 }),
      line('M-5 -26L-10 -60M1 -26V-66M6 -26L12 -58', sandal.mid, 3.4),
      line('M-10 -60l-1.6 -9M1 -66v-10M12 -58l2 -9', ink.deep, 5),
    ),
  );

/** Signs of the halos, by their number. */
const halos: readonly (readonly [RampName, () => string])[] = [
  ['sandal', officialHat],
  ['plum', () => memorial('密', 'plum')],
  ['rose', () => flag('凤', 'rose')],
  ['cinnabar', drum],
  ['gold', sabre],
  ['indigo', bow],
];

/** A hero's nobility, in the colour of the card. */
const nobility = (rank: number): Row => [
  150,
  62,
  () =>
    plate(150, 62, qualities[rank - 1]!) +
    letters(heroRanks[rank]!.name, 75, 28, 30, { face: 'heavy', fill: '#fff3cf', edge: '#2c1710', edgeWidth: 2.4, spacing: 3 }),
];

export const guests = folders({
  'def/assets/basic': {
    ...Object.fromEntries(
      attributes.map(([key, sign, , tone]) => [
        `icon_${key}.png`,
        [100, 100, () => group('translate(1 1) scale(0.766)', virtue(sign, tone))] satisfies Row,
      ]),
    ),
    'icon_start.png': [26, 26, () => star(13, 13.6, 11.6)],
  },
  'def/assets/guest': {
    'btn_guest_info.png': [
      64,
      64,
      () =>
        knob(64, 64, 'indigo', letters('详', 0, -4, 116, { face: 'heavy', fill: '#fff3cf', edge: indigo.deep, edgeWidth: 10 })),
    ],
    'bg_guest_aptitude_item.png': [490, 200, () => sheet(490, 200, 16)],
    'bg_guest_skill_item.png': [990, 240, () => slab(990, 240, 'sandal', 16)],
    'bg_guest_way.png': [916, 190, () => slab(916, 190, 'sandal', 16)],
    'bg_guest_values.png': [200, 200, () => fade(0.92, inlay(200, 200, 'indigo', 22))],
    'gd_promote_arrow.png': [100, 110, () => group('rotate(180 50 54)', arrow(50, 54, 96))],
    'gd_guest_info_line.png': [900, 8, () => rule(900, 8)],
    'gd_bg_children_light.png': [490, 640, () => pillar(490, 640)],
    'gd_guest_skill_biancia.png': skill('plum', silkFan()),
    'gd_guest_skill_xueshi.png': skill('jade', openBook()),
    ...Object.fromEntries(halos.map(([tone, sign], i) => [`gd_icon_guest_aura_${i + 1}.png`, skill(tone, sign())])),
  },
  'zhs/assets/guest': {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((rank) => [`bg_guest_item_status${rank}.png`, nobility(rank)])),
    'bg_guest_update.png': [330, 110, () => gilded('等级提升', 130, 56, 58) + arrow(290, 54, 70)],
    'text_promote_success.png': [480, 130, () => gilded('提拔成功', 240, 62, 104, { spacing: 8 })],
    'gd_text_update_fail.png': [
      300,
      90,
      () =>
        letters('升级失败', 150, 43, 64, {
          face: 'brush',
          fill: linear([lighten(indigo.light, 0.5), indigo.light, indigo.mid]),
          edge: indigo.deep,
          edgeWidth: 4,
          raised: true,
        }),
    ],
    ...Object.fromEntries(attributes.map(([key, , words]) => [`gd_guest_book_update_${key}.png`, gain(words)])),
  },
  'def/assets/school': {
    'gd_bg_school.jpg': [1080, 1000, studyHall],
    'gd_school_master.png': [300, 420, () => figure(schoolmaster, 150, 412, 0.5)],
    'gd_bg_school_item.png': [466, 250, () => move(18, 0, studyDesk())],
    'bg_school_mat.png': [466, 216, studyMat],
    'bg_school_tip.png': [330, 120, () => bubble(330, 120, 0.5)],
  },
});
