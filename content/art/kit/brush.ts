import { Chance } from './chance.ts';
import { n, path, type Attributes, type Point } from './svg.ts';

/**
 * A brush stroke: a curve through the points that swells in the middle and thins to its ends, filled, not stroked.
 * It gives folds, hair, branches and ridges the hand-drawn line that a constant stroke width never has.
 */
export function stroke(
  points: readonly Point[],
  width: number,
  fill: string,
  attributes: Attributes = {},
  head = 0.15,
  tail = 0.02,
): string {
  const spine = smooth(points, 6);
  const left: Point[] = [];
  const right: Point[] = [];
  spine.forEach(([x, y], i) => {
    const [ax, ay] = spine[Math.max(0, i - 1)]!;
    const [bx, by] = spine[Math.min(spine.length - 1, i + 1)]!;
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const t = i / (spine.length - 1);
    const swell = Math.sin(Math.PI * Math.pow(t, 0.75));
    const half = (width / 2) * (head * (1 - t) + tail * t + (1 - Math.max(head, tail)) * swell);
    left.push([x - ((by - ay) / length) * half, y + ((bx - ax) / length) * half]);
    right.unshift([x + ((by - ay) / length) * half, y - ((bx - ax) / length) * half]);
  });
  return path('M' + [...left, ...right].map(([x, y]) => `${n(x)} ${n(y)}`).join('L') + 'Z', fill, attributes);
}

/** Points of a Catmull-Rom curve through the given ones. */
export function smooth(points: readonly Point[], steps: number): Point[] {
  const out: Point[] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, d] = [points[Math.max(0, i - 1)]!, points[i]!, points[i + 1]!, points[Math.min(points.length - 1, i + 2)]!];
    for (let s = 0; s < steps; s++) {
      const t = s / steps;
      const at = (k: 0 | 1) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t * t * t);
      out.push([at(0), at(1)]);
    }
  }
  out.push(points[points.length - 1]!);
  return out;
}

/** A closed, softly rounded outline through the points. */
export function blob(points: readonly Point[]): string {
  const count = points.length;
  const at = (i: number) => points[((i % count) + count) % count]!;
  let d = `M${n(at(0)[0])} ${n(at(0)[1])}`;
  for (let i = 0; i < count; i++) {
    const [p, q, r, s] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    d += `C${n(q[0] + (r[0] - p[0]) / 6)} ${n(q[1] + (r[1] - p[1]) / 6)} ${n(r[0] - (s[0] - q[0]) / 6)} ${n(r[1] - (s[1] - q[1]) / 6)} ${n(r[0])} ${n(r[1])}`;
  }
  return d + 'Z';
}

/** One wide pull of a dry brush from left to right: every hair ends where it likes. */
export function sweep(width: number, height: number, colour: string, seed: string): string {
  const chance = new Chance(seed);
  const hairs = Math.max(12, Math.round(height / 5));
  return Array.from({ length: hairs }, (_, i) => {
    const k = (i + 0.5) / hairs;
    const middle = 1 - Math.abs(k - 0.5) * 2;
    const y = height * (0.06 + 0.88 * k);
    const from = width * (0.02 + chance.between(0, 0.1) * (1.25 - middle));
    const to = width * (0.985 - chance.between(0, 0.3) * (1.12 - middle));
    const bow = height * 0.05;
    return stroke(
      [
        [from, y + bow],
        [(from + to) / 2, y - bow + chance.between(-2, 2)],
        [to, y + bow * 0.4 + chance.between(-3, 3)],
      ],
      (height / hairs) * chance.between(1.9, 3),
      colour,
      { opacity: chance.between(0.72, 1) },
      0.5,
      0.06,
    );
  }).join('');
}
