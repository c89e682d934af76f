import { contour, mix, ramps, type Ramp } from '../../palette.ts';
import { line, linear, path } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import type { Dress } from '../dress.ts';
import type { GestureName } from '../gestures.ts';
import { blossom } from '../hair/jewels.ts';
import { both, brush, piece } from '../line.ts';
import { closeSleeve, type Sleeve } from '../sleeves.ts';

const { cinnabar, paper } = ramps;

/** Neck and collarbones, down to where the gown begins. */
export const softNeck = (skin: string, low = 152) =>
  path(
    `M-16 44L-18 78C-32 91 -52 93 -64 101L-60 ${low}L60 ${low}L64 101C52 93 32 91 18 78L16 44Z`,
    linear([mix(skin, '#c8714f', 0.42), skin, skin], 90),
    { stroke: contour(skin), 'stroke-width': 1.6 },
  ) + line('M-30 104Q-14 110 -6 116M30 104Q14 110 6 116', mix(skin, '#a5573d', 0.6), 1.5, { opacity: 0.5 });

const gownFolds = [
  '-34 190 -54 360 -100 594',
  '-18 190 -30 380 -48 598',
  '0 190 -2 380 2 598',
  '18 190 34 380 54 598',
  '34 190 60 360 104 594',
];
const gownRidges = ['-26 200 -42 380 -74 590', '10 200 18 400 28 590'];

/** Pleats from the chest or the waist to the floor. */
export const longSkirt = ({ robe, trim, weave }: Dress, flowers: string, top = 170) =>
  cloth(`M-48 ${top}C-70 300 -116 460 -136 586Q-68 612 0 600Q68 612 136 586C116 460 70 300 48 ${top}Z`, {
    ramp: robe,
    weave,
    pale: 0.08,
    folds: gownFolds,
    ridges: gownRidges,
    inside: band('M-142 572Q-68 600 0 588Q68 600 142 572', 18, trim) + flowers,
  });

/** Blossoms at the hem. */
export const sprays = (flower: Ramp) =>
  blossom(-84, 520, 21, flower) + blossom(-58, 546, 14, flower) + blossom(86, 534, 18, flower) + blossom(64, 508, 11, flower);

interface Drape {
  outline: string;
  mouth: string;
  cuff: string;
  folds: readonly string[];
}

/** A woman's sleeve falls from the forearm to the hip. */
const drapes: Partial<Record<GestureName, Drape>> = {
  fold: {
    outline:
      'M52 98C76 104 96 150 104 206C110 256 108 300 100 344C78 354 52 348 36 336C36 300 26 262 10 232L8 200C26 199 38 188 43 168C47 146 48 118 52 98Z',
    mouth: 'M100 344C78 354 52 348 36 336L20 250Z',
    cuff: 'M104 334C78 344 52 338 32 326C34 296 22 262 6 224',
    folds: ['66 150 76 200 32 212', '94 216 70 250 34 238', '86 250 78 300 72 344'],
  },
  raise: {
    outline:
      'M52 98C78 104 102 152 108 204C112 246 108 290 100 330C84 342 60 338 46 326C52 280 50 230 42 194C40 180 38 170 32 162L36 138C42 142 48 141 52 135C55 120 54 108 52 98Z',
    mouth: 'M100 330C84 342 60 338 46 326L34 166Z',
    cuff: 'M104 320C84 332 62 328 42 316C50 274 46 230 38 196C36 182 34 172 28 160',
    folds: ['70 146 92 190 58 180', '102 204 78 222 46 198', '92 240 84 290 76 334'],
  },
  hang: {
    outline: 'M52 98C78 106 98 156 106 216C112 280 114 330 108 372C92 384 66 380 52 370C54 300 50 250 48 214L46 150Z',
    mouth: 'M108 372C92 384 66 380 52 370Z',
    cuff: 'M112 361C92 373 66 369 48 359',
    folds: ['70 150 86 230 86 366', '58 180 68 260 66 370'],
  },
  staff: {
    outline: 'M52 98C80 104 112 146 118 192C122 236 120 282 112 324C96 336 72 334 58 322C62 290 66 262 78 240L52 196L46 150Z',
    mouth: 'M112 324C96 336 72 334 58 322C62 290 72 256 80 240L116 244Z',
    cuff: 'M116 313C96 325 74 323 54 311C60 284 66 258 80 236',
    folds: ['70 146 98 192 70 220', '110 212 104 270 94 328'],
  },
};
export const bell =
  (dress: Dress, weave: Dress['weave'] = 'blossoms'): Sleeve =>
  (gesture, holding) => {
    const { trim, robe } = dress;
    const drape = drapes[gesture];
    if (!drape) return closeSleeve({ ...dress, robe: trim, trim: robe }, 62, 0.9)(gesture, holding);
    return (
      path(drape.mouth, trim.deep) +
      cloth(drape.outline, {
        ramp: trim,
        weave,
        pale: 0.16,
        folds: drape.folds,
        ridges: ['62 108 86 160 96 210'],
        inside: band(drape.cuff, 15, robe),
      })
    );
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
