import { Chance } from '../art/kit/chance.ts';
import { reeds } from './instruments/breath.ts';
import { block, drum } from './instruments/struck.ts';
import { ease, rate } from './instruments/wave.ts';
import { read, type Written } from './notation.ts';
import { beaters, type PlayerName, players } from './players.ts';
import { Tape } from './studio.ts';

export interface Phrase {
  /** Numbered notation, see there. */
  readonly tune: string;
  /** Who plays it, and who takes it over when it comes again. */
  readonly by: readonly [PlayerName, PlayerName];
  /** The ground under each bar, one note of the scale. */
  readonly ground: string;
  readonly loud?: number;
}

export interface Score {
  /** Pitch of the tonic, in steps above the lowest of all. */
  readonly tonic: number;
  /** Beats a minute. */
  readonly tempo: number;
  /** Share by which the time gives way at the end of each phrase: little to a drum, much to a lute that plays for itself. */
  readonly sway: number;
  readonly beatsInBar: number;
  /** What breaks up the ground, and how: a step of the five-note scale above it for each half beat, or a dot. */
  readonly figure: readonly [by: PlayerName, steps: string];
  /** Beaters, a sign for each half beat, over as many bars as they are long: X strong, x weak. */
  readonly beats?: Partial<Record<keyof typeof beaters, string>>;
  /** Reeds that hold the ground. */
  readonly held?: boolean;
  /** The ground of the bars in which the melody waits, before its first pass and before its second. */
  readonly waits: string;
  readonly phrases: readonly Phrase[];
}

/** Seconds that the melody goes on at most before it rests. */
export function longestBreath({ phrases, tempo, beatsInBar }: Score): number {
  let [sung, longest] = [0, 0];
  for (const { step, beats } of phrases.flatMap(({ tune }) => read(tune, beatsInBar))) {
    sung = step === undefined ? 0 : sung + beats;
    longest = Math.max(longest, sung);
  }
  return (longest * 60) / tempo;
}

/** A phrase as it comes in the piece. Nobody sings in the bars that belong to the accompaniment. */
interface Passage {
  readonly notes: readonly Written[];
  readonly by: PlayerName;
  /** Who goes along with the melody, an octave lower and in few notes. */
  readonly second: PlayerName;
  readonly roots: readonly number[];
  readonly loud: number;
  /** In beats, from the start of the piece. */
  readonly start: number;
  readonly beats: number;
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
    if (from === undefined || next?.step === undefined || next.bound) return [note];
    // What falls between the beats is the tune's own character.
    if (note.beats !== 1 || note.beat % 1 || chance.next() < 0.4) return [note];
    const side = next.step > from ? -1 : 1;
    const between = above(next.step, side);
    const step = between === from ? above(next.step, -side) : between;
    return [
      { ...note, beats: 0.5 },
      { step, beat: note.beat + 0.5, beats: 0.5, bound: true },
    ];
  });
}

function tonesOf({ notes, start }: Passage, [down, up]: readonly [number, number]): Tone[] {
  const tones: [Step, ...Step[]][] = [];
  for (const { step, beat, beats, bound } of notes) {
    if (step === undefined) continue;
    const one = { step, beat: start + beat, beats };
    const last = tones.at(-1);
    const bend = step - (last?.[0].step ?? 0);
    if (last && bound && bend >= down && bend <= up) last.push(one);
    else tones.push([one]);
  }
  return tones;
}

/** Each phrase as it is written, and then each once more, with more notes and in other hands. The accompaniment leads the way. */
function passagesOf({ phrases, waits, beatsInBar, figure: [breaker] }: Score, chance: Chance): Passage[] {
  let end = 0;
  const passage = (ground: string, notes: readonly Written[], by: PlayerName, second: PlayerName, loud = 1): Passage => {
    const roots = read(ground.replaceAll(' ', ' | '), 1).map(({ step }) => step ?? 0);
    const [start, beats] = [end, roots.length * beatsInBar];
    end += beats;
    return { notes, by, second, roots, loud, start, beats };
  };
  return [0, 1].flatMap((pass) => [
    passage(waits, [], breaker, breaker),
    ...phrases.map(({ tune, by, ground, loud }) => {
      const notes = read(tune, beatsInBar);
      // Whoever has given the tune away stays with it.
      if (pass) return passage(ground, adorn(notes, chance), by[1], by[0] === by[1] ? breaker : by[0], loud);
      return passage(ground, notes, by[0], breaker, loud);
    }),
  ]);
}

/** The second in which each beat falls. Nobody plays like a clock: each phrase slows down into its end, and the piece most of all. */
function clockOf(passages: readonly Passage[], { tempo, sway, beatsInBar }: Score, chance: Chance) {
  const halves = [0];
  const pass = (slower: number) => halves.push(halves.at(-1)! + (30 / tempo) * (1 + slower + (chance.between(-1, 1) * sway) / 4));
  for (const { beats } of passages) {
    for (let left = beats * 2; left > 0; left--) pass(sway * Math.max(0, (5 - left) / 2.5));
  }
  const last = halves.length - 1 - beatsInBar * 2;
  const slowed = halves.map((at, half) => at + 0.25 * Math.max(0, at - halves[last]!) * (half > last ? 1 : 0));
  return (beat: number): number => {
    const half = Math.min(Math.floor(beat * 2), slowed.length - 2);
    return slowed[half]! + (slowed[half + 1]! - slowed[half]!) * (beat * 2 - half);
  };
}

