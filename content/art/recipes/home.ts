/*
 * Builds the markup of a single picture by joining pieces in painting order, so the red cord
 * covers all but the edges of the gold one and the clasp hides the upper ends of the threads. The
 * table at the end ties the drawing to its folder, file name and size.
 */
import { knob } from '../kit/buttons.ts';
import { folders } from '../kit/folder.ts';
import { ramps } from '../kit/palette.ts';
import { gilt } from '../kit/surfaces.ts';
import { dot, line, linear, move, path, shadow } from '../kit/svg.ts';

const { cinnabar, gold, jade } = ramps;

/** The way back of full pages: a lacquer medallion that hangs from the beam by a cord with a jade ring. */
const pendant = () =>
  line('M65 0V24', gold.deep, 7) +
  line('M65 0V24', cinnabar.mid, 4.4) +
  shadow(
    2,
    dot(65, 32, 13, 'none', { stroke: jade.deep, 'stroke-width': 11 }),
    dot(65, 32, 13, 'none', { stroke: linear([jade.light, jade.mid, jade.dark], 60), 'stroke-width': 8 }),
  ) +
  line('M65 146V178M56 148V174M74 148V174M60 148V180M70 148V180', cinnabar.dark, 4.6) +
  line('M65 146V176M57 148V172M73 148V172', cinnabar.light, 1.6) +
  path('M54 138H76L73 152H57Z', gilt(0), { stroke: gold.deep, 'stroke-width': 2 }) +
  move(
    15,
    42,
    knob(100, 100, 'cinnabar', line('M22 -34L-20 2L22 38', '#4d1013', 30) + line('M22 -34L-20 2L22 38', '#fff3cf', 18)),
  );

/**
 * The threads reach down to y 180, so a height of 181 leaves no room for a longer tassel.
 */
export const home = folders({
  'def/assets/home': {
    'btn_close_large.png': [129, 181, pendant],
  },
});
