/*
 * Draws the pictures of an academy: its rooms, the rows and seats of study groups, desks, volumes
 * of a book, and the signs and buttons of a quarrel over a seat. As elsewhere, a picture is a row
 * of width, height and drawing function. Seats, desks, volumes and buttons come from helpers that
 * build the row for a given size, person or tone, and lists of readers and attributes are turned
 * into rows in the table. The height of the rooms and the size of a storey come from neighbouring
 * recipes, so these pictures change along with them.
 */
import { skin } from '../../kit/buttons.ts';
import { stamped } from '../../kit/effects.ts';
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { bookCase, bundle } from '../../kit/items/goodsBooks.ts';
import { virtue } from '../../kit/items/goodsValues.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { band, channel, plate, sheet, slab } from '../../kit/panels.ts';
import { rug } from '../../kit/scene/chamber.ts';
import { hangingScroll, potted, shelves, table } from '../../kit/scene/furniture.ts';
import { planks } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { moonGate } from '../../kit/scene/openings.ts';
import { column, panelling, screen } from '../../kit/scene/room.ts';
import { gilt, medallion, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, oval, path, radial, shadow } from '../../kit/svg.ts';
import { library, piled, storey, storeySize, wallFoot, wallTop } from './library.ts';
import { foot, lamplight, roomHeight } from './rooms.ts';

const { gold, indigo, ink, paper, sandal } = ramps;

/** A room for four: the host before the screen, three guests in front. Whoever quarrels about a seat does it here too. */
const studyRoom = () =>
  panelling(1080, 760) +
  screen(540, 220, 560, 470, 'study room') +
  hangingScroll(150, 250, 150, 400) +
  hangingScroll(930, 250, 150, 400) +
  planks(750, 1080, roomHeight - 750) +
  [0, 1080].map((x) => column(x, 84, 820, 80)).join('') +
  [0.24, 0.76].map((k) => lantern(1080 * k, 92, 92)).join('') +
  lamplight();

/** A group's row is a lit storey of the academy: its beam has the host's name, its time hangs in the middle, and all sit at their tables. */
const litStorey = (): string =>
  storey(
    clip(
      box(0, wallTop, storeySize[0], wallFoot - wallTop, 0, '#000'),
      moonGate(168, 214, 104, { seed: 'row', trees: ['bamboo', 'plum'] }),
    ),
    group('translate(412 318) scale(0.5)', shelves(0, 0, 330, 190, 'books', 'row', 2)),
    // The board with the time.
    line('M420 80V104M648 80V104', gold.deep, 7) + line('M420 80V104M648 80V104', gold.mid, 3.4),
    group('translate(294 98)', sheet(480, 84, 12)),
  );

/** Those who study, as they sit behind their tables. */
const readers: readonly Traits[] = [
  { role: 'official', seed: 'reader a', robe: 'jade', trim: 'ink', hat: 'clerk', holds: 'book', beard: 'goatee' },
  { role: 'wife', seed: 'reader b', wears: 'jacket', robe: 'rose', trim: 'plum', holds: 'scroll' },
  { role: 'scholar', seed: 'reader c', robe: 'paper', trim: 'indigo', hat: 'pin', holds: 'brush', age: 0.9 },
  { role: 'scholar', seed: 'reader d', robe: 'indigo', trim: 'cinnabar', hat: 'ribbon', holds: 'tea', beard: 'none', age: 0.2 },
  { role: 'official', seed: 'reader e', robe: 'plum', trim: 'ink', hat: 'steps', holds: 'letter', stout: true, beard: 'full' },
];

/** A seat of a group: a low table with somebody who studies, or one that waits. */
const seat = (who?: Traits): Row => [
  156,
  196,
  () =>
    who
      ? clip(box(0, 0, 156, 150, 0, '#000'), figure({ pose: 'kneel', ...who }, 78, 167, 0.31)) +
        table(78, 186, 132, 44, piled(22, 0.36, bundle('学', 'indigo')))
      : table(78, 186, 132, 44, piled(-40, 0.62, bundle('学', 'indigo'))) +
        medallion(78, 70, 34, ramps.jade) +
        line('M78 54V86M62 70H94', gold.light, 8),
];

