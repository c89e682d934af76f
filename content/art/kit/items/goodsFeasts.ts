/*
 * Draws festive food and drink as SVG strings, painted back to front in the order they are joined.
 * Two bases carry many of the dishes: the bowl takes its content as markup and lays it over the
 * opening, while the plate is simply painted first and the food joined after it. Lists of
 * positions are expanded into repeated pieces, and their order decides which piece overlaps which.
 * Coordinates are absolute on a canvas of about 128 units, so parts that touch share numbers and
 * have to be moved together.
 */
import { letters } from '../lettering.ts';
import { lighten, ramps, type Ramp, type RampName } from '../palette.ts';
import { box, dot, group, line, linear, oval, path, radial } from '../svg.ts';
import { ball, bloom, cord, gilding, gleam, golden, leaf, madeOf, rim, solid, strew } from './paint.ts';

/** What is eaten and drunk on feast days. */
const { gold, cinnabar, paper, sandal, moss, rose, indigo, plum } = ramps;

/** Mooncakes: baked with nuts, snow skin, milk crust. */
export const mooncake = (kind: 'nuts' | 'snow' | 'milk') => {
  // The const assertion keeps each entry a fixed pair, so both names get a definite type. The
  // crust is used for outlines only, with its deepest shade replaced by that of the top. The
  // filling colours the cut face of the milk cake; the other two kinds name their ramp there
  // directly.
  const [crust, filling] = ({ nuts: [ramps.sandal, sandal], snow: [ramps.silver, rose], milk: [ramps.gold, paper] } as const)[
    kind
  ];
  // Four shades for the cake's skin, from light to deep. The lower layer's gradient starts one
  // step darker than the upper one's, which is what makes it read as the shaded side.
  const top =
    kind === 'nuts'
      ? { light: '#f0bd74', mid: '#c9803a', dark: '#8f4a1c', deep: '#5e3511' }
      : kind === 'snow'
        ? { light: '#ffffff', mid: '#fbeee6', dark: '#e3b9b0', deep: rose.dark }
        : { light: '#fff3cf', mid: '#f3cf86', dark: '#cf9446', deep: gold.deep };
  // Returns a closed scalloped outline around (58, cy). Heights are multiplied by 0.8, so the
  // circle is seen at a slant. It is called with the same radius at 72 and at 54, and the 18 units
  // between them become the thickness of the cake.
  const wavy = (cy: number, r: number) => {
    // Twelve scallops of 30 degrees, each one curve, joined into a single path.
    const d = Array.from({ length: 12 }, (_, i) => {
      // The end angle of one scallop is the start angle of the next, so the curves meet without a
      // gap and the last one comes back to the start.
      const [a, b] = [(i * Math.PI) / 6, ((i + 1) * Math.PI) / 6];
      // The control point sits halfway between both ends, which keeps the scallop symmetrical.
      const m = (a + b) / 2;
      // Only the first piece moves the pen; a second move would split the outline into open parts.
      // The control point lies at 1.2 times the radius, and 0.96 is that 1.2 with the flattening
      // of 0.8. With cy = 72 and r = 46 the first piece is M104.0 72.0Q111.3 83.4 97.8 90.4.
      return `${i ? '' : `M${(58 + Math.cos(a) * r).toFixed(1)} ${(cy + Math.sin(a) * r * 0.8).toFixed(1)}`}Q${(58 + Math.cos(m) * r * 1.2).toFixed(1)} ${(cy + Math.sin(m) * r * 0.96).toFixed(1)} ${(58 + Math.cos(b) * r).toFixed(1)} ${(cy + Math.sin(b) * r * 0.8).toFixed(1)}`;
    }).join('');
    // Closing joins the outline's two ends properly, where an open path would show two line caps
    // at the right-hand point.
    return d + 'Z';
  };
  // The pattern is drawn as if seen straight from above and flattened later by its group, which
  // scales heights by 0.82 and adds 10. Its middle at y = 52 thus ends at 52.64, almost where it
  // was, so 52 can be used here as the real centre.
  const pattern =
    kind === 'nuts'
      ? letters('五仁', 58, 52, 28, { face: 'heavy', fill: top.deep })
      : kind === 'snow'
        ? bloom(58, 52, 22, rose)
        : dot(58, 52, 20, 'none', { stroke: top.dark, 'stroke-width': 3 }) +
          letters('月', 58, 52, 26, { face: 'heavy', fill: top.deep });
  // The lower outline goes first and the upper one hides all but its front edge. The cut slice is
  // laid on top as three faces that share corners: (70, 104) and (104, 116) belong to its top and
  // its outer side, (104, 116) and (122, 92) to its top and its cut face. Shifting a corner in one
  // path alone would tear the slice open.
  return (
    path(wavy(72, 46), linear([top.mid, top.dark, top.deep]), rim({ ...crust, deep: top.deep })) +
    path(wavy(54, 46), linear([top.light, top.mid, top.dark], 60), rim({ ...crust, deep: top.deep })) +
    dot(58, 52, 33, 'none', { stroke: top.dark, 'stroke-width': 2.4, transform: 'translate(0 10) scale(1 0.8)' }) +
    group('translate(0 10) scale(1 0.82)', pattern) +
    gleam('20 58 24 40 40 26', 5, 0.8) +
    path('M84 78L122 92L104 116L70 104Z', linear([top.light, top.mid], 50), rim({ ...crust, deep: top.deep })) +
    path('M70 104L104 116V124L70 113Z', linear([top.mid, top.dark]), rim({ ...crust, deep: top.deep }, 2)) +
    path(
      'M104 116L122 92V101L104 124Z',
      linear(kind === 'nuts' ? [sandal.mid, sandal.dark] : kind === 'snow' ? [rose.light, rose.mid] : ['#ffffff', filling.light]),
      rim({ ...crust, deep: top.deep }, 2),
    ) +
    (kind === 'nuts' ? strew('109 114, 115 105', (x, y) => dot(x, y, 2.6, paper.light)) : '')
  );
};

