import { band, cloth, type Weave } from './cloth.ts';
import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { box, group, line, linear, path } from '../svg.ts';

const { gold, jade } = ramps;

/** Bodies hang from the neck at (0, 70); shoulders at y = 100, belt at y = 232, hem at y = 596. */
export interface Dress {
  robe: Ramp;
  trim: Ramp;
  under?: Ramp;
  weave?: Weave;
  skin: string;
}

export const gilt = (angle = 90) => linear([gold.light, gold.mid, gold.dark], angle);
export const giltEdge = { stroke: gold.deep, 'stroke-width': 1.3, 'stroke-linejoin': 'round' };

export interface Body {
  back: string;
  front: string;
}

export const neck = (skin: string) =>
  path('M-17 44L-19 82Q0 104 19 82L17 44Z', linear([mix(skin, '#a5573d', 0.45), skin]), {
    stroke: contour(skin),
    'stroke-width': 1.8,
  });

export function hand(x: number, y: number, turn: number, skin: string): string {
  const edge = mix(skin, '#5a2a1e', 0.75);
  return group(
    `translate(${x} ${y}) rotate(${turn})`,
    path(
      'M-12 -9C-4 -14 10 -13 15 -7C19 -1 17 9 9 12C1 14 -9 12 -13 7Z',
      linear([mix(skin, '#ffffff', 0.3), mix(skin, '#c8714f', 0.2)]),
      {
        stroke: edge,
        'stroke-width': 1.8,
      },
    ),
    line('M15 -5Q7 -5 2 -3M16 0Q8 0 3 2M14 6Q7 5 3 6', edge, 1.2, { opacity: 0.65 }),
  );
}

export const shoes = (ramp: Ramp) =>
  [-1, 1]
    .map(
      (side) =>
        path(
          `M${side * 12} 584L${side * 60} 584Q${side * 68} 608 ${side * 40} 612L${side * 20} 612Q${side * 8} 606 ${side * 12} 584Z`,
          linear([ramp.mid, ramp.deep]),
          { stroke: contour(ramp.deep), 'stroke-width': 2 },
        ) + line(`M${side * 14} 604L${side * 60} 604`, '#f7ecd2', 3.4),
    )
    .join('');

export const skirt = 'M-64 214C-84 330 -112 470 -126 588Q-62 606 0 598Q62 606 126 588C112 470 84 330 64 214Z';
export const torso = 'M-22 74C-44 88 -66 92 -80 106L-70 240L70 240L80 106C66 92 44 88 22 74Q0 100 -22 74Z';

export const shoulders = (robe: Ramp) => line('M-22 74C-44 88 -66 92 -80 106M22 74C44 88 66 92 80 106', contour(robe.dark), 2.4);

export const skirtFolds = [
  [
    [-30, 240],
    [-42, 380],
    [-70, 590],
  ],
  [
    [-8, 250],
    [-14, 420],
    [-24, 596],
  ],
  [
    [26, 240],
    [36, 400],
    [46, 594],
  ],
  [
    [48, 244],
    [74, 420],
    [98, 590],
  ],
] as const;
export const skirtRidges = [
  [
    [-46, 260],
    [-66, 420],
    [-92, 580],
  ],
  [
    [8, 260],
    [12, 420],
    [12, 590],
  ],
] as const;

export function sleeve({ robe, trim, weave }: Dress, inner: Ramp, joined: boolean): string {
  // The arm comes forward; the wide sleeve hangs from the forearm to the knee.
  const d = joined
    ? 'M74 100C98 112 118 168 122 218C124 266 110 330 96 408C72 420 40 414 22 398C24 330 16 280 4 236L2 196C32 194 56 174 63 138C66 122 70 110 74 100Z'
    : 'M74 100C100 112 122 170 126 228C130 300 128 370 120 430C100 440 74 438 58 428C62 350 60 300 58 236L62 150Z';
  return (
    path(joined ? 'M96 408C72 420 40 414 22 398C14 380 4 300 4 236Z' : 'M120 430C100 440 74 438 58 428Z', inner.deep) +
    cloth(d, {
      ramp: robe,
      weave,
      folds: joined
        ? [
            [
              [88, 150],
              [96, 210],
              [40, 214],
            ],
            [
              [112, 210],
              [84, 250],
              [24, 232],
            ],
            [
              [104, 250],
              [88, 320],
              [76, 400],
            ],
            [
              [62, 250],
              [58, 320],
              [50, 404],
            ],
          ]
        : [
            [
              [92, 150],
              [100, 230],
              [98, 420],
            ],
            [
              [72, 170],
              [82, 260],
              [78, 424],
            ],
          ],
      ridges: joined
        ? [
            [
              [84, 112],
              [108, 160],
              [114, 216],
            ],
            [
              [84, 260],
              [74, 330],
              [66, 400],
            ],
          ]
        : [
            [
              [86, 112],
              [114, 180],
              [116, 400],
            ],
          ],
      inside: joined
        ? band('M98 398C72 410 40 404 20 388C22 330 14 280 2 226', 22, trim)
        : band('M126 418C100 428 74 426 52 416', 24, trim),
    })
  );
}

export const belt = (trim: Ramp, plaques: boolean) =>
  path('M-72 222Q0 238 72 222L71 244Q0 260 -71 244Z', linear([trim.mid, trim.deep]), {
    stroke: contour(trim.deep),
    'stroke-width': 2,
  }) +
  (plaques
    ? [-52, -27, 0, 27, 52]
        .map((x) => box(x - 9, 229 + 5 - x * x * 0.0024, 18, 14, 3, linear(['#f2fff0', jade.mid, jade.dark], 50), giltEdge))
        .join('')
    : line('M-71 227Q0 243 71 227M-70 240Q0 256 70 240', gold.mid, 1.8));

export const pendant = (x: number, y: number, ramp: Ramp) =>
  group(
    `translate(${x} ${y})`,
    line('M0 0L0 22', gold.mid, 2.4),
    path('M0 20A13 13 0 1 1 -0.1 20ZM0 28A5 5 0 1 0 0.1 28Z', linear(['#f2fff0', jade.mid, jade.dark], 50), {
      'fill-rule': 'evenodd',
      ...giltEdge,
    }),
    path('M-5 47L5 47L9 96Q0 101 -9 96Z', linear([ramp.light, ramp.mid, ramp.dark]), { stroke: ramp.deep, 'stroke-width': 1.3 }),
    line('M-2 52L-4 94M2 52L3 95', ramp.deep, 0.9, { opacity: 0.6 }),
    box(-6, 42, 12, 7, 2, gilt(), giltEdge),
  );
