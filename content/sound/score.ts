import { Chance } from '../art/kit/chance.ts';
import { fiddle, flute, pipe, reeds } from './instruments/breath.ts';
import { bell, block, cymbals, drum, gong, stageGong } from './instruments/struck.ts';
import { lute, pipa, zither } from './instruments/strings.ts';
import { ease, rate, type Instrument } from './instruments/wave.ts';
import { read, type Written } from './notation.ts';
import { Tape, type Place } from './studio.ts';

type PlayerName = 'zither' | 'pipa' | 'lute' | 'flute' | 'pipe' | 'fiddle' | 'bell';

/** A player: how loud, how far off, and how far above the written notes it sounds. */
interface Player extends Omit<Place, 'at'> {
  readonly play: Instrument;
  readonly octave: number;
  /** Strikes also what is bound to a note, since it can't bend a tone. */
  readonly strikes?: boolean;
}

const players: Readonly<Record<PlayerName, Player>> = {
  zither: { play: zither, octave: 1, loud: 0.62, hall: 0.3 },
  pipa: { play: pipa, octave: 1, loud: 0.66, hall: 0.24, strikes: true },
  lute: { play: lute, octave: 0, loud: 0.66, hall: 0.34 },
  flute: { play: flute, octave: 1, loud: 0.24, hall: 0.4 },
  pipe: { play: pipe, octave: 1, loud: 0.17, hall: 0.5 },
  fiddle: { play: fiddle, octave: 1, loud: 0.22, hall: 0.36 },
  bell: { play: bell, octave: 1, loud: 0.36, hall: 0.45, strikes: true },
};

const beaters = {
  drum: { play: drum, pitch: 110, loud: 0.3, hall: 0.3 },
  block: { play: block, pitch: 830, loud: 0.14, hall: 0.3 },
  stageGong: { play: stageGong, pitch: 392, loud: 0.2, hall: 0.35 },
  cymbals: { play: cymbals, pitch: 2300, loud: 0.18, hall: 0.3 },
  gong: { play: gong, pitch: 98, loud: 0.22, hall: 0.4 },
};

export interface Phrase {
  /** Numbered notation, see there. */
  readonly tune: string;
  readonly by: PlayerName;
  /** The ground under each bar, one note of the scale. */
  readonly ground: string;
  readonly loud?: number;
}

export interface Score {
  /** Pitch of the tonic, in steps above the lowest of all. */
  readonly tonic: number;
  /** Beats a minute. */
  readonly tempo: number;
  readonly beatsInBar: number;
  /** What breaks up the ground, and how: a step of the five-note scale above it for each half beat, or a dot. */
  readonly figure: readonly [by: PlayerName, steps: string];
  /** Beaters, a sign for each half beat, over as many bars as they are long: X strong, x weak. A "once" is beaten at the start. */
  readonly beats?: Partial<Record<keyof typeof beaters, string>>;
  /** Reeds that hold the ground. */
  readonly held?: boolean;
  readonly phrases: readonly Phrase[];
}

const pitchOf = (step: number) => 440 * 2 ** ((step - 69) / 12);
const fiveNotes = [0, 2, 4, 7, 9];
/** The note some steps of the five-note scale above another. */
function above(root: number, steps: number): number {
  const octave = Math.floor(root / 12);
  const from = octave * 5 + fiveNotes.findLastIndex((note) => note <= root - octave * 12) + steps;
  return Math.floor(from / 5) * 12 + fiveNotes.at(from % 5)!;
}

/** A step of the scale, counted in beats from the start of the piece. */
type Step = Pick<Written, 'beat' | 'beats'> & { readonly step: number };
/** What is played as one: a note with all that is bound to it. */
type Tone = readonly [Step, ...Step[]];

/** The second time a tune comes with more notes: many a plain beat makes a step on its way to the next. */
function adorn(notes: readonly Written[], chance: Chance): Written[] {
  return notes.flatMap((note, i) => {
    const [from, next] = [note.step, notes[i + 1]];
    if (from === undefined || next?.step === undefined || next.bound || note.beats !== 1 || chance.next() < 0.35) return [note];
    const side = next.step > from ? -1 : 1;
    const between = above(next.step, side);
    const step = between === from ? above(next.step, -side) : between;
    return [
      { ...note, beats: 0.5 },
      { step, beat: note.beat + 0.5, beats: 0.5, bound: true },
    ];
  });
}

function tonesOf(notes: readonly Written[], start: number, strikes = false): Tone[] {
  const tones: [Step, ...Step[]][] = [];
  for (const { step, beat, beats, bound } of notes) {
    if (step === undefined) continue;
    const one = { step, beat: start + beat, beats };
    if (bound && !strikes) tones.at(-1)!.push(one);
    else tones.push([one]);
  }
  return tones;
}

