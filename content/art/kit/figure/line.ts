import { stroke } from '../brush.ts';
import { contour, ramps, type Ramp } from '../palette.ts';
import { linear, mirror, path, type Point } from '../svg.ts';

/** A curve written as 'x y x y …', so that a fold, a strand or a wrinkle is one short line of code. */
export function points(text: string): Point[] {
  const numbers = text.trim().split(/\s+/).map(Number);
  return Array.from({ length: numbers.length / 2 }, (_, i) => [numbers[2 * i]!, numbers[2 * i + 1]!] as const);
}

/** A brush stroke through the points: hair, folds, brows, whiskers. */
export const brush = (text: string, width: number, fill: string, opacity = 1, head = 0.15, tail = 0.02) =>
  stroke(points(text), width, fill, opacity < 1 ? { opacity } : {}, head, tail);

/** A piece of one material: its ramp is the light on it, its deepest tone the outline. */
export const piece = (d: string, ramp: Ramp, degrees = 70, edge = 1.7) =>
  path(d, linear([ramp.light, ramp.mid, ramp.dark], degrees), {
    stroke: contour(ramp.deep),
    'stroke-width': edge,
    'stroke-linejoin': 'round',
  });

export const gilt = (degrees = 90) => linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark], degrees);
export const giltEdge = { stroke: ramps.gold.deep, 'stroke-width': 1.3, 'stroke-linejoin': 'round' } as const;
export const golden = (d: string, degrees = 90) => path(d, gilt(degrees), giltEdge);

export const both = (drawing: string) => drawing + mirror(drawing);
