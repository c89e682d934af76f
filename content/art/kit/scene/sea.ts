import { blob } from '../brush.ts';
import { Chance } from '../chance.ts';
import { ramps } from '../palette.ts';
import { blur, box, clip, dot, fade, group, line, linear, move, n, oval, path, pattern, radial, type Point } from '../svg.ts';
import { grove, knoll } from './chart.ts';
import { cloud, type Tree } from './land.ts';

/** Open sea: round waves as court painters draw them, darker currents, and a glitter here and there. Its edges match other sheets. */
export function sea(width: number, height: number, seed: string): string {
  const chance = new Chance(seed);
  const scale = pattern(
    80,
    40,
    box(0, 0, 80, 40, 0, '#5aa3ad') +
      [
        [0, 40],
        [80, 40],
        [40, 20],
        [40, 60],
        [0, 0],
        [80, 0],
      ]
        .map(([x, y]) => [38, 27, 16].map((r) => dot(x!, y!, r, '#5aa3ad', { stroke: '#8fc9cb', 'stroke-width': 1.6 })).join(''))
        .join(''),
  );
  // Deep and shallow water run into each other; sheets must match, so both keep off the edges.
  const depths = Array.from({ length: Math.round(height / 190) }, (_, i) => {
    const breadth = chance.between(40, 80);
    return oval(
      chance.between(0, width),
      chance.between(breadth + 60, height - breadth - 60),
      chance.between(180, 380),
      breadth,
      i % 2 ? '#8fd0cc' : '#2f7585',
      { opacity: chance.between(0.3, 0.5) },
    );
  });
  const crests = Array.from({ length: Math.round(height / 64) }, () => {
    const [x, y, size] = [chance.between(20, width - 60), chance.between(20, height - 20), chance.between(0.7, 1.2)];
    return `M${n(x)} ${n(y)}q${n(12 * size)} ${n(-15 * size)} ${n(26 * size)} ${n(-4 * size)}q${n(-9 * size)} ${n(-2 * size)} ${n(-8 * size)} ${n(6 * size)}M${n(x + 30 * size)} ${n(y + 2)}q${n(14 * size)} ${n(-10 * size)} ${n(30 * size)} 0`;
  });
  return (
    box(0, 0, width, height, 0, '#5aa3ad') +
    fade(0.3, box(0, 0, width, height, 0, scale)) +
    blur(26, ...depths) +
    line(crests.join(''), '#eafaf7', 2.6, { opacity: 0.62 })
  );
}

export interface Isle {
  x: number;
  y: number;
  width: number;
  height: number;
  trees?: readonly Tree[];
  soil?: 'grass' | 'sand' | 'snow';
}

const soils = {
  grass: ['#c6cf8c', '#a3b96d', '#86a35c', '#6f9a84'],
  sand: ['#f0dba6', '#dfc184', '#c9a261', '#c99a5c'],
  snow: ['#ffffff', '#e4ecec', '#c3d3d9', '#a8bcc6'],
} as const;

/** Land in the sea: foam, a sand shore, green inside, a hill at its back. The middle stays free for what is built there. */
export function isle({ x, y, width, height, trees = ['pine'], soil = 'grass' }: Isle, seed: string): string {
  const chance = new Chance(seed);
  const rough = Array.from({ length: 11 }, () => chance.between(0.86, 1.1));
  const shore = (reach: number) =>
    blob(
      rough.map((k, i): Point => {
        const turn = (i / rough.length) * Math.PI * 2;
        return [x + Math.cos(turn) * (width / 2) * k * reach, y + Math.sin(turn) * (height / 2) * k * reach];
      }),
    );
  const [light, mid, dark, rock] = soils[soil];
  return (
    path(shore(1.24), '#a9dcd8', { opacity: 0.3 }) +
    line(shore(1.17), '#e9faf5', 3, { opacity: 0.6, 'stroke-dasharray': '60 22 24 18' }) +
    path(shore(1.09), '#dff3ea', { opacity: 0.75 }) +
    move(0, height * 0.05, path(shore(1.02), '#8f7446')) +
    path(shore(1.02), linear(['#f7e8bd', '#e3cb92'])) +
    path(shore(0.88), linear([light, mid, dark]), { stroke: dark, 'stroke-width': 2 }) +
    clip(
      path(shore(0.88), '#000'),
      Array.from({ length: 7 }, () =>
        oval(
          x + chance.between(-0.4, 0.4) * width,
          y + chance.between(-0.4, 0.4) * height,
          width * 0.14,
          height * 0.07,
          chance.pick([light, dark]),
          { opacity: 0.5 },
        ),
      ).join(''),
    ) +
    knoll(
      x - width * chance.between(0.02, 0.2),
      y - height * 0.1,
      width * chance.between(0.42, 0.66),
      height * chance.between(0.5, 0.95),
      rock,
      mid,
    ) +
    (trees.length
      ? grove(x - width * 0.3, y + height * 0.12, width * 0.1, 3, trees, `${seed} a`) +
        grove(x + width * 0.3, y - height * 0.08, width * 0.08, 3, trees, `${seed} b`)
      : '')
  );
}

