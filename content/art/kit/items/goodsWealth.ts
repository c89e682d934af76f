import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters, seal } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, bloom, cord, gilding, gleam, golden, leaf, madeOf, rim, solid, strew, tassel } from './paint.ts';
import { small } from './goodsBoxes.ts';

/** Money, and what can be turned into it. */
const { gold, cinnabar, jade, paper, sandal, moss, rose, indigo, silver, plum, ink } = ramps;

/** Pouch with a drawn string; what it holds looks out. */
export const pouch = (tone: RampName, word: string, inside = '') => {
  const ramp = ramps[tone];
  return (
    inside +
    path(
      'M40 48C18 62 8 110 30 114Q64 122 98 114C120 110 110 62 88 48Q64 58 40 48Z',
      radial([lighten(ramp.light, 0.2), ramp.mid, ramp.dark], 0.36, 0.3, 0.9),
      rim(ramp),
    ) +
    path('M40 50C30 40 34 30 42 34C48 26 56 30 64 34C72 30 80 26 86 34C94 30 98 40 88 50Q64 60 40 50Z', ...madeOf(ramp)) +
    cord('M40 50Q64 60 88 50', gold.dark, 7, gold.light, 3.4) +
    line('M66 56C58 70 50 64 52 76M66 56C74 70 82 64 78 78', gold.mid, 3.4) +
    letters(word, 64, 92, 30, { face: 'heavy', fill: gold.light, edge: ramp.deep, edgeWidth: 2 }) +
    gleam('26 100 24 82 36 64', 5.4, 0.6)
  );
};

/** Note that is paid out in silver, grain or men. */
export const note = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  const sheet = path('M30 12H98V116H30Z', linear([paper.light, paper.mid, paper.dark], 60), rim(sandal));
  return (
    group('rotate(16 64 64)', sheet) +
    group(
      'rotate(-4 64 64)',
      sheet,
      line('M37 19H91V109H37Z', ramp.mid, 5),
      line('M37 19H91V109H37Z', lighten(ramp.light, 0.4), 1.4, { 'stroke-dasharray': '3 4' }),
      box(44, 27, 40, 40, 2, lighten(ramp.light, 0.55), { stroke: ramp.dark, 'stroke-width': 1.8 }),
      letters(word, 64, 47, 36, { face: 'heavy', fill: ramp.deep }),
      line('M46 78H66M46 86H66M46 94H60', ramp.dark, 2.6),
      seal('兑', 77, 90, 10),
    )
  );
};

const key = (metal: Ramp, word: string, tag: Ramp) =>
  group(
    'rotate(-42 64 64)',
    solid('M58 42H70V108Q64 114 58 108ZM70 84H86V94H70ZM70 99H82V108H70Z', metal, 0),
    path(
      'M64 -6C76 -6 80 4 76 8C88 4 94 18 84 26C92 36 80 46 64 44C48 46 36 36 44 26C34 18 40 4 52 8C48 4 52 -6 64 -6ZM64 14A10 10 0 1 0 64.1 14Z',
      linear([lighten(metal.light, 0.3), metal.mid, metal.dark], 50),
      { 'fill-rule': 'evenodd', ...rim(metal) },
    ),
    gleam('48 32 46 18 56 6', 4, 0.85),
  ) +
  line('M34 44C30 56 34 62 38 68', cinnabar.mid, 3.4) +
  group(
    'translate(40 92) rotate(8)',
    solid('M-18 -16L-10 -26H10L18 -16V24H-18Z', tag, 60),
    dot(0, -18, 3.4, paper.light, rim(tag, 1.4)),
    letters(word, 0, 4, 26, { face: 'heavy', fill: gold.light, edge: tag.deep, edgeWidth: 1.8 }),
  );

export const treasuryKey = () => key(silver, '银', indigo);

export const granaryKey = () => key(gold, '仓', moss);

