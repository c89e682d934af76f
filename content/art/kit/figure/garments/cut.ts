import { contour, mix, ramps, type Ramp } from '../../palette.ts';
import { dot, group, line, linear, path } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import type { Dress } from '../dress.ts';
import { blossom } from '../hair/jewels.ts';
import { both, brush, piece } from '../line.ts';
import { closeSleeve, drapeOf, hanging, type Drapes, type Sleeve } from '../sleeves.ts';

const { cinnabar, gold, paper } = ramps;

/** Neck and collarbones, down to where the gown begins. */
export const softNeck = (skin: string, low = 152) =>
  path(
    `M-16 44L-18 78C-32 91 -52 93 -64 101L-60 ${low}L60 ${low}L64 101C52 93 32 91 18 78L16 44Z`,
    linear([mix(skin, '#c8714f', 0.42), skin, skin], 90),
    { stroke: contour(skin), 'stroke-width': 1.6 },
  ) + line('M-30 104Q-14 110 -6 116M30 104Q14 110 6 116', mix(skin, '#a5573d', 0.6), 1.5, { opacity: 0.5 });

const gownFolds = [
  '-34 190 -54 360 -100 594',
  '-18 190 -30 380 -46 598',
  '0 190 -4 380 -8 604',
  '18 190 32 380 40 590',
  '34 190 62 360 98 596',
];
const gownRidges = ['-26 200 -42 380 -74 590', '10 200 16 400 16 590', '30 200 50 400 68 590'];

/** The toes of embroidered shoes below the hem. */
const toes = (ramp: Ramp) =>
  piece('M-62 586Q-74 604 -56 607Q-38 608 -34 590Z', ramp, 80, 1.7) +
  piece('M36 588Q34 610 58 614Q82 614 76 590Z', ramp, 80, 1.7) +
  line('M42 609Q58 616 74 608', '#f7ecd2', 2.6) +
  dot(62, 600, 3.4, gold.light, { stroke: gold.deep, 'stroke-width': 1 });

/** The hem breaks over the foot that stands ahead. */
const hemline = (y: number) =>
  `M-134 ${y - 8}Q-104 ${y + 12} -66 ${y + 4}Q-34 ${y - 2} -8 ${y + 12}Q12 ${y + 20} 30 ${y + 8}Q56 ${y - 10} 80 ${y + 4}Q108 ${y + 12} 134 ${y - 10}`;

/** Pleats from the chest or the waist to the floor. */
export const longSkirt = ({ robe, trim, weave, accent }: Dress, flowers: string, top = 170) =>
  toes(accent) +
  cloth(
    `${hemline(592)}C124 540 112 490 98 430C80 350 66 270 48 ${top}L-48 ${top}C-62 270 -76 340 -92 420C-104 480 -118 530 -134 584Z`,
    {
      ramp: robe,
      weave,
      pale: 0.08,
      folds: gownFolds,
      ridges: gownRidges,
      inside: band(hemline(584), 18, trim) + flowers,
    },
  );

const curl = 'M-14 6C-22 6 -22 -6 -12 -5C-12 -17 4 -18 6 -9C15 -14 23 -6 18 2C26 3 24 10 17 10L-8 10M-6 1C-9 -6 0 -9 2 -2';
const places = [
  [-84, 520, 1.25],
  [-54, 548, 0.85],
  [86, 532, 1.1],
  [60, 508, 0.75],
] as const;

