/*
 * Draws the small pictures of the hero pages and the whole set for the school, and lists them by
 * folder and file name. An entry is a row of width, height and a function that returns the SVG;
 * some helpers return a complete row, others only a string that a row then places. Two tables, one
 * of attributes and one of halos, are turned into several files each, so their keys and their
 * order decide file names. Inside a picture the strings are joined back to front, and a later one
 * covers what came before.
 */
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
import { hangingScroll, potted, shelves } from '../../kit/scene/furniture.ts';
import { flower } from '../../kit/scene/garden.ts';
import { longBoards } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { latticeWindow } from '../../kit/scene/openings.ts';
import { board, column } from '../../kit/scene/room.ts';
import { plaster } from '../../kit/scene/walls.ts';
import { gilt, medallion, notched } from '../../kit/surfaces.ts';
import { blur, box, fade, group, line, linear, move, n, oval, path, radial } from '../../kit/svg.ts';

/**
 * Ramps whose shades are used by name below. Helpers that are given a tone look it up in ramps
 * themselves, which is why plum and rose are not taken out here.
 */
const { cinnabar, gold, indigo, ink, jade, moss, paper, sandal } = ramps;

/** The four attributes: file name, sign, words and colour. */
const attributes: readonly (readonly [key: string, sign: string, words: string, tone: RampName])[] = [
  ['wu', '武', '武力资质', 'cinnabar'],
  ['zhi', '智', '智力资质', 'indigo'],
  ['zheng', '政', '政治资质', 'jade'],
  ['mei', '魅', '魅力资质', 'plum'],
];

