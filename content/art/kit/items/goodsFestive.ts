/*
 * Draws lights, kites and lanterns as SVG strings, with later parts painted over earlier ones.
 * Glowing pieces begin with a disc whose yellow fades to full transparency at its edge, and the
 * lantern body is then laid on top, so that light seems to leak out around it. Repeated parts such
 * as rays, tubes and tassels are drawn once in a simple upright position and then turned or
 * shifted into place.
 */
import { stroke } from '../brush.ts';
import { letters } from '../lettering.ts';
import { lighten, ramps, type RampName } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { bloom, cord, gilding, gleam, madeOf, rim, strew } from './paint.ts';

/** What a feast lights, flies and hangs up. */
const { gold, cinnabar, sandal, rose, indigo, ink } = ramps;

/**
 * The tail and its bows go first, so the wings hide the point where the string is fastened. The
 * wing outline is mirrored by hand around x = 64: a point at x on the left has its partner at 128
 * - x on the right, as with 36 and 92. An edit on one side needs its mirror image on the other.
 * The dark body comes later and covers the join of the wings.
 */
export const kite = () =>
  line('M64 74C60 96 84 100 74 126', sandal.mid, 2) +
  strew('66 92 -20, 79 104 24, 73 119 -14', (x, y, turn) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      path('M0 0L-11 -6V6ZM0 0L11 -6V6Z', linear([cinnabar.light, cinnabar.mid]), rim(cinnabar, 1.6)),
    ),
  ) +
  path(
    'M64 28C48 4 8 0 4 18C6 36 26 42 42 42C30 50 26 66 36 76C50 80 60 66 64 54C68 66 78 80 92 76C102 66 98 50 86 42C102 42 122 36 124 18C120 0 80 4 64 28Z',
    linear([lighten(indigo.light, 0.4), indigo.light, indigo.mid], 60),
    rim(indigo),
  ) +
  path(
    'M58 32C46 14 20 10 12 20C18 32 40 36 56 38ZM70 32C82 14 108 10 116 20C110 32 88 36 72 38Z',
    linear([cinnabar.light, gold.mid], 60),
    rim(cinnabar, 1.8),
  ) +
  strew('26 20, 102 20, 44 64, 84 64', (x, y) => dot(x, y, 6, gold.light, rim(gold, 1.6))) +
  path('M58 28C58 18 70 18 70 28L68 60Q64 68 60 60Z', linear([ink.mid, ink.dark]), rim(ink, 2)) +
  line('M60 20Q54 8 46 8M68 20Q74 8 82 8', ink.dark, 2.4);

/**
 * Bursts come first and the tubes in front of them. A tube leans around (x, 118), close to its
 * foot, so the feet stay in line while the tops spread. The index picks one character per tube; a
 * fourth tube would need a fourth character, since the exclamation mark only quiets the type
 * check. The cord is last because it ties the row together.
 */
export const firework = () =>
  (
    [
      [42, 34, 30, cinnabar],
      [92, 40, 24, gold],
      [66, 18, 17, indigo],
    ] as const
  )
    .map(([cx, cy, size, tone]) => {
      // A ray is drawn straight up and turned around the burst's centre in steps of 30 degrees. It
      // runs from a quarter of the size to the full size: with cy = 34 and size 30, from y = 26.5
      // to y = 4. Twelve is even, so light and mid tones still alternate where the circle closes.
      return (
        Array.from({ length: 12 }, (_, i) =>
          group(
            `rotate(${i * 30} ${cx} ${cy})`,
            stroke(
              [
                [cx, cy - size * 0.25],
                [cx + 1, cy - size * 0.6],
                [cx, cy - size],
              ],
              5,
              i % 2 ? tone.mid : tone.light,
              { stroke: tone.dark, 'stroke-width': 0.8 },
              0.1,
              0.7,
            ),
          ),
        ).join('') + dot(cx, cy, 4, '#fffbe6', rim(gold, 1))
      );
    })
    .join('') +
  strew('36 -12, 64 2, 92 14', (x, turn, _, i) =>
    group(
      `rotate(${turn} ${x} 118)`,
      box(x - 11, 74, 22, 46, 4, ...madeOf(cinnabar, 0)),
      line(`M${x - 11} 84H${x + 11}M${x - 11} 110H${x + 11}`, gold.mid, 3),
      letters('春满堂'[i]!, x, 97, 14, { face: 'heavy', fill: gold.light }),
    ),
  ) +
  cord('M20 102Q64 114 108 102', gold.dark, 5, gold.light, 2);