/** What is eaten on feast days. */
export const bowl = (tone: RampName, inside: string, word = '') => {
  // The content is painted after the body and the opening, and no front wall follows to cover it,
  // unlike in a basket. Callers must therefore keep it near the opening at y = 56, or it will hang
  // over the outside of the bowl. Without a word, a gold wave fills the place of the lettering.
  const ramp = ramps[tone];
  return (
    path('M44 104H84L88 118H40Z', ...madeOf(ramp)) +
    path(
      'M10 56C12 88 32 108 64 108C96 108 116 88 118 56Z',
      linear([lighten(ramp.light, 0.3), ramp.mid, ramp.dark], 40),
      rim(ramp),
    ) +
    oval(64, 56, 54, 17, linear([lighten(ramp.light, 0.5), ramp.light]), rim(ramp)) +
    inside +
    (word
      ? letters(word, 64, 88, 22, { face: 'heavy', fill: gold.light, edge: ramp.deep, edgeWidth: 1.6 })
      : line('M28 84C34 74 42 76 42 84C50 76 60 78 60 86M72 88C78 78 86 80 86 88C92 82 98 84 100 82', gold.light, 2.6)) +
    gleam('24 86 18 74 17 66', 4.6, 0.8)
  );
};

/**
 * Built once when the module loads and shared by both filled bowls. It goes last in their content,
 * so that the half-transparent wisps pass in front of the food.
 */
const steam = line('M46 34C38 22 54 16 46 4M70 30C62 18 78 12 70 0M90 36C84 26 96 20 90 10', '#ffffff', 4.4, { opacity: 0.85 });

/**
 * Each entry is x, y and radius. The three balls at the back are listed before the two in front,
 * which overlap them; sorting the list differently would turn the heap inside out. The red dot
 * belongs to the middle ball and has to move with it.
 */
export const riceBalls = () =>
  bowl(
    'indigo',
    oval(64, 58, 45, 11, '#fff6df') +
      strew('40 52 12, 64 48 13, 88 53 12, 52 60 11, 77 61 11', (x, y, r) =>
        ball(x, y, r, { light: '#ffffff', mid: '#fdf3ea', dark: '#e6cfc2', deep: sandal.dark }, 1.8),
      ) +
      dot(64, 46, 3, cinnabar.light, { opacity: 0.8 }) +
      steam,
  );

