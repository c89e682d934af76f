import { skin } from '../../kit/buttons.ts';
import { stamped } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { bookCase, bundle, handscroll } from '../../kit/items/goodsBooks.ts';
import { officialHat, virtue } from '../../kit/items/goodsValues.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { band, channel, plate, sheet, slab } from '../../kit/panels.ts';
import { rug } from '../../kit/scene/chamber.ts';
import { hangingScroll, potted, shelves, table } from '../../kit/scene/furniture.ts';
import { planks } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { latticeWindow, moonGate } from '../../kit/scene/openings.ts';
import { carpet, column, panelling, screen } from '../../kit/scene/room.ts';
import { gilt, medallion, notched } from '../../kit/surfaces.ts';
import { box, clip, fade, group, line, linear, move, oval, path, shadow } from '../../kit/svg.ts';
import { foot, lamplight, roomHeight } from './rooms.ts';

const { gold, indigo, ink, paper, sandal } = ramps;

/** The imperial library: books up to the beams on both sides. */
const library = () =>
  panelling(1080, 900) +
  shelves(165, 900, 330, 700, 'books', 'library left', 6) +
  shelves(915, 900, 330, 700, 'scrolls', 'library right', 6) +
  latticeWindow(400, 300, 280, 400, { seed: 'library', trees: ['bamboo', 'pine'] }) +
  planks(890, 1080, roomHeight - 890) +
  carpet(540, 900, 360, roomHeight - 900) +
  [0, 1080].map((x) => column(x, 84, 960, 84)).join('') +
  [0.3, 0.7].map((k) => lantern(1080 * k, 92, 92)).join('') +
  lamplight();

/** A room for four: the host before the screen, three guests in front. */
const studyRoom = () =>
  panelling(1080, 760) +
  screen(540, 220, 560, 470, 'study room') +
  hangingScroll(150, 250, 150, 400) +
  hangingScroll(930, 250, 150, 400) +
  planks(750, 1080, roomHeight - 750) +
  potted(150, 850, 190, 'orchid') +
  potted(930, 850, 190) +
  [0, 1080].map((x) => column(x, 84, 820, 80)).join('') +
  [0.24, 0.76].map((k) => lantern(1080 * k, 92, 92)).join('') +
  lamplight();

/** A group's row is an alcove of the library: the host's name on the beam, the time on paper, the seats on a mat. */
function groupRow(): string {
  const inside = notched(18, 16, 1032, 344, 18);
  return (
    // Between two rows no scraps of the library look out.
    box(14, 0, 1040, 387, 0, indigo.deep) +
    slab(1068, 387, 'indigo', 24) +
    clip(
      path(inside, '#000'),
      box(0, 92, 1068, 210, 0, linear([paper.deep, paper.dark, paper.mid])),
      planks(296, 1068, 80),
      moonGate(128, 206, 86, { seed: 'row', trees: ['bamboo', 'plum'] }),
      move(962, 312, group('scale(0.62)', shelves(0, 0, 260, 350, 'books', 'row', 3))),
      table(390, 350, 280, 50, piled(-104, 0.62, bundle('经', 'indigo')), piled(24, 0.62, handscroll('文', 'jade'))),
      group('translate(616 242)', slab(420, 116, 'indigo', 16)),
      box(0, 90, 1068, 8, 0, gilt(0), { stroke: gold.deep, 'stroke-width': 2 }),
    ) +
    line(inside, gold.mid, 2) +
    group('translate(244 122)', sheet(580, 108, 14))
  );
}

/** An item's picture as a thing that lies on a table. */
const piled = (x: number, scale: number, item: string) => group(`translate(${x} ${-112 * scale}) scale(${scale})`, item);

/** A seat of a group, free or taken. */
const seat = (taken: boolean): Row => [
  120,
  120,
  () =>
    medallion(60, 58, 50, taken ? ramps.jade : ink) +
    (taken
      ? group(
          'translate(60 60)',
          path('M-32 36C-32 12 -18 8 0 8C18 8 32 12 32 36Z', linear(['#ffffff', paper.dark]), {
            stroke: sandal.deep,
            'stroke-width': 2.4,
          }),
          oval(0, -8, 16, 18, '#f2c9a4', { stroke: sandal.deep, 'stroke-width': 2.4 }),
          group('translate(-25 -44) scale(0.39)', officialHat()),
        )
      : line('M60 36V80M38 58H82', gold.light, 10)),
];

/** The desk of a seat, its cloth hanging to the floor. */
const desk = (width: number, tone: RampName): Row => {
  const height = Math.round(width * 0.58);
  const { light, mid, dark, deep } = ramps[tone];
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

const verdictButton = (words: string, tone: RampName): Row => [
  300,
  120,
  () => skin(300, 120, tone) + gilded(words, 150, 53, 62, { raised: false, spacing: 8 }),
];

export const academy = folders({
  'def/assets/world/academy': {
    'bg_academy.jpg': [1080, roomHeight, library],
    'bg_academy_site.jpg': [1080, roomHeight, studyRoom],
    'bg_academy_list_item.png': [1068, 387, groupRow],
    'bg_academy_list_item_role1.png': seat(false),
    'bg_academy_list_item_role2.png': seat(true),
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
