/*
 * Builds the SVG markup of one 640 x 640 picture: an open pit with an overfull treasure chest in
 * it. The helpers return strings, and strings joined later are painted over earlier ones, so the
 * order of a + chain is the order of depth. treasurePit sets the chest into the hollow and then
 * lays the near bank over its foot. Scatter comes from Chance objects seeded with fixed words; a
 * draw moves the sequence on, so adding, removing or reordering draws changes what follows.
 */
import { smooth, stroke } from '../../kit/brush.ts';
import { Chance } from '../../kit/chance.ts';
import { dragon } from '../../kit/figure/emblems.ts';
import { points } from '../../kit/figure/line.ts';
import { oneIngot } from '../../kit/items/goods.ts';
import { rankSeal } from '../../kit/items/goodsHonours.ts';
import { coral } from '../../kit/items/goodsWealth.ts';
import { ball, gilding, gleam, rim } from '../../kit/items/paint.ts';
import { lighten, mix, ramps } from '../../kit/palette.ts';
import { gilt, watermark } from '../../kit/surfaces.ts';
import {
  blur,
  clip,
  dot,
  group,
  line,
  linear,
  linearAt,
  n,
  oval,
  path,
  polygon,
  radial,
  radialAt,
  type Point,
} from '../../kit/svg.ts';

const { cinnabar, gold, ink, sandal, silver } = ramps;
/** Earth of the waste land, as it lies in the sun and as it comes out of the pit. */
const [dry, fresh] = ['#b99560', '#8a6540'];

/** The old court's treasury: a lacquered chest with its lid thrown back, too full to shut. */
const hoard = () => {
  const chance = new Chance('hoard');
  // The transform works from right to left: the middle (64, 64) of a 128-unit item goes to the
  // origin, is scaled, turned and then placed at x, y. A size of 150 scales by 150 / 128, about
  // 1.17.
  const small = (thing: string, x: number, y: number, size: number, turn = 0) =>
    group(`translate(${x} ${y}) rotate(${turn}) scale(${size / 128}) translate(-64 -64)`, thing);
  // Lid and lining both end at y 414, a little below the chest's rim at 408, so that the body and
  // the gold band painted later hide the joint.
  const lid = 'M122 414L148 268Q154 226 196 222Q320 204 444 222Q486 226 492 268L518 414Z';
  const lining = 'M146 414L168 280Q172 250 204 247Q320 232 436 247Q468 250 472 280L494 414Z';
  const body = 'M108 408H532L518 584Q516 598 502 598H138Q124 598 122 584Z';
  // A hoop moves sideways by lean over the 190 units from 408 to 598, following the tapering wall,
  // and its nails move in proportion: with lean 10, the nail at y 508 shifts by 10 * 100 / 190,
  // about 5.3. The right hoop takes -10 to mirror the left.
  const hoop = (x: number, lean: number) =>
    path(`M${x - 13} 408H${x + 13}L${x + 13 + lean} 598H${x - 13 + lean}Z`, ...gilding(0, 2.4)) +
    [440, 474, 508, 542, 576].map((y) => dot(x + (lean * (y - 408)) / 190, y, 3.6, gold.light, rim(gold, 1.4))).join('');
  // The factor 1 - x * x heaps the coins into a dome: one in the middle may rise up to 74 units,
  // one at x 0.5 up to 55.5, one at either end not at all.
  const coins = Array.from({ length: 46 }, () => {
    const x = chance.between(-1, 1);
    return oval(320 + x * 168, 404 - (1 - x * x) * chance.between(0, 74), 15, 8, ...gilding(60, 1.8));
  });
  // Half a sine wave lets the string sag 52 units at pearl 8 and brings pearls 0 and 16 back to y
  // 404.
  const pearls = Array.from({ length: 17 }, (_, i) =>
    ball(206 + i * 8.4, 404 + Math.sin((i / 16) * Math.PI) * 52, 6.4, ramps.paper, 1.4),
  );
  // The body comes after the heap and hides its lower part, which makes the treasure seem to stand
  // inside. The pearls come after the gold band, since they hang over it.
  return (
    path(lid, linear([cinnabar.mid, cinnabar.dark], 70), rim(cinnabar, 3)) +
    line(lid, gold.deep, 11) +
    line(lid, gilt(80), 6.4) +
    path(lining, linear([cinnabar.deep, ink.deep]), rim(gold, 2)) +
    watermark(lining, gold.mid, 0.35) +
    path(
      lining,
      radial(
        [
          [0, gold.light, 0.7],
          [0.6, gold.mid, 0.2],
          [1, gold.mid, 0],
        ],
        0.5,
        0.95,
        0.7,
      ),
    ) +
    small(coral(), 208, 322, 150, -10) +
    small(rankSeal(5), 436, 330, 112, 10) +
    path('M136 412Q200 322 320 318Q440 322 504 412Z', linear([gold.mid, gold.dark]), rim(gold, 2)) +
    coins.join('') +
    small(oneIngot('gold'), 322, 300, 118, -4) +
    small(oneIngot('gold'), 256, 346, 112, -12) +
    small(oneIngot('gold'), 388, 350, 116, 10) +
    small(oneIngot('silver'), 324, 372, 108, 2) +
    small(oneIngot('gold'), 188, 388, 92, -8) +
    small(oneIngot('gold'), 452, 390, 92, 8) +
    path(body, linear([cinnabar.light, cinnabar.mid, cinnabar.dark, cinnabar.deep], 70), rim(cinnabar, 3)) +
    watermark('M128 430H512L502 588H138Z', gold.mid, 0.3) +
    hoop(172, 10) +
    hoop(468, -10) +
    path('M100 402H540V428H100Z', ...gilding(80, 2.6)) +
    path('M122 574H518L516 598H124Z', ...gilding(80, 2.6)) +
    pearls.join('') +
    dot(320, 506, 54, ...gilding(60, 3)) +
    dot(320, 506, 45, linear([cinnabar.mid, cinnabar.deep], 60), rim(gold, 2)) +
    dragon(320, 508, 0.78) +
    gleam('138 446 140 500 148 556', 7, 0.4)
  );
};