/** Embroidery above the hem, of the same kind as what is woven into the cloth. */
const embroidery: Partial<Record<Dress['weave'], (thread: Ramp) => string>> = {
  clouds: (thread) => line(curl, contour(thread.dark), 5.4) + line(curl, thread.light, 3),
  bamboo: (thread) =>
    line('M0 24V-30M-5 -8H5M-5 8H5', thread.dark, 3.4) +
    piece('M1 -12C12 -24 22 -24 30 -20C22 -10 12 -7 1 -12ZM-1 4C-12 -8 -22 -8 -30 -4C-22 6 -12 9 -1 4Z', thread, 60, 1.2),
  waves: (thread) =>
    [14, 9, 4]
      .map((r, i) =>
        path(`M${-r * 1.5} 8A${r * 1.5} ${r * 1.5} 0 0 1 ${r * 1.5} 8Z`, i % 2 ? '#fffaf0' : thread.mid, {
          stroke: thread.dark,
          'stroke-width': 1.2,
        }),
      )
      .join(''),
  stars: (thread) => piece('M0 -20L4 -5L18 0L4 5L0 20L-4 5L-18 0L-4 -5Z', { ...thread, light: '#ffffff' }, 60, 1.3),
  coins: (thread) =>
    dot(0, 0, 15, thread.light, { stroke: thread.dark, 'stroke-width': 3 }) + piece('M-5 -5H5V5H-5Z', thread, 60, 1.3),
  lozenges: (thread) => piece('M0 -19L13 0L0 19L-13 0Z', thread, 60, 1.5) + piece('M0 -8L6 0L0 8L-6 0Z', gold, 60, 1),
};

export const sprays = (thread: Ramp, weave: Dress['weave'] = 'blossoms') => {
  const motif = embroidery[weave]?.(thread);
  return places
    .map(([x, y, size]) => (motif ? group(`translate(${x} ${y}) scale(${size})`, motif) : blossom(x, y, size * 17, thread)))
    .join('');
};

const ridges = ['62 108 86 160 96 210'];

/** A woman's sleeve falls from the forearm to the hip. */
const drapes: Drapes = {
  fold: {
    outline:
      'M52 98C76 104 96 150 104 206C110 256 108 300 100 344C78 354 52 348 36 336C36 300 26 262 10 232L8 200C26 199 38 188 43 168C47 146 48 118 52 98Z',
    mouth: 'M100 344C78 354 52 348 36 336L20 250Z',
    cuff: 'M104 334C78 344 52 338 32 326C34 296 22 262 6 224',
    folds: ['66 150 76 200 32 212', '94 216 70 250 34 238', '86 250 78 300 72 344'],
    ridges,
  },
  rest: {
    outline:
      'M52 98C76 104 98 150 106 206C113 256 114 300 108 342C94 352 74 350 60 342C70 300 72 262 66 232C64 214 60 206 54 196C54 180 46 160 46 146C48 130 48 112 52 98Z',
    mouth: 'M54 196C44 214 48 240 48 270C48 300 42 320 38 330Q46 340 60 342C78 290 78 230 54 196Z',
    cuff: 'M58 350C70 300 73 262 67 232C65 214 60 204 50 190',
    folds: ['64 140 84 196 60 206', '102 200 84 218 68 216', '98 236 96 290 88 346'],
    ridges,
    wrist: [
      [72, 211],
      [51, 212],
      [36, 212],
    ],
  },
  raise: {
    outline:
      'M52 98C78 104 102 152 108 204C112 246 108 290 100 330C84 342 60 338 46 326C52 280 50 230 42 194C40 180 38 170 32 162L36 138C42 142 48 141 52 135C55 120 54 108 52 98Z',
    mouth: 'M100 330C84 342 60 338 46 326L34 166Z',
    cuff: 'M104 320C84 332 62 328 42 316C50 274 46 230 38 196C36 182 34 172 28 160',
    folds: ['70 146 92 190 58 180', '102 204 78 222 46 198', '92 240 84 290 76 334'],
    ridges,
  },
  lift: {
    outline:
      'M52 98C78 104 104 152 110 204C115 246 113 290 106 328C92 338 72 336 60 328C72 284 76 244 70 214C67 196 62 188 54 180L54 152C56 146 56 140 54 130C55 120 54 108 52 98Z',
    mouth: 'M54 152C42 172 50 200 54 226C58 262 52 296 44 316Q50 326 60 328C82 270 84 190 54 152Z',
    cuff: 'M57 336C72 284 76 244 70 214C67 196 60 182 52 148',
    folds: ['70 142 96 188 66 180', '104 200 86 216 72 204', '102 236 98 290 90 332'],
    ridges,
    wrist: [
      [76, 188],
      [56, 172],
      [43, 162],
    ],
  },
  hang: {
    outline: 'M52 98C78 106 98 156 106 216C112 280 114 330 108 372C92 384 66 380 52 370C54 300 50 250 48 214L46 150Z',
    mouth: 'M108 372C92 384 66 380 52 370Z',
    cuff: 'M112 361C92 373 66 369 48 359',
    folds: ['70 150 86 230 86 366', '58 180 68 260 66 370'],
    ridges,
  },
  staff: {
    outline: 'M52 98C80 104 114 146 122 192C130 236 132 284 126 326C112 340 86 338 70 326C76 290 78 262 78 240L52 196L46 150Z',
    cuff: 'M106 222C90 238 82 286 90 316C100 326 116 324 120 314C126 286 126 236 106 222Z',
    folds: ['70 146 98 192 104 220', '116 204 114 214 108 222'],
    ridges,
    wrist: [
      [110, 216],
      [109, 234],
      [109, 246],
    ],
  },
};
export const bell =
  (dress: Dress, weave: Dress['weave'] = 'blossoms'): Sleeve =>
  (gesture, holding, reach) => {
    const { trim, robe, skin } = dress;
    const drape = drapeOf(drapes, gesture, holding);
    if (!drape) return closeSleeve({ ...dress, robe: trim, trim: robe }, 62, 0.9)(gesture, holding);
    return hanging(drape, { ramp: trim, weave, pale: 0.16, border: robe, wide: 15, skin }, holding, reach);
  };

