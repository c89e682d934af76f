import type { Chance } from '../../art/kit/chance.ts';

/** Samples a second. */
export const rate = 44_100;

/** A single note for an instrument to play. */
export interface Note {
  /** In Hz. */
  readonly pitch: number;
  readonly seconds: number;
  /** How strongly it is played, from 0 to 1. */
  readonly force: number;
  /** The pitch in Hz from which the tone slides to this note. */
  readonly from?: number | undefined;
  /** Notes that are bound to this one: the same tone moves on to their pitch, `at` seconds after its start. */
  readonly turns?: readonly Turn[];
}

export interface Turn {
  readonly at: number;
  readonly pitch: number;
}

export type Instrument = (note: Note, chance: Chance) => Float32Array;

/** Turns a number of semitones into a factor of frequency. */
export const steps = (count: number): number => 2 ** (count / 12);

/** Returns by how many semitones a tone has moved from its first pitch at a given second, on its way through the bound notes. */
export function course({ pitch, turns = [] }: Note): (seconds: number) => number {
  const moves = turns.map((turn, i) => {
    const before = turns[i - 1] ?? { at: 0, pitch };
    // A short note is left faster than a long one.
    return { at: turn.at, over: Math.min(0.07, (turn.at - before.at) / 3), by: 12 * Math.log2(turn.pitch / before.pitch) };
  });
  return (seconds) => moves.reduce((sum, { at, over, by }) => (seconds > at ? sum + by * ease((seconds - at) / over) : sum), 0);
}

/** Noise around a pitch, which may change with each sample. The less damping, the more it sounds like a tone. */
export function hiss(chance: Chance, damping: number): (pitch: number) => number {
  let [low, band] = [0, 0];
  return (pitch) => {
    const narrow = 2 * Math.sin((Math.PI * pitch) / rate);
    low += narrow * band;
    band += narrow * (chance.between(-1, 1) - low - damping * band);
    return band;
  };
}

const size = 4096;

/** One period of a tone with the given strengths of its partials. */
export function period(partials: readonly number[]): Float32Array {
  const wave = new Float32Array(size + 1);
  partials.forEach((strength, k) => {
    // If all partials started together, the wave would have a high peak. Different phases avoid that and sound the same.
    const phase = k * k * 0.7;
    for (let i = 0; i <= size; i++) wave[i]! += strength * Math.sin((2 * Math.PI * (k + 1) * i) / size + phase);
  });
  const peak = wave.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return wave.map((value) => value / peak);
}

/** The wave's value at a phase counted in periods. */
export function at(wave: Float32Array, phase: number): number {
  const place = (phase - Math.floor(phase)) * size;
  const i = Math.floor(place);
  return wave[i]! + (wave[i + 1]! - wave[i]!) * (place - i);
}

/** Plays samples again at a changing speed, which bends the pitch as a finger on a string does. */
export function bend(samples: Float32Array, factorAt: (seconds: number) => number): Float32Array {
  const out = new Float32Array(samples.length);
  for (let i = 0, place = 0; i < out.length && place < samples.length - 1; i++, place += factorAt(i / rate)) {
    const j = Math.floor(place);
    out[i] = samples[j]! + (samples[j + 1]! - samples[j]!) * (place - j);
  }
  return out;
}

/** Rises smoothly from 0 to 1. */
export const ease = (share: number): number => {
  const t = Math.min(1, Math.max(0, share));
  return t * t * (3 - 2 * t);
};
