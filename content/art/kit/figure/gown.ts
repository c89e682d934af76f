import { blossom } from './hair.ts';
import { band, cloth } from './cloth.ts';
import type { Body, Dress } from './dress.ts';
import { stroke } from '../brush.ts';
import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { line, linear, mirror, path } from '../svg.ts';

const { gold, cinnabar } = ramps;

/** High-waisted gown with a floating scarf. */
export function gown(dress: Dress, flower: Ramp): Body {
  const { robe, trim, weave, skin } = dress;
  const shawl = (ramp: Ramp, front: boolean) =>
    front
      ? path(
          'M60 108C104 140 128 220 118 300C112 360 130 420 142 500L118 512C102 430 88 370 96 296C100 224 84 166 48 128Z',
          linear([
            [0, ramp.light, 0.95],
            [1, ramp.mid, 0.8],
          ]),
          { stroke: contour(ramp.dark), 'stroke-width': 1.7 },
        ) +
        stroke(
          [
            [66, 124],
            [108, 200],
            [108, 300],
            [126, 490],
          ],
          3,
          '#fffaf0',
          { opacity: 0.6 },
        )
      : '';
  const over =
    'M52 98C76 104 96 150 104 206C110 256 108 300 100 344C78 354 52 348 36 336C36 300 26 262 10 232L8 200C28 200 42 188 50 172Z';
  const arm =
    path('M100 344C78 354 52 348 36 336L20 250Z', trim.deep) +
    cloth(over, {
      ramp: trim,
      weave: 'blossoms',
      pale: 0.2,
      folds: [
        [
          [66, 150],
          [76, 200],
          [32, 212],
        ],
        [
          [94, 216],
          [70, 250],
          [34, 238],
        ],
        [
          [86, 250],
          [78, 300],
          [72, 344],
        ],
      ],
      ridges: [
        [
          [62, 108],
          [86, 160],
          [96, 210],
        ],
      ],
      inside: band('M104 334C78 344 52 338 32 326C34 296 22 262 6 224', 15, robe),
    });
  const breeze = (d: string, ramp: Ramp) =>
    path(
      d,
      linear(
        [
          [0, ramp.light, 0.95],
          [0.5, ramp.mid, 0.85],
          [1, ramp.light, 0.6],
        ],
        20,
      ),
      { stroke: contour(ramp.dark), 'stroke-width': 1.7 },
    );
  const long = 'M-48 170C-70 300 -116 460 -136 586Q-68 612 0 600Q68 612 136 586C116 460 70 300 48 170Z';
  return {
    back:
      breeze(
        'M-70 250C-132 262 -172 300 -168 360C-164 410 -200 430 -214 486C-180 470 -150 440 -146 392C-144 340 -120 312 -60 300Z',
        flower,
      ) +
      breeze('M70 330C130 372 176 330 190 392C202 450 164 486 176 548C140 520 150 468 160 424C166 384 120 420 64 366Z', flower),
    front:
      cloth(long, {
        ramp: robe,
        weave: weave ?? 'blossoms',
        pale: 0.08,
        folds: [
          [
            [-34, 190],
            [-54, 360],
            [-100, 594],
          ],
          [
            [-18, 190],
            [-30, 380],
            [-48, 598],
          ],
          [
            [0, 190],
            [-2, 380],
            [2, 598],
          ],
          [
            [18, 190],
            [34, 380],
            [54, 598],
          ],
          [
            [34, 190],
            [60, 360],
            [104, 594],
          ],
        ],
        ridges: [
          [
            [-26, 200],
            [-42, 380],
            [-74, 590],
          ],
          [
            [10, 200],
            [18, 400],
            [28, 590],
          ],
        ],
        inside:
          band('M-142 572Q-68 600 0 588Q68 600 142 572', 18, trim) +
          blossom(-84, 520, 21, flower) +
          blossom(-58, 546, 14, flower) +
          blossom(86, 534, 18, flower) +
          blossom(64, 508, 11, flower),
      }) +
      path(
        'M-17 44L-19 80C-34 92 -54 94 -66 102L-60 152L60 152L66 102C54 94 34 92 19 80L17 44Z',
        linear([mix(skin, '#c8714f', 0.4), skin], 90),
        { stroke: contour(skin), 'stroke-width': 1.6 },
      ) +
      line('M-30 104Q-14 110 -6 116M30 104Q14 110 6 116', mix(skin, '#a5573d', 0.6), 1.5, { opacity: 0.6 }) +
      path('M-58 140Q0 112 58 140L54 200Q0 214 -54 200Z', linear([trim.mid, trim.dark]), {
        stroke: contour(trim.deep),
        'stroke-width': 2,
      }) +
      line('M-57 144Q0 117 57 144M-52 192Q0 206 48 192', gold.mid, 3) +
      [-24, 0, 24].map((x) => blossom(x, 164 - Math.abs(x) * 0.06, 10, flower)).join('') +
      mirror(arm) +
      arm +
      line('M0 204C-6 260 -12 320 -8 392M0 204C8 260 10 330 12 376', cinnabar.mid, 4.4) +
      path('M0 200C-26 184 -30 214 0 208C30 214 26 184 0 200Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), {
        stroke: cinnabar.deep,
        'stroke-width': 1.4,
      }) +
      shawl(flower, true) +
      mirror(shawl(flower, true)),
  };
}
