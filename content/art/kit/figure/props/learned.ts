/*
 * Builds the makers for things of study, office and divination: each entry turns a dress into
 * gesture names for the arms and a string of SVG markup. Most entries hand a drawing function to
 * raised, lowered, carried or tall, which moves it into place, passes it the accent and paints the
 * hands after it. The drawing is therefore laid out round its own origin, not in body coordinates.
 * Carving, petition, map and beads write out their result themselves and so use body coordinates
 * and place their own hands. Pieces are joined in paint order, so whatever comes later covers what
 * came before.
 */
import { ramps, type Ramp } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { gem } from '../hair/jewels.ts';
import { hand } from '../hands.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { carried, leftHand, lowered, raised, tall, type HeldMaker } from './held.ts';

/**
 * These are the shared ramp objects themselves, not copies, so a ramp must not be changed in
 * place. Where one step has to differ, it is spread into a new object first: the sign takes paper
 * with a lighter light, and other paper things keep theirs. Parts meant to follow the dress use
 * the accent argument instead; of the five scrolls in the armful, for example, only the second one
 * does.
 */
const { gold, cinnabar, sandal, jade, paper, ink, moss, indigo } = ramps;

/**
 * Here x and y give the upper left corner, so a sheet is centred by starting at minus half its
 * width: the letter's sheet(-18, -40, 36, 62) reaches from -18 to 18 across and from -40 down to
 * 22. The fill, the edge and the fifth number of box are fixed here, which is why the map, needing
 * a different fifth number, calls box directly.
 */
const sheet = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 2, linear([paper.light, paper.mid, paper.dark], 60), { stroke: paper.deep, 'stroke-width': 1.8 });
/**
 * Suggests lines of writing with dashed vertical strokes, so no glyphs are needed. The length is
 * added to y and is not an end position: columns([-7, 0, 7], -38, 40) runs from -38 to 2. Dash and
 * gap make 8 units together, so a length of 40 holds five whole dashes, and a length that isn't a
 * multiple of 8 ends partway through the pattern. An empty list gives an empty string.
 */
const columns = (xs: readonly number[], y: number, length: number) =>
  xs.map((x) => line(`M${x} ${y}V${y + length}`, ink.mid, 1.7, { 'stroke-dasharray': '5 3' })).join('');
/**
 * Differs from the rod in held.ts: the wood comes before the width, so a call that only wants
 * another width must still name the ramp, as in rod('M0 -34V10', sandal, 4.4). The dark stroke has
 * to come first, because the narrower light one leaves it visible as an edge. At the default width
 * of 6 the strokes are 7.4 and 3 wide, which leaves 2.2 of dark on either side.
 */
const rod = (d: string, wood: Ramp = sandal, width = 6) => line(d, wood.deep, width + 1.4) + line(d, wood.light, width * 0.5);
/**
 * The y is the top of the gilt collar, and the hair ends in a point 32 sizes below it. The hair
 * starts one size above the collar's lower edge, so no gap can show between them. For the writing
 * brush, tip(18) puts the collar at 18 to 26 and the hair at 25 to 50, while the rod ends at 22,
 * inside the collar. The great brush turns its tip by 180 degrees about (0, -120), which makes the
 * hair point upwards and reach about y = -197. The size doesn't scale the outline of the hair.
 */
const tip = (y: number, size = 1) =>
  golden(`M${-4 * size} ${y}H${4 * size}V${y + 8 * size}H${-4 * size}Z`) +
  path(
    `M${-5 * size} ${y + 7 * size}H${5 * size}Q${6 * size} ${y + 18 * size} 0 ${y + 32 * size}Q${-6 * size} ${y + 18 * size} ${-5 * size} ${y + 7 * size}Z`,
    ink.dark,
    { stroke: ink.deep, 'stroke-width': 1.2 },
  );

