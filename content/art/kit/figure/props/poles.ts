/*
 * Builds the makers for long things held upright and for loads that need both shoulders. Drawings
 * given to tall must have their foot at y = 612, because tall shrinks them to 0.91 about that
 * point: the foot stays on the ground, while a top at -150 comes out near -81. The yoke is laid
 * out in body coordinates instead, and the drumsticks take the result of paired and add a drum
 * behind the body. The entry called rod doesn't hide the imported rod function, since a key of an
 * object makes no variable.
 */
import { ramps } from '../../palette.ts';
import { dot, group, line, linear, path } from '../../svg.ts';
import { blossom } from '../hair/jewels.ts';
import { hand } from '../hands.ts';
import { brush, giltEdge, piece } from '../line.ts';
import { paired, rod, tall, type HeldMaker } from './held.ts';

/**
 * Shared ramps, to be copied before a step is changed, as the broom does with gold to get a paler
 * light. The gauge sets cinnabar bands on paper: 16 of them, 24 long and 48 apart from -150, so
 * the last covers 570 to 594. Butt caps keep the bands from growing into the gaps.
 */
const { gold, cinnabar, sandal, paper, ink, moss, silver } = ramps;
/**
 * Outline for the pennant's metal head, passed to path as its attributes. The const assertion
 * makes the fields read-only and keeps their literal types.
 */
const steel = { stroke: silver.deep, 'stroke-width': 1.8, 'stroke-linejoin': 'round' } as const;

