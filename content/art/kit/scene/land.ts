import { blob, stroke } from '../brush.ts';
import { Chance } from '../chance.ts';
import { mix, ramps, type Ramp } from '../palette.ts';
import {
  blur,
  box,
  clip,
  dot,
  fade,
  group,
  line,
  linear,
  linearAt,
  move,
  n,
  oval,
  path,
  radial,
  sink,
  type Point,
} from '../svg.ts';

/** A ridge line by repeated halving: rough near by, calm far away. */
function ridge(chance: Chance, width: number, height: number, peaks: number, rough: number): Point[] {
  // A single peak ends at the ground on both sides. A range goes on beyond the picture's edges.
  const low = () => (peaks === 2 ? 20 : -height * chance.between(0.05, 0.4));
  let points: Point[] = Array.from({ length: peaks + 1 }, (_, i) => [
    (i / peaks) * width,
    i % 2 ? -height * chance.between(0.6, 1) : low(),
  ]);
  for (let pass = 0, swing = height * rough; pass < 4; pass++, swing *= 0.48) {
    points = points.flatMap((point, i) => {
      const next = points[i + 1];
      return next
        ? [point, [(point[0] + next[0]) / 2, (point[1] + next[1]) / 2 + chance.between(-swing, swing)] as Point]
        : [point];
    });
  }
  return points;
}

export interface Range {
  seed: string;
  width: number;
  height: number;
  colour: string;
  mist: string;
  peaks?: number;
  rough?: number;
  texture?: number;
}

/** One fold of ink-wash mountains, its foot lost in mist; (0, 0) is the left foot. */
export function mountains({ seed, width, height, colour, mist, peaks = 7, rough = 0.2, texture = 0.35 }: Range): string {
  const chance = new Chance(seed);
  const crest = ridge(chance, width, height, peaks, rough);
  const d = 'M0 40L' + crest.map(([x, y]) => `${n(x)} ${n(y)}`).join('L') + `L${width} 40Z`;
  // Every peak has a side in shade, cut by a broken spur and lost in the mist below; fine strokes run down the slopes on both sides.
  const shade = mix(colour, '#1d3a4a', 0.55);
  const step = Math.max(1, Math.round(crest.length / peaks));
  const spurs = Array.from({ length: Math.ceil(peaks / 2) }, (_, i) => {
    const top = (2 * i + 1) * step;
    const slope = crest.slice(top, Math.min(crest.length, top + step + 1));
    const [peak, foot] = [crest[top], slope[slope.length - 1]];
    if (!peak || !foot) return '';
    const fall = 30 - peak[1];
    const spur = [0.75, 0.52, 0.3, 0.12].map((k, j): Point => [
      peak[0] + (j % 2 ? -1 : 1) * fall * 0.07 + fall * 0.12 * k,
      peak[1] + fall * k,
    ]);
    return path(
      'M' + [...slope, ...spur].map(([x, y]) => `${n(x)} ${n(y)}`).join('L') + 'Z',
      linear([
        [0, shade, texture],
        [0.5, shade, texture * 0.9],
        [1, shade, 0],
      ]),
    );
  });
  const creases = crest.slice(1, -1).map(([x, y], i) => {
    const lean = Math.sign(crest[i + 2]![1] - crest[i]![1]) || 1;
    const long = chance.between(0.12, 0.42) * (40 - y);
    return stroke(
      [
        [x, y + 2],
        [x + lean * long * 0.34, y + long * 0.5],
        [x + lean * long * 0.5, y + long],
      ],
      chance.between(1.5, 5),
      mix(colour, '#1d2a33', 0.5),
      { opacity: chance.between(0.1, texture) },
      0.4,
      0.02,
    );
  });
  return sink(
    -height * 0.28,
    30,
    width,
    -height * 1.4,
    path(
      d,
      linearAt(
        [0, -height],
        [0, 30],
        [
          [0, colour],
          [0.6, mix(colour, mist, 0.45)],
          [1, mist],
        ],
      ),
    ),
    clip(path(d, '#000'), spurs.join(''), creases.join('')),
    line('M' + crest.map(([x, y]) => `${n(x)} ${n(y)}`).join('L'), mix(colour, '#1d2a33', 0.45), 1.6, { opacity: 0.55 }),
  );
}

