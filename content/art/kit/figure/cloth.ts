import { contour, darken, lighten, mix, ramps, type Ramp } from '../palette.ts';
import { clip, dot, fade, group, line, linear, path, pattern } from '../svg.ts';
import { brush } from './line.ts';

/** The small cloud of the court's weavers, 45 wide. */
export const curl =
  'M6 30C-2 30 -2 20 7 20C7 9 22 8 24 17C33 12 42 18 38 26C46 27 45 34 38 34L12 34M14 25C11 18 20 16 21 23M29 26C28 20 36 20 35 26';
const ring = 'M0 -12A12 12 0 1 1 -0.1 -12M-6 0C-6 -8 6 -8 6 0C6 7 -3 6 -2 0M0 -12L0 -7M0 12L0 7M-12 0L-8 0M12 0L8 0';
const petals = (thread: string) =>
  [0, 72, 144, 216, 288].map((r) => group(`rotate(${r})`, path('M0 0C-5 -3 -4 -9 0 -9C4 -9 5 -3 0 0Z', thread))).join('');

/** A tile that holds a motif twice, the second one shifted by half a step. */
const twice = (width: number, height: number, motif: string) =>
  pattern(
    width,
    height,
    group(`translate(${width / 4} ${height / 4})`, motif) + group(`translate(${(width * 3) / 4} ${(height * 3) / 4})`, motif),
  );

/** Woven ornament, drawn so faintly that the cloth stays one calm colour. */
const weaves = {
  clouds: (thread) => pattern(104, 96, line(curl, thread, 2.4) + group('translate(52 48)', line(curl, thread, 2.4))),
  roundels: (thread) => twice(62, 62, line(ring, thread, 1.8)),
  blossoms: (thread) => twice(54, 54, petals(thread)),
  bamboo: (thread) =>
    twice(
      60,
      84,
      line('M0 -18V18M-3 -6H3M-3 7H3', thread, 2) +
        path('M1 -6C8 -16 14 -16 20 -13C14 -6 8 -4 1 -6ZM-1 6C-8 -2 -14 -2 -19 1C-13 8 -8 9 -1 6Z', thread),
    ),
  waves: (thread) =>
    pattern(
      40,
      26,
      line(
        'M0 18A20 16 0 0 1 40 18M8 19A12 10 0 0 1 32 19M16 20A4 4 0 0 1 24 20M-20 5A20 16 0 0 1 20 5M20 5A20 16 0 0 1 60 5',
        thread,
        1.7,
      ),
    ),
  lozenges: (thread) => pattern(36, 36, line('M18 0L36 18L18 36L0 18ZM18 10L26 18L18 26L10 18Z', thread, 1.7)),
  coins: (thread) => twice(58, 58, line('M0 -11A11 11 0 1 1 -0.1 -11M-4 -4H4V4H-4Z', thread, 2)),
  stripes: (thread) => pattern(28, 28, line('M7 -2V30', thread, 6) + line('M18 -2V30', thread, 1.6)),
  stars: (thread) => twice(64, 64, path('M0 -8L2 -2L8 0L2 2L0 8L-2 2L-8 0L-2 -2Z', thread) + dot(14, 12, 1.6, thread)),
  rain: (thread) => pattern(26, 44, line('M8 2L4 18M20 24L16 40', thread, 1.8)),
  hemp: (thread) => pattern(9, 9, line('M0 4.5H9M4.5 0V9', thread, 0.9)),
} satisfies Record<string, (thread: string) => string>;
export type Weave = 'plain' | keyof typeof weaves;

export interface Cloth {
  ramp: Ramp;
  weave?: Weave;
  thread?: string;
  /** Folds as strokes of shade; ridges as strokes of light. */
  folds?: readonly string[];
  ridges?: readonly string[];
  /** Anything that must stay inside the cloth: hems, bands. */
  inside?: string;
  angle?: number;
  pale?: number;
  /** Without a contour, for a piece that lies under others with contours of their own. */
  bare?: boolean;
}

export function cloth(
  d: string,
  { ramp, weave = 'plain', thread = ramps.gold.light, folds = [], ridges = [], inside = '', angle = 78, pale = 0, bare }: Cloth,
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
  return (
    path(d, main) +
    clip(
      path(d, '#000'),
      weave === 'plain' ? '' : fade(0.2, path(d, weaves[weave](thread))),
      folds
        .map(
          (fold) =>
            brush(fold, 15, tone(ramp.dark), 0.34, 0.05, 0.5) + brush(fold, 4, darken(tone(ramp.dark), 0.35), 0.75, 0.05, 0.1),
        )
        .join(''),
      ridges.map((ridge) => brush(ridge, 8, lighten(tone(ramp.light), 0.3), 0.38, 0.05, 0.2)).join(''),
      inside,
    ) +
    (bare ? '' : line(d, contour(ramp.dark), 2.4))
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
