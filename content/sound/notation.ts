/** A note of a written tune, or a rest. */
export interface Written {
  /** Semitones above the keynote, or `undefined` for a rest. */
  readonly step: number | undefined;
  readonly beat: number;
  readonly beats: number;
  readonly bound: boolean;
}

const scale: Readonly<Record<string, number>> = { 1: 0, 2: 2, 3: 4, 4: 5, 5: 7, 6: 9, 7: 11 };
const sign = /^(~?)([0-7])([',]*)([_.-]*)$/;

/**
 * Reads a tune in numbered notation. 1 to 7 are the degrees of the scale, and 0 is a rest. After a number, "'" raises the note by
 * an octave and "," lowers it; "_" halves its length, "-" adds a beat, and "." makes it half as long again. "~" before a number
 * binds the note to the one before it. "|" separates bars. A bar with too many or too few beats is an error, which finds most
 * typing mistakes.
 */
export function read(tune: string, beatsInBar: number): Written[] {
  let beat = 0;
  let sounds = false;
  return tune.split('|').flatMap((bar, number) => {
    const start = beat;
    const notes = bar
      .trim()
      .split(/\s+/)
      .map((text): Written => {
        const [, bind, degree = '', octaves = '', length = ''] = sign.exec(text) ?? [];
        if (!degree) throw new Error(`"${text}" in bar ${number + 1} of "${tune}" is no note`);
        const count = (mark: string, all: string) => all.split(mark).length - 1;
        const beats = (1 / 2 ** count('_', length) + count('-', length)) * (length.includes('.') ? 1.5 : 1);
        const step = degree === '0' ? undefined : scale[degree]! + 12 * (count("'", octaves) - count(',', octaves));
        const note = { step, beat, beats, bound: bind === '~' };
        if (note.bound && (!sounds || step === undefined))
          throw new Error(`"${text}" in bar ${number + 1} of "${tune}" binds no two tones`);
        sounds = step !== undefined;
        beat += beats;
        return note;
      });
    if (Math.abs(beat - start - beatsInBar) > 1e-6) throw new Error(`Bar ${number + 1} of "${tune}" has ${beat - start} beats`);
    return notes;
  });
}
