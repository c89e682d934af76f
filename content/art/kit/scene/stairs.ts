import { mix, ramps } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { box, clip, dot, group, line, linear, move, n, oval, path, radial } from '../svg.ts';

const { cinnabar, gold } = ramps;
const [stone, joint] = ['#e6dcc2', '#8f8263'];

/** A post of a white balustrade, its head carved into a bud; (0, 0) is its foot. */
const post = (tall: number) =>
  box(-8, -tall, 16, tall, 2, linear(['#f8f1dd', '#d9ccaa', '#a99f86'], 0), { stroke: joint, 'stroke-width': 1.8 }) +
  path(
    `M-9 ${-tall}H9L7 ${-tall - 6}C13 ${-tall - 16} 6 ${-tall - 26} 0 ${-tall - 32}C-6 ${-tall - 26} -13 ${-tall - 16} -7 ${-tall - 6}Z`,
    '#f4ecd4',
    {
      stroke: joint,
      'stroke-width': 1.8,
    },
  );

/** White balustrade seen from the front; (x, y) is the left end of its foot. */
export function balustrade(x: number, y: number, width: number, tall = 62): string {
  const bays = Math.max(1, Math.round(width / 96));
  const bay = width / bays;
  return move(
    x,
    y,
    box(0, -6, width, 8, 0, '#cfc19c', { stroke: joint, 'stroke-width': 1.4 }),
    Array.from({ length: bays }, (_, i) =>
      move(
        i * bay,
        0,
        box(8, -tall * 0.84, bay - 16, tall * 0.78, 3, linear([stone, '#cdbf9a']), { stroke: joint, 'stroke-width': 1.6 }),
        box(18, -tall * 0.44, bay - 36, tall * 0.3, 5, linear(['#c5b791', '#efe6cb']), { stroke: joint, 'stroke-width': 1.2 }),
        path(
          `M${n(bay / 2 - 20)} ${n(-tall * 0.56)}C${n(bay / 2 - 20)} ${n(-tall * 0.78)} ${n(bay / 2 + 20)} ${n(-tall * 0.78)} ${n(bay / 2 + 20)} ${n(-tall * 0.56)}Z`,
          '#9d8f6b',
          { opacity: 0.75 },
        ),
        box(4, -tall * 0.94, bay - 8, tall * 0.13, 4, '#f8f1dd', { stroke: joint, 'stroke-width': 1.6 }),
      ),
    ).join(''),
    Array.from({ length: bays + 1 }, (_, i) => move(i * bay, 0, post(tall))).join(''),
  );
}

/** A broad flight of marble steps between its cheek stones, with a red carpet; its width never shrinks. (x, top) is the middle of its head. */
export function stairs(x: number, top: number, bottom: number, width: number, carpet: number, rise = 30): string {
  const count = Math.round((bottom - top) / rise);
  const half = width / 2;
  const cheek = Math.min(46, width * 0.09);
  /** Tread and riser are one stone: only the worn nose between them catches the light. */
  const flight = (wide: number, tread: string, riser: string, nose: string) =>
    Array.from({ length: count }, (_, i) => {
      const y = top + i * rise;
      return (
        box(x - wide / 2, y, wide, rise * 0.6, 0, linear([mix(tread, riser, 0.55), tread])) +
        box(x - wide / 2, y + rise * 0.6, wide, rise * 0.4, 0, linear([riser, mix(riser, tread, 0.3)])) +
        line(`M${x - wide / 2} ${n(y + rise * 0.6)}H${x + wide / 2}`, nose, 2, { opacity: 0.75 })
      );
    }).join('');
  const side = (left: number) =>
    box(left, top - 6, cheek, bottom - top + 6, 2, linear(['#f8f1dd', stone, '#c5b791'], 0), {
      stroke: joint,
      'stroke-width': 1.8,
    }) +
    line(`M${n(left + cheek * 0.24)} ${top + 12}V${bottom}M${n(left + cheek * 0.76)} ${top + 12}V${bottom}`, '#b3a580', 1.6, {
      opacity: 0.8,
    });
  const shade = (left: number, wide: number) =>
    box(
      left,
      top,
      wide,
      bottom - top,
      0,
      linear(
        [
          [0, '#4a3826', 0.34],
          [1, '#4a3826', 0],
        ],
        0,
      ),
    );
  return clip(
    box(x - half - 2, top - 8, width + 4, bottom - top + 8, 0, '#000'),
    flight(width, '#f1e9d3', '#cfc2a0', '#fffaf0'),
    shade(x - half + cheek, cheek * 0.9),
    flight(carpet, mix(cinnabar.mid, cinnabar.light, 0.25), mix(cinnabar.mid, cinnabar.dark, 0.75), cinnabar.light),
    shade(x + carpet / 2, cheek * 0.3),
    ...[-1, 1].map((way) =>
      box(x + (way * (carpet - 26)) / 2 - 5, top, 10, bottom - top, 0, linear([gold.dark, gold.light, gold.mid], 0)),
    ),
    side(x - half),
    side(x + half - cheek),
  );
}

