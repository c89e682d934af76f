/*
 * Draws cooking ingredients as strings of SVG markup, one picture per exported function, none of
 * which takes an argument. Pieces are joined from back to front, so whatever should look as if it
 * sits inside a container comes before that container, and heaps that rise over a rim come after
 * it. Three private helpers carry the repeated or movable shapes: a basket, a fish and a labelled
 * sack. Colours come from the shared ramps, with a few fixed whites and browns where a ramp has no
 * fitting tone.
 */
import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, cord, gilding, gleam, golden, leaf, madeOf, rim, solid, strew } from './paint.ts';

/** Ingredients. */
const { gold, cinnabar, paper, sandal, moss, indigo, ink, silver, plum } = ramps;

/**
 * y is the level of the body's top edge, and the other heights are derived from it, so changing it
 * moves the basket as a whole. Hoops shorten as they go down: at the default 66, the first runs
 * from 18.8 to 109.2 and the third from 28.4 to 99.6. Uprights close in to 0.72 of their distance
 * from x = 64. The rim band is last, to cover the ends at the top. The body is opaque, so contents
 * must be drawn first.
 */
const basket = (y = 66) =>
  path(
    `M12 ${y}H116C114 ${y + 30} 104 ${y + 48} 92 ${y + 52}H36C24 ${y + 48} 14 ${y + 30} 12 ${y}Z`,
    linear([sandal.light, '#a87440', sandal.mid], 50),
    rim(sandal),
  ) +
  [12, 24, 36].map((dy) => line(`M${14 + dy * 0.4} ${y + dy}H${114 - dy * 0.4}`, sandal.dark, 1.8, { opacity: 0.7 })).join('') +
  [24, 40, 56, 72, 88, 104]
    .map((x) => line(`M${x} ${y + 4}L${64 + (x - 64) * 0.72} ${y + 49}`, sandal.dark, 1.8, { opacity: 0.6 }))
    .join('') +
  path(`M8 ${y - 5}H120V${y + 6}H8Z`, linear([lighten(sandal.light, 0.2), sandal.mid]), rim(sandal));

/**
 * Drawn around the origin with the head at x = -44 and the tail at 46, so the caller has to place
 * it with a translated group.
 */
const carp = (ramp: Ramp) =>
  path(
    'M-44 0C-30 -20 4 -22 26 -4L44 -16C42 -4 42 6 46 18L26 6C4 22 -30 20 -44 0Z',
    linear([lighten(ramp.light, 0.3), ramp.mid, ramp.dark]),
    rim(ramp),
  ) +
  line('M-26 -10Q-20 0 -26 11M-14 -6Q-8 0 -14 6M-2 -7Q4 0 -2 7M10 -5Q15 0 10 5', ramp.deep, 1.8) +
  dot(-34, -3, 3.4, '#ffffff', rim(ramp, 1.2)) +
  dot(-34, -3, 1.6, ink.deep);

/**
 * The basket must stay last: it hides the lower ends of the food. The fish is turned by -58
 * degrees, which puts its head near (43, 83), below the rim, and leaves the tail sticking out near
 * the top.
 */
export const homeIngredients = () =>
  group(
    'translate(36 50) rotate(-64)',
    solid('M-8 -10C-20 -40 8 -46 12 -20C30 -30 40 -6 20 2C28 16 6 24 -4 12Z', moss),
    line('M0 10L8 -26M4 -4L22 -10', moss.light, 3),
  ) +
  group(
    'translate(94 46) rotate(30)',
    path('M-10 -30C-4 -38 8 -36 10 -28L4 26Q0 34 -4 26Z', linear(['#f6a35c', cinnabar.light, cinnabar.mid], 20), rim(cinnabar)),
    line('M-6 -14H2M-4 0H4', cinnabar.dark, 1.8),
    leaf(0, -32, -70, 0.5),
    leaf(2, -32, -110, 0.5),
  ) +
  group('translate(66 46) rotate(-58)', carp(silver)) +
  basket();

/**
 * The jar follows the two loose pieces so that it overlaps their inner sides, and the lid reaches
 * y = 32 to cover the neck, which begins at 28. The green balls come last and lie in front.
 */
export const homeSpices = () =>
  group(
    'translate(92 40) rotate(14)',
    path('M-6 -8C-18 -4 -18 18 -2 20C16 22 22 0 8 -6L4 -20H-2Z', linear(['#ffffff', paper.mid, plum.light]), rim(plum)),
    line('M0 -6Q-8 6 -2 18M4 -6Q10 6 4 18', plum.mid, 1.8),
  ) +
  group(
    'translate(24 54) rotate(-30)',
    solid('M-4 -18C10 -18 10 8 2 30C-6 14 -14 -6 -4 -18Z', cinnabar),
    line('M0 -18Q2 -26 8 -28', moss.dark, 4),
  ) +
  path(
    'M34 58C30 40 44 36 46 28H78C80 36 94 40 90 58C96 84 88 112 78 116H46C36 112 28 84 34 58Z',
    linear([mix(sandal.light, cinnabar.mid, 0.3), sandal.mid, sandal.dark], 30),
    rim(sandal),
  ) +
  path('M42 18H82L78 32H46Z', ...madeOf(cinnabar)) +
  line('M45 32H79', gold.mid, 4) +
  path('M62 54L88 78L62 102L36 78Z', cinnabar.mid, rim(cinnabar, 2)) +
  letters('酱', 62, 78, 24, { face: 'heavy', fill: '#fff3cf' }) +
  gleam('40 96 36 78 40 54', 4.4, 0.5) +
  strew('100 104, 110 96, 104 114', (x, y) => ball(x, y, 5.4, moss, 1.6));

