import type { Chance } from '../../art/kit/chance.ts';
import { ease, rate, type Instrument } from './wave.ts';

/** One of the tones that a struck object gives: its pitch as a factor, its strength, and the seconds until it has died away. */
export type Partial = readonly [factor: number, strength: number, seconds: number];

/**
 * The sound of a struck object. At the blow its pitch is higher by the share `bend`; `click` is the loudness of the blow's noise.
 */
export function strike(
  pitch: number,
  chance: Chance,
  partials: readonly Partial[],
  { bend = 0, bendTime = 0.05, click = 0, bloom = 0.001 } = {},
): Float32Array {
  const longest = Math.max(...partials.map(([, , seconds]) => seconds));
  const out = new Float32Array(Math.ceil(longest * rate));
  for (const [factor, strength, seconds] of partials) {
    let phase = chance.between(0, 0.2);
    for (let i = 0; i < seconds * rate; i++) {
      const t = i / rate;
      phase += (pitch * factor * (1 + bend * Math.exp(-t / bendTime))) / rate;
      out[i]! +=
        strength *
        Math.exp((-6.9 * t) / seconds) *
        ease(t / bloom) *
        ease((seconds - t) / (seconds * 0.1)) *
        Math.sin(2 * Math.PI * phase);
    }
  }
  let soft = 0;
  for (let i = 0; i < 0.03 * rate; i++) {
    soft += 0.4 * (chance.between(-1, 1) - soft);
    out[i]! += click * soft * Math.exp(-i / (0.005 * rate));
  }
  return out;
}

const scaled = (samples: Float32Array, force: number) => samples.map((value) => value * force);

/** A large drum. Phones can't play its lowest tones, so the higher ones must be strong enough to carry the beat. */
export const drum: Instrument = ({ pitch, force }, chance) =>
  scaled(
    strike(
      pitch,
      chance,
      [
        [1, 1, 0.5],
        [1.59, 0.7, 0.35],
        [2.14, 0.5, 0.28],
        [2.65, 0.4, 0.22],
        [3.6, 0.3, 0.14],
        [5.2, 0.2, 0.08],
      ],
      { bend: 0.35, bendTime: 0.02, click: 2.5 },
    ),
    force,
  );

/** A hollow block of wood. */
export const block: Instrument = ({ pitch, force }, chance) =>
  scaled(
    strike(
      pitch,
      chance,
      [
        [1, 1, 0.11],
        [1.53, 0.5, 0.07],
        [3.1, 0.15, 0.03],
      ],
      { click: 0.35 },
    ),
    force,
  );

/** A bronze bell with a clear strike tone. */
export const bell: Instrument = ({ pitch, force }, chance) =>
  scaled(
    strike(
      pitch,
      chance,
      [
        [0.5, 0.25, 6],
        [1, 1, 7],
        [1.19, 0.3, 3],
        [2.02, 0.45, 2.4],
        [2.74, 0.2, 0.8],
        [4.1, 0.12, 0.4],
      ],
      { click: 0.12 },
    ),
    force,
  );

/** A small gong as in the opera: its pitch rises while it rings. */
export const stageGong: Instrument = ({ pitch, force }, chance) =>
  scaled(
    strike(
      pitch,
      chance,
      [
        [1, 1, 0.9],
        [1.48, 0.6, 0.7],
        [2.07, 0.5, 0.5],
        [2.9, 0.35, 0.35],
        [4.3, 0.2, 0.2],
      ],
      { bend: -0.12, bendTime: 0.1, click: 0.3 },
    ),
    force,
  );

/** A pair of small cymbals, clapped together and held. */
export const cymbals: Instrument = ({ pitch, force }, chance) =>
  scaled(
    strike(
      pitch,
      chance,
      [1, 1.34, 1.71, 2.13, 2.62, 3.2].map((factor, i): Partial => [factor, 0.5 - i * 0.06, 0.3 - i * 0.03]),
      { click: 0.8 },
    ),
    force,
  );

/** A wide gong: after a dull blow the high tones slowly get louder. */
export const gong: Instrument = ({ pitch, force }, chance) => {
  const shimmer = Array.from({ length: 22 }, (_, i): Partial => {
    const factor = 1.6 + i * 0.47 + chance.between(-0.14, 0.14);
    return [factor, 0.32 / (1 + i * 0.16), 3.6 - i * 0.1];
  });
  const blow = strike(
    pitch,
    chance,
    [
      [1, 1, 4.2],
      [1.41, 0.5, 3.2],
    ],
    { bend: 0.03, bendTime: 0.2, click: 0.4 },
  );
  const after = strike(pitch, chance, shimmer, { bloom: 0.14 });
  return blow.map((value, i) => (value + (after[i] ?? 0)) * force * 0.6);
};
