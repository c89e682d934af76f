/*
 * Supplies garden pieces as markup for a larger scene to place. Some take a position and move
 * themselves there; the fish, the flock and the shrub are drawn at fixed coordinates and leave
 * placing to the caller. Later strings cover earlier ones, and symmetrical shapes are drawn around
 * x 0 so that they can be mirrored.
 */
import { ramps } from '../../kit/palette.ts';
import { blur, box, clip, dot, group, line, linear, move, oval, path } from '../../kit/svg.ts';

const { rose, moss, jade, gold, cinnabar } = ramps;

/**
 * Dark, light, dark: run across a shape, the tones make it look rounded. The drum below and the
 * kerbs of the courtyard's way share this one array, so a change alters both.
 */
export const stone = ['#c9bc98', '#f6eed6', '#b3a580'];

/** The great censer: green bronze on three legs, under a little roof, on a drum of stone. */
export const censer = (x: number, y: number) => {
  // One gradient for all the bronze parts, so that they look cast from the same metal.
  const bronze = linear(['#9cc4a6', jade.dark, jade.deep], 10);
  const cast = { stroke: '#14302b', 'stroke-width': 2.4, 'stroke-linejoin': 'round' };
  const rim = { stroke: '#8f8263', 'stroke-width': 2 };
  const belly = 'M-58 -112C-84 -84 -66 -44 0 -44C66 -44 84 -84 58 -112Z';
  // The right leg and handle only. They are drawn with x 0 as the axis, so a scale of -1 yields
  // the left side.
  const half =
    path('M26 -54C52 -56 50 -30 44 -20C42 -12 52 -10 52 -2H32C30 -14 36 -28 22 -44Z', bronze, cast) +
    path('M56 -100C84 -104 74 -138 92 -152L100 -142C88 -130 96 -92 62 -86Z', bronze, cast);
  // The point (x, y) is the middle of the drum's upper face, and the vessel rises from there into
  // negative y. Side legs and handles precede the belly, which hides their joints, while the front
  // leg follows it. The small key patterns are raised by a² / 330 to follow the sagging bands: at
  // 15 from the middle they sit at about -72.7, at 44 at about -77.9.
  return move(
    x,
    y,
    blur(7, oval(16, 30, 108, 24, '#1d0f0b', { opacity: 0.35 })),
    path('M-92 0V20A92 26 0 0 0 92 20V0Z', linear(stone, 0), rim),
    oval(0, 0, 92, 26, '#f1e8cf', rim),
    oval(0, 0, 76, 19, 'none', { stroke: '#b3a580', 'stroke-width': 2 }),
    half,
    group('scale(-1 1)', half),
    path(belly, bronze, cast),
    path('M-13 -56C-18 -34 -6 -22 -11 6H11C6 -22 18 -34 13 -56Z', bronze, cast),
    line('M-68 -92Q0 -78 68 -92M-62 -68Q0 -52 62 -68', gold.mid, 2.6),
    [-44, -15, 15, 44].map((a) => move(a, -72 - (a * a) / 330, line('M-9 4V-5H8V4H-3V0H3', gold.mid, 2.2))).join(''),
    box(-66, -122, 132, 13, 6, linear([gold.light, gold.mid, gold.dark]), cast),
    box(-36, -156, 72, 35, 2, bronze, cast),
    [-22, 0, 22]
      .map((a) => box(a - 7, -150, 14, 23, 6, linear(['#ffe9a8', '#e8735a']), { ...cast, 'stroke-width': 1.4 }))
      .join(''),
    path('M-62 -164Q-46 -150 0 -151Q46 -150 62 -164Q24 -164 8 -188H-8Q-24 -164 -62 -164Z', bronze, cast),
    line('M-56 -161Q0 -146 56 -161M-5 -185L-22 -155M5 -185L22 -155', gold.mid, 2),
    dot(0, -195, 9, linear([gold.light, gold.dark], 60), cast),
  );
};

