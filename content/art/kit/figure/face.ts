import { stroke } from '../brush.ts';
import { ink, mix, ramps } from '../palette.ts';
import { blur, clip, dot, fade, group, line, linear, mirror, move, n, oval, path, radial } from '../svg.ts';

/**
 * Heads are drawn around (0, 0): chin at y = 60, crown of the skull at y = -64, ears at x = 43.
 * The features slide sideways by `turn`, which is enough to make a flat face look at someone.
 */
export interface FaceTraits {
  woman?: boolean;
  child?: boolean;
  turn?: number;
  /** 0 fair, 1 weathered. */
  tan?: number;
  /** Painted face of a boss, instead of skin. */
  complexion?: string;
  age?: number;
  mood?: 'calm' | 'smile' | 'stern';
  beard?: 'none' | 'moustache' | 'goatee' | 'long' | 'full';
  forehead?: boolean;
  /** Small departures from the ideal face, each about -1 to 1; they make one person differ from the next. */
  look?: Look;
}

export interface Look {
  eyes: number;
  slant: number;
  apart: number;
  jaw: number;
  brows: number;
  mouth: number;
}
const plainLook: Look = { eyes: 0, slant: 0, apart: 0, jaw: 0, brows: 0, mouth: 0 };

const hairInk = '#2a1d1b';

export const skinOf = ({ woman, child, tan = 0.2, complexion }: FaceTraits) =>
  complexion ?? mix(woman || child ? '#ffeedd' : '#fbe0c4', '#d99b6c', tan * 0.75);

function eye(woman: boolean, child: boolean, stern: boolean): string {
  const height = child ? 8.4 : woman ? 6.8 : stern ? 4.4 : 5.2;
  const almond = `M-10.5 2.6C-7 ${n(-height * 0.9)} 3 ${n(-height * 1.25)} 11.5 -2.6C8 ${n(height * 0.75)} -4 ${n(height * 0.95)} -10.5 2.6Z`;
  const iris = child ? 6.6 : woman ? 5.9 : 4.9;
  return [
    path(almond, '#fffaf2'),
    clip(
      path(almond, '#000'),
      dot(
        0.4,
        -0.6,
        iris,
        radial(
          [
            [0, '#8d5a34'],
            [0.55, '#4f2d1d'],
            [1, '#1f1210'],
          ],
          0.5,
          0.75,
          0.6,
        ),
      ),
      dot(0.4, -0.8, iris * 0.45, '#120a0a'),
      path('M-13 -9L14 -9L14 -3.4C4 -6.6 -6 -5 -12 2Z', '#5a3528', { opacity: 0.35 }),
    ),
    dot(-1.7, -2.8, iris * 0.3, '#ffffff'),
    dot(2.4, 1.6, iris * 0.14, '#ffffff', { opacity: 0.7 }),
    stroke(
      [
        [-11.5, 3.4],
        [-6, -height * 0.62],
        [2, -height * 0.98],
        [9, -4.2],
        [woman ? 16 : 13.5, woman ? -7.6 : -4.8],
      ],
      woman || child ? 3.9 : 3.3,
      hairInk,
      {},
      0.25,
      0.05,
    ),
    line(`M-6 ${n(height * 0.72)}Q3 ${n(height * 0.86)} 9 0.6`, '#8a5040', 0.9, { opacity: 0.6 }),
    line(`M-8 ${n(-height * 0.95)}Q1 ${n(-height * 1.7)} 11 -7`, '#a8664e', 0.9, { opacity: 0.65 }),
  ].join('');
}

function brow(woman: boolean, child: boolean, mood: string, age: number): string {
  const colour = mix(hairInk, '#cfc7bd', age > 0.75 ? 0.55 : 0);
  if (child)
    return stroke(
      [
        [-8, 0],
        [0, -3.4],
        [9, -1],
      ],
      3.4,
      colour,
      { opacity: 0.85 },
      0.4,
      0.2,
    );
  if (woman)
    return stroke(
      [
        [-10, 0.6],
        [-2, -2.8],
        [7, -2.8],
        [15, 2],
      ],
      2.7,
      colour,
      { opacity: 0.88 },
      0.3,
      0.04,
    );
  return mood === 'stern'
    ? stroke(
        [
          [-11, 3.6],
          [-2, -2],
          [7, -5.6],
          [16, -4.6],
        ],
        6.4,
        colour,
        {},
        0.45,
        0.04,
      )
    : stroke(
        [
          [-11, 0.4],
          [-3, -3.2],
          [6, -4],
          [15, 0.2],
        ],
        4.8,
        colour,
        {},
        0.4,
        0.04,
      );
}

