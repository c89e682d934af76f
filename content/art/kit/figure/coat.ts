import { contour, ramps } from '../palette.ts';
import { dot, group, line, linear, path } from '../svg.ts';
import { band, cloth } from './cloth.ts';
import { neck, type Dress, type Outfit } from './dress.ts';
import { hand } from './hands.ts';
import { both, golden, piece } from './line.ts';

const { gold } = ramps;

/** A child's short padded coat. */
export function coat({ robe, trim, skin, weave }: Dress): Outfit {
  const arm = cloth('M44 92C70 100 84 132 84 168C82 196 62 206 38 204L30 176Q44 172 46 150Z', {
    ramp: robe,
    weave,
    folds: ['56 130 62 164 40 184'],
    inside: band('M46 214Q36 196 34 168', 12, trim),
  });
  return {
    lower: both(
      path('M4 260L50 256L44 340L10 342Z', linear([ramps.paper.light, ramps.paper.dark]), {
        stroke: contour(ramps.paper.dark),
        'stroke-width': 2,
      }) +
        path('M6 334L46 334Q58 354 40 358L10 358Z', linear([trim.mid, trim.deep]), {
          stroke: contour(trim.deep),
          'stroke-width': 2,
        }) +
        dot(34, 342, 4, gold.mid),
    ),
    torso:
      neck(skin, 74) +
      cloth(
        'M-20 70C-36 82 -46 86 -52 96C-56 160 -66 230 -74 282Q0 304 74 282C66 230 56 160 52 96C46 86 36 82 20 70Q0 90 -20 70Z',
        {
          ramp: robe,
          weave,
          folds: ['-30 200 -36 250 -44 290', '26 200 34 250 42 290'],
          ridges: ['-44 110 -48 190 -58 270'],
          inside: band('M-80 276Q0 298 80 276', 15, trim),
        },
      ) +
      path('M-20 68L0 104L20 68Q0 86 -20 68Z', '#fffaf0', { stroke: '#8d7048', 'stroke-width': 1.2 }) +
      band('M-24 70Q-16 88 1 110', 11, trim) +
      band('M24 70Q8 108 -34 152', 11, trim) +
      piece('M-56 176Q0 190 56 176L58 194Q0 208 -58 194Z', trim, 90, 1.8) +
      group('translate(0 148)', golden('M-13 -8Q0 -16 13 -8L15 6Q0 20 -15 6Z'), line('M-5 2h10M0 -4v10', gold.deep, 1.6)),
    sleeve: (_, holding) => arm + (holding ? '' : hand('rest', 34, 190, 70, skin, 0.9)),
  };
}