/** Points to what has grown: cut jade in a gold rim. */
const arrow = (x: number, y: number, size: number) => {
  // The outline is used three times. Strokes lie half outside it, so the dark one reaches 5.5 out
  // and the gilt one 3.5, which leaves a dark rim of 2 round the gold; the jade then fills the
  // inside and hides their inner halves. The shape is centred near (0, 0) and 94 tall before
  // scaling, so size 44 gives an arrow about 41 tall, with its strokes thinned alike.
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
  // One sheet of light, clear at its top and strongest at the ground. A larger inset makes it
  // narrower, and its top is 34 further in on each side: at a width of 490, an inset of 60 gives a
  // foot from 60 to 430 and a top from 94 to 396. The inset must stay below width / 2 - 34, here
  // 211, or the sides would cross. The blur softens the edges and needs some free room around the
  // sheet.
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
  // The narrow, brighter sheet lies over the wide one, so the light gathers in the middle. Glow
  // and ring on the ground share the centre at height - 62. The streaks vary in start and length
  // through the remainders of their index: the third, at x = 210, starts at 640 - 120 - 140 = 380
  // and rises 60. Their x values are written for a width of 490 and do not follow the parameter,
  // unlike the rest.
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

/**
 * The sign arrives as finished SVG, so it is drawn when the row is made, whereas the medallion
 * waits for the row's function. Items are laid out on a 128 grid: scaled by 0.83 and moved by (27,
 * 25), their centre (64, 64) lands on about (80, 78), the centre of the medallion. Scale and
 * offset have to change together to keep it there.
 */
const skill = (tone: RampName, sign: string): Row => [
  160,
  160,
  () => medallion(80, 78, 72, ramps[tone]) + group('translate(27 25) scale(0.83)', sign),
];

/** A study hall. Below this line its floor looks the same all the way down, however many seats the school has. */
const even = 690;
/**
 * The wall reaches down to 640 and the boards begin at 628; the wooden strip from 622 to 638 is
 * drawn after both and covers the seam. The runner starts above the even line and goes on to 1028,
 * beyond the picture's foot at 1000, so its end never shows. Windows, shelves, plants, columns and
 * lanterns are placed in mirrored pairs about x = 540, the axis of scroll, runner and name board.
 */
const studyHall = () =>
  plaster(1080, 640, 'jade') +
  latticeWindow(180, 190, 210, 300, { seed: 'study left', trees: ['bamboo', 'bamboo'] }) +
  latticeWindow(690, 190, 210, 300, { seed: 'study right', trees: ['pine', 'plum'] }) +
  hangingScroll(540, 200, 190, 380) +
  longBoards(628, 1080, 400, even - 628) +
  box(496, 668, 88, 360, 0, linear([mix(jade.dark, jade.deep, 0.5), jade.dark, mix(jade.dark, jade.deep, 0.5)], 0)) +
  line('M505 668V1028M575 668V1028', gold.mid, 3) +
  line('M511 668V1028M569 668V1028', gold.dark, 1.6) +
  box(0, 622, 1080, 16, 0, linear([sandal.mid, sandal.deep]), { stroke: sandal.deep, 'stroke-width': 2 }) +
  shelves(78, 646, 150, 466, 'books', 'study left', 4) +
  shelves(1002, 646, 150, 466, 'scrolls', 'study right', 4) +
  potted(330, 672, 160, 'orchid') +
  potted(750, 672, 160) +
  [-6, 1086].map((x) => column(x, 84, 650, 62)).join('') +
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

/** A thread-bound book that lies on the floor or a desk; (0, 0) is the middle of its foot. */
const lyingBook = (tone: RampName, thick = 7) => {
  // The tone colours the cover and the outlines alone; pages and label are of paper in every book.
  const { light, mid, dark, deep } = ramps[tone];
  // Shared by the block of pages and the cover, so that they read as one body. Round joins keep
  // the sharp corners of the slanted cover from growing spikes.
  const edge = { stroke: deep, 'stroke-width': 2, 'stroke-linejoin': 'round' };
  // Only the page block grows with thick; the cover keeps its size and moves up. With 7 its front
  // edge lies at y = -7 and its back edge at -33, shifted 8 to the right for the slant, which
  // label and binding line share. Whoever stacks books must lift each by the thickness of the one
  // below: the mat uses 7 with the default, the desk 9 with books of 9. If one number changes
  // without the other, the books float or sink into each other.
  return (
    path(`M-36 ${-thick}H36V0H-36Z`, linear([paper.light, paper.dark]), edge) +
    path(`M-36 ${-thick}L-28 ${-thick - 26}H44L36 ${-thick}Z`, linear([light, mid, dark], 60), edge) +
    path(`M8 ${-thick - 5}L13 ${-thick - 22}H24L19 ${-thick - 5}Z`, paper.light, { stroke: deep, 'stroke-width': 1 }) +
    line(`M-29 ${-thick}L-21 ${-thick - 26}`, paper.light, 1.6, { opacity: 0.8 })
  );
};

/** The place of a seat: a mat with a cushion, before which a desk may come to stand. */
const studyMat = () =>
  box(9, 12, 454, 200, 8, ink.deep, { opacity: 0.28 }) +
  box(4, 4, 454, 200, 6, linear([indigo.dark, mix(indigo.dark, indigo.deep, 0.5)]), {
    stroke: indigo.deep,
    'stroke-width': 2.6,
  }) +
  box(26, 24, 410, 160, 2, linear([mix(paper.mid, moss.light, 0.3), mix(paper.dark, moss.light, 0.25)])) +
  line(Array.from({ length: 31 }, (_, i) => `M27 ${29 + i * 5}H435`).join(''), paper.deep, 1.2, { opacity: 0.34 }) +
  line(Array.from({ length: 10 }, (_, i) => `M${67 + i * 37} 25V183`).join(''), paper.deep, 2, { opacity: 0.22 }) +
  box(26, 24, 410, 160, 2, 'none', { stroke: gold.mid, 'stroke-width': 2 }) +
  oval(237, 122, 92, 38, ink.deep, { opacity: 0.28 }) +
  path('M147 94V110A84 37 0 0 0 315 110V94Z', linear([indigo.mid, indigo.dark, indigo.deep], 0), {
    stroke: indigo.deep,
    'stroke-width': 2.4,
  }) +
  oval(231, 94, 84, 37, linear([indigo.light, indigo.mid], 70), { stroke: indigo.deep, 'stroke-width': 2.4 }) +
  oval(231, 94, 62, 26, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }) +
  group('translate(231 94) scale(1 0.44)', flower(0, 0, 26, gold)) +
  move(372, 132, oval(6, 0, 42, 6, ink.deep, { opacity: 0.28 }), lyingBook('cinnabar'), move(-3, -7, lyingBook('indigo')));