/** A lump of earth. */
const clod = (x: number, y: number, size: number, seed: string) => {
  const chance = new Chance(seed);
  const d = polygon(
    Array.from({ length: 7 }, (_, i) => {
      const turn = (i / 7) * Math.PI * 2;
      // The height range is smaller than the width range, so a lump lies flat: size 10 gives radii
      // of 8 to 11.5 across and 5.5 to 8 upwards.
      return [
        x + Math.cos(turn) * size * chance.between(0.8, 1.15),
        y + Math.sin(turn) * size * chance.between(0.55, 0.8),
      ] as const;
    }),
  );
  return (
    oval(x + size * 0.2, y + size * 0.6, size * 1.1, size * 0.34, '#1d0f0b', { opacity: 0.28 }) +
    path(d, linear([lighten(dry, 0.12), fresh, mix(fresh, sandal.deep, 0.4)], 60), {
      stroke: mix(fresh, sandal.deep, 0.75),
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    })
  );
};

/** Loose earth on the near side, which covers the chest's foot and runs out into the ground. */
const nearEdge = () => {
  const foot = 662;
  const crest =
    '-6 568 30 558 70 570 108 548 146 532 184 550 214 566 270 574 330 565 384 573 430 556 468 534 510 526 548 534 590 530 622 550 646 568';
  const edge = smooth(points(crest), 5);
  const chance = new Chance('near edge');
  // Roughening comes after smoothing, which would otherwise even it out. Only y is moved, so the
  // points keep their order from left to right.
  const ragged = edge.map(([x, y]) => [x, y + chance.between(-3, 3)] as const);
  const [first, last] = [ragged[0]!, ragged.at(-1)!];
  const top = Math.min(...ragged.map(([, y]) => y));
  const trail = ragged.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');
  // The lower lumps use this too: their drop shrinks with the square of the distance from the
  // middle and is zero at the right end, where the heap tapers off.
  const middle = (first[0] + last[0]) / 2;
  // From the right end the lower edge swings down to the foot at the middle. S mirrors the control
  // point at middle + 120, so the curve passes the middle without a kink before it runs back to
  // the first point.
  const heap = `M${trail}C${n(last[0] - 20)} ${foot - 14} ${n(middle + 120)} ${foot} ${n(middle)} ${foot}S${n(first[0] + 20)} ${foot - 14} ${n(first[0])} ${n(first[1])}Z`;
  return (
    path(
      heap,
      linearAt(
        [0, top],
        [0, foot],
        [
          [0, mix(dry, fresh, 0.4)],
          [0.74, mix(dry, fresh, 0.75)],
          [0.86, mix(dry, fresh, 0.5), 0.6],
          [1, dry, 0],
        ],
      ),
    ) +
    // What has slid down lies in folds.
    Array.from({ length: 16 }, () => {
      const [x, y] = ragged[Math.floor(chance.between(3, ragged.length - 3))]!;
      const [long, fall] = [chance.between(16, 44), chance.between(14, 54)];
      return stroke(
        [
          [x - long, y + fall + 5],
          [x, y + fall - 3],
          [x + long, y + fall + 4],
        ],
        chance.between(4, 8),
        chance.next() < 0.5 ? lighten(dry, 0.2) : sandal.mid,
        { opacity: 0.32 },
      );
    }).join('') +
    line(`M${trail}`, mix(fresh, sandal.deep, 0.75), 2.6) +
    ragged
      .filter(() => chance.next() < 0.3)
      .map(([x, y]) =>
        clod(x, y + chance.between(24, 76) * (1 - ((x - middle) / (last[0] - middle)) ** 2), chance.between(2, 6), `low ${x}`),
      )
      .join('') +
    ragged
      .filter(() => chance.next() < 0.5)
      .map(([x, y]) => clod(x, y + chance.between(0, 16), 3 + 14 * chance.next() ** 1.9, `crest ${x}`))
      .join('')
  );
};