/** The desk of a seat, its cloth hanging to the floor. */
const desk = (width: number, tone: RampName): Row => {
  // The height follows from the width, 470 giving 273 and 307 giving 178, and the parts below are
  // mostly fractions of the two. Stroke widths and the thickness of the books are fixed, so they
  // look heavier on the small desk.
  const height = Math.round(width * 0.58);
  // The last three colour the cloth, while the light tone goes to the upper of the two books on
  // the table.
  const { light, mid, dark, deep } = ramps[tone];
  // Order matters here: shadow, table, cloth, hem, emblem. The table is cut off at 0.36 of the
  // height and the cloth starts at 0.29, so the cloth hides the cut; at a height of 273 that is 98
  // against 79. The emblem is scaled from 128 units to 0.18 of the width, 84.6 on the large desk,
  // and moved left by half of that to sit in the middle. It is gold on a cinnabar cloth and indigo
  // on others.
  return [
    width,
    height,
    () =>
      oval(width * 0.52, height * 0.945, width * 0.47, height * 0.05, '#1d0f0b', { opacity: 0.4 }) +
      // The cloth hides how it stands.
      clip(
        box(0, 0, width, height * 0.36, 0, '#000'),
        table(
          width / 2,
          height * 0.42,
          width * 0.96,
          height * 0.2,
          path(`M${-width * 0.14} -4L${-width * 0.11} -18H${width * 0.13}L${width * 0.16} -4Z`, paper.light, {
            stroke: paper.deep,
            'stroke-width': 2,
          }),
          [0, 1]
            .map((i) =>
              box(-width * 0.4, -16 - i * 11, width * 0.16, 11, 2, [indigo.mid, light, paper.mid][i]!, {
                stroke: sandal.deep,
                'stroke-width': 1.8,
              }),
            )
            .join(''),
        ),
      ) +
      path(
        `M${width * 0.08} ${height * 0.29}H${width * 0.92}L${width * 0.96} ${height * 0.93}Q${width / 2} ${height * 1.02} ${width * 0.04} ${height * 0.93}Z`,
        linear([mid, dark, deep]),
        { stroke: deep, 'stroke-width': 3 },
      ) +
      line(`M${width * 0.06} ${height * 0.84}Q${width / 2} ${height * 0.93} ${width * 0.94} ${height * 0.84}`, gold.mid, 5) +
      group(
        `translate(${width / 2 - width * 0.09} ${height * 0.42}) scale(${(width * 0.18) / 128})`,
        virtue('翰', tone === 'cinnabar' ? 'gold' : 'indigo'),
      ),
  ];
};

/** What a student has learnt, over his head. */
const bubble = () =>
  path('M36 3H370A33 33 0 0 1 370 69H217L203 84L189 69H36A33 33 0 0 1 36 3Z', linear([ink.dark, ink.deep]), {
    stroke: gold.mid,
    'stroke-width': 3,
    opacity: 0.94,
  });

/**
 * The key becomes the end of the file name, as in bg_academy_book_list_item_force.png, so it must
 * stay unique: of two equal keys only the later picture would remain. The tone colours both the
 * slab and the book on it.
 */
const attributes: readonly (readonly [key: string, sign: string, tone: RampName])[] = [
  ['force', '武', 'cinnabar'],
  ['intelligence', '智', 'indigo'],
  ['politics', '政', 'jade'],
  ['charm', '魅', 'plum'],
];

/** A volume of the great book, in the colour of what it teaches. */
const volume = (sign: string, tone: RampName): Row => [
  900,
  300,
  () =>
    slab(900, 300, tone, 22) +
    clip(path(notched(14, 12, 872, 268, 16), '#000'), fade(0.32, group('translate(610 -40) scale(2.6)', bookCase(sign, tone)))),
];

/** The lightning between the eyes of two who argue. */
const glare = () => {
  // A closed zigzag that runs out from 8 to its tip at 196 and back again, so it stays in the left
  // half of the 400 wide picture.
  const bolt = 'M8 92L70 58L66 80L128 50L122 76L196 70L134 104L140 82L78 112L82 90Z';
  // For the right side x becomes 400 - x, which puts the tip at 204 and the tail at 392. The two
  // tips thus stop 4 units short of the middle on either side, and the star hides the gap.
  const one = (way: 1 | -1, tone: RampName) =>
    group(
      `translate(${way === 1 ? 0 : 400} 0) scale(${way} 1)`,
      path(bolt, linear([ramps[tone].light, ramps[tone].mid], 0), {
        stroke: ramps[tone].deep,
        'stroke-width': 3,
        'stroke-linejoin': 'round',
      }),
      path(bolt, 'none', { stroke: '#fffbe0', 'stroke-width': 1.4, opacity: 0.7 }),
    );
  // Sixteen corners, 22.5 degrees apart, make a star of eight points.
  const burst = Array.from({ length: 16 }, (_, i) => {
    // Odd corners lie 24 from the centre. Even ones vary with the remainder by three, so the
    // points look uneven yet stay the same on each drawing: corner 0 gives 62, corner 2 gives 80,
    // corner 4 gives 71.
    const [turn, far] = [(i * Math.PI) / 8, i % 2 ? 24 : 62 + (i % 3) * 9];
    // The star is centred on 200, 81 and slightly flattened. Corner 4 points straight down and
    // reaches 81 + 71 × 0.95 = 148, inside the height of 162.
    return `${200 + Math.cos(turn) * far} ${81 + Math.sin(turn) * far * 0.95}`;
  });
  // The glow lies beneath everything, the star goes over the tips of the bolts, and the bright
  // core comes last.
  return (
    dot(
      200,
      81,
      80,
      radial([
        [0, '#fff3c4', 0.95],
        [1, '#ffb45a', 0],
      ]),
    ) +
    one(1, 'indigo') +
    one(-1, 'cinnabar') +
    path(`M${burst.join('L')}Z`, linear([gold.light, gold.mid]), {
      stroke: gold.deep,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }) +
    dot(200, 81, 15, '#fffbe0')
  );
};

