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
  /** Pitch of the note that it is bound to. */
  readonly from?: number | undefined;
}

export type Instrument = (note: Note, chance: Chance) => Float32Array;

/** Equal steps to a factor of frequency. */
export const steps = (count: number): number => 2 ** (count / 12);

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

/** Rises smoothly from 0 to 1. */
export const ease = (share: number): number => {
  const t = Math.min(1, Math.max(0, share));
  return t * t * (3 - 2 * t);
};
