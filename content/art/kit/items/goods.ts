import { stroke } from '../brush.ts';
import { blossom } from '../figure/hair/jewels.ts';
import { points } from '../figure/line.ts';
import { letters, seal } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { notched } from '../surfaces.ts';
import { box, clip, dot, group, line, linear, move, oval, path, radial } from '../svg.ts';
import { gilding, gleam, leaf, madeOf, rim, solid, strew } from './paint.ts';

/** Goods that the player sees every minute are painted by hand; each fills 128 x 128 and is lit from the upper left. */
const { gold, cinnabar, jade, paper, sandal, rose } = ramps;

const ingotShape = (metal: Ramp) =>
  path(
    'M-50 -16C-46 20 -30 34 0 34C30 34 46 20 50 -16C36 -4 22 -2 0 -2C-22 -2 -36 -4 -50 -16Z',
    linear([metal.light, metal.mid, metal.dark], 60),
    rim(metal),
  ) +
  path(
    'M-50 -16C-54 -26 -40 -26 -30 -20C-14 -12 14 -12 30 -20C40 -26 54 -26 50 -16C40 2 20 6 0 6C-20 6 -40 2 -50 -16Z',
    linear([lighten(metal.light, 0.5), metal.mid], 80),
    rim(metal, 2.2),
  ) +
  path(
    'M-26 -10C-24 -34 24 -34 26 -10C18 0 -18 0 -26 -10Z',
    radial([lighten(metal.light, 0.6), metal.light, metal.mid], 0.36, 0.3, 0.9),
    rim(metal, 2.2),
  ) +
  gleam('-40 2 -30 20 -10 28', 5, 0.75) +
  gleam('-16 -18 -8 -25 4 -26', 4, 0.9);

export const oneIngot = (metal: RampName) => move(64, 64, group('scale(1.24)', ingotShape(ramps[metal])));
export const ingot = (metal: RampName) =>
  move(64, 46, group('translate(-2 -4) scale(0.72)', ingotShape(ramps[metal]))) +
  move(40, 82, group('scale(0.72)', ingotShape(ramps[metal]))) +
  move(86, 86, group('scale(0.76)', ingotShape(ramps[metal])));

export const grain = () =>
  [-22, -12, 0, 12, 24]
    .map((turn) =>
      group(
        `translate(64 56) rotate(${turn})`,
        stroke(
          [
            [0, 10],
            [0, -20],
            [turn * 0.1, -46],
          ],
          4,
          gold.dark,
        ),
        [0, 1, 2, 3, 4]
          .map((i) =>
            [-1, 1]
              .map((side) =>
                group(`translate(${side * 4} ${-16 - i * 7}) rotate(${side * 28})`, oval(0, 0, 3.6, 6.4, ...madeOf(gold, 90, 1))),
              )
              .join(''),
          )
          .join(''),
      ),
    )
    .join('') +
  path(
    'M28 60C12 80 10 112 24 116Q64 124 104 116C118 112 116 80 100 60Q64 72 28 60Z',
    linear([lighten(paper.mid, 0.3), paper.dark, sandal.light], 65),
    rim(sandal),
  ) +
  path('M26 62C22 50 40 48 64 50C88 48 106 50 102 62Q64 74 26 62Z', linear([paper.mid, sandal.mid]), rim(sandal, 2.2)) +
  line('M30 64Q64 75 98 64', cinnabar.mid, 5) +
  stroke(points('38 72 28 92 30 112'), 5, sandal.mid, { opacity: 0.5 }) +
  stroke(points('92 72 102 92 98 112'), 5, sandal.mid, { opacity: 0.5 }) +
  dot(64, 94, 16, cinnabar.mid, rim(cinnabar, 2)) +
  letters('粮', 64, 94, 22, { face: 'heavy', fill: '#fff3cf' });