/** Everything as long as its bearer, and what two shoulders carry. */
export const poles = {
  /** A pole marked in feet, for rivers and walls. */
  gauge: tall(
    () =>
      line('M0 -150V612', ink.deep, 11) +
      line('M0 -150V612', paper.light, 7.4) +
      Array.from({ length: 16 }, (_, i) => line(`M0 ${-150 + i * 48}v24`, cinnabar.mid, 7.4, { 'stroke-linecap': 'butt' })).join(
        '',
      ),
  ),
  /** The staff of the yamen's runners, half red and half black. */
  cudgel: tall(
    () =>
      line('M0 -130V608', ink.deep, 17) +
      line('M0 -130V250', ink.mid, 12) +
      line('M0 250V608', cinnabar.mid, 12) +
      line('M-3 -126V604', paper.light, 2.2, { opacity: 0.35 }) +
      line('M-8 -110H8M-8 588H8', gold.mid, 5),
  ),
  broom: tall(
    () =>
      rod('M0 -80V440', 8) +
      piece('M-9 430H9L44 602Q0 618 -44 602Z', { ...gold, light: paper.mid }, 90, 2) +
      [-28, -14, 0, 14, 28].map((x) => line(`M${x * 0.3} 440L${x} 604`, gold.deep, 1.5, { opacity: 0.7 })).join('') +
      line('M-15 462H15M-19 480H19', cinnabar.mid, 3.4) +
      dot(0, -82, 6, gold.mid, giltEdge),
  ),
  oar: tall(
    () =>
      rod('M0 -160V470', 9) +
      piece('M-8 440H8L26 520Q24 600 0 612Q-24 600 -26 520Z', sandal, 60, 2.2) +
      line('M0 460V600', sandal.deep, 1.8),
  ),
  bamboo: tall(
    () =>
      line('M0 -180V612', moss.deep, 12) +
      line('M0 -180V612', moss.mid, 8) +
      line('M-2 -180V612', moss.light, 2.4) +
      [-120, -30, 70, 170, 300, 400, 500].map((y) => line(`M-6 ${y}H6`, moss.deep, 3)).join('') +
      piece('M4 -120C20 -140 40 -138 52 -130C38 -116 20 -112 4 -120Z', moss, 60, 1.4),
  ),
  rod: tall(
    () =>
      brush('0 612 -2 200 8 -40 40 -190', 9, sandal.deep, 1, 0.8, 0.3) +
      brush('0 610 -2 200 8 -40 39 -188', 5, sandal.light, 1, 0.8, 0.3) +
      line('M40 -190Q96 -60 88 90', paper.dark, 1.5) +
      path('M88 90q-7 9 0 14q6 -3 4 -9', 'none', { stroke: silver.dark, 'stroke-width': 2.4 }),
  ),
  /** Two baskets on a yoke: a whole shop on one shoulder. */
  yoke: ({ accent, skin }) => {
    // Draws one hanging basket about x. The order matters: the goods cover the ropes, and the
    // basket then covers the rope ends at y = 330 and the underside of the goods, which makes them
    // seem to lie inside. Only ropes and basket follow x; the goods arrive as finished markup and
    // must already be in body coordinates, as the fruit are with -168 + dx.
    const load = (x: number, goods: string) =>
      line(`M${x} 128L${x - 32} 330M${x} 128L${x + 32} 330`, sandal.deep, 2.4) +
      goods +
      piece(`M${x - 40} 326H${x + 40}L${x + 32} 396Q${x} 408 ${x - 32} 396Z`, sandal, 80, 2.2) +
      line(`M${x - 38} 346Q${x} 354 ${x + 38} 346M${x - 35} 368Q${x} 376 ${x + 35} 368`, paper.dark, 2.6);
    // The hand grips the yoke where the raised gesture wouldn't bring it, so reach tells the arm
    // where to go. The fist is drawn separately at (52, 112), close to that point, and the two
    // must be moved together. The yoke is painted after both loads to cover the rope tops, and the
    // fist after the yoke. The left arm isn't named and stays free.
    return {
      right: 'raise',
      reach: { right: [56, 118] },
      front:
        load(
          -168,
          [-20, 0, 20]
            .map((dx, i) =>
              dot(-168 + dx, 316 - (i % 2) * 8, 15, i % 2 ? cinnabar.light : gold.mid, {
                stroke: cinnabar.deep,
                'stroke-width': 1.6,
              }),
            )
            .join(''),
        ) +
        load(
          168,
          blossom(150, 312, 17, accent) +
            blossom(180, 308, 18, ramps.rose, 6) +
            line('M168 310V270', moss.dark, 4) +
            piece('M168 276L196 268L196 290L168 296Z', accent, 60, 1.6),
        ) +
        brush('-176 134 -80 106 80 106 176 134', 13, sandal.deep, 1, 0.7, 0.7) +
        brush('-174 133 -80 106 80 106 174 133', 8, sandal.light, 1, 0.7, 0.7) +
        hand('fist', 52, 112, 80, skin),
    };
  },
  /** Two sticks, and the drum on her back. */
  drumsticks: ({ accent, skin }) => ({
    ...paired(
      (ramp) => rod('M0 30V-64', 9) + dot(0, -68, 11, ramp.mid, { stroke: ramp.deep, 'stroke-width': 2 }),
      20,
    )({ accent, skin }),
    back: group(
      'translate(0 120)',
      dot(0, 0, 128, cinnabar.dark, { stroke: cinnabar.deep, 'stroke-width': 3 }),
      dot(0, 0, 110, linear([paper.light, paper.mid, paper.dark], 60), { stroke: gold.deep, 'stroke-width': 5 }),
      Array.from({ length: 24 }, (_, i) => group(`rotate(${i * 15})`, dot(0, -119, 4.6, gold.light, giltEdge))).join(''),
    ),
  }),
  /** The escort's pennant: whoever reads it lets the cart pass. */
  pennant: tall(
    (accent) =>
      rod('M0 -150V612', 9) +
      path('M-7 -146C-11 -180 -8 -208 0 -230C8 -208 11 -180 7 -146Z', linear(['#ffffff', silver.dark], 0), steel) +
      piece('M4 -130L96 -96L4 -50Z', accent, 60, 2.2) +
      line('M10 -120L80 -95L10 -61', gold.light, 2.4) +
      dot(30, -92, 13, paper.light, { stroke: gold.dark, 'stroke-width': 2 }) +
      line('M24 -98H36M30 -98V-84M24 -91H36', cinnabar.mid, 2.6),
  ),
} satisfies Record<string, HeldMaker>;
