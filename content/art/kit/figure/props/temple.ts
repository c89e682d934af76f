/*
 * Draws religious and fortune-telling props as SVG strings. The beads place themselves and their
 * hand in figure coordinates; the other entries pass a drawing around a local origin to raised,
 * tall or carried. Later shapes cover earlier ones, which is why the alms coins are drawn before
 * the bowl that hides their lower halves.
 */
import { ramps } from '../../palette.ts';
import { box, dot, line, linear, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { carried, raised, rod, tall, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, paper, ink } = ramps;

/** Things of priests, monks and fortune-tellers. */
export const temple = {
  /** Yak-tail whisk of priests. */
  whisk: raised(
    () =>
      ['0 -40 30 -64 62 -20 66 44', '0 -40 24 -66 52 -28 52 36', '0 -40 34 -58 72 -10 80 40', '0 -40 18 -66 42 -32 38 26']
        .map((hair, i) => brush(hair, 12, i % 2 ? '#ffffff' : paper.mid, 1, 0.4, 0.1) + brush(hair, 2, '#7f8b97', 0.6))
        .join('') +
      rod('M0 38V-40') +
      golden('M-6 -44H6V-34H-6Z'),
    'fist',
    -34,
  ),
  // The hand is added last, so it covers the top of the loop and the beads seem to hang from it.
  beads: ({ skin }) => ({
    right: 'raise',
    front:
      Array.from({ length: 16 }, (_, i) => {
        // Sixteen equal steps make one full turn without repeating the first bead. Since y grows
        // downwards, i = 4 is the lowest bead.
        const a = (i / 16) * Math.PI * 2;
        // The loop is an ellipse around (26, 196), 17 across and 32 down from its centre. The
        // lowest bead lands at (26, 228), exactly where the tassel begins.
        return dot(26 + Math.cos(a) * 17, 196 + Math.sin(a) * 32, 5, linear([sandal.light, sandal.dark]), {
          stroke: sandal.deep,
          'stroke-width': 1.2,
        });
      }).join('') +
      piece('M22 228H30L33 250H19Z', cinnabar, 90, 1.3) +
      hand('point', 36, 152, -6, skin),
  }),
  /** A fortune-teller's banner. */
  sign: tall(
    (accent) =>
      rod('M0 -170V612', 9.4) +
      line('M-34 -160H34', sandal.deep, 7) +
      piece('M-30 -156H30V20L0 6L-30 20Z', { ...paper, light: '#fffdf5' }, 80, 2) +
      line('M-25 -150V8M25 -150V8', accent.mid, 2.6) +
      dot(0, -112, 19, 'none', { stroke: ink.dark, 'stroke-width': 3 }) +
      path('M0 -131A19 19 0 0 1 0 -93A9.5 9.5 0 0 1 0 -112A9.5 9.5 0 0 0 0 -131Z', ink.dark) +
      [-74, -60, -46]
        .map((y, i) => line(i % 2 ? `M-14 ${y}H-3M3 ${y}H14` : `M-14 ${y}H14`, ink.dark, 5, { 'stroke-linecap': 'butt' }))
        .join('') +
      line('M0 -30V-12', cinnabar.mid, 6),
  ),
  /** A bowl for alms. */
  alms: carried(
    () =>
      [-14, 0, 14, -6, 8]
        .map(
          (x, i) =>
            dot(x, -36 - (i > 2 ? 7 : 0), 8, gilt(60), { ...giltEdge, 'stroke-width': 1.6 }) +
            box(x - 2.4, -38.4 - (i > 2 ? 7 : 0), 4.8, 4.8, 0, gold.deep),
        )
        .join('') +
      piece('M-32 -34H32C32 -12 18 2 8 3H-8C-18 2 -32 -12 -32 -34Z', ink, 60, 2) +
      line('M-31 -29H31', ink.light, 1.8, { opacity: 0.7 }),
  ),
} satisfies Record<string, HeldMaker>;
