/*
 * Builds honour icons as strings of SVG markup: a medal chosen by grade, three items chosen by
 * noble rank, and one fixed parasol. Pieces are joined with + from back to front, so a later piece
 * covers an earlier one and reordering them changes the picture. Grades and ranks count from 1 and
 * are turned into array or string positions by subtracting 1. The seal, crown and patent take
 * their colour from the same lookup and their character from the same string, so one rank matches
 * across the three. No state is kept between calls.
 */
import { letters, seal } from '../lettering.ts';
import { lighten, qualities, ramps, type Ramp } from '../palette.ts';
import { box, dot, group, line, linear, path, polygon, radial } from '../svg.ts';
import { ball, cord, gilding, gleam, golden, madeOf, rim, solid, strew, tassel } from './paint.ts';

/** Medals, and the insignia of the six ranks of nobility. */
const { gold, cinnabar, jade, paper, sandal, ink, silver, plum } = ramps;

/** Medals for beaten bandits, from the seventh grade up to the first. */
const medalMetals: readonly Ramp[] = [gold, gold, cinnabar, plum, jade, silver, sandal];

/**
 * Grade must be a whole number from 1 to 7, because it picks both the metal and the numeral by
 * position. A lower number is the higher honour: it gets more points on the star, and grades 1 to
 * 3 have their numeral in cinnabar instead of the medal's own deep tone.
 */
export const medal = (grade: number) => {
  const ramp = medalMetals[grade - 1]!;
  const points = 16 - grade;
  // The outline alternates tip and notch, so it needs two vertices per point: grade 1 has 15
  // points and 30 vertices, grade 7 has 9 points and 18 vertices.
  const disc = polygon(
    Array.from({ length: points * 2 }, (_, i) => {
      // Subtracting a quarter turn puts vertex 0 straight up. For grade 1 that is radius 43, at
      // (64, 35); odd vertices drop to 33. Grades 5 to 7 use 39 for the tips, which makes a
      // flatter star.
      const [a, r] = [(i * Math.PI) / points - Math.PI / 2, i % 2 ? 33 : grade < 5 ? 43 : 39];
      return [64 + Math.cos(a) * r, 78 + Math.sin(a) * r] as const;
    }),
  );
  // The eight rays of grade 1 must come before the disc. Their tips lie 52 from the centre (64,
  // 78) and the star reaches only 43, so the disc hides most of each ray and leaves the point
  // showing.
  return (
    cord('M64 42V28C44 22 52 5 64 6C76 5 84 22 64 28', cinnabar.deep, 8, cinnabar.light, 4) +
    tassel(30, 30, 0.9) +
    tassel(98, 30, 0.9) +
    cord('M30 32Q40 20 64 29Q88 20 98 32', cinnabar.deep, 6.4, cinnabar.mid, 3) +
    ball(64, 28, 6.5, jade) +
    (grade === 1
      ? Array.from({ length: 8 }, (_, i) =>
          group(`rotate(${i * 45 + 22} 64 78)`, path('M58 42L64 26L70 42Z', ...madeOf(cinnabar, 90, 2))),
        ).join('')
      : '') +
    path(disc, linear([lighten(ramp.light, 0.3), ramp.mid, ramp.dark, ramp.light], 60), rim(ramp)) +
    dot(64, 78, 27, radial([ramp.light, ramp.mid, ramp.dark], 0.4, 0.3, 0.85), rim(ramp, 2)) +
    dot(64, 78, 23, 'none', { stroke: lighten(ramp.light, 0.5), 'stroke-width': 1.4 }) +
    letters('一二三四五六七'[grade - 1]!, 64, 78, 33, {
      face: 'heavy',
      fill: grade < 4 ? cinnabar.deep : ramp.deep,
      edge: lighten(ramp.light, 0.4),
      edgeWidth: 1.8,
    }) +
    gleam('40 80 42 64 54 55', 4.6, 0.85)
  );
};

/** Insignia of the six ranks of nobility: seal, crown and patent. */
export const ranks = '男子伯侯公王';

/**
 * Rank 1 takes the first quality's ramp, rank 2 the second, and so on, so reordering the qualities
 * recolours the seal, crown and patent together.
 */
const rankRamp = (rank: number) => ramps[qualities[rank - 1]!];

