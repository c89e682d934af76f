/*
 * Draws crafting materials as strings of SVG markup, one picture per exported function. Only the
 * rough stone takes arguments, a ramp for its core and a switch for banding; the others are fixed.
 * Pieces are joined from back to front, so joints, cut ends and feet are hidden by whatever is
 * painted after them. Tilted objects are drawn upright and turned as a group, which keeps their
 * inner coordinates simple. The torn page and the map share one ragged sheet, and nothing is
 * remembered between calls.
 */
import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp } from '../palette.ts';
import { box, clip, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, bloom, cord, gilding, gleam, leaf, madeOf, rim, solid, strew } from './paint.ts';

/** Materials for merging. */
const { gold, cinnabar, jade, paper, sandal, moss, rose, indigo, ink, silver, plum } = ramps;

/**
 * The pen is laid out upright and turned by 38 degrees about (64, 64). That is why some
 * coordinates go below 0 or past 128: the tip at (64, 130) ends near (23, 116) and the end of the
 * cord at (64, -12) near (111, 4). The gold collar reaches y = 91 to cover the top of the bristles
 * at 88.
 */
export const brushPen = () =>
  group(
    'rotate(38 64 64)',
    path('M56 88C52 106 58 118 64 130C70 118 76 106 72 88Z', linear(['#ffffff', paper.dark, ink.dark, ink.deep]), rim(ink, 2.2)),
    line('M60 92C58 104 61 112 63 118M67 92C69 102 67 110 65 116', sandal.light, 1.4),
    box(55, 78, 18, 13, 3, ...gilding(0, 2)),
    box(
      57,
      4,
      14,
      75,
      5,
      linear([lighten(moss.light, 0.3), mix(moss.light, gold.mid, 0.5), sandal.light, sandal.dark], 0),
      rim(sandal),
    ),
    line('M58 28H70M58 52H70', sandal.dark, 2),
    box(56, -4, 16, 10, 4, linear([silver.light, jade.mid, jade.dark], 0), rim(jade, 2)),
    line('M64 -4V-12', cinnabar.mid, 3),
    letters('湖', 64, 40, 11, { face: 'heavy', fill: sandal.deep }),
  );

/**
 * Each stick turns about a point of its own, so the two lean apart and can be adjusted separately.
 * The slanted top and side are drawn before the front face, which covers their inner edges.
 */
export const inkStick = () =>
  group(
    'rotate(-18 40 70)',
    path('M20 22L34 14H62L48 22V112L62 104V14', linear([ink.mid, ink.deep]), rim(ink)),
    box(16, 22, 34, 92, 3, linear([ink.light, ink.dark, ink.deep], 50), rim(ink)),
    line('M21 28H45V108H21Z', gold.mid, 1.8),
    letters('徽墨', 33, 34, 19, { face: 'heavy', vertical: true, fill: gold.light }),
    path('M26 98C30 86 34 94 33 86C40 92 40 98 36 103Z', gold.mid),
  ) +
  group(
    'rotate(14 90 70)',
    path('M76 34L88 27H108L96 34V112L108 104V27', linear([cinnabar.mid, cinnabar.deep]), rim(cinnabar)),
    box(72, 34, 26, 80, 3, ...madeOf(cinnabar, 50)),
    line('M76 40H94V108H76Z', gold.mid, 1.6),
    bloom(85, 62, 9, gold),
    letters('香', 85, 90, 15, { face: 'heavy', fill: gold.light }),
  );

/**
 * Sheets are laid from the bottom up. Each is 7 higher and 2 narrower on either side than the one
 * before, so the left corner moves from (14, 96) to (20, 75) and a strip of the lower sheets stays
 * visible. The roll follows, lying across the pile, with its label slanted to match.
 */
export const ricePaper = () =>
  [0, 1, 2, 3]
    .map((i) =>
      path(
        `M${14 + i * 2} ${96 - i * 7}L58 ${72 - i * 7}L${116 - i * 2} ${90 - i * 7}L72 ${118 - i * 7}Z`,
        linear(['#ffffff', paper.light, paper.mid], 40),
        rim(sandal, 2),
      ),
    )
    .join('') +
  group(
    'translate(0 -6)',
    path(
      'M16 46C14 38 22 34 28 38L104 56C112 58 112 70 104 70L26 52C20 52 16 50 16 46Z',
      linear(['#ffffff', paper.mid, paper.dark]),
      rim(sandal),
    ),
    oval(104, 63, 5, 7.4, linear([paper.mid, paper.deep]), rim(sandal, 2)),
    line('M104 60Q107 63 104 66', sandal.mid, 1.6),
    path('M54 44L68 47.6L66 61.6L52 58Z', cinnabar.mid, rim(cinnabar, 2)),
    letters('宣', 60, 53, 11, { face: 'heavy', fill: '#fff3cf' }),
  );

