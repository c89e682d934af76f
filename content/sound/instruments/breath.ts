import type { Chance } from '../../art/kit/chance.ts';
import { at, course, ease, hiss, period, rate, steps, type Instrument, type Note } from './wave.ts';

/** How an instrument sounds whose tones are held, by breath or by a bow. */
interface Held {
  /** One period of the tone at a pitch. */
  wave: (pitch: number) => Float32Array;
  /** Another vowel, to which the tone turns while it sounds. */
  turnsTo?: (pitch: number) => Float32Array;
  rise: number;
  fall: number;
  /** Vibrato: how far the pitch trembles, in semitones, and how often a second. */
  tremble: number;
  trembleRate: number;
  /** A note without a note before it begins so many semitones too low and slides up. */
  slide: number;
  /** Noise of breath or bow. */
  air: number;
  /** The short noise at the start of a tone: its pitch and strength. */
  onset?: readonly [pitch: number, loud: number];
}

function hold(note: Note, chance: Chance, held: Held): Float32Array {
  const { pitch, seconds, force, from, turns = [] } = note;
  const { wave, turnsTo, rise, fall, tremble, trembleRate, slide, air, onset: [spit, spitLoud] = [0, 0] } = held;
  const out = new Float32Array(Math.ceil((seconds + fall) * rate));
  const start = from ? 12 * Math.log2(from / pitch) : -slide;
  const reach = from ? 0.07 : 0.1;
  const wander = chance.between(0, 6);
  const moved = course(note);
  // The resonances of an instrument don't move with the pitch, so each pitch has its own wave. A tone that glides between pitches
  // is a blend of the waves for its lowest and its highest one.
  const pitches = [pitch, ...turns.map((turn) => turn.pitch)];
  const [lowest, highest] = [Math.min(...pitches), Math.max(...pitches)];
  const [one, other] = [wave(lowest), turnsTo ? turnsTo(pitch) : highest > lowest ? wave(highest) : undefined];
  const [bottom, span] = [12 * Math.log2(lowest / pitch), 12 * Math.log2(highest / lowest)];
  const [breath, burst] = [hiss(chance, 0.6), hiss(chance, 0.8)];
  let phase = chance.next();
  for (let i = 0, next = 0, since = 0; i < out.length; i++) {
    const t = i / rate;
    if (turns[next] && t >= turns[next]!.at) since = turns[next++]!.at;
    const shake = ease((t - since - 0.22) / 0.5) * Math.sin(2 * Math.PI * trembleRate * t + wander);
    const step = moved(t);
    phase += (pitch * steps(step + start * (1 - ease(t / reach)) + tremble * shake)) / rate;
    const swell = 0.82 + 0.18 * Math.sin(Math.PI * Math.min(1, t / seconds)) + 0.05 * shake;
    const loud = ease(t / (from ? rise / 2 : rise)) * ease((seconds + fall - t) / fall) * swell;
    const share = turnsTo ? ease(t / seconds) : (step - bottom) / span;
    const tone = other ? at(one, phase) * (1 - share) + at(other, phase) * share : at(one, phase);
    out[i] = loud * (tone + breath(Math.min(5000, pitch * 2.5)) * air) * (0.4 + 0.6 * force);
    if (spitLoud && t < 0.03) out[i]! += burst(spit) * spitLoud * Math.sin((Math.PI * t) / 0.03) * force;
  }
  return out;
}

/** A bamboo flute with a paper skin that adds its own bright hum. */
const fluteWave = period([1, 0.42, 0.3, 0.12, 0.14, 0.05, 0.05, 0.02]);
export const flute: Instrument = (note, chance) =>
  hold(note, chance, {
    wave: () => fluteWave,
    rise: 0.05,
    fall: 0.09,
    tremble: 0.16,
    trembleRate: 5.3,
    slide: 0.35,
    air: 0.05,
    onset: [3200, 0.25],
  });

/** A long flute that is blown at its end: it sounds darker, and the breath is heard more. */
const pipeWave = period([1, 0.45, 0.3, 0.12, 0.06]);
export const pipe: Instrument = (note, chance) =>
  hold(note, chance, {
    wave: () => pipeWave,
    rise: 0.09,
    fall: 0.16,
    tremble: 0.2,
    trembleRate: 4.6,
    slide: 0.5,
    air: 0.09,
    onset: [2800, 0.3],
  });

/** The wave of a buzzing source, such as a bow or a voice, behind resonances: each [frequency, strength, width in octaves]. */
const voiced = (resonances: readonly (readonly [number, number, number])[]) => (pitch: number) => {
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
};

/** A fiddle with two strings and a box covered with snakeskin. It sounds almost like a voice. */
export const fiddle: Instrument = (note, chance) =>
  hold(note, chance, {
    wave: voiced([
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
    onset: [4200, 0.2],
  });

/** The reeds of a mouth organ: calm and even, for long tones below the other instruments. */
export const reeds: Instrument = (note, chance) =>
  hold(note, chance, {
    wave: voiced([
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

/** The resonances of a mouth that forms these vowels, and a hummed M. */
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

/** A person who hums. `size` raises the resonances: 1 for a man, about 1.17 for a woman, whose mouth is smaller. */
export const hum =
  (from: Vowel, to: Vowel, size: number): Instrument =>
  (note, chance) => {
    const shaped = (vowel: Vowel) =>
      voiced(vowels[vowel].map(([peak, strength, width]) => [peak * size, strength, width] as const));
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
