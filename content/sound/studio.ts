import { ease, rate } from './instruments/wave.ts';

/** When a sound starts, in seconds, how loud it is, and how much of it is heard as echo. */
export interface Place {
  readonly at: number;
  readonly loud: number;
  readonly hall?: number;
}

/**
 * A recording of a fixed length, to which sounds are added. It is mono, because a phone's speakers are too close together for
 * stereo.
 */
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

  /** Returns the finished sound with the given average loudness. Its peaks are rounded off, and its end fades out. */
  develop(loudness: number, fadeSeconds: number): Float32Array {
    const echo = reverberate(this.#hall);
    const mixed = withoutRumble(this.#dry.map((dry, i) => dry + echo[i]!));
    const end = mixed.length;
    const gain = loudness / Math.sqrt(mixed.reduce((sum, value) => sum + value * value, 0) / end);
    return mixed.map((value, i) => round(value * gain) * ease((end - 1 - i) / (fadeSeconds * rate)) * ease(i / 90));
  }
}

/**
 * Sounds are bent from `knee` on and stay below `ceiling`. The rest up to 1 is for the encoders, which make peaks a little
 * louder.
 */
const [knee, ceiling] = [0.42, 0.78];
/** Leaves quiet samples as they are and makes loud ones quieter, so that no peak is ever cut off. */
const round = (value: number) =>
  Math.abs(value) < knee
    ? value
    : Math.sign(value) * (knee + (ceiling - knee) * Math.tanh((Math.abs(value) - knee) / (ceiling - knee)));

/** Removes tones that are too low to be heard, because they would take up loudness. */
function withoutRumble(mixed: Float32Array): Float32Array {
  const keep = Math.exp((-2 * Math.PI * 35) / rate);
  let [was, out] = [0, 0];
  return mixed.map((value) => {
    out = keep * (out + value - was);
    was = value;
    return out;
  });
}

/** The delays of the echoes in samples. They have no common factor, so that echoes never coincide. */
const delays = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
const hallSeconds = 1.7;
/** By how many samples each delay varies. With constant delays some notes would get lost and others would boom. */
const drift = 24;

/** The echo of a wooden hall: eight delay lines that feed each other and lose high tones. */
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
    // Each line gets its own sound minus a quarter of the sum. That keeps the energy of the whole constant.
    for (let k = 0; k < taps.length; k++) {
      const line = lines[k]!;
      line[i % line.length] = value * 0.5 + keep[k]! * (taps[k]! - sum / 4);
    }
    return 0.6 * heard;
  });
}
