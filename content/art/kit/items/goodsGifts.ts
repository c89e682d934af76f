/*
 * Draws gifts and wedding goods as SVG strings, layered in the order they are joined. One heart
 * outline serves both the large stone and the small hearts added to other pictures, and one duck
 * drawing serves both birds. The duck faces right; the hen is flipped by a negative horizontal
 * scale so that the pair look at each other, and the water is painted after them to cover their
 * undersides. Where a line needs a border, the same path is painted twice, wide and dark below,
 * narrow and light above.
 */
import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { box, clip, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, bloom, cord, gilding, gleam, golden, madeOf, rim, solid, strew, tassel } from './paint.ts';

/** Presents for ladies, and all that a wedding needs. */
const { gold, cinnabar, jade, sandal, rose, indigo, ink, silver, plum } = ramps;

/**
 * Outline on the 128 grid, starting in the notch and symmetrical around x = 64. It is used at full
 * size and scaled down, so a change here shows in several pictures.
 */
const heart = 'M64 40C52 14 12 18 14 52C16 82 48 98 64 114C80 98 112 82 114 52C116 18 76 14 64 40Z';

/**
 * The setting is the same heart enlarged by 1.14. The shift of -9 and -8.4 keeps (64, 60) in
 * place, as 60 × 1.14 - 8.4 = 60, so the gold shows on all sides; a new scale needs a new shift.
 */
export const heartStone = (tone: RampName) => {
  // The light and dark streaks run beyond the stone on purpose and are cut off at its outline by
  // the clip. The black fill there only marks the area to keep.
  const ramp = ramps[tone];
  return group(
    'rotate(-6 64 64)',
    path(heart, gilt(60), { ...rim(gold), transform: 'translate(-9 -8.4) scale(1.14)' }),
    path(heart, radial([lighten(ramp.light, 0.35), ramp.mid, ramp.dark], 0.34, 0.3, 0.85), rim(ramp, 2.2)),
    clip(
      path(heart, '#000'),
      stroke(points('10 66 40 54 70 70 118 52'), 9, lighten(ramp.light, 0.3), { opacity: 0.5 }),
      stroke(points('20 86 50 78 74 92 110 76'), 6, ramp.deep, { opacity: 0.35 }),
    ),
    gleam('24 58 26 40 42 32', 8, 0.9),
    dot(50, 31, 3.4, '#ffffff', { opacity: 0.9 }),
  );
};

/**
 * Pin and head are drawn upright; the group then scales, turns by 40 degrees and shifts them, in
 * that order, since transforms apply from right to left. The blossom is outside the group and uses
 * final coordinates: the head's centre, about (64, 14), ends near (93, 38), and the blossom sits
 * at (94, 38). If the transform changes, its position must be worked out again.
 */
export const woodenPin = () =>
  group(
    'translate(-6 8) rotate(40 64 64) scale(1.08)',
    solid('M60 34L63 128H65L68 34Z', sandal, 0, 2.2),
    path(
      'M64 40C40 44 28 24 42 14C40 2 58 -4 64 6C70 -4 88 2 86 14C100 24 88 44 64 40Z',
      linear([lighten(sandal.light, 0.2), sandal.light, sandal.mid], 60),
      rim(sandal),
    ),
    line('M50 26C46 18 54 12 60 18C62 24 56 28 52 24M78 26C82 18 74 12 68 18C66 24 72 28 76 24M64 8V32', sandal.dark, 2.6),
    gleam('40 30 40 20 48 10', 3.4, 0.7),
  ) + bloom(94, 38, 12, rose);

/**
 * The motif is finished markup in the same coordinates as the pouch. It is painted over the belly
 * and the neck band, with only the gleam above it.
 */
export const sachet = (tone: RampName, motif: string) => {
  // Loop and tassels come first, so that the pouch hides where they are attached. The dashed seam
  // runs a few units inside the outline and has to be redrawn along with it.
  const ramp = ramps[tone];
  return (
    line('M64 26C50 8 54 -4 64 2C74 -4 78 8 64 26', cinnabar.mid, 4) +
    tassel(50, 94, 0.8) +
    tassel(78, 94, 0.8) +
    path(
      'M42 36C20 44 14 72 28 88C42 104 86 104 100 88C114 72 108 44 86 36Z',
      radial([lighten(ramp.light, 0.35), ramp.mid, ramp.dark], 0.38, 0.3, 0.85),
      rim(ramp),
    ) +
    line('M34 44C22 56 22 76 32 85C46 97 82 97 96 85C106 76 106 56 94 44', gold.light, 2.2, { 'stroke-dasharray': '5 4' }) +
    path('M38 22C50 28 78 28 90 22L84 38Q64 46 44 38Z', ...madeOf(ramp)) +
    box(40, 33, 48, 8, 4, ...gilding(0, 2)) +
    motif +
    gleam('28 76 28 62 38 50', 5, 0.7)
  );
};