/** A crab on the dish: for the state banquet. */
export const feastIngredients = () =>
  oval(64, 96, 58, 20, linear(['#ffffff', indigo.light, indigo.mid]), rim(indigo)) +
  oval(64, 92, 50, 15, linear(['#ffffff', paper.light]), { stroke: indigo.mid, 'stroke-width': 2 }) +
  strew('22 88 150, 106 88 30', (x, y, turn) => leaf(x, y, turn, 0.5)) +
  [-1, 1]
    .map((side) =>
      group(
        `translate(64 66) scale(${side} 1)`,
        cord('M28 8L52 4L58 16M28 16L50 18L52 28M24 22L42 30L42 36', cinnabar.dark, 6, cinnabar.light, 2.6),
        line('M24 -8L42 -24', cinnabar.dark, 9),
        solid('M36 -22C30 -46 48 -58 58 -48L48 -38L62 -40C62 -24 50 -14 36 -22Z', cinnabar),
        line('M10 -18V-28', cinnabar.dark, 3),
        dot(10, -30, 4, ink.deep),
        dot(9, -31, 1.3, '#ffffff'),
      ),
    )
    .join('') +
  path(
    'M24 68C24 42 44 38 64 38C84 38 104 42 104 68C98 88 84 94 64 94C44 94 30 88 24 68Z',
    radial([lighten(cinnabar.light, 0.3), cinnabar.light, cinnabar.mid, cinnabar.dark], 0.4, 0.25, 0.85),
    rim(cinnabar),
  ) +
  line('M48 56Q54 64 48 72M80 56Q74 64 80 72M56 80Q64 84 72 80', cinnabar.dark, 2.6) +
  gleam('34 66 38 52 52 45', 4.6, 0.8);

/**
 * Two gold lines at x = 64 and y = 72 split the tray into four compartments, and the fillings are
 * placed to suit them. The eight-armed star turns about (40, 59), the middle of the upper left
 * one. The three sticks below it turn by -30, -22 and -14 degrees, each about its own x.
 */
export const feastSpices = () =>
  solid('M10 44L34 26H112L118 44V104H10Z', plum) +
  path('M16 46H112V98H16Z', linear([plum.dark, plum.deep]), { stroke: gold.mid, 'stroke-width': 3.4 }) +
  line('M64 46V98M16 72H112', gold.mid, 3.4) +
  Array.from({ length: 8 }, (_, i) =>
    group(
      `translate(40 59) rotate(${i * 45})`,
      path('M0 0L-3 -9L0 -12L3 -9Z', linear([sandal.light, sandal.mid]), rim(sandal, 1.4)),
    ),
  ).join('') +
  strew('80 56, 90 62, 98 54, 88 52, 76 64', (x, y) => ball(x, y, 4.4, cinnabar, 1.3)) +
  [30, 38, 46]
    .map((x, i) => group(`rotate(${-30 + i * 8} ${x} 86)`, box(x - 3, 75, 6, 21, 3, ...madeOf(sandal, 0, 1.6))))
    .join('') +
  path('M70 95C76 80 82 88 88 79C94 88 100 82 108 95Z', linear(['#fff0b8', gold.mid]), rim(gold, 1.8)) +
  strew('10 44, 118 44, 10 104, 118 104', (x, y) => dot(x, y, 5, ...gilding(90, 1.8))) +
  golden('M56 26Q64 12 72 26Z');

/**
 * The ramp colours the cloth, while the outline stays sandal and the badge cinnabar. The collar is
 * painted over the top of the body to hide the seam. Callers add the heap afterwards so that it
 * rises out of the mouth.
 */
const sack = (ramp: Ramp, word: string) =>
  path(
    'M24 52C8 72 12 108 26 116Q64 124 102 116C116 108 120 72 104 52Q64 62 24 52Z',
    linear([lighten(ramp.light, 0.3), ramp.mid, ramp.dark], 60),
    rim(sandal),
  ) +
  path('M20 40C24 32 40 36 64 36C88 36 104 32 108 40L104 56Q64 68 24 56Z', linear([ramp.light, ramp.dark]), rim(sandal)) +
  dot(64, 88, 20, cinnabar.mid, rim(cinnabar, 2.2)) +
  letters(word, 64, 88, 27, { face: 'heavy', fill: '#fff3cf' });

/**
 * The scoop is drawn upright around its own origin and then tilted by 28 degrees. Its white oval
 * follows the handle, covering the handle's lower end as if it stood in the flour.
 */
