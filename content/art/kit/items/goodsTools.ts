/*
 * Draws implements as strings of SVG markup, without taking any arguments. Long-handled tools are
 * laid out upright and turned as a whole by the small helper tool, while ground, grain and nuggets
 * are added outside it and stay level. A second helper draws an ear of wheat that the harvest
 * pictures reuse at different angles and sizes. Order matters throughout: collars, hubs and rims
 * are painted late because they cover the joints of the parts beneath them.
 */
import { letters } from '../lettering.ts';
import { lighten, ramps } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, cord, gilding, gleam, golden, leaf, madeOf, pole, rim, solid, steel, strew } from './paint.ts';

/** Tools of field, mine and street. */
const { gold, cinnabar, jade, paper, sandal, moss, ink, silver } = ramps;

/**
 * Three discs share the centre 60 66 and go from largest to smallest, radius 48, 39 and 15, since
 * a larger one painted later would hide the rest. The mallet is drawn around its own head at zero,
 * then turned and moved to 98 92, which sends the end of its handle to about 127 125.
 */
export const gong = () =>
  line('M30 22L64 4L98 22', cinnabar.dark, 5) +
  dot(60, 66, 48, linear([gold.light, gold.mid, gold.dark, gold.mid], 60), rim(gold)) +
  dot(60, 66, 39, radial(['#fff3c4', gold.mid, gold.dark], 0.4, 0.34, 0.8), { stroke: gold.dark, 'stroke-width': 3 }) +
  dot(60, 66, 15, radial(['#fffbe6', gold.light, gold.mid], 0.4, 0.3, 0.8), { stroke: gold.dark, 'stroke-width': 2.4 }) +
  gleam('22 66 26 44 44 28', 6, 0.85) +
  group(
    'translate(98 92) rotate(-42)',
    pole(-3.6, 4, 7.2, 40),
    ball(0, 0, 13, cinnabar),
    line('M-9 -4Q0 4 9 -4', gold.light, 2.4),
  );

/**
 * The nine studs follow half a sine wave to match the curve of the drumhead: the first and last
 * sit at y 50, the middle one, at x 64, at 63. The divisor 8 is the number of studs less one, so a
 * different count needs a new divisor and a new spacing in place of 10.5. The sticks are one shape
 * turned 52 degrees to each side, with their heads meeting near 64 30.
 */
export const drum = () =>
  cord('M22 120L34 92M106 120L94 92', sandal.deep, 10, sandal.mid, 5) +
  solid('M22 40C10 60 14 92 28 104Q64 118 100 104C114 92 118 60 106 40Z', cinnabar, 40) +
  line('M28 70Q44 60 52 70T76 70T100 70', gold.mid, 3) +
  dot(64, 84, 10, 'none', { stroke: gold.dark, 'stroke-width': 5 }) +
  dot(64, 84, 10, 'none', { stroke: gold.light, 'stroke-width': 2.4 }) +
  oval(64, 40, 46, 18, linear([paper.light, paper.mid, paper.dark], 60), rim(sandal)) +
  Array.from({ length: 9 }, (_, i) => dot(22 + i * 10.5, 50 + Math.sin((i / 8) * Math.PI) * 13, 3.2, ...gilding(90, 1.2))).join(
    '',
  ) +
  [-1, 1]
    .map((side) =>
      group(
        `translate(64 30) rotate(${side * 52})`,
        box(-3.4, -44, 6.8, 44, 3, ...madeOf(sandal, 0, 2)),
        oval(0, 2, 7, 8, ...madeOf(cinnabar, 90, 2)),
      ),
    )
    .join('');

/**
 * Lets a tool be drawn upright, with plain vertical and horizontal coordinates, and tilts all its
 * parts together about 64 64. Positive angles turn clockwise, as SVG's y axis points down.
 */
const tool = (turn: number, ...parts: string[]) => group(`rotate(${turn} 64 64)`, ...parts);

/**
 * The gold collar comes last within the tool, to cover the joint of blade and pole. The turn of 36
 * degrees brings the foot of the pole to about 26 116, where the mound, painted afterwards,
 * overlaps it.
 */
export const hoe = () =>
  tool(
    36,
    pole(59, 10, 10, 118),
    steel('M28 0H74V16H60L52 40H24Z', 40),
    line('M29 34H52', silver.light, 2.6),
    golden('M56 10H72V24H56Z', 0),
  ) +
  path('M6 112C20 92 44 100 52 116Z', ...madeOf(sandal)) +
  leaf(18, 104, -100, 0.42);

/**
 * The pole ends at y 78, a little below the top of the blade at 74, and the collar from 68 to 80
 * hides the overlap. Turned by -34 degrees, the blade's point moves from 64 132 to about 102 120.
 */