/** Grain barge. */
export const barge = () =>
  [
    [40, 54, 17],
    [74, 54, 17],
    [57, 40, 16],
  ]
    .map(
      ([x, y, r]) =>
        path(
          `M${x! - r!} ${y! + r!}C${x! - r! - 4} ${y! - 6} ${x! - 8} ${y! - r!} ${x} ${y! - r!}C${x! + 8} ${y! - r!} ${x! + r! + 4} ${y! - 6} ${x! + r!} ${y! + r!}Z`,
          linear([paper.light, paper.dark, sandal.light], 60),
          rim(sandal),
        ) + line(`M${x! - 7} ${y! - r! + 5}H${x! + 7}`, cinnabar.mid, 3.4),
    )
    .join('') +
  box(94, 8, 5, 62, 2, sandal.mid, rim(sandal, 1.8)) +
  path('M99 12C112 14 116 20 124 18V38C114 40 110 34 99 36Z', ...madeOf(moss, 90, 2)) +
  letters('漕', 110, 26, 15, { face: 'heavy', fill: '#fff3cf' }) +
  solid('M4 62C20 70 100 74 124 56C122 84 112 102 96 106H34C16 100 6 82 4 62Z', sandal, 70) +
  line('M9 76C40 84 92 84 119 72M16 90C44 96 88 96 111 88', sandal.deep, 2) +
  path(
    'M2 104C14 96 22 108 34 102C46 96 54 108 66 102C78 96 86 108 98 102C108 97 116 106 126 102V112Q64 124 2 112Z',
    linear([indigo.light, indigo.mid]),
    rim(indigo, 2.2),
  );

export const goldLeaf = () =>
  group(
    'rotate(-16 64 64)',
    stroke(points('64 74 66 100 78 122'), 7, gold.dark, rim(gold, 1.2), 0.6, 0.5),
    golden('M64 84C52 70 28 68 8 72C4 40 28 16 56 16L62 34L70 15C100 14 124 40 120 72C100 68 76 70 64 84Z'),
    line(
      'M64 80C50 56 34 50 18 54M64 80C54 46 42 32 32 30M64 80C74 46 86 32 96 30M64 80C78 56 94 50 110 54M64 80V40',
      gold.dark,
      2,
      { opacity: 0.75 },
    ),
    gleam('20 58 26 38 42 26', 5, 0.9),
  );

const coin = (x: number, y: number, r: number) =>
  dot(x, y, r, ...madeOf(gold, 60, 1.8)) +
  dot(x, y, r * 0.72, 'none', { stroke: gold.dark, 'stroke-width': 1.2 }) +
  box(x - r * 0.26, y - r * 0.26, r * 0.52, r * 0.52, 0, gold.deep);

/** Bowl that never empties. */
export const treasureBowl = (ingots: string) =>
  small(ingots, 64, 40, 0.72) +
  coin(24, 56, 12) +
  coin(104, 56, 12) +
  coin(42, 62, 10) +
  coin(86, 62, 10) +
  ball(64, 62, 8, cinnabar) +
  ball(32, 40, 6, jade) +
  ball(98, 38, 6, plum) +
  path('M8 64H120C122 92 100 112 64 112C28 112 6 92 8 64Z', ...madeOf(gold, 50)) +
  path('M4 60H124V71H4Z', ...gilding(10)) +
  [-1, 1]
    .map(
      (side) =>
        dot(64 + side * 56, 84, 8, 'none', { stroke: gold.deep, 'stroke-width': 7 }) +
        dot(64 + side * 56, 84, 8, 'none', { stroke: gold.light, 'stroke-width': 3 }),
    )
    .join('') +
  dot(64, 90, 16, cinnabar.mid, rim(cinnabar, 2.2)) +
  letters('聚', 64, 90, 23, { face: 'heavy', fill: gold.light }) +
  path('M36 110L30 122H42L46 112ZM92 110L98 122H86L82 112Z', linear([gold.mid, gold.dark]), rim(gold));

/** Red envelopes: one thin, one stuffed for New Year's Eve. */
export const envelope = () =>
  group('rotate(12 64 64)', box(34, 10, 66, 106, 5, linear([cinnabar.mid, cinnabar.dark]), rim(cinnabar))) +
  group(
    'rotate(-6 64 64)',
    box(28, 10, 68, 108, 5, ...madeOf(cinnabar, 60)),
    path('M28 14H96V30Q62 62 28 30Z', linear([cinnabar.light, cinnabar.mid]), rim(cinnabar, 2.2)),
    line('M33 20V32Q62 58 91 32V20', gold.mid, 2),
    dot(62, 50, 14, ...gilding(60)),
    letters('吉', 62, 50, 19, { face: 'heavy', fill: cinnabar.dark }),
    bloom(62, 92, 14, gold),
    line('M38 108H86', gold.mid, 2.4),
  );

