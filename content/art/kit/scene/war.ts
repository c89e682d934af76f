import { Chance } from '../chance.ts';
import { mix, ramps, type RampName } from '../palette.ts';
import {
  blur,
  box,
  dot,
  edgeLight,
  el,
  fade,
  group,
  line,
  linear,
  masked,
  move,
  n,
  oval,
  path,
  radial,
  silhouette,
} from '../svg.ts';
import { banner } from './camp.ts';
import { paving } from './ground.ts';
import { mist, mountains } from './land.ts';
import { type Lamp, moonlight, nightfall, vignette } from './light.ts';
import { plain, rise } from './plain.ts';
import { balustrade } from './stairs.ts';
import { courtDrum, weapons } from './stores.ts';
import { flurry } from './wilds.ts';

const { gold, sandal, silver, cinnabar } = ramps;
const both = (draw: (side: number) => string) => draw(-1) + draw(1);

/** How a battlefield looks in the evening, when heroes fight there. Soldiers fight on it by day. */
interface Evening {
  /** The colour of everything in the shade. `sun` is that of the sun or moon. */
  shade: string;
  sun: string;
  /** What else shines, drawn like the enemy. */
  lamps?: readonly Lamp[];
}

export interface Warfield {
  seed: string;
  sky: readonly string[];
  ranges: readonly string[];
  haze: string;
  /** Ground from the horizon to the eye. */
  ground: readonly string[];
  /** Colours of what grows on it and of what lies about. */
  grows?: string;
  strewn?: string;
  /** Colour of the flagstones of a court. */
  paved?: string;
  /** What else lies on the ground, from the left end of the horizon. */
  floor?: (width: number, depth: number) => string;
  /** Where the ground begins. */
  horizon: number;
  /** What waits on the other side, drawn from the middle of the horizon and shown at this scale. */
  enemy: () => string;
  scale?: number;
  /** Colours of the enemy's flags and of one's own. */
  flags?: readonly [RampName, RampName];
  evening?: Evening;
  /** Colour of what the wind carries. */
  air?: string;
}

/** Smoke that leans with the wind as it rises; (x, y) is its root. */
export const smoke = (x: number, y: number, tall: number, colour = '#3a2f2c', opacity = 0.45) =>
  move(
    x,
    y,
    blur(
      tall * 0.04,
      Array.from({ length: 13 }, (_, i) =>
        // It spreads and thins out as it rises, and is gone at its head.
        dot(i * i * tall * 0.004 + Math.sin(i * 1.3) * tall * 0.022, -i * tall * 0.085, tall * (0.035 + i * 0.013), colour, {
          opacity: n(opacity * (1 - i / 13) ** 1.3),
        }),
      ).join(''),
    ),
  );

export const flame = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    dot(
      0,
      -size * 0.4,
      size * 1.3,
      radial([
        [0, '#ffb45a', 0.6],
        [1, '#ff8a3a', 0],
      ]),
    ),
    group(
      `scale(${n(size / 100)})`,
      path(
        'M-40 0C-62 -40 -30 -58 -34 -92C-14 -80 -12 -62 -8 -54C-4 -84 14 -96 8 -126C36 -104 30 -76 34 -58C40 -66 40 -74 40 -80C60 -50 56 -18 38 0Z',
        linear(['#ffd36b', '#ff8a3a', cinnabar.mid]),
        {
          stroke: cinnabar.dark,
          'stroke-width': 2,
        },
      ),
      path('M-20 0C-30 -24 -14 -34 -12 -52C2 -42 4 -30 6 -24C14 -30 16 -38 16 -44C30 -22 26 -8 18 0Z', '#fff3c4'),
    ),
  );

/** An iron basket of fire on three legs. */
export const brazier = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    oval(4, 2, size * 0.4, size * 0.07, '#1d0f0b', { opacity: 0.45 }),
    flame(0, -size * 0.62, size * 0.5),
    group(
      `scale(${n(size / 100)})`,
      line('M-22 -52L-34 0M22 -52L34 0M0 -50V4', ramps.ink.deep, 7),
      line('M-22 -52L-34 0M22 -52L34 0M0 -50V4', ramps.ink.light, 2.4),
      path('M-36 -70H36L24 -44H-24Z', linear([ramps.ink.light, ramps.ink.dark]), { stroke: ramps.ink.deep, 'stroke-width': 3 }),
      line('M-36 -70H36', gold.mid, 4),
    ),
  );

