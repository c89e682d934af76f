import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { lighten, ramps, type Ramp } from '../palette.ts';
import { clip, dot, line, linear, oval, path, radial } from '../svg.ts';
import { ball, cord, gilding, leaf, madeOf, rim, solid, strew } from './paint.ts';

/** Animals. */
const { gold, cinnabar, paper, sandal, rose, indigo, ink } = ramps;

/** A saddled horse's head. */
export const horse = (coat: Ramp, harness: Ramp, wild = false) =>
  path(
    'M30 122C22 92 34 70 46 56C36 58 30 64 22 70C12 74 4 66 8 56C16 44 30 30 44 18L46 4L56 14C86 12 108 42 110 122Z',
    ...madeOf(coat, 50),
  ) +
  path(
    `M54 12C${wild ? '92 -8 128 30 124 74C118 66 116 64 112 62C120 78 122 96 116 122' : '88 2 116 36 112 122'}H96C100 80 88 38 54 12Z`,
    linear(wild ? [cinnabar.light, gold.mid, cinnabar.mid] : [ink.mid, ink.dark, ink.deep], 40),
    rim(wild ? cinnabar : ink),
  ) +
  line('M70 20C92 36 102 64 104 112', wild ? gold.light : ink.light, 2, { opacity: 0.7 }) +
  cord('M34 28L46 58M20 46L34 62M44 56C64 58 80 72 88 92', harness.dark, 6, harness.light, 2.4) +
  dot(45, 57, 6, ...gilding(90, 1.8)) +
  dot(34, 28, 4, ...gilding(90, 1.6)) +
  oval(47, 32, 4.6, 5.4, ink.deep) +
  dot(45.4, 30, 1.8, '#ffffff') +
  oval(14, 58, 2.6, 3.4, coat.deep) +
  line('M10 66Q18 68 24 64', coat.deep, 2.2) +
  path('M46 4L56 14L50 20Z', coat.dark, rim(coat, 1.8));

/** A hound with its nose on the trail. */
export const hound = () => {
  const coat = { light: '#f4cf92', mid: '#d8974a', dark: '#a5691f', deep: sandal.dark };
  return (
    solid('M26 58C8 50 4 78 14 92C24 94 32 82 32 70Z', sandal) +
    solid('M102 58C120 50 124 78 114 92C104 94 96 82 96 70Z', sandal) +
    solid('M24 64C22 34 42 20 64 20C86 20 106 34 104 64C102 84 92 108 64 110C36 108 26 84 24 64Z', coat, 65) +
    path('M64 22C56 42 52 56 44 70C36 90 48 108 64 109C80 108 92 90 84 70C76 56 72 42 64 22Z', linear(['#fffaf0', paper.mid]), {
      opacity: 0.95,
    }) +
    [44, 84]
      .map(
        (x) =>
          oval(x, 58, 6, 7, ink.deep) +
          dot(x - 2, 55, 2.4, '#ffffff') +
          line(`M${x - 7} ${x < 64 ? 46 : 43}Q${x} 40 ${x + 7} ${x < 64 ? 43 : 46}`, coat.deep, 3),
      )
      .join('') +
    path('M52 74C54 66 74 66 76 74C76 82 68 86 64 86C60 86 52 82 52 74Z', linear([ink.light, ink.deep]), rim(ink, 2)) +
    oval(60, 72, 4, 2, '#ffffff', { opacity: 0.8 }) +
    line('M64 86V92M64 92Q56 100 48 94M64 92Q72 100 80 94', coat.deep, 2.6) +
    path('M58 96Q64 94 70 96V104Q64 112 58 104Z', linear([rose.light, rose.mid]), rim(rose, 1.8)) +
    path('M34 102Q64 124 94 102L96 112Q64 132 32 112Z', ...madeOf(cinnabar)) +
    ball(64, 120, 7, gold)
  );
};