export const newYearMoney = () =>
  cord('M34 10C56 30 74 30 96 10', cinnabar.dark, 6, cinnabar.light, 2.4) +
  strew('40 40, 64 30, 88 40, 34 66, 94 66, 46 88, 82 88, 64 62', (x, y) => coin(x, y, 17)) +
  line('M40 40L64 62L88 40M34 66L64 62L94 66M46 88L64 62L82 88', cinnabar.mid, 4) +
  path('M50 96H78V122H50Z', ...madeOf(cinnabar)) +
  letters('岁', 64, 109, 19, { face: 'heavy', fill: gold.light }) +
  tassel(38, 96, 0.6) +
  tassel(90, 96, 0.6);

export const pepper = () =>
  path(
    'M22 60C10 82 14 110 30 116Q64 124 98 116C114 110 118 82 106 60Z',
    linear([lighten(sandal.light, 0.3), sandal.light, sandal.mid], 50),
    rim(sandal),
  ) +
  path('M14 58C20 44 40 46 64 46C88 46 108 44 114 58Q110 72 64 72Q18 72 14 58Z', linear([paper.mid, sandal.light]), rim(sandal)) +
  strew('30 54, 42 46, 54 54, 66 44, 78 54, 90 46, 100 56, 48 38, 60 32, 74 36, 84 40, 38 60, 70 60, 88 60', (x, y, _, i) =>
    ball(x, y, 7, i % 4 ? ink : cinnabar, 1.6),
  ) +
  letters('椒', 64, 96, 29, { face: 'heavy', fill: sandal.deep, edge: '#fff3cf', edgeWidth: 1.2 }) +
  leaf(104, 40, -60, 0.5, moss);

export const glassCup = () =>
  path('M52 92H76L82 110H46Z', linear([indigo.light, indigo.mid]), rim(indigo)) +
  path('M34 110H94V118H34Z', ...gilding(0)) +
  path(
    'M10 44C14 78 36 98 64 98C92 98 114 78 118 44Z',
    linear(['#e9f6ff', indigo.light, mix(indigo.mid, jade.mid, 0.35)], 50),
    rim(indigo),
  ) +
  strew('-46 0.8, 46 0.8, -24 0.95, 24 0.95, 0 1', (turn, size) =>
    group(
      `rotate(${turn} 64 96)`,
      path(
        'M64 98C46 84 46 62 64 46C82 62 82 84 64 98Z',
        linear([
          [0, '#ffffff', 0.9],
          [0.6, '#bfe0f2', 0.75],
          [1, '#6ba3c4', 0.8],
        ]),
        { ...rim(indigo, 1.8), transform: `translate(${64 * (1 - size)} ${96 * (1 - size)}) scale(${size})` },
      ),
    ),
  ) +
  oval(64, 44, 54, 14, linear(['#ffffff', '#cfe6f2', indigo.light]), rim(indigo)) +
  oval(64, 46, 44, 9, linear([rose.light, cinnabar.light]), { stroke: indigo.light, 'stroke-width': 1.6 }) +
  dot(64, 76, 6, ...gilding(90, 1.6)) +
  gleam('26 72 18 60 16 52', 5, 0.95) +
  path('M100 14L103 24L113 27L103 30L100 40L97 30L87 27L97 24Z', '#ffffff', rim(indigo, 1.4));

export const coral = () => {
  const limb = (points: [number, number][], width: number) =>
    stroke(points, width, cinnabar.mid, rim(cinnabar, 2), 1, 0.5) +
    stroke(
      points.map(([x, y]) => [x - 2, y - 1] as const),
      width * 0.26,
      cinnabar.light,
    );
  return (
    limb(
      [
        [62, 104],
        [40, 78],
        [16, 66],
        [12, 44],
      ],
      14,
    ) +
    limb(
      [
        [66, 104],
        [90, 82],
        [112, 70],
        [116, 46],
      ],
      14,
    ) +
    limb(
      [
        [36, 76],
        [32, 50],
        [38, 28],
      ],
      11,
    ) +
    limb(
      [
        [92, 80],
        [94, 52],
        [86, 30],
      ],
      11,
    ) +
    limb(
      [
        [64, 106],
        [62, 66],
        [64, 30],
        [60, 6],
      ],
      16,
    ) +
    limb(
      [
        [63, 58],
        [48, 42],
        [50, 18],
      ],
      9,
    ) +
    limb(
      [
        [64, 50],
        [76, 36],
        [74, 14],
      ],
      9,
    ) +
    strew('12 40, 38 24, 60 4, 50 15, 74 11, 86 27, 116 42', (x, y) => ball(x, y, 6, silver, 1.5)) +
    solid('M30 100H98L90 118H38Z', jade) +
    path('M24 94H104V104H24Z', ...gilding(0)) +
    line('M44 111C50 106 54 112 60 108C66 112 72 106 84 111', jade.deep, 2)
  );
};

