import { Chance } from '../art/kit/chance.ts';
import { hum, type Vowel } from './instruments/breath.ts';
import { drum } from './instruments/struck.ts';
import { lute, pipa, zither } from './instruments/strings.ts';
import { steps, type Instrument } from './instruments/wave.ts';
import type { Effect } from './effects.ts';

/**
 * Greetings without words. These are their melodies, in steps of the five-note scale; below, how many seconds each syllable
 * takes.
 */
const melodies = [
  [3, 4, 2, 0],
  [0, 2, 3],
  [4, 3, 1, 2],
  [2, 4, 3],
  [0, 1, 3, 2],
  [3, 2, 4, 5],
  [5, 3, 4],
  [1, 2, 0],
] as const;
const rhythms = [
  [0.18, 0.18, 0.3, 0.5],
  [0.26, 0.16, 0.22, 0.55],
  [0.14, 0.28, 0.18, 0.48],
] as const;
const syllables: readonly (readonly [Vowel, Vowel])[] = [
  ['m', 'a'],
  ['u', 'o'],
  ['i', 'a'],
  ['u', 'e'],
  ['m', 'o'],
  ['a', 'i'],
];

/** The notes F, G, A, C and D, as in the mansion's music, in semitones above the lowest F of a man's voice. */
const notes = [0, 2, 4, 7, 9];
const pitchOf = (note: number): number => 87.31 * steps(notes[note % 5]! + 12 * Math.floor(note / 5));

/**
 * A hummed greeting over one plucked note. Voice and tune follow from the person's id, so they are always the same for this
 * person.
 */
function greeting(id: number, lowest: readonly number[], size: number, below: readonly Instrument[]): Effect {
  const chance = new Chance(`voice ${id}`);
  const keynote = chance.pick(lowest);
  const mouth = size * chance.between(0.94, 1.06);
  const tune = chance.pick(melodies);
  const rhythm = chance.pick(rhythms);
  const slow = chance.between(0.95, 1.25);
  const ground = chance.pick(below);
  const vowels = tune.map(() => chance.pick(syllables));
  return {
    loudness: 0.1,
    seconds: rhythm.reduce((sum, length) => sum + length, 0) * slow + 0.9,
    cues: () => {
      let at = 0.05;
      const sung = tune.map((step, i) => {
        const seconds = rhythm[i === tune.length - 1 ? 3 : i]! * slow;
        const from = i ? pitchOf(keynote + tune[i - 1]!) : undefined;
        const note = { pitch: pitchOf(keynote + step), seconds, force: 0.7, from };
        const cue = [at, 0.5, hum(...vowels[i]!, mouth)(note, chance)] as const;
        at += seconds;
        return cue;
      });
      const octave = ground === drum ? 0.5 : 1;
      return [[0, 0.35, ground({ pitch: pitchOf(keynote) * octave, seconds: 0.5, force: 0.6 }, chance)], ...sung];
    },
  };
}

export const wifeVoice = (id: number): Effect => greeting(id, [8, 9, 10], 1.17, [zither, zither, lute]);
export const heroVoice = (id: number): Effect => greeting(id, [2, 3, 4], 1, [pipa, lute, drum]);