/** Seconds for the last bar: its notes ring on, and after a breath the music begins anew. */
const lastBar = 4.6;

/** Plays a score. It ends in silence, so that it can be repeated without a seam. */
export function perform(name: string, score: Score): Float32Array {
  const { tonic, beatsInBar, figure, beats = {}, held = false } = score;
  const chance = new Chance(name);
  const passages = passagesOf(score, chance);
  const time = clockOf(passages, score, chance);
  const { start, beats: length } = passages.at(-1)!;
  const lastBeat = start + length - beatsInBar;
  const tape = new Tape(Math.max(time(lastBeat + beatsInBar) + 0.8, time(lastBeat) + lastBar));
  const stray = () => chance.between(0, 0.02);

  const sing = (by: PlayerName, [first, ...bound]: Tone, force: number, loud: number) => {
    const { play, octave, ...place } = players[by];
    const pitch = (step: number) => pitchOf(tonic + step + octave * 12);
    const from = time(first.beat);
    const turns = bound.map(({ step, beat }) => ({ pitch: pitch(step), at: time(beat) - from }));
    const last = bound.at(-1) ?? first;
    const seconds = 0.96 * (time(last.beat + last.beats) - from);
    tape.lay(play({ pitch: pitch(first.step), seconds, force, turns }, chance), {
      ...place,
      at: from + stray(),
      loud: place.loud * loud,
    });
  };

  /** A long tone may be reached by a short one from above. */
  const grace = ([note]: Tone): Tone => {
    const beats = 0.06 * (score.tempo / 60);
    return [
      { step: above(note.step, 1), beat: note.beat, beats },
      { ...note, beat: note.beat + beats, beats: note.beats - beats },
    ];
  };

  const [breaker, steps] = figure;
  const broken = steps.replaceAll('|', '').trim().split(/\s+/);
  for (const passage of passages) {
    const { notes, by, second, roots, loud, start, beats: length } = passage;
    const { bends, octave } = players[by];
    /** A phrase rises and falls like a breath. */
    const swell = (beat: number) => 0.78 + 0.32 * Math.sin(Math.PI * ((beat - start) / length) ** 0.8);
    for (const tone of tonesOf(passage, bends)) {
      const [{ beat, beats }] = tone;
      const force = 0.62 * swell(beat) + (beat % beatsInBar === 0 ? 0.14 : 0) + chance.between(0, 0.12);
      const isGraced = bends[1] > 2 && !tone[1] && beats >= 2 && chance.next() < 0.4;
      sing(by, isGraced ? grace(tone) : tone, force, loud * swell(beat));
    }
    for (const [note] of tonesOf(passage, [0, 0])) {
      const step = note.step + 12 * (octave - 1 - players[second].octave);
      if (note.beat % 2 === 0) sing(second, [{ ...note, step, beats: Math.max(note.beats, 1.5) }], 0.6, 0.35 * loud);
    }

    const isSung = (beat: number) =>
      notes.some((note) => note.step !== undefined && note.beat <= beat - start && beat - start < note.beat + note.beats);
    for (let half = 0; half < length * 2; half++) {
      const beat = start + half / 2;
      const inBar = half % (beatsInBar * 2);
      const step = broken[(beat * 2) % broken.length]!;
      // The last bar only sounds its ground and the octave, and rings out.
      if (step === '.' || (beat >= lastBeat && inBar > 2)) continue;
      const root = roots[Math.floor(half / (beatsInBar * 2))]!;
      const force = inBar ? 0.4 + chance.between(-0.08, 0.08) : 0.6;
      // It speaks up where the melody is silent.
      const note = { step: above(root, Number(step)) - 12 * players[breaker].octave, beat, beats: 0.5 };
      sing(breaker, [note], force, isSung(beat) ? 0.44 : 0.62);
    }
    if (!held) continue;
    roots.forEach((root, bar) => {
      const at = time(start + bar * beatsInBar);
      const seconds = time(start + (bar + 1) * beatsInBar) - at - 0.2;
      for (const step of [0, 3]) {
        const tone = reeds({ pitch: pitchOf(tonic + above(root, step)), seconds, force: 0.4 }, chance);
        tape.lay(tone, { at, loud: 0.08, hall: 0.5 });
      }
    });
  }

  for (const [name, pattern] of Object.entries(beats)) {
    const { play, pitch, ...place } = beaters[name as keyof typeof beaters];
    const halves = pattern.replaceAll(' ', '');
    for (let half = 0; half < lastBeat * 2; half++) {
      const mark = halves[half % halves.length];
      if (mark === '.') continue;
      const [at, force] = [time(half / 2) + stray(), (mark === 'X' ? 0.9 : 0.5) + chance.between(-0.07, 0.07)];
      tape.lay(play({ pitch, seconds: 1, force }, chance), { ...place, at });
      // Wood on the rim carries the strong beats where a small speaker has no depth.
      if (play === drum && mark === 'X') tape.lay(block({ pitch: 500, seconds: 1, force }, chance), { ...place, at, loud: 0.35 });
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