/**
 * The inner oval is centred 3 lower than the outer one, which leaves a band 13 deep at the back
 * and 7 at the front. The gold ornament sits on that wider back band, so moving either oval means
 * moving the ornament too.
 */
export const inkStone = () =>
  path(
    'M10 64C10 40 38 28 64 28C92 28 118 40 118 64V86C118 106 92 118 64 118C36 118 10 106 10 86Z',
    linear([plum.mid, mix(plum.dark, ink.dark, 0.5), ink.deep], 60),
    rim(ink),
  ) +
  oval(64, 64, 54, 35, linear([mix(plum.light, ink.light, 0.5), mix(plum.mid, ink.mid, 0.6), ink.dark], 60), rim(ink)) +
  oval(64, 67, 42, 25, linear([ink.dark, mix(plum.dark, ink.mid, 0.5)], 60), { stroke: ink.deep, 'stroke-width': 2 }) +
  path('M28 60C36 46 60 44 74 50C66 62 46 70 28 66Z', linear(['#3b4a66', ink.deep]), { stroke: ink.deep, 'stroke-width': 1.6 }) +
  oval(44, 57, 9, 3, '#ffffff', { opacity: 0.55, transform: 'rotate(-12 44 57)' }) +
  line('M86 44C84 34 96 32 96 40C104 36 110 44 102 48', gold.mid, 3) +
  dot(90, 76, 4, gold.light, rim(gold, 1.2)) +
  gleam('18 90 26 102 42 109', 4, 0.4);

export const ginseng = () => {
  // A ramp made by hand, with the same four tones as the shared ones, so that the paint helpers
  // accept it.
  const root = { light: '#ffe9bd', mid: '#e6b66a', dark: '#b07a36', deep: sandal.dark };
  // The first strew holds pairs of turn and size, not positions: '-40 1' gives a leaf at -130
  // degrees and scale 0.52. The four limbs start inside the outline of the body and are drawn
  // before it, so their blunt beginnings are covered.
  return (
    strew('-40 1, -6 1.1, 30 0.9', (turn, size) => leaf(64, 30, -90 + turn, 0.52 * size)) +
    strew('58 8, 66 4, 72 10', (x, y) => ball(x, y, 4.6, cinnabar, 1.3)) +
    stroke(points('52 88 36 104 30 126'), 15, root.mid, rim(root, 2), 0.9, 0.1) +
    stroke(points('74 88 90 106 100 124'), 14, root.mid, rim(root, 2), 0.9, 0.1) +
    stroke(points('48 60 26 68 12 88'), 12, root.mid, rim(root, 2), 0.9, 0.1) +
    stroke(points('80 60 104 66 116 82'), 12, root.mid, rim(root, 2), 0.9, 0.1) +
    solid('M52 32C42 42 42 54 46 64C40 80 44 96 64 104C84 96 88 80 82 64C86 54 86 42 76 32Q64 26 52 32Z', root, 40) +
    line('M48 48Q58 52 64 48M66 60Q76 62 80 58M48 74Q58 80 66 74', root.dark, 2) +
    line('M42 62Q64 72 86 62', cinnabar.mid, 4) +
    line('M62 68C52 76 58 84 52 90M66 68C76 76 70 84 78 88', cinnabar.mid, 3) +
    gleam('50 58 48 46 54 38', 4, 0.8)
  );
};

/**
 * One large cap and two small ones, from a single cap drawing at different scales.
 */