export const rankSeal = (rank: number) => {
  const ramp = rankRamp(rank);
  // One knob for each rank, in rank order. They are functions so that only the chosen one builds
  // its markup.
  const knobs: readonly (() => string)[] = [
    () => solid('M40 56V46H50V36H58V28H70V36H78V46H88V56Z', ramp) + line('M50 46H78M58 36H70', ramp.deep, 2),
    () =>
      solid('M36 56C36 30 50 22 64 22C78 22 92 30 92 56Z', ramp) +
      line('M50 54L56 36H72L78 54M56 36L50 28M72 36L78 28', ramp.deep, 2.2) +
      ball(98, 44, 9, ramp),
    () =>
      solid('M34 56C30 36 44 26 58 30C60 14 84 10 88 26C98 26 98 40 88 42C96 48 94 56 92 56Z', ramp) +
      line('M76 20C66 24 66 34 76 34C84 34 82 26 78 27', ramp.deep, 2.4) +
      dot(86, 31, 2, ramp.deep),
    () =>
      solid('M30 56C26 40 38 30 50 34C46 16 66 8 76 14C90 12 98 24 92 34C100 40 98 56 94 56Z', ramp) +
      line('M56 34C58 26 54 20 60 16M66 36C70 28 66 22 72 16M80 40H90', ramp.deep, 2.4) +
      dot(82, 26, 2.4, ramp.deep),
    () =>
      solid('M28 56C20 34 40 24 48 36C46 20 52 8 62 14L68 0L74 14C88 12 100 22 92 34C104 38 102 56 98 56Z', ramp) +
      line('M36 50C34 42 42 40 44 48M54 50C52 42 62 40 62 50M78 36H90', ramp.deep, 2.4) +
      dot(82, 25, 2.6, gold.light, rim(gold, 1.2)),
    () =>
      solid('M26 56C14 38 34 20 46 32C40 14 54 4 62 14L58 -2L70 10L80 -4L82 12C98 10 106 26 94 34C108 38 106 54 100 56Z', ramp) +
      line('M34 50C30 40 42 36 46 46M54 50C50 38 64 36 66 48M74 34C82 40 92 38 96 32M50 26Q58 30 66 26', gold.light, 2.8) +
      dot(82, 22, 3, gold.light, rim(gold, 1.2)),
  ];
  // The knob goes first because its foot ends at y = 56 while the sloping top of the block starts
  // at 54; the overlap hides the joint. Gold bands appear from rank 4 up.
  return (
    knobs[rank - 1]!() +
    path('M22 68L32 54H96L106 68Z', linear([lighten(ramp.light, 0.4), ramp.mid]), rim(ramp)) +
    solid('M22 68H106V104L100 114H28L22 104Z', ramp, 40) +
    (rank > 3 ? line('M27 73H101M27 106H101', gold.light, 3) : '') +
    box(44, 74, 40, 34, 3, linear([cinnabar.light, cinnabar.mid]), rim(cinnabar, 2)) +
    letters(ranks[rank - 1]!, 64, 91, 28, { face: 'heavy', fill: '#fff3cf' }) +
    gleam('29 100 28 86 30 76', 4, 0.7)
  );
};

