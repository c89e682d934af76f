import { blossom } from './hair.ts';
import { hand } from './dress.ts';
import { stroke } from '../brush.ts';
import { ramps, type Ramp } from '../palette.ts';
import { box, dot, group, line, linear, move, oval, path, radial } from '../svg.ts';

const { gold, cinnabar, sandal, jade, paper, silver } = ramps;
const gilt = (angle = 90) => linear([gold.light, gold.mid, gold.dark], angle);
const giltEdge = { stroke: gold.deep, 'stroke-width': 1.3, 'stroke-linejoin': 'round' };

export type Prop =
  | 'none'
  | 'tablet'
  | 'roundFan'
  | 'featherFan'
  | 'scroll'
  | 'halberd'
  | 'sword'
  | 'flower'
  | 'pinwheel'
  | 'book';

/** What the figure holds, with the hand that holds it, at the place where the sleeves meet. */
export function prop(kind: Prop, accent: Ramp, skin: string): { back: string; front: string } {
  const nothing = { back: '', front: '' };
  switch (kind) {
    case 'none':
      return nothing;
    case 'tablet':
      return {
        back: '',
        front:
          group(
            'translate(46 146) rotate(21)',
            path('M-11 66L-14 -52Q0 -62 14 -52L11 66Z', linear(['#fffdf2', '#efdfba', '#c7a873'], 20), {
              stroke: '#6d4f2c',
              'stroke-width': 2,
            }),
            line('M-8 -46L-6 60', '#ffffff', 2, { opacity: 0.8 }),
          ) + hand(20, 212, -14, skin),
      };
    case 'roundFan':
      return {
        back: '',
        front:
          group(
            'translate(30 200) rotate(24)',
            line('M0 34L0 -38', sandal.deep, 7),
            line('M0 34L0 -38', sandal.light, 3),
            oval(
              0,
              -84,
              47,
              50,
              radial([
                [0, '#fffdf6', 0.97],
                [1, accent.light, 0.95],
              ]),
              { stroke: gold.deep, 'stroke-width': 6 },
            ),
            oval(0, -84, 47, 50, 'none', { stroke: gold.mid, 'stroke-width': 3.4 }),
            stroke(
              [
                [-38, -60],
                [-10, -78],
                [14, -108],
              ],
              4,
              sandal.dark,
            ),
            blossom(-6, -84, 14, ramps.rose),
            blossom(16, -106, 10, ramps.rose),
            blossom(-22, -68, 8, ramps.rose),
            path('M4 -70Q20 -78 28 -66Q14 -60 4 -70Z', ramps.moss.mid),
            line('M0 34L-4 66', cinnabar.mid, 3),
            path('M-8 62L1 62L3 92L-9 92Z', linear([cinnabar.mid, cinnabar.dark])),
            dot(-4, 60, 4.6, jade.mid, giltEdge),
          ) + hand(24, 216, -34, skin),
      };
    case 'featherFan':
      return {
        back: '',
        front:
          group(
            'translate(26 206) rotate(22)',
            [-4, -3, -2, -1, 0, 1, 2, 3, 4]
              .map((i) =>
                group(
                  `rotate(${i * 14} 0 -8)`,
                  path('M0 -14C-16 -50 -15 -96 0 -118C15 -96 16 -50 0 -14Z', linear(['#ffffff', '#eee8da', '#a9b1b0'], 70), {
                    stroke: '#6b6a66',
                    'stroke-width': 1.4,
                  }),
                  line('M0 -18L0 -108', '#b9b5a8', 1.4),
                ),
              )
              .join(''),
            path('M-18 -8Q0 -34 18 -8L8 8L-8 8Z', gilt(), giltEdge),
            line('M0 0L0 44', sandal.deep, 8),
            line('M0 0L0 44', sandal.light, 3),
          ) + hand(22, 218, -30, skin),
      };
    case 'scroll':
      return {
        back: '',
        front:
          group(
            'translate(8 198) rotate(-16)',
            box(-58, -13, 116, 26, 5, linear([paper.light, paper.mid, paper.dark]), { stroke: paper.deep, 'stroke-width': 2 }),
            [-1, 1]
              .map((side) =>
                box(side * 64 - 8, -8, 16, 16, 4, linear([sandal.light, sandal.dark]), {
                  stroke: sandal.deep,
                  'stroke-width': 1.6,
                }),
              )
              .join(''),
            box(-15, -14, 30, 28, 2, linear([accent.mid, accent.dark]), { stroke: accent.deep, 'stroke-width': 1.5 }),
            line('M-15 -9H15M-15 9H15', gold.mid, 1.6),
          ) +
          hand(-24, 212, -8, skin) +
          group('translate(36 200) scale(-1 1)', hand(0, 0, 10, skin)),
      };
    case 'book':
      return {
        back: '',
        front:
          group(
            'translate(4 186) rotate(-8)',
            path('M-42 -30L-2 -24L40 -32L40 22L-2 30L-42 24Z', linear([paper.light, paper.mid]), {
              stroke: paper.deep,
              'stroke-width': 2,
            }),
            line('M-2 -24L-2 30', paper.deep, 1.8),
            [-34, -27, -20, -13]
              .map((x) => line(`M${x} -22L${x} 16`, ramps.ink.mid, 1.6, { 'stroke-dasharray': '5 3' }))
              .join(''),
            [8, 15, 22, 30].map((x) => line(`M${x} -22L${x} 17`, ramps.ink.mid, 1.6, { 'stroke-dasharray': '5 3' })).join(''),
          ) +
          hand(-34, 208, -20, skin) +
          group('translate(42 206) scale(-1 1)', hand(0, 0, -20, skin)),
      };
    case 'flower':
      return {
        back: '',
        front:
          group(
            'translate(26 196) rotate(16)',
            stroke(
              [
                [0, 40],
                [-3, 0],
                [4, -44],
              ],
              5,
              ramps.moss.dark,
            ),
            path('M0 -6C18 -24 30 -18 36 -10C24 0 10 2 0 -6Z', linear([ramps.moss.light, ramps.moss.dark]), {
              stroke: ramps.moss.deep,
              'stroke-width': 1.2,
            }),
            blossom(4, -56, 27, accent, 7),
            blossom(4, -56, 17, accent, 5),
          ) + hand(22, 214, -34, skin),
      };
    case 'pinwheel':
      return {
        back: '',
        front: move(
          42,
          150,
          line('M0 60L0 -40', sandal.deep, 5),
          line('M0 60L0 -40', sandal.light, 2),
          [0, 90, 180, 270]
            .map((turn, i) =>
              group(
                `translate(0 -42) rotate(${turn + 12})`,
                path('M0 0L-6 -34L26 -22Z', i % 2 ? linear([cinnabar.light, cinnabar.dark]) : linear([gold.light, gold.mid]), {
                  stroke: cinnabar.deep,
                  'stroke-width': 1.4,
                }),
              ),
            )
            .join(''),
          dot(0, -42, 4.4, gold.light, giltEdge),
        ),
      };
    case 'sword':
      return {
        back: '',
        front:
          group(
            'translate(-84 262) rotate(-158)',
            path(
              'M-6 4L-5 -190L0 -212L5 -190L6 4Z',
              linear(
                [
                  [0, sandal.dark],
                  [0.5, sandal.light],
                  [1, sandal.deep],
                ],
                0,
              ),
              { stroke: sandal.deep, 'stroke-width': 2 },
            ),
            [-40, -110, -180].map((y) => box(-7.5, y, 15, 11, 2, gilt(0), giltEdge)).join(''),
            path('M-22 2Q0 -8 22 2L18 13Q0 6 -18 13Z', gilt(), giltEdge),
            box(-5, 11, 10, 36, 3, linear([cinnabar.mid, cinnabar.deep], 0), { stroke: cinnabar.deep, 'stroke-width': 1.4 }),
            dot(0, 52, 8, gilt(50), giltEdge),
          ) + hand(-88, 254, 24, skin),
      };
    case 'halberd':
      return {
        back: '',
        front:
          group(
            'translate(104 0)',
            line('M0 -150L0 612', sandal.deep, 11),
            line('M0 -150L0 612', cinnabar.dark, 7),
            line('M-1.6 -150L-1.6 612', cinnabar.light, 2),
            path(
              'M-8 -142C-13 -184 -10 -220 0 -248C10 -220 13 -184 8 -142Z',
              linear(
                [
                  [0, '#fff'],
                  [0.5, silver.mid],
                  [0.52, silver.dark],
                  [1, silver.mid],
                ],
                0,
              ),
              { stroke: silver.deep, 'stroke-width': 2 },
            ),
            path(
              'M8 -150C24 -150 30 -168 30 -190C48 -172 48 -126 30 -108C30 -126 22 -136 8 -136Z',
              linear([silver.light, silver.mid, silver.dark], 20),
              { stroke: silver.deep, 'stroke-width': 2 },
            ),
            path('M-12 -132L12 -132L22 -84Q0 -70 -22 -84Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), {
              stroke: cinnabar.deep,
              'stroke-width': 1.6,
            }),
            line('M-6 -126L-10 -84M0 -126L0 -80M6 -126L10 -84', cinnabar.deep, 1.4, { opacity: 0.7 }),
            box(-10, -142, 20, 12, 3, gilt(0), giltEdge),
          ) + group('translate(102 250) scale(1 1)', hand(0, 0, -12, skin)),
      };
  }
}
