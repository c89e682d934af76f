/*
 * Draws emblems as strings of SVG markup, built mostly from one piece repeated. Symmetrical parts
 * such as hat wings, leaves and book pages are drawn once and mirrored with a negative x scale,
 * and badge petals and the sword's arcs are turned in equal steps around 64 64. Later pieces cover
 * earlier ones, which the knot uses for its crossings: each strand gets its dark, middle and light
 * stroke before the next begins, so the later strand passes over the earlier. Only virtue takes
 * arguments; the rest look the same on every call.
 */
import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters } from '../lettering.ts';
import { lighten, ramps, type RampName } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, bloom, gilding, gleam, golden, leaf, madeOf, rim, solid, strew, tassel } from './paint.ts';

/** What players count: merit, virtues, favour, experience. */
const { gold, cinnabar, jade, paper, sandal, moss, rose, indigo, ink, silver } = ramps;

/**
 * Built once when the module loads and reused as a plain string. The wings are drawn from zero
 * outwards, mirrored by side and placed at 64 66; they come first so that the crown hides their
 * roots. The drawing keeps its own coordinates, and officialHat enlarges it by 1.05 and shifts it
 * back, which takes the jewel from 64 62 to about 64 56.
 */
const hat =
  [-1, 1]
    .map((side) =>
      group(
        `translate(64 66) scale(${side} 1)`,
        path('M20 4C34 -16 60 -18 64 0C60 16 36 18 20 10Z', linear([ink.light, ink.mid, ink.dark]), rim(ink)),
        line('M27 5C38 -8 54 -9 58 0C54 9 40 10 27 6', gold.mid, 2.2),
      ),
    )
    .join('') +
  path(
    'M30 96C24 76 28 50 44 44C44 24 84 24 84 44C100 50 104 76 98 96Q64 106 30 96Z',
    linear([lighten(ink.light, 0.15), ink.mid, ink.dark], 60),
    rim(ink),
  ) +
  path('M44 46Q64 58 84 46C86 62 84 70 82 74Q64 82 46 74C44 70 42 62 44 46Z', linear([ink.light, ink.dark]), rim(ink, 2)) +
  line('M45 49Q64 60 83 49', gold.mid, 2.2) +
  path('M28 84Q64 96 100 84L98 97Q64 107 30 97Z', ...gilding(10, 2.2)) +
  ball(64, 62, 9, cinnabar) +
  dot(64, 62, 12, 'none', { stroke: gold.mid, 'stroke-width': 3 }) +
  gleam('36 78 34 62 44 52', 4.6, 0.5);

/** Black gauze hat of an official: merit. */
export const officialHat = () => group('translate(-3 -9) scale(1.05)', hat);

/** A seedling that breaks the ground: the day's doings. */
export const seedling = () =>
  oval(64, 104, 38, 12, ...madeOf(sandal)) +
  stroke(points('64 104 61 78 66 50'), 10, moss.dark, {}, 0.7, 0.5) +
  leaf(65, 60, -38, 0.98) +
  group('translate(65 62) scale(-1 1)', leaf(0, 0, -28, 1.06)) +
  group(
    'translate(66 52) rotate(-86)',
    path('M0 0C8 -10 22 -10 30 0C22 8 8 9 0 0Z', linear([lighten(moss.light, 0.5), moss.mid]), rim(moss, 2.2)),
  ) +
  strew('26 34, 102 28, 90 86', (x, y) =>
    path(
      `M${x} ${y - 9}Q${x} ${y} ${x + 9} ${y}Q${x} ${y} ${x} ${y + 9}Q${x} ${y} ${x - 9} ${y}Q${x} ${y} ${x} ${y - 9}Z`,
      gold.mid,
      rim(gold, 1.2),
    ),
  );

/** Enamelled badge of one of the four virtues. */
export const virtue = (word: string, tone: RampName) => {
  // The tone reaches the enamel and the edge of the word; the gilding and the lettering stay gold
  // for each virtue.
  const ramp = ramps[tone];
  // Four gilded circles of radius 24 stand 27 from the centre, a quarter turn apart: the one at 64
  // 37 moves to 91 64 when i is 1. They form the outer rim of the badge.
  const petals = [0, 1, 2, 3].map((i) => group(`rotate(${i * 90} 64 64)`, dot(64, 37, 24, ...gilding(60)))).join('');
  // The enamel is a separate pass, so that all the gold lies below all the colour. A gold circle
  // and its neighbour's enamel are about 37 apart, less than their radii together (24 + 18), so
  // painting petal by petal would let gold spill over finished enamel. The enamel reaches 44 from
  // the centre and the gold 51, which leaves a rim 7 wide at each tip. The central disc then
  // covers the overlaps in the middle.
  const inner = [0, 1, 2, 3].map((i) => group(`rotate(${i * 90} 64 64)`, dot(64, 38, 18, ramp.dark))).join('');
  return (
    petals +
    inner +
    dot(64, 64, 31, radial([lighten(ramp.light, 0.1), ramp.mid, ramp.dark], 0.4, 0.3, 0.8), {
      stroke: gold.mid,
      'stroke-width': 3.4,
    }) +
    letters(word, 64, 64, 42, {
      face: 'heavy',
      fill: linear(['#fffbe6', gold.light, gold.mid]),
      edge: ramp.deep,
      edgeWidth: 2.2,
    }) +
    gleam('40 62 42 48 54 40', 4.6, 0.7)
  );
};

