import { stroke } from '../brush.ts';
import { star } from '../marks.ts';
import { points } from '../figure/line.ts';
import { letters, seal } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { notched } from '../surfaces.ts';
import { box, dot, group, line, linear, path, radial } from '../svg.ts';
import { ball, carved, cord, gilding, gleam, golden, madeOf, rim, solid, strew } from './paint.ts';

/** What heroes learn from. */
const { gold, cinnabar, jade, paper, sandal, indigo, ink, silver } = ramps;

/** Two books on a string. */
export const bundle = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  const book = (y: number, cover: Ramp) =>
    path(`M18 ${y}L76 ${y - 14}L112 ${y}L54 ${y + 16}Z`, ...madeOf(cover, 40)) +
    path(`M18 ${y}L54 ${y + 16}V${y + 32}L18 ${y + 15}Z`, linear([cover.mid, cover.dark]), rim(cover)) +
    path(`M54 ${y + 16}L112 ${y}V${y + 16}L54 ${y + 32}Z`, linear([paper.light, paper.dark]), rim(sandal)) +
    line(`M56 ${y + 21}L111 ${y + 5}M56 ${y + 26}L111 ${y + 10}`, paper.deep, 1.2);
  return (
    book(78, sandal) +
    book(60, ramps.paper) +
    book(42, ramp) +
    cord('M47 35L83 50V98M82 28L36 49V101', cinnabar.dark, 5, cinnabar.light, 2) +
    dot(64, 40, 15, paper.light, rim(ramp, 2.2)) +
    letters(word, 64, 40, 20, { face: 'heavy', fill: ramp.deep })
  );
};

/** Mounted scroll, half unrolled. */
export const handscroll = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return group(
    'rotate(-12 64 64)',
    path('M36 30H112V98H36Z', linear([paper.mid, paper.light, paper.mid], 0), rim(sandal)),
    path('M36 30H112V39H36ZM36 89H112V98H36Z', ...madeOf(ramp, 0, 1.8)),
    line('M92 48V80M82 48V74', sandal.mid, 2.8, { 'stroke-dasharray': '6 4' }),
    letters(word, 62, 64, 32, { face: 'brush', fill: ramp.dark }),
    box(18, 24, 24, 80, 9, linear([ramp.light, ramp.mid, ramp.dark, ramp.deep], 0), rim(ramp)),
    line('M24 34V94', lighten(ramp.light, 0.6), 2.4, { opacity: 0.7 }),
    line('M19 56H41M19 72H41', gold.mid, 3),
    [12, 103].map((y) => box(24, y, 12, 13, 4, linear(['#f4fff2', jade.mid, jade.dark], 0), rim(jade, 2))).join(''),
    box(108, 26, 8, 76, 3, ...madeOf(sandal, 0, 2)),
  );
};

/** Brocade case from the imperial library, with bone pins. */
export const bookCase = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return (
    path('M18 36L92 20L114 34V98L40 116L18 100Z', linear([paper.light, paper.dark], 0), rim(sandal)) +
    path('M18 36L92 20L114 34L40 52Z', linear([lighten(gold.light, 0.4), gold.mid]), rim(gold)) +
    path('M40 52L114 34V98L40 116Z', linear(['#f8da80', gold.mid, gold.dark], 50), rim(gold)) +
    solid('M18 36L40 52V116L18 100Z', ramp) +
    group(
      'matrix(1 -0.243 0 1 0 0)',
      path(notched(52, 76, 50, 46, 6), linear([ramp.light, ramp.mid, ramp.dark], 60), { stroke: gold.deep, 'stroke-width': 2.2 }),
      carved(word, 77, 99, 34, ramp),
      line('M45 70H109V128H45Z', gold.deep, 1.6, { opacity: 0.6 }),
    ) +
    [62, 92].map((y) => line(`M26 ${y}L50 ${y - 5}`, '#fffaf0', 5) + line(`M26 ${y}L50 ${y - 5}`, sandal.mid, 1.2)).join('') +
    gleam('46 64 62 52 84 46', 4, 0.75)
  );
};