/** A low desk, at which one kneels: books, ink and brushes to the sides, and paper in the middle for what is being read. */
const studyDesk = () => {
  // The common outline of legs, top, front edge and raised ends.
  const wood = { stroke: sandal.deep, 'stroke-width': 2.4, 'stroke-linejoin': 'round' };
  // The left leg. The right one is the same path under translate(430 0) scale(-1 1), which turns x
  // into 430 - x, so that 30 becomes 400 and the desk's axis lies at 215. Mirroring turns the
  // shading round too, and the right leg therefore has its own colours, without the lightest.
  const leg = 'M30 150H74C66 168 54 176 52 196C50 210 42 222 28 224H14C30 212 32 172 30 150Z';
  // The raised end of the desk top, mirrored like the leg. It reaches out to x = -10 and, on the
  // other side, to 440. That is why the picture moves the whole desk 18 to the right: it then runs
  // from 8 to 458 within a width of 466, with room for the outline.
  const end = 'M8 140L24 58C18 50 10 50 4 56L-10 132C-10 142 0 146 8 140Z';
  // Shadow, hollow and apron come first, then the legs, then the top, which covers where the legs
  // begin, and last the things that lie on it. The writing has seven columns, counted from the
  // right: their upper ends are 16 apart and their lower ends 17.4, so they spread towards the
  // reader as the sheet does, and the last stops at 98 instead of 116, like a text that ends
  // mid-column. Butt caps keep the dashes apart, since round ones would nearly close the gaps of
  // 3.4.
  return (
    oval(224, 222, 218, 13, ink.deep, { opacity: 0.36 }) +
    box(44, 146, 342, 72, 2, linear([sandal.dark, sandal.deep])) +
    path(notched(76, 156, 278, 54, 10), linear([mix(sandal.mid, cinnabar.dark, 0.25), sandal.dark]), {
      stroke: gold.dark,
      'stroke-width': 2,
    }) +
    [0, 1].map((i) => line(`M${92 + i * 214} 184q8 -18 16 0t16 0`, gold.mid, 2.6, { opacity: 0.75 })).join('') +
    path(leg, linear([sandal.light, sandal.mid, sandal.dark], 20), wood) +
    group('translate(430 0) scale(-1 1)', path(leg, linear([sandal.mid, sandal.dark], 20), wood)) +
    path(
      'M22 60H408L424 138H6Z',
      linear([lighten(sandal.light, 0.3), sandal.light, mix(sandal.light, sandal.mid, 0.45)], 80),
      wood,
    ) +
    line('M40 74H300M120 86H396M30 100H210M250 112H400M24 124H150M190 128H330', sandal.mid, 1.6, { opacity: 0.4 }) +
    box(4, 137, 422, 14, 4, linear([sandal.light, sandal.mid, sandal.dark]), wood) +
    line('M22 144H408', gold.mid, 2, { opacity: 0.8 }) +
    path(end, linear([sandal.light, sandal.mid, sandal.dark], 20), wood) +
    group('translate(430 0) scale(-1 1)', path(end, linear([sandal.light, sandal.mid], 20), wood)) +
    path('M146 128L156 78H278L288 128Z', ink.deep, { opacity: 0.16 }) +
    path('M143 124L153 76H277L287 124Z', linear([paper.light, paper.mid]), { stroke: paper.deep, 'stroke-width': 2 }) +
    line(
      Array.from({ length: 7 }, (_, i) => `M${n(264 - i * 16)} 84L${n(268 - i * 17.4)} ${i === 6 ? 98 : 116}`).join(''),
      ink.mid,
      2.4,
      { 'stroke-dasharray': '5 3.4', 'stroke-linecap': 'butt' },
    ) +
    move(
      74,
      122,
      oval(6, 0, 48, 7, ink.deep, { opacity: 0.3 }),
      (['indigo', 'cinnabar', 'jade', 'indigo'] as const)
        .map((tone, i) => move([0, 4, -3, 2][i]!, -i * 9, lyingBook(tone, 9)))
        .join(''),
    ) +
    move(
      322,
      122,
      path('M-20 0L-14 -24H24L20 0Z', linear([ink.mid, ink.dark], 60), { stroke: ink.deep, 'stroke-width': 2.2 }),
      oval(2, -9, 13, 6, '#120a08'),
      line('M-34 2L-20 -32', sandal.deep, 5) + line('M-34 2L-20 -32', sandal.light, 2.6),
    ) +
    move(
      374,
      112,
      oval(5, 0, 19, 6, ink.deep, { opacity: 0.3 }),
      line('M-5 -30L-12 -66M1 -30V-74M6 -30L14 -64', sandal.deep, 5) +
        line('M-5 -30L-12 -66M1 -30V-74M6 -30L14 -64', sandal.light, 2.6),
      line('M-12 -66l-2 -10M1 -74v-11M14 -64l2.4 -10', ink.deep, 6),
      path('M-14 -36V-2Q0 6 14 -2V-36Z', linear([indigo.light, '#ffffff', indigo.light, indigo.mid], 0), {
        stroke: indigo.deep,
        'stroke-width': 2,
      }),
      oval(0, -36, 14, 4.6, 'none', { stroke: indigo.deep, 'stroke-width': 2 }),
      line('M-8 -14Q-2 -24 2 -14T9 -18', indigo.mid, 2),
    )
  );
};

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

/**
 * Keys made from the tables are file names, so renaming the attribute 'wu' would rename both
 * icon_wu.png and gd_guest_book_update_wu.png. Halos are numbered by position from 1: the hat is
 * aura 1 and the bow aura 6, and an entry put in between would shift those after it. Ranks also
 * start at 1, where nobility takes heroRanks[1] but qualities[0]. The check with satisfies makes
 * the compiler see a tuple of three and not a loose array. The promotion arrow is turned about its
 * own centre (50, 54), so it points down without leaving its place.
 */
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
