import type { Row } from '../../kit/folder.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { gilt } from '../../kit/surfaces.ts';
import { box, linear } from '../../kit/svg.ts';
import { vignette } from '../../kit/scene/light.ts';

/** Rooms are painted this high, so that the tallest phone sees floor down to its edge. */
export const roomHeight = 2400;

/** Lamplight in the middle of a room, dusk in its corners. */
export const lamplight = () => vignette(1080, roomHeight, 0.5, 0.16, '#ffe0a0');

/** The lacquered foot of a page. It stretches below its rim. */
export const foot = (tone: RampName): Row => [
  1080,
  160,
  () =>
    box(0, 0, 1080, 160, 0, ramps[tone].deep) +
    box(
      0,
      0,
      1080,
      160,
      0,
      linear([
        [0, '#120a08', 0.25],
        [1, '#120a08', 0.7],
      ]),
    ) +
    box(0, 0, 1080, 9, 0, gilt(0), { stroke: ramps.gold.deep, 'stroke-width': 2 }) +
    box(0, 15, 1080, 1.6, 0, ramps.gold.mid, { opacity: 0.55 }),
];
