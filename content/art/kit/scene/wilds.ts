import { Chance } from '../chance.ts';
import { contour, darken, lighten, ramps } from '../palette.ts';
import { box, dot, group, line, linear, n, path } from '../svg.ts';

const { sandal, moss, paper } = ramps;

/** A heap of salt, snow, sand or ore, lit from the left; (x, y) is the middle of its foot. */
export const heap = (x: number, y: number, width: number, height: number, colour: string, shade: string) =>
  group(
    `translate(${n(x)} ${n(y)}) scale(${n(width / 200)} ${n(height / 100)})`,
    path('M-100 0C-60 -20 -30 -84 -2 -100C24 -90 56 -24 100 0Q0 14 -100 0Z', linear([lighten(colour, 0.5), colour], 70)),
    path('M-2 -100C24 -90 56 -24 100 0Q60 6 8 7C44 -22 -16 -56 -2 -100Z', linear([shade, colour], 60)),
    line('M-100 0C-60 -20 -30 -84 -2 -100C24 -90 56 -24 100 0', darken(shade, 0.25), 320 / Math.max(width, height * 2)),
  );

/** A wall of rock with ledges that rises at the left of (x, y), or at its right if `side` is 1. */
export const cliff = (x: number, y: number, size: number, side: number, colour: string) =>
  group(
    `translate(${n(x)} ${n(y)}) scale(${n((-side * size) / 100)} ${n(size / 100)})`,
    path(
      'M0 0L-7 -13L-6 -27L-15 -35L-13 -54L-22 -62L-21 -80L-31 -88L-34 -99L-48 -103L-70 -98V4Z',
      linear([lighten(colour, 0.3), colour, darken(colour, 0.4)], 100),
      {
        stroke: contour(colour),
        'stroke-width': 0.45,
      },
    ),
    path('M-31 -88L-35 -64L-28 -46L-33 -22L-24 2H-70V-98L-48 -103L-42 -84Z', darken(colour, 0.5), { opacity: 0.35 }),
    line(
      'M-6 -27L-24 -24L-40 -28M-13 -54L-30 -50L-50 -55M-21 -80L-36 -76L-54 -80M-15 -35L-20 -12M-22 -62L-25 -54M-42 -50L-44 -32M-44 -26L-40 -4',
      contour(colour),
      0.4,
      { opacity: 0.7 },
    ),
    line('M-7 -28L-22 -25.4M-14 -55L-29 -51.4M-22 -81L-35 -77.4', moss.mid, 1.5),
  );

/** A walk of planks on struts, as it is nailed to a cliff; (x, y) is its left end. */
export const gallery = (x: number, y: number, width: number) => {
  const posts = Array.from({ length: Math.floor(width / 36) + 1 }, (_, i) => x + i * 36);
  const d = `${posts.map((at) => `M${at} ${y - 30}V${y}l14 36`).join('')}M${x} ${y - 26}h${width}`;
  return (
    line(d, sandal.deep, 7) +
    line(d, sandal.light, 3) +
    box(x - 6, y - 4, width + 12, 12, 2, sandal.mid, { stroke: sandal.deep, 'stroke-width': 2 })
  );
};

/** The timbered mouth of a mine, with the glow of the furnaces in it. */
export const adit = (x: number, y: number, size: number) =>
  group(
    `translate(${n(x)} ${n(y)}) scale(${n(size / 100)})`,
    path('M-38 0L-32 -84H32L38 0Z', linear([ramps.ink.deep, ramps.cinnabar.deep, '#ff9a3c'])),
    line('M-40 0L-34 -88M40 0L34 -88M-50 -88H50', sandal.deep, 13),
    line('M-40 0L-34 -88M40 0L34 -88M-50 -88H50', sandal.light, 7),
  );

/** A clump of reeds with their plumes. */
export function reeds(x: number, y: number, size: number): string {
  const chance = new Chance(`reeds ${x} ${y}`);
  const stalks = Array.from({ length: 11 }, (_, i) => {
    const [foot, lean, tall] = [(i - 5) * 5, (i - 3) * 5 + chance.between(-6, 6), chance.between(55, 100)];
    return (
      line(`M${foot} 0Q${foot} ${n(-tall * 0.6)} ${n(foot + lean)} ${n(-tall)}`, i % 2 ? moss.dark : moss.mid, 1.8) +
      path(`M${n(foot + lean)} ${n(-tall)}q2 -14 16 -14q-2 12 -16 14Z`, paper.mid, { stroke: paper.deep, 'stroke-width': 0.7 })
    );
  });
  return group(`translate(${n(x)} ${n(y)}) scale(${n(size / 100)})`, ...stalks);
}

/** Snow, sparks or leaves in the air, the near ones larger. */
export function flurry(width: number, height: number, count: number, colour: string): string {
  const chance = new Chance(`flurry ${colour}`);
  return Array.from({ length: count }, () => {
    const near = chance.next() ** 3;
    return dot(chance.between(0, width), chance.between(0, height), 2 + near * 5, colour, { opacity: 0.55 + near * 0.4 });
  }).join('');
}
