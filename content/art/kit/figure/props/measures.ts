/*
 * Builds the makers for counting, weighing and measuring things, and for the stones of a board
 * game. Each drawing goes through raised, for one hand closing on the origin, or through carried,
 * for two palms with the thing standing on y = 0, so none of them places a hand itself. The
 * drawings ignore the accent, and between two bearers only the skin of the hands differs. The
 * learned table has entries under the same keys with drawings of their own, so a change made here
 * doesn't reach them.
 */
import { ramps } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { gem } from '../hair/jewels.ts';
import { golden, piece } from '../line.ts';
import { carried, raised, rod, type HeldMaker } from './held.ts';

/**
 * Loops below pick ramps and offsets from the index. On the abacus the beads of rod i lie at -16,
 * -2 + 3(i % 2), 7 + (i % 3) and 15, so rod 1 has them at -16, 1, 8 and 15, and only the first is
 * above the bar at -9. The water clock's vessels go jade, gold, jade, each 15 high, with tops at
 * -62, -40 and -18. The drips are written as plain numbers, -47 to -40 and -25 to -18, from one
 * vessel's bottom to the next one's top, and must follow if the tops move.
 */
const { gold, cinnabar, sandal, jade, paper, ink, indigo } = ramps;

/** What those hold who count, weigh and think ahead. */
export const measures = {
  abacus: carried(
    () =>
      group(
        'translate(0 -20) rotate(-6)',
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
      ),
    42,
  ),
  /** A steelyard: a beam, a pan, a weight that slides. */
  steelyard: raised(
    () =>
      line('M0 0V-30', cinnabar.mid, 3) +
      group(
        'translate(0 -32) rotate(-5)',
        rod('M-52 0H72', 6.4),
        [-30, -10, 14, 30, 46].map((x) => dot(x, -0.4, 1.2, gold.light)).join(''),
        line('M-46 0L-62 46M-46 0L-30 46M-46 0V42', gold.dark, 1.6),
        golden('M-68 46H-24Q-46 64 -68 46Z', 70),
        line('M50 0V18', ink.dark, 1.8),
        piece('M42 18H58L61 36Q50 42 39 36Z', ink, 60, 1.6),
      ),
    'pinch',
    2,
  ),
  /** A stone of the board game between two fingers. */
  stone: raised(
    () =>
      dot(-11, -8, 8.6, ink.dark, { stroke: ink.deep, 'stroke-width': 1.4 }) +
      dot(-13.4, -10.8, 2.6, '#fffaf0', { opacity: 0.8 }),
    'pinch',
    0,
  ),
  whiteStone: raised(() => dot(-11, -8, 8.6, '#fffdf5', { stroke: ink.mid, 'stroke-width': 1.6 }), 'pinch', 0),
  /** A bowl of stones for the board. */
  stones: carried(
    () =>
      [-16, -5, 7, 17]
        .map((x, i) => dot(x, -34 - (i % 2) * 4, 6.4, i % 2 ? ink.dark : '#fffdf5', { stroke: ink.deep, 'stroke-width': 1.2 }))
        .join('') +
      piece('M-30 -34H30C34 -14 22 0 10 2H-10C-22 0 -34 -14 -30 -34Z', sandal, 60, 2) +
      line('M-31 -28Q0 -20 31 -28', gold.mid, 2.4),
  ),
  /** A schoolmaster's ruler. */
  ruler: raised(
    () =>
      path('M-6 12L-7 -82H7L6 12Z', linear([sandal.light, sandal.mid, sandal.dark], 10), {
        stroke: sandal.deep,
        'stroke-width': 2,
      }) + [-74, -62, -50, -38, -26].map((y) => line(`M-6 ${y}H${y % 24 ? 0 : 5}`, sandal.deep, 1.4)).join(''),
    'fist',
    6,
  ),
  /** Rings within rings: the heavens, small enough to carry. */
  armillary: carried(
    () =>
      golden('M-20 0L-8 -16H8L20 0Q0 7 -20 0Z') +
      line('M0 -14V-26', gold.deep, 6) +
      [0, 60, 120]
        .map((turn) =>
          group(
            `translate(0 -54) rotate(${turn})`,
            oval(0, 0, 33, 13, 'none', { stroke: gold.deep, 'stroke-width': 5 }),
            oval(0, 0, 33, 13, 'none', { stroke: gold.mid, 'stroke-width': 2.8 }),
          ),
        )
        .join('') +
      dot(0, -54, 33, 'none', { stroke: gold.deep, 'stroke-width': 5.4 }) +
      dot(0, -54, 33, 'none', { stroke: gold.light, 'stroke-width': 2.8 }) +
      gem(0, -54, 8, jade),
  ),
  /** Water falls from vessel to vessel and counts the hours. */
  waterClock: carried(
    () =>
      line('M-26 0V-64M26 0V-64', sandal.deep, 5) +
      [-62, -40, -18]
        .map((y, i) => piece(`M${-19 + i * 2} ${y}H${19 - i * 2}L${14 - i} ${y + 15}H${-14 + i}Z`, i % 2 ? gold : jade, 60, 1.8))
        .join('') +
      line('M4 -47V-40M-4 -25V-18', indigo.light, 2.4, { 'stroke-dasharray': '3 2' }) +
      piece('M-34 -2H34L38 6H-38Z', sandal, 90, 1.8),
  ),
} satisfies Record<string, HeldMaker>;
