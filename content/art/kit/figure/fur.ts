import { smooth, stroke } from '../brush.ts';
import { Chance } from '../chance.ts';
import { contour, lighten, mix, type Ramp } from '../palette.ts';
import { dot, type Point } from '../svg.ts';
import { points } from './line.ts';

/** A fluffy rim along a curve: overlapping tufts with a few single hairs. */
export function fur(curve: string, width: number, { light, mid, dark, deep }: Ramp): string {
  const chance = new Chance(curve);
  const anchors = points(curve);
  const length = anchors.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - anchors[i]![0], y - anchors[i]![1]), 0);
  const spine = smooth(anchors, Math.max(2, Math.round(length / (anchors.length - 1) / (width * 0.3))));
  const tufts = spine.map(
    ([x, y]) =>
      [
        x + chance.between(-1, 1) * width * 0.12,
        y + chance.between(-1, 1) * width * 0.12,
        width * chance.between(0.4, 0.52),
      ] as const,
  );
  const hairs = tufts.map(([x, y, r]) => {
    const a = chance.between(0, Math.PI * 2);
    const tip: Point = [x + Math.cos(a) * r * 0.9, y + Math.sin(a) * r * 0.9 + r * 0.3];
    return stroke([[x, y], [(x + tip[0]) / 2 + 1, (y + tip[1]) / 2 - 1], tip], width * 0.09, dark, { opacity: 0.55 });
  });
  return (
    tufts.map(([x, y, r]) => dot(x, y, r + 1.7, contour(mix(dark, deep, 0.4)))).join('') +
    tufts.map(([x, y, r]) => dot(x, y, r, mix(mid, dark, 0.25))).join('') +
    tufts.map(([x, y, r]) => dot(x - r * 0.18, y - r * 0.2, r * 0.74, mix(mid, light, 0.35))).join('') +
    tufts.map(([x, y, r]) => dot(x - r * 0.24, y - r * 0.3, r * 0.4, lighten(light, 0.1), { opacity: 0.55 })).join('') +
    hairs.join('')
  );
}
