import { ease, rate } from './instruments/wave.ts';

export type Stereo = readonly [left: Float32Array, right: Float32Array];

/** Where a sound stands: seconds from the start, loudness, side from -1 to 1, and how much of it the hall gives back. */
export interface Place {
  readonly at: number;
  readonly loud: number;
  readonly side?: number;
  readonly hall?: number;
}

/** A tape of a fixed length that sounds are laid on. */
export class Tape {
  readonly #dry: Stereo;
  readonly #hall: Stereo;

  constructor(seconds: number) {
    const samples = Math.ceil(seconds * rate);
    this.#dry = [new Float32Array(samples), new Float32Array(samples)];
    this.#hall = [new Float32Array(samples), new Float32Array(samples)];
  }

  lay(sound: Float32Array, { at, loud, side = 0, hall = 0.25 }: Place): void {
    const from = Math.round(Math.max(0, at) * rate);
    // Equal power on the way from one ear to the other.
    const turn = ((side + 1) * Math.PI) / 4;
    [Math.cos(turn), Math.sin(turn)].forEach((ear, channel) => {
      const [dry, far] = [this.#dry[channel]!, this.#hall[channel]!];
      const length = Math.min(sound.length, dry.length - from);
      for (let i = 0; i < length; i++) {
        const value = sound[i]! * loud * ear;
        dry[from + i]! += value;
        far[from + i]! += value * hall;
      }
    });
  }

  /** The finished sound at an average loudness, peaks rounded off, its end faded to nothing. */
  develop(loudness: number, fadeSeconds: number): Stereo {
    const echo = reverberate(this.#hall);
    const mixed = this.#dry.map((dry, channel) => withoutRumble(dry.map((value, i) => value + echo[channel]![i]!)));
    const power = mixed.reduce((sum, side) => side.reduce((all, value) => all + value * value, sum), 0);
    const end = mixed[0]!.length;
    const gain = loudness / Math.sqrt(power / (2 * end));
    const [left, right] = mixed.map((side) =>
      side.map((value, i) => round(value * gain) * ease((end - 1 - i) / (fadeSeconds * rate)) * ease(i / 90)),
    );
    return [left!, right!];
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
function withoutRumble(side: Float32Array): Float32Array {
  const keep = Math.exp((-2 * Math.PI * 35) / rate);
  let [was, out] = [0, 0];
  return side.map((value) => {
    out = keep * (out + value - was);
    was = value;
    return out;
  });
}

/** Lengths without a common factor, so that the echoes never fall together. */
const delays = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
const hallSeconds = 1.7;

/** A wooden hall: eight echoes that feed each other and lose their brightness. */
function reverberate([left, right]: Stereo): Stereo {
  const lines = delays.map((length) => new Float32Array(length));
  const keep = delays.map((length) => 10 ** ((-3 * length) / (hallSeconds * rate)));
  const taps = new Float32Array(delays.length);
  const out: Stereo = [new Float32Array(left.length), new Float32Array(left.length)];
  for (let i = 0; i < left.length; i++) {
    let sum = 0;
    for (let k = 0; k < taps.length; k++) {
      taps[k]! += 0.55 * (lines[k]![i % delays[k]!]! - taps[k]!);
      sum += taps[k]!;
    }
    out[0][i] = taps[0]! + taps[2]! - taps[4]! + taps[6]!;
    out[1][i] = taps[1]! - taps[3]! + taps[5]! + taps[7]!;
    // Each line gets itself back less a quarter of all: energy is neither won nor lost.
    for (let k = 0; k < taps.length; k++) {
      lines[k]![i % delays[k]!] = (k % 2 ? right[i]! : left[i]!) * 0.5 + keep[k]! * (taps[k]! - sum / 4);
    }
  }
  return out;
}