/**
 * Here x and y are the middle of the square that holds the heart, and size is its side. For (20,
 * 112, 25) the corner is (7.5, 99.5) and the scale about 0.195. The outline width of 9 shrinks
 * with it to about 1.8, which is why it looks so large here.
 */
export const smallHeart = (x: number, y: number, size: number) =>
  group(`translate(${x - size * 0.5} ${y - size * 0.5}) scale(${size / 128})`, path(heart, ...madeOf(cinnabar, 90, 9)));

/**
 * The loose thread goes first, so its start is hidden behind the spool. Nine windings, 6 units
 * apart, alternate between two reds, and the wooden ends follow to cover the edges of the roll.
 * The heart stays outside the group and is not tilted.
 */
export const redThread = () =>
  cord('M90 92C120 84 122 112 100 116C70 122 30 108 12 120', cinnabar.deep, 6, cinnabar.mid, 3.4) +
  group(
    'rotate(-14 64 56)',
    box(34, 24, 60, 68, 10, ...madeOf(cinnabar, 0)),
    Array.from({ length: 9 }, (_, i) =>
      line(`M35 ${36 + i * 6}Q64 ${30 + i * 6} 93 ${38 + i * 6}`, i % 2 ? cinnabar.dark : cinnabar.light, 2),
    ).join(''),
    [14, 86].map((y) => box(24, y, 80, 15, 6, ...madeOf(sandal, 40))).join(''),
    gleam('42 78 42 58 46 38', 4, 0.6),
  ) +
  smallHeart(20, 112, 25);

/**
 * The heap is listed from back to front, and the box is painted over it from the gold band at y =
 * 52 down, so the lower sweets seem to lie inside.
 */
export const sweets = () =>
  (
    [
      [34, 44, -20, cinnabar],
      [62, 36, 8, gold],
      [90, 46, 24, cinnabar],
      [48, 56, 14, gold],
      [78, 58, -10, rose],
    ] as const
  )
    .map(([x, y, turn, r]) => {
      // A sweet is drawn around its own origin, then turned and placed. The wrapper tips begin at
      // 13 units from the middle and the oval reaches 14, so the oval has to follow them to cover
      // the join.
      return group(
        `translate(${x} ${y}) rotate(${turn})`,
        path('M-13 0L-24 -9V9ZM13 0L24 -9V9Z', linear([r.light, r.mid]), rim(r, 2)),
        oval(0, 0, 14, 10, linear([lighten(r.light, 0.3), r.mid, r.dark], 60), rim(r, 2)),
        oval(-4, -4, 4, 2, '#ffffff', { opacity: 0.8 }),
      );
    })
    .join('') +
  solid('M14 58H114L104 116H24Z', cinnabar, 50) +
  path('M10 52H118V66H10Z', ...gilding(10)) +
  letters('囍', 64, 90, 40, { face: 'heavy', fill: gold.light, edge: cinnabar.deep, edgeWidth: 2 });

/**
 * The candles stand 26 units to either side of x = 64, where the shared sign is placed after both.
 */