/** A tally that commands troops. */
export const tally = (word = '令') =>
  group(
    'rotate(-7 64 64)',
    line('M64 22C50 6 50 -2 64 2C78 -2 78 6 64 22', cinnabar.mid, 4),
    path('M64 12L92 26V92L64 118L36 92V26Z', ...gilding(60)),
    path('M64 22L84 33V88L64 106L44 88V33Z', linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), {
      stroke: gold.deep,
      'stroke-width': 2,
    }),
    letters(word, 64, 63, 40, {
      face: 'heavy',
      fill: linear(['#fffbe6', gold.light, gold.mid]),
      edge: cinnabar.deep,
      edgeWidth: 1.6,
    }),
  );

export const edict = () =>
  group(
    'rotate(-14 64 64)',
    path(
      'M22 34Q64 26 106 34V94Q64 86 22 94Z',
      linear(
        [
          [0, '#f6d474'],
          [0.5, '#f0bf4a'],
          [1, '#cf9026'],
        ],
        20,
      ),
      rim(gold),
    ),
    clip(
      path('M22 34Q64 26 106 34V94Q64 86 22 94Z', '#000'),
      path('M30 42Q64 36 98 42V86Q64 79 30 86Z', '#fff1c2', { stroke: cinnabar.mid, 'stroke-width': 1.6 }),
      [44, 56, 68, 80].map((x) => line(`M${x} 47V${x === 44 ? 66 : 78}`, '#4a2b1c', 2.6, { 'stroke-dasharray': '6 4' })).join(''),
    ),
    group('translate(42 74) scale(0.9)', seal('敕', 0, 0, 15)),
    [16, 112]
      .map(
        (x) =>
          box(x - 8, 26, 16, 76, 5, linear([sandal.light, sandal.dark, sandal.deep], 0), rim(sandal)) +
          box(x - 6, 18, 12, 11, 3, ...gilding(0, 1.8)) +
          box(x - 6, 99, 12, 11, 3, ...gilding(0, 1.8)),
      )
      .join(''),
  );

export const elixir = (tone: RampName = 'cinnabar', word = '丹') => {
  const glaze = ramps[tone];
  return (
    path(
      'M64 48C44 48 40 62 46 70C24 74 20 116 44 118H84C108 116 104 74 82 70C88 62 84 48 64 48Z',
      radial([lighten(glaze.light, 0.4), glaze.mid, glaze.dark], 0.34, 0.3, 0.9),
      rim(glaze),
    ) +
    line('M44 70Q64 78 84 70', gold.mid, 5) +
    path('M54 49L56 32H72L74 49Q64 54 54 49Z', ...madeOf(glaze, 10, 2.2)) +
    path('M50 32Q48 16 64 14Q80 16 78 32Q64 38 50 32Z', ...madeOf(cinnabar, 90, 2.2)) +
    box(51, 88, 26, 24, 3, paper.light, rim(sandal, 1.6)) +
    letters(word, 64, 100, 20, { face: 'heavy', fill: cinnabar.dark }) +
    gleam('36 104 32 92 42 80', 5, 0.85)
  );
};

export const bookOf = (word: string, tone: RampName) => {
  const cover = ramps[tone];
  return group(
    'rotate(-9 64 64)',
    path('M32 20H102V112H32Z', linear([paper.light, paper.dark], 0), rim(sandal)),
    line('M98 24V108M94 24V108', paper.deep, 1.4),
    solid('M24 16H92V110H24Z', cover, 60),
    line('M34 17V109', mix(cover.deep, '#000000', 0.2), 1.8),
    [28, 48, 68, 92].map((y) => line(`M25 ${y}H34`, paper.light, 2.2)).join(''),
    box(56, 26, 26, 60, 2, paper.light, rim(sandal, 1.8)),
    letters(word, 69, 30, 23, { face: 'heavy', vertical: true, fill: '#3a2015' }),
  );
};

/** The peach of long life, its tip turned up. */
export const peach = () =>
  path(
    'M72 8C72 24 110 38 110 72C110 98 88 110 64 110C38 110 18 96 18 72C18 38 56 30 72 8Z',
    linear([rose.dark, rose.mid, rose.light, '#fff0cf'], 96),
    rim(rose),
  ) +
  stroke(points('72 14 84 48 82 84'), 4, rose.dark, { opacity: 0.6 }) +
  group('translate(64 110) scale(-1 1)', leaf(0, 0, -16, 1.08)) +
  leaf(64, 110, -16, 1.08) +
  gleam('30 76 31 56 48 40', 6, 0.75);