/** A book whose pages fly out in the wind. */
export const windBook = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return (
    strew('18 24 -24, 98 14 18, 106 54 40', (x, y, turn) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        path('M-9 -12H9V12Q0 8 -9 12Z', linear([paper.light, paper.dark]), rim(sandal, 1.8)),
        line('M-4 -6H4M-4 0H4', sandal.light, 1.6),
      ),
    ) +
    group(
      'rotate(-14 64 72) translate(0 8)',
      path('M34 26H100V112H34Z', linear([paper.light, paper.dark], 0), rim(sandal)),
      solid('M26 22H90V110H26Z', ramp, 60),
      line('M36 23V109', ramp.deep, 1.8),
      [34, 54, 76, 96].map((y) => line(`M27 ${y}H36`, paper.light, 2.2)).join(''),
      dot(63, 64, 21, paper.light, rim(sandal, 2)),
      letters(word, 63, 64, 28, { face: 'heavy', fill: ramp.deep }),
    )
  );
};

/** Scroll that strengthens the books of one virtue. */
export const strengthScroll = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return (
    group(
      'rotate(38 64 64)',
      box(44, 6, 40, 112, 12, linear([paper.light, paper.mid, paper.dark, paper.deep], 0), rim(sandal)),
      box(44, 22, 40, 80, 0, linear([ramp.light, ramp.mid, ramp.dark, ramp.deep], 0), rim(ramp, 2.2)),
      line('M45 28H83M45 96H83', gold.mid, 3),
      [-4, 112].map((y) => box(55, y, 18, 14, 5, ...gilding(0, 2))).join(''),
      line('M51 32V92', lighten(ramp.light, 0.6), 3, { opacity: 0.7 }),
    ) +
    line('M46 46L84 82', cinnabar.dark, 6) +
    dot(65, 64, 25, ...gilding(60)) +
    dot(65, 64, 20, radial([ramp.light, ramp.mid, ramp.dark], 0.4, 0.3, 0.8), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    carved(word, 65, 64, 27, ramp)
  );
};

/** Where the stars of a tome stand, in a field of 3 by 3. */
const sky: readonly (readonly number[])[] = [
  [4],
  [3, 5],
  [1, 6, 8],
  [0, 2, 6, 8],
  [0, 2, 4, 6, 8],
  [0, 2, 3, 5, 6, 8],
  [0, 2, 3, 4, 5, 6, 8],
  [0, 1, 2, 3, 5, 6, 7, 8],
  [0, 1, 2, 3, 4, 5, 6, 7, 8],
];

const tomeTones: readonly RampName[] = ['silver', 'sandal', 'moss', 'jade', 'indigo', 'plum', 'rose', 'cinnabar', 'gold'];

export const tome = (stars: number) => {
  const ramp = ramps[tomeTones[stars - 1]!];
  const size = stars === 1 ? 22 : stars < 4 ? 13 : 10;
  return group(
    'rotate(-7 64 64)',
    path('M24 18L34 10H112V106L104 116Z', linear([paper.light, paper.dark], 0), rim(sandal)),
    line('M108 13V110M105 14V113', paper.deep, 1.2),
    path(notched(16, 16, 88, 102, 5), ...madeOf(ramp, 60)),
    line('M28 18V116', ramp.deep, 2.4, { opacity: 0.7 }),
    path(notched(34, 28, 62, 78, 8), linear([mix(ramp.dark, indigo.deep, 0.5), mix(ramp.deep, indigo.deep, 0.6)]), {
      stroke: gold.mid,
      'stroke-width': 3,
    }),
    sky[stars - 1]!.map((at) => star(45 + (at % 3) * 20, 46 + Math.floor(at / 3) * 21, size)).join(''),
    strew('16 16 0, 104 16 90, 104 118 180, 16 118 270', (x, y, turn) =>
      group(`translate(${x} ${y}) rotate(${turn})`, golden('M-1 -1H19Q17 6 11 8Q10 14 -1 18Z', 50, 1.8)),
    ),
    gleam('21 82 21 54 22 30', 3, 0.6),
  );
};