/** Clouds 220 wide with their curls. Below they end in scallops or trail off: none is cut off flat. */
const clouds = [
  [
    'M14 56C-4 54 0 34 18 38C14 16 46 8 58 24C68 -2 112 -4 120 20C138 6 168 16 164 36C184 28 206 38 202 52C200 65 178 67 170 58C162 70 132 71 122 60C112 71 84 71 74 60C64 70 36 69 28 60C22 63 16 61 14 56Z',
    'M34 46C30 34 46 30 48 42M86 40C80 22 104 18 106 36C106 46 94 46 94 38M146 46C142 34 158 32 160 44',
  ],
  [
    'M0 58C40 57 68 56 84 47C74 33 92 17 108 28C112 5 150 1 158 24C176 13 201 26 194 44C213 41 217 57 205 61C195 67 180 66 172 59C160 70 137 70 126 60C106 67 56 65 0 58Z',
    'M126 38C121 21 144 16 146 33C146 43 134 43 134 35M172 46C168 35 184 33 185 44M70 57C92 58 102 54 106 44',
  ],
  [
    'M12 55C-1 47 8 32 24 36C24 13 58 7 68 28C84 15 109 26 104 43C122 38 138 45 140 51C166 55 196 54 220 48C192 64 160 68 134 61C122 70 104 70 94 61C80 72 54 72 44 61C32 67 18 65 12 55Z',
    'M40 42C34 24 58 20 60 36C60 46 48 46 48 38M82 48C78 36 94 34 96 45M112 54C122 50 130 54 142 58',
  ],
  [
    'M0 50C24 54 41 50 48 42C43 26 66 15 80 28C86 3 130 1 138 26C156 17 177 28 170 43C184 51 200 53 220 48C205 62 182 66 164 59C152 70 130 70 120 60C108 70 84 70 74 60C54 68 20 64 0 50Z',
    'M100 40C94 22 118 18 120 35C120 46 108 45 108 37M62 46C58 35 73 32 75 43M148 46C145 36 158 34 160 43',
  ],
] as const;

/** A scroll of cloud with curled ends, as on court robes. Where it floats decides which of them it is. */
export function cloud(x: number, y: number, width: number, colour = '#fffaf0', opacity = 0.9): string {
  const [d, curls] = new Chance(`cloud ${n(x)} ${n(y)} ${n(width)}`).pick(clouds);
  return move(
    x,
    y,
    group(
      `scale(${n(width / 220)})`,
      fade(opacity, path(d, linear([colour, mix(colour, '#bcd0d4', 0.45)])), line(curls, mix(colour, '#7fa0a8', 0.6), 2.6)),
    ),
  );
}

export const mist = (x: number, y: number, width: number, height: number, colour: string, opacity = 0.8) =>
  oval(
    x,
    y,
    width / 2,
    height / 2,
    radial([
      [0, colour, opacity],
      [0.55, colour, opacity * 0.6],
      [1, colour, 0],
    ]),
  );

/** A crown of foliage: dark bed, lit clumps, dabbed leaves. */
function foliage(chance: Chance, x: number, y: number, size: number, ramp: Ramp, flat = 0.72): string {
  const lumps = Array.from({ length: 6 }, (_, i): [number, number, number] => {
    const a = (i / 6) * Math.PI * 2;
    return [x + Math.cos(a) * size * 0.52, y + Math.sin(a) * size * 0.4 * flat, size * chance.between(0.46, 0.62)];
  });
  const round = (cx: number, cy: number, r: number) =>
    blob(
      Array.from({ length: 9 }, (_, i) => {
        const a = (i / 9) * Math.PI * 2;
        const k = r * chance.between(0.86, 1.12);
        return [cx + Math.cos(a) * k, cy + Math.sin(a) * k * flat] as Point;
      }),
    );
  const dabs = Array.from({ length: 26 }, () => {
    const a = chance.between(0, Math.PI * 2);
    const r = Math.sqrt(chance.next()) * size * 0.9;
    const up = Math.sin(a) < 0.1;
    return oval(
      x + Math.cos(a) * r,
      y + Math.sin(a) * r * flat,
      size * 0.07,
      size * 0.05,
      up ? mix(ramp.light, '#ffffff', 0.15) : ramp.dark,
      { opacity: up ? 0.7 : 0.5 },
    );
  });
  return (
    lumps.map(([a, b, r]) => path(round(a, b + size * 0.1, r), ramp.deep, { opacity: 0.9 })).join('') +
    lumps.map(([a, b, r]) => path(round(a, b, r * 0.94), linear([ramp.light, ramp.mid, ramp.dark], 70))).join('') +
    dabs.join('')
  );
}

export type Tree = 'pine' | 'plum' | 'willow' | 'maple' | 'bamboo';

