import { rays } from './effects.ts';
import { gilded, letters } from './lettering.ts';
import { ramps } from './palette.ts';
import { gilt } from './surfaces.ts';
import { fade, line, linear, move, path, shadow } from './svg.ts';

const { cinnabar, gold, indigo, ink, silver } = ramps;

/** The word over a result, 620 x 250, on a ribbon: red and gold for what was won, blue and silver for what was lost. */
export function outcome(words: string, won: boolean): string {
  const [size, spacing] = words.length > 2 ? [112, 6] : [150, 16];
  const ribbon = 'M40 92H580L556 132L580 172H40L64 132Z';
  return (
    (won ? fade(0.7, move(185, 0, rays(250, 16))) : '') +
    shadow(
      4,
      path(ribbon, linear(won ? [cinnabar.mid, cinnabar.dark] : [indigo.mid, indigo.dark]), {
        stroke: gold.deep,
        'stroke-width': 5,
      }),
    ) +
    line(ribbon, won ? gilt(80) : silver.dark, 2.6) +
    (won
      ? gilded(words, 310, 128, size, { spacing })
      : letters(words, 310, 128, size, {
          face: 'brush',
          fill: linear(['#ffffff', silver.mid, silver.dark]),
          edge: ink.deep,
          edgeWidth: 8,
          spacing,
          raised: true,
        }))
  );
}
