import type { Chance } from '../../art/kit/chance.ts';
import { ease, rate, steps, type Instrument, type Note } from './wave.ts';

interface Strings {
  /** Seconds until a string of 220 Hz has died away; higher ones are shorter. */
  ring: number;
  /** How much of the high partials is lost at each round, 0.5 at most. */
  dull: number;
  /** Where it is plucked, as a share of its length. */
  place: number;
}

/** A plucked string: a short noise runs round in a loop that holds one period and loses its high partials first. */
function pluck({ pitch, force }: Note, chance: Chance, { ring, dull, place }: Strings): Float32Array {
  const lasts = Math.min(5, ring * (220 / pitch) ** 0.55);
  const samples = Math.ceil(lasts * rate);
  // The loop's filters hold back a sample or so; what is left of the period is a whole number of samples.
  const around = rate / pitch - dull;
  const whole = Math.floor(around - 0.2);
  const rest = around - whole;
  const allPass = (1 - rest) / (1 + rest);
  const keep = 10 ** (-3 / (lasts * pitch));

  const start = new Float32Array(whole);
  let soft = 0;
  for (let i = 0; i < whole; i++) {
    soft += (0.25 + 0.7 * force) * (chance.between(-1, 1) - soft);
    start[i] = soft;
  }
  const mean = start.reduce((sum, value) => sum + value, 0) / whole;
  const behind = Math.max(1, Math.round(whole * place));

  const out = new Float32Array(samples);
  const loop = new Float32Array(whole);
  for (let i = 0; i < whole; i++) loop[i] = start[i]! - mean - (start[(i + whole - behind) % whole]! - mean) * 0.9;
  let [before, passed, wasIn] = [0, 0, 0];
  for (let i = 0, j = 0; i < samples; i++, j = j + 1 === whole ? 0 : j + 1) {
    const sample = loop[j]!;
    out[i] = sample;
    const damped = keep * ((1 - dull) * sample + dull * before);
    before = sample;
    passed = allPass * (damped - passed) + wasIn;
    wasIn = damped;
    loop[j] = passed;
  }
  return out;
}

/** Plays samples again at a changing speed, which bends the pitch as a finger on the string does. */
function bend(samples: Float32Array, factorAt: (seconds: number) => number): Float32Array {
  const out = new Float32Array(samples.length);
  for (let i = 0, place = 0; i < out.length && place < samples.length - 1; i++, place += factorAt(i / rate)) {
    const j = Math.floor(place);
    out[i] = samples[j]! + (samples[j + 1]! - samples[j]!) * (place - j);
  }
  return out;
}

/** Fades a tone out once its time is over. */
function stopAt(samples: Float32Array, seconds: number, fade: number): Float32Array {
  const from = Math.round(seconds * rate);
  const to = Math.min(samples.length, from + Math.round(fade * rate));
  return samples.subarray(0, to).map((value, i) => (i < from ? value : value * ease((to - i) / (to - from))));
}

/** Twenty-one strings over a long box: a clear, ringing tone; long notes tremble under the left hand. */
export const zither: Instrument = (note, chance) => {
  const tone = pluck(note, chance, { ring: 3.4, dull: 0.12, place: 0.13 });
  const [slide, wide] = [note.from ? Math.min(1, Math.abs(note.from / note.pitch - 1)) : 0, note.seconds > 0.7 ? 0.14 : 0];
  const pressed = bend(
    tone,
    (t) => steps(-slide * 2 * (1 - ease(t / 0.09))) * steps(wide * ease((t - 0.25) / 0.4) * Math.sin(2 * Math.PI * 5.2 * t)),
  );
  return stopAt(pressed, note.seconds + 1.6, 0.8);
};

/** Seven strings, low and soft, for a quiet room. */
export const lute: Instrument = (note, chance) => {
  const tone = pluck({ ...note, force: note.force * 0.5 }, chance, { ring: 4.2, dull: 0.32, place: 0.22 });
  const slide = note.from && note.from !== note.pitch ? Math.sign(note.from - note.pitch) : 0;
  return stopAt(
    bend(tone, (t) => steps(slide * 2 * (1 - ease((t - 0.05) / 0.16)))),
    note.seconds + 2,
    1,
  );
};

/** Four strings under sharp nails: short and bright. It can't hold a tone, so long notes are rolled. */
export const pipa: Instrument = (note, chance) => {
  const once = (force: number) => pluck({ ...note, force }, chance, { ring: 1.3, dull: 0.2, place: 0.09 });
  if (note.seconds < 0.85) return stopAt(once(note.force), note.seconds + 0.25, 0.3);
  const out = new Float32Array(Math.ceil((note.seconds + 0.5) * rate));
  const strokes = Math.floor(note.seconds * 13);
  for (let stroke = 0; stroke < strokes; stroke++) {
    const share = stroke / strokes;
    const force = note.force * (stroke ? 0.45 + 0.35 * Math.sin(Math.PI * share) : 1);
    const tone = once(force);
    const from = Math.round((stroke / 13 + chance.between(0, 0.006)) * rate);
    // A new stroke ends the one before it.
    const lasts = Math.min(out.length - from, Math.round((stroke === strokes - 1 ? 0.6 : 0.11) * rate));
    for (let i = 0; i < lasts; i++) out[from + i]! += tone[i]! * force * ease((lasts - i) / (0.03 * rate));
  }
  return out;
};
