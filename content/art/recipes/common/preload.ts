/*
 * Draws the buttons, the toast band, the loading sign and the parts of the busy overlay's progress
 * bar. Rows pair a width and a height with a function that returns the drawing, and the sizes are
 * repeated inside those calls, so both must change together. The bar and its fill are separate
 * pictures of the same size, whose insets have to agree. The overlay's words are not listed one by
 * one but derived from a small table of sounds and signs.
 */
import { cross, knob, skin } from '../../kit/buttons.ts';
import { glint } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { letters } from '../../kit/lettering.ts';
import { ramps } from '../../kit/palette.ts';
import { band } from '../../kit/panels.ts';
import { gilt } from '../../kit/surfaces.ts';
import { blur, box, dot, group, line, linear, move, path, radial, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, jade, rose, sandal } = ramps;

/** The progress bar of the busy overlay, between two clouds. Its fill begins at 50 and ends 30 before the right edge. */
const busyBar = (width: number, height: number) => {
  // Drawn once and used for both ends: the second use maps x to width - x, so the two clouds stay
  // exact mirror images.
  const head = group(
    'scale(0.92)',
    path('M0 13C-2 3 8 -2 14 4C18 -4 32 -2 32 8V18C32 28 18 30 14 22C8 28 -2 23 0 13Z', gilt(80), {
      stroke: gold.deep,
      'stroke-width': 2,
    }) + line('M9 10C13 5 20 8 18 13C16 17 11 16 12 13', gold.deep, 2),
  );
  // Order matters here: the dark groove lies on the gilt body, and the clouds come last to cover
  // the ends of both.
  return (
    box(26, 3, width - 52, height - 6, 9, gilt(88), { stroke: gold.deep, 'stroke-width': 1.6 }) +
    box(30, 6.6, width - 60, height - 13.2, 5.4, linear(['#120a08', sandal.deep, sandal.dark])) +
    head +
    group(`translate(${width} 0) scale(-1 1)`, head)
  );
};

/**
 * Stays one unit inside the bar's groove. At 947 by 24 the groove spans x 30 to 917 and y 6.6 to
 * 17.4, the fill 31 to 916 and 7.4 to 16.6. A changed inset in `busyBar` needs the same change
 * here.
 */
const busyFill = (width: number, height: number) =>
  box(
    31,
    7.4,
    width - 62,
    height - 14.8,
    4.6,
    linear(
      [
        [0, '#fff3b8'],
        [0.35, gold.mid],
        [1, cinnabar.mid],
      ],
      90,
    ),
  ) + box(38, 8.6, width - 76, 2.2, 1, '#ffffff', { opacity: 0.55 });

/** The pearl that runs ahead of the fill. */
const spark = () =>
  dot(
    24,
    28,
    24,
    radial([
      [0, '#fff6c8', 0.9],
      [0.45, '#ffc94a', 0.5],
      [1, '#ff8a3a', 0],
    ]),
  ) +
  dot(24, 28, 9, radial(['#ffffff', '#fff0b8', gold.mid], 0.4, 0.35, 0.7), { stroke: gold.dark, 'stroke-width': 1.4 }) +
  move(0, 4, glint(48));

/**
 * Symmetrical about x = 32, the middle of the 64 wide picture. Moving a point on one side needs
 * its partner moved too, as with 6 and 58.
 */
const heart = 'M32 56C10 40 2 28 6 16C10 4 26 4 32 16C38 4 54 4 58 16C62 28 54 40 32 56Z';

/**
 * The keys become parts of file names, the values are the signs to letter. The value of `quan` is
 * not drawn, because a dot takes its place.
 */
const busyWords = { jia: '加', zai: '载', zhong: '中', qing: '请', shao: '稍', hou: '后', quan: '·' };

/** The turning sign of a picture that is still on its way. */
const taiji = (r: number) =>
  move(
    r,
    r,
    dot(0, 0, r - 3, gilt(60), { stroke: gold.deep, 'stroke-width': 2 }),
    dot(0, 0, r * 0.84, '#fffaf0', { stroke: gold.deep, 'stroke-width': 1.6 }),
    group(
      `scale(${r * 0.0084})`,
      path('M0 -100A100 100 0 0 1 0 100A50 50 0 0 1 0 0A50 50 0 0 0 0 -100Z', jade.deep),
      dot(0, -50, 15, jade.deep),
      dot(0, 50, 15, '#fffaf0'),
    ),
  );

/**
 * `taiji(60)` shows how its parts fit: the gilt disc has radius 57, the pale one 50.4, and the
 * scale of 0.504 brings the sign, drawn with radius 100, to exactly 50.4.
 */
export const preload = folders({
  'def/assets/preload': {
    'btn_yellow.png': [219, 86, () => skin(219, 86, 'gold')],
    'btn_blue.png': [219, 86, () => skin(219, 86, 'indigo')],
    'btn_red.png': [219, 86, () => skin(219, 86, 'cinnabar')],
    'btn_yellow_big.png': [303, 100, () => skin(303, 100, 'gold')],
    'btn_close.png': [104, 104, () => knob(104, 104, 'cinnabar', cross)],
    'bg_toast.png': [972, 176, () => band(972, 176, 'sandal', 53)],
    'icon_loading.png': [120, 120, () => taiji(60)],
    'bg_pb_special.png': [947, 24, () => busyBar(947, 24)],
    'bg_pb_special_progress.png': [947, 24, () => busyFill(947, 24)],
    'ic_pb_splash.png': [48, 57, spark],
    'ic_wife_heart.png': [
      64,
      62,
      () =>
        shadow(2, path(heart, linear([rose.light, rose.mid, cinnabar.dark], 70), { stroke: rose.deep, 'stroke-width': 2.6 })) +
        blur(1.4, path('M14 20C15 12 22 11 25 15', 'none', { stroke: '#ffffff', 'stroke-width': 4, 'stroke-linecap': 'round' })),
    ],
  },
  'zhs/assets/preload': Object.fromEntries(
    Object.entries(busyWords).map(([sound, word]): [string, Row] => {
      // The dot's cell is narrower than a word's, and its centre at x = 10 is the middle of these
      // 20 units. Changing the width means moving the dot as well.
      const width = sound === 'quan' ? 20 : 45;
      return [
        `text_pb_${sound}.png`,
        [
          width,
          39,
          () =>
            sound === 'quan'
              ? dot(10, 29, 5, gold.light, { stroke: cinnabar.deep, 'stroke-width': 2.6 })
              : letters(word, width / 2, 19, 34, {
                  face: 'brush',
                  fill: linear(['#fffbe6', gold.light, gold.mid]),
                  edge: cinnabar.deep,
                  edgeWidth: 2.4,
                }),
        ],
      ];
    }),
  ),
});
