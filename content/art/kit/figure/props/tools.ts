/*
 * Draws the tools of trades as SVG strings and joins them to a pose. Things held in one way go
 * through carried, raised or lowered with a drawing around a local origin. Those that need a
 * different task for each hand, such as the gong or the shears, return both arm poses and place
 * tool and hands in figure coordinates. Repeated parts are mapped from lists of offsets and joined
 * with an empty string, because adding an unjoined array to a string would put commas into the
 * markup. Hands are painted last, over the handles they hold.
 */
import { ramps } from '../../palette.ts';
import { box, dot, group, line, linear, oval, path } from '../../svg.ts';
import { hand } from '../hands.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { carried, leftHand, lowered, raised, rod, type HeldMaker } from './held.ts';

/**
 * Thin metal and leather parts are drawn twice from these ramps, a wide dark stroke and then a
 * narrower light one on the same path. A key's shaft is 6 wide in ink.deep and 3 in silver.mid,
 * which leaves a dark rim of 1.5 on each side. In the chain both strokes of a link come before the
 * next link. Links are 18 high but only 15 apart, so each new one overlaps the last by 3 and its
 * dark rim keeps them apart to the eye.
 */
const { gold, cinnabar, sandal, jade, paper, ink, silver } = ramps;
/**
 * Outline attributes for the cleaver, the shears and the chisel, passed beside a separate fill. In
 * weapons.ts the same name means a gradient fill and the outline is called edge, so the two cannot
 * be swapped when a drawing is moved between the files. The round join keeps narrow corners, such
 * as the shear points, from growing long mitred spikes. The const assertion keeps 'round' as a
 * literal type instead of widening it to string.
 */
const steel = { stroke: silver.deep, 'stroke-width': 1.8, 'stroke-linejoin': 'round' } as const;
/**
 * The point given is the middle of the line between the two tips, not the centre of the shape. The
 * body reaches 24 to each side, sinks to y + 18 and humps up to y - 14. ingot(-22, -16) thus spans
 * about -46 to 2 and rests at y = 2, overlapping its neighbour at x = 22 by about 4. The heap in
 * coins is listed from the bottom row upwards so that higher ingots cover lower ones; another
 * order would break the pile. The stroke width follows the spread of giltEdge so that it overrides
 * any width there.
 */
const ingot = (x: number, y: number) =>
  path(
    `M${x - 24} ${y}Q${x - 26} ${y - 14} ${x - 14} ${y - 8}Q${x} ${y - 20} ${x + 14} ${y - 8}Q${x + 26} ${y - 14} ${x + 24} ${y}Q${x + 16} ${y + 18} ${x} ${y + 18}Q${x - 16} ${y + 18} ${x - 24} ${y}Z`,
    gilt(70),
    { ...giltEdge, 'stroke-width': 1.8 },
  );