export const lingzhi = () => {
  // Outline widths are divided by the size because the group scales strokes too: at 0.46, 2.2
  // becomes about 4.8 and shrinks back to 2.2, so small caps keep the same edge as the large one.
  // The gold rings are not corrected and get thinner. The pale shape underneath hangs a little
  // lower than the red one and shows as a lip.
  const cap = (x: number, y: number, size: number) =>
    group(
      `translate(${x} ${y}) scale(${size})`,
      path(
        'M-50 8C-56 -20 -26 -38 4 -36C36 -36 56 -16 50 8C40 24 16 14 0 22C-16 14 -40 24 -50 8Z',
        linear(['#fffaf0', paper.mid, gold.mid]),
        rim(sandal, 2.6 / size),
      ),
      path(
        'M-50 4C-54 -20 -26 -38 4 -36C36 -36 54 -18 50 4C38 16 16 6 0 14C-16 6 -38 16 -50 4Z',
        linear([lighten(cinnabar.light, 0.25), cinnabar.mid, cinnabar.dark], 60),
        rim(cinnabar, 2.2 / size),
      ),
      line('M-38 0C-38 -18 -18 -27 4 -26C26 -25 40 -14 38 0M-22 -2C-20 -13 -8 -17 4 -16C14 -16 22 -10 20 -3', gold.light, 3.2, {
        opacity: 0.9,
      }),
      gleam('-42 -8 -34 -24 -16 -31', 5, 0.8),
    );
  // Stalks come first so that the caps cover their upper ends, the large cap comes after the small
  // ones, and the mossy mound is last to hide the feet.
  return (
    path('M54 122C50 98 60 84 58 52H76C76 76 70 96 78 122Z', ...madeOf(sandal, 0)) +
    stroke(points('70 108 86 100 96 88'), 12, sandal.mid, rim(sandal, 2), 0.9, 0.7) +
    stroke(points('60 116 42 106 32 94'), 12, sandal.mid, rim(sandal, 2), 0.9, 0.7) +
    cap(98, 82, 0.46) +
    cap(28, 90, 0.44) +
    cap(64, 48, 1) +
    path('M30 126Q64 108 98 126Z', ...madeOf(moss, 90, 2))
  );
};

export const antler = () => {
  // Another hand-made ramp, needed because the spots also use its dark tone directly.
  const horn = { light: '#ffe0b4', mid: '#d69a5c', dark: '#9a5c2e', deep: sandal.dark };
  // Outline of one antler around its own origin, with the foot between x = -6 and 6 and the
  // branches reaching out to the left.
  const half =
    'M-6 116C-8 92 -34 84 -44 58C-52 38 -48 18 -40 4C-34 6 -34 12 -36 20C-38 32 -36 42 -30 52C-28 40 -22 32 -14 24C-8 26 -8 32 -12 38C-18 48 -20 58 -14 70C-10 62 -4 58 4 56C8 60 6 66 2 70C-4 76 0 92 6 116Z';
  // Built once as a string and placed twice, so a change to the shading or spots shows on both
  // antlers.
  const side =
    path(half, ...madeOf(horn, 20)) +
    line('M-34 22C-38 44 -28 62 -12 84M-20 60C-20 50 -16 42 -12 34', '#fff6df', 3, { opacity: 0.65 }) +
    strew('-40 34, -34 54, -22 70, -10 92, -38 16', (x, y) => dot(x, y, 1.6, horn.dark));
  // The offsets 56 and 72 add up to 128, which makes the flipped copy an exact mirror about x =
  // 64. The red wrapping must follow both, since it hides the feet that end at y = 120.
  return (
    group('translate(56 4)', side) +
    group('translate(72 4) scale(-1 1)', side) +
    solid('M38 100H90V118Q64 126 38 118Z', cinnabar) +
    line('M39 106Q64 112 89 106', gold.mid, 3) +
    dot(64, 113, 6, ...gilding(90, 1.6))
  );
};

/**
 * Five leaves fan out behind, then six petals are laid in pairs from the outside in: 72, 44 and 16
 * degrees to either side. That order puts the middle petals on top. The bank of snow is last and
 * covers the point where they meet.
 */