export const buffalo = () =>
  path(
    'M40 40C16 44 2 28 4 6C16 20 30 22 46 24ZM88 40C112 44 126 28 124 6C112 20 98 22 82 24Z',
    linear([paper.mid, paper.deep, sandal.mid], 70),
    rim(sandal),
  ) +
  path(
    'M34 50C20 44 10 50 8 60C18 68 30 66 38 60ZM94 50C108 44 118 50 120 60C110 68 98 66 90 60Z',
    linear([ink.light, ink.mid]),
    rim(ink),
  ) +
  path(
    'M34 36C40 22 88 22 94 36C98 58 92 76 88 92C84 112 76 120 64 120C52 120 44 112 40 92C36 76 30 58 34 36Z',
    linear([lighten(ink.light, 0.25), ink.light, ink.mid], 60),
    rim(ink),
  ) +
  path(
    'M42 92C46 82 82 82 86 92C90 112 78 120 64 120C50 120 38 112 42 92Z',
    linear([lighten(rose.light, 0.2), '#c9a59a', ink.light]),
    rim(ink, 2),
  ) +
  [52, 76].map((x) => oval(x, 100, 4.6, 3.4, ink.deep)).join('') +
  line('M54 111Q64 116 74 111', ink.dark, 2.6) +
  [48, 80].map((x) => oval(x, 62, 5.4, 6.4, ink.deep) + dot(x - 1.6, 59.6, 2.2, '#ffffff')).join('') +
  dot(64, 106, 9, 'none', { stroke: gold.dark, 'stroke-width': 5 }) +
  dot(64, 106, 9, 'none', { stroke: gold.light, 'stroke-width': 2.4 }) +
  path('M50 26C56 16 72 16 78 26C74 36 54 36 50 26Z', ...madeOf(cinnabar, 90, 2)) +
  ball(64, 26, 5, gold, 1.6) +
  leaf(74, 112, 20, 0.6);

export const mouse = () =>
  stroke(points('100 96 122 88 112 66 122 52'), 7, rose.mid, rim(rose, 1), 0.8, 0.2) +
  path(
    'M14 88C14 70 30 66 38 58C48 40 84 40 100 62C112 80 108 106 84 108H38C24 108 10 100 14 88Z',
    radial([lighten(ink.light, 0.5), ink.light, ink.mid], 0.4, 0.25, 0.9),
    rim(ink),
  ) +
  strew(
    '46 44 15, 68 38 16',
    (x, y, r) => dot(x, y, r, linear([ink.light, ink.mid]), rim(ink)) + dot(x, y + 1, r * 0.6, rose.light),
  ) +
  dot(13, 88, 5, rose.mid, rim(rose, 1.8)) +
  dot(36, 74, 5, ink.deep) +
  dot(34.4, 72, 1.8, '#ffffff') +
  oval(40, 88, 7, 4, rose.mid, { opacity: 0.5 }) +
  line('M20 92L4 98M20 95L8 106M22 84L6 78', ink.deep, 1.8) +
  path('M22 95H30V102L26 100L22 102Z', '#ffffff', rim(ink, 1.4)) +
  strew('44 110, 78 111', (x, y) => oval(x, y, 9, 4.6, rose.light, rim(rose, 1.8)));

export const koi = () => {
  const body =
    'M22 34C30 10 62 4 84 20C104 36 104 66 84 84C78 90 70 92 62 94C76 84 82 70 78 56C74 44 62 42 50 48C36 54 18 50 22 34Z';
  return (
    path(
      'M8 108C18 96 30 110 42 101C54 92 66 110 78 101C90 92 102 108 120 100V114Q64 128 8 116Z',
      linear([lighten(indigo.light, 0.3), indigo.light, indigo.mid]),
      rim(indigo),
    ) +
    path(
      'M64 90C52 88 40 96 34 110C48 106 54 108 58 118C66 110 74 102 72 92Z',
      linear([cinnabar.light, cinnabar.mid]),
      rim(cinnabar),
    ) +
    solid('M66 12C72 -2 96 -2 110 14C104 20 100 26 98 36Z', cinnabar) +
    path('M56 47C54 60 44 68 32 68C32 58 38 50 46 48Z', linear([cinnabar.light, cinnabar.mid]), rim(cinnabar)) +
    path(body, linear(['#ffffff', '#fff0e4', rose.light], 60), rim(cinnabar)) +
    clip(
      path(body, '#000'),
      path(
        'M42 8C58 0 74 14 70 26C58 34 40 26 42 8ZM80 30C96 24 110 44 100 60C88 60 76 46 80 30ZM72 74C84 66 96 76 86 92C74 96 66 86 72 74Z',
        linear([cinnabar.light, cinnabar.mid], 50),
      ),
    ) +
    line('M48 18Q56 30 48 42M66 22Q72 32 66 40M80 36Q82 46 76 52M88 52Q86 62 79 64M86 68Q82 76 74 78', rose.mid, 2, {
      opacity: 0.8,
    }) +
    dot(34, 28, 5, '#ffffff', rim(ink, 1.6)) +
    dot(33, 28, 2.5, ink.deep) +
    line('M22 38Q14 36 10 42M24 42Q18 46 18 52', cinnabar.mid, 2.6) +
    strew('14 20 5, 20 8 3.6, 112 72 5, 104 84 3.4, 16 84 4', (x, y, r) =>
      dot(x, y, r, '#ffffff', { stroke: indigo.mid, 'stroke-width': 1.8 }),
    )
  );
};
