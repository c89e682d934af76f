import type { Chance } from '../../art/kit/chance.ts';
import { at, ease, period, rate, steps, type Instrument, type Note } from './wave.ts';

/** A tone that is held, by breath or bow. */
interface Held {
  wave: Float32Array;
  /** Where the tone turns to while it sounds: another vowel, or a duller end. */
  turnsTo?: Float32Array;
  rise: number;
  fall: number;
  /** Trembling of pitch in steps, and how often a second. */
  tremble: number;
  trembleRate: number;
  /** Steps from which an unbound note is reached. */
  slide: number;
  /** Noise of breath or bow. */
  air: number;
}

function hold({ pitch, seconds, force, from }: Note, chance: Chance, held: Held): Float32Array {
  const { wave, turnsTo = wave, rise, fall, tremble, trembleRate, slide, air } = held;
  const out = new Float32Array(Math.ceil((seconds + fall) * rate));
  const start = from ? 12 * Math.log2(from / pitch) : -slide;
  const reach = from ? 0.07 : 0.1;
  const wander = chance.between(0, 6);
  let [phase, low, band] = [chance.next(), 0, 0];
  const narrow = 2 * Math.sin((Math.PI * Math.min(5000, pitch * 2.5)) / rate);
  for (let i = 0; i < out.length; i++) {
    const t = i / rate;
    const shake = ease((t - 0.22) / 0.5) * Math.sin(2 * Math.PI * trembleRate * t + wander);
    phase += (pitch * steps(start * (1 - ease(t / reach)) + tremble * shake)) / rate;
    const swell = 0.82 + 0.18 * Math.sin(Math.PI * Math.min(1, t / seconds)) + 0.05 * shake;
    const loud = ease(t / (from ? rise / 2 : rise)) * ease((seconds + fall - t) / fall) * swell;
    const turned = ease(t / seconds);
    const tone = turnsTo === wave ? at(wave, phase) : at(wave, phase) * (1 - turned) + at(turnsTo, phase) * turned;
    low += narrow * band;
    band += narrow * (chance.between(-1, 1) - low - 0.6 * band);
    out[i] = loud * (tone + band * air) * (0.4 + 0.6 * force);
  }
  return out;
}

/** A bamboo flute with a paper skin that adds its own bright hum. */
const fluteWave = period([1, 0.42, 0.3, 0.12, 0.14, 0.05, 0.05, 0.02]);
export const flute: Instrument = (note, chance) =>
  hold(note, chance, { wave: fluteWave, rise: 0.05, fall: 0.09, tremble: 0.16, trembleRate: 5.3, slide: 0.35, air: 0.05 });

/** The long flute blown at its end: darker, with more breath. */
const pipeWave = period([1, 0.16, 0.13, 0.03, 0.02]);
export const pipe: Instrument = (note, chance) =>
  hold(note, chance, { wave: pipeWave, rise: 0.09, fall: 0.16, tremble: 0.2, trembleRate: 4.6, slide: 0.5, air: 0.09 });

/** Strength of each partial of a buzzing source behind resonances, each [frequency, strength, width in octaves]. */
function voiced(pitch: number, resonances: readonly (readonly [number, number, number])[]): Float32Array {
  const count = Math.max(3, Math.min(40, Math.floor(9000 / pitch)));
  return period(
    Array.from({ length: count }, (_, k) => {
      const frequency = pitch * (k + 1);
      const body = resonances.reduce(
        (sum, [peak, strength, width]) => sum + strength * Math.exp(-((Math.log2(frequency / peak) / width) ** 2)),
        0.06,
      );
      return body / (k + 1) ** 0.85;
    }),
  );
}

/** Two strings over a snakeskin box, bowed: close to a voice. */
export const fiddle: Instrument = (note, chance) =>
  hold(note, chance, {
    wave: voiced(note.pitch, [
      [430, 1, 0.5],
      [980, 0.7, 0.4],
      [2600, 0.45, 0.5],
    ]),
    rise: 0.07,
    fall: 0.1,
    tremble: 0.22,
    trembleRate: 5.7,
    slide: 0.9,
    air: 0.025,
  });

/** A mouth organ's reeds: still and even, a ground for others. */
export const reeds: Instrument = (note, chance) =>
  hold(note, chance, {
    wave: voiced(note.pitch, [
      [700, 0.8, 0.8],
      [1900, 0.4, 0.7],
    ]),
    rise: 0.35,
    fall: 0.5,
    tremble: 0.02,
    trembleRate: 3.1,
    slide: 0,
    air: 0.012,
  });

/** Resonances of a mouth that forms these sounds. */
const vowels = {
  a: [
    [800, 1, 0.35],
    [1250, 0.7, 0.25],
    [2900, 0.25, 0.25],
  ],
  o: [
    [480, 1, 0.35],
    [850, 0.6, 0.25],
    [2700, 0.1, 0.25],
  ],
  e: [
    [500, 1, 0.35],
    [1850, 0.5, 0.25],
    [2700, 0.3, 0.25],
  ],
  i: [
    [310, 1, 0.4],
    [2300, 0.4, 0.2],
    [3100, 0.3, 0.25],
  ],
  u: [
    [350, 1, 0.4],
    [700, 0.35, 0.25],
    [2500, 0.05, 0.25],
  ],
  m: [
    [260, 1, 0.45],
    [1100, 0.06, 0.3],
  ],
} as const;
export type Vowel = keyof typeof vowels;

/** Someone who hums: `size` 1 for a man, about 1.17 for a woman, whose mouth is smaller. */
export const hum =
  (from: Vowel, to: Vowel, size: number): Instrument =>
  (note, chance) => {
    const shaped = (vowel: Vowel) =>
      voiced(
        note.pitch,
        vowels[vowel].map(([peak, strength, width]) => [peak * size, strength, width] as const),
      );
    return hold(note, chance, {
      wave: shaped(from),
      turnsTo: shaped(to),
      rise: 0.045,
      fall: 0.09,
      tremble: 0.18,
      trembleRate: 5.4,
      slide: 0.6,
      air: 0.03,
    });
  };
