import { ramps, type Ramp } from '../../palette.ts';
import { dot, group, line, linear, oval, path, radial } from '../../svg.ts';
import { blossom } from '../hair/jewels.ts';
import { hand } from '../hands.ts';
import { brush, giltEdge, golden, piece } from '../line.ts';
import { carried, raised, rod, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, jade, paper, rose, moss } = ramps;
const tasselled = (ramp: Ramp) =>
  line('M0 30L-4 62', ramp.mid, 3) + piece('M-8 58L1 58L3 88L-9 88Z', ramp, 90, 1) + dot(-4, 56, 4.6, jade.mid, giltEdge);

/** Fans, flowers and what else adorns a hand. */
export const fans = {
  roundFan: raised(
    (accent) =>
      rod('M0 30L0 -34') +
      oval(
        0,
        -78,
        45,
        48,
        radial([
          [0, '#fffdf6', 0.97],
          [1, accent.light, 0.95],
        ]),
        { stroke: gold.deep, 'stroke-width': 6 },
      ) +
      oval(0, -78, 45, 48, 'none', { stroke: gold.mid, 'stroke-width': 3.4 }) +
      brush('-36 -56 -10 -72 14 -102', 4, sandal.dark) +
      blossom(-6, -78, 14, rose) +
      blossom(16, -100, 10, rose) +
      blossom(-22, -62, 8, rose) +
      path('M4 -64Q20 -72 28 -60Q14 -54 4 -64Z', moss.mid) +
      tasselled(cinnabar),
    'pinch',
    44,
  ),
  featherFan: raised(
    () =>
      [-4, -3, -2, -1, 0, 1, 2, 3, 4]
        .map((i) =>
          group(
            `rotate(${i * 14} 0 -8)`,
            path('M0 -14C-16 -50 -15 -96 0 -112C15 -96 16 -50 0 -14Z', linear(['#ffffff', '#eee8da', '#a9b1b0'], 70), {
              stroke: '#6b6a66',
              'stroke-width': 1.4,
            }),
            line('M0 -18L0 -102', '#b9b5a8', 1.4),
          ),
        )
        .join('') +
      golden('M-18 -8Q0 -34 18 -8L8 8L-8 8Z') +
      rod('M0 0L0 40', 8),
    'fist',
    62,
  ),
  foldingFan: raised(
    (accent) =>
      group(
        'translate(0 10)',
        path('M0 0L-62 -44A76 76 0 0 1 62 -44Z', linear([paper.light, paper.mid], 60), {
          stroke: paper.deep,
          'stroke-width': 1.8,
        }),
        path('M-30 -21L-62 -44A76 76 0 0 1 62 -44L30 -21A37 37 0 0 0 -30 -21Z', linear([paper.light, accent.light], 70), {
          stroke: paper.deep,
          'stroke-width': 1.2,
        }),
        [-54, -36, -18, 0, 18, 36, 54]
          .map((turn) => group(`rotate(${turn})`, line('M0 0V-36', sandal.mid, 2.6), line('M0 -38V-75', paper.dark, 1.2)))
          .join(''),
        brush('-34 -42 -8 -58 20 -52', 3, moss.dark),
        blossom(-12, -58, 7, rose),
        blossom(10, -54, 8, rose),
        blossom(28, -50, 6, rose),
        dot(0, 0, 4, gold.mid, giltEdge),
      ),
    'pinch',
    24,
  ),
  closedFan: raised(
    (accent) =>
      piece('M-5 14L-8 -70Q0 -76 8 -70L5 14Z', sandal, 10, 1.8) +
      line('M-3 10L-4.4 -68M0 12V-71M3 10L4.4 -68', sandal.deep, 1.2) +
      line('M0 16L-4 36', accent.mid, 3) +
      piece('M-8 34H1L3 56H-9Z', accent, 90, 1),
    'fist',
    18,
  ),
  /** Oiled paper against rain and sun. */
  parasol: ({ accent, skin }) => ({
    right: 'raise',
    reach: { right: [54, 160] },
    back:
      rod('M48 170L92 -60') +
      group(
        'translate(92 -70) rotate(8)',
        path(
          'M-150 40C-130 -30 -60 -76 0 -82C60 -76 130 -30 150 40Q112 22 76 38Q38 20 0 36Q-38 20 -76 38Q-112 22 -150 40Z',
          linear([accent.light, accent.mid, accent.dark], 70),
          { stroke: accent.deep, 'stroke-width': 2.2 },
        ),
        [-112, -76, -38, 0, 38, 76, 112]
          .map((x) => line(`M0 -82Q${x * 0.7} -40 ${x} ${Math.abs(x) === 112 ? 28 : 34}`, accent.deep, 1.4, { opacity: 0.6 }))
          .join(''),
        [-84, -30, 30, 84].map((x, i) => blossom(x, -14 + (i % 2 ? -20 : 0) + Math.abs(x) * 0.16, 13, paper)).join(''),
        golden('M-6 -80L0 -98L6 -80Z'),
      ),
    front: rod('M52 146L42 198') + hand('fist', 50, 158, 10, skin),
  }),
  handkerchief: raised(
    (accent) =>
      piece('M-6 -4C-30 2 -44 20 -50 48C-36 40 -28 46 -22 56C-14 44 -4 42 6 48C10 30 10 12 6 -2Z', accent, 70, 1.8) +
      brush('-4 4 -20 20 -30 44', 3, accent.deep, 0.4) +
      brush('2 6 -6 24 -8 42', 3, accent.deep, 0.4) +
      blossom(-18, 32, 6, paper),
    'pinch',
    0,
  ),
  flower: raised(
    (accent) =>
      brush('0 40 -3 0 4 -36', 5, moss.dark) +
      piece('M0 4C18 -14 30 -8 36 0C24 10 10 12 0 4Z', moss, 60, 1.2) +
      piece('M-2 18C-18 8 -28 14 -32 20C-20 28 -10 26 -2 18Z', moss, 60, 1.2) +
      blossom(4, -48, 25, accent, 7) +
      blossom(4, -48, 16, accent, 5),
    'pinch',
  ),
  /** More flowers than any occasion asks for. */
  bouquet: carried(
    (accent) =>
      ['-40 -20 -58 -60 -50 -88', '36 -20 56 -58 54 -86', '0 -20 -4 -70 0 -104']
        .map((stem) => brush(stem, 9, moss.mid))
        .join('') +
      [
        [-36, -58, 21, accent],
        [34, -60, 22, rose],
        [0, -92, 21, gold],
        [-22, -86, 16, rose],
        [24, -92, 17, accent],
        [-2, -56, 24, accent],
        [-50, -84, 13, gold],
        [52, -86, 13, gold],
      ]
        .map(([x, y, size, ramp]) => blossom(x as number, y as number, size as number, ramp as Ramp, 6))
        .join('') +
      piece('M-34 -34Q0 -20 34 -34L18 12Q0 18 -18 12Z', { ...paper, light: '#fffdf5' }, 70, 2) +
      piece('M-20 -2Q0 6 20 -2L18 8Q0 15 -18 8Z', cinnabar, 90, 1.4),
    22,
  ),
  basket: ({ accent, skin }) => ({
    right: 'fold',
    front:
      rod('M-34 196C-34 130 34 130 34 196') +
      blossom(-20, 180, 15, accent) +
      blossom(4, 172, 17, rose, 6) +
      blossom(24, 182, 13, accent) +
      piece('M-8 186C-2 172 12 172 16 184Z', moss, 60, 1) +
      piece('M-44 190H44L34 236Q0 246 -34 236Z', sandal, 80, 2) +
      [-30, -15, 0, 15, 30].map((x) => line(`M${x * 1.2} 192L${x} 238`, sandal.deep, 1.5, { opacity: 0.7 })).join('') +
      line('M-41 206Q0 214 41 206M-38 222Q0 230 38 222', paper.dark, 2.4) +
      hand('fist', 28, 156, 24, skin),
  }),
} satisfies Record<string, HeldMaker>;