/** Spears, a shield or a broken wheel left on the ground. */
const remains = (x: number, y: number, size: number, kind: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(0, 2, 50, 8, '#1d0f0b', { opacity: 0.3 }),
      [
        () =>
          line('M0 2L-18 -96', sandal.deep, 7) +
          line('M0 2L-18 -96', sandal.light, 3) +
          path('M-24 -94L-22 -126L-10 -96Z', linear(['#ffffff', silver.dark]), { stroke: silver.deep, 'stroke-width': 2 }) +
          path('M-18 -90l-14 12l6 2l-4 12l14 -14Z', cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1.6 }),
        () =>
          oval(0, -16, 40, 24, linear([cinnabar.mid, cinnabar.deep]), { stroke: sandal.deep, 'stroke-width': 5 }) +
          oval(0, -16, 40, 24, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }) +
          oval(0, -18, 12, 7, gold.mid, { stroke: gold.deep, 'stroke-width': 2 }),
        () =>
          line('M-44 -2L34 -18M-30 6L44 -4', sandal.deep, 6) +
          line('M-44 -2L34 -18M-30 6L44 -4', sandal.light, 2.4) +
          path('M32 -24L56 -24L36 -12Z', silver.mid, { stroke: silver.deep, 'stroke-width': 1.8 }),
      ][kind % 3]!(),
    ),
  );

const skyline = (width: number, { horizon, scale = 1, enemy }: Warfield): string =>
  group(`translate(${n(width / 2)} ${n(horizon)}) scale(${scale})`, enemy());

/** The enemy's men under their spears, so far away that the low sun leaves only outlines; (x, y) is the middle of their first rank. */
function host(x: number, y: number, width: number, tone: string): string {
  const chance = new Chance(`host ${x}`);
  const ranks = [-26, -13, 0].map((back, rank) => {
    const count = Math.round(width / 27);
    const men = Array.from({ length: count }, (_, i) => {
      const [at, tall] = [x + (i - (count - 1) / 2) * 27 + (rank % 2) * 13, y + back + chance.between(-3, 3)];
      const spear = tall - chance.between(66, 92);
      return (
        `M${n(at - 11)} ${n(tall)}q-1 -24 7 -27a8 9 0 1 1 8 0q8 3 7 27Z` +
        `M${n(at + 11)} ${n(tall)}V${n(spear)}l-3 0l4.6 -15l4.6 15l-3 0V${n(tall)}Z`
      );
    });
    return path(men.join(''), mix(tone, '#ffffff', 0.12 - rank * 0.06));
  });
  return oval(x, y + 2, width * 0.56, 9, '#1d0f0b', { opacity: 0.35 }) + ranks.join('');
}

/** A flag that flies towards the middle of a field. */
const flag = (x: number, y: number, tall: number, side: number, tone: RampName) =>
  group(`translate(${n(x)} ${n(y)}) scale(${-side} 1)`, banner(0, 0, tall, tone, 0.5 + side * 0.2));

/** A drawing half sunk in the dark, with as much light and shade in it as before. */
const tinted = (dark: string, drawing: string) =>
  drawing + el('g', { style: 'mix-blend-mode:multiply' }, silhouette(mix('#ffffff', dark, 0.7), drawing));

/** One's own side of a field where heroes fight: a rise, or the terrace of a court, with fires and flags. */
function nearSide(width: number, height: number, { seed, ground, grows, paved, flags }: Warfield, { shade }: Evening): string {
  const y = height * 0.69;
  const dark = mix(shade, ramps.ink.deep, 0.6);
  const sunk = (colour: string, share: number) => mix(colour, dark, share);
  return (
    (flags ? both((side) => flag(width * (0.5 + side * 0.42), y + 36, height * 0.2, side, flags[1])) : '') +
    (paved
      ? move(
          0,
          y,
          paving(0, 0, width, height - y, `${seed} near`, sunk(paved, 0.66), 260),
          box(0, 0, width, height - y, 0, dark, { opacity: 0.35 }),
          box(0, 0, width, 14, 0, sunk(paved, 0.3), { stroke: dark, 'stroke-width': 2 }),
          tinted(dark, balustrade(-90, 8, 400, 104) + balustrade(width - 310, 8, 400, 104)),
        )
      : move(0, y, rise(width, height - y, sunk(ground.at(-1)!, 0.7), grows && sunk(grows, 0.8), seed))) +
    both((side) => brazier(width * (0.5 + side * 0.36), height * 0.745, width * 0.15)) +
    // The player's side has a drum and a stand of weapons.
    tinted(dark, weapons(width * 0.19, height * 0.945, width * 0.25) + courtDrum(width * 0.81, height * 0.945, width * 0.26))
  );
}