/**
 * The const assertion keeps number, number and ramp apart in each row; without it every value
 * would have the mixed type and the shades could not be read. The closing word is the bowl's third
 * argument and replaces the wave on its side.
 */
export const porridge = () =>
  bowl(
    'cinnabar',
    oval(64, 58, 46, 12, linear([plum.dark, sandal.mid])) +
      (
        [
          [36, 56, cinnabar],
          [48, 62, paper],
          [58, 54, gold],
          [70, 62, moss],
          [80, 54, cinnabar],
          [92, 58, paper],
          [66, 50, sandal],
          [46, 52, gold],
          [86, 64, gold],
        ] as const
      )
        .map(([x, y, ramp]) => oval(x, y, 5, 3.6, linear([ramp.light, ramp.mid]), rim(ramp, 1.2)))
        .join('') +
      steam,
    '腊八',
  );

/**
 * The inner oval sits 3 units higher than the outer one. That leaves 8 units of rim at the front
 * (116 against 108) and 2 at the back (80 against 82), which gives the plate its slant.
 */
const plate = (tone: Ramp) =>
  oval(64, 98, 58, 18, linear(['#ffffff', tone.light, tone.mid]), rim(tone)) +
  oval(64, 95, 49, 13, linear(['#ffffff', paper.light]), { stroke: tone.mid, 'stroke-width': 1.8 });

/**
 * Dumplings are drawn around their own origin, then turned and placed. The pleated edge reuses the
 * upper curve of the body from (-30, 4) to (30, 4), so a change to one needs the same change in
 * the other. The fourth entry comes last and rests on the three below.
 */
export const dumplings = () =>
  plate(indigo) +
  strew('40 84 -8, 88 84 8, 64 92 0, 64 62 -4', (x, y, turn) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      path('M-30 4C-26 -24 26 -24 30 4C20 16 -20 16 -30 4Z', linear(['#ffffff', '#fbf0dc', paper.dark], 70), rim(sandal)),
      path(
        'M-30 4C-26 -24 26 -24 30 4C24 -4 22 -12 16 -8C12 -16 6 -16 2 -10C-4 -16 -10 -14 -12 -8C-18 -12 -24 -4 -30 4Z',
        linear(['#ffffff', paper.mid]),
        rim(sandal, 1.8),
      ),
    ),
  ) +
  ball(64, 56, 5, gold, 1.4) +
  line('M40 34C32 22 48 16 40 4M86 34C78 22 94 16 86 4', '#ffffff', 4.4, { opacity: 0.85 });

/**
 * The pale tip starts from the same point (64, 12) as the leaf wrapping and is painted after the
 * veins and bands, since it has to cover their upper ends. The tied string comes later still and
 * lies over the lower band.
 */
export const zongzi = () =>
  path('M64 12C72 12 116 84 116 96C112 110 16 110 12 96C12 84 56 12 64 12Z', ...madeOf(moss, 50)) +
  line('M64 14C54 50 36 84 18 100M66 16C70 50 90 84 110 100M64 30C62 60 58 88 54 104', moss.deep, 1.8, { opacity: 0.6 }) +
  path('M46 44L92 56L88 48L42 36ZM22 82L106 70L110 78L18 92Z', linear([gold.light, gold.mid]), rim(gold, 1.6)) +
  path('M64 12C74 12 84 30 90 40L66 46L50 34C56 22 60 12 64 12Z', linear(['#ffffff', paper.mid]), rim(sandal, 2)) +
  dot(68, 28, 5, cinnabar.mid, rim(cinnabar, 1.4)) +
  line('M60 80C50 96 66 104 58 118M62 80C74 94 62 104 76 114', gold.mid, 4) +
  gleam('32 78 40 62 48 50', 4, 0.5);