export const candles = () =>
  [38, 90]
    .map((x, i) => {
      // The flame is given relative to x, rising from about y = 30 to its tip at y = 2. Its right
      // side bends a little differently from the left, so it is not a mirror image.
      const flame = `M${x} 2C${x - 3} 12 ${x - 9} 16 ${x - 7} 24C${x - 4} 32 ${x + 4} 32 ${x + 7} 24C${x + 9} 16 ${x + 4} 10 ${x} 2Z`;
      // The glow lies behind the flame, and the holder comes last to cover the candle's foot. The
      // index chooses the direction of the gold coil: the left candle, index 0, takes the second
      // path of each pair. Both paths are written out twice, for the dark 5.4 line and the light
      // 2.8 line above it, and the copies must stay equal.
      return (
        dot(
          x,
          20,
          22,
          radial([
            [0, '#fff0b8', 0.9],
            [1, '#ffc94a', 0],
          ]),
        ) +
        path(flame, linear(['#fffbe6', gold.light, cinnabar.light]), rim(cinnabar, 1.8)) +
        box(x - 13, 34, 26, 68, 4, ...madeOf(cinnabar, 0)) +
        path(
          `M${x - 13} 38Q${x - 9} 48 ${x - 6} 40Q${x} 58 ${x + 4} 40Q${x + 9} 46 ${x + 13} 38V34H${x - 13}Z`,
          cinnabar.light,
          rim(cinnabar, 1.6),
        ) +
        line(
          i
            ? `M${x + 7} 58C${x - 12} 62 ${x + 12} 72 ${x - 7} 80C${x - 2} 86 ${x + 4} 88 ${x + 8} 94`
            : `M${x - 7} 56C${x + 12} 62 ${x - 12} 72 ${x + 7} 82C${x} 88 ${x - 6} 86 ${x - 8} 94`,
          gold.dark,
          5.4,
        ) +
        line(
          i
            ? `M${x + 7} 58C${x - 12} 62 ${x + 12} 72 ${x - 7} 80C${x - 2} 86 ${x + 4} 88 ${x + 8} 94`
            : `M${x - 7} 56C${x + 12} 62 ${x - 12} 72 ${x + 7} 82C${x} 88 ${x - 6} 86 ${x - 8} 94`,
          gold.light,
          2.8,
        ) +
        golden(`M${x - 22} 104H${x + 22}L${x + 14} 120H${x - 14}Z`, 20) +
        oval(x, 103, 23, 6, linear([gold.light, gold.mid]), rim(gold, 2))
      );
    })
    .join('') + letters('囍', 64, 76, 21, { face: 'heavy', fill: cinnabar.mid, edge: gold.light, edgeWidth: 1.6 });

/** A mandarin duck, crested; only the drake has sails on his back. */
const duck = (body: Ramp, wing: Ramp, hasSail = false) =>
  path('M40 15C28 9 20 16 15 27C25 26 32 29 39 33Z', linear([wing.mid, wing.dark], 0), rim(wing, 2)) +
  path(
    'M3 60C-1 48 5 41 11 39C20 51 33 51 38 43C41 34 36 30 36 22C36 11 46 5 54 9C61 12 63 19 62 26C61 36 62 44 64 56C66 76 50 85 32 85C14 85 6 75 3 60Z',
    ...madeOf(body, 60),
  ) +
  path('M54 14C46 12 39 20 36 33C44 32 51 27 57 20Z', '#fffaf0') +
  path('M60 19L73 27L60 32Z', cinnabar.light, rim(cinnabar, 1.8)) +
  dot(53, 18, 2.6, ink.deep) +
  line('M61 42Q54 49 46 48M62 49Q54 56 45 55', '#fffaf0', 2.4) +
  (hasSail ? solid('M22 62C12 48 16 34 27 26C36 36 38 48 34 62Z', gold, 60, 2) + line('M25 56Q22 44 27 34', gold.light, 2) : '') +
  solid('M9 61C17 51 37 51 47 61C41 76 19 77 9 61Z', wing, 90, 2) +
  line('M18 63Q28 58 38 63M22 69Q29 65 35 68', wing.light, 2);

/** They swim on a round of jade. */
export const mandarinDucks = () =>
  oval(64, 101, 62, 20, linear([jade.light, jade.mid]), { stroke: jade.dark, 'stroke-width': 2.4 }) +
  group('translate(124 8) scale(-0.98 0.98)', duck(rose, plum)) +
  group('translate(2 18) scale(0.98)', duck(cinnabar, indigo, true)) +
  path(
    'M9 100Q22 108 35 102Q48 96 62 103Q78 109 92 101Q106 95 119 100Q112 119 64 120Q16 119 9 100Z',
    mix(jade.light, jade.mid, 0.4),
  ) +
  line('M28 109Q44 115 60 111M74 114Q88 113 98 107', jade.light, 2.6) +
  smallHeart(49, 12, 22);

/**
 * The cord is painted first and disappears behind the feet; the gold knot covers its lowest part.
 * Each cup is drawn around its own origin and tilted there by 14 degrees, so both lean outwards.
 * The drink is a smaller oval, one unit lower than the rim, which leaves a gold edge around it.
 */