/**
 * The words sit at 53, a little above the middle of the 120 high button. Both uses have two
 * characters; at size 62 these take about 140 of the 300, so longer words would need a smaller
 * size.
 */
const verdictButton = (words: string, tone: RampName): Row => [
  300,
  120,
  () => skin(300, 120, tone) + gilded(words, 150, 53, 62, { raised: false, spacing: 8 }),
];

/**
 * The free seat is number 1 and the readers follow from i + 2, so five of them fill numbers 2 to
 * 6; a reader inserted at the front would renumber the rest. The shield strokes one outline twice,
 * dark at 5 and gilt at 3, leaving a dark rim of 1 on each side of the gold. Its path is written
 * out in both places and must be changed in both.
 */
export const academy = folders({
  'def/assets/world/academy': {
    'bg_academy.jpg': [1080, roomHeight, library],
    'bg_academy_site.jpg': [1080, roomHeight, studyRoom],
    'bg_academy_plants.png': [1080, 230, () => potted(150, 220, 190, 'orchid') + potted(930, 220, 190)],
    'bg_academy_list_item.png': [...storeySize, litStorey],
    'bg_academy_list_item_role1.png': seat(),
    ...Object.fromEntries(readers.map((who, i) => [`bg_academy_list_item_role${i + 2}.png`, seat(who)])),
    'bg_academy_cooldown.png': [796, 62, () => channel(796, 62, 4)],
    'icon_academy_rug.png': [780, 300, () => rug(390, 150, 760, indigo)],
    'bg_academy_bar.png': foot('ink'),
    'bg_academy_info.png': [1080, 130, () => band(1080, 130, 'ink', 16)],
    'bg_academy_name.png': [340, 128, () => slab(340, 128, 'ink', 14)],
    'bg_academy_exp.png': [406, 86, bubble],
    'bg_academy_book_cover.png': [900, 300, () => path(notched(5, 3, 890, 289, 22), '#120a08', { opacity: 0.5 })],
    'icon_academy_desk_owner.png': desk(470, 'cinnabar'),
    'icon_academy_desk.png': desk(307, 'indigo'),
    'bg_academy_book_exp.png': [649, 74, () => plate(649, 74, 'indigo')],
    'bg_academy_book_effect.png': [820, 60, () => band(820, 60, 'sandal', 16)],
    ...Object.fromEntries(attributes.map(([key, sign, tone]) => [`bg_academy_book_list_item_${key}.png`, volume(sign, tone)])),
    'icon_academy_glare.png': [400, 162, glare],
    'icon_academy_protected.png': [
      100,
      110,
      () =>
        shadow(
          3,
          path(
            'M50 4C66 16 82 20 94 20C96 62 84 90 50 106C16 90 4 62 6 20C18 20 34 16 50 4Z',
            linear([ramps.jade.light, ramps.jade.mid, ramps.jade.dark], 60),
            { stroke: gold.deep, 'stroke-width': 5 },
          ),
        ) +
        line('M50 4C66 16 82 20 94 20C96 62 84 90 50 106C16 90 4 62 6 20C18 20 34 16 50 4Z', gilt(60), 3) +
        letters('护', 50, 54, 46, { face: 'heavy', fill: '#fff3cf', edge: ramps.jade.deep, edgeWidth: 3 }),
    ],
  },
  'zhs/assets/world/academy': {
    'btn_academy_hit.png': verdictButton('打压', 'cinnabar'),
    'btn_academy_protect.png': verdictButton('保护', 'jade'),
    'btn_academy_books.png': [212, 217, () => sideEntry(212, 217, bookCase('翰', 'gold'), '翰林全书', 'cinnabar')],
    'bg_academy_suppress_result_won.png': [620, 250, () => outcome('得胜', true)],
    'bg_academy_suppress_result_fail.png': [620, 250, () => outcome('惜败', false)],
    'text_academy_level.png': [90, 38, () => gilded('等级', 45, 18, 32, { raised: false })],
    'text_academy_locked.png': [
      200,
      60,
      () => letters('尚未解锁', 100, 29, 42, { face: 'brush', fill: '#d8d2c6', edge: ink.deep, edgeWidth: 3 }),
    ],
    'icon_academy_upgraded.png': [220, 150, () => stamped('已升级', 220, 150)],
    'text_academy_created.png': [620, 250, () => outcome('创建成功', true)],
    'text_academy_finished.png': [620, 250, () => outcome('编修完成', true)],
  },
});