export const snowLotus = () =>
  [-60, -30, 0, 30, 60]
    .map((turn) =>
      group(
        `rotate(${turn} 64 100)`,
        path(
          'M64 102C44 78 46 46 64 24C82 46 84 78 64 102Z',
          linear([lighten(moss.light, 0.4), moss.mid, moss.dark]),
          rim(moss, 2.2),
        ),
      ),
    )
    .join('') +
  [-72, 72, -44, 44, -16, 16]
    .map((turn) =>
      group(
        `rotate(${turn} 64 96)`,
        path('M64 98C46 76 50 52 64 34C78 52 82 76 64 98Z', linear(['#ffffff', '#f2f7ff', indigo.light]), rim(indigo, 2)),
      ),
    )
    .join('') +
  path(
    'M46 78C48 62 80 62 82 78C84 94 74 100 64 100C54 100 44 94 46 78Z',
    radial(['#fffbe6', gold.light, gold.mid], 0.4, 0.3, 0.8),
    rim(gold, 2),
  ) +
  strew('56 78, 64 74, 72 78, 60 86, 69 87', (x, y) => dot(x, y, 2.6, plum.mid)) +
  path('M8 112C24 98 44 106 64 104C84 106 104 98 120 112Q64 126 8 112Z', linear(['#ffffff', indigo.light]), rim(indigo, 2));

export const brocade = () => {
  // A cloud outline around its own origin. The line is scaled with the shape, so its width of 3
  // becomes 2.7 at size 0.9 and 1.8 at 0.6.
  const cloud = (x: number, y: number, size: number) =>
    group(
      `translate(${x} ${y}) scale(${size})`,
      line('M-14 6C-22 6 -22 -5 -13 -5C-13 -15 2 -16 4 -7C11 -13 21 -6 16 1C22 2 22 7 16 7H-14', gold.light, 3),
    );
  // The bolt's three faces come first, then the loose cloth over the lower edge of the front. The
  // matrix takes 0.18 of x from y, the same slope as the front face, which climbs 14 over a width
  // of 78; the cloud at (72, 56) therefore lands at about y = 43. Clouds on the hanging cloth are
  // not slanted.
  return (
    path('M18 18L96 6L118 16L40 30Z', linear([indigo.light, indigo.mid]), rim(indigo)) +
    path('M40 30L118 16V56L40 72Z', ...madeOf(indigo, 50)) +
    path('M18 18L40 30V72L18 58Z', linear([paper.light, paper.dark]), rim(indigo)) +
    line('M22 24V58M28 26V62M34 29V66', indigo.mid, 2) +
    path(
      'M40 60C44 82 26 96 24 118C50 126 88 122 112 112C112 92 118 74 118 48Z',
      linear([lighten(indigo.light, 0.2), indigo.light, indigo.mid, indigo.dark], 65),
      rim(indigo),
    ) +
    group('matrix(1 -0.18 0 1 0 0)', cloud(72, 56, 0.8), cloud(100, 66, 0.6)) +
    cloud(60, 86, 0.9) +
    cloud(92, 96, 0.9) +
    bloom(90, 74, 9, cinnabar) +
    bloom(46, 108, 8, cinnabar) +
    bloom(58, 46, 7, cinnabar) +
    line('M26 112C52 120 86 116 111 106', gold.mid, 3.4) +
    gleam('48 76 40 92 34 104', 5, 0.5)
  );
};

/**
 * The wound part overlaps both end pieces by 2, so no gap shows. Thirteen turns at a spacing of
 * 5.2 run from y = 34 to 96.4, with pale and dark alternating to look like separate threads.
 */
export const goldThread = () =>
  [14, 98].map((y) => box(26, y, 76, 16, 7, ...madeOf(plum, 20))).join('') +
  box(38, 28, 52, 72, 10, linear([gold.dark, '#fff6cf', gold.mid, gold.dark], 0), rim(gold)) +
  Array.from({ length: 13 }, (_, i) =>
    line(`M39 ${34 + i * 5.2}Q64 ${29 + i * 5.2} 89 ${35 + i * 5.2}`, i % 2 ? gold.dark : '#fff6cf', 1.7),
  ).join('') +
  cord('M88 84C112 80 122 96 108 104C96 110 100 122 120 120', gold.dark, 4.4, gold.light, 2.2) +
  path('M98 26L100 34L108 36L100 38L98 46L96 38L88 36L96 34Z', '#ffffff', rim(gold, 1.2));