/** A spade that somebody has left standing in the heap. */
const spade = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    line('M0 -30V-176M-15 -178H15', sandal.deep, 13) + line('M0 -30V-176M-15 -178H15', sandal.light, 7),
    path('M-22 -46H22V2Q12 26 0 34Q-12 26 -22 2Z', linear([silver.light, silver.mid, silver.dark], 30), rim(silver, 2.6)),
    line('M0 -38V14', silver.dark, 3),
  );

/** A layer of the ground, cut open along the pit's far side. */
const seam = (drop: number, seed: string): Point[] => {
  const chance = new Chance(seed);
  return Array.from({ length: 15 }, (_, i): Point => {
    const turn = Math.PI * (1 - i / 14);
    // The sine stays at or above zero because turn runs from pi to 0; a negative base would make
    // the power 0.7 NaN. With drop 40 the seam lies at 610 at its ends and 460 in the middle,
    // before the jitter of 5.
    return [320 + Math.cos(turn) * 350, 570 + drop - Math.sin(turn) ** 0.7 * 150 + chance.between(-5, 5)];
  });
};
const strata = [
  [40, dry, 13, 0.42],
  [86, ink.deep, 34, 0.4],
] as const;
const embedded = [
  [44, 534, 13],
  [112, 500, 9],
  [88, 548, 8],
  [548, 498, 12],
  [606, 530, 10],
  [572, 552, 7],
] as const;

/** Dug up at last: 640 x 640, the pit's near edge at the lower one. */
export const treasurePit = (): string => {
  const rimLine =
    'M-6 566C-2 516 30 476 84 450C120 426 170 432 214 414Q320 394 430 414C474 430 524 426 560 450C612 476 640 516 646 566';
  const hollow = `${rimLine}Q580 616 320 616Q60 616 -6 566Z`;
  // The clip keeps seams, stones and the golden light inside the hollow. The chest shrinks to 0.88
  // about (320, 590), near its base, so it stays on the pit floor; the near bank then covers that
  // foot, and three loose ingots go last to lie on the earth.
  return (
    // No wider: the picture's edge would cut it off.
    blur(12, oval(320, 546, 316, 126, mix(fresh, sandal.mid, 0.2), { opacity: 0.4 })) +
    line(rimLine, mix(dry, fresh, 0.5), 20) +
    path(hollow, linear([mix(fresh, sandal.deep, 0.35), mix(fresh, sandal.deep, 0.8), mix(sandal.deep, ink.deep, 0.7)])) +
    clip(
      path(hollow, '#000'),
      // The topsoil, then a layer of pale clay, then stones that nobody has moved before.
      line(rimLine, '#1d0f0b', 22, { opacity: 0.35 }),
      ...strata.map(([drop, colour, width, opacity], i) => stroke(seam(drop, `seam ${i}`), width, colour, { opacity }, 0.5, 0.5)),
      ...embedded.map(([x, y, r]) =>
        oval(x, y, r, r * 0.72, linear([silver.mid, silver.dark, silver.deep], 60), rim(sandal, 2.2)),
      ),
      dot(
        320,
        500,
        320,
        radialAt([320, 500], 310, [
          [0, '#ffd98a', 0.34],
          [0.7, '#ffb45a', 0.1],
          [1, '#ffb45a', 0],
        ]),
      ),
      stroke(points('60 466 72 494 62 516 76 544'), 7, sandal.light, {}, 0.8, 0.05),
      stroke(points('96 446 102 474 120 488 114 512'), 6, sandal.light, {}, 0.8, 0.05),
      stroke(points('578 462 566 490 578 512 562 536'), 7, sandal.light, {}, 0.8, 0.05),
    ) +
    line(rimLine, mix(fresh, sandal.deep, 0.75), 3) +
    group('translate(320 590) scale(0.88) translate(-320 -590)', hoard()) +
    spade(586, 560, 14) +
    nearEdge() +
    (
      [
        [82, 596, 0.46, -14],
        [236, 610, 0.5, 8],
        [420, 614, 0.46, -6],
      ] as const
    )
      .map(([x, y, size, turn]) =>
        group(`translate(${x} ${y}) rotate(${turn}) scale(${size}) translate(-64 -64)`, oneIngot('gold')),
      )
      .join('')
  );
};