/** A brocade case under a flower of red silk. */
export const gift = () =>
  solid('M16 70H112L107 114H21Z', gold, 50) +
  line('M24 78H104L101 107H27Z', gold.deep, 1.8, { opacity: 0.7 }) +
  strew('38 92, 90 92', (x, y) => line(`M${x - 8} ${y + 4}c-5 -9 5 -14 8 -7c4 -8 14 -1 8 7c-3 3 -7 0 -5 -3`, gold.deep, 2)) +
  solid('M26 36H102L118 58H10Z', gold, 70) +
  box(9, 57, 110, 15, 3, ...madeOf(gold)) +
  solid('M54 36H74L78 58V72L75 114H53L50 72V58Z', cinnabar, 0, 2) +
  [-1, 1]
    .map((side) =>
      group(`translate(64 42) scale(${side} 1)`, solid('M4 0C24 0 34 12 40 38L30 33L24 42C22 24 14 14 2 12Z', cinnabar, 60, 2)),
    )
    .join('') +
  blossom(64, 36, 28, cinnabar, 9) +
  blossom(64, 36, 18, cinnabar, 7) +
  dot(64, 36, 5.5, ...gilding(50, 1.6)) +
  gleam('16 62 26 61 40 62', 3.6, 0.8);

/** The same box without its flower, its lid thrown back: gold shines out of it. */
export const openedGift = () =>
  solid('M20 66L28 22H100L108 66Z', gold, 90) +
  path('M29 62L35 29H93L99 62Z', linear([cinnabar.dark, cinnabar.deep]), { stroke: gold.deep, 'stroke-width': 1.6 }) +
  dot(
    64,
    52,
    62,
    radial([
      [0, '#fffbe0', 0.95],
      [0.4, '#ffe08a', 0.6],
      [1, '#ffc861', 0],
    ]),
  ) +
  group('translate(14 22) scale(0.5)', oneIngot('gold')) +
  group('translate(50 22) scale(0.5)', oneIngot('gold')) +
  group('translate(30 30) scale(0.54)', oneIngot('gold')) +
  solid('M16 70H112L107 114H21Z', gold, 50) +
  line('M24 78H104L101 107H27Z', gold.deep, 1.8, { opacity: 0.7 }) +
  box(9, 66, 110, 10, 3, ...madeOf(gold)) +
  solid('M51 66H77L75 114H53Z', cinnabar, 0, 2);

export const hairpin = () =>
  group(
    'rotate(42 64 64)',
    path('M60 46L64 126L68 46Z', ...gilding(0, 2)),
    path('M64 52C36 54 30 28 44 14C50 20 54 20 64 4C74 20 78 20 84 14C98 28 92 54 64 52Z', ...gilding(60)),
    blossom(64, 32, 20, rose, 6),
    [44, 84].map((x) => dot(x, 36, 5, radial(['#ffffff', '#f4e0d4', '#b99a90'], 0.3, 0.3, 0.8), rim(sandal, 1.4))).join(''),
  ) +
  [0, 1, 2]
    .map(
      (i) =>
        line(`M${86 + i * 9} ${44 + i * 8}V${74 + i * 5}`, gold.mid, 2) +
        dot(86 + i * 9, 79 + i * 5, 4.6, jade.mid, rim(jade, 1.4)),
    )
    .join('');

/** A card that grants a person: their emblem in a framed silk leaf. */
export const card = (tone: RampName, emblemOf: string) =>
  group(
    'rotate(6 64 64)',
    path(notched(26, 8, 76, 112, 9), ...gilding(60)),
    path(notched(33, 15, 62, 98, 7), linear([ramps[tone].light, ramps[tone].mid, ramps[tone].dark]), {
      stroke: gold.deep,
      'stroke-width': 2,
    }),
    clip(path(notched(35, 17, 58, 94, 6), '#000'), group('translate(29 26) scale(0.55)', emblemOf)),
  );