export const shovel = () =>
  tool(
    -34,
    pole(59, 0, 10, 78),
    box(48, -8, 32, 11, 5, ...madeOf(sandal)),
    steel('M40 74H88V100C86 116 74 126 64 132C54 126 42 116 40 100Z', 30),
    line('M64 80V116', silver.dark, 2.4),
    gleam('48 104 47 92 49 82', 4, 0.9),
    golden('M54 68H74V80H54Z', 0),
  ) +
  ball(28, 112, 7, gold) +
  ball(16, 118, 5, gold);

/**
 * The glow goes first and fades from 0.95 opacity to zero at its rim, so it has no visible edge
 * behind the flame. The wick must follow the oil surface, which spans y 41 to 63 and would cover
 * it. The middle stud sits 4 lower than the outer two to follow the belly of the bowl.
 */
export const lamp = () =>
  dot(
    64,
    30,
    38,
    radial([
      [0, '#fff0b8', 0.95],
      [1, '#ffc94a', 0],
    ]),
  ) +
  path(
    'M64 -4C56 14 46 22 50 38C54 50 74 50 78 38C81 24 70 14 64 -4Z',
    linear(['#fffbe6', gold.light, cinnabar.light, cinnabar.mid]),
    rim(cinnabar, 2),
  ) +
  path('M64 18C58 28 56 34 59 40Q64 46 69 40C71 34 68 28 64 18Z', '#fffbe6') +
  solid('M18 52H110C108 72 92 80 64 80C36 80 20 72 18 52Z', jade, 50) +
  oval(64, 52, 46, 11, linear([sandal.mid, gold.mid]), rim(jade)) +
  line('M64 50V42', ink.deep, 4) +
  solid('M56 79H72L70 98L84 106L92 118H36L44 106L58 98Z', jade, 20) +
  box(52, 86, 24, 7, 3, ...gilding(0, 1.8)) +
  [34, 64, 94].map((x) => dot(x, x === 64 ? 71 : 67, 3, gold.light, rim(gold, 1.2))).join('') +
  gleam('28 66 24 60 24 56', 4, 0.8);

/** Geomancer's compass. */
export const compass = () =>
  group(
    'rotate(-8 64 64)',
    box(10, 10, 108, 108, 8, ...madeOf(sandal, 50)),
    dot(64, 64, 48, ...madeOf(gold, 60)),
    dot(64, 64, 40, '#f8ebc8', { stroke: sandal.mid, 'stroke-width': 1.6 }),
    ['子', '卯', '午', '酉']
      .map((word, i) =>
        group(`rotate(${i * 90} 64 64)`, letters(word, 64, 33, 13, { face: 'heavy', fill: i ? sandal.dark : cinnabar.mid })),
      )
      .join(''),
    Array.from({ length: 24 }, (_, i) =>
      i % 6 ? group(`rotate(${i * 15} 64 64)`, line('M64 26V34', sandal.mid, 1.6)) : '',
    ).join(''),
    dot(64, 64, 20, radial(['#ffffff', jade.light, jade.mid], 0.4, 0.3, 0.9), rim(jade, 2)),
    group(
      'rotate(24 64 64)',
      path('M64 34L70 64H58Z', cinnabar.mid, rim(cinnabar, 1.6)),
      path('M64 94L70 64H58Z', ink.mid, rim(ink, 1.6)),
    ),
    dot(64, 64, 4.6, ...gilding(90, 1.6)),
  );

/**
 * The ear is drawn around zero, so the turn pivots there and the caller's x and y mark a point on
 * the stem, not its foot. Five pairs of grains start at y -22 and step down by 8, less than a
 * grain's height of 14.8, so each pair overlaps the one above. The factor side flips both offset
 * and tilt, which makes the pairs mirror each other.
 */
const wheat = (x: number, y: number, turn: number, size = 1) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    line('M0 44V-20', gold.dark, 3.4),
    [0, 1, 2, 3, 4]
      .map((i) =>
        [-1, 1]
          .map((side) =>
            group(`translate(${side * 4.4} ${-22 + i * 8}) rotate(${side * 26})`, oval(0, 0, 4, 7.4, ...madeOf(gold, 90, 1.3))),
          )
          .join(''),
      )
      .join(''),
    oval(0, -30, 3.6, 7, gold.light, rim(gold, 1.3)),
  );

/**
 * The outer ears lean 14 degrees apart, which draws their feet together: stems placed at x 36, 56
 * and 76 end near 48, 56 and 64, like a bundle. The sickle is painted over them.
 */