/** A window in the garden wall, its lattice like cracked ice. */
export const lattice = (x: number, y: number) => {
  // Used as filling, clip and frame alike, so these always agree.
  const six = 'M-58 0L-30 -48H30L58 0L30 48H-30Z';
  // The cracks run past the hexagon on purpose; the clip trims them, and the frame painted
  // afterwards covers their ends.
  const cracks = 'M-60 -14L20 -50M-40 -50L-8 50M-60 22L60 -20M8 -50L44 44M-26 -2L20 -24M-16 22L54 26M-40 44L-20 8M18 -6L10 50';
  return move(
    x,
    y,
    path(six, linear([jade.light, jade.mid, jade.dark])),
    clip(path(six, '#000'), line(cracks, '#4f2d1b', 4)),
    line(six, '#565b57', 13),
    line(six, '#c9cdc4', 9),
  );
};

/**
 * Drawn from x 2 to 62 for a picture 64 wide, with the tail on the left, so the fish faces right.
 */
export const koi = () =>
  path('M16 15L2 5Q7 15 2 25Z', rose.light, { opacity: 0.85 }) +
  path('M42 9L34 1L36 15L34 29L42 21Z', rose.light, { opacity: 0.85 }) +
  path('M12 15C26 6 50 4 62 15C50 26 26 24 12 15Z', '#fffaf0', { stroke: jade.dark, 'stroke-width': 1 }) +
  oval(50, 15, 7, 5, cinnabar.light) +
  oval(32, 14, 9, 4.4, cinnabar.light);

/** Three cranes on their way south. */
export const cranes = () => {
  // The wings meet near the crane's own origin, so scaling shrinks it around that point and (x, y)
  // stays where it was set.
  const crane = (x: number, y: number, size: number) =>
    group(
      `translate(${x} ${y}) scale(${size})`,
      path('M0 0C-16 -6 -30 -30 -52 -34C-44 -20 -32 -4 -8 6Z', linear(['#2b2a33', '#ffffff'], 30), {
        stroke: '#57504a',
        'stroke-width': 1.2,
      }),
      path('M2 0C14 -10 22 -32 44 -40C42 -22 30 -4 10 6Z', linear(['#2b2a33', '#ffffff'], 150), {
        stroke: '#57504a',
        'stroke-width': 1.2,
      }),
      path('M-40 12C-24 -2 4 -6 22 2C34 6 44 2 56 -4L58 -1C48 8 36 12 22 10C4 16 -22 16 -40 12Z', '#fffaf0', {
        stroke: '#57504a',
        'stroke-width': 1.2,
      }),
      line('M-40 12L-62 18M-36 13L-60 22', '#352b29', 1.6),
      line('M58 -3L70 -5', '#8a6a3a', 2.2),
      dot(57, -4, 2.8, ramps.cinnabar.mid),
    );
  // Sizes and places are fitted to a picture of 240 by 110: the beak of the largest bird ends at
  // about 229.
  return crane(172, 42, 0.82) + crane(84, 62, 0.62) + crane(150, 88, 0.5);
};

/**
 * Lifts the leaves so that their lower edge moves from 4 to -50, clear of the origin. Any ramp
 * with the same tones as rose can colour the blossoms.
 */
export const shrub = (tone: typeof rose) =>
  group(
    'translate(0 -54)',
    path('M-40 4C-58 -18 -34 -52 -14 -46C-8 -72 32 -70 34 -44C58 -42 56 -6 40 4Z', linear([moss.light, moss.mid, jade.deep]), {
      stroke: jade.deep,
      'stroke-width': 2,
    }),
    (
      [
        [-24, -26],
        [4, -46],
        [26, -24],
        [0, -16],
        [-8, -34],
        [34, -10],
      ] as const
    )
      .map(([x, y]) => dot(x, y, 7, tone.mid, { stroke: tone.dark, 'stroke-width': 1.6 }))
      .join(''),
  );
