import { contour, darken, lighten, mix, ramps, type Ramp } from '../palette.ts';
import { dot, group, line, linearAt, n, path, type Point } from '../svg.ts';
import type { Project } from './hall.ts';

/** Halls are built in space and seen from above at an angle, so roofs, walls and steps always agree. */
export interface RoofShape {
  /** Eaves rectangle, length of the ridge, heights of eaves and ridge. */
  width: number;
  depth: number;
  ridge: number;
  eaves: number;
  top: number;
  /** Share of the slope at which the gable ends; 0 gives a plain hipped roof. */
  gable: number;
}

const trim = (points: readonly Point[]) => 'M' + points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');
const range = (from: number, to: number, steps: number) =>
  Array.from({ length: steps + 1 }, (_, i) => from + ((to - from) * i) / steps);

export function roof(shape: RoofShape, tiles: Ramp, at: Project, pitch = 7): string {
  const { width, depth, ridge, eaves, top, gable } = shape;
  const lift = (top - eaves) * 0.34;
  const half = (t: number) => (t <= gable ? ridge / 2 : ridge / 2 + ((width - ridge) / 2) * ((t - gable) / (1 - gable)));
  const height = (t: number, towardsCorner: number) =>
    eaves + (top - eaves) * Math.pow(Math.max(0, 1 - t), 1.45) + lift * Math.pow(Math.abs(towardsCorner), 5) * Math.pow(t, 3);
  const front = (x: number, t: number, side: number): Point => at(x, (side * depth * t) / 2, height(t, x / (width / 2)));
  // The corners at the back aren't turned up, because they would look like horns behind the roof.
  const end = (y: number, t: number, side: number): Point =>
    at(side * half(t), y, height(t, t ? Math.max(-0.72, y / (depth / 2)) : 0));
  const edge = contour(tiles.deep);
  const steps = range(0, 1, 12);

  const slope = (side: number): string => {
    const outline = [
      ...steps.map((t) => front(-half(t), t, side)),
      ...range(-1, 1, 24).map((s) => front((s * width) / 2, 1, side)),
      ...[...steps].reverse().map((t) => front(half(t), t, side)),
    ];
    const rows = range(-width / 2 + pitch / 2, width / 2 - pitch / 2, Math.round(width / pitch)).map((x) => {
      const from = Math.abs(x) <= ridge / 2 ? 0 : gable + ((Math.abs(x) - ridge / 2) / ((width - ridge) / 2)) * (1 - gable);
      return trim(range(from, 1, 7).map((t) => front(x, t, side)));
    });
    const [low, high] = [front(0, 1, side), front(0, 0, side)];
    return (
      path(
        trim(outline) + 'Z',
        linearAt(high, low, [
          [0, tiles.dark],
          [0.45, tiles.mid],
          [1, lighten(tiles.mid, 0.25)],
        ]),
        { stroke: edge, 'stroke-width': 2, 'stroke-linejoin': 'round' },
      ) +
      line(rows.join(''), darken(tiles.dark, 0.35), pitch * 0.36, { opacity: 0.7 }) +
      line(rows.join(''), tiles.light, pitch * 0.2, { opacity: 0.55, transform: `translate(${n(-pitch * 0.26)} 0)` })
    );
  };
  const skirt = (side: number): string => {
    const from = Math.max(gable, 0.001);
    const ts = range(from, 1, 8);
    const outline = [
      ...ts.map((t) => end((-depth * t) / 2, t, side)),
      ...range(-1, 1, 16).map((s) => end((s * depth) / 2, 1, side)),
      ...[...ts].reverse().map((t) => end((depth * t) / 2, t, side)),
    ];
    const rows = range(-depth / 2 + pitch / 2, depth / 2 - pitch / 2, Math.round(depth / pitch)).map((y) =>
      trim(range(Math.max(from, Math.abs(y) / (depth / 2)), 1, 5).map((t) => end(y, t, side))),
    );
    const gableWall =
      gable > 0
        ? path(
            trim([
              at((side * ridge) / 2, (-depth * gable) / 2, height(gable, 0)),
              at((side * ridge) / 2, 0, top),
              at((side * ridge) / 2, (depth * gable) / 2, height(gable, 0)),
            ]) + 'Z',
            ramps.cinnabar.dark,
            { stroke: edge, 'stroke-width': 1.6 },
          )
        : '';
    return (
      path(trim(outline) + 'Z', mix(tiles.mid, tiles.dark, side > 0 ? 0.75 : 0.35), {
        stroke: edge,
        'stroke-width': 2,
        'stroke-linejoin': 'round',
      }) +
      line(rows.join(''), darken(tiles.dark, 0.4), pitch * 0.36, { opacity: 0.65 }) +
      gableWall
    );
  };
  const beam = (points: readonly Point[], thick: number) =>
    line(trim(points), edge, thick + 2.6) +
    line(trim(points), tiles.mid, thick) +
    line(trim(points), tiles.light, thick * 0.34, { transform: `translate(0 ${n(-thick * 0.22)})` });
  const hips = (side: number, y: number) =>
    beam(
      steps.map((t) => at(side * half(t), (y * depth * t) / 2, height(t, t > gable ? (t - gable) / (1 - gable) : 0))),
      pitch * 0.62,
    );
  const eaveEnds = (points: readonly Point[]) =>
    line(trim(points), edge, pitch * 0.9) +
    line(trim(points), ramps.gold.mid, pitch * 0.46) +
    points.map(([x, y]) => dot(x, y, pitch * 0.24, ramps.gold.light)).join('');
  const [left, right] = [at(-ridge / 2, 0, top), at(ridge / 2, 0, top)];
  const fin = Math.min(2.3, pitch * 0.3);
  const finial = ([x, y]: Point, side: number) =>
    group(
      `translate(${n(x)} ${n(y)}) scale(${n(side * fin)} ${n(fin)})`,
      path('M-4 3L-5 -5C-6 -13 2 -16 6 -11C4 -11 2 -9 4 -6C7 -4 7 0 4 3Z', ramps.gold.mid, {
        stroke: ramps.gold.deep,
        'stroke-width': 1.2,
      }),
    );
  // Straight from the front only the near slope of the roof is drawn: its ends would look like ears.
  const frontal = at(0, 1, 0)[0] === at(0, 0, 0)[0];
  return (
    (frontal ? '' : slope(-1) + skirt(-1) + skirt(1)) +
    slope(1) +
    eaveEnds(range(-0.985, 0.985, Math.round(width / pitch)).map((s) => front((s * width) / 2, 1, 1))) +
    (frontal
      ? ''
      : eaveEnds(
          range(-0.97, 0.97, Math.round(depth / pitch)).map((s) =>
            end((s * depth) / 2, 1, at(0, 1, 0)[0] < at(0, 0, 0)[0] ? 1 : -1),
          ),
        )) +
    [-1, 1].map((side) => hips(side, 1)).join('') +
    (ridge > 4
      ? beam([left, right], pitch * 0.95) + finial(left, -1) + finial(right, 1)
      : group(
          `translate(${n(left[0])} ${n(left[1])}) scale(${n(fin)})`,
          path('M-5 2Q-9 -5 0 -9Q9 -5 5 2ZM-3 -8Q-3 -14 0 -20Q3 -14 3 -8Z', ramps.gold.mid, {
            stroke: ramps.gold.deep,
            'stroke-width': 1.2,
          }),
        ))
  );
}
