/*
 * Builds the makers for festive and idle things, from lanterns to presents, as gesture names plus
 * SVG markup. Most drawings pass through raised, which sets them in one closed hand, or carried,
 * which stands them with y = 0 on two palms; the number after a carried drawing sets how far apart
 * the palms are. Embroidery and kite use body coordinates and paint their own hands last, over the
 * thing held. The two boxes come from the goods module in their own frame, and the shift by (-64,
 * -114) brings their point (64, 114) to the origin that carried expects.
 */
import { gift, openedGift } from '../../items/goods.ts';
import { ramps, type Ramp } from '../../palette.ts';
import { dot, group, line, oval, path, radial } from '../../svg.ts';
import { blossom } from '../hair/jewels.ts';
import { hand } from '../hands.ts';
import { both, brush, giltEdge, golden, piece } from '../line.ts';
import { carried, leftHand, raised, rod, type HeldMaker } from './held.ts';

/**
 * The ramps are shared objects, so the cat's head spreads silver into a new object to get a paler
 * mid, and its body keeps the plain ramp. Embroidery, thread, cat, kite and gifts also take the
 * accent and change with the dress; the lantern and the sparkler have fixed colours.
 */
const { gold, cinnabar, sandal, jade, paper, rose, moss, silver, ink } = ramps;