/** Each phrase as it is written, and then each once more: with more notes, and in the hands of the next player. */
function twice({ phrases, beatsInBar }: Score, chance: Chance) {
  const voices = [...new Set(phrases.map(({ by }) => by))];
  const written = phrases.map((phrase) => ({ ...phrase, notes: read(phrase.tune, beatsInBar) }));
  const again = written.map((phrase) => ({
    ...phrase,
    by: voices[(voices.indexOf(phrase.by) + 1) % voices.length]!,
    notes: adorn(phrase.notes, chance),
  }));
  return [...written, ...again];
}

/** Seconds for the last bar: its notes ring on, and after a breath the music begins anew. */
const lastBar = 4.6;

/** Plays a score. It ends in silence, so that it can be repeated without a seam. */
export function perform(name: string, score: Score): Float32Array {
  const { tonic, tempo, beatsInBar, figure, beats = {}, held = false } = score;
  const chance = new Chance(name);
  const phrases = twice(score, chance);
  const second = tempo / 60;
  const lastBeat = (phrases.reduce((sum, { ground }) => sum + ground.split(' ').length, 0) - 1) * beatsInBar;
  const tape = new Tape(lastBeat / second + Math.max(beatsInBar / second + 0.8, lastBar));
  // Nobody plays like a clock.
  const time = (beat: number) => beat / second + chance.between(0, 0.012);

  const sing = (by: PlayerName, [first, ...bound]: Tone, force: number, loud: number) => {
    const { play, octave, ...place } = players[by];
    const pitch = (step: number) => pitchOf(tonic + step + octave * 12);
    const turns = bound.map(({ step, beat }) => ({ pitch: pitch(step), at: (beat - first.beat) / second }));
    const seconds = (0.96 * bound.reduce((sum, { beats }) => sum + beats, first.beats)) / second;
    tape.lay(play({ pitch: pitch(first.step), seconds, force, turns }, chance), {
      ...place,
      at: time(first.beat),
      loud: place.loud * loud,
    });
  };

  /** A long tone may be reached by a short one from above. */
  const grace = ([note]: Tone): Tone => {
    const beats = 0.06 * second;
    return [
      { step: above(note.step, 1), beat: note.beat, beats },
      { ...note, beat: note.beat + beats, beats: note.beats - beats },
    ];
  };

  let start = 0;
  for (const { notes, by, ground, loud = 1 } of phrases) {
    const { strikes } = players[by];
    for (const tone of tonesOf(notes, start, strikes)) {
      const [{ beat, beats }] = tone;
      const force = 0.72 + (beat % beatsInBar === 0 ? 0.14 : 0) + chance.between(-0.06, 0.06);
      const isGraced = !strikes && !tone[1] && beats >= 2 && chance.next() < 0.4;
      sing(by, isGraced ? grace(tone) : tone, force, loud);
    }
    // The zither goes along an octave lower, on every other beat.
    for (const [note] of tonesOf(notes, start, true)) {
      if (note.beat % 2 === 0) sing('zither', [{ ...note, step: note.step - 12 }], 0.6, 0.35 * loud);
    }
    for (const { step: root = 0 } of read(ground.replaceAll(' ', ' | '), 1)) {
      const [breaker, steps] = figure;
      steps.split(' ').forEach((step, half) => {
        // The last bar only sounds its ground and the octave, and rings out.
        if (step === '.' || (start === lastBeat && half > 2)) return;
        const force = half ? 0.4 + chance.between(-0.08, 0.08) : 0.6;
        const broken = above(root, Number(step)) - 12 * players[breaker].octave;
        sing(breaker, [{ step: broken, beat: start + half / 2, beats: 0.5 }], force, 0.48);
      });
      for (const step of held ? [0, 3] : []) {
        const tone = reeds({ pitch: pitchOf(tonic + above(root, step)), seconds: beatsInBar / second - 0.2, force: 0.4 }, chance);
        tape.lay(tone, { at: start / second, loud: 0.045, hall: 0.5 });
      }
      start += beatsInBar;
    }
  }

  for (const [name, pattern] of Object.entries(beats)) {
    const { play, pitch, ...place } = beaters[name as keyof typeof beaters];
    const halves = pattern.replaceAll(' ', '');
    for (let half = 0; half < lastBeat * 2; half++) {
      const mark = halves[half % halves.length];
      if (mark === '.') continue;
      const [at, force] = [time(half / 2), (mark === 'X' ? 0.9 : 0.5) + chance.between(-0.07, 0.07)];
      tape.lay(play({ pitch, seconds: 1, force }, chance), { ...place, at });
      // Wood on the rim carries the strong beats where a small speaker has no depth.
      if (play === drum && mark === 'X') tape.lay(block({ pitch: 500, seconds: 1, force }, chance), { ...place, at, loud: 0.18 });
    }
  }
  return untilSilent(tape.develop(0.08, 0.7));
}

/** Some last notes die away early; a listener would take the wait for the end of the music. */
function untilSilent(sound: Float32Array): Float32Array {
  const breath = Math.round(0.3 * rate);
  const end = sound.findLastIndex((value) => Math.abs(value) > 0.004) + breath;
  return sound.subarray(0, end).map((value, i) => value * ease((end - 1 - i) / breath));
}
