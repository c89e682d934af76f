import { blob } from '../brush.ts';
import { Chance } from '../chance.ts';
import { box, clip, dot, fade, group, line, linear, move, n, oval, path, pattern, radial, type Point } from '../svg.ts';
import { grove, knoll } from './chart.ts';
import type { Tree } from './land.ts';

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
  const currents = Array.from({ length: 12 }, () => {
    const breadth = chance.between(30, 70);
    return oval(
      chance.between(0, width),
      chance.between(breadth, height - breadth),
      chance.between(140, 300),
      breadth,
      chance.pick(['#2f7585', '#7fc0c2', '#3f8a98']),
      {
        opacity: chance.between(0.15, 0.35),
      },
    );
  });
  return box(0, 0, width, height, 0, '#5aa3ad') + fade(0.42, box(0, 0, width, height, 0, scale)) + currents.join('');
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
    grove(x - width * 0.3, y + height * 0.12, width * 0.1, 3, trees, `${seed} a`) +
    grove(x + width * 0.3, y - height * 0.08, width * 0.08, 3, trees, `${seed} b`)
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
