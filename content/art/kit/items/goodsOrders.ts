/*
 * Builds pictures of letters, flags, tokens and papers as strings of SVG markup. Each function
 * joins its shapes with + or passes them to group, and since SVG paints in document order, a later
 * piece covers an earlier one, so the order of the pieces is the stacking order. Most shapes are
 * laid out upright around the point 64 64 and then tilted as a group; pieces added outside the
 * group keep their own angle. Functions that take a tone look up its ramp by name, while
 * phoenixFlag and steppeCharm wrap markup that was drawn elsewhere. The palette ramps are shared
 * and only read.
 */
import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters, seal } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { notched } from '../surfaces.ts';
import { box, clip, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { cord, ball, bloom, gilding, gleam, golden, madeOf, rim, solid, strew, tassel } from './paint.ts';

/** Orders, letters and documents. */
const { gold, cinnabar, jade, paper, sandal, moss, rose, indigo, ink, silver, plum } = ramps;

/** Letter of challenge, pinned with a knife. */
export const challenge = () =>
  group(
    'rotate(-8 64 64)',
    path('M22 30H104V108H22Z', linear([paper.light, paper.mid, paper.dark], 60), rim(sandal)),
    path('M22 30L30 24H110L104 30ZM104 30L110 24V102L104 108Z', linear([paper.mid, paper.deep]), rim(sandal, 2)),
    line('M30 38H96V100H30Z', cinnabar.mid, 2),
    letters('战', 62, 71, 56, { face: 'brush', fill: cinnabar.dark }),
  ) +
  group(
    'translate(88 46) rotate(40)',
    path('M-5 0L0 22L5 0Z', '#1d0f0b', { opacity: 0.35, transform: 'translate(5 4)' }),
    solid('M-6 -8H6L2 20L0 24L-2 20Z', silver, 0, 2),
    golden('M-14 -14H14L10 -6H-10Z', 20, 2),
    box(-4.5, -34, 9, 21, 3, ...madeOf(indigo, 0, 2)),
    dot(0, -37, 6, ...gilding(90, 2)),
  );

/** Envoy's staff with three tufts of hair. */
export const envoyStaff = () => {
  // The shaft starts at its foot, 40 126, climbs to 46 28 and bends over in one curve that ends at
  // 92 22. The cord and the highlight use the same string, so they stay aligned. The gold cap, the
  // hanging line and the three tufts are all centred on x 92, under that end; if the crook's end
  // moves, they must move with it.
  const crook = 'M40 126L46 28C46 2 84 -2 92 22';
  // Three bars, each 12 wide, cross the shaft at y 102, 76 and 50. Their centres at x 41, 43 and
  // 44 follow its lean to the right: at y 76 the shaft is at about 43. The string is stroked
  // twice, wide and dark and then narrow and light, which leaves a dark edge around each bar.
  const nodes = 'M35 102H47M37 76H49M38 50H51';
  return (
    cord(crook, moss.deep, 11, moss.mid, 6.4) +
    line(crook, moss.light, 2, { transform: 'translate(-1.4 0)' }) +
    line(nodes, moss.deep, 4.6) +
    line(nodes, moss.light, 1.6) +
    golden('M86 18Q92 12 98 18L97 27H87Z') +
    line('M92 26V104', sandal.deep, 3) +
    // Yak hair, bound in three tufts one below the other.
    [30, 58, 86]
      .map(
        (y, i) =>
          solid(
            `M92 ${y}C${78 - i} ${y + 4} ${72 - i} ${y + 18} ${74 - i} ${y + 30}L80 ${y + 25}L84 ${y + 33}L92 ${y + 27}L100 ${y + 33}L104 ${y + 25}L${110 + i} ${y + 30}C${112 + i} ${y + 18} ${106 + i} ${y + 4} 92 ${y}Z`,
            i === 1 ? paper : cinnabar,
            70,
            2.2,
          ) +
          line(
            `M86 ${y + 10}L82 ${y + 24}M92 ${y + 9}V${y + 25}M98 ${y + 10}L102 ${y + 24}`,
            i === 1 ? paper.deep : cinnabar.deep,
            1.4,
          ) +
          box(85, y - 3, 14, 7, 3, ...gilding(90, 1.8)),
      )
      .join('')
  );
};

/** Command flag on a pole. */
export const flag = (word: string, tone: RampName, trim: Ramp = gold) => {
  // The tone colours the cloth and the edge of the word. The trim reaches only the inset line, and
  // it is passed as a ramp, not as a name. The group's transform works from right to left: turn by
  // 6 degrees, shrink to 0.9, then shift by 8 14. That is why the finial can be drawn above zero:
  // its tip at 30 -10 ends up near y 2.
  const ramp = ramps[tone];
  return group(
    'translate(8 14) scale(0.9) rotate(6 64 64)',
    solid('M34 18C58 8 76 26 114 20L96 50L116 82C80 84 60 68 34 82Z', ramp, 30),
    line('M40 24C60 15 78 31 105 26L90 50L106 76C80 78 60 64 40 75', trim.mid, 3),
    letters(word, 64, 49, 40, { face: 'heavy', fill: linear(['#fffbe6', gold.light]), edge: ramp.deep, edgeWidth: 1.8 }),
    gleam('44 34 54 26 68 28', 4, 0.5),
    box(26, 10, 8, 114, 3, ...madeOf(sandal, 0)),
    solid('M30 -10L38 6L30 14L22 6Z', silver, 20, 2),
    tassel(22, 12, 0.6),
  );
};

/** Folded memorial to the throne. */
export const memorial = (word: string, tone: RampName = 'gold') => {
  // The ramp colours only the cover; the folds behind it are always paper. Four folds, each 13
  // wide, start at x 58, 71, 84 and 97. Odd and even folds swap the heights 20 and 26 at the top,
  // and 104 and 110 at the bottom, so that neighbours meet: the first runs from 20 down to 26, and
  // the second starts at 26 and climbs back to 20. The cover comes later and hides the first 4
  // units of the folds.
  const ramp = ramps[tone];
  return group(
    'rotate(-10 64 64)',
    [0, 1, 2, 3]
      .map(
        (i) =>
          path(
            `M${58 + i * 13} ${i % 2 ? 26 : 20}L${71 + i * 13} ${i % 2 ? 20 : 26}V${i % 2 ? 104 : 110}L${58 + i * 13} ${i % 2 ? 110 : 104}Z`,
            i % 2 ? paper.dark : paper.light,
            rim(sandal, 2),
          ) + line(`M${64.5 + i * 13} 38V90`, sandal.light, 2, { 'stroke-dasharray': '5 4' }),
      )
      .join(''),
    path('M14 18H62V110H14Z', ...madeOf(ramp, 60)),
    line('M19 23H57V105H19Z', ramp.deep, 1.4, { opacity: 0.6 }),
    box(26, 30, 24, 50, 2, paper.light, rim(sandal, 1.8)),
    letters(word, 38, 34, 21, { face: 'heavy', vertical: true, fill: '#3a2015' }),
    seal('奏', 38, 93, 8),
  );
};

/**
 * Works from back to front: frame, tray, rods with their beads, crossbar, corner rivets. The bar
 * covers y 52 to 58 and has to follow the rods, or they would run across it. The beads keep clear
 * of it: the upper one is centred on 41 and ends near 46, while the highest lower bead is centred
 * on 70 and begins near 65.
 */
export const abacus = () =>
  group(
    'rotate(-9 64 64)',
    path(notched(10, 24, 108, 82, 6), ...madeOf(sandal, 50)),
    box(20, 34, 88, 62, 2, linear([paper.mid, paper.dark]), rim(sandal, 2)),
    [30, 47, 64, 81, 98]
      .map((x, i) => {
        // Height of the first lower bead on this rod; the second hangs 9 below it, slightly less
        // than a bead's full height of 9.6, so the two touch. The table needs one entry for each x
        // in the list of rods. The assertion hides a shortfall from the type checker, and a sixth
        // rod without a sixth entry would put undefined and NaN into the markup. The largest
        // entry, 81, puts the last bead at 90, still inside the tray that ends at 96.
        const low = [70, 76, 70, 81, 76][i]!;
        return (
          line(`M${x} 36V94`, sandal.dark, 2.6) +
          [41, low, low + 9].map((y, bead) => oval(x, y, 7.6, 4.8, ...madeOf(bead ? cinnabar : gold, 90, 1.6))).join('')
        );
      })
      .join(''),
    box(20, 52, 88, 6, 1, ...madeOf(sandal, 90, 1.8)),
    strew('14 28, 114 28, 14 102, 114 102', (x, y) => dot(x, y, 4, ...gilding(90, 1.4))),
  );

/** Round plaque of an alliance; the great one wears flames. */
export const plaque = (word: string, tone: RampName, great = false) => {
  // The ramp colours the enamel, the edge of the word and, on the small plaque, the tassel; the
  // great one takes a cinnabar tassel whatever its tone. The twelve flames are one shape turned in
  // steps of 30 degrees about 64 60, the centre of the disc. Their roots lie at about y 16, which
  // is the disc's upper edge (60 - 44), and the disc is painted afterwards to cover the joins. If
  // the disc moves or changes size, the flame path and its pivot must follow.
  const ramp = ramps[tone];
  return (
    (great
      ? Array.from({ length: 12 }, (_, i) =>
          group(`rotate(${i * 30} 64 60)`, golden('M56 16C52 6 60 4 60 -6C70 0 74 8 71 18Z', 60, 2)),
        ).join('')
      : golden('M46 26C40 8 52 2 64 6C76 2 88 8 82 26Z')) +
    dot(64, 60, 44, ...gilding(60)) +
    dot(64, 60, 35, radial([ramp.light, ramp.mid, ramp.dark], 0.4, 0.3, 0.8), { stroke: gold.deep, 'stroke-width': 2 }) +
    letters(word, 64, 60, 44, {
      face: 'heavy',
      fill: linear(['#fffbe6', gold.light, gold.mid]),
      edge: ramp.deep,
      edgeWidth: 2.2,
    }) +
    gleam('36 60 38 44 52 34', 5, 0.6) +
    tassel(64, 98, 0.8, great ? cinnabar : ramp)
  );
};

/**
 * Two cards fan out from one pivot: the paper one turns 14 degrees and goes down first, the red
 * one turns 7 degrees the other way and covers most of it. The gold line is the red card's outline
 * drawn in by 6 on each side, so 22 12 70 106 becomes 28 18 58 94. The disc and the word sit at x
 * 57, the middle of the red card (22 + 70 / 2). The type admits just the two characters listed,
 * with the first as default.
 */
export const invitation = (to: '宴' | '喜' = '宴') =>
  group('rotate(14 64 64)', path(notched(38, 10, 66, 104, 7), linear([paper.light, paper.dark]), rim(sandal))) +
  group(
    'rotate(-7 64 64)',
    path(notched(22, 12, 70, 106, 7), ...madeOf(cinnabar, 60)),
    line(notched(28, 18, 58, 94, 6), gold.mid, 2.2),
    dot(57, 54, 23, ...gilding(60, 2)),
    letters(to, 57, 54, 32, { face: 'heavy', fill: cinnabar.dark }),
    line('M40 90C46 82 54 84 54 90C58 82 68 84 68 91H44M40 100H74', gold.mid, 2.4),
  );

/**
 * The portrait depends on its order: the pale face first, then hair and beard over its outline,
 * then brows, mouth and eyes, and the red stroke on the cheek last. Painted any earlier, the
 * features would vanish under the dark shapes. The sheet has a hand-placed, uneven outline, while
 * the frame inside it is a true rectangle. The red ball is added outside the group, so its
 * position is given in final coordinates and does not follow the 5 degree tilt.
 */
export const warrant = () =>
  group(
    'rotate(5 64 64)',
    path(
      'M26 14L60 12L102 15L100 60L103 112L82 109L70 114L26 111L28 70Z',
      linear([paper.light, paper.mid, paper.dark], 60),
      rim(sandal),
    ),
    line('M34 22H94V102H34Z', sandal.mid, 1.8),
    letters('缉拿', 64, 33, 19, { face: 'heavy', fill: cinnabar.dark, spacing: 4 }),
    path('M50 62C48 46 80 46 78 62C78 78 72 84 64 84C56 84 50 78 50 62Z', paper.light, rim(ink, 2)),
    path('M48 62C44 42 56 40 64 42C74 38 84 44 80 62C76 54 72 54 64 55C56 54 52 55 48 62Z', ink.dark),
    path('M51 70C54 92 60 97 64 97C68 97 74 92 77 70C72 78 68 75 64 75C60 75 56 78 51 70Z', ink.dark),
    line('M54 60L61 63M74 60L67 63M61 81H67', ink.deep, 2.4),
    dot(58, 66, 1.8, ink.deep) + dot(70, 66, 1.8, ink.deep),
    line('M72 68L78 58', cinnabar.dark, 2.2),
  ) + ball(66, 14, 6, cinnabar);

/**
 * The cord loop starts and ends at 64 20, just below the slab's upper edge, which peaks at about y
 * 19. Because the slab is painted after the loop, it hides those ends, and the dark dot at 64 24
 * then reads as the hole they pass through. The tassel belongs to the same group, so it tilts with
 * the tablet. Both outlines use the same kind of curve, the inner one set in by about 7 at the
 * sides.
 */
export const jadeTablet = (word: string) =>
  group(
    'rotate(-8 64 64)',
    line('M64 20C52 8 54 -4 64 0C74 -4 76 8 64 20', cinnabar.mid, 4),
    path('M38 34C38 14 90 14 90 34V100Q64 112 38 100Z', linear(['#f4fff2', jade.mid, jade.dark], 55), rim(jade)),
    line('M45 38C45 23 83 23 83 38V95Q64 103 45 95Z', jade.dark, 2.2),
    dot(64, 24, 4, jade.deep),
    letters(word, 64, 62, 38, { face: 'heavy', fill: gold.light, edge: jade.deep, edgeWidth: 2.2 }),
    gleam('44 62 43 40 54 28', 4.6),
    tassel(64, 100, 0.7),
  );

/** Proclamation on imperial yellow silk. */
export const proclamation = (word: string) =>
  line('M30 20L64 6L98 20', cinnabar.mid, 3.4) +
  path('M28 22H100V104H28Z', linear([lighten(gold.light, 0.1), '#f0c45c', gold.mid], 50), rim(gold)) +
  box(36, 32, 56, 64, 2, paper.light, rim(gold, 1.8)) +
  letters(word, 64, 55, 40, { face: 'brush', fill: cinnabar.dark }) +
  line('M44 80H84M44 88H72', sandal.light, 2.6, { 'stroke-dasharray': '5 4' }) +
  [17, 102]
    .map(
      (y) =>
        box(20, y, 88, 10, 4, ...madeOf(sandal)) +
        box(13, y - 1, 9, 12, 3, ...gilding(90, 1.8)) +
        box(106, y - 1, 9, 12, 3, ...gilding(90, 1.8)),
    )
    .join('') +
  seal('敕', 84, 84, 8);

/** Letter of a lady who carries a sword. */
export const ladyLetter = () =>
  group(
    'rotate(-50 64 64)',
    path('M61 2H67V78H61Z', ...madeOf(silver, 0, 2)),
    golden('M50 78H78L74 86H54Z', 20, 2),
    box(60, 86, 8, 24, 3, ...madeOf(plum, 0, 2)),
    dot(64, 113, 5, ...gilding(90, 1.8)),
  ) +
  group(
    'rotate(10 64 64)',
    path(notched(26, 28, 76, 72, 7), linear(['#fff6f4', rose.light, rose.mid], 60), rim(rose)),
    line(notched(32, 34, 64, 60, 6), plum.mid, 1.8),
    letters('帼', 64, 64, 40, { face: 'heavy', fill: plum.dark }),
    bloom(92, 38, 13, rose),
    bloom(36, 92, 9, rose),
  );

/**
 * The red stroke from 37 32 to 55 78 has its middle at x 46, the same x as the vertical text, so
 * it crosses out that column; the brushed character beside it is the new one. The writing brush is
 * drawn upright in its own coordinates, with zero near the ferrule and the hair tip at 0 30, then
 * turned 28 degrees and moved to 84 70. Its tip therefore lands near 70 96, on the card, and the
 * group must come second to lie on top.
 */
export const renameCard = () =>
  group(
    'rotate(-6 64 64)',
    path(notched(24, 12, 72, 104, 8), linear(['#f4fff2', jade.light, jade.mid], 60), rim(jade)),
    line(notched(30, 18, 60, 92, 7), jade.dark, 2),
    letters('某某', 46, 34, 20, { face: 'heavy', vertical: true, fill: jade.dark }),
    line('M37 32L55 78', cinnabar.mid, 4),
    letters('名', 72, 52, 32, { face: 'brush', fill: cinnabar.dark }),
  ) +
  group(
    'translate(84 70) rotate(28)',
    path('M-5 6C-6 18 -2 24 0 30C2 24 6 18 5 6Z', linear([paper.mid, ink.dark, ink.deep]), rim(ink, 1.8)),
    box(-5, -2, 10, 10, 2, ...gilding(0, 1.8)),
    box(-4, -52, 8, 51, 3, ...madeOf(sandal, 0, 2)),
  );

/** A card that brings a guest to the door. */
export const visitingCard = (word: string, tone: RampName) => {
  // The ramp fills the front panel and inks the word. The word stands on a paper disc, so it
  // contrasts with a pale ground whatever the tone. The gold border is no stroke but a full gilded
  // card showing around a panel set in by 7: 24 8 74 112 against 31 15 60 98. Disc and word share
  // x 61, the middle of that card. The tassel is added outside both groups and takes neither tilt.
  const ramp = ramps[tone];
  return (
    group('rotate(15 64 64)', path(notched(34, 8, 64, 108, 7), linear([paper.light, paper.dark]), rim(sandal))) +
    group(
      'rotate(-6 64 64)',
      path(notched(24, 8, 74, 112, 9), ...gilding(60)),
      path(notched(31, 15, 60, 98, 7), linear([ramp.light, ramp.mid, ramp.dark], 60), { stroke: gold.deep, 'stroke-width': 2 }),
      dot(61, 52, 23, paper.light, { stroke: gold.mid, 'stroke-width': 3 }),
      letters(word, 61, 52, 34, { face: 'brush', fill: ramp.deep }),
      bloom(46, 94, 11, rose),
      bloom(66, 98, 8, rose),
      gleam('38 84 37 56 40 26', 3.6, 0.5),
    ) +
    tassel(92, 92, 0.8)
  );
};

/** A letter that must burn after reading. */
export const secretLetter = () =>
  group(
    'rotate(-10 64 64)',
    solid('M12 34H116V100H12Z', ink, 60),
    path('M12 34L64 76L116 34Z', linear([ink.mid, ink.dark]), rim(ink)),
    line('M17 39H111V95H17Z', gold.mid, 1.8, { opacity: 0.7 }),
    path(
      'M64 54C74 50 82 58 81 68C86 78 76 88 66 86C56 90 46 82 48 72C42 62 54 52 64 54Z',
      radial([cinnabar.light, cinnabar.mid, cinnabar.dark], 0.36, 0.3, 0.85),
      rim(cinnabar),
    ),
    letters('密', 65, 70, 22, { face: 'heavy', fill: '#fff3cf' }),
  ) +
  path(
    'M102 44C112 34 104 24 112 10C126 24 128 40 116 50C110 54 102 52 102 44Z',
    linear([gold.light, gold.mid, cinnabar.light]),
    rim(cinnabar, 2),
  ) +
  path('M110 46C114 40 112 34 115 28C121 36 121 44 116 48Z', '#fffbe6');

/**
 * Drawn at full size with the root of the quill at 18 116, a point that phoenixFlag depends on.
 * There the transform, read from right to left, moves this root to zero, shrinks the feather to
 * 0.42, turns it and carries it to 32 44. Both feathers thus grow from exactly 32 44, whatever
 * their angle; at -8 degrees the tip, 96 22, lands near 59 0. If the quill's start changes, that
 * inner translate must change too. The vane is painted over the quill, and the fine gold line then
 * brings the shaft and barbs back on top.
 */
const phoenixFeather = () =>
  stroke(points('18 116 50 74 96 22'), 5, gold.dark, {}, 0.6, 0.4) +
  path('M36 96C24 70 56 22 108 8C120 50 84 92 48 96Z', linear([cinnabar.light, plum.mid, indigo.mid], 30), rim(plum)) +
  path(
    'M74 62C62 50 78 24 102 18C104 42 90 62 74 62Z',
    radial([gold.light, jade.mid, indigo.dark], 0.6, 0.35, 0.7),
    rim(gold, 2),
  ) +
  line('M40 92L102 16M52 78L46 62M64 64L58 46M60 86L78 84M72 72L92 68', gold.light, 2, { opacity: 0.8 });

/** Command flag of a lady general, crowned with phoenix feathers. */
export const phoenixFlag = (flag: string) =>
  [-34, -8].map((turn) => group(`translate(32 44) rotate(${turn}) scale(0.42) translate(-18 -116)`, phoenixFeather())).join('') +
  group('translate(8 26) scale(0.82)', flag);

/** Gold charm of the steppe. */
export const steppeCharm = (emblemOf: string) =>
  line('M64 16C54 4 56 -6 64 -4C72 -6 74 4 64 16', cinnabar.mid, 4) +
  golden('M64 8L108 28V78C108 98 88 112 64 122C40 112 20 98 20 78V28Z') +
  clip(
    path('M64 17L99 33V77C99 92 82 104 64 112C46 104 29 92 29 77V33Z', '#000'),
    box(0, 0, 128, 128, 0, radial([cinnabar.mid, cinnabar.dark, cinnabar.deep])),
    group('translate(22 20) scale(0.66)', emblemOf),
  ) +
  line('M64 17L99 33V77C99 92 82 104 64 112C46 104 29 92 29 77V33Z', gold.deep, 2);

/** Bamboo slips that list names. */
export const slips = (word: string) =>
  group(
    'rotate(-8 64 64)',
    [0, 1, 2, 3, 4, 5]
      .map((i) =>
        box(
          16 + i * 16,
          18 + (i % 2) * 2,
          15,
          92,
          3,
          linear([lighten(moss.light, 0.35), mix(moss.light, gold.mid, 0.4), moss.mid], 10),
          rim(moss, 2),
        ),
      )
      .join(''),
    line('M14 36H114M14 92H114', cinnabar.dark, 4.4),
    line('M14 36H114M14 92H114', cinnabar.light, 1.6),
    dot(64, 64, 22, cinnabar.mid, rim(cinnabar, 2.2)),
    letters(word, 64, 64, 30, { face: 'heavy', fill: '#fff3cf' }),
  );

/** Half of a fish that commands troops. */
export const fishTally = () =>
  group(
    'rotate(-22 64 64)',
    line('M64 12C56 2 60 -6 64 -4C70 -6 72 2 64 12', cinnabar.mid, 4),
    path(
      'M64 8C92 20 98 58 80 88L98 116C84 118 74 114 64 106C54 114 44 118 30 116L48 88C30 58 36 20 64 8Z',
      linear([jade.light, mix(jade.mid, gold.mid, 0.45), jade.dark], 55),
      rim(jade),
    ),
    [38, 52, 66, 80]
      .map((y) =>
        line(`M${46 + (y - 38) * 0.1} ${y}Q55 ${y + 9} 64 ${y}Q73 ${y + 9} ${82 - (y - 38) * 0.1} ${y}`, jade.deep, 2.2, {
          opacity: 0.7,
        }),
      )
      .join(''),
    dot(64, 24, 5, gold.light, rim(gold, 2)),
    letters('兵', 64, 61, 34, { face: 'heavy', fill: gold.light, edge: jade.deep, edgeWidth: 2.6 }),
    gleam('46 66 42 44 54 22', 4.6, 0.8),
  ) + tassel(92, 96, 0.7);

/**
 * The rosette is built over the tilted card but outside its group, so it stays upright. Ten gilded
 * dots stand 16 from its centre, 92 86, in steps of 36 degrees. Neighbours are about 10 apart and
 * each is 14 across, so they overlap into a closed, scalloped ring. The red disc of radius 14 then
 * covers their inner halves, leaving about 9 units of gold. The ribbon tails come before the dots
 * so that their upper ends are hidden.
 */
export const certificate = () =>
  group(
    'rotate(5 64 64)',
    path(notched(12, 20, 104, 76, 8), ...madeOf(cinnabar)),
    path(notched(19, 27, 90, 62, 6), linear([paper.light, paper.mid], 60), { stroke: gold.dark, 'stroke-width': 2.4 }),
    letters('嘉奖', 64, 54, 30, { face: 'brush', fill: cinnabar.dark, spacing: 4 }),
    line('M36 74H76', sandal.light, 2.6, { 'stroke-dasharray': '6 4' }),
  ) +
  path('M82 92L76 122L88 114L98 124L100 94Z', ...madeOf(cinnabar, 90, 2)) +
  Array.from({ length: 10 }, (_, i) => group(`rotate(${i * 36} 92 86)`, dot(92, 70, 7, ...gilding(90, 1.8)))).join('') +
  dot(92, 86, 14, radial([cinnabar.light, cinnabar.mid, cinnabar.dark], 0.35, 0.3, 0.8), {
    stroke: gold.deep,
    'stroke-width': 2,
  }) +
  letters('功', 92, 86, 17, { face: 'heavy', fill: '#fff3cf' });

/**
 * Posts, roof and board are stacked in that order, so the posts show mainly as legs below the
 * board's lower edge at y 100. The paper alone is turned, by -3 degrees about 64 62, which leaves
 * its left corner near y 30 and its right one near 26. The two pins are placed by hand in final
 * coordinates, at y 31 and 29, to follow that slope; if the angle changes, they need new
 * positions.
 */
export const notice = () =>
  box(14, 6, 9, 120, 2, ...madeOf(sandal, 0)) +
  box(105, 6, 9, 120, 2, ...madeOf(sandal, 0)) +
  path('M6 22L20 8H108L122 22Z', ...madeOf(ink)) +
  path('M16 22H112V100H16Z', linear([sandal.light, sandal.mid], 50), rim(sandal)) +
  group(
    'rotate(-3 64 62)',
    path('M28 28H100L98 62L102 96H74L64 92L28 95Z', linear([paper.light, paper.mid], 50), rim(sandal, 2)),
    letters('征兵', 64, 48, 28, { face: 'heavy', fill: cinnabar.dark, spacing: 2 }),
    line('M38 70H90M38 80H74', sandal.light, 3, { 'stroke-dasharray': '6 4' }),
  ) +
  ball(32, 31, 4, cinnabar, 1.4) +
  ball(96, 29, 4, cinnabar, 1.4);