/** A tree whose root stands on (x, y); `size` is its height. */
export function tree(kind: Tree, x: number, y: number, size: number, seed: string | number = 1): string {
  const chance = new Chance(`${kind}/${seed}`);
  const s = size / 100;
  const bark = mix(ramps.sandal.deep, ramps.ink.dark, 0.3);
  const limb = (points: readonly Point[], width: number) =>
    stroke(points, width, bark, {}, 0.9, 0.15) +
    stroke(
      points.map(([a, b]) => [a - width * 0.16, b] as Point),
      width * 0.3,
      ramps.sandal.light,
      { opacity: 0.55 },
      0.5,
      0.1,
    );
  const ground = oval(4, 1, 26, 5, '#1d0f0b', { opacity: 0.28 });
  const draw: Record<Tree, () => string> = {
    pine: () =>
      limb(
        [
          [0, 2],
          [-5, -26],
          [5, -52],
          [-3, -78],
        ],
        10,
      ) +
      limb(
        [
          [1, -44],
          [18, -54],
          [30, -52],
        ],
        5,
      ) +
      limb(
        [
          [-2, -34],
          [-20, -46],
          [-31, -44],
        ],
        5,
      ) +
      (
        [
          [-27, -48, 19],
          [27, -56, 18],
          [-14, -68, 18],
          [13, -76, 17],
          [-2, -90, 15],
        ] as const
      )
        .map(
          ([a, b, r]) =>
            path(
              blob([
                [a - r, b + 3],
                [a - r * 0.6, b - r * 0.38],
                [a, b - r * 0.55],
                [a + r * 0.6, b - r * 0.38],
                [a + r, b + 3],
                [a, b + r * 0.3],
              ]),
              linear([mix(ramps.moss.mid, ramps.jade.mid, 0.4), ramps.jade.dark, ramps.jade.deep]),
              { stroke: ramps.jade.deep, 'stroke-width': 0.8 },
            ) +
            Array.from({ length: 9 }, (_, i) =>
              line(
                `M${n(a + (i - 4) * r * 0.19)} ${n(b + r * 0.16)}l${n((i - 4) * 0.7)} ${n(-r * 0.44)}`,
                ramps.moss.light,
                0.7,
                {
                  opacity: 0.6,
                },
              ),
            ).join(''),
        )
        .join(''),
    plum: () =>
      limb(
        [
          [0, 2],
          [-8, -24],
          [4, -44],
          [-6, -70],
        ],
        9,
      ) +
      limb(
        [
          [0, -36],
          [20, -52],
          [34, -72],
        ],
        5,
      ) +
      limb(
        [
          [-4, -28],
          [-24, -46],
          [-36, -62],
        ],
        5,
      ) +
      (
        [
          [-32, -58, 23],
          [30, -64, 24],
          [10, -54, 20],
          [-4, -80, 30],
        ] as const
      )
        .map(([a, b, r]) => foliage(chance, a, b, r, ramps.rose, 0.8))
        .join(''),
    maple: () =>
      limb(
        [
          [0, 2],
          [3, -26],
          [-3, -56],
        ],
        9,
      ) +
      limb(
        [
          [0, -30],
          [16, -46],
          [26, -56],
        ],
        5,
      ) +
      (
        [
          [-24, -52, 25],
          [24, -56, 26],
          [0, -78, 30],
        ] as const
      )
        .map(([a, b, r]) => foliage(chance, a, b, r, { light: '#f6c06a', mid: '#dd7a3a', dark: '#a5431f', deep: '#5f2114' }))
        .join(''),
    willow: () =>
      limb(
        [
          [0, 2],
          [-5, -30],
          [3, -64],
          [-4, -84],
        ],
        9,
      ) +
      foliage(chance, -16, -76, 22, ramps.moss) +
      foliage(chance, 16, -78, 22, ramps.moss) +
      foliage(chance, -2, -90, 26, ramps.moss) +
      Array.from({ length: 44 }, (_, i) => {
        const a = -44 + i * 2;
        const top = -84 + Math.abs(a) * 0.5;
        const fall = chance.between(34, 62);
        return stroke(
          [
            [a * 0.7, top],
            [a * 1.1, top + fall * 0.5],
            [a * 1.16 + 3, top + fall],
          ],
          1.9,
          i % 3 ? ramps.moss.mid : ramps.moss.light,
          { opacity: 0.9 },
          0.6,
          0.1,
        );
      }).join(''),
    bamboo: () =>
      [-12, -4, 5, 13]
        .map(
          (a, i) =>
            line(`M${a} 2Q${a + 2} -50 ${a + i * 3 - 4} -96`, ramps.moss.dark, 2.6) +
            line(`M${a} 2Q${a + 2} -50 ${a + i * 3 - 4} -96`, ramps.moss.light, 1) +
            Array.from({ length: 9 }, () => {
              const h = chance.between(30, 98);
              const side = chance.pick([-1, 1]);
              return stroke(
                [
                  [a, -h],
                  [a + side * 7, -h + 1],
                  [a + side * 15, -h + 8],
                ],
                4,
                chance.pick([ramps.moss.mid, ramps.moss.dark, ramps.jade.dark]),
                {},
                0.2,
                0.02,
              );
            }).join(''),
        )
        .join(''),
  };
  return move(x, y, group(`scale(${n(s)})`, ground, draw[kind]()));
}

