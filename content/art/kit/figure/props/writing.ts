import { ramps, type Ramp } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { both, brush, golden, piece } from '../line.ts';
import { aside, carried, leftHand, lowered, raised, rod, tall, type HeldMaker } from './held.ts';

const { gold, cinnabar, sandal, jade, paper, ink, moss, indigo } = ramps;
const sheet = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 2, linear([paper.light, paper.mid, paper.dark], 60), { stroke: paper.deep, 'stroke-width': 1.8 });
const columns = (xs: readonly number[], y: number, length: number) =>
  xs.map((x) => line(`M${x} ${y}V${y + length}`, ink.mid, 1.7, { 'stroke-dasharray': '5 3' })).join('');
const tip = (y: number, size = 1) =>
  golden(`M${-4 * size} ${y}H${4 * size}V${y + 8 * size}H${-4 * size}Z`) +
  path(
    `M${-5 * size} ${y + 7 * size}H${5 * size}Q${6 * size} ${y + 18 * size} 0 ${y + 32 * size}Q${-6 * size} ${y + 18 * size} ${-5 * size} ${y + 7 * size}Z`,
    ink.dark,
    { stroke: ink.deep, 'stroke-width': 1.2 },
  );

/** What those hold who read and write. */
export const writing = {
  /** The ivory tablet of an audience. */
  tablet: (dress) =>
    aside(
      lowered(
        () =>
          path('M-11 14L-14 -104Q0 -114 14 -104L11 14Z', linear(['#fffdf2', '#efdfba', '#c7a873'], 20), {
            stroke: '#6d4f2c',
            'stroke-width': 2,
          }) + line('M-8 -98L-6 8', '#ffffff', 2, { opacity: 0.8 }),
        10,
      )(dress),
    ),
  /** A petition rolled up and tied. */
  roll: raised(
    (accent) =>
      piece('M-9 26V-56H9V26Z', { ...paper, light: '#fffdf5' }, 0, 1.8) +
      line('M-3 -52V22M4 -52V22', paper.dark, 1.2, { opacity: 0.7 }) +
      piece('M-10 -22H10V-10H-10Z', accent, 0, 1.4) +
      line('M4 -10L9 14M7 -10L16 10', accent.mid, 2.6),
    'fist',
    14,
  ),
  scroll: carried(
    (accent) =>
      group(
        'translate(0 -12) rotate(-7)',
        both(piece('M56 -7H74V7H56Z', sandal, 90, 1.6)),
        box(-58, -13, 116, 26, 5, linear([paper.light, paper.mid, paper.dark]), { stroke: paper.deep, 'stroke-width': 2 }),
        box(-15, -14, 30, 28, 2, linear([accent.mid, accent.dark]), { stroke: accent.deep, 'stroke-width': 1.5 }),
        line('M-15 -9H15M-15 9H15', gold.mid, 1.6),
      ),
    36,
  ),
  /** A whole armful of scrolls. */
  scrolls: carried(
    (accent) =>
      [
        [-26, -46, -14, paper],
        [24, -50, 16, accent],
        [0, -62, 2, moss],
        [-12, -38, 8, cinnabar],
        [14, -34, -10, indigo],
      ]
        .map(([x, y, turn, ramp]) =>
          group(
            `translate(${x as number} ${y as number}) rotate(${turn as number})`,
            rod('M0 -48V44'),
            piece('M-10 -36H10V34H-10Z', ramp as Ramp, 0, 1.8),
            line('M-10 -2H10', gold.mid, 3),
          ),
        )
        .join('') + line('M-34 -22Q0 -12 34 -22', cinnabar.mid, 5),
  ),
  book: carried((accent) =>
    group(
      'translate(0 -26) rotate(-4)',
      path('M-46 -32L0 -24L46 -34L46 26L0 34L-46 26Z', accent.dark, { stroke: accent.deep, 'stroke-width': 2 }),
      path('M-42 -34Q-20 -38 0 -26Q20 -38 42 -36V20Q20 18 0 30Q-20 18 -42 20Z', linear([paper.light, paper.mid], 60), {
        stroke: paper.deep,
        'stroke-width': 1.6,
      }),
      line('M0 -26V30', paper.deep, 1.8),
      columns([-35, -26, -18, -10, 10, 18, 26, 35], -26, 40),
    ),
  ),
  /** An account book with dice on it. */
  ledger: raised(
    (accent) =>
      group(
        'translate(-6 -26)',
        piece('M-26 -38H24V34H-26Z', accent, 60, 2),
        box(-18, -30, 18, 42, 1, paper.light, { stroke: paper.deep, 'stroke-width': 1.2 }),
        line('M-9 -24V4', ink.dark, 3, { 'stroke-dasharray': '7 4' }),
        [-30, -14, 2, 18].map((y) => line(`M17 ${y}H24`, paper.light, 2)).join(''),
      ),
    'fist',
    6,
  ),
  /** A writing brush, raised before the stroke. */
  brush: raised(() => rod('M0 -54V22') + tip(18) + dot(0, -56, 3, cinnabar.mid), 'pinch', 14),
  /** A brush as long as a staff, for a book that never ends. */
  greatBrush: tall(
    () =>
      rod('M0 -120V612', 10.4, moss) +
      [0, 120, 240, 360, 480].map((y) => line(`M-6 ${y}H6`, moss.deep, 2)).join('') +
      group('rotate(180 0 -120)', tip(-126, 2.6)) +
      dot(0, 608, 6, cinnabar.mid),
  ),
  inkstone: carried(
    () =>
      piece('M-36 0L-30 -16H30L36 0Q0 8 -36 0Z', ink, 70, 2) +
      oval(0, -14, 22, 5, ink.deep) +
      oval(-6, -15, 8, 1.6, ink.light, { opacity: 0.7 }) +
      group('translate(22 -20) rotate(58)', rod('M0 -34V10', 5.8), tip(8, 0.7)),
  ),
  /** The great seal on its cushion. */
  seal: carried(
    (accent) =>
      piece('M-46 -8Q0 -20 46 -8L40 8Q0 18 -40 8Z', accent, 90, 2) +
      piece('M-22 -10V-34H22V-10Q0 -4 -22 -10Z', jade, 60, 2) +
      piece('M-15 -34C-18 -54 -6 -64 4 -58C16 -64 22 -50 14 -34Q0 -40 -15 -34Z', jade, 60, 2) +
      line('M-22 -15H22', cinnabar.mid, 4),
  ),
  /** A seal being cut. */
  carving: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      piece('M-34 206V160H-4V206Q-19 212 -34 206Z', jade, 60, 2) +
      line('M-34 170H-4', jade.deep, 1.6) +
      group(
        'translate(22 158) rotate(48)',
        rod('M0 -30V8', 8.4),
        path('M-3 8H3L2 30L-3 34Z', '#c9d0d6', { stroke: '#434c58', 'stroke-width': 1.4 }),
      ) +
      leftHand('fist', -20, 204, 10, skin) +
      hand('pinch', 34, 154, 20, skin),
  }),
  letter: raised(
    (accent) =>
      group(
        'translate(-10 -12)',
        sheet(-18, -40, 36, 62),
        box(-8, -32, 16, 40, 1, accent.light, { stroke: accent.dark, 'stroke-width': 1 }),
        line('M0 -26V2', ink.dark, 3, { 'stroke-dasharray': '6 4' }),
      ),
    'pinch',
  ),
  /** A petition, and a finger raised to say why it is right. */
  petition: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(-26 190) rotate(-8)',
        piece('M-17 -22H17V18H-17Z', accent, 60, 1.8),
        sheet(-14, -44, 28, 56),
        columns([-7, 0, 7], -38, 40),
      ) +
      leftHand('fist', -28, 212, 8, skin) +
      hand('point', 40, 156, -4, skin),
  }),
  /** A map of the stars. */
  starMap: ({ skin }) => ({
    left: 'fold',
    right: 'fold',
    reach: { left: [52, 204], right: [52, 204] },
    front:
      group(
        'translate(0 182)',
        both(rod('M54 -38V36', 8.4)),
        box(-50, -32, 100, 62, 1, linear([indigo.dark, indigo.deep], 60), { stroke: gold.dark, 'stroke-width': 2.2 }),
        line('M-40 14L-28 2L-16 8L-4 -6L10 -2L12 -16M16 20L28 12L40 18M-30 -20L-18 -16L-10 -24', gold.light, 1.3, {
          opacity: 0.8,
        }),
        line(
          'M-40 14h0M-28 2h0M-16 8h0M-4 -6h0M10 -2h0M12 -16h0M16 20h0M28 12h0M40 18h0M-30 -20h0M-18 -16h0M-10 -24h0',
          '#fffdf0',
          5,
        ),
        dot(32, -16, 7, gold.light),
        dot(35, -18, 6.4, indigo.deep),
      ) +
      leftHand('fist', -52, 200, 4, skin) +
      hand('fist', 53, 200, 4, skin),
  }),
  map: ({ skin }) => ({
    left: 'fold',
    right: 'fold',
    reach: { left: [52, 204], right: [52, 204] },
    front:
      group(
        'translate(0 182)',
        both(rod('M54 -38V36', 8.4)),
        box(-50, -32, 100, 62, 1, linear([paper.light, paper.mid, paper.dark], 60), { stroke: paper.deep, 'stroke-width': 1.8 }),
        brush('-46 10 -20 -4 6 12 46 -6', 5, indigo.mid, 0.8, 0.6, 0.6),
        line('M-36 -8l8 -12l7 10l6 -8l7 10M12 -14l7 -10l8 12', ink.mid, 2),
        line('M-30 20L-8 24L10 14L34 20', cinnabar.mid, 1.8, { 'stroke-dasharray': '4 3' }),
        dot(34, 20, 3, cinnabar.mid),
      ) +
      leftHand('fist', -52, 200, 4, skin) +
      hand('fist', 53, 200, 4, skin),
  }),
} satisfies Record<string, HeldMaker>;
