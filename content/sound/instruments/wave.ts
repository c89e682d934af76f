import type { Chance } from '../../art/kit/chance.ts';

/** Samples a second. */
export const rate = 44_100;

/** A single note as an instrument is asked to play it. */
export interface Note {
  /** In Hz. */
  readonly pitch: number;
  readonly seconds: number;
  /** From a breath, 0, to full strength, 1. */
  readonly force: number;
  /** Pitch from which it is reached. */
  readonly from?: number | undefined;
  /** What is bound to it: the same tone moves on to another pitch, so many seconds after its start. */
  readonly turns?: readonly Turn[];
}

export interface Turn {
  readonly at: number;
  readonly pitch: number;
}

export type Instrument = (note: Note, chance: Chance) => Float32Array;

/** Equal steps to a factor of frequency. */
export const steps = (count: number): number => 2 ** (count / 12);

/** Steps that a tone has moved from its first pitch at each second, on the way through what is bound to it. */
export function course({ pitch, turns = [] }: Note): (seconds: number) => number {
  const moves = turns.map((turn, i) => {
    const before = turns[i - 1] ?? { at: 0, pitch };
    // A short note is left faster than a long one.
    return { at: turn.at, over: Math.min(0.07, (turn.at - before.at) / 3), by: 12 * Math.log2(turn.pitch / before.pitch) };
  });
  return (seconds) => moves.reduce((sum, { at, over, by }) => (seconds > at ? sum + by * ease((seconds - at) / over) : sum), 0);
}

/** Noise around a pitch, which may be another for each sample; the less it is damped, the nearer to a tone. */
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
    // Partials that all start together make a spiked wave; spread phases keep the same tone calm.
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