export const nuptialCups = () =>
  cord('M34 96C44 122 84 122 94 96', cinnabar.dark, 6, cinnabar.light, 2.4) +
  strew('36 -14, 92 14', (x, turn) =>
    group(
      `translate(${x} 58) rotate(${turn})`,
      path('M-8 28H8L16 44H-16Z', ...gilding(10)),
      solid('M-27 -26C-27 12 -16 30 0 30C16 30 27 12 27 -26Z', cinnabar, 30),
      oval(0, -26, 27, 8, linear([gold.light, gold.mid]), rim(gold)),
      oval(0, -25, 21, 5, linear([cinnabar.mid, cinnabar.deep])),
      letters('囍', 0, 2, 21, { face: 'heavy', fill: gold.light }),
      gleam('-20 6 -21 -6 -19 -16', 3.6, 0.7),
    ),
  ) +
  golden('M56 108Q64 98 72 108Q64 120 56 108Z') +
  bloom(64, 22, 14, rose);

/** Bride's stole: one long band that lies round the neck, weighed down by a pendant. */
export const stole = () => {
  // The centre line of the band, stroked three times rather than filled. Widths of 29, 25 and 19
  // leave a dark edge of 2 and a gold one of 3 on each side. Flat caps make the ends stop at y =
  // 96, where the gold clasp covers them. The blossoms are placed by hand along this line and do
  // not follow if it changes.
  const band = 'M58 96C46 78 32 58 32 36C32 6 96 6 96 36C96 58 82 78 70 96';
  return (
    line(band, '#2b0c0e', 29, { 'stroke-linecap': 'butt' }) +
    line(band, gold.mid, 25, { 'stroke-linecap': 'butt' }) +
    line(band, cinnabar.mid, 19, { 'stroke-linecap': 'butt' }) +
    line('M50 78C42 66 33 52 33 36C33 10 72 6 86 20', cinnabar.light, 4, { opacity: 0.8 }) +
    strew('35 52, 34 30, 52 16, 76 16, 94 30, 93 52, 48 76, 80 76', (x, y, _, i) => bloom(x, y, 7.4, i % 2 ? gold : rose)) +
    solid('M46 88L64 98L82 88L78 104L64 112L50 104Z', gold, 60, 2.2) +
    ball(64, 112, 12, jade) +
    tassel(64, 120, 0.36, gold)
  );
};

/**
 * The hanging strings are drawn for one side and mirrored around x = 64: x = 50 gives 114 and 14.
 * They come first, so the cap hides their upper ends; the inner string is 8 longer and its beads
 * sit 4 lower. The five gold plumes fan from -48 to 48 degrees in steps of 24. The front beads lie
 * at 80, 84, 86, 84 and 80, which follows the sag of the gold band.
 */
export const phoenixCrown = () =>
  [-1, 1]
    .map((side) =>
      group(
        `translate(64 0) scale(${side} 1)`,
        [50, 42]
          .map(
            (x, i) =>
              line(`M${x} 74V${104 + i * 8}`, gold.mid, 2.6) +
              [82, 91, 100].map((y) => ball(x, y + i * 4, 3.8, i ? cinnabar : silver, 1.2)).join(''),
          )
          .join(''),
      ),
    )
    .join('') +
  solid('M18 74C14 36 34 18 64 14C94 18 114 36 110 74Q64 90 18 74Z', indigo, 50) +
  Array.from({ length: 5 }, (_, i) =>
    group(
      `rotate(${(i - 2) * 24} 64 66)`,
      golden('M57 30C54 14 58 4 64 -4C70 4 74 14 71 30Z', 60, 2),
      ball(64, 12, 4.6, cinnabar, 1.4),
    ),
  ).join('') +
  golden('M64 66C50 72 34 62 26 46C40 48 46 44 50 36C54 26 74 26 78 36C82 44 88 48 102 46C94 62 78 72 64 66Z') +
  path('M58 34C54 22 62 14 68 18L78 20L70 25C72 32 70 38 64 40Z', ...gilding(90, 2)) +
  dot(67, 21, 1.8, cinnabar.deep) +
  path('M16 68Q64 88 112 68V80Q64 100 16 80Z', ...gilding(10)) +
  [28, 46, 64, 82, 100]
    .map((x, i) => ball(x, 80 + (i % 4 ? 4 : 0) + (i === 2 ? 2 : 0), 4.8, i % 2 ? jade : cinnabar, 1.4))
    .join('');