/** A bronze crane on a stone foot, as they stand before throne halls; `way` tells where it looks. */
export const bronzeCrane = (x: number, y: number, size: number, way = 1) =>
  move(
    x,
    y,
    group(
      `scale(${n((way * size) / 100)} ${n(size / 100)})`,
      oval(6, 1, 30, 5, '#1d0f0b', { opacity: 0.3 }),
      path('M-19 0L-15 -10H15L19 0Z', linear(['#f4ecd4', '#b3a580']), { stroke: joint, 'stroke-width': 1.6 }),
      line('M-3 -10L-1 -40M4 -10L3 -26L6 -40', gold.deep, 3.4),
      line('M-3 -10L-1 -40M4 -10L3 -26L6 -40', gold.dark, 1.4),
      path(
        'M-34 -36C-24 -56 -4 -62 8 -56C18 -60 20 -70 15 -78C9 -88 14 -98 22 -98C26 -98 29 -95 30 -92L48 -88L29 -88C25 -89 22 -87 23 -82C26 -72 27 -60 18 -50C8 -38 -14 -34 -34 -36Z',
        linear([gold.light, gold.mid, gold.dark], 70),
        { stroke: gold.deep, 'stroke-width': 2, 'stroke-linejoin': 'round' },
      ),
      line('M-31 -37C-18 -46 -6 -50 6 -50M-22 -38C-12 -42 0 -45 12 -47M-12 -52C-4 -55 2 -55 8 -54', gold.deep, 1.4),
      path('M17 -98C20 -102 26 -101 28 -96Z', cinnabar.mid),
      dot(24, -93, 1.3, gold.deep),
    ),
  );

/** The carved face of a marble platform under its balustrade; (x, y) is its upper left corner. */
export const platformFace = (x: number, y: number, width: number, tall: number) =>
  move(
    x,
    y,
    box(0, 0, width, tall, 0, linear(['#d9ccaa', '#bfb08a', '#9d8f6b'])),
    Array.from({ length: Math.ceil(width / 120) }, (_, i) =>
      move(
        i * 120,
        0,
        box(10, tall * 0.24, 100, tall * 0.5, 6, linear(['#b3a580', '#d2c5a1']), { stroke: joint, 'stroke-width': 1.6 }),
        line(`M28 ${n(tall * 0.56)}c-10 -2 -8 -16 4 -14c2 -10 20 -10 20 0c12 -8 28 2 22 14h-46`, '#efe6cb', 2.6),
      ),
    ).join(''),
    box(0, 0, width, tall * 0.13, 0, '#f1e8cf', { stroke: joint, 'stroke-width': 1.6 }),
    box(0, tall * 0.85, width, tall * 0.15, 0, linear(['#e2d6b4', '#a99f86']), { stroke: joint, 'stroke-width': 1.6 }),
    box(
      0,
      tall,
      width,
      tall * 0.4,
      0,
      linear([
        [0, '#2b1b17', 0.4],
        [1, '#2b1b17', 0],
      ]),
    ),
  );

/** The sun as court painters set it: a flat red disc in a breath of gold. */
export const redSun = (x: number, y: number, r: number) =>
  dot(
    x,
    y,
    r * 2.4,
    radial([
      [0, '#fff1c0', 0.85],
      [0.4, '#ffe0a0', 0.45],
      [1, '#ffe0a0', 0],
    ]),
  ) + dot(x, y, r, linear(['#ee8a5e', cinnabar.mid, cinnabar.dark]), { stroke: gilt(60), 'stroke-width': r * 0.02 });