function beard(kind: NonNullable<FaceTraits['beard']>, age: number, x: number): string {
  const colour = mix(hairInk, '#e4ddd2', age > 0.7 ? 0.82 : age > 0.5 ? 0.25 : 0);
  const edge = mix(colour, ink, 0.55);
  const moustache = [1, -1]
    .map((side) =>
      stroke(
        [
          [x + side * 1.5, 27.5],
          [x + side * 9, 28.5],
          [x + side * 16, 35],
          [x + side * (kind === 'moustache' ? 19 : 20), kind === 'moustache' ? 40 : 52],
        ],
        4.6,
        colour,
        {},
        0.3,
        0.03,
      ),
    )
    .join('');
  if (kind === 'none') return '';
  if (kind === 'moustache') return moustache;
  if (kind === 'goatee')
    return (
      moustache +
      stroke(
        [
          [x, 43.5],
          [x + 0.5, 56],
          [x - 1, 84],
        ],
        11,
        colour,
        {},
        0.5,
        0.03,
      ) +
      line(`M${x} 48Q${x + 1} 62 ${x - 1} 74`, edge, 0.8, { opacity: 0.4 })
    );
  const length = kind === 'long' ? 152 : 92;
  const wide = kind === 'long' ? 24 : 37;
  const body =
    kind === 'long'
      ? `M${x - 13} 43C${x - 24} 70 ${x - 22} 108 ${x - 3} ${length}C${x + 20} 112 ${x + 25} 70 ${x + 13} 43Q${x} 50 ${x - 13} 43Z`
      : `M-43 12C-45 44 -34 78 ${x - 4} ${length}C34 80 46 44 43 12C38 30 27 34 ${x + 12} 33Q${x} 47 ${x - 12} 33C-27 34 -38 30 -43 12Z`;
  const loose = [-0.9, -0.62, -0.34, 0, 0.34, 0.62, 0.9]
    .map((k) =>
      stroke(
        [
          [x + k * wide * 0.7, 46],
          [x + k * wide * 1.08, 72],
          [x + k * wide * 0.62, length + 4 - Math.abs(k) * 34],
        ],
        7,
        colour,
        {},
        0.4,
        0.02,
      ),
    )
    .join('');
  const strands = [-0.66, -0.36, -0.08, 0.26, 0.56]
    .map((k) =>
      stroke(
        [
          [x + k * wide * 0.7, 48],
          [x + k * wide * 1.05, 70],
          [x + k * wide * 0.4, length - 14 - Math.abs(k) * 26],
        ],
        2.2,
        age > 0.7 ? edge : '#8a6a5a',
        { opacity: 0.5 },
      ),
    )
    .join('');
  return (
    path(body, linear([mix(colour, '#8a6a5a', 0.28), colour, colour]), { stroke: edge, 'stroke-width': 1.2 }) +
    loose +
    strands +
    moustache
  );
}

