import type { Chance } from '../art/kit/chance.ts';
import { read, type Written } from './notation.ts';
import type { beaters, PlayerName } from './players.ts';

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
export interface Passage {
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

const fiveNotes = [0, 2, 4, 7, 9];
/** The note some steps of the five-note scale above another. */
export function above(root: number, steps: number): number {
  const octave = Math.floor(root / 12);
  const from = octave * 5 + fiveNotes.findLastIndex((note) => note <= root - octave * 12) + steps;
  return Math.floor(from / 5) * 12 + fiveNotes.at(from % 5)!;
}

/** The second time a tune comes with more notes: many a plain beat takes a step before it moves on. */
function adorn(notes: readonly Written[], chance: Chance): Written[] {
  return notes.flatMap((note, i) => {
    const [from, next] = [note.step, notes[i + 1]];
    if (from === undefined || next?.step === undefined || next.bound) return [note];
    // What falls between the beats is the tune's own character.
    if (note.beats !== 1 || note.beat % 1 || chance.next() < 0.4) return [note];
    const side = next.step > from ? 1 : -1;
    const after = above(from, side);
    const step = after === next.step ? above(from, -side) : after;
    return [
      { ...note, beats: 0.5 },
      { step, beat: note.beat + 0.5, beats: 0.5, bound: true },
    ];
  });
}

/** Each phrase as it is written, and then each once more, with more notes and in other hands. The accompaniment leads the way. */
export function passagesOf({ phrases, waits, beatsInBar, figure: [breaker] }: Score, chance: Chance): Passage[] {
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
