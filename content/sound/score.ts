import type { Chance } from '../art/kit/chance.ts';
import { read, type Written } from './notation.ts';
import type { beaters, PlayerName } from './players.ts';

export interface Phrase {
  /** The melody in numbered notation (notation.ts). */
  readonly tune: string;
  /** The instrument that plays it, and the one that plays its repetition. */
  readonly by: readonly [PlayerName, PlayerName];
  /** The low note below each bar, in numbered notation. */
  readonly ground: string;
  readonly loud?: number;
}

export interface Score {
  /** The keynote as a MIDI number: 60 is the middle C. */
  readonly tonic: number;
  /** Beats a minute. */
  readonly tempo: number;
  /** By how much the tempo slows down at the end of each phrase: little with a drum, much for a lute alone. */
  readonly sway: number;
  readonly beatsInBar: number;
  /**
   * The accompaniment: an instrument, and for each half beat a note in steps of the five-note scale above the ground, or a dot.
   */
  readonly figure: readonly [by: PlayerName, steps: string];
  /** Drums and the like, with a sign for each half beat: X for a strong beat, x for a weak one. The pattern repeats itself. */
  readonly beats?: Partial<Record<keyof typeof beaters, string>>;
  /** Whether reeds hold the ground as a long tone. */
  readonly held?: boolean;
  /** The ground of the bars in which only the accompaniment plays: at the start, and before the melody is repeated. */
  readonly waits: string;
  readonly phrases: readonly Phrase[];
}

/** The longest time, in seconds, for which the melody goes on without a rest. */
export function longestBreath({ phrases, tempo, beatsInBar }: Score): number {
  let [sung, longest] = [0, 0];
  for (const { step, beats } of phrases.flatMap(({ tune }) => read(tune, beatsInBar))) {
    sung = step === undefined ? 0 : sung + beats;
    longest = Math.max(longest, sung);
  }
  return (longest * 60) / tempo;
}

/** A phrase at its place in the piece. Where only the accompaniment plays, it has no notes. */
export interface Passage {
  readonly notes: readonly Written[];
  readonly by: PlayerName;
  /** The instrument that plays some notes of the melody an octave lower. */
  readonly second: PlayerName;
  readonly roots: readonly number[];
  readonly loud: number;
  /** Its first beat, counted from the start of the piece. */
  readonly start: number;
  readonly beats: number;
}

const fiveNotes = [0, 2, 4, 7, 9];
/** Returns the note that lies so many steps of the five-note scale above another. */
export function above(root: number, steps: number): number {
  const octave = Math.floor(root / 12);
  const from = octave * 5 + fiveNotes.findLastIndex((note) => note <= root - octave * 12) + steps;
  return Math.floor(from / 5) * 12 + fiveNotes.at(from % 5)!;
}

/** Ornaments a tune for its repetition: many notes that last a beat are divided, and the second half leads to the next note. */
function adorn(notes: readonly Written[], chance: Chance): Written[] {
  return notes.flatMap((note, i) => {
    const [from, next] = [note.step, notes[i + 1]];
    if (from === undefined || next?.step === undefined || next.bound) return [note];
    // Only whole beats change: notes between the beats make a tune recognisable.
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

/**
 * All phrases as they are written, and then once more, with ornaments and other instruments. Both times the accompaniment begins
 * alone.
 */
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
      // The instrument that has played the tune before now accompanies it.
      if (pass) return passage(ground, adorn(notes, chance), by[1], by[0] === by[1] ? breaker : by[0], loud);
      return passage(ground, notes, by[0], breaker, loud);
    }),
  ]);
}