/** The tools by which people live. */
export const tools = {
  coins: carried(() => ingot(-22, -16) + ingot(22, -16) + ingot(0, -32) + ingot(-12, -50) + ingot(14, -52), 30),
  /** A square measure, heaped with grain. */
  measure: carried(
    () =>
      path('M-30 -36Q0 -62 30 -36Z', linear([gold.light, gold.mid]), { stroke: gold.dark, 'stroke-width': 1.8 }) +
      [-16, -6, 4, 14].map((x, i) => oval(x, -42 - (i % 2) * 5, 2.6, 1.6, gold.dark)).join('') +
      piece('M-36 -37H36L28 2H-28Z', sandal, 70, 2.2) +
      line('M-34 -27H34M-30 -8H30', sandal.deep, 2) +
      line('M0 -37V2', sandal.deep, 1.4, { opacity: 0.5 }),
  ),
  cleaver: raised(
    () =>
      rod('M0 22V-12', 8) +
      path('M-7 -10H40L44 -72Q18 -80 -8 -76Z', linear(['#ffffff', silver.mid, silver.dark], 40), steel) +
      dot(34, -64, 3.6, silver.deep) +
      line('M-4 -14H38', '#ffffff', 2.4),
    'fist',
    -8,
  ),
  cudgel: raised(
    () =>
      piece('M-6 26L-5 -20L-14 -92Q0 -108 14 -92L5 -20L6 26Z', sandal, 0, 2.2) +
      [-84, -66, -48].map((y, i) => dot(i % 2 ? 5 : -4, y, 3.4, sandal.deep)).join('') +
      brush('-6 -30 -10 -60 -8 -90', 3, sandal.light, 0.7),
    'fist',
    16,
  ),
  /** Silver needles in their case. */
  needles: carried(() =>
    group(
      'translate(0 -18) rotate(-6)',
      box(-40, -16, 80, 34, 4, linear([paper.light, paper.mid]), { stroke: silver.deep, 'stroke-width': 2 }),
      line('M-36 2H36', cinnabar.mid, 3),
      [-30, -20, -10, 0, 10, 20, 30]
        .map((x) => line(`M${x} -26V12`, silver.deep, 2.6) + line(`M${x} -26V12`, '#ffffff', 1) + dot(x, -27, 2.2, gold.mid))
        .join(''),
    ),
  ),
  keys: raised(
    () =>
      dot(0, 20, 17, 'none', { stroke: gold.deep, 'stroke-width': 5 }) +
      dot(0, 20, 17, 'none', { stroke: gold.mid, 'stroke-width': 2.6 }) +
      [-26, -6, 16]
        .map((turn) =>
          group(
            `translate(0 35) rotate(${turn})`,
            line('M0 0V44', ink.deep, 6),
            line('M0 0V44', silver.mid, 3),
            line('M0 34H12M0 43H12', ink.deep, 5),
            line('M0 34H11M0 43H11', silver.mid, 2.4),
          ),
        )
        .join(''),
    'fist',
    0,
  ),
  /** A camel's bell: heard long before the caravan is seen. */
  bell: raised(
    (accent) =>
      line('M0 0V18', accent.mid, 5) +
      golden('M-6 16H6L20 56Q0 66 -20 56Z', 60) +
      line('M-17 48Q0 56 17 48', gold.deep, 2) +
      dot(0, 64, 5, gold.dark, giltEdge) +
      piece('M-3 68H3L6 92H-6Z', accent, 90, 1.2),
    'fist',
    0,
  ),
  plumb: raised(
    () => line('M0 0V52', ink.dark, 1.8) + piece('M-9 52H9L0 84Z', gold, 60, 1.8) + dot(0, 50, 5, gold.light, giltEdge),
    'pinch',
    0,
  ),
  /** A weaver's shuttle, trailing its thread. */
  shuttle: raised(
    (accent) =>
      group(
        'translate(-6 -16) rotate(-24)',
        piece('M-38 0Q0 -18 38 0Q0 18 -38 0Z', sandal, 60, 2),
        oval(0, 0, 16, 5, accent.mid, { stroke: accent.deep, 'stroke-width': 1.2 }),
      ) + brush('-4 -12 -30 20 -10 50 -40 84', 2.6, accent.mid, 1, 0.6, 0.6),
    'pinch',
    0,
  ),
  bridle: raised(
    (accent) =>
      line('M-2 4C-30 30 -26 80 0 86C24 80 28 34 6 6', accent.deep, 8) +
      line('M-2 4C-30 30 -26 80 0 86C24 80 28 34 6 6', accent.mid, 4.6) +
      line('M-20 52H22', accent.dark, 5) +
      [-20, 22].map((x) => dot(x, 52, 6, 'none', { stroke: gold.mid, 'stroke-width': 3.4 })).join(''),
    'fist',
    0,
  ),
  /** A needle that knows where south is. */
  compass: carried(
    () =>
      oval(0, -12, 38, 13, gold.dark, { stroke: gold.deep, 'stroke-width': 2 }) +
      oval(0, -17, 38, 13, linear([gold.light, gold.mid]), { stroke: gold.deep, 'stroke-width': 2 }) +
      oval(0, -17, 27, 8.6, paper.light, { stroke: gold.dark, 'stroke-width': 1.6 }) +
      path('M-20 -15L0 -20L20 -19L0 -14Z', cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1 }) +
      dot(0, -17, 2, ink.deep),
  ),
  // The cord runs down to y = 190, while the disc around (-46, 216) with radius 33 begins at y =
  // 183, so the cord's end is hidden and no gap shows. The beater turns about (38, 156), and the
  // right fist uses the same point and the same -30 degrees, which keeps the handle in the hand;
  // change both together. That turn carries the beater's head from (0, -40) to about (18, 121),
  // leaning towards the gong.
  gong: ({ skin }) => ({
    left: 'raise',
    right: 'raise',
    front:
      line('M-46 158V190', cinnabar.mid, 4) +
      dot(-46, 216, 33, gilt(60), { stroke: gold.deep, 'stroke-width': 2.4 }) +
      dot(-46, 216, 22, 'none', { stroke: gold.dark, 'stroke-width': 2 }) +
      dot(-46, 216, 8, gold.light, { stroke: gold.dark, 'stroke-width': 1.4 }) +
      group(
        'translate(38 156) rotate(-30)',
        rod('M0 16V-34', 6),
        dot(0, -40, 10, cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1.8 }),
      ) +
      leftHand('fist', -42, 156, 0, skin) +
      hand('fist', 38, 156, -30, skin),
  }),
  /** Shears and a bolt of silk. */
  shears: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(-26 196) rotate(-10)',
        piece('M-44 -13H40V13H-44Z', accent, 90, 2),
        oval(40, 0, 5, 13, accent.light, { stroke: accent.deep, 'stroke-width': 1.6 }),
        piece('M-30 10L-44 74L-12 80L4 12Z', accent, 80, 1.8),
      ) +
      group(
        'translate(36 152)',
        path('M-3 -6L-16 -64L-8 -66L3 -10ZM3 -6L16 -64L8 -66L-3 -10Z', linear(['#ffffff', silver.dark], 20), steel),
        both(oval(8, 6, 7, 10, 'none', { stroke: ink.dark, 'stroke-width': 4 })),
      ) +
      leftHand('fist', -34, 210, 0, skin) +
      hand('fist', 37, 158, 0, skin),
  }),
  /** A commander's small flag. */
  flag: raised(
    (accent) =>
      rod('M0 30V-116', 6) +
      golden('M-5 -114L0 -134L5 -114Z') +
      piece('M3 -110Q36 -122 76 -104L58 -82L78 -62Q38 -72 3 -58Z', accent, 60, 2) +
      line('M8 -102Q36 -112 62 -100', gold.light, 2.2) +
      dot(30, -84, 10, 'none', { stroke: gold.light, 'stroke-width': 2.6 }),
    'fist',
    8,
  ),
  /** An iron chain to lead prisoners away. */
  chain: lowered(() =>
    Array.from(
      { length: 9 },
      (_, i) =>
        oval(-4 + Math.sin(i * 0.9) * 9, 12 + i * 15, i % 2 ? 4 : 7, 9, 'none', { stroke: ink.deep, 'stroke-width': 5 }) +
        oval(-4 + Math.sin(i * 0.9) * 9, 12 + i * 15, i % 2 ? 4 : 7, 9, 'none', { stroke: silver.mid, 'stroke-width': 2.4 }),
    ).join(''),
  ),
  /** A printing block and the chisel with which it is cut. */
  block: ({ skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      group(
        'translate(-12 192) rotate(-6)',
        piece('M-44 -26H40V24H-44Z', sandal, 60, 2.4),
        [-32, -16, 0, 16, 30].map((x) => line(`M${x} -18V16`, paper.mid, 5, { 'stroke-dasharray': '6 4' })).join(''),
      ) +
      group(
        'translate(34 152) rotate(44)',
        rod('M0 -26V8', 7),
        path('M-4 8H4L3 30H-3Z', linear(['#ffffff', silver.dark], 0), steel),
      ) +
      leftHand('palm', -38, 212, 0, skin) +
      hand('pinch', 38, 150, 16, skin),
  }),
  /** A tapping stick for those who talk for a living, and their fan. */
  clapper: ({ accent, skin }) => ({
    left: 'fold',
    right: 'raise',
    front:
      piece('M-56 196H-16V212H-56Z', sandal, 60, 2) +
      line('M-62 188l-8 -7M-50 184l-3 -9', gold.mid, 3) +
      leftHand('fist', -34, 204, 80, skin) +
      group(
        'translate(37 166) rotate(12)',
        path('M0 0L-54 -46A72 72 0 0 1 54 -46Z', linear([paper.light, accent.light], 70), {
          stroke: paper.deep,
          'stroke-width': 1.8,
        }),
        [-44, -22, 0, 22, 44].map((turn) => group(`rotate(${turn})`, line('M0 0V-70', sandal.mid, 1.6))).join(''),
      ) +
      hand('pinch', 39, 162, 12, skin),
  }),
  almanacs: raised(
    (accent) =>
      [-22, 0, 22]
        .map(
          (x, i) =>
            line(`M0 2L${x} 22`, sandal.dark, 2) +
            piece(`M${x - 12} ${20 + i * 3}H${x + 12}V${60 + i * 3}H${x - 12}Z`, i % 2 ? accent : cinnabar, 60, 1.8) +
            box(x - 6, 26 + i * 3, 12, 16, 1, gold.light, { stroke: gold.dark, 'stroke-width': 1 }),
        )
        .join(''),
    'fist',
    0,
  ),
  jadeBowl: carried(
    () =>
      piece('M-30 -30H30Q28 -4 10 0H-10Q-28 -4 -30 -30Z', jade, 60, 2) +
      [-10, 2, 12].map((x) => oval(x, -32, 5, 3.4, paper.mid, { stroke: sandal.dark, 'stroke-width': 1 })).join(''),
  ),
} satisfies Record<string, HeldMaker>;