export const rankCrown = (rank: number) => {
  const ramp = rankRamp(rank);
  // One beam per rank, spread evenly around x = 64. Rank 2 has a step of 22 and gives 53 and 75;
  // rank 6 has a step of about 7.3 and runs from about 45.7 to 82.3. A single beam has offset 0
  // and stands at 64.
  const beams = Array.from({ length: rank }, (_, i) => 64 + (i - (rank - 1) / 2) * (44 / Math.max(rank, 2)));
  const king = rank === 6;
  // Beams lean inward as they rise, ending at 0.6 of their distance from the middle: x = 53
  // finishes at 57.4. Each is drawn twice, wide dark then narrow light, to get an edge. Rank 6
  // swaps the gold knob for a flat board with six strings of four beads, leaving a gap between x =
  // 48 and 80 so the middle of the cap stays visible.
  return (
    cord('M14 74H114', gold.dark, 7, gold.light, 3) +
    ball(12, 74, 6, jade) +
    ball(116, 74, 6, jade) +
    path('M30 96C24 60 34 32 64 28C94 32 104 60 98 96Q64 106 30 96Z', linear([ink.mid, ink.dark, ink.deep], 60), rim(ink)) +
    beams
      .map(
        (x) =>
          line(`M${x} 92C${x} 60 ${64 + (x - 64) * 0.8} 40 ${64 + (x - 64) * 0.6} 31`, gold.dark, 6) +
          line(`M${x} 92C${x} 60 ${64 + (x - 64) * 0.8} 40 ${64 + (x - 64) * 0.6} 31`, gold.light, 2.6),
      )
      .join('') +
    path('M26 82Q64 94 102 82L100 104Q64 116 28 104Z', ...madeOf(ramp, 30)) +
    line('M29 87Q64 98 99 87M30 101Q64 112 98 101', gold.mid, 2.4) +
    dot(64, 99, 12, ...gilding(60, 2)) +
    letters(ranks[rank - 1]!, 64, 99, 16, { face: 'heavy', fill: cinnabar.dark }) +
    (king
      ? path('M10 18L118 18L110 32H18Z', linear([ink.light, ink.deep]), rim(ink)) +
        line('M13 20H115', gold.mid, 3) +
        [18, 33, 48, 80, 95, 110]
          .map((x) => [38, 46, 54, 62].map((y, i) => ball(x, y, 3.6, i % 2 ? cinnabar : jade, 1.2)).join(''))
          .join('')
      : golden('M54 32Q52 16 64 10Q76 16 74 32Z') + ball(64, 24, 5, ramp, 1.6))
  );
};

export const rankPatent = (rank: number) => {
  const ramp = rankRamp(rank);
  // Both leaves are one drawing mirrored about x = 64. The cover's gradient angle becomes 160,
  // which is 180 - 20, to offset the flip. The matrix adds 0.12 of x to y, so the character at
  // (40, 50) lands at y = 54.8 and follows the slope of the left leaf. Corner beads start at rank
  // 3 and the cinnabar tassel at rank 5. The tassel stays outside the rotated group so that it
  // hangs straight.
  return (
    group(
      'rotate(-5 64 64)',
      [-1, 1]
        .map((side) =>
          group(
            `translate(64 0) scale(${side} 1)`,
            path('M0 22L54 14V100L0 108Z', linear([ramp.light, ramp.mid, ramp.dark], side > 0 ? 20 : 160), rim(ramp)),
            path('M0 30L46 24V92L0 99Z', linear([paper.dark, paper.light], 0), { stroke: gold.dark, 'stroke-width': 2 }),
          ),
        )
        .join(''),
      group(
        'matrix(1 0.12 0 1 0 0)',
        letters(ranks[rank - 1]!, 40, 50, 34, { face: 'brush', fill: cinnabar.dark }),
        seal('册', 40, 77, 8),
      ),
      line('M76 38V82M86 36V80M96 35V66', ink.mid, 3, { 'stroke-dasharray': '6 4' }),
      line('M64 20V110', ramp.deep, 3),
      strew('12 16, 116 16, 12 98, 116 98', (x, y) => (rank > 2 ? ball(x, y, 5, gold, 1.6) : '')),
    ) + tassel(64, 96, 0.8, rank > 4 ? cinnabar : ramp)
  );
};

/** Parasol that the people give to a good official. */
export const parasol = () =>
  box(60.5, 20, 7, 106, 3, ...madeOf(sandal, 0)) +
  solid('M16 46C22 22 44 14 64 10C84 14 106 22 112 46Z', cinnabar, 60) +
  line('M40 44C42 30 52 18 64 12C76 18 86 30 88 44M64 12V44', cinnabar.deep, 2, { opacity: 0.6 }) +
  [16, 32, 48, 64, 80, 96]
    .map(
      (x, i) =>
        path(
          `M${x} 44H${x + 16}V${76 + (i % 2) * 6}L${x + 8} ${84 + (i % 2) * 6}L${x} ${76 + (i % 2) * 6}Z`,
          i % 2 ? linear([gold.light, gold.mid]) : linear([cinnabar.mid, cinnabar.dark]),
          rim(i % 2 ? gold : cinnabar, 2),
        ) + letters('万民清官德政'[i]!, x + 8, 60, 12.5, { face: 'heavy', fill: i % 2 ? cinnabar.dark : gold.light }),
    )
    .join('') +
  box(12, 40, 104, 8, 3, ...gilding(90, 2)) +
  golden('M56 12Q54 2 64 -2Q74 2 72 12Z');