export function face(traits: FaceTraits): string {
  const { woman = false, child = false, turn = 0, age = 0.3, mood = 'calm', look = plainLook } = traits;
  const x = turn * 6;
  const skin = skinOf(traits);
  const shade = mix(skin, '#c8714f', 0.42);
  const outline = mix(skin, '#5a2a1e', 0.78);
  const j = look.jaw * 3;
  const shape = child
    ? `M-45 -6C-48 26 -30 53 ${x - 3} 56C34 54 48 26 45 -6C44 -52 -44 -52 -45 -6Z`
    : woman
      ? `M-42 -10C${-44 - j} 20 ${-34 - j} 41 ${x - 11 - j} 54Q${x} 60 ${x + 11 + j} 54C${35 + j} 41 ${45 + j} 20 42 -10C41 -54 -41 -54 -42 -10Z`
      : `M-42 -12C-43 14 ${-38 - j} 36 ${x - 16 - j} 55Q${x} 63 ${x + 16 + j} 55C${38 + j} 36 43 14 42 -12C40 -54 -40 -54 -42 -12Z`;
  const eyeY = child ? 9 : 5;
  const gap = (child ? 20.5 : 19.5) + look.apart * 1.3;
  const wide = 1 + look.eyes * 0.1 + (woman ? 0.08 : 0);
  const both = (draw: (side: number) => string) =>
    [-1, 1]
      .map((side) =>
        move(
          x + side * gap * (side * turn > 0 ? 0.93 : 1.02),
          eyeY,
          group(`scale(${n(side * wide * (side * turn > 0 ? 0.94 : 1))} ${n(wide)}) rotate(${n(-look.slant * 4)})`, draw(side)),
        ),
      )
      .join('');
  const ears = [-1, 1]
    .map((side) =>
      path(`M${side * 40} -4C${side * 52} -12 ${side * 53} 8 ${side * 47} 18Q${side * 43} 24 ${side * 39} 17Z`, shade, {
        stroke: outline,
        'stroke-width': 1.6,
      }),
    )
    .join('');
  const mouthY = child ? 37 : 39;
  const mouth = woman
    ? move(
        x,
        mouthY,
        group(
          `scale(${n(1.04 + look.mouth * 0.1)} 1)`,
          path('M-9.4 -1.8Q-4.4 -4.4 0 -2.4Q4.4 -4.4 9.4 -1.8Q5 6.6 0 6.6Q-5 6.6 -9.4 -1.8Z', linear(['#b8323a', '#e26a62'])),
          stroke(
            [
              [-10.6, -2.8],
              [-4, 0.8],
              [0, 0.2],
              [4, 0.8],
              [10.6, -2.8],
            ],
            1.7,
            '#7a1f26',
            {},
            0.3,
            0.3,
          ),
          oval(-1, 3.8, 3, 1, '#ffd9cf', { opacity: 0.8 }),
        ),
      )
    : stroke(
        [
          [x - 11, mouthY - (mood === 'smile' || child ? 2.6 : mood === 'stern' ? -1.4 : 0.6)],
          [x, mouthY + (child ? 2.4 : 0.6)],
          [x + 11, mouthY - (mood === 'smile' || child ? 3 : mood === 'stern' ? -1.6 : 0.9)],
        ],
        2.7,
        '#8a3a30',
        {},
        0.2,
        0.2,
      ) + oval(x, mouthY + 6, 5.4, 1.7, '#c8715c', { opacity: 0.45 });
  const wrinkles =
    age > 0.6
      ? [-1, 1]
          .map(
            (side) =>
              line(`M${x + side * 11} 25Q${x + side * 19} 30 ${x + side * 20} 39`, shade, 1.4, { opacity: 0.8 }) +
              line(`M${x + side * 34} 10l${side * 5} 3M${x + side * 34} 13l${side * 4} 5`, shade, 1, { opacity: 0.7 }),
          )
          .join('')
      : '';
  return [
    woman ? '' : ears,
    path(shape, linear([mix(skin, '#fffaf0', 0.35), skin, mix(skin, shade, 0.3)], 70), { stroke: outline, 'stroke-width': 2.2 }),
    clip(
      path(shape, '#000'),
      blur(
        5,
        path(`M${26 + x} -60C${34 + x} -10 ${36 + x} 20 ${6 + x} 66L70 70L70 -60Z`, shade, { opacity: 0.42 }),
        oval(0, -50, 60, 20, shade, { opacity: 0.62 }),
      ),
      woman
        ? [-1, 1]
            .map((side) =>
              oval(
                x + side * (gap + 9),
                eyeY - 5,
                13,
                8,
                radial([
                  [0, '#e5606a', 0.55],
                  [1, '#e5606a', 0],
                ]),
              ),
            )
            .join('')
        : '',
      [-1, 1]
        .map((side) =>
          oval(
            x + side * 27,
            child ? 26 : 23,
            13,
            9,
            radial([
              [0, '#ee7d6c', woman || child ? 0.5 : 0.24],
              [1, '#ee7d6c', 0],
            ]),
          ),
        )
        .join(''),
    ),
    both((side) => eye(woman, child, mood === 'stern')),
    [-1, 1]
      .map((side) =>
        move(
          x + side * gap * 1.02,
          eyeY - (child ? 16 : woman ? 16 : 12.5) - look.brows * 1.4,
          side < 0 ? mirror(brow(woman, child, mood, age)) : brow(woman, child, mood, age),
        ),
      )
      .join(''),
    child
      ? line(`M${x - 2} 25Q${x} 27 ${x + 2} 25`, shade, 1.8)
      : stroke(
          woman
            ? [
                [x + turn * 4 + 3, 19],
                [x + turn * 4 + 3.4, 24],
                [x + turn * 2, 26],
              ]
            : [
                [x + turn * 3 + 2.6, 9],
                [x + turn * 4 + 4, 20],
                [x + turn * 3 + 4.4, 25.5],
                [x - 2, 27.5],
              ],
          woman ? 2 : 2.4,
          mix(shade, '#7a3524', 0.3),
          { opacity: 0.8 },
          0.05,
          0.3,
        ),
    fade(0.7, path(`M${x - 0.5} 10Q${x + 2} 18 ${x - 0.5} 23Q${x - 2.4} 18 ${x - 0.5} 10Z`, '#fffaf0')),
    mouth,
    wrinkles,
    woman && traits.forehead !== false
      ? move(
          x,
          -19,
          [-1, 0, 1]
            .map((k) => group(`rotate(${k * 36})`, path('M0 3.4Q-3.4 -2.5 0 -7.4Q3.4 -2.5 0 3.4Z', ramps.cinnabar.mid)))
            .join('') + dot(0, 4.6, 1.3, ramps.cinnabar.mid),
        )
      : '',
    beard(traits.beard ?? 'none', age, x),
  ].join('');
}