/** For evenings and holidays. */
export const leisure = {
  /** A lantern on a rod. */
  lantern: raised(
    () =>
      rod('M-2 8L48 -38', 6) +
      line('M48 -38V-14', gold.mid, 2) +
      oval(
        48,
        30,
        48,
        52,
        radial([
          [0, '#ffd36b', 0.5],
          [1, '#ffd36b', 0],
        ]),
      ) +
      path('M26 -4Q10 28 26 58H70Q86 28 70 -4Z', radial(['#fff3cf', '#f2a03c', cinnabar.mid], 0.5, 0.5, 0.62), {
        stroke: cinnabar.deep,
        'stroke-width': 1.8,
      }) +
      line('M36 -4Q26 28 36 58M60 -4Q70 28 60 58M48 -4V58', cinnabar.dark, 1.3, { opacity: 0.7 }) +
      golden('M28 -12H68V-3H28ZM28 57H68V65H28Z') +
      line('M48 65V94M40 65V86M56 65V86', cinnabar.mid, 3),
    'fist',
    0,
  ),
  /** A round embroidery frame. */
  embroidery: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      oval(-6, 186, 42, 38, paper.light, { stroke: sandal.deep, 'stroke-width': 7 }) +
      oval(-6, 186, 42, 38, 'none', { stroke: sandal.light, 'stroke-width': 3.4 }) +
      blossom(-14, 190, 13, accent) +
      blossom(8, 178, 9, rose) +
      brush('-30 206 -10 200 18 172', 2.6, moss.dark) +
      line('M10 184L34 150', cinnabar.mid, 1.4) +
      leftHand('fist', -44, 202, 10, skin) +
      hand('pinch', 36, 152, 0, skin),
  }),
  /** Red thread, wound for the loom. */
  thread: carried(
    (accent) =>
      [-20, 20]
        .map((x, i) =>
          group(
            `translate(${x} -20) rotate(${i ? 12 : -12})`,
            rod('M0 -26V22', 6),
            piece('M-13 -16H13Q18 0 13 14H-13Q-18 0 -13 -16Z', i ? accent : cinnabar, 0, 1.8),
            [-10, -4, 2, 8]
              .map((y) => line(`M-14 ${y}Q0 ${y + 4} 14 ${y}`, i ? accent.deep : cinnabar.deep, 1, { opacity: 0.6 }))
              .join(''),
          ),
        )
        .join('') + brush('-8 -20 0 -2 10 -18', 3, cinnabar.mid),
  ),
  /** A white cat that belongs to nobody else. */
  cat: carried(
    (accent) =>
      piece('M-38 -2C-44 -30 -16 -40 8 -36C38 -38 50 -16 44 2C30 14 -26 14 -38 -2Z', silver, 70, 2) +
      brush('38 0 62 -6 60 -34 48 -42', 11, silver.light, 1, 0.8, 0.4) +
      piece(
        'M-36 -34C-42 -54 -34 -70 -36 -82L-22 -73Q-12 -76 -4 -72L10 -82C10 -68 16 -52 8 -34C-2 -22 -28 -22 -36 -34Z',
        { ...silver, mid: '#eceef0' },
        70,
        2,
      ) +
      path('M-32 -74L-31 -66L-25 -70ZM6 -74L5 -66L-1 -70Z', rose.mid) +
      brush('-28 -50 -24 -54 -19 -50', 2.4, ink.deep) +
      brush('-8 -50 -3 -54 1 -50', 2.4, ink.deep) +
      path('M-16 -43H-11L-13.5 -40Z', rose.dark) +
      line('M-34 -42l-10 -2M-34 -38l-9 2M7 -42l10 -2M7 -38l9 2', silver.dark, 1) +
      line('M-30 -28Q-14 -20 2 -28', accent.mid, 4.6) +
      dot(-14, -22, 4, gold.mid, giltEdge),
  ),
  /** A swallow of paper and bamboo. */
  kite: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      line('M-28 200Q60 160 140 24', paper.dark, 1.8) +
      group(
        'translate(146 10) rotate(24)',
        piece(
          'M0 -18C-30 -34 -66 -24 -78 2C-50 -4 -24 4 -8 14L-26 62L0 40L26 62L8 14C24 4 50 -4 78 2C66 -24 30 -34 0 -18Z',
          accent,
          80,
          2,
        ),
        both(
          brush('14 -10 40 -16 66 -6', 5, ink.dark, 0.8, 0.5, 0.1) +
            dot(7, -6, 3.6, '#fffaf0', { stroke: ink.dark, 'stroke-width': 1.4 }),
        ),
        line('M0 -18V40', sandal.deep, 2),
        golden('M-5 4L0 14L5 4Z'),
      ) +
      piece('M-42 190H-12V216H-42Z', sandal, 0, 1.8) +
      line('M-40 196H-14M-40 203H-14M-40 210H-14', paper.light, 3) +
      leftHand('fist', -26, 214, 10, skin) +
      hand('pinch', 42, 154, 20, skin),
  }),
  sparkler: raised(
    () =>
      rod('M0 14V-42', 4) +
      dot(
        0,
        -54,
        40,
        radial([
          [0, '#fff6c8', 0.9],
          [0.4, '#ffc94a', 0.45],
          [1, '#ffc94a', 0],
        ]),
      ) +
      Array.from({ length: 14 }, (_, i) => {
        // Long and short rays alternate. This closes neatly only because the number of rays is
        // even: ray 13 is long and stands next to ray 0, which is short. An odd number would put
        // two short rays side by side.
        const reach = i % 2 ? 30 : 20;
        // The ray is drawn straight up and then turned; as the translation is written first, it
        // turns about (0, -54), the middle of the glow. Fourteen steps of 25.7 degrees make 359.8,
        // nearly a full turn, so the count and the step must change together. The spark sits 4
        // beyond the ray's end, at 24 or 34 from the middle, still inside the glow's radius of 40.
        // Rays 0, 3, 6, 9 and 12 are red, the others gold.
        return group(
          `translate(0 -54) rotate(${i * 25.7})`,
          line(`M0 -6V${-reach}`, i % 3 ? gold.mid : cinnabar.light, 2.2),
          dot(0, -reach - 4, 2, '#fffaf0'),
        );
      }).join('') +
      dot(0, -54, 6, '#fffdf0'),
    'pinch',
    14,
  ),
  /** A child's windmill. */
  pinwheel: () => ({
    front: group(
      'translate(42 150)',
      rod('M0 60L0 -40', 5),
      [0, 90, 180, 270]
        .map((turn, i) =>
          group(`translate(0 -42) rotate(${turn + 12})`, piece('M0 0L-6 -34L26 -22Z', i % 2 ? cinnabar : gold, 60, 1.4)),
        )
        .join(''),
      dot(0, -42, 4.4, gold.light, giltEdge),
    ),
  }),
  /** Presents piled up to the chin. */
  gifts: carried(
    (accent) =>
      [
        [-36, 0, 72, 32, cinnabar],
        [-28, -32, 58, 28, accent],
        [-20, -60, 44, 26, jade],
        [-13, -86, 28, 22, gold],
      ]
        .map(([x, y, w, h, ramp]) => {
          // The rows mix numbers with a ramp, so an element's type is a union and has to be
          // narrowed by a cast. The second number is the foot of the box, and the top is found by
          // taking off the height: 0 - 32 = -32, which is the foot of the next box. The tops are
          // then -60, -86 and -108, and the bow starts at -108. A new height therefore shifts the
          // boxes above and the bow.
          const [left, top, wide, high] = [x as number, (y as number) - (h as number), w as number, h as number];
          // The ribbon comes after its box, or the box would hide it. It runs down the middle,
          // which isn't the same x for each box: 0, 1, 2 and 1 from the bottom up. The bow is
          // centred on x = 1 to meet the top ribbon.
          return (
            piece(`M${left} ${top}H${left + wide}V${top + high}H${left}Z`, ramp as Ramp, 60, 2) +
            line(`M${left + wide / 2} ${top}V${top + high}`, gold.light, 4.4)
          );
        })
        .join('') + piece('M1 -108C-16 -122 -16 -104 1 -106C18 -104 18 -122 1 -108Z', cinnabar, 90, 1.5),
    38,
  ),
  /** One large box, tied up or open. */
  present: carried(() => group('translate(-64 -114)', gift()), 44),
  openPresent: carried(() => group('translate(-64 -114)', openedGift()), 44),
} satisfies Record<string, HeldMaker>;
