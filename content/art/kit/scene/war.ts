import { Chance } from '../chance.ts';
import { darken, ramps, type RampName } from '../palette.ts';
import { blur, box, dot, edgeLight, fade, group, line, linear, move, n, oval, path, radial } from '../svg.ts';
import { banner } from './camp.ts';
import { openGround } from './ground.ts';
import { mist, mountains, rock } from './land.ts';
import { type Lamp, moonlight, nightfall, vignette } from './light.ts';
import { flurry } from './wilds.ts';

const { gold, sandal, silver, cinnabar } = ramps;

export interface Warfield {
  seed: string;
  sky: readonly string[];
  ranges: readonly string[];
  haze: string;
  /** Ground from the horizon to the eye. */
  ground: readonly string[];
  /** Where the ground begins, as a share of the height. */
  horizon: number;
  sun?: string;
  /** What waits on the other side, drawn from the middle of the horizon. */
  enemy?: () => string;
  /** Colours of the enemy's flags and of one's own; a small field has neither these nor anything left behind. */
  flags?: readonly [RampName, RampName];
  fires?: boolean;
  /** Stones, sand or snow where no grass grows, laid over the ground from the left end of the horizon. */
  floor?: (width: number, depth: number) => string;
  /** Who is drawn up on the field. */
  armies?: () => string;
  /** Colour of the evening, and what shines in it, measured from the middle of the horizon. */
  hour?: string;
  lamps?: readonly Lamp[];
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

/** A field before battle: two sides look at each other across open ground, and the middle stays free for them. */
export function warfield(width: number, height: number, plan: Warfield): string {
  const { seed, sky, ranges, haze, ground, horizon, sun, enemy, flags, fires, floor, armies, hour, lamps = [], air } = plan;
  const chance = new Chance(seed);
  const far = height * horizon;
  const deep = height - far;
  const skyline = move(width / 2, far, enemy?.() ?? '');
  const drawnUp = armies?.();
  const cold = sun ?? '#ffffff';
  const scattered = Array.from({ length: 9 }, (_, i) => {
    const k = 0.12 + (i / 9) * 0.8;
    const side = i % 2 ? -1 : 1;
    return remains(width / 2 + side * width * chance.between(0.3, 0.46), far + k * deep, width * (0.05 + k * 0.06), i);
  });
  const flag = (side: number, k: number, tone: RampName, phase: number) =>
    move(
      width / 2 + side * width * (0.4 + k * 0.08),
      far + k * deep,
      group(`scale(${-side} 1)`, banner(0, 0, width * (0.17 + k * 0.2), tone, phase)),
    );
  return (
    box(0, 0, width, far + 20, 0, linear(sky)) +
    (sun
      ? dot(
          width * 0.5,
          far * 0.62,
          width * 0.42,
          radial([
            [0, sun, 0.65],
            [1, sun, 0],
          ]),
        ) + dot(width * 0.5, far * 0.62, width * 0.13, sun)
      : '') +
    ranges
      .map((colour, i) =>
        move(
          -20,
          far + i * 8,
          mountains({
            seed: `${seed} ${i}`,
            width: width + 40,
            height: far * (0.42 - i * 0.12),
            colour,
            mist: haze,
            peaks: 5 + i * 2,
            texture: 0.2,
          }),
        ),
      )
      .join('') +
    mist(width / 2, far, width * 1.5, far * 0.16, haze, 0.9) +
    (fires ? smoke(width * 0.18, far, far * 0.8) + smoke(width * 0.84, far, far * 0.7) : '') +
    move(
      0,
      far,
      openGround(width, deep, { seed, colours: ground, ...(!floor && { grows: darken(ground.at(-1)!, 0.35) }) }),
      floor?.(width, deep) ?? '',
    ) +
    skyline +
    (flags ? scattered.join('') : '') +
    (drawnUp ??
      rock(width * 0.08, far + deep * 0.3, width * 0.09, seed) +
        rock(width * 0.95, far + deep * 0.62, width * 0.11, `${seed} b`)) +
    (hour
      ? nightfall(width, height, hour, [
          [width / 2, far * 0.62, width * 0.2, moonlight],
          ...lamps.map(([x, y, reach]): Lamp => [x + width / 2, y + far, reach]),
        ]) + fade(0.7, edgeLight(3.5, cold, skyline), edgeLight(2.5, cold, drawnUp ?? ''))
      : '') +
    (air ? flurry(width, height, 170, air) : '') +
    (flags ? flag(-1, 0.1, flags[0], 0.2) + flag(1, 0.1, flags[0], 0.6) : '') +
    (fires ? brazier(width * 0.1, far + deep * 0.48, width * 0.16) + brazier(width * 0.9, far + deep * 0.48, width * 0.16) : '') +
    (flags ? flag(-1, 0.82, flags[1], 0.4) + flag(1, 0.82, flags[1], 0.8) : '') +
    vignette(width, height, 0.6)
  );
}
