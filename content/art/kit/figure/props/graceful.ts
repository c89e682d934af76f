import { ramps, type Ramp } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../../svg.ts';
import { blossom } from '../hair/jewels.ts';
import { hand } from '../hands.ts';
import { both, brush, giltEdge, golden, piece } from '../line.ts';
import { carried, leftHand, raised, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, jade, paper, rose, moss, silver, ink } = ramps;

const handle = (d: string, width = 7) => line(d, sandal.deep, width) + line(d, sandal.light, width * 0.42);
const tasselled = (ramp: Ramp) =>
  line('M0 30L-4 62', ramp.mid, 3) + piece('M-8 58L1 58L3 88L-9 88Z', ramp, 90, 1) + dot(-4, 56, 4.6, jade.mid, giltEdge);

/** Fans, flowers, music, silk and play. */
export const graceful = {
  roundFan: raised(
    (accent) =>
      handle('M0 30L0 -34') +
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
    16,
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
      handle('M0 0L0 40', 8),
    'fist',
    16,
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
    8,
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
  lantern: raised(
    () =>
      handle('M-2 8L48 -38', 6) +
      line('M48 -38V-14', gold.mid, 2) +
      oval(
        48,
        30,
        48,
        52,
        radial([
          [0, '#ffd36b', 0.5],
          [1, '#ffd36b', 0],
        ]),
      ) +
      path('M26 -4Q10 28 26 58H70Q86 28 70 -4Z', radial(['#fff3cf', '#f2a03c', cinnabar.mid], 0.5, 0.5, 0.62), {
        stroke: cinnabar.deep,
        'stroke-width': 1.8,
      }) +
      line('M36 -4Q26 28 36 58M60 -4Q70 28 60 58M48 -4V58', cinnabar.dark, 1.3, { opacity: 0.7 }) +
      golden('M28 -12H68V-3H28ZM28 57H68V65H28Z') +
      line('M48 65V94M40 65V86M56 65V86', cinnabar.mid, 3),
    'fist',
    0,
  ),
  basket: ({ accent, skin }) => ({
    right: 'fold',
    front:
      handle('M-34 196C-34 130 34 130 34 196') +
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
    right: 'raise',
    back:
      handle('M48 170L92 -60') +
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
    front: handle('M52 146L42 198') + hand('fist', 50, 158, 10, skin),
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
  cat: carried(
    (accent) =>
      piece('M-38 -2C-44 -30 -16 -40 8 -36C38 -38 50 -16 44 2C30 14 -26 14 -38 -2Z', silver, 70, 2) +
      brush('38 0 62 -6 60 -34 48 -42', 11, silver.light, 1, 0.8, 0.4) +
      piece(
        'M-36 -34C-42 -54 -34 -70 -36 -82L-22 -73Q-12 -76 -4 -72L10 -82C10 -68 16 -52 8 -34C-2 -22 -28 -22 -36 -34Z',
        { ...silver, mid: '#eceef0' },
        70,
        2,
      ) +
      path('M-32 -74L-31 -66L-25 -70ZM6 -74L5 -66L-1 -70Z', rose.mid) +
      brush('-28 -50 -24 -54 -19 -50', 2.4, ink.deep) +
      brush('-8 -50 -3 -54 1 -50', 2.4, ink.deep) +
      path('M-16 -43H-11L-13.5 -40Z', rose.dark) +
      line('M-34 -42l-10 -2M-34 -38l-9 2M7 -42l10 -2M7 -38l9 2', silver.dark, 1) +
      line('M-30 -28Q-14 -20 2 -28', accent.mid, 4.6) +
      dot(-14, -22, 4, gold.mid, giltEdge),
  ),
  handkerchief: raised(
    (accent) =>
      piece('M-6 -4C-30 2 -44 20 -50 48C-36 40 -28 46 -22 56C-14 44 -4 42 6 48C10 30 10 12 6 -2Z', accent, 70, 1.8) +
      brush('-4 4 -20 20 -30 44', 3, accent.deep, 0.4) +
      brush('2 6 -6 24 -8 42', 3, accent.deep, 0.4) +
      blossom(-18, 32, 6, paper),
    'pinch',
    0,
  ),
  /** A painted face to put on, or to hide behind. */
  mask: raised(
    () =>
      group(
        'translate(-8 -38) rotate(-6)',
        piece('M-27 -30C-28 10 -16 32 0 36C16 32 28 10 27 -30Q0 -46 -27 -30Z', cinnabar, 60, 2.2),
        both(
          path('M3 -4C8 -14 18 -16 25 -22C26 -6 20 6 10 4Q5 2 3 -4Z', '#fffaf0') +
            brush('6 -10 14 -18 24 -28', 5, ink.dark, 1, 0.5, 0.05) +
            oval(13, -4, 4, 2.6, ink.deep),
        ),
        line('M-9 20Q0 26 9 20', ink.deep, 2.4),
        golden('M0 -34C5 -28 4 -20 0 -16C-4 -20 -5 -28 0 -34Z'),
      ),
    'fist',
    0,
  ),
  /** A little general of leather, moved by two rods. */
  puppet: raised(
    () =>
      line('M-2 2L-20 -50M6 0L16 -62', sandal.mid, 3) +
      group(
        'translate(-2 -74)',
        piece('M-12 -8L12 -8L18 34L0 28L-18 34Z', { ...cinnabar, light: gold.mid }, 60, 1.8),
        piece('M-10 -34C-10 -20 -4 -10 2 -10C10 -12 12 -22 8 -34Z', paper, 60, 1.5),
        golden('M-14 -32L-10 -46L-3 -38L2 -50L7 -38L14 -46L12 -32Z'),
        both(brush('10 -4 24 6 20 22', 6, cinnabar.dark, 1, 0.7, 0.4)),
        line('M-6 4H6M-8 14H8', gold.light, 2.4),
      ),
    'fist',
    4,
  ),
  /** A swallow of paper and bamboo. */
  kite: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      line('M-28 200Q20 110 88 6', paper.dark, 1.8) +
      group(
        'translate(98 -8) rotate(24)',
        piece(
          'M0 -18C-30 -34 -66 -24 -78 2C-50 -4 -24 4 -8 14L-26 62L0 40L26 62L8 14C24 4 50 -4 78 2C66 -24 30 -34 0 -18Z',
          accent,
          80,
          2,
        ),
        both(
          brush('14 -10 40 -16 66 -6', 5, ink.dark, 0.8, 0.5, 0.1) +
            dot(7, -6, 3.6, '#fffaf0', { stroke: ink.dark, 'stroke-width': 1.4 }),
        ),
        line('M0 -18V40', sandal.deep, 2),
        golden('M-5 4L0 14L5 4Z'),
      ) +
      piece('M-42 190H-12V216H-42Z', sandal, 0, 1.8) +
      line('M-40 196H-14M-40 203H-14M-40 210H-14', paper.light, 3) +
      leftHand('fist', -26, 214, 10, skin) +
      hand('pinch', 42, 154, 20, skin),
  }),
  sparkler: raised(
    () =>
      handle('M0 14V-42', 4) +
      dot(
        0,
        -54,
        40,
        radial([
          [0, '#fff6c8', 0.9],
          [0.4, '#ffc94a', 0.45],
          [1, '#ffc94a', 0],
        ]),
      ) +
      Array.from({ length: 14 }, (_, i) => {
        const reach = i % 2 ? 30 : 20;
        return group(
          `translate(0 -54) rotate(${i * 25.7})`,
          line(`M0 -6V${-reach}`, i % 3 ? gold.mid : cinnabar.light, 2.2),
          dot(0, -reach - 4, 2, '#fffaf0'),
        );
      }).join('') +
      dot(0, -54, 6, '#fffdf0'),
    'pinch',
    14,
  ),
  /** Red thread, wound for the loom. */
  thread: carried(
    (accent) =>
      [-20, 20]
        .map((x, i) =>
          group(
            `translate(${x} -20) rotate(${i ? 12 : -12})`,
            handle('M0 -26V22', 6),
            piece('M-13 -16H13Q18 0 13 14H-13Q-18 0 -13 -16Z', i ? accent : cinnabar, 0, 1.8),
            [-10, -4, 2, 8]
              .map((y) => line(`M-14 ${y}Q0 ${y + 4} 14 ${y}`, i ? accent.deep : cinnabar.deep, 1, { opacity: 0.6 }))
              .join(''),
          ),
        )
        .join('') + brush('-8 -20 0 -2 10 -18', 3, cinnabar.mid),
  ),
  /** Long white sleeves thrown out in a dance. */
  sleeves: ({ accent }) => {
    const thrown = (curve: string, width: number) =>
      brush(curve, width + 4, accent.deep, 1, 0.4, 0.1) +
      brush(curve, width, paper.light, 1, 0.4, 0.1) +
      brush(curve, width * 0.4, accent.light, 0.8, 0.3, 0.1);
    return {
      left: 'wide',
      right: 'up',
      front:
        thrown('-166 200 -188 246 -197 300 -174 352 -190 412', 46) + thrown('118 -20 138 -74 176 -90 196 -48 178 2 192 60', 46),
    };
  },
  /** A child's windmill. */
  pinwheel: () => ({
    front: group(
      'translate(42 150)',
      handle('M0 60L0 -40', 5),
      [0, 90, 180, 270]
        .map((turn, i) =>
          group(`translate(0 -42) rotate(${turn + 12})`, piece('M0 0L-6 -34L26 -22Z', i % 2 ? cinnabar : gold, 60, 1.4)),
        )
        .join(''),
      dot(0, -42, 4.4, gold.light, giltEdge),
    ),
  }),
  /** Presents piled up to the chin. */
  gifts: carried(
    (accent) =>
      [
        [-36, 0, 72, 32, cinnabar],
        [-28, -32, 58, 28, accent],
        [-20, -60, 44, 26, jade],
        [-13, -86, 28, 22, gold],
      ]
        .map(([x, y, w, h, ramp]) => {
          const [left, top, wide, high] = [x as number, (y as number) - (h as number), w as number, h as number];
          return (
            piece(`M${left} ${top}H${left + wide}V${top + high}H${left}Z`, ramp as Ramp, 60, 2) +
            line(`M${left + wide / 2} ${top}V${top + high}`, gold.light, 4.4)
          );
        })
        .join('') + piece('M1 -108C-16 -122 -16 -104 1 -106C18 -104 18 -122 1 -108Z', cinnabar, 90, 1.5),
    38,
  ),
  /** Hands about to meet. */
  applause: ({ skin }) => ({
    left: 'raise',
    right: 'raise',
    front:
      hand('point', 30, 160, -30, skin) +
      leftHand('point', -30, 160, -30, skin) +
      line('M-8 122L-12 108M0 118V102M8 122L12 108', gold.mid, 3.4),
  }),
} satisfies Record<string, HeldMaker>;