export const gauze = (d: string, ramp: Ramp, degrees = 20) =>
  path(
    d,
    linear(
      [
        [0, ramp.light, 0.95],
        [0.5, ramp.mid, 0.85],
        [1, ramp.light, 0.6],
      ],
      degrees,
    ),
    { stroke: contour(ramp.dark), 'stroke-width': 1.7 },
  );

/** A long scarf that floats behind the hips and falls over the arms. */
export const scarfBehind = (flower: Ramp) =>
  gauze(
    'M-70 250C-132 262 -172 300 -168 360C-164 410 -200 430 -214 486C-180 470 -150 440 -146 392C-144 340 -120 312 -60 300Z',
    flower,
  ) + gauze('M70 330C130 372 176 330 190 392C202 450 164 486 176 548C140 520 150 468 160 424C166 384 120 420 64 366Z', flower);
export const scarfOver = (flower: Ramp) =>
  both(
    path(
      'M60 108C104 140 128 220 118 300C112 360 130 420 142 500L118 512C102 430 88 370 96 296C100 224 84 166 48 128Z',
      linear([
        [0, flower.light, 0.95],
        [1, flower.mid, 0.8],
      ]),
      { stroke: contour(flower.dark), 'stroke-width': 1.7 },
    ) + brush('66 124 108 200 108 300 126 490', 3, '#fffaf0', 0.6),
  );

export const bow = (y: number, ramp: Ramp = cinnabar) =>
  line(
    `M0 ${y + 4}C-6 ${y + 60} -12 ${y + 120} -8 ${y + 192}M0 ${y + 4}C8 ${y + 60} 10 ${y + 130} 12 ${y + 176}`,
    ramp.mid,
    4.4,
  ) + piece(`M0 ${y}C-26 ${y - 16} -30 ${y + 14} 0 ${y + 8}C30 ${y + 14} 26 ${y - 16} 0 ${y}Z`, ramp, 90, 1.4);

/** Crossed lapels of a short jacket tucked into the skirt. */
export const jacket = ({ trim, robe, accent, skin }: Dress) =>
  softNeck(skin) +
  cloth('M-30 90C-44 94 -56 96 -62 100L-54 236L54 236L62 100C56 96 44 94 30 90L0 168Z', {
    ramp: trim,
    weave: 'blossoms',
    pale: 0.16,
    folds: ['-40 130 -32 180 -34 232', '42 130 36 190 38 232'],
  }) +
  piece('M-27 88L0 150L27 88L20 82Q0 116 -20 82Z', paper, 80, 1.3) +
  band('M-31 88Q-20 121 1 157', 12, robe) +
  band('M31 88Q16 146 -34 206', 12, accent);
