import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { gilt } from '../surfaces.ts';

const { gold, cinnabar, sandal, silver } = ramps;

/** The dark line around every piece of an item. */
export const rim = (ramp: Ramp, width = 2.6) => ({
  stroke: mix(ramp.deep, '#1d0f0b', 0.45),
  'stroke-width': width,
  'stroke-linejoin': 'round',
});
/** Fill and outline of a piece of one material: `box(x, y, width, height, radius, ...madeOf(sandal))`. */
export const madeOf = (ramp: Ramp, degrees = 90, width = 2.6) =>
  [linear([ramp.light, ramp.mid, ramp.dark], degrees), rim(ramp, width)] as const;
export const gilding = (degrees = 90, width = 2.6) => [gilt(degrees), rim(gold, width)] as const;
export const solid = (d: string, ramp: Ramp, degrees = 60, width = 2.6) => path(d, ...madeOf(ramp, degrees, width));
export const golden = (d: string, degrees = 60, width = 2.4) => path(d, ...gilding(degrees, width));

/** A line within a line: a cord with its light, wood with its edge. */
export const cord = (d: string, under: string, width: number, over: string, core: number) =>
  line(d, under, width) + line(d, over, core);

/** The wet light on glaze, silk and metal, along 'x y x y …'. */
export const gleam = (along: string, width = 5, opacity = 0.8) => stroke(points(along), width, '#ffffff', { opacity });

export const ball = (x: number, y: number, r: number, ramp: Ramp, width = 2) =>
  dot(x, y, r, radial([lighten(ramp.light, 0.5), ramp.mid, ramp.dark], 0.34, 0.28, 0.8), rim(ramp, width)) +
  oval(x - r * 0.32, y - r * 0.42, r * 0.28, r * 0.17, '#ffffff', { opacity: 0.9 });

/** Silk threads that hang from (x, y). */
export const tassel = (x: number, y: number, size = 1, ramp: Ramp = cinnabar) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    path('M-6 8L-9 34Q0 38 9 34L6 8Z', linear([ramp.light, ramp.mid, ramp.dark], 20), rim(ramp, 2)),
    line('M-3 12L-4 33M3 12L4 33', ramp.dark, 1.4),
    box(-6, 2, 12, 8, 3, gilt(), rim(gold, 1.6)),
  );

/** A leaf with its stem at (0, 0), pointing to the right. */
export const leaf = (x: number, y: number, turn: number, size: number, ramp: Ramp = ramps.moss) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    path('M0 0C10 -16 34 -18 50 -2C36 14 12 14 0 0Z', linear([ramp.light, ramp.mid, ramp.dark]), rim(ramp, 2.2 / size)),
    line('M4 0Q24 -6 44 -2', ramp.deep, 1.4 / size, { opacity: 0.8 }),
  );

/** Five-petalled flower. */
export const bloom = (x: number, y: number, r: number, ramp: Ramp) =>
  [0, 1, 2, 3, 4]
    .map((i) =>
      group(
        `rotate(${i * 72} ${x} ${y})`,
        dot(x, y - r * 0.62, r * 0.52, radial([ramp.light, ramp.mid], 0.5, 0.3, 0.8), rim(ramp, r * 0.12)),
      ),
    )
    .join('') + dot(x, y, r * 0.3, gold.light, rim(gold, r * 0.1));

/** Gold letters cut into a coloured ground. */
export const carved = (word: string, x: number, y: number, size: number, ramp: Ramp) =>
  letters(word, x, y, size, {
    face: 'heavy',
    fill: linear(['#fffbe6', gold.light, gold.mid]),
    edge: ramp.deep,
    edgeWidth: size * 0.06,
  });

export const steel = (d: string, degrees = 60) => solid(d, silver, degrees);
/** Handle of a tool, standing. */
export const pole = (x: number, y: number, width: number, length: number) =>
  box(x, y, width, length, width / 2.4, ...madeOf(sandal, 0, 2.2));

/** Repeats a drawing at 'x y, x y, …'; a third number is its size or turn. */
export const strew = (places: string, draw: (x: number, y: number, more: number, index: number) => string) =>
  places
    .split(',')
    .map((place, index) => {
      const [x = 0, y = 0, more = 0] = place.trim().split(' ').map(Number);
      return draw(x, y, more, index);
    })
    .join('');