/** Light of the sun on the axis of a field, fading outwards. */
const glow = (x: number, y: number, rx: number, ry: number, sun: string, strong: number) =>
  oval(
    x,
    y,
    rx,
    ry,
    radial([
      [0, sun, strong],
      [0.5, sun, strong * 0.45],
      [1, sun, 0],
    ]),
  );

/** How far down the sky the sun stands. */
const sunHeight = 0.56;

/** What the evening makes of a field: the enemy's men come out, the shade falls on all, and fires are lit. */
function duskfall(width: number, height: number, plan: Warfield, { shade, sun, lamps = [] }: Evening): string {
  const { horizon, scale = 1, flags } = plan;
  // Spears and shields of earlier fights.
  const remnants = [
    [0.14, 0.55, 70],
    [0.88, 0.535, 64],
    [0.1, 0.63, 84],
    [0.9, 0.645, 92],
  ] as const;
  return (
    remnants.map(([x, y, size], i) => remains(width * x, height * y, size, i)).join('') +
    both((side) => host(width * (0.5 + side * 0.36), horizon + width * 0.1, width * 0.3, mix(shade, '#1d1413', 0.55))) +
    nightfall(
      width,
      height,
      shade,
      [
        [width / 2, horizon * sunHeight, width * 0.34, moonlight],
        ...lamps.map(([x, y, far]): Lamp => [x * scale + width / 2, y * scale + horizon, far * scale]),
      ],
      0.7,
    ) +
    fade(0.7, edgeLight(2.5, sun, skyline(width, plan))) +
    // The low sun lies on the ground before whoever stands against it.
    el('g', { style: 'mix-blend-mode:screen' }, glow(width / 2, horizon + width * 0.2, width * 0.62, width * 0.26, sun, 0.4)) +
    (flags ? both((side) => flag(width * (0.5 + side * 0.43), horizon + width * 0.23, height * 0.16, side, flags[0])) : '') +
    both((side) => brazier(width * (0.5 + side * 0.32), horizon + width * 0.21, width * 0.1))
  );
}

/** All of a field but one's own side, which covers its lower part. */
function view(width: number, height: number, plan: Warfield, near = ''): string {
  const { seed, sky, ranges, haze, ground, grows, strewn, paved, floor, horizon, evening, air } = plan;
  const deep = height - horizon;
  const sun = (colour: string) =>
    glow(width / 2, horizon * sunHeight, width * 0.6, width * 0.6, colour, 0.7) +
    dot(width / 2, horizon * sunHeight, width * 0.24, colour);
  return (
    box(0, 0, width, horizon + 20, 0, linear(sky)) +
    (evening ? sun(evening.sun) : '') +
    ranges
      .map((colour, i) =>
        move(
          -20,
          horizon + i * 6,
          mountains({
            seed: `${seed} ${i}`,
            width: width + 40,
            height: width * (0.2 - i * 0.06),
            colour,
            mist: haze,
            peaks: 7 + i * 2,
            texture: 0.2,
          }),
        ),
      )
      .join('') +
    mist(width / 2, horizon, width * 1.5, width * 0.07, haze, 0.9) +
    move(
      0,
      horizon,
      paved ? paving(0, 0, width, deep, 'field', paved, 190) : plain(width, deep, { seed, colours: ground, grows, strewn }),
      floor?.(width, deep) ?? '',
    ) +
    skyline(width, plan) +
    (evening ? duskfall(width, height, plan, evening) : '') +
    near +
    (air ? flurry(width, height, 140, air) : '') +
    vignette(width, height, 0.5)
  );
}

/** A field before battle: open ground, the enemy's land behind it, and his sky. The middle is always free for whoever comes. */
export const warfield = (width: number, height: number, plan: Warfield): string =>
  view(width, height, plan, plan.evening && nearSide(width, height, plan, plan.evening));

/** Only what stands on the horizon of a battlefield, as a picture that is laid over a boss's shadow. */
export const roofs = (width: number, height: number, plan: Warfield): string =>
  masked(silhouette('#ffffff', skyline(width, plan)), view(width, height, plan));