/** Album leaves for one virtue: court editions are bound in yellow, fine ones in blue. */
export const album = (subject: 'boxing' | 'chess' | 'essay' | 'painting', imperial: boolean) => {
  const cover = imperial ? gold : indigo;
  return group(
    'rotate(-6 64 64)',
    path(notched(6, 20, 116, 88, 8), ...madeOf(cover, 50)),
    line(notched(11, 25, 106, 78, 6), imperial ? cinnabar.mid : gold.mid, 2.4),
    path('M18 32H64V98H18Z', linear([paper.mid, paper.light], 0), rim(sandal, 1.8)),
    path('M64 32H110V98H64Z', linear([paper.dark, paper.light, paper.light], 0), rim(sandal, 1.8)),
    leaves[subject](),
    imperial
      ? strew('6 20, 122 20, 6 108, 122 108', (x, y) => ball(x + (x < 64 ? 5 : -5), y + (y < 64 ? 5 : -5), 6, cinnabar, 1.8))
      : '',
  );
};

/** A boxer of a few strokes. */
const boxer = (x: number, arms: string, legs: string) =>
  dot(x, 45, 5.4, ink.dark) +
  dot(x, 38.6, 2.4, ink.dark) +
  line(`M${x} 51V68`, ink.dark, 6) +
  line(arms, ink.dark, 4) +
  line(legs, ink.dark, 4.6) +
  line(`M${x - 3} 62H${x + 3}`, cinnabar.mid, 3);

const leaves = {
  boxing: () =>
    boxer(40, 'M40 54L28 46M40 54L54 58L57 50', 'M40 68L30 80L28 90M40 68L50 78L56 90') +
    boxer(86, 'M86 54L74 58L72 66M86 54L100 50', 'M86 68L80 90M86 68L100 72L104 66'),
  chess: () =>
    box(23, 38, 36, 54, 1, '#e8c98e', rim(sandal, 1.4)) +
    box(69, 38, 36, 54, 1, '#e8c98e', rim(sandal, 1.4)) +
    [0, 1, 2, 3].map((i) => line(`M${23 + i * 12} 38V92M${69 + i * 12} 38V92`, sandal.mid, 1)).join('') +
    [0, 1, 2, 3, 4].map((i) => line(`M23 ${41 + i * 12}H59M69 ${41 + i * 12}H105`, sandal.mid, 1)).join('') +
    strew('35 53 0, 47 65 1, 35 77 0, 47 53 1, 81 65 1, 93 53 0, 93 77 1, 81 41 0, 81 77 0, 47 89 0', (x, y, white) =>
      ball(x, y, 5.6, white ? silver : ink, 1.4),
    ),
  essay: () =>
    [26, 35, 44, 53]
      .map((x) => line(`M${x} 40V${x === 26 ? 70 : 90}`, ink.dark, 3.2, { 'stroke-dasharray': '5.5 3.5' }))
      .join('') +
    letters('策', 87, 56, 34, { face: 'brush', fill: ink.dark }) +
    seal('中', 87, 84, 9),
  painting: () =>
    path('M20 84C28 60 34 52 40 46C48 56 52 62 62 78V96H20Z', linear([jade.mid, lighten(jade.light, 0.6)]), { opacity: 0.9 }) +
    dot(52, 42, 5, cinnabar.light) +
    line('M24 90Q40 84 60 90', indigo.mid, 1.8) +
    stroke(points('68 92 82 76 86 58 104 42'), 6, ink.dark) +
    stroke(points('86 62 76 52 74 42'), 3.6, ink.dark) +
    strew('76 46, 88 54, 100 46, 92 68, 80 72, 104 56', (x, y) =>
      dot(x, y, 4.6, radial([ramps.rose.light, cinnabar.light, cinnabar.mid], 0.4, 0.3, 0.8), {
        stroke: cinnabar.dark,
        'stroke-width': 1,
      }),
    ),
};
