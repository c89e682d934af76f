/*
 * Draws weapons, and the board worn by prisoners, as SVG strings and gives them arm poses. Fills,
 * outlines and parts that need no accent are built once when the module loads; those that depend
 * on the accent wait until a maker is called. The load order matters: grip must exist before the
 * swords that call it, and the swords before the map that passes them to drawn. Shafted weapons
 * add a head to a common pole, while bows put a quiver in back and the rest in front.
 */
import { ramps, type Ramp } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { leftHand, paired, tall, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, silver, ink, paper } = ramps;

/**
 * The stops at 0.5 and 0.52 nearly touch, so mid turns to dark almost at once. That hard change
 * reads as the ridge of a blade; moving the stops apart would blur it.
 */
const steel = linear(
  [
    [0, '#ffffff'],
    [0.5, silver.mid],
    [0.52, silver.dark],
    [1, silver.mid],
  ],
  0,
);
/**
 * A smooth fill without a ridge, for broad faces such as the axe, the halberd's side blade and the
 * broadsword.
 */
const flat = linear([silver.light, silver.mid, silver.dark], 20);
/**
 * Goes with steel or flat as the outline. Round joins stop sharp tips from growing mitred spikes
 * beyond the drawn point.
 */
const edge = { stroke: silver.deep, 'stroke-width': 2, 'stroke-linejoin': 'round' } as const;

/**
 * Here y is the top of the skirt, and the collar reaches from y - 10 to y + 2. It is painted last
 * to cover the seam. tassel(-132, accent) has its collar from -142 to -130 and hangs to about -77
 * in the middle.
 */
const tassel = (y: number, ramp: Ramp) =>
  piece(`M-12 ${y}L12 ${y}L22 ${y + 48}Q0 ${y + 62} -22 ${y + 48}Z`, ramp, 90, 1.6) +
  line(`M-6 ${y + 6}L-10 ${y + 48}M0 ${y + 6}V${y + 52}M6 ${y + 6}L10 ${y + 48}`, ramp.deep, 1.4, { opacity: 0.7 }) +
  golden(`M-10 ${y - 10}H10V${y + 2}H-10Z`, 0);

/** A weapon on a shaft as tall as a man; its head begins at y = -140. */
const pole = (head: (accent: Ramp) => string, wood: Ramp = cinnabar) =>
  tall(
    (accent) =>
      line('M0 -150V612', wood.deep, 11) +
      line('M0 -150V612', wood.dark, 7) +
      line('M-1.6 -150V612', wood.light, 2) +
      head(accent),
  );

/**
 * A spearhead shared by halberd, spear and hook. Its base at y = -142 overlaps the shaft, which
 * starts at -150, and pole paints the head after the shaft, so the joint is covered.
 */
const leaf = path('M-8 -142C-13 -184 -10 -220 0 -248C10 -220 13 -184 8 -142Z', steel, edge);

/** Swords are held at (0, 26), the guard at (0, 0). */
const grip = (wrap: Ramp) =>
  golden('M-22 2Q0 -8 22 2L18 13Q0 6 -18 13Z') +
  box(-5, 11, 10, 36, 3, linear([wrap.mid, wrap.deep], 0), { stroke: wrap.deep, 'stroke-width': 1.4 }) +
  dot(0, 52, 8, gilt(50), giltEdge);
/**
 * The blade's foot reaches y = 4, below the guard line, and the grip is added last to hide it.
 * table.ts also places this string, so a change of origin or length shows there too.
 */
export const blade = path('M-7 4L-6 -150L0 -176L6 -150L7 4Z', steel, edge) + line('M0 -150V0', silver.dark, 1.4) + grip(cinnabar);
const sabre =
  path('M-7 4C-10 -60 -8 -120 14 -172C22 -120 18 -60 8 4Z', steel, edge) +
  brush('-2 -10 -2 -80 12 -150', 3, '#ffffff', 0.8) +
  grip(ink);
/**
 * The rings step 4 units inwards as they come down, following the narrowing blade. This sword is
 * drawn at scale 1.3 about its guard while the fist stays put, so the hand holds it near local y =
 * 20 instead of 26, still on the wrap that runs from 11 to 47.
 */
const broadsword =
  path('M-9 4L-16 -150L-2 -190Q34 -170 30 -120L12 4Z', flat, edge) +
  [-150, -120, -90].map((y, i) => dot(20 - i * 4, y, 6, 'none', { stroke: gold.dark, 'stroke-width': 2.4 })).join('') +
  grip(cinnabar);

/**
 * Shafts are painted before the case, which starts at y = -14 and hides their lower ends. Bow and
 * shooting return it as back, apart from the bow and hands in front.
 */