export function rock(x: number, y: number, size: number, seed: string | number = 1): string {
  const chance = new Chance(`rock/${seed}`);
  const points = Array.from({ length: 8 }, (_, i): Point => {
    const a = Math.PI + (i / 7) * Math.PI;
    const k = size * chance.between(0.75, 1.1);
    return [Math.cos(a) * k, Math.sin(a) * k * 0.8];
  });
  const d = 'M' + points.map(([a, b]) => `${n(a)} ${n(b)}`).join('L') + 'Z';
  return move(
    x,
    y,
    oval(size * 0.1, 0, size * 1.1, size * 0.2, '#1d0f0b', { opacity: 0.3 }),
    path(d, linear(['#d6d5c6', '#98a09a', '#59645f'], 60), {
      stroke: '#333b39',
      'stroke-width': 1.6,
      'stroke-linejoin': 'round',
    }),
    points
      .slice(1, -1)
      .map(([a, b], i) =>
        i % 2
          ? stroke(
              [
                [a, b],
                [a * 0.6, b * 0.5],
                [a * 0.7, -2],
              ],
              size * 0.08,
              '#333b39',
              { opacity: 0.5 },
            )
          : '',
      )
      .join(''),
  );
}

/** Still water with drawn ripples and a few lotus leaves. */
export function water(d: string, bounds: readonly [number, number, number, number], seed = 1, leaves = 6): string {
  const [x, y, width, height] = bounds;
  const chance = new Chance(`water/${seed}`);
  const ripples = Array.from({ length: Math.round((width * height) / 5200) }, () => {
    const [a, b, w] = [x + chance.between(0, width), y + chance.between(0, height), chance.between(12, 42)];
    return line(`M${n(a)} ${n(b)}q${n(w / 4)} -4 ${n(w / 2)} 0t${n(w / 2)} 0`, '#f2fbf4', 1.7, {
      opacity: chance.between(0.25, 0.6),
    });
  });
  const pads = Array.from({ length: leaves }, () => {
    const [a, b, r] = [x + chance.between(0.1, 0.9) * width, y + chance.between(0.2, 0.85) * height, chance.between(9, 17)];
    return (
      oval(a, b + 2, r, r * 0.42, ramps.jade.deep, { opacity: 0.5 }) +
      path(
        `M${n(a)} ${n(b)}L${n(a + r * 0.95)} ${n(b - r * 0.12)}A${n(r)} ${n(r * 0.42)} 0 1 1 ${n(a + r * 0.8)} ${n(b + r * 0.24)}Z`,
        linear([ramps.moss.light, ramps.moss.dark]),
        { stroke: ramps.moss.deep, 'stroke-width': 0.8 },
      ) +
      (chance.next() > 0.5
        ? move(
            a,
            b - r * 0.3,
            [-40, -14, 14, 40]
              .map((t) =>
                group(
                  `rotate(${t})`,
                  path('M0 0C-5 -5 -4 -13 0 -16C4 -13 5 -5 0 0Z', linear(['#fff0ee', ramps.rose.mid]), {
                    stroke: ramps.rose.dark,
                    'stroke-width': 0.6,
                  }),
                ),
              )
              .join(''),
          )
        : '')
    );
  });
  return (
    path(d, linear(['#a9d3cf', '#6ba9ab', '#3f7f8a'])) +
    clip(path(d, '#000'), ripples.join(''), pads.join(''), blur(4, line(d, '#24535d', 9, { opacity: 0.55 })))
  );
}

/** Loose petals on the wind. */
export function petals(width: number, height: number, count: number, seed: string): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, () =>
    group(
      `translate(${n(chance.between(0, width))} ${n(chance.between(0, height))}) rotate(${n(chance.between(0, 360))}) scale(${n(chance.between(0.6, 1.3))})`,
      path('M-8 0C-5 -6 4 -6 8 0C4 4 -4 5 -8 0Z', chance.pick([ramps.rose.light, ramps.rose.mid, '#fff0ee']), { opacity: 0.9 }),
    ),
  ).join('');
}

export function stars(width: number, height: number, count: number, seed: string): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, () =>
    dot(chance.between(0, width), chance.between(0, height), chance.between(1, 3.4), '#fff6dc', {
      opacity: chance.between(0.4, 1),
    }),
  ).join('');
}

export const sky = (width: number, height: number, colours: readonly string[]) =>
  box(0, 0, width, height, 0, linear(colours)) +
  dot(width * 0.7, height * 0.34, width * 0.05, '#fff8e0', { opacity: 0.95 }) +
  dot(
    width * 0.7,
    height * 0.34,
    width * 0.24,
    radial([
      [0, '#fff3d0', 0.55],
      [1, '#fff3d0', 0],
    ]),
  );