/** True-love knot. */
export const loveKnot = () =>
  line('M64 8V26', cinnabar.dark, 5) +
  [
    ['M64 30C40 2 6 30 26 56L64 92', 'M64 30C88 2 122 30 102 56L64 92'],
    ['M64 46C48 22 24 38 38 56L64 80', 'M64 46C80 22 104 38 90 56L64 80'],
  ]
    .map((pair) =>
      pair
        .map(
          (d) =>
            line(d, cinnabar.deep, 13) +
            line(d, cinnabar.mid, 8.6) +
            line(d, cinnabar.light, 2.6, { transform: 'translate(-1.4 -1.6)' }),
        )
        .join(''),
    )
    .join('') +
  box(54, 22, 20, 14, 5, ...gilding(90, 2)) +
  tassel(56, 86, 0.9) +
  tassel(72, 86, 0.9) +
  ball(64, 84, 8, jade);

/** Round silk fan with blossom. */
export const silkFan = () =>
  group(
    'rotate(24 64 64)',
    box(60, 84, 8, 40, 3, ...madeOf(sandal, 0, 2)),
    dot(64, 50, 43, ...gilding(60)),
    dot(64, 50, 37, radial(['#fffaf4', '#fbe4dc', rose.light], 0.4, 0.35, 0.8), { stroke: gold.dark, 'stroke-width': 1.6 }),
    stroke(points('34 70 52 58 62 44 84 34'), 5, sandal.mid),
    stroke(points('60 48 74 54 86 52'), 3.4, sandal.mid),
    strew('52 56 11, 72 38 13, 80 56 8.5, 50 36 7', (x, y, r) => bloom(x, y, r, rose)),
  ) + tassel(36, 100, 0.62, rose);

/**
 * A four-pointed star around x y. The tips lie at distance r along the axes, and between them the
 * outline drops in to corners offset by 0.28 of r in both directions; a larger factor makes a
 * fatter star, and at 0.5 the sides would be straight. For 64 24 with r 15 the top tip is 64 9 and
 * the next corner 68.2 19.8.
 */
const rising = (x: number, y: number, r: number) =>
  path(
    `M${x} ${y - r}L${x + r * 0.28} ${y - r * 0.28}L${x + r} ${y}L${x + r * 0.28} ${y + r * 0.28}L${x} ${y + r}L${x - r * 0.28} ${y + r * 0.28}L${x - r} ${y}L${x - r * 0.28} ${y - r * 0.28}Z`,
    linear(['#fffbe6', gold.light, gold.mid]),
    rim(gold, 1.6),
  );

/** An open book from which wisdom rises. */
export const openBook = () =>
  path('M64 92C48 80 28 78 12 84V40C28 34 48 36 64 48C80 36 100 34 116 40V84C100 78 80 80 64 92Z', ...madeOf(indigo)) +
  [1, -1]
    .map((side) =>
      group(
        `translate(64 0) scale(${side} 1)`,
        path('M0 86C14 74 32 72 46 76V36C32 31 14 33 0 44Z', linear([paper.dark, paper.light, '#ffffff'], 0), rim(sandal, 2)),
        line('M8 52Q24 42 38 44M8 62Q24 52 38 54M8 72Q24 62 38 64', sandal.light, 2.2, { opacity: 0.8 }),
      ),
    )
    .join('') +
  rising(64, 24, 15) +
  rising(36, 22, 8) +
  rising(92, 20, 9);

/** A blade in a whirl: practice. */
export const swordWhirl = () =>
  [0, 1, 2]
    .map((i) =>
      group(
        `rotate(${i * 120} 64 64)`,
        stroke(
          points('64 10 98 20 116 52 112 82'),
          15,
          i === 1 ? cinnabar.light : cinnabar.mid,
          { ...rim(cinnabar, 1.6) },
          0.1,
          0.05,
        ),
      ),
    )
    .join('') +
  group(
    'rotate(38 64 64)',
    solid('M64 8L72 20V82H56V20Z', silver, 0),
    line('M64 16V80', silver.dark, 1.8),
    golden('M44 80H84L78 90H50Z', 20),
    box(59, 90, 10, 22, 3, ...madeOf(cinnabar, 0, 2)),
    dot(64, 115, 6, ...gilding(90, 2)),
  );