const quiver = (accent: Ramp) =>
  group(
    'translate(-60 96) rotate(-24)',
    [-12, -4, 4, 12]
      .map((x) => line(`M${x} 0V-64`, sandal.mid, 3) + piece(`M${x - 5} -44L${x} -74L${x + 5} -44Z`, accent, 90, 1))
      .join(''),
    piece('M-20 -14H20L16 120H-16Z', sandal, 70, 2),
    golden('M-21 -16H21V-4H-21Z'),
  );
/**
 * The gold inlay lies over the dark wood along a second curve that the caller writes out. For the
 * resting bow it stops at 130 where the wood goes on to 134, leaving dark tips. Reshaping a bow
 * means editing both curves.
 */
const limbs = (curve: string, inner: string) =>
  brush(curve, 13, sandal.deep, 1, 0.5, 0.5) + brush(inner, 7, gold.mid, 1, 0.5, 0.5);

/** A sword or sabre drawn, upright beside the shoulder. */
const drawn =
  (weapon: string, size = 1): HeldMaker =>
  ({ skin }) => ({
    right: 'staff',
    front: group(`translate(112 236) rotate(8) scale(${size})`, weapon) + hand('fist', 109, 262, 10, skin),
  });

/**
 * The satisfies check at the end holds entries to HeldMaker but keeps their exact names in the
 * type. Pole weapons have red shafts unless sandal is passed. In twin the sabre is shifted by -26
 * so that its holding point, (0, 26), falls on the origin. In shooting the string's corner, the
 * arrow's tail and the left hand meet near (-72, 98), and the shaft passes x = 206 at y = 110,
 * close to the right fist; these points must be moved together.
 */
