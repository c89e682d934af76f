import { stroke } from '../brush.ts';
import { contour, darken, lighten, mix, ramps, type Ramp } from '../palette.ts';
import { clip, fade, group, line, linear, path, pattern, type Point } from '../svg.ts';

export type Weave = 'plain' | 'clouds' | 'roundels' | 'blossoms' | 'scales' | 'key';

/** Woven ornament, drawn so faintly that the cloth stays one calm colour. */
function weave(kind: Weave, thread: string): string {
  const curl =
    'M6 30C-2 30 -2 20 7 20C7 9 22 8 24 17C33 12 42 18 38 26C46 27 45 34 38 34L12 34M14 25C11 18 20 16 21 23M29 26C28 20 36 20 35 26';
  const tiles: Record<Exclude<Weave, 'plain'>, () => string> = {
    clouds: () => pattern(104, 96, line(curl, thread, 2.4) + group('translate(52 48)', line(curl, thread, 2.4))),
    roundels: () =>
      pattern(
        62,
        62,
        [0, 1]
          .map((i) =>
            group(
              `translate(${16 + i * 31} ${16 + i * 31})`,
              line(
                'M0 -12A12 12 0 1 1 -0.1 -12M-6 0C-6 -8 6 -8 6 0C6 7 -3 6 -2 0M0 -12L0 -7M0 12L0 7M-12 0L-8 0M12 0L8 0',
                thread,
                1.8,
              ),
            ),
          )
          .join(''),
      ),
    blossoms: () =>
      pattern(
        54,
        54,
        [
          [14, 14],
          [41, 41],
        ]
          .map(([x, y]) =>
            group(
              `translate(${x} ${y})`,
              [0, 72, 144, 216, 288]
                .map((r) => group(`rotate(${r})`, path('M0 0C-5 -3 -4 -9 0 -9C4 -9 5 -3 0 0Z', thread)))
                .join(''),
            ),
          )
          .join(''),
      ),
    scales: () =>
      pattern(
        18,
        20,
        [
          [0, 0],
          [9, 10],
          [-9, 10],
        ]
          .map(([x, y]) => path(`M${x} ${y}h18v6q0 8 -9 8q-9 0 -9 -8z`, 'none', { stroke: thread, 'stroke-width': 1.6 }))
          .join(''),
      ),
    key: () => pattern(22, 22, line('M2 18V4H18V14H8V9H13', thread, 2)),
  };
  return kind === 'plain' ? 'none' : tiles[kind]();
}

export interface Cloth {
  ramp: Ramp;
  weave?: Weave;
  thread?: string;
  /** Folds as strokes of shade; ridges as strokes of light. */
  folds?: readonly (readonly Point[])[];
  ridges?: readonly (readonly Point[])[];
  /** Anything that must stay inside the cloth: hems, bands. */
  inside?: string;
  angle?: number;
  pale?: number;
  /** No contour: the piece lies under others that bring their own. */
  bare?: boolean;
}

export function cloth(
  d: string,
  {
    ramp,
    weave: kind = 'plain',
    thread = ramps.gold.light,
    folds = [],
    ridges = [],
    inside = '',
    angle = 78,
    pale = 0,
    bare,
  }: Cloth,
): string {
  const tone = (colour: string) => mix(colour, '#fffaf0', pale);
  const main = linear(
    [
      [0, lighten(tone(ramp.mid), 0.22)],
      [0.45, tone(ramp.mid)],
      [1, tone(mix(ramp.mid, ramp.dark, 0.75))],
    ],
    angle,
  );
  const edge = contour(ramp.dark);
  return (
    path(d, main) +
    clip(
      path(d, '#000'),
      kind === 'plain' ? '' : fade(0.2, path(d, weave(kind, thread))),
      folds
        .map(
          (points) =>
            stroke(points, 15, tone(ramp.dark), { opacity: 0.34 }, 0.05, 0.5) +
            stroke(points, 4, darken(tone(ramp.dark), 0.35), { opacity: 0.75 }, 0.05, 0.1),
        )
        .join(''),
      ridges.map((points) => stroke(points, 8, lighten(tone(ramp.light), 0.3), { opacity: 0.38 }, 0.05, 0.2)).join(''),
      inside,
    ) +
    (bare ? '' : line(d, edge, 2.4))
  );
}

/** A trimmed band that follows a line: collar, cuff, hem. */
export function band(d: string, width: number, { mid, dark, deep }: Ramp, gilt = true): string {
  return (
    line(d, contour(deep), width + 4, { 'stroke-linecap': 'butt' }) +
    (gilt ? line(d, ramps.gold.mid, width + 1.4, { 'stroke-linecap': 'butt' }) : '') +
    line(d, mix(mid, dark, 0.45), width - (gilt ? 3 : 0), { 'stroke-linecap': 'butt' })
  );
}
