import { ramps } from '../../palette.ts';
import { box, dot, group, line, linear, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { leftHand, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, silver, ink } = ramps;

export const steel = linear(
  [
    [0, '#ffffff'],
    [0.5, silver.mid],
    [0.52, silver.dark],
    [1, silver.mid],
  ],
  0,
);
export const edge = { stroke: silver.deep, 'stroke-width': 2, 'stroke-linejoin': 'round' } as const;

const shaft = (from: number, to: number, { deep, dark, light } = cinnabar) =>
  line(`M0 ${from}V${to}`, deep, 11) + line(`M0 ${from}V${to}`, dark, 7) + line(`M-1.6 ${from}V${to}`, light, 2);

const tassel = (y: number, ramp = cinnabar) =>
  piece(`M-12 ${y}L12 ${y}L22 ${y + 48}Q0 ${y + 62} -22 ${y + 48}Z`, ramp, 90, 1.6) +
  line(`M-6 ${y + 6}L-10 ${y + 48}M0 ${y + 6}V${y + 52}M6 ${y + 6}L10 ${y + 48}`, ramp.deep, 1.4, { opacity: 0.7 }) +
  golden(`M-10 ${y - 10}H10V${y + 2}H-10Z`, 0);

/** Something as tall as a man, its foot on the ground. */
const pole = (head: string, skin: string, wood = cinnabar) =>
  group('translate(110 0)', shaft(-150, 612, wood), head) + hand('fist', 109, 250, 6, skin);

const leaf = path('M-8 -142C-13 -184 -10 -220 0 -248C10 -220 13 -184 8 -142Z', steel, edge);

const grip = (wrap = cinnabar) =>
  golden('M-22 2Q0 -8 22 2L18 13Q0 6 -18 13Z') +
  box(-5, 11, 10, 36, 3, linear([wrap.mid, wrap.deep], 0), { stroke: wrap.deep, 'stroke-width': 1.4 }) +
  dot(0, 52, 8, gilt(50), giltEdge);
export const blade = path('M-7 4L-6 -150L0 -176L6 -150L7 4Z', steel, edge) + line('M0 -150V0', silver.dark, 1.4) + grip();
export const sabre =
  path('M-7 4C-10 -60 -8 -120 14 -172C22 -120 18 -60 8 4Z', steel, edge) +
  brush('-2 -10 -2 -80 12 -150', 3, '#ffffff', 0.8) +
  grip(ink);

export const weapons = {
  halberd: ({ skin }) => ({
    right: 'staff',
    front: pole(
      leaf +
        path(
          'M8 -150C24 -150 30 -168 30 -190C48 -172 48 -126 30 -108C30 -126 22 -136 8 -136Z',
          linear([silver.light, silver.mid, silver.dark], 20),
          edge,
        ) +
        tassel(-132),
      skin,
    ),
  }),
  spear: ({ accent, skin }) => ({ right: 'staff', front: pole(leaf + tassel(-132, accent), skin, sandal) }),
  trident: ({ skin }) => ({
    right: 'staff',
    front: pole(
      path(
        'M-6 -140V-180Q-30 -176 -30 -222L-36 -234L-24 -240L-20 -214Q-18 -196 -6 -194L-7 -232L0 -252L7 -232L6 -194Q18 -196 20 -214L24 -240L36 -234L30 -222Q30 -176 6 -180V-140Z',
        steel,
        edge,
      ) + golden('M-11 -148H11V-134H-11Z', 0),
      skin,
      sandal,
    ),
  }),
  /** The crescent blade that only the strongest can lift. */
  glaive: ({ skin }) => ({
    right: 'staff',
    front: pole(
      path('M-9 -138C-16 -176 -14 -222 22 -252C14 -226 38 -214 32 -180C28 -160 16 -146 9 -138Z', steel, edge) +
        brush('4 -146 20 -176 18 -222', 3, '#ffffff', 0.8) +
        golden('M-13 -142C-4 -156 4 -156 13 -142L9 -128H-9Z', 60) +
        tassel(-116),
      skin,
    ),
  }),
  axe: ({ skin }) => ({
    right: 'staff',
    front: pole(
      path('M-4 -186L30 -214C56 -196 60 -132 34 -108L-4 -140Z', linear([silver.light, silver.mid, silver.dark], 20), edge) +
        path('M4 -186L-24 -202C-38 -190 -38 -138 -24 -124L4 -140Z', linear([silver.mid, silver.dark], 20), edge) +
        golden('M-9 -196H9V-130H-9Z', 0) +
        line('M36 -200C50 -182 52 -140 38 -118', '#ffffff', 2.4, { opacity: 0.8 }),
      skin,
      sandal,
    ),
  }),
  staff: ({ skin }) => ({
    right: 'staff',
    front: pole(
      golden('M0 -176A24 24 0 1 1 -0.1 -176ZM0 -166A14 14 0 1 0 0.1 -166Z', 50) +
        golden('M-8 -152H8V-122H-8Z', 0) +
        [-20, 20].map((x) => line(`M${x} -146V-134`, gold.dark, 2) + dot(x, -128, 6, gilt(), giltEdge)).join(''),
      skin,
      sandal,
    ),
  }),
  /** A knotted stick: old people and beggars. */
  cane: ({ skin }) => ({
    right: 'staff',
    front:
      brush('108 612 112 420 106 240 112 90 100 40', 17, sandal.deep, 1, 0.7, 0.8) +
      brush('108 608 112 420 106 240 112 92 101 46', 11, sandal.mid, 1, 0.7, 0.8) +
      brush('106 420 110 300 104 160', 3, sandal.light, 0.8) +
      piece('M84 44C78 22 98 10 114 20C128 30 122 52 108 54C96 56 88 52 84 44Z', sandal, 60, 2) +
      hand('fist', 107, 250, 6, skin),
  }),
  /** In its sheath at the hip, one hand on the hilt. */
  sword: ({ skin }) => ({
    left: 'hip',
    front:
      group(
        'translate(-80 250) rotate(-158)',
        path('M-6 4L-5 -190L0 -212L5 -190L6 4Z', linear([sandal.dark, sandal.light, sandal.deep], 0), {
          stroke: sandal.deep,
          'stroke-width': 2,
        }),
        [-40, -110, -180].map((y) => box(-7.5, y, 15, 11, 2, gilt(0), giltEdge)).join(''),
        grip(),
      ) + leftHand('fist', -74, 232, 20, skin),
  }),
  /** A drawn sabre resting on the shoulder. */
  sabre: ({ skin }) => ({
    right: 'staff',
    front: group('translate(112 236) rotate(8) scale(1.15)', sabre) + hand('fist', 109, 262, 10, skin),
  }),
  twin: ({ skin }) => ({
    left: 'staff',
    right: 'staff',
    front:
      group('translate(112 236) rotate(14)', sabre) +
      hand('fist', 108, 262, 14, skin) +
      group('translate(-112 236) rotate(-14) scale(-1 1)', sabre) +
      leftHand('fist', -108, 262, 14, skin),
  }),
  /** Two bronze melons on handles. */
  hammers: ({ skin }) => {
    const hammer =
      line('M0 40V-44', sandal.deep, 10) +
      line('M0 40V-44', sandal.light, 4) +
      golden('M-34 -78C-34 -112 34 -112 34 -78C34 -44 -34 -44 -34 -78Z', 60) +
      line('M-14 -102Q-22 -78 -14 -54M0 -104V-52M14 -102Q22 -78 14 -54', gold.deep, 2, { opacity: 0.7 }) +
      golden('M-9 -50H9V-40H-9Z');
    return {
      left: 'staff',
      right: 'staff',
      front:
        group('translate(114 240) rotate(12) scale(1.4)', hammer) +
        hand('fist', 110, 254, 10, skin) +
        group('translate(-114 240) rotate(-12) scale(1.4)', hammer) +
        leftHand('fist', -110, 254, 10, skin),
    };
  },
  /** A bow at rest, arrows over the shoulder. */
  bow: ({ accent, skin }) => ({
    right: 'staff',
    back: group(
      'translate(-60 96) rotate(-24)',
      [-12, -4, 4, 12]
        .map((x) => line(`M${x} 0V-64`, sandal.mid, 3) + piece(`M${x - 5} -44L${x} -74L${x + 5} -44Z`, accent, 90, 1))
        .join(''),
      piece('M-20 -14H20L16 120H-16Z', sandal, 70, 2),
      golden('M-21 -16H21V-4H-21Z'),
    ),
    front:
      group(
        'translate(112 250)',
        line('M-6 -132L-6 132', '#fffaf0', 1.6),
        brush('-8 -134 18 -116 28 -50 14 0 28 50 18 116 -8 134', 12, sandal.deep, 1, 0.5, 0.5),
        brush('-6 -130 18 -112 26 -50 13 0 26 50 18 112 -6 130', 6, gold.mid, 1, 0.5, 0.5),
        golden('M5 -14H22V14H5Z', 0),
      ) + hand('fist', 124, 252, 4, skin),
  }),
  /** The bow drawn, the arrow at the cheek; for a figure with its feet apart or on horseback. */
  shooting: ({ accent, skin }) => ({
    left: 'draw',
    right: 'aim',
    back: group(
      'translate(-52 96) rotate(-24)',
      [-10, 0, 10].map((x) => piece(`M${x - 5} -34L${x} -66L${x + 5} -34Z`, accent, 90, 1)).join(''),
      piece('M-18 -14H18L15 110H-15Z', sandal, 70, 2),
    ),
    front:
      line('M196 -16L-72 98L196 238', '#fffaf0', 1.8) +
      brush('190 -22 214 4 226 60 208 110 226 160 214 216 190 244', 13, sandal.deep, 1, 0.5, 0.5) +
      brush('191 -18 213 6 224 62 207 110 224 158 213 214 191 240', 7, gold.mid, 1, 0.5, 0.5) +
      line('M-72 98L236 112', sandal.deep, 4.6) +
      line('M-72 98L236 112', sandal.light, 2) +
      path('M232 104L262 113L231 120Z', linear([silver.light, silver.dark]), edge) +
      piece('M-72 92L-48 94L-56 99L-48 104L-72 104Z', accent, 90, 1) +
      hand('fist', 206, 112, 4, skin) +
      leftHand('fist', -68, 100, 10, skin),
  }),
  /** A sabre swung high, two fingers pointing the way. */
  striking: ({ skin }) => ({
    left: 'wide',
    right: 'up',
    front:
      group('translate(121 -62) rotate(-14) scale(1.15)', sabre) +
      hand('fist', 121, -36, -24, skin) +
      group('translate(-190 226) rotate(-124)', hand('point', 0, 0, 0, skin)),
  }),
} satisfies Record<string, HeldMaker>;