/** Rabbit lantern for the fifteenth night. */
export const rabbitLantern = () =>
  cord('M22 2L66 20V30', sandal.dark, 5, sandal.light, 2) +
  dot(
    64,
    76,
    56,
    radial([
      [0, '#fff0b8', 0.7],
      [1, '#ffc94a', 0],
    ]),
  ) +
  path(
    'M38 48C24 28 26 8 36 6C48 8 54 28 54 44ZM58 44C58 26 66 8 78 10C86 16 82 36 70 50Z',
    linear(['#fffaf0', rose.light, rose.mid]),
    rim(rose),
  ) +
  path(
    'M22 70C22 50 38 40 54 40C66 40 74 46 78 54C104 54 118 70 114 90C110 106 92 110 70 108C40 110 22 96 22 70Z',
    radial(['#fffdf0', '#fff0c4', gold.light, rose.light], 0.46, 0.5, 0.7),
    rim(rose),
  ) +
  line('M78 56C70 74 72 94 80 108M98 62C94 78 96 94 100 104M54 42C46 58 46 90 56 108', rose.mid, 2) +
  dot(38, 66, 5, cinnabar.mid, rim(cinnabar, 1.6)) +
  path('M22 76Q27 72 31 76L27 81Z', cinnabar.light) +
  oval(42, 80, 7, 4, rose.mid, { opacity: 0.6 }) +
  bloom(86, 78, 12, cinnabar) +
  box(28, 106, 80, 8, 3, ...madeOf(sandal)) +
  [42, 94].map((x) => dot(x, 118, 8, ...madeOf(cinnabar)) + dot(x, 118, 2.6, gold.light)).join('');

/** Palace lantern that carries one word of a wish. */
export const lantern = (word: string, tone: RampName) => {
  // The gold caps cover y = 12 to 23 and 93 to 104, hiding the cut ends of the body at 22 and 94,
  // and the tassels begin exactly where the lower cap stops. Each tassel is a dark line of 5 under
  // a light one of 2, and the middle one hangs 6 units lower. The cap list carries a second number
  // that this callback does not take.
  const ramp = ramps[tone];
  return (
    line('M64 -2V12', gold.dark, 4) +
    dot(
      64,
      58,
      58,
      radial([
        [0, '#fff0b8', 0.75],
        [1, '#ffc94a', 0],
      ]),
    ) +
    path(
      'M40 22C6 34 6 82 40 94H88C122 82 122 34 88 22Z',
      radial([lighten(ramp.light, 0.45), ramp.light, ramp.mid, ramp.dark], 0.46, 0.46, 0.7),
      rim(ramp),
    ) +
    line('M46 22C28 40 28 76 46 94M82 22C100 40 100 76 82 94', ramp.dark, 2, { opacity: 0.7 }) +
    strew('12 1, 93 -1', (y) => box(38, y, 52, 11, 4, ...gilding(0))) +
    dot(64, 58, 27, '#fff8e2', { stroke: gold.mid, 'stroke-width': 3 }) +
    letters(word, 64, 58, 38, { face: 'heavy', fill: ramp.dark }) +
    [48, 64, 80]
      .map(
        (x) => line(`M${x} 104V${x === 64 ? 126 : 120}`, ramp.dark, 5) + line(`M${x} 104V${x === 64 ? 126 : 120}`, ramp.light, 2),
      )
      .join('') +
    gleam('22 68 22 50 34 34', 5, 0.7)
  );
};
