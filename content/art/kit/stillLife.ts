import type { Row } from './folder.ts';
import { ramps } from './palette.ts';
import { cloud } from './scene/land.ts';
import { dot, radial } from './svg.ts';

/** One thing in the moonlight among clouds, for a list that has no rows. */
export const stillLife = (thing: () => string): Row => [
  560,
  520,
  () =>
    dot(
      280,
      260,
      236,
      radial([
        [0, '#fff3d0', 0.3],
        [1, '#fff3d0', 0.08],
      ]),
      { stroke: ramps.gold.dark, 'stroke-width': 3 },
    ) +
    cloud(350, 80, 200, '#cfe4da', 0.35) +
    thing() +
    cloud(10, 410, 230, '#cfe4da', 0.5),
];