export const flour = () =>
  sack(paper, '面') +
  path(
    'M28 42C34 22 54 14 66 14C82 14 96 24 100 42Q64 54 28 42Z',
    linear(['#ffffff', '#fffaf0', paper.mid], 60),
    rim(sandal, 2),
  ) +
  group(
    'translate(84 26) rotate(28)',
    path('M-12 -4H12L9 18Q0 24 -9 18Z', ...madeOf(sandal, 0, 2)),
    box(-3, -30, 6, 27, 3, ...madeOf(sandal, 0, 1.8)),
    oval(0, -3, 12, 4, '#ffffff', rim(sandal, 1.6)),
  );

/**
 * The third value of each entry picks the shape: 'w' is a ball with three curved ridges, 'a' a
 * pointed oval turned by three times its x (50 gives 150 degrees), and 's' a small pale oval.
 * Array order is stacking order, so the big balls come first and the small pieces lie on them. The
 * bowl's opening is painted before the pile, and the label goes on the front last.
 */
export const nuts = () =>
  path('M10 72H118C116 100 96 114 64 114C32 114 12 100 10 72Z', linear(['#ffffff', indigo.light, indigo.mid], 50), rim(indigo)) +
  oval(64, 72, 54, 15, linear([indigo.light, '#ffffff']), rim(indigo)) +
  (
    [
      [36, 62, 'w'],
      [90, 62, 'w'],
      [62, 46, 'w'],
      [50, 72, 'a'],
      [74, 70, 'a'],
      [64, 62, 's'],
      [44, 50, 'a'],
      [82, 48, 'a'],
      [24, 72, 's'],
      [104, 72, 's'],
    ] as const
  )
    .map(([x, y, kind]) =>
      kind === 'w'
        ? dot(x, y, 15, radial(['#f4cf9a', '#cf9450', sandal.mid], 0.36, 0.3, 0.8), rim(sandal, 2)) +
          line(
            `M${x} ${y - 14}Q${x - 5} ${y} ${x} ${y + 14}M${x - 10} ${y - 6}Q${x - 4} ${y} ${x - 10} ${y + 6}M${x + 10} ${y - 6}Q${x + 4} ${y} ${x + 10} ${y + 6}`,
            sandal.mid,
            2,
          )
        : kind === 'a'
          ? group(
              `translate(${x} ${y}) rotate(${x * 3})`,
              path('M-11 0C-6 -9 6 -8 12 0C6 8 -6 9 -11 0Z', linear(['#e8b98a', sandal.light, sandal.mid]), rim(sandal, 1.8)),
            )
          : oval(x, y, 6, 4, '#fff6df', rim(sandal, 1.4)),
    )
    .join('') +
  letters('五仁', 64, 97, 20, { face: 'heavy', fill: '#fffaf0', edge: indigo.deep, edgeWidth: 1.6 });

/**
 * The fourth callback value is the grain's index. Multiplying it by 47 and wrapping at 180
 * scatters the angles the same way on each call: 0, 47, 94, 141, then 8. Half a turn is enough
 * because an oval looks the same after 180 degrees.
 */
export const stickyRice = () =>
  sack({ ...indigo }, '糯') +
  path(
    'M26 44C32 20 54 14 66 14C84 14 98 24 102 44Q64 56 26 44Z',
    linear(['#ffffff', '#fdfaf4', paper.mid], 60),
    rim(sandal, 2),
  ) +
  strew('64 20, 52 25, 76 25, 42 33, 58 33, 70 34, 86 33, 36 42, 50 42, 64 43, 79 42, 92 42', (x, y, _, i) =>
    group(`translate(${x} ${y}) rotate(${(i * 47) % 180})`, oval(0, 0, 4.8, 2.6, '#ffffff', rim(sandal, 1))),
  );

/**
 * The white surface covers the collar's upper edge, and the drips follow so that they run down
 * over the collar onto the body. The little cup is last and stands in front.
 */
export const milk = () =>
  path(
    'M42 40C20 54 16 96 34 114Q64 124 94 114C112 96 108 54 86 40Z',
    linear(['#f0c79a', '#b8723a', sandal.dark], 20),
    rim(sandal),
  ) +
  path('M36 34C36 22 92 22 92 34L86 44Q64 52 42 44Z', ...madeOf(sandal)) +
  oval(64, 32, 25, 7, '#fffdf6', rim(sandal, 2)) +
  path(
    'M40 38C40 56 48 58 48 46C50 62 58 62 58 46C60 74 70 72 69 46C72 56 80 56 82 42Q64 50 40 38Z',
    linear(['#ffffff', '#fff6e6']),
    rim(sandal, 1.8),
  ) +
  letters('乳', 64, 90, 27, { face: 'heavy', fill: '#fffaf0', edge: sandal.deep, edgeWidth: 2 }) +
  gleam('32 100 28 82 36 62', 4.6, 0.5) +
  group(
    'translate(104 100)',
    dot(0, 0, 13, linear(['#ffffff', paper.mid]), rim(sandal)),
    oval(0, -3, 10, 4, '#ffffff', rim(sandal, 1.4)),
  );
