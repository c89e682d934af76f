import type { Chance } from '../../art/kit/chance.ts';
import { bend, course, ease, rate, steps, type Instrument, type Note } from './wave.ts';

interface Strings {
  /** Seconds until a string of 220 Hz has died away; higher ones take less. */
  ring: number;
  /** How much of the high partials gets lost with each period, 0.5 at most. */
  dull: number;
  /** Where the string is plucked, as a share of its length. */
  place: number;
  /** How fast its partials grow weaker: 0.9 for nails, more for a fingertip. */
  soft: number;
  /** The loudness of the nail's noise, if that of the tone is 1. */
  scratch: number;
  /** Seconds that the string rings on after the note's end, and seconds in which the hand then silences it. */
  after: number;
  fade: number;
}

/** The first period of a plucked string. Its partials are the same each time, so that the same note always sounds alike. */
function letGo(samples: number, force: number, chance: Chance, { place, soft, scratch }: Strings): Float32Array {
  const shape = new Float32Array(samples);
  for (let k = 1; k < samples / 2.2; k++) {
    const strength = Math.abs(Math.sin(Math.PI * k * place)) / k ** (soft + 0.2 * (1 - force));
    const phase = 0.7 * k * k;
    for (let i = 0; i < samples; i++) shape[i]! += strength * Math.sin((2 * Math.PI * k * i) / samples + phase);
  }
  const nail = new Float32Array(samples);
  let dulled = 0;
  for (let i = 0; i < samples; i++) nail[i] = dulled += (0.25 + 0.7 * force) * (chance.between(-1, 1) - dulled);
  const middle = nail.reduce((sum, value) => sum + value, 0) / samples;
  const loud = (0.35 * (0.4 + 0.6 * force)) / Math.sqrt(shape.reduce((sum, value) => sum + value * value, 0) / samples);
  return shape.map((value, i) => loud * value + scratch * (nail[i]! - middle));
}

/** A plucked string: its first period is repeated in a loop, and each time it loses strength, high partials first. */
function pluck({ pitch, force, seconds }: Note, chance: Chance, string: Strings): Float32Array {
  const { ring, dull, after, fade } = string;
  const lasts = Math.min(14, ring * (220 / pitch) ** 0.55);
  const samples = Math.ceil(Math.min(lasts, seconds + after + fade) * rate);
  // The loop can only be a whole number of samples long. Its two filters delay the sound by the rest of the period.
  const around = rate / pitch - dull;
  const whole = Math.floor(around - 0.2);
  const rest = around - whole;
  const allPass = (1 - rest) / (1 + rest);
  const keep = 10 ** (-3 / (lasts * pitch));

  const out = new Float32Array(samples);
  const loop = letGo(whole, force, chance, string);
  let [before, passed, wasIn] = [0, 0, 0];
  for (let i = 0, j = 0; i < samples; i++, j = j + 1 === whole ? 0 : j + 1) {
    const sample = loop[j]!;
    out[i] = sample * ease((samples - i) / (fade * rate));
    const damped = keep * ((1 - dull) * sample + dull * before);
    before = sample;
    passed = allPass * (damped - passed) + wasIn;
    wasIn = damped;
    loop[j] = passed;
  }
  return out;
}

/** A zither with 21 strings over a long box: a clear, ringing tone. The left hand lets long notes tremble. */
export const zither: Instrument = (note, chance) => {
  const tone = pluck(note, chance, { ring: 7, dull: 0.04, place: 0.18, soft: 0.9, scratch: 0.15, after: 1.6, fade: 0.8 });
  const last = note.turns?.at(-1)?.at ?? 0;
  if (!last && note.seconds < 0.7) return tone;
  const moved = course(note);
  const wide = note.seconds - last < 0.7 ? 0 : 0.14;
  return bend(tone, (t) => steps(moved(t) + wide * ease((t - last - 0.25) / 0.4) * Math.sin(2 * Math.PI * 5.2 * t)));
};

/** A zither with seven strings, which sounds low and soft. */
export const lute: Instrument = (note, chance) => {
  // The shorter the note, the sooner the hand is back on the string and silences it.
  const after = Math.min(2, 4 * note.seconds);
  const tone = pluck(note, chance, { ring: 16, dull: 0.1, place: 0.3, soft: 1.1, scratch: 0.1, after, fade: after / 2 });
  const moved = course(note);
  return note.turns?.length ? bend(tone, (t) => steps(moved(t))) : tone;
};

/**
 * A lute with four strings, plucked with sharp nails: short and bright. Its tones die away fast, so long notes are many fast
 * strokes.
 */
export const pipa: Instrument = (note, chance) => {
  const string = { ring: 3.2, dull: 0.14, place: 0.09, soft: 0.8, scratch: 0.2, after: 0.5, fade: 0.4 };
  if (note.seconds < 0.85) return pluck(note, chance, string);
  const out = new Float32Array(Math.ceil((note.seconds + 0.5) * rate));
  const strokes = Math.floor(note.seconds * 13);
  for (let stroke = 0; stroke < strokes; stroke++) {
    const share = stroke / strokes;
    const force = note.force * (stroke ? 0.45 + 0.35 * Math.sin(Math.PI * share) : 1);
    // Many strokes together sound louder than one, so each is quieter.
    const loud = stroke ? 0.6 : 1;
    const tone = pluck({ ...note, force, seconds: 0.1 }, chance, string);
    const from = Math.round((stroke / 13 + chance.between(0, 0.006)) * rate);
    // A new stroke ends the one before it.
    const lasts = Math.min(out.length - from, tone.length, Math.round((stroke === strokes - 1 ? 0.6 : 0.11) * rate));
    for (let i = 0; i < lasts; i++) out[from + i]! += loud * tone[i]! * ease((lasts - i) / (0.03 * rate));
  }
  return out;
};