export const weapons = {
  halberd: pole(
    (accent) =>
      leaf +
      path('M8 -150C24 -150 30 -168 30 -190C48 -172 48 -126 30 -108C30 -126 22 -136 8 -136Z', flat, edge) +
      tassel(-132, accent),
  ),
  spear: pole((accent) => leaf + tassel(-132, accent), sandal),
  trident: pole(
    () =>
      path(
        'M-6 -140V-180Q-30 -176 -30 -222L-36 -234L-24 -240L-20 -214Q-18 -196 -6 -194L-7 -232L0 -252L7 -232L6 -194Q18 -196 20 -214L24 -240L36 -234L30 -222Q30 -176 6 -180V-140Z',
        steel,
        edge,
      ) + golden('M-11 -148H11V-134H-11Z', 0),
    sandal,
  ),
  /** The crescent blade that only the strongest can lift. */
  glaive: pole(
    (accent) =>
      path('M-9 -138C-16 -176 -14 -222 22 -252C14 -226 38 -214 32 -180C28 -160 16 -146 9 -138Z', steel, edge) +
      brush('4 -146 20 -176 18 -222', 3, '#ffffff', 0.8) +
      golden('M-13 -142C-4 -156 4 -156 13 -142L9 -128H-9Z', 60) +
      tassel(-116, accent),
  ),
  axe: pole(
    () =>
      path('M-4 -186L30 -214C56 -196 60 -132 34 -108L-4 -140Z', flat, edge) +
      path('M4 -186L-24 -202C-38 -190 -38 -138 -24 -124L4 -140Z', linear([silver.mid, silver.dark], 20), edge) +
      golden('M-9 -196H9V-130H-9Z', 0) +
      line('M36 -200C50 -182 52 -140 38 -118', '#ffffff', 2.4, { opacity: 0.8 }),
    sandal,
  ),
  hook: pole(
    () =>
      leaf +
      line('M6 -150C34 -156 36 -186 20 -190', silver.deep, 9) +
      line('M6 -150C34 -156 36 -186 20 -190', silver.mid, 5) +
      golden('M-10 -146H10V-134H-10Z', 0),
    sandal,
  ),
  /** A monk's staff with rings. */
  staff: pole(
    () =>
      golden('M0 -176A24 24 0 1 1 -0.1 -176ZM0 -166A14 14 0 1 0 0.1 -166Z', 50) +
      golden('M-8 -152H8V-122H-8Z', 0) +
      [-20, 20].map((x) => line(`M${x} -146V-134`, gold.dark, 2) + dot(x, -128, 6, gilt(), giltEdge)).join(''),
    sandal,
  ),
  /** A knotted stick: old people and beggars. */
  cane: tall(
    () =>
      brush('-2 612 2 420 -4 240 2 90 -10 40', 17, sandal.deep, 1, 0.7, 0.8) +
      brush('-2 608 2 420 -4 240 2 92 -9 46', 11, sandal.mid, 1, 0.7, 0.8) +
      brush('-4 420 0 300 -6 160', 3, sandal.light, 0.8) +
      piece('M-26 44C-32 22 -12 10 4 20C18 30 12 52 -2 54C-14 56 -22 52 -26 44Z', sandal, 60, 2),
  ),
  /** A whole young tree. */
  club: paired(
    () =>
      piece('M-8 30L-7 -30L-24 -150Q0 -178 24 -150L7 -30L8 30Z', sandal, 0, 2.4) +
      [
        [-8, -130],
        [10, -110],
        [-6, -86],
        [6, -60],
      ]
        .map(([x, y]) => dot(x!, y!, 4.4, ink.dark, { stroke: ink.deep, 'stroke-width': 1.2 }))
        .join(''),
    14,
  ),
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
        grip(cinnabar),
      ) + leftHand('fist', -74, 232, 20, skin),
  }),
  blade: drawn(blade),
  sabre: drawn(sabre, 1.15),
  broadsword: drawn(broadsword, 1.3),
  twin: paired(() => group('translate(0 -26)', sabre)),
  /** A bow at rest, arrows over the shoulder. */
  bow: ({ accent, skin }) => ({
    right: 'staff',
    back: quiver(accent),
    front:
      group(
        'translate(112 250)',
        line('M-6 -132L-6 132', '#fffaf0', 1.6),
        limbs('-8 -134 18 -116 28 -50 14 0 28 50 18 116 -8 134', '-6 -130 18 -112 26 -50 13 0 26 50 18 112 -6 130'),
        golden('M5 -14H22V14H5Z', 0),
      ) + hand('fist', 124, 252, 4, skin),
  }),
  /** The bow drawn, the arrow at the cheek; for a figure with its feet apart or on horseback. */
  shooting: ({ accent, skin }) => ({
    left: 'draw',
    right: 'aim',
    back: quiver(accent),
    front:
      line('M196 -16L-72 98L196 238', '#fffaf0', 1.8) +
      limbs('190 -22 214 4 226 60 208 110 226 160 214 216 190 244', '191 -18 213 6 224 62 207 110 224 158 213 214 191 240') +
      line('M-72 98L216 110.6', sandal.deep, 4.6) +
      line('M-72 98L216 110.6', sandal.light, 2) +
      path('M212 103.6L240 111.4L211 118.4Z', flat, edge) +
      piece('M-72 92L-48 94L-56 99L-48 104L-72 104Z', accent, 90, 1) +
      hand('fist', 206, 112, 4, skin) +
      leftHand('fist', -68, 100, 10, skin),
  }),
  /** A sabre swung high, two fingers pointing the way. */
  striking: ({ skin }) => ({
    left: 'wide',
    right: 'up',
    front:
      group('translate(138 -56) rotate(42)', sabre) +
      hand('fist', 121, -36, 20, skin) +
      group('translate(-190 226) rotate(-124)', hand('point', 0, 0, 0, skin)),
  }),
  /** The heavy board that the law hangs round a neck. */
  cangue: ({ skin }) => ({
    left: 'raise',
    right: 'raise',
    front:
      // The neck comes up through the slab, so its far edge is hidden behind the head.
      path('M-32 72H-122L-138 158H138L122 72H32C36 108 -36 108 -32 72Z', linear([sandal.light, sandal.mid], 80), {
        stroke: sandal.deep,
        'stroke-width': 2.6,
        'stroke-linejoin': 'round',
      }) +
      path('M-138 158H138V177H-138Z', linear([sandal.dark, sandal.deep]), { stroke: sandal.deep, 'stroke-width': 2.6 }) +
      line('M0 100V176M-126 92H-46M46 92H126M-132 142H-100M100 142H132', sandal.deep, 1.8, { opacity: 0.6 }) +
      both(
        dot(116, 84, 4, ink.mid, { stroke: ink.deep, 'stroke-width': 1.4 }) +
          dot(126, 148, 4.4, ink.mid, { stroke: ink.deep, 'stroke-width': 1.4 }) +
          oval(78, 112, 19, 9, ink.deep, { stroke: sandal.deep, 'stroke-width': 2 }),
      ) +
      hand('rest', 78, 126, -4, skin) +
      leftHand('rest', -78, 126, -4, skin) +
      path('M-24 116H24L26 152H-26Z', paper.mid, { stroke: paper.deep, 'stroke-width': 1.6 }) +
      line('M-14 125H14M-15 134H10M-15 143H15', ink.dark, 2.4),
  }),
} satisfies Record<string, HeldMaker>;