/** What those hold who read, write, measure and judge. */
export const learned = {
  /** The ivory tablet of an audience. */
  tablet: lowered(
    () =>
      path('M-11 14L-14 -104Q0 -114 14 -104L11 14Z', linear(['#fffdf2', '#efdfba', '#c7a873'], 20), {
        stroke: '#6d4f2c',
        'stroke-width': 2,
      }) + line('M-8 -98L-6 8', '#ffffff', 2, { opacity: 0.8 }),
    18,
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
  /** An account book, and dice that have retired. */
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
      rod('M0 -120V612', moss, 9) +
      [0, 120, 240, 360, 480].map((y) => line(`M-6 ${y}H6`, moss.deep, 2)).join('') +
      group('rotate(180 0 -120)', tip(-126, 2.6)) +
      dot(0, 608, 6, cinnabar.mid),
  ),
  inkstone: carried(
    () =>
      piece('M-36 0L-30 -16H30L36 0Q0 8 -36 0Z', ink, 70, 2) +
      oval(0, -14, 22, 5, ink.deep) +
      oval(-6, -15, 8, 1.6, ink.light, { opacity: 0.7 }) +
      group('translate(22 -20) rotate(58)', rod('M0 -34V10', sandal, 4.4), tip(8, 0.7)),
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
        rod('M0 -30V8', sandal, 7),
        path('M-3 8H3L2 30L-3 34Z', '#c9d0d6', { stroke: '#434c58', 'stroke-width': 1.4 }),
      ) +
      leftHand('fist', -20, 204, 10, skin) +
      hand('pinch', 34, 154, 20, skin),
  }),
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
        rod('M-52 0H72', sandal, 5),
        [-30, -10, 14, 30, 46].map((x) => dot(x, -0.4, 1.2, gold.light)).join(''),
        line('M-46 0L-62 46M-46 0L-30 46M-46 0V42', gold.dark, 1.6),
        golden('M-68 46H-24Q-46 64 -68 46Z', 70),
        line('M50 0V18', ink.dark, 1.8),
        piece('M42 18H58L61 36Q50 42 39 36Z', ink, 60, 1.6),
      ),
    'pinch',
    2,
  ),
  /** One stone of the board game: always three moves ahead. */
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
  // Both fists are placed in body coordinates, outside the group, so they don't move with it. The
  // shift by 182 takes the roller from -38 and 36 to 144 and 218, and fists at y = 200 close on
  // it; a new shift needs new hand positions. The sheet is painted after the roller and its edge
  // at 50 just meets the roller's inner side. The dashed route ends at (34, 20), where the red dot
  // is, so those two move together. No accent is taken, so only the skin varies.
  map: ({ skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      group(
        'translate(0 182)',
        both(rod('M54 -38V36', sandal, 7)),
        box(-50, -32, 100, 62, 1, linear([paper.light, paper.mid, paper.dark], 60), { stroke: paper.deep, 'stroke-width': 1.8 }),
        brush('-46 10 -20 -4 6 12 46 -6', 5, indigo.mid, 0.8, 0.6, 0.6),
        line('M-36 -8l8 -12l7 10l6 -8l7 10M12 -14l7 -10l8 12', ink.mid, 2),
        line('M-30 20L-8 24L10 14L34 20', cinnabar.mid, 1.8, { 'stroke-dasharray': '4 3' }),
        dot(34, 20, 3, cinnabar.mid),
      ) +
      leftHand('fist', -52, 200, 4, skin) +
      hand('fist', 53, 200, 4, skin),
  }),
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
  // Only the right arm is named, which leaves the left one free. The loop is centred on (26, 196),
  // the tassel begins at y = 228 where the lowest bead has its middle, and the pointing hand comes
  // last so that it lies over the top of the loop. The three are placed by separate numbers in
  // body coordinates, so moving the loop means moving the tassel and the hand by the same amount.
  beads: ({ skin }) => ({
    right: 'raise',
    front:
      Array.from({ length: 16 }, (_, i) => {
        // The divisor must equal the length of the array. With 16 beads the step is 22.5 degrees,
        // and since i stops at 15 the full turn is never reached and no bead lands on the first
        // one. In SVG y grows downwards, so a quarter turn, at i = 4, is the bottom of the loop.
        const a = (i / 16) * Math.PI * 2;
        // Different radii across and down make the loop hang as a long oval: i = 0 gives (43,
        // 196), i = 4 gives (26, 228), i = 8 gives (9, 196) and i = 12 gives (26, 164). Equal
        // angles don't give equal distances here. Neighbours at the sides are about 12.3 apart and
        // show a gap, while those next to the lowest bead are about 7 apart and overlap, being 10
        // across.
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
      rod('M0 -170V612', sandal, 8) +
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
  /** A bowl for alms; oddly, it is never empty. */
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