/** Rough stone, cut open to show what it hides. */
export const roughStone = (inside: Ramp, banded = false) =>
  path(
    'M12 88L8 54L30 28L62 14L98 22L120 52L116 90L92 114L48 118Z',
    linear([lighten(sandal.light, 0.2), sandal.light, sandal.mid, sandal.dark], 60),
    rim(sandal),
  ) +
  path(
    'M44 96C30 78 36 48 60 42C84 34 106 50 104 72C102 94 78 106 62 104Q52 104 44 96Z',
    radial([lighten(inside.light, 0.4), inside.light, inside.mid, inside.dark], 0.36, 0.3, 0.85),
    rim(inside),
  ) +
  (banded
    ? [0.78, 0.56, 0.34]
        .map((s) =>
          path('M44 96C30 78 36 48 60 42C84 34 106 50 104 72C102 94 78 106 62 104Q52 104 44 96Z', 'none', {
            stroke: s === 0.56 ? '#fffaf0' : inside.light,
            'stroke-width': 4,
            transform: `translate(${71 * (1 - s)} ${73 * (1 - s)}) scale(${s})`,
            opacity: 0.8,
          }),
        )
        .join('')
    : line('M52 88C58 74 72 74 78 60M70 96C74 86 86 84 92 72', lighten(inside.light, 0.5), 3.4, { opacity: 0.7 })) +
  gleam('48 76 50 60 64 50', 6, 0.9) +
  line('M26 70L34 56M24 88L30 96M54 26L66 30', sandal.dark, 2.6, { opacity: 0.7 });

/**
 * The same smoke path is drawn twice, broad white under thin plum, so both copies must change
 * together. In the heap, every third index from 0 becomes a flower (0, 3 and 6) and the other four
 * become chips turned by 40 degrees times their index.
 */
export const incense = () =>
  line('M50 40C36 28 62 20 48 2M70 36C60 22 82 16 72 -2', '#ffffff', 4.6, { opacity: 0.85 }) +
  line('M50 40C36 28 62 20 48 2M70 36C60 22 82 16 72 -2', plum.light, 1.6, { opacity: 0.8 }) +
  path('M10 74C24 62 104 62 118 74C112 104 94 114 64 114C34 114 16 104 10 74Z', ...madeOf(jade, 50)) +
  oval(64, 74, 53, 13, linear([jade.dark, jade.mid]), rim(jade)) +
  path(
    'M22 74C28 54 48 42 62 42C78 42 98 54 106 74Q64 88 22 74Z',
    linear(['#e6b98a', sandal.light, sandal.mid], 60),
    rim(sandal),
  ) +
  strew('44 60, 58 54, 72 62, 86 66, 52 70, 68 74, 36 70', (x, y, _, i) =>
    i % 3
      ? group(
          `translate(${x} ${y}) rotate(${i * 40})`,
          path('M-6 -3L6 -4L5 4L-5 4Z', i % 2 ? plum.mid : sandal.dark, rim(sandal, 1.2)),
        )
      : bloom(x, y, 7, rose),
  ) +
  letters('香', 64, 99, 22, { face: 'heavy', fill: gold.light, edge: jade.deep, edgeWidth: 1.6 });

/**
 * The extra parts are painted on the sheet and turned with it about (64, 64), so callers give
 * their coordinates as if the paper were straight. With no parts it is a blank sheet.
 */
const torn = (turn: number, ...parts: string[]) =>
  group(
    `rotate(${turn} 64 64)`,
    path(
      'M22 18L102 14L100 34L108 44L98 58L106 74L92 80L96 98L80 96L72 112L58 102L44 112L34 100L20 104L24 70L16 50Z',
      linear([paper.light, paper.mid, paper.dark], 60),
      rim(sandal),
    ),
    ...parts,
  );

/**
 * Dashes stand in for written characters, so no real text is needed. The stains follow the writing
 * because they have to cover it: the larger one blots out a piece of the column at x = 64.
 */
export const tornPage = () =>
  torn(
    -6,
    line('M36 28V88M50 28V92M64 28V84M78 28V80M92 28V48', ink.mid, 4, { 'stroke-dasharray': '8 5' }),
    line('M30 20V98', cinnabar.light, 1.6),
    dot(70, 70, 9, paper.dark, rim(sandal, 1.6)),
    dot(44, 58, 5, sandal.light, rim(sandal, 1.4)),
  );

/**
 * The dashed route ends at (88, 40), beside the cross centred on (90, 34), so the two have to be
 * moved together.
 */
