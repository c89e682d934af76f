/** A written note: degree of the scale in octaves and steps, or none for a rest. */
export interface Written {
  /** Steps above the tonic. */
  readonly step: number | undefined;
  readonly beat: number;
  readonly beats: number;
  readonly bound: boolean;
}

const scale: Readonly<Record<string, number>> = { 1: 0, 2: 2, 3: 4, 4: 5, 5: 7, 6: 9, 7: 11 };
const sign = /^(~?)([0-7])([',]*)([_.-]*)$/;

/**
 * Reads numbered notation. 1 to 7 are the degrees of the scale and 0 a rest; ' and , lie an octave above and below; "_" halves a
 * beat, "-" adds one, "." adds half; "~" binds a note to the one before it. Every bar must be full: that finds most slips.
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
