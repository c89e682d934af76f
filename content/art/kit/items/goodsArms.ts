import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters } from '../lettering.ts';
import { lighten, ramps } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, cord, gilding, gleam, golden, madeOf, pole, rim, solid, steel } from './paint.ts';

/** Arms, and spoils of war. */
const { gold, cinnabar, paper, sandal, ink, silver, plum } = ramps;

export const broadsword = () =>
  group(
    'rotate(40 64 64)',
    box(60, 52, 9, 84, 4, ...madeOf(cinnabar, 0)),
    [70, 84, 98, 112].map((y) => line(`M60 ${y}H69`, gold.light, 2.4)).join(''),
    steel('M55 50C46 22 50 -4 78 -16C84 8 82 32 74 50Z', 10),
    line('M61 46C56 22 62 2 77 -10', silver.light, 3),
    dot(70, 20, 3, silver.dark),
    dot(68, 32, 3, silver.dark),
    golden('M48 48H82L78 58H52Z', 10),
    path('M54 60C42 68 44 84 36 92C52 92 62 82 64 66Z', ...madeOf(cinnabar, 90, 2)),
    golden('M58 132H71L65 142Z', 0, 2),
  );

export const bow = () =>
  group(
    'translate(8 8) scale(0.86) rotate(-38 64 64) translate(-8 0)',
    cord('M44 2L30 64L44 126', silver.dark, 3.2, '#ffffff', 1.4),
    line('M36 -4C44 -4 46 4 50 10C66 28 88 40 88 64C88 88 66 100 50 118C46 124 44 132 36 132', sandal.deep, 13),
    line('M36 -4C44 -4 46 4 50 10C66 28 88 40 88 64C88 88 66 100 50 118C46 124 44 132 36 132', sandal.mid, 8.6),
    line('M47 8C64 28 85 42 85 62', sandal.light, 3),
    line('M87 52Q89 64 87 76', cinnabar.dark, 15),
    line('M87 52Q89 64 87 76', cinnabar.light, 9),
    [30, 98].map((y) => line(`M72 ${y}l7 ${y < 64 ? -6 : 6}`, gold.mid, 5)).join(''),
    line('M30 64H116', sandal.dark, 5.4),
    line('M30 64H116', '#f4cf9a', 2.6),
    steel('M110 54L134 64L110 74L115 64Z', 90),
    path('M34 64L20 54H38L46 64L38 74H20Z', linear([cinnabar.light, cinnabar.mid]), rim(cinnabar, 2)),
  );

export const logs = () =>
  [
    [30, 96],
    [96, 96],
    [63, 96],
    [46, 66],
    [80, 66],
    [63, 37],
  ]
    .map(
      ([x, y], i) =>
        path(
          `M${x! - 16} ${y}A16 16 0 0 1 ${x! + 16} ${y}L${x! + 26} ${y! - 12}A16 16 0 0 0 ${x! - 4} ${y! - 22}Z`,
          linear([sandal.mid, sandal.dark], 20),
          rim(sandal, 2),
        ) +
        dot(x!, y!, 16, radial([lighten(sandal.light, 0.45), '#dcae74', sandal.light], 0.5, 0.5, 0.55), rim(sandal)) +
        dot(x!, y!, 10, 'none', { stroke: sandal.light, 'stroke-width': 1.8 }) +
        dot(x! + (i % 2), y!, 4.6, 'none', { stroke: sandal.mid, 'stroke-width': 1.6 }),
    )
    .join('') +
  line('M20 110L64 24L106 110', gold.dark, 5) +
  line('M20 110L64 24L106 110', gold.light, 2, { 'stroke-dasharray': '5 3' });