export const catsEye = () =>
  Array.from({ length: 12 }, (_, i) => group(`rotate(${i * 30} 64 64)`, ball(64, 13, 7, i % 3 ? silver : cinnabar, 1.6))).join(
    '',
  ) +
  dot(64, 64, 44, ...gilding(60)) +
  dot(64, 64, 36, radial(['#fff6b8', '#c9b24a', mix(moss.mid, gold.dark, 0.4), moss.deep], 0.4, 0.3, 0.85), rim(moss, 2.2)) +
  path('M64 30C72 46 72 82 64 98C56 82 56 46 64 30Z', linear(['#fffef2', '#fff8c9', '#ffffff'], 0)) +
  gleam('36 64 40 46 54 36', 5.4, 0.85);

export const ambergris = () =>
  path(
    'M64 66C36 52 12 34 12 14C22 4 38 6 46 2C52 -4 76 -4 82 2C90 6 106 4 116 14C116 34 92 52 64 66Z',
    linear(['#ffffff', rose.light, mix(rose.mid, plum.light, 0.5)], 70),
    rim(plum),
  ) +
  line('M64 62L26 16M64 62L46 8M64 62V2M64 62L82 8M64 62L102 16', plum.mid, 2, { opacity: 0.7 }) +
  path(
    'M8 78C14 62 36 64 48 66H80C92 64 114 62 120 78C116 104 94 118 64 118C34 118 12 104 8 78Z',
    linear([rose.light, mix(rose.mid, plum.light, 0.5), plum.mid], 60),
    rim(plum),
  ) +
  oval(64, 78, 52, 15, linear([plum.dark, plum.mid]), rim(plum, 2)) +
  path(
    'M34 78C30 58 44 44 62 44C84 42 98 58 94 78Q64 92 34 78Z',
    radial(['#fffdf2', '#f3dca8', gold.mid, sandal.light], 0.38, 0.3, 0.85),
    rim(sandal),
  ) +
  line('M46 66Q58 74 70 62T88 70', sandal.light, 2.4, { opacity: 0.7 }) +
  gleam('42 70 44 58 56 51', 5, 0.95) +
  strew('24 80 7, 104 80 7, 36 88 5', (x, y, r) => ball(x, y, r, silver, 1.6)) +
  letters('龙涎', 64, 104, 15, { face: 'heavy', fill: '#fff6df', edge: plum.deep, edgeWidth: 1.4 }) +
  line('M58 40C48 30 70 24 60 12M74 40C68 32 80 26 76 18', '#ffffff', 4, { opacity: 0.9 });

export const carpet = () =>
  solid('M30 34L118 20L112 94L26 108Z', cinnabar, 50) +
  line('M38 42L109 31L104 87L35 99Z', gold.mid, 4) +
  line('M46 50L101 41L97 80L43 90Z', indigo.mid, 5) +
  path('M72 46L92 62L72 84L54 68Z', linear([gold.light, gold.mid]), rim(gold, 2)) +
  bloom(72, 65, 12, cinnabar) +
  strew('50 54, 95 47, 48 84, 92 76', (x, y) => dot(x, y, 4, gold.light, rim(gold, 1.2))) +
  path(
    'M14 40C16 30 30 28 32 38L28 108C24 118 10 116 10 106Z',
    linear([cinnabar.light, cinnabar.mid, cinnabar.deep], 0),
    rim(cinnabar),
  ) +
  oval(22, 36, 10, 7, ...madeOf(cinnabar, 90, 2)) +
  [24, 38, 52, 66, 80].map((y) => line(`M${117 - (y - 24) * 0.08} ${y}l9 -1`, gold.light, 3)).join('');