export const sickle = () =>
  wheat(36, 60, -14, 1.1) +
  wheat(56, 54, 0, 1.1) +
  wheat(76, 60, 14, 1.1) +
  group(
    'rotate(30 64 64)',
    steel('M58 78C92 78 108 50 96 14C122 46 112 96 62 96Z', 30),
    line('M66 90C92 88 108 66 106 44', silver.light, 2.4),
    pole(56, 78, 11, 48),
    box(53, 74, 17, 10, 2, ...gilding(90, 1.8)),
  );

/**
 * The heap comes before the basket, so the body and rim hide its lower edge. Each grain takes its
 * angle from its index, (i * 53) % 180, which looks scattered but is the same on every call: the
 * fifth gets 212 - 180 = 32 degrees. The weave shifts every second row by 5 and darkens it.
 */
export const grainBasket = () =>
  cord('M22 58C28 2 100 2 106 58', sandal.deep, 8, sandal.light, 4) +
  path('M14 60C26 34 44 28 64 28C84 28 102 34 114 60Z', linear(['#fff3c4', gold.light, gold.mid], 70), rim(gold)) +
  strew('40 44, 52 36, 64 33, 76 37, 88 44, 46 52, 60 45, 73 48, 84 54, 32 54, 97 54, 56 55, 69 57', (x, y, _, i) =>
    group(`translate(${x} ${y}) rotate(${(i * 53) % 180})`, oval(0, 0, 4.6, 2.6, gold.light, rim(gold, 1.1))),
  ) +
  path('M10 58H118L104 116H24Z', linear([lighten(sandal.light, 0.15), '#b57f48', sandal.mid], 50), rim(sandal)) +
  [70, 82, 94, 106]
    .map((y, r) =>
      Array.from({ length: 8 }, (_, i) =>
        line(`M${22 + i * 11.4 + (r % 2) * 5} ${y}h7`, r % 2 ? sandal.dark : lighten(sandal.light, 0.3), 3.4),
      ).join(''),
    )
    .join('') +
  box(6, 54, 116, 11, 5, linear([lighten(sandal.light, 0.3), sandal.mid]), rim(sandal));

/**
 * The beater has its own shift and scale inside the tilted tool, so it is sized separately but
 * turns with the pole. The slats reach down to about y 45 and cover the pole's top at 38. The
 * wheat is turned almost flat, to lie on the ground.
 */
export const flail = () =>
  wheat(30, 92, -66, 0.8) +
  wheat(64, 104, -84, 0.8) +
  tool(
    24,
    pole(60, 38, 8, 90),
    group(
      'translate(7 20) scale(0.9)',
      box(30, -10, 66, 12, 5, ...madeOf(sandal)),
      [34, 46, 58, 70, 82].map((x) => box(x, -12, 9, 40, 4, ...madeOf(moss, 0, 2))).join(''),
      line('M32 6H94M32 18H94', cinnabar.mid, 3.4),
    ),
  ) +
  strew('22 66, 38 58, 94 112, 108 104', (x, y) => oval(x, y, 4, 2.6, gold.light, rim(gold, 1.2)));

/**
 * Each paddle is a bar 40 long centred on 42 62, so three of them, 60 degrees apart, give six
 * arms. They fit inside the dark opening, which is 44 across. The hub is painted afterwards to
 * hide where they cross, and the crank starts from the same centre.
 */
export const winnower = () =>
  cord('M22 84V122M104 84V122', sandal.deep, 10, sandal.mid, 6) +
  path('M52 6H108L96 34H66Z', ...madeOf(sandal, 50)) +
  path('M56 8H104L100 17H60Z', linear([gold.light, gold.mid]), rim(gold, 2)) +
  path('M12 34H116V88H88L78 104H56L50 88H12Z', linear([lighten(sandal.light, 0.1), sandal.light, sandal.mid], 50), rim(sandal)) +
  dot(42, 62, 30, ...madeOf(sandal, 60)) +
  dot(42, 62, 22, sandal.deep) +
  [0, 60, 120]
    .map((a) => group(`rotate(${a + 12} 42 62)`, box(38, 42, 8, 40, 2, linear([paper.mid, sandal.light], 0), rim(sandal, 1.6))))
    .join('') +
  dot(42, 62, 6, ...gilding(90, 1.8)) +
  line('M42 62L56 52V42', ink.dark, 4) +
  letters('丰', 92, 58, 26, { face: 'heavy', fill: cinnabar.mid, edge: '#fff3cf', edgeWidth: 1.4 }) +
  strew('60 112, 68 108, 76 114, 68 118, 52 118, 84 119', (x, y) => oval(x, y, 4.4, 2.8, gold.light, rim(gold, 1.2)));
