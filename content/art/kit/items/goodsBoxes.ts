/*
 * Builds containers as SVG markup strings on a canvas about 128 units wide whose middle is (64,
 * 64). A part joined later is painted over the parts before it, so the order of the joins is also
 * the depth: contents come after a back wall or handle and before the front that hides their lower
 * half. Colours come from a tone's ramp, while the paint helpers supply fills and outlines. In the
 * closed chest the grade decides the extras: grade 1 shows grain, grades above 2 and 4 add studs
 * and gold scrolls, and grade 6 swaps the lock for a dragon medallion.
 */
import { dragon } from '../figure/emblems.ts';
import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { notched } from '../surfaces.ts';
import { box, dot, group, line, linear, path } from '../svg.ts';
import { ball, cord, gilding, gleam, golden, madeOf, rim, solid, strew } from './paint.ts';

/** What is opened: chests, caskets, baskets, parcels. */
const { gold, cinnabar, paper, sandal, moss, indigo, silver } = ramps;

/** An item drawn small, with its middle at (x, y). */
export const small = (icon: string, x: number, y: number, size: number, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${size}) translate(-64 -64)`, icon);

/** Open casket. Its content sticks out, so that it can be recognised without reading the name. */
export const casket = (tone: RampName, inside: string, word = '') => {
  // The lid and the dark interior come first, then the content, then the front wall from y = 72
  // down, so whatever is passed in seems to stand inside. One gold corner is drawn for the top
  // left and mirrored by the signs in the list: at (118, 72) with a factor of -1, its local x of
  // 16 lands at 102. Without a word, the round boss carries a drop shape instead of lettering.
  const ramp = ramps[tone];
  return (
    path('M16 62L24 12Q64 4 104 12L112 62Z', linear([ramp.mid, ramp.dark]), rim(ramp)) +
    path('M24 60L31 19Q64 12 97 19L104 60Z', linear([ramp.deep, mix(ramp.deep, ramp.dark, 0.6)]), {
      stroke: gold.mid,
      'stroke-width': 2.6,
    }) +
    path('M16 62H112L116 76H12Z', ramp.deep, rim(ramp, 2)) +
    inside +
    path('M10 72H118L112 118H16Z', ...madeOf(ramp, 50)) +
    line('M16 78H112L107 112H21Z', gold.mid, 2.2) +
    [
      [10, 72, 1, 1],
      [118, 72, -1, 1],
      [16, 118, 1, -1],
      [112, 118, -1, -1],
    ]
      .map(([x, y, sx, sy]) => group(`translate(${x} ${y}) scale(${sx} ${sy})`, golden('M-1 -1H16Q14 6 8 8Q7 13 0 15Z', 50, 1.8)))
      .join('') +
    dot(64, 94, 15, ...gilding(60)) +
    (word
      ? letters(word, 64, 94, 21, { face: 'heavy', fill: ramp.deep })
      : path('M64 85C72 92 72 98 64 104C56 98 56 92 64 85Z', ramp.dark))
  );
};

/**
 * The handle lies behind the content and the body in front of it; the bar across y = 62 to 72
 * comes last because it hides the seam at y = 66. Weave dashes are 6.4 long and 11.6 apart, and
 * the middle row is shifted by 5, so its first dash starts at 25 instead of 20 and falls roughly
 * under a gap.
 */
export const basketOf = (inside: string, tone: Ramp = sandal) =>
  cord('M22 66C26 -6 102 -6 106 66', tone.deep, 9, tone.light, 4.6) +
  inside +
  path(
    'M10 66H118C116 96 106 114 94 118H34C22 114 12 96 10 66Z',
    linear([lighten(tone.light, 0.15), tone.light, tone.mid], 50),
    rim(tone),
  ) +
  [78, 90, 102]
    .map((y, r) =>
      Array.from({ length: 8 }, (_, i) =>
        line(`M${20 + i * 11.6 + (r % 2) * 5} ${y}h6.4`, r % 2 ? tone.dark : lighten(tone.light, 0.35), 3.4),
      ).join(''),
    )
    .join('') +
  box(6, 62, 116, 10, 5, linear([lighten(tone.light, 0.3), tone.mid]), rim(tone));

/** Food box of three tiers. */
export const tiers = (tone: RampName, word: string) => {
  // Tiers are painted from the bottom up, 27 high but only 26 apart, so each upper one covers the
  // top edge of the one below: the middle tier ends at 89, over the lowest, which starts at 88.
  // The carrying frame goes first, since its posts at x = 22 and 106 have to vanish behind the
  // boxes.
  const ramp = ramps[tone];
  return (
    cord('M22 112V14Q22 6 30 6H98Q106 6 106 14V112', sandal.deep, 9, sandal.light, 4.4) +
    [88, 62, 36].map((y) => box(14, y, 100, 27, 5, ...madeOf(ramp, 40)) + line(`M19 ${y + 5}H109`, gold.mid, 2.2)).join('') +
    path('M18 36Q20 22 34 22H94Q108 22 110 36Z', ...madeOf(ramp)) +
    golden('M54 22Q54 12 64 12Q74 12 74 22Z') +
    dot(64, 76, 23, ...gilding(60)) +
    letters(word, 64, 76, 31, { face: 'heavy', fill: ramp.deep }) +
    gleam('22 110 21 80 24 46', 3.6, 0.5)
  );
};

/** Closed chests, from camphor wood to the dragon's own. */
export const chest = (body: Ramp, bands: Ramp, grade: number) =>
  path('M10 60C10 28 28 18 64 18C100 18 118 28 118 60Z', ...madeOf(body, 60)) +
  path('M12 58H116V110Q116 116 110 116H18Q12 116 12 110Z', ...madeOf(body, 50)) +
  (grade === 1 ? line('M20 76H46M84 76H110M18 94H48M82 94H108M28 40Q44 30 52 31M78 31Q96 34 102 42', body.dark, 2.2) : '') +
  [26, 90]
    .map(
      (x) =>
        path(
          `M${x} ${x < 64 ? 26 : 22}Q${x + 6} ${x < 64 ? 22 : 24} ${x + 12} ${x < 64 ? 22 : 26}V116H${x}Z`,
          ...madeOf(bands, 20, 2),
        ) + [40, 72, 88, 104].map((y) => dot(x + 6, y, 2.4, lighten(bands.light, 0.5), rim(bands, 1))).join(''),
    )
    .join('') +
  box(8, 54, 112, 10, 3, linear([lighten(bands.light, 0.3), bands.mid, bands.dark]), rim(bands, 2.2)) +
  (grade > 2 ? strew('18 84, 110 84', (x, y) => ball(x, y, 5, grade > 3 ? cinnabar : silver, 1.6)) : '') +
  (grade > 4
    ? line('M44 44C38 34 50 28 56 36C60 28 70 28 72 36C78 28 90 34 84 44', gold.light, 3) +
      line('M44 104C50 96 58 98 60 104M68 104C70 98 78 96 84 104', gold.light, 2.6)
    : '') +
  (grade === 6
    ? dot(64, 66, 25, ...madeOf(body)) + dot(64, 66, 22, 'none', { stroke: gold.mid, 'stroke-width': 3 }) + dragon(64, 66, 0.46)
    : path(
        'M50 48H78V72C78 80 70 84 64 86C58 84 50 80 50 72Z',
        linear([lighten(bands.light, 0.4), bands.mid, bands.dark], 50),
        rim(bands),
      ) +
      dot(64, 62, 4.6, bands.deep) +
      path('M62 62H66L68 76H60Z', bands.deep)) +
  gleam('18 50 22 36 38 27', 4.6, 0.7);

/** Parcel in a knotted cloth. */
export const parcel = (tone: RampName, word: string, trim: Ramp = gold) => {
  // The knot follows the two cloth ears because it must cover the place where they cross. The
  // label is 36 by 40 from (46, 66), which puts its middle at (64, 86), the same point the word is
  // set on; move one and the other has to follow.
  const ramp = ramps[tone];
  return (
    path('M14 78C10 54 34 46 64 46C94 46 118 54 114 78L110 108Q108 116 98 116H30Q20 116 18 108Z', ...madeOf(ramp, 55)) +
    path('M60 48C48 66 30 72 15 74M68 48C80 66 98 72 113 74', 'none', { stroke: ramp.deep, 'stroke-width': 2.4 }) +
    path('M62 44C40 44 18 30 14 10C34 4 58 18 66 40ZM66 44C88 44 110 30 114 10C94 4 70 18 62 40Z', ...madeOf(ramp, 70)) +
    path('M56 36C60 30 68 30 72 36C76 46 72 56 64 58C56 56 52 46 56 36Z', ...madeOf(ramp)) +
    line('M20 14Q42 20 56 36M108 14Q86 20 72 36', trim.mid, 2.6) +
    strew('30 98, 98 98, 28 82, 100 82', (x, y) => dot(x, y, 3, trim.light)) +
    path(notched(46, 66, 36, 40, 5), linear([paper.light, paper.mid]), rim(ramp, 2)) +
    letters(word, 64, 86, 28, { face: 'heavy', fill: cinnabar.dark }) +
    gleam('22 96 20 82 28 64', 4.6, 0.55)
  );
};

/** Round box of carved lacquer, with a lucky wish on its side. */
export const presentBox = (tone: RampName, words: string) => {
  // A gold box takes cinnabar trimming, since gold trim would disappear on it; other tones take
  // gold. The lid ends at y = 56 and the body starts at 58, and the cord sagging along y = 57
  // closes that gap, so it has to come after both.
  const ramp = ramps[tone];
  const lining = tone === 'gold' ? cinnabar : gold;
  return (
    golden('M34 106H94L100 120H28Z', 0) +
    solid('M9 58C9 96 28 112 64 112C100 112 119 96 119 58Z', ramp, 40) +
    solid('M9 56C12 30 36 22 64 22C92 22 116 30 119 56Q64 72 9 56Z', ramp, 70) +
    line('M28 50c-6 -10 6 -16 10 -8c4 -10 18 -4 12 5M100 50c6 -10 -6 -16 -10 -8c-4 -10 -18 -4 -12 5', lining.light, 2.6) +
    cord('M9 57Q64 73 119 57', lining.deep, 9, lining.mid, 5) +
    golden('M50 25Q64 16 78 25Q64 31 50 25Z') +
    ball(64, 14, 8, lining) +
    path(notched(34, 72, 60, 32, 6), linear([paper.light, paper.mid]), rim(lining, 2)) +
    letters(words, 64, 88, 24, { face: 'heavy', fill: cinnabar.dark }) +
    gleam('20 48 28 35 44 29', 4.6, 0.7)
  );
};

/**
 * Everything sits in one group, so the sheet, its drawings and the rolled ends tilt together by 8
 * degrees. The rolls come last to cover the raw left and right edges of the sheet. The cross is
 * the same path painted twice, 7 wide in dark and 2.6 wide in light, which leaves a dark border;
 * both copies must keep the same coordinates.
 */
export const treasureMap = () =>
  group(
    'rotate(-8 64 64)',
    path(
      'M16 30C40 22 60 36 84 28L112 24V96C88 106 66 92 42 100L16 106Z',
      linear([lighten(paper.mid, 0.2), paper.mid, paper.dark, sandal.light], 50),
      rim(sandal),
    ),
    path('M26 82L38 58L46 70L56 48L68 80Z', ...madeOf(moss, 90, 2)),
    line('M30 92C48 84 60 96 74 84C88 72 80 56 96 48', cinnabar.mid, 4.4, { 'stroke-dasharray': '8 6' }),
    line('M90 36L106 54M106 36L90 54', cinnabar.dark, 7),
    line('M90 36L106 54M106 36L90 54', cinnabar.light, 2.6),
    line('M76 96Q82 92 88 96T100 94', indigo.mid, 2.6),
    dot(32, 44, 10, 'none', { stroke: sandal.mid, 'stroke-width': 2 }),
    path('M32 34L35 44L32 54L29 44Z', cinnabar.mid),
    path('M6 26C6 18 18 18 18 28L18 106C18 114 6 114 6 106Z', linear([paper.light, paper.dark, sandal.light], 0), rim(sandal)),
    path(
      'M110 20C110 14 122 14 122 22L122 96C122 104 110 104 110 96Z',
      linear([paper.light, paper.dark, sandal.light], 0),
      rim(sandal),
    ),
  );
