import { ease, rate } from './instruments/wave.ts';

/** Where a sound stands: seconds from the start, loudness, and how much of it the hall gives back. */
export interface Place {
  readonly at: number;
  readonly loud: number;
  readonly hall?: number;
}

/** A tape of a fixed length that sounds are laid on. It has one track: a phone's speakers lie too close together for two. */
export class Tape {
  readonly #dry: Float32Array;
  readonly #hall: Float32Array;

  constructor(seconds: number) {
    const samples = Math.ceil(seconds * rate);
    [this.#dry, this.#hall] = [new Float32Array(samples), new Float32Array(samples)];
  }

  lay(sound: Float32Array, { at, loud, hall = 0.25 }: Place): void {
    const from = Math.round(Math.max(0, at) * rate);
    const length = Math.min(sound.length, this.#dry.length - from);
    for (let i = 0; i < length; i++) {
      const value = sound[i]! * loud;
      this.#dry[from + i]! += value;
      this.#hall[from + i]! += value * hall;
    }
  }

  /** The finished sound at an average loudness, peaks rounded off, its end faded to nothing. */
  develop(loudness: number, fadeSeconds: number): Float32Array {
    const echo = reverberate(this.#hall);
    const mixed = withoutRumble(this.#dry.map((dry, i) => dry + echo[i]!));
    const end = mixed.length;
    const gain = loudness / Math.sqrt(mixed.reduce((sum, value) => sum + value * value, 0) / end);
    return mixed.map((value, i) => round(value * gain) * ease((end - 1 - i) / (fadeSeconds * rate)) * ease(i / 90));
  }
}

/** The encoders add a little to the loudest moments, hence the room above. */
const [knee, ceiling] = [0.42, 0.78];
/** Leaves quiet sounds alone and bends loud ones, so that none is ever cut off. */
const round = (value: number) =>
  Math.abs(value) < knee
    ? value
    : Math.sign(value) * (knee + (ceiling - knee) * Math.tanh((Math.abs(value) - knee) / (ceiling - knee)));

/** Takes away what lies below hearing, which only wastes loudness. */
function withoutRumble(mixed: Float32Array): Float32Array {
  const keep = Math.exp((-2 * Math.PI * 35) / rate);
  let [was, out] = [0, 0];
  return mixed.map((value) => {
    out = keep * (out + value - was);
    was = value;
    return out;
  });
}

/** Lengths without a common factor, so that the echoes never fall together. */
const delays = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
const hallSeconds = 1.7;
/** Samples by which each length drifts to and fro. Still walls would swallow some notes and ring with others. */
const drift = 24;

/** A wooden hall: eight echoes that feed each other and lose their brightness. */
export function reverberate(sound: Float32Array): Float32Array {
  const lines = delays.map((length) => new Float32Array(length + drift + 2));
  const keep = delays.map((length) => 10 ** ((-3 * length) / (hallSeconds * rate)));
  const taps = new Float32Array(delays.length);
  return sound.map((value, i) => {
    let sum = 0;
    for (let k = 0; k < taps.length; k++) {
      const line = lines[k]!;
      const back = delays[k]! + drift * Math.sin((2 * Math.PI * (0.5 + 0.13 * k) * i) / rate + k);
      const place = i - back + 2 * line.length;
      const j = Math.floor(place);
      const [one, next] = [line[j % line.length]!, line[(j + 1) % line.length]!];
      taps[k]! += 0.55 * (one + (next - one) * (place - j) - taps[k]!);
      sum += taps[k]!;
    }
    const heard = taps[0]! + taps[2]! - taps[4]! + taps[6]!;
    // Each line gets itself back less a quarter of all: energy is neither won nor lost.
    for (let k = 0; k < taps.length; k++) {
      const line = lines[k]!;
      line[i % line.length] = value * 0.5 + keep[k]! * (taps[k]! - sum / 4);
    }
    return 0.6 * heard;
  });
}