/** The rose of the winds on old charts. */
export const compass = (x: number, y: number, r: number) =>
  move(
    x,
    y,
    dot(
      0,
      0,
      r * 1.2,
      radial([
        [0, '#fff6d8', 0.5],
        [1, '#fff6d8', 0],
      ]),
    ),
    dot(0, 0, r * 0.78, 'none', { stroke: '#f7e8bd', 'stroke-width': 2.4, opacity: 0.9 }),
    dot(0, 0, r * 0.66, 'none', { stroke: '#f7e8bd', 'stroke-width': 1.4, opacity: 0.8 }),
    [45, 135, 225, 315, 0, 90, 180, 270]
      .map((turn, i) => {
        const long = i < 4 ? r * 0.62 : r;
        return group(
          `rotate(${turn})`,
          path(`M0 ${n(-long)}L${n(r * 0.13)} ${n(-r * 0.13)}L0 0Z`, '#fff6d8'),
          path(`M0 ${n(-long)}L${n(-r * 0.13)} ${n(-r * 0.13)}L0 0Z`, i === 4 ? '#bf3a2b' : '#284768'),
        );
      })
      .join(''),
  );

/** A whale that shows its back. */
export const whale = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(4, 6, 66, 9, '#2f7585', { opacity: 0.4 }),
      line('M-18 -34C-18 -56 -34 -60 -40 -52M-18 -34C-18 -58 -2 -62 4 -52', '#eafaf7', 5),
      path('M-54 4C-52 -26 -22 -38 10 -30C36 -24 46 -8 58 4Z', linear(['#6d8ba6', '#3d5f7d']), {
        stroke: '#152a43',
        'stroke-width': 3,
      }),
      path('M66 4C64 -12 72 -18 80 -32C84 -20 92 -18 102 -20C98 -6 86 2 78 4Z', linear(['#6d8ba6', '#3d5f7d']), {
        stroke: '#152a43',
        'stroke-width': 3,
      }),
      dot(-34, -8, 3, '#152a43'),
      line('M-60 6q12 -7 24 0t24 0t24 0t24 0t24 0t24 0t24 0', '#eafaf7', 3.4, { opacity: 0.9 }),
    ),
  );

/** The way that a pilot has drawn from one anchorage to the next. */
export const course = (d: string) =>
  line(d, '#284768', 7, { 'stroke-dasharray': '20 19', opacity: 0.5, transform: 'translate(2 3)' }) +
  line(d, '#fff3cf', 6, { 'stroke-dasharray': '20 19' });

/** Where a ship drops anchor: a buoy on its chart mark. */
export const anchorage = (x: number, y: number) =>
  oval(x, y, 24, 11, 'none', { stroke: '#fff3cf', 'stroke-width': 3.4 }) +
  dot(x, y - 3, 8, ramps.cinnabar.mid, { stroke: ramps.cinnabar.deep, 'stroke-width': 2.2 });

/** A landing stage that leads from the shore to one side. */
export const jetty = (x: number, y: number, way: 1 | -1) =>
  group(
    `translate(${x} ${y}) scale(${way} 1)`,
    line('M8 6V20M34 8V24M60 10V26', ramps.sandal.deep, 6),
    path('M-14 -8L70 -2L66 14L-18 8Z', linear([ramps.sandal.light, ramps.sandal.mid]), {
      stroke: ramps.sandal.deep,
      'stroke-width': 2.6,
    }),
    line('M2 -6L-2 8M18 -5L14 10M34 -4L30 11M50 -3L46 12', ramps.sandal.deep, 1.8),
  );

/** A thunderstorm over a rough sea. */
export const storm = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      blur(9, oval(0, 66, 92, 20, '#1c4355', { opacity: 0.55 })),
      line('M-54 -6l-16 56M-34 -4l-18 62M-12 -2l-18 60M12 -2l-18 62M36 -4l-16 58M58 -8l-14 50', '#cfe6ec', 2.6, {
        opacity: 0.75,
      }),
      path('M4 -8L-18 26L-2 24L-14 58L22 14L4 16L18 -8Z', linear([ramps.gold.light, ramps.gold.mid]), {
        stroke: ramps.gold.deep,
        'stroke-width': 2.2,
        'stroke-linejoin': 'round',
      }),
      cloud(-102, -66, 168, '#7b8ea6', 0.95),
      cloud(-52, -52, 160, '#5c6f8b', 0.98),
      line(
        'M-82 70q12 -20 26 -6q-10 -1 -9 7M-34 78q14 -22 30 -7q-11 -1 -10 8M20 74q14 -22 30 -7q-11 -1 -10 8M62 64q10 -16 22 -5',
        '#eafaf7',
        4,
      ),
    ),
  );

/** A wind that helps: it blows to the side of `way`. */
export const breeze = (x: number, y: number, size: number, way: 1 | -1) =>
  group(
    `translate(${x} ${y}) scale(${n((way * size) / 100)} ${n(size / 100)})`,
    line('M-92 0C-40 -12 10 10 54 -2C86 -12 84 -44 60 -42C44 -40 44 -22 58 -22', '#f2fbf8', 5.4, { opacity: 0.85 }),
    line('M-70 18C-30 8 20 26 74 14C96 10 102 32 86 36C76 38 72 28 80 24', '#f2fbf8', 4.4, { opacity: 0.8 }),
    line('M-60 -20C-36 -28 -10 -16 20 -22M-40 38Q0 30 36 38', '#f2fbf8', 3.6, { opacity: 0.7 }),
  );

/** Water that goes round and down: ships keep off. */
export const maelstrom = (x: number, y: number, size: number) =>
  group(
    `translate(${x} ${y}) scale(${n(size / 100)} ${n(size / 190)})`,
    dot(
      0,
      0,
      104,
      radial([
        [0, '#123646', 0.95],
        [0.45, '#23596a', 0.7],
        [1, '#2f7585', 0],
      ]),
    ),
    [0, 120, 240]
      .map((turn) =>
        group(
          `rotate(${turn})`,
          line('M96 0C84 58 20 84 -24 58C-56 36 -50 -12 -20 -22C0 -28 16 -14 12 2', '#eafaf7', 5, { opacity: 0.8 }),
        ),
      )
      .join(''),
  );
