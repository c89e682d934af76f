import { ramps } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { leftHand, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, jade, paper, ink, silver } = ramps;

const lines = (from: number, to: number, y: number, length: number) =>
  Array.from({ length: 4 }, (_, i) => from + ((to - from) * i) / 3)
    .map((x) => line(`M${x} ${y}V${y + length}`, ink.mid, 1.6, { 'stroke-dasharray': '5 3' }))
    .join('');

/** What those carry who read and write. */
export const learned = {
  /** The ivory tablet of an audience. */
  tablet: ({ skin }) => ({
    right: 'fold',
    front:
      group(
        'translate(44 148) rotate(20)',
        path('M-11 66L-14 -52Q0 -62 14 -52L11 66Z', linear(['#fffdf2', '#efdfba', '#c7a873'], 20), {
          stroke: '#6d4f2c',
          'stroke-width': 2,
        }),
        line('M-8 -46L-6 60', '#ffffff', 2, { opacity: 0.8 }),
      ) + hand('fist', 24, 206, 16, skin),
  }),
  scroll: ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      group(
        'translate(6 196) rotate(-12)',
        [-1, 1].map((side) => piece(`M${side * 56} -7H${side * 74}V7H${side * 56}Z`, sandal, 90, 1.6)).join(''),
        box(-58, -13, 116, 26, 5, linear([paper.light, paper.mid, paper.dark]), { stroke: paper.deep, 'stroke-width': 2 }),
        box(-15, -14, 30, 28, 2, linear([accent.mid, accent.dark]), { stroke: accent.deep, 'stroke-width': 1.5 }),
        line('M-15 -9H15M-15 9H15', gold.mid, 1.6),
      ) +
      leftHand('palm', -34, 212, 0, skin) +
      hand('palm', 42, 198, -8, skin),
  }),
  book: ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      group(
        'translate(2 178) rotate(-5)',
        path('M-46 -32L0 -24L46 -34L46 26L0 34L-46 26Z', accent.dark, { stroke: accent.deep, 'stroke-width': 2 }),
        path('M-42 -34Q-20 -38 0 -26Q20 -38 42 -36V20Q20 18 0 30Q-20 18 -42 20Z', linear([paper.light, paper.mid], 60), {
          stroke: paper.deep,
          'stroke-width': 1.6,
        }),
        line('M0 -26V30', paper.deep, 1.8),
        lines(-35, -10, -27, 40),
        lines(10, 35, -27, 40),
      ) +
      leftHand('palm', -32, 204, 0, skin) +
      hand('palm', 36, 200, 0, skin),
  }),
  /** A writing brush, raised before the stroke. */
  brush: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(34 150) rotate(14)',
        line('M0 -54V22', sandal.deep, 6.4),
        line('M0 -54V22', sandal.light, 3),
        golden('M-4 18H4V26H-4Z'),
        path('M-5 25H5Q6 36 0 50Q-6 36 -5 25Z', ink.dark, { stroke: ink.deep, 'stroke-width': 1.2 }),
        dot(0, -56, 3, cinnabar.mid),
      ) + hand('pinch', 35, 152, 8, skin),
  }),
  /** The great seal on its cushion. */
  seal: ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      piece('M-46 196Q0 184 46 196L40 216Q0 226 -40 216Z', accent, 90, 2) +
      piece('M-22 194V172H22V194Q0 200 -22 194Z', jade, 60, 2) +
      piece('M-15 172C-18 152 -6 142 4 148C16 142 22 156 14 172Q0 166 -15 172Z', jade, 60, 2) +
      line('M-22 190H22', cinnabar.mid, 4) +
      leftHand('palm', -30, 216, 0, skin) +
      hand('palm', 32, 216, 0, skin),
  }),
  abacus: ({ skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      group(
        'translate(0 188) rotate(-6)',
        box(-54, -28, 108, 54, 4, sandal.dark, { stroke: sandal.deep, 'stroke-width': 2 }),
        box(-48, -22, 96, 42, 2, paper.mid),
        [-38, -23, -8, 7, 22, 37]
          .map(
            (x, i) =>
              line(`M${x} -22V20`, sandal.deep, 1.6) +
              [-16, -2 + (i % 2) * 3, 7 + (i % 3), 15]
                .map((y) =>
                  oval(x, y, 6.4, 3.6, linear([cinnabar.light, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 0.8 }),
                )
                .join(''),
          )
          .join(''),
        line('M-48 -9H48', sandal.deep, 3),
      ) +
      leftHand('palm', -44, 210, 0, skin) +
      hand('pinch', 40, 186, 0, skin),
  }),
  /** One black and one white stone: always three moves ahead. */
  stone: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      hand('pinch', 34, 152, 0, skin) +
      dot(25, 148, 8, ink.dark, { stroke: ink.deep, 'stroke-width': 1.4 }) +
      dot(22.6, 145.4, 2.4, '#fffaf0', { opacity: 0.8 }),
  }),
  /** Yak-tail whisk of priests. */
  whisk: ({ skin }) => ({
    right: 'raise',
    front:
      group(
        'translate(34 150) rotate(-34)',
        ['0 -40 30 -64 62 -20 66 44', '0 -40 24 -66 52 -28 52 36', '0 -40 34 -58 72 -10 80 40', '0 -40 18 -66 42 -32 38 26']
          .map((hair, i) => brush(hair, 12, i % 2 ? silver.light : paper.mid, 1, 0.4, 0.1) + brush(hair, 2, silver.dark, 0.6))
          .join(''),
        line('M0 38V-40', sandal.deep, 7),
        line('M0 38V-40', sandal.light, 3),
        golden('M-6 -44H6V-34H-6Z'),
      ) + hand('fist', 34, 152, 10, skin),
  }),
  beads: ({ skin }) => ({
    right: 'raise',
    left: 'fold',
    front:
      Array.from({ length: 16 }, (_, i) => {
        const a = (i / 16) * Math.PI * 2;
        return dot(26 + Math.cos(a) * 17, 196 + Math.sin(a) * 32, 5, linear([sandal.light, sandal.dark]), {
          stroke: sandal.deep,
          'stroke-width': 1.2,
        });
      }).join('') +
      piece('M22 228H30L33 250H19Z', cinnabar, 90, 1.3) +
      hand('point', 36, 152, -6, skin),
  }),
  /** A gourd of medicine or of wine; opinions differ. */
  gourd: ({ accent, skin }) => ({
    right: 'fold',
    front:
      piece(
        'M-2 176C-14 168 -12 148 2 146C0 138 6 132 12 134L10 146C24 148 26 168 14 176C36 184 34 222 6 222C-22 222 -24 184 -2 176Z',
        { ...gold, light: paper.light },
        60,
        2,
      ) +
      line('M-4 176Q6 182 16 176', accent.mid, 5) +
      piece('M12 178C26 184 30 200 24 216L16 212C20 200 16 188 8 182Z', accent, 80, 1.3) +
      oval(-8, 196, 4, 10, '#ffffff', { opacity: 0.6 }) +
      hand('fist', 22, 204, 16, skin),
  }),
  coins: ({ skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      [
        [-22, 190],
        [22, 190],
        [0, 178],
      ]
        .map(([x, y]) =>
          path(
            `M${x! - 24} ${y}Q${x! - 26} ${y! - 14} ${x! - 14} ${y! - 8}Q${x} ${y! - 20} ${x! + 14} ${y! - 8}Q${x! + 26} ${y! - 14} ${x! + 24} ${y}Q${x! + 16} ${y! + 18} ${x} ${y! + 18}Q${x! - 16} ${y! + 18} ${x! - 24} ${y}Z`,
            gilt(70),
            { ...giltEdge, 'stroke-width': 1.8 },
          ),
        )
        .join('') +
      leftHand('palm', -28, 212, 0, skin) +
      hand('palm', 30, 212, 0, skin),
  }),
  letter: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(26 152) rotate(10)',
        box(-18, -40, 36, 62, 2, linear([paper.light, paper.dark], 60), { stroke: paper.deep, 'stroke-width': 1.8 }),
        box(-8, -32, 16, 40, 1, cinnabar.light, { stroke: cinnabar.dark, 'stroke-width': 1 }),
        line('M0 -26V2', ink.dark, 3, { 'stroke-dasharray': '6 4' }),
      ) + hand('pinch', 36, 160, 6, skin),
  }),
} satisfies Record<string, HeldMaker>;
