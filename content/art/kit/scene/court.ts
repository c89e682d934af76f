import { Chance } from '../chance.ts';
import { ramps } from '../palette.ts';
import { lantern } from './hall.ts';
import { box, clip, dot, fade, group, line, linear, move, n, oval, path, type Point } from '../svg.ts';

/** The carved way in the middle of a court, with a kerb on both sides. */
export function carvedWay(x: number, top: number, bottom: number, width: number): string {
  const slab = 96;
  const cloud =
    'M-52 12C-70 12 -68 -12 -52 -10C-50 -30 -18 -28 -18 -10C-8 -24 22 -22 20 -4C38 -14 60 4 46 16H-52M-40 5C-44 -7 -28 -12 -28 0M2 5C-2 -7 14 -12 14 2';
  const slabs = Array.from({ length: Math.ceil((bottom - top) / slab) }, (_, i) =>
    move(
      x,
      top + i * slab,
      line(`M${-width / 2} 0H${width / 2}`, '#a89a78', 2),
      i % 2
        ? ''
        : fade(
            0.5,
            group(
              `translate(0 ${slab / 2 + 2}) scale(0.86 0.6)`,
              line(cloud, '#fffaf0', 5, { transform: 'translate(1.5 2)' }),
              line(cloud, '#a08f6a', 4),
            ),
          ),
    ),
  );
  const kerb = (side: number) =>
    box(x + (side * width) / 2 - 9, top, 18, bottom - top, 3, linear(['#c9bc98', '#f6eed6', '#b3a580'], 0), {
      stroke: '#8f8263',
      'stroke-width': 1.4,
    });
  return (
    box(x - width / 2, top, width, bottom - top, 0, linear(['#e2d6b4', '#efe6cb', '#e0d2ad'], 0)) +
    slabs.join('') +
    kerb(-1) +
    kerb(1)
  );
}

/** A bed of lawn with a stone rim, for the edges of a court. */
export function lawn(d: string): string {
  return (
    line(d, '#8f8263', 15) +
    line(d, '#efe6cb', 11) +
    path(d, linear(['#a9b96c', '#839f52', '#6f8f48'])) +
    clip(path(d, '#000'), line(d, '#4d6a3d', 12, { opacity: 0.4, transform: 'translate(3 5)' }))
  );
}

/** A carved post that waits for its lantern. */
export const post = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(5, 1, 22, 5, '#1d0f0b', { opacity: 0.35 }),
      path('M-13 0L-9 -12H9L13 0Z', '#c9bc98', { stroke: '#6f6449', 'stroke-width': 2 }),
      line('M0 -10V-104', ramps.sandal.deep, 8),
      line('M-1 -10V-104', ramps.cinnabar.mid, 4),
      line('M0 -102Q0 -112 14 -112', ramps.gold.dark, 4),
    ),
  );

/** Lantern on a carved post. */
export const lampPost = (x: number, y: number, size: number) =>
  post(x, y, size) + lantern(x + size * 0.16, y - size, size * 0.42);

/** White garden wall with a tiled cap and a fretted window. */
export function gardenWall(x: number, y: number, width: number, height = 84): string {
  const windows = Array.from({ length: Math.floor(width / 130) }, (_, i) =>
    move(
      65 + i * 130 + (width % 130) / 2,
      -height * 0.52,
      path('M-20 -14H20V14H-20Z', '#6f8a80', { stroke: '#8f8263', 'stroke-width': 3 }),
      line('M-20 0H20M0 -14V14M-10 -14V14M10 -14V14M-20 -7H20M-20 7H20', '#f1e9d4', 2),
    ),
  );
  const cap = Array.from(
    { length: Math.round(width / 11) },
    (_, i) =>
      line(`M${5 + i * 11} ${-height - 15}V${-height + 2}`, ramps.ink.deep, 2.6) +
      dot(5 + i * 11, -height + 3, 3.4, ramps.ink.light, { stroke: ramps.ink.deep, 'stroke-width': 1 }),
  ).join('');
  return move(
    x,
    y,
    box(0, -2, width, 11, 2, '#1d0f0b', { opacity: 0.25 }),
    box(
      0,
      -height,
      width,
      height,
      0,
      linear([
        [0, '#b9ab8c'],
        [0.25, '#f6efdd'],
        [1, '#ddd0b2'],
      ]),
      { stroke: '#7b6f54', 'stroke-width': 1.6 },
    ),
    box(0, -14, width, 14, 0, '#8c8f88', { stroke: '#565b57', 'stroke-width': 1.4 }),
    ...windows,
    box(-5, -height - 16, width + 10, 18, 3, linear([ramps.ink.light, ramps.ink.dark]), {
      stroke: ramps.ink.deep,
      'stroke-width': 1.8,
    }),
    cap,
    line(`M-6 ${-height - 17}H${width + 6}`, ramps.ink.dark, 6),
  );
}

/** Bronze vessel for incense. */
export const vessel = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 60)})`,
      oval(4, 1, 32, 6, '#1d0f0b', { opacity: 0.35 }),
      line('M-14 -8L-20 0M14 -8L20 0M0 -6V2', ramps.gold.deep, 7),
      path('M-30 -34C-30 -6 -16 -4 0 -4C16 -4 30 -6 30 -34Z', linear([ramps.gold.light, ramps.gold.dark, ramps.gold.deep], 20), {
        stroke: ramps.gold.deep,
        'stroke-width': 2,
      }),
      path('M-28 -34C-40 -40 -38 -54 -28 -52M28 -34C40 -40 38 -54 28 -52', 'none', {
        stroke: ramps.gold.dark,
        'stroke-width': 5,
      }),
      oval(0, -35, 32, 6, ramps.gold.mid, { stroke: ramps.gold.deep, 'stroke-width': 2 }),
    ),
  );

/** Bronze vessel with a thread of smoke. */
export const censer = (x: number, y: number, size: number) =>
  vessel(x, y, size) +
  move(
    x,
    y,
    group(`scale(${n(size / 60)})`, line('M-2 -42C-12 -58 10 -66 0 -84C-8 -98 10 -106 4 -120', '#ffffff', 5, { opacity: 0.38 })),
  );

export const flowerBed = (points: readonly Point[], seed: string) => {
  const chance = new Chance(seed);
  return points
    .map(([x, y]) =>
      Array.from({ length: 9 }, () => {
        const [a, b] = [x + chance.between(-26, 26), y + chance.between(-9, 9)];
        return (
          oval(a, b, 9, 6, chance.pick([ramps.moss.dark, ramps.moss.mid])) +
          dot(a + 2, b - 5, 4.2, chance.pick([ramps.rose.mid, ramps.rose.light, ramps.gold.light, ramps.cinnabar.light]), {
            stroke: ramps.rose.deep,
            'stroke-width': 0.6,
          })
        );
      }).join(''),
    )
    .join('');
};