/** Crossbow on a stand. */
export const ballista = () =>
  cord('M34 84L18 118M92 84L110 118M64 84V120', sandal.deep, 10, sandal.mid, 6) +
  path('M14 76H114V90H14Z', ...madeOf(sandal)) +
  group(
    'rotate(-24 64 64)',
    line('M36 16L26 64L36 112', silver.light, 2.4),
    line('M36 16C70 26 78 44 78 64C78 84 70 102 36 112', sandal.deep, 13),
    line('M36 16C70 26 78 44 78 64C78 84 70 102 36 112', cinnabar.mid, 8.6),
    line('M38 18C68 28 75 46 75 60', cinnabar.light, 2.4),
    box(4, 56, 92, 16, 4, ...madeOf(sandal)),
    line('M8 60H92', lighten(sandal.light, 0.3), 2),
    line('M22 52H116', ink.dark, 5),
    line('M22 52H116', silver.mid, 2.4),
    steel('M108 42L134 52L108 62L114 52Z', 90),
    [14, 56, 88].map((x) => box(x, 54, 7, 20, 2, ...gilding(90, 1.6))).join(''),
  );

export const cannon = () =>
  path(
    'M2 40C-4 26 10 18 18 24C18 10 40 10 40 24C50 22 52 38 42 42C38 50 20 52 14 46C8 48 4 46 2 40Z',
    linear(['#ffffff', paper.mid, silver.mid], 60),
    rim(silver, 2),
  ) +
  group(
    'rotate(18 70 70)',
    path(
      'M24 44C46 50 84 44 110 42C124 50 124 88 110 94C84 92 46 88 24 92Z',
      linear([ink.light, ink.mid, ink.dark, ink.deep], 80),
      rim(ink),
    ),
    golden('M20 40H32V96H20ZM56 45H64V91H56ZM86 42H94V94H86Z', 80),
    oval(24, 68, 7, 20, ink.deep, rim(ink, 2)),
    gleam('38 56 60 54 84 50', 4.6, 0.55),
    letters('威', 75, 68, 18, { face: 'heavy', fill: gold.light }),
    dot(118, 68, 7, ...gilding(90, 2)),
  ) +
  [48, 92]
    .map(
      (x) =>
        dot(x, 100, 20, ...madeOf(cinnabar)) +
        dot(x, 100, 13, sandal.dark, rim(sandal, 2)) +
        [0, 45, 90, 135].map((a) => group(`rotate(${a} ${x} 100)`, line(`M${x - 16} 100H${x + 16}`, gold.mid, 3))).join('') +
        dot(x, 100, 5, ...gilding(90, 1.8)),
    )
    .join('');

/** Curved sword of the enemy, and their torn standard. */
export const sabre = () =>
  group(
    'rotate(30 64 64)',
    steel('M58 86C46 50 54 10 94 -10C88 24 88 54 74 86Z', 10),
    line('M66 82C58 50 64 22 86 4', silver.light, 3),
    golden('M44 82C56 90 76 90 88 80L86 92C76 98 56 98 46 92Z', 10),
    box(59, 92, 13, 28, 5, ...madeOf(plum, 0)),
    [98, 106, 113].map((y) => line(`M60 ${y}H71`, gold.mid, 2.4)).join(''),
    ball(66, 124, 8, cinnabar),
  );

export const enemyStandard = () =>
  group(
    'translate(8 14) scale(0.9) rotate(-4 64 64)',
    solid('M36 14H112L106 34L114 52L102 68L112 90L90 84L84 104L70 88L52 98L36 88Z', ink, 40),
    line('M44 22H102M44 22V80', cinnabar.mid, 3),
    dot(74, 52, 21, cinnabar.dark, rim(cinnabar, 2)),
    letters('胡', 74, 52, 28, { face: 'heavy', fill: gold.light }),
    path('M88 22L96 34L90 42ZM50 76L58 72L56 84Z', paper.dark, rim(ink, 1.6)),
    pole(26, 4, 9, 122),
    steel('M30 -16L40 2L30 10L20 2Z', 20),
    stroke(points('30 12 18 20 16 40'), 8, cinnabar.mid, rim(cinnabar, 1)),
    stroke(points('30 12 40 18 42 30'), 7, cinnabar.light, rim(cinnabar, 1)),
  );
