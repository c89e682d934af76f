import { Chance } from '../art/kit/chance.ts';
import { fiddle, flute, pipe, reeds } from './instruments/breath.ts';
import { bell, block, drum, gong, stageGong } from './instruments/struck.ts';
import { lute, pipa, zither } from './instruments/strings.ts';
import { rate, type Instrument } from './instruments/wave.ts';
import { read } from './notation.ts';
import { Tape, type Place, type Stereo } from './studio.ts';

/** A player: its place in the room, and how far above the written notes it sounds. */
interface Player extends Omit<Place, 'at'> {
  readonly play: Instrument;
  readonly octave: number;
}

const players = {
  zither: { play: zither, octave: 1, loud: 0.62, side: -0.3, hall: 0.3 },
  pipa: { play: pipa, octave: 1, loud: 0.66, side: 0.35, hall: 0.24 },
  lute: { play: lute, octave: 0, loud: 0.66, side: -0.1, hall: 0.34 },
  flute: { play: flute, octave: 1, loud: 0.24, side: 0.15, hall: 0.4 },
  pipe: { play: pipe, octave: 1, loud: 0.25, side: 0.1, hall: 0.5 },
  fiddle: { play: fiddle, octave: 1, loud: 0.22, side: -0.15, hall: 0.36 },
  bell: { play: bell, octave: 1, loud: 0.2, side: 0.2, hall: 0.45 },
} satisfies Record<string, Player>;

const beaters = {
  drum: { play: drum, pitch: 74, loud: 0.44, side: 0, hall: 0.3 },
  block: { play: block, pitch: 830, loud: 0.14, side: 0.45, hall: 0.3 },
  stageGong: { play: stageGong, pitch: 392, loud: 0.07, side: -0.4, hall: 0.35 },
  gong: { play: gong, pitch: 98, loud: 0.22, side: 0, hall: 0.4 },
};

export interface Phrase {
  /** Numbered notation, see there. */
  readonly tune: string;
  readonly by: keyof typeof players;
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
  readonly figure: readonly [by: keyof typeof players, steps: string];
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
  const from = fiveNotes.indexOf(((root % 12) + 12) % 12) + steps;
  return Math.floor(root / 12) * 12 + Math.floor(from / 5) * 12 + fiveNotes[from % 5]!;
}

/** Seconds for the last bar: its notes ring on, and after a breath the music begins anew. */
const lastBar = 4.6;

/** Plays a score. It ends in silence, so that it can be repeated without a seam. */
export function perform(name: string, score: Score): Stereo {
  const { tonic, tempo, beatsInBar, figure, beats = {}, held = false, phrases } = score;
  const chance = new Chance(name);
  const beat = 60 / tempo;
  const bar = beat * beatsInBar;
  const bars = phrases.reduce((sum, { ground }) => sum + ground.split(' ').length, 0);
  const tape = new Tape((bars - 1) * bar + Math.max(bar + 0.8, lastBar));
  // Nobody plays like a clock.
  const early = () => chance.between(0, 0.012);

  const sing = (
    by: keyof typeof players,
    at: number,
    note: { step: number; seconds: number; force: number; from?: number | undefined },
    loud = 1,
  ) => {
    const player = players[by];
    const pitch = (step: number) => pitchOf(tonic + step + player.octave * 12);
    const { step, from, ...rest } = note;
    tape.lay(player.play({ ...rest, pitch: pitch(step), from: from === undefined ? undefined : pitch(from) }, chance), {
      ...player,
      at: at + early(),
      loud: player.loud * loud,
    });
  };

  let start = 0;
  for (const { tune, by, ground, loud = 1 } of phrases) {
    let last: number | undefined;
    for (const { step, beat: on, beats: length, bound } of read(tune, beatsInBar)) {
      if (step !== undefined) {
        const force = 0.72 + (on % beatsInBar === 0 ? 0.14 : 0) + chance.between(-0.06, 0.06);
        sing(by, start + on * beat, { step, seconds: length * beat * 0.96, force, from: bound ? last : undefined }, loud);
      }
      last = step;
    }
    const roots = read(ground.replaceAll(' ', ' | '), 1);
    roots.forEach(({ step: root = 0 }, i) => {
      const from = start + i * bar;
      const isLast = start + (i + 1) * bar > bars * bar - 0.01;
      const [breaker, steps] = figure;
      steps.split(' ').forEach((step, half) => {
        // The last bar only sounds its ground and the octave, and rings out.
        if (step === '.' || (isLast && half > 2)) return;
        const force = half ? 0.4 + chance.between(-0.08, 0.08) : 0.6;
        sing(breaker, from + (half * beat) / 2, { step: above(root, Number(step)) - 12, seconds: beat, force }, 0.38);
      });
      if (held) {
        for (const step of [0, 3]) {
          const tone = reeds({ pitch: pitchOf(tonic + above(root, step)), seconds: bar - 0.2, force: 0.4 }, chance);
          tape.lay(tone, { at: from, loud: 0.045, side: step ? 0.5 : -0.5, hall: 0.5 });
        }
      }
    });
    start += roots.length * bar;
  }

  for (const [name, pattern] of Object.entries(beats)) {
    const { play, pitch, ...place } = beaters[name as keyof typeof beaters];
    const halves = pattern.replaceAll(' ', '');
    for (let half = 0; half < (bars - 1) * beatsInBar * 2; half++) {
      const mark = halves[half % halves.length];
      if (mark === '.') continue;
      const force = (mark === 'X' ? 0.9 : 0.5) + chance.between(-0.07, 0.07);
      tape.lay(play({ pitch, seconds: 1, force }, chance), { ...place, at: (half * beat) / 2 + early() });
    }
  }
  return untilSilent(tape.develop(0.08, 0.7));
}

/** Some last notes die away early; a listener would take the wait for the end of the music. */
function untilSilent([left, right]: Stereo): Stereo {
  const breath = 0.3 * rate;
  const end = left.findLastIndex((value) => Math.abs(value) > 0.004) + Math.round(breath);
  return [left.subarray(0, end), right.subarray(0, end)];
}
