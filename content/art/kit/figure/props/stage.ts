/*
 * Builds SVG markup strings for props of music and theatre and sets the arm poses that go with
 * them. An entry either returns its own record of arm names, optional reach points and front
 * markup, or hands a drawing callback to raised with a grip name and a number. SVG paints in
 * document order, so the lute and flute come first in their strings and the hands after them,
 * closing over the instrument.
 */
import { ramps } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { both, brush, golden, piece } from '../line.ts';
import { leftHand, raised, type HeldMaker } from './held.ts';

/**
 * Shades are shared between props, so a piece that needs one different shade spreads the ramp into
 * a new object. The puppet's robe does this with cinnabar, replacing only its light shade with
 * gold.mid and leaving the shared ramp as it was.
 */
const { gold, cinnabar, sandal, paper, moss, ink } = ramps;

/** Things for music and theatre, and clapping hands. */
export const stage = {
  /** The pear-shaped lute. */
  lute: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    reach: { left: [16, 206], right: [46, 138] },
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
  // The flute is drawn level from x = -60 to 78, then turned by -12 degrees and moved to (18,
  // 106), which puts its right end near (94, 90) and its left end near (-41, 118). Hands and reach
  // points lie outside that group, so moving the flute means moving them too. The 9 wide dark
  // stroke under the 5.4 wide light one leaves a rim of 1.8 on both sides.
  flute: ({ accent, skin }) => ({
    left: 'raise',
    right: 'raise',
    reach: { left: [20, 124], right: [62, 116] },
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
    32,
  ),
  /** Long white sleeves thrown out in a dance. */
  sleeves: ({ accent }) => {
    // Strokes one curve three times, widest first, so the later ones leave a border showing. With
    // width 46 the strokes are nominally 50, 46 and 18.4.
    const thrown = (curve: string, width: number) =>
      brush(curve, width + 4, accent.deep, 1, 0.4, 0.1) +
      brush(curve, width, paper.light, 1, 0.4, 0.1) +
      brush(curve, width * 0.4, accent.light, 0.8, 0.3, 0.1);
    // No hands are drawn, since the cloth stands in their place. The curves start at fixed points,
    // (-166, 200) and (118, -20), and will not follow if the 'wide' or 'up' pose changes.
    return {
      left: 'wide',
      right: 'up',
      front:
        thrown('-166 200 -188 246 -197 300 -174 352 -190 412', 46) + thrown('118 -20 138 -74 176 -90 196 -48 178 2 192 60', 46),
    };
  },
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