/** Cake in the shape of a carp, so that there is plenty every year. */
export const riceCake = () =>
  plate(cinnabar) +
  group(
    'rotate(-8 64 60) translate(0 4)',
    path(
      'M4 56C20 22 66 16 90 42C98 34 112 24 124 22C120 38 120 58 126 82C112 80 98 72 90 66C66 96 20 92 4 56Z',
      linear(['#fff6dc', '#ffe0a0', '#eeb75a'], 65),
      rim(gold),
    ),
    path(
      'M34 30C46 12 66 10 76 28Q54 24 34 30ZM40 80C48 94 62 96 70 84Q54 84 40 80Z',
      linear(['#ffe0a0', '#eeb75a']),
      rim(gold, 2),
    ),
    line('M32 38Q42 56 32 76M100 42L116 34M102 54H120M100 64L116 72', gold.dark, 2.4),
    strew('78 40, 86 54, 78 68, 68 30, 66 78', (x, y) =>
      line(`M${x - 5} ${y - 6}Q${x + 4} ${y} ${x - 5} ${y + 6}`, gold.dark, 2),
    ),
    dot(20, 50, 5, '#ffffff', rim(sandal, 1.6)),
    dot(20, 50, 2.6, cinnabar.dark),
    dot(55, 56, 17, cinnabar.mid, rim(cinnabar, 2)),
    letters('年', 55, 56, 23, { face: 'heavy', fill: '#fff3cf' }),
    gleam('18 38 34 27 52 25', 4.6, 0.9),
  );

/**
 * Top, left and right faces meet at the front corner (68, 66). The red layers are drawn once for
 * each side and must reach the edge x = 68 at equal heights, such as 77 to 86, or the stripes
 * break at the corner. On top, entries with an even index become six-petalled flowers, petals 60
 * degrees apart, and odd ones become balls.
 */
export const layerCake = () =>
  line('M78 4V42', sandal.mid, 3.4) +
  path('M79 5L108 12L79 24Z', linear([cinnabar.light, cinnabar.mid]), rim(cinnabar, 2)) +
  path('M12 46L58 28L116 44L68 66Z', linear([lighten(gold.light, 0.4), '#f3cf86'], 30), rim(gold)) +
  path('M12 46L68 66V112L12 90Z', linear(['#f8dfa6', gold.mid]), rim(gold)) +
  path('M68 66L116 44V88L68 112Z', linear([gold.mid, gold.dark]), rim(gold)) +
  path('M12 56L68 77V86L12 65ZM12 74L68 95V103L12 82Z', cinnabar.mid) +
  path('M68 77L116 55V63L68 86ZM68 95L116 72V80L68 103Z', cinnabar.dark) +
  strew('40 44, 62 40, 84 46, 62 54, 46 52', (x, y, _, i) =>
    i % 2
      ? ball(x, y, 4.6, cinnabar, 1.2)
      : group(
          `translate(${x} ${y})`,
          Array.from({ length: 6 }, (_, k) => group(`rotate(${k * 60})`, oval(0, -5, 2.6, 4.6, gold.light, rim(gold, 1)))).join(
            '',
          ),
          dot(0, 0, 2.4, gold.dark),
        ),
  );

/**
 * Two leaves lie behind the heap and two smaller ones in front. The largest ball is listed last so
 * that it sits before the other two, and the pale specks are placed within its circle.
 */
export const greenDumplings = () =>
  group('translate(10 84)', leaf(0, 0, -14, 1.1), leaf(56, 14, 6, 1.1)) +
  strew('40 74 27, 88 76 26, 64 48 28', (x, y, r) =>
    ball(x, y, r, { light: '#b9d68a', mid: moss.mid, dark: moss.dark, deep: moss.deep }, 2.4),
  ) +
  strew('62 36, 70 42, 58 44', (x, y) => oval(x, y, 2.4, 1.5, '#fff6df')) +
  leaf(30, 104, 4, 0.7) +
  leaf(74, 106, -8, 0.7);

/**
 * Here an entry is the turn first, then x. A stick is drawn upright and swung around (64, 120), so
 * both fan out from nearly one point at the bottom. Balls of radius 13 stand 21 apart and so
 * overlap by 5, the lower one in front. The white glints lie outside the turned groups and do not
 * follow a changed angle.
 */
export const sugarHaws = () =>
  strew('-20 46, 12 70', (turn, x) =>
    group(
      `rotate(${turn} 64 120)`,
      line(`M${x + 8} 0V124`, sandal.dark, 5.4) + line(`M${x + 8} 0V124`, sandal.light, 2.6),
      [14, 35, 56, 77]
        .map(
          (y) =>
            ball(x + 8, y, 13, cinnabar, 2.2) +
            path(`M${x + 2} ${y - 9}L${x + 8} ${y - 5}L${x + 14} ${y - 9}`, 'none', {
              stroke: gold.light,
              'stroke-width': 2,
            }),
        )
        .join(''),
    ),
  ) + line('M28 44Q22 54 27 60M104 30Q110 40 105 50', '#ffffff', 3, { opacity: 0.8 });

