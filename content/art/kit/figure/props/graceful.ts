import { ramps } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../../svg.ts';
import { blossom } from '../hair/jewels.ts';
import { hand } from '../hands.ts';
import { brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { leftHand, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, jade, paper, rose, moss, silver, indigo } = ramps;

/** Fans, flowers, music and tea. */
export const graceful = {
  roundFan: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(40 160) rotate(20)',
        line('M0 30L0 -34', sandal.deep, 7),
        line('M0 30L0 -34', sandal.light, 3),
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
        ),
        oval(0, -78, 45, 48, 'none', { stroke: gold.mid, 'stroke-width': 3.4 }),
        brush('-36 -56 -10 -72 14 -102', 4, sandal.dark),
        blossom(-6, -78, 14, rose),
        blossom(16, -100, 10, rose),
        blossom(-22, -62, 8, rose),
        path('M4 -64Q20 -72 28 -60Q14 -54 4 -64Z', moss.mid),
        line('M0 30L-4 62', cinnabar.mid, 3),
        path('M-8 58L1 58L3 88L-9 88Z', linear([cinnabar.mid, cinnabar.dark])),
        dot(-4, 56, 4.6, jade.mid, giltEdge),
      ) + hand('pinch', 37, 168, 14, skin),
  }),
  featherFan: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(38 170) rotate(18)',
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
          .join(''),
        golden('M-18 -8Q0 -34 18 -8L8 8L-8 8Z'),
        line('M0 0L0 40', sandal.deep, 8),
        line('M0 0L0 40', sandal.light, 3),
      ) + hand('fist', 33, 184, 18, skin),
  }),
  foldingFan: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(34 168) rotate(8)',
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
      ) + hand('pinch', 36, 166, 10, skin),
  }),
  flower: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(38 158) rotate(12)',
        brush('0 40 -3 0 4 -36', 5, moss.dark),
        piece('M0 4C18 -14 30 -8 36 0C24 10 10 12 0 4Z', moss, 60, 1.2),
        piece('M-2 18C-18 8 -28 14 -32 20C-20 28 -10 26 -2 18Z', moss, 60, 1.2),
        blossom(4, -48, 25, accent, 7),
        blossom(4, -48, 16, accent, 5),
      ) + hand('pinch', 37, 164, 10, skin),
  }),
  /** Tea in a covered bowl. */
  tea: ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      oval(0, 206, 40, 9, linear([silver.light, silver.mid]), { stroke: indigo.dark, 'stroke-width': 1.8 }) +
      path('M-24 176H24Q22 202 8 206H-8Q-22 202 -24 176Z', linear(['#ffffff', silver.mid], 30), {
        stroke: indigo.dark,
        'stroke-width': 1.8,
      }) +
      path('M-26 177Q0 158 26 177Q0 184 -26 177Z', linear(['#ffffff', silver.mid], 60), {
        stroke: indigo.dark,
        'stroke-width': 1.8,
      }) +
      dot(0, 165, 4, accent.mid, { stroke: accent.deep, 'stroke-width': 1.2 }) +
      line('M-14 190Q-7 184 0 190T14 190', indigo.mid, 2.4) +
      ['-10 160 -14 148 -8 138 -12 126', '8 158 12 146 6 136 10 122']
        .map((steam) => brush(steam, 4, '#ffffff', 0.6, 0.2, 0.1))
        .join('') +
      leftHand('palm', -32, 212, 0, skin) +
      hand('palm', 34, 212, 0, skin),
  }),
  /** The pear-shaped lute. */
  lute: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(6 190) rotate(28)',
        path('M-8 -92H8L14 -44C48 -20 50 44 0 56C-50 44 -48 -20 -14 -44Z', linear([sandal.light, sandal.mid, sandal.dark], 30), {
          stroke: sandal.deep,
          'stroke-width': 2.2,
        }),
        path('M-5 -90H5L9 -40C38 -18 38 38 0 48C-38 38 -38 -18 -9 -40Z', linear([paper.mid, paper.dark], 30), {
          stroke: sandal.deep,
          'stroke-width': 1.2,
        }),
        box(-17, 26, 34, 6, 2, sandal.deep),
        [-4.5, -1.5, 1.5, 4.5].map((x) => line(`M${x} -100L${x * 2} 28`, '#fffaf0', 0.9)).join(''),
        [-74, -62, -50].map((y) => line(`M-6 ${y}H6`, sandal.deep, 2)).join(''),
        path('M-7 -92L-10 -118C-4 -128 6 -126 12 -118L7 -92Z', linear([sandal.mid, sandal.deep]), {
          stroke: sandal.deep,
          'stroke-width': 1.6,
        }),
        [-114, -104].map((y) => line(`M-18 ${y}H-8M8 ${y - 4}H18`, gold.mid, 4)).join(''),
      ) +
      hand('fist', 40, 134, 30, skin) +
      leftHand('pinch', -14, 206, -20, skin),
  }),
  flute: ({ accent, skin }) => ({
    left: 'raise',
    right: 'raise',
    front:
      group(
        'translate(18 106) rotate(-12)',
        line('M-60 0H78', moss.deep, 9),
        line('M-60 0H78', moss.light, 5.4),
        [-20, 0, 18, 34].map((x) => dot(x, -0.6, 1.8, moss.deep)).join(''),
        line('M-60 -4V4M78 -4V4M-34 -4V4', gold.mid, 3),
        line('M72 4L76 30', accent.mid, 3),
        piece('M72 28H80L82 52H70Z', accent, 90, 1.2),
      ) +
      hand('pinch', 58, 108, -30, skin) +
      leftHand('pinch', -14, 118, -34, skin),
  }),
  /** A lantern on a rod. */
  lantern: ({ skin }) => ({
    right: 'raise',
    left: 'fold',
    front:
      line('M36 160L84 118', sandal.deep, 6) +
      line('M36 160L84 118', sandal.light, 2.4) +
      line('M84 118V142', gold.mid, 2) +
      oval(
        84,
        186,
        46,
        50,
        radial([
          [0, '#ffd36b', 0.45],
          [1, '#ffd36b', 0],
        ]),
      ) +
      path('M62 152Q46 184 62 214H106Q122 184 106 152Z', radial(['#fff3cf', '#f2a03c', cinnabar.mid], 0.5, 0.5, 0.62), {
        stroke: cinnabar.deep,
        'stroke-width': 1.8,
      }) +
      line('M72 152Q62 184 72 214M96 152Q106 184 96 214M84 152V214', cinnabar.dark, 1.3, { opacity: 0.7 }) +
      golden('M64 144H104V153H64ZM64 213H104V221H64Z') +
      line('M84 221V250M76 221V242M92 221V242', cinnabar.mid, 3) +
      hand('fist', 38, 160, 30, skin),
  }),
  basket: ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      line('M-34 196C-34 130 34 130 34 196', sandal.deep, 7) +
      line('M-34 196C-34 130 34 130 34 196', sandal.light, 3) +
      blossom(-20, 180, 15, accent) +
      blossom(4, 172, 17, rose, 6) +
      blossom(24, 182, 13, accent) +
      piece('M-8 186C-2 172 12 172 16 184Z', moss, 60, 1) +
      piece('M-44 190H44L34 236Q0 246 -34 236Z', sandal, 80, 2) +
      [-30, -15, 0, 15, 30].map((x) => line(`M${x * 1.2} 192L${x} 238`, sandal.deep, 1.5, { opacity: 0.7 })).join('') +
      line('M-41 206Q0 214 41 206M-38 222Q0 230 38 222', paper.dark, 2.4) +
      hand('fist', 28, 156, 24, skin),
  }),
  /** Oiled paper against rain and sun. */
  parasol: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    back:
      line('M66 170L98 -60', sandal.deep, 7) +
      line('M66 170L98 -60', sandal.light, 3) +
      group(
        'translate(98 -70) rotate(8)',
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
    front: line('M66 170L62 200', sandal.deep, 7) + hand('fist', 62, 172, 10, skin),
  }),
  /** A round embroidery frame. */
  embroidery: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      oval(-6, 186, 42, 38, paper.light, { stroke: sandal.deep, 'stroke-width': 7 }) +
      oval(-6, 186, 42, 38, 'none', { stroke: sandal.light, 'stroke-width': 3.4 }) +
      blossom(-14, 190, 13, accent) +
      blossom(8, 178, 9, rose) +
      brush('-30 206 -10 200 18 172', 2.6, moss.dark) +
      line('M10 184L34 150', cinnabar.mid, 1.4) +
      leftHand('fist', -44, 202, 10, skin) +
      hand('pinch', 36, 152, 0, skin),
  }),
  /** A white cat that belongs to nobody else. */
  cat: ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      piece('M-38 204C-44 176 -16 166 8 170C38 168 50 190 44 208C30 220 -26 220 -38 204Z', silver, 70, 2) +
      brush('38 206 62 200 60 172 48 164', 11, silver.light, 1, 0.8, 0.4) +
      piece(
        'M-36 172C-42 152 -34 136 -36 124L-22 134Q-12 130 -4 134L10 124C10 138 16 154 8 172C-2 184 -28 184 -36 172Z',
        { ...silver, mid: '#eceef0' },
        70,
        2,
      ) +
      path('M-32 132L-31 140L-25 136ZM6 132L5 140L-1 136Z', rose.mid) +
      brush('-28 156 -24 152 -19 156', 2.4, '#2a1d1b') +
      brush('-8 156 -3 152 1 156', 2.4, '#2a1d1b') +
      path('M-16 163H-11L-13.5 166Z', rose.dark) +
      line('M-34 164l-10 -2M-34 168l-9 2M7 164l10 -2M7 168l9 2', silver.dark, 1) +
      line('M-30 178Q-14 186 2 178', accent.mid, 4.6) +
      dot(-14, 184, 4, gold.mid, giltEdge) +
      leftHand('palm', -28, 212, 0, skin) +
      hand('fist', 34, 196, 60, skin),
  }),
  /** A child's windmill. */
  pinwheel: () => ({
    front: group(
      'translate(42 150)',
      line('M0 60L0 -40', sandal.deep, 5),
      line('M0 60L0 -40', sandal.light, 2),
      [0, 90, 180, 270]
        .map((turn, i) =>
          group(
            `translate(0 -42) rotate(${turn + 12})`,
            path('M0 0L-6 -34L26 -22Z', i % 2 ? linear([cinnabar.light, cinnabar.dark]) : gilt(), {
              stroke: cinnabar.deep,
              'stroke-width': 1.4,
            }),
          ),
        )
        .join(''),
      dot(0, -42, 4.4, gold.light, giltEdge),
    ),
  }),
  /** Long white sleeves thrown out in a dance. */
  sleeves: ({ accent }) => {
    const throwOut = (line: string, width: number) =>
      brush(line, width + 4, accent.deep, 1, 0.4, 0.1) +
      brush(line, width, paper.light, 1, 0.4, 0.1) +
      brush(line, width * 0.4, accent.light, 0.8, 0.3, 0.1);
    return {
      left: 'wide',
      right: 'up',
      front:
        throwOut('-166 200 -206 246 -226 300 -196 352 -214 412', 46) +
        throwOut('118 -20 150 -78 206 -96 232 -50 206 2 226 62', 46),
    };
  },
} satisfies Record<string, HeldMaker>;