export const mapPiece = () =>
  torn(
    8,
    line('M30 84C44 60 52 92 66 66C74 50 86 60 88 40', cinnabar.mid, 4, { 'stroke-dasharray': '8 6' }),
    path('M30 48L42 28L50 42L58 26L72 48Z', ...madeOf(moss, 90, 2)),
    line('M84 28L96 40M96 28L84 40', cinnabar.dark, 5),
    line('M44 88Q50 84 56 88T68 88', indigo.mid, 2.6),
  );

/**
 * The red face's outline appears a second time as the clip shape, where only its form matters and
 * not the black fill. It cuts the large character along the broken edge, as if it had snapped with
 * the tally. If one outline is edited, the other must be changed to match.
 */
export const tallyPiece = () =>
  group(
    'rotate(-14 64 64)',
    path('M44 10L72 2L86 10L80 34L90 46L78 60L86 76L66 84L58 78L44 86L30 76V24Z', ...gilding(60)),
    path(
      'M46 20L70 12L76 18L71 36L80 47L69 60L76 71L64 75L56 69L46 76L39 70V28Z',
      linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]),
      { stroke: gold.deep, 'stroke-width': 2 },
    ),
    clip(
      path('M46 20L70 12L76 18L71 36L80 47L69 60L76 71L64 75L56 69L46 76L39 70V28Z', '#000'),
      letters('令', 62, 46, 44, { face: 'heavy', fill: gold.light }),
    ),
  ) +
  group(
    'translate(86 88) rotate(24)',
    path('M-18 -10L6 -18L20 -4L14 16L-8 20L-20 8Z', ...gilding(60)),
    path('M-10 -5L4 -10L12 -2L8 10L-6 12L-12 5Z', cinnabar.dark),
  ) +
  ball(44, 108, 5, gold);

/**
 * The eight sparks run from 8 to 17 units out from (106, 30), 45 degrees apart and in alternating
 * colours. Each hoop is a wide dark curve with a narrow silver one on top, sagging in the middle
 * to follow the round barrel. The label is painted after the hoops so that it lies over them.
 */
export const gunpowder = () =>
  path('M88 22C104 4 112 18 104 28', 'none', { stroke: sandal.light, 'stroke-width': 4, 'stroke-linecap': 'round' }) +
  Array.from({ length: 8 }, (_, i) =>
    group(`rotate(${i * 45} 106 30)`, line('M106 22V13', i % 2 ? gold.light : cinnabar.light, 3.4)),
  ).join('') +
  dot(106, 30, 5, '#fffbe6') +
  solid('M26 40C18 60 18 90 26 110Q60 122 94 110C102 90 102 60 94 40Z', sandal, 0) +
  oval(60, 39, 35, 12, linear([ink.light, ink.deep]), rim(sandal)) +
  oval(60, 38, 27, 8, ink.deep) +
  strew('50 38, 62 35, 70 39, 58 41', (x, y) => dot(x, y, 2, ink.light)) +
  [56, 98]
    .map((y) => line(`M22 ${y}Q60 ${y + 12} 98 ${y}`, ink.dark, 7) + line(`M22 ${y}Q60 ${y + 12} 98 ${y}`, silver.dark, 3))
    .join('') +
  path('M60 62L80 82L60 102L40 82Z', cinnabar.mid, { ...rim(cinnabar, 2) }) +
  letters('火', 60, 82, 22, { face: 'heavy', fill: gold.light });

/**
 * The strips fan about (64, 110), near their lower end. Distance from the middle index lowers a
 * strip by 4 per step, so the tops start at 14, 10, 6, 10 and 14 before turning, which makes the
 * centre stand out. Their cross marks alternate between y = 44 and 58. The sash comes after the
 * strips so that it appears to bind them.
 */
export const bambooStrips = () =>
  [-24, -12, 0, 12, 24]
    .map((turn, i) =>
      group(
        `rotate(${turn} 64 110)`,
        box(58, 6 + Math.abs(i - 2) * 4, 12, 112, 4, linear([lighten(moss.light, 0.5), moss.light, moss.mid], 0), rim(moss)),
        line(`M59 ${44 + (i % 2) * 14}H69`, moss.dark, 2),
      ),
    )
    .join('') +
  solid('M38 76Q64 66 90 76L86 94Q64 86 42 94Z', cinnabar) +
  line('M64 82C50 100 42 92 44 106M64 82C78 100 88 92 84 106', cinnabar.mid, 4) +
  leaf(98, 40, -40, 0.62) +
  leaf(98, 42, 4, 0.5);