/**
 * The lid covers y = 22 to 38 and is painted after the tin, whose top edge at 34 it hides. The
 * label runs from (42, 56) over 44 by 42, so its middle is (64, 77), where the word is set.
 */
export const teaCaddy = () =>
  group('translate(30 104)', leaf(0, 0, -30, 0.6), leaf(-4, 4, 10, 0.5)) +
  box(34, 34, 60, 82, 8, ...madeOf(moss, 0)) +
  line('M35 48H93M35 104H93', gold.mid, 3.4) +
  box(42, 56, 44, 42, 3, paper.light, rim(sandal, 2)) +
  letters('贡茶', 64, 77, 19, { face: 'heavy', fill: moss.deep }) +
  path('M30 22H98V38H30Z', ...gilding(0)) +
  golden('M50 22Q50 8 64 8Q78 8 78 22Z') +
  ball(64, 8, 5, cinnabar) +
  gleam('41 98 40 74 41 54', 4, 0.5) +
  leaf(84, 110, -40, 0.7) +
  leaf(88, 112, -4, 0.7);

/**
 * The cord repeats the lower edge of the cloth cover, the curve from (36, 44) to (92, 44), and so
 * hides the seam to the jar; both need the same numbers. The diamond is centred on x = 60, not 64,
 * and the two lines of writing follow it.
 */
export const wineJar = () =>
  path(
    'M34 42C10 56 10 104 36 118H92C118 104 118 56 94 42Z',
    radial([lighten(sandal.light, 0.2), sandal.mid, sandal.dark], 0.36, 0.3, 0.9),
    rim(sandal),
  ) +
  solid('M36 44C22 30 38 12 64 12C90 12 106 30 92 44Q64 56 36 44Z', cinnabar, 50) +
  cord('M36 44Q64 56 92 44', gold.dark, 7, gold.light, 3) +
  line('M80 48C90 56 88 68 96 74M80 48C76 58 82 66 78 74', gold.mid, 3.4) +
  path('M60 54L92 84L60 114L28 84Z', cinnabar.mid, { stroke: gold.mid, 'stroke-width': 3 }) +
  letters('状元', 60, 72, 17, { face: 'heavy', fill: gold.light }) +
  letters('红', 60, 94, 21, { face: 'heavy', fill: gold.light }) +
  gleam('24 98 20 80 28 62', 5, 0.45);

/** Steamed buns in their basket. */
export const buns = () =>
  line('M44 24C36 14 52 10 44 0M68 18C60 8 76 4 68 -6M90 26C84 16 96 12 90 2', '#ffffff', 4.6, { opacity: 0.85 }) +
  [
    [38, 56],
    [90, 56],
    [64, 48],
  ]
    .map(
      ([x, y]) =>
        path(
          `M${x! - 28} ${y! + 18}C${x! - 30} ${y! - 8} ${x! - 12} ${y! - 22} ${x} ${y! - 22}C${x! + 12} ${y! - 22} ${x! + 30} ${y! - 8} ${x! + 28} ${y! + 18}Z`,
          linear(['#ffffff', '#fff6e6', paper.dark], 65),
          rim(sandal),
        ) +
        line(
          `M${x} ${y! - 20}V${y! - 8}M${x! - 4} ${y! - 17}L${x! - 13} ${y! - 7}M${x! + 4} ${y! - 17}L${x! + 13} ${y! - 7}`,
          sandal.light,
          2.2,
        ),
    )
    .join('') +
  path('M10 70H118V108C100 120 28 120 10 108Z', linear([gold.light, '#d8a860', sandal.light, sandal.mid], 10), rim(sandal)) +
  line('M10 82Q64 94 118 82M10 98Q64 110 118 98', sandal.dark, 3.4) +
  box(6, 66, 116, 9, 4, linear([lighten(sandal.light, 0.3), sandal.light]), rim(sandal));
