import { Chance } from '../art/kit/chance.ts';
import { reeds } from './instruments/breath.ts';
import { block, drum } from './instruments/struck.ts';
import { ease, rate } from './instruments/wave.ts';
import type { Written } from './notation.ts';
import { beaters, type PlayerName, players } from './players.ts';
import { above, type Passage, passagesOf, type Score } from './score.ts';
import { Tape } from './studio.ts';

/**
 * Returns a function from beats to seconds. So that it sounds like people, the tempo varies a little. It slows down towards the
 * end of each phrase, and most in the last bar.
 */
function clockOf(passages: readonly Passage[], { tempo, sway, beatsInBar }: Score, chance: Chance) {
  const lastBar = 2 * (passages.reduce((sum, { beats }) => sum + beats, 0) - beatsInBar);
  const halves = [0];
  for (const { beats } of passages) {
    for (let left = beats * 2; left > 0; left--) {
      const slower = sway * Math.max(0, (5 - left) / 2.5) + (halves.length > lastBar ? 0.25 : 0);
      halves.push(halves.at(-1)! + (30 / tempo) * (1 + slower + (chance.between(-1, 1) * sway) / 4));
    }
  }
  return (beat: number): number => {
    const half = Math.min(Math.floor(beat * 2), halves.length - 2);
    return halves[half]! + (halves[half + 1]! - halves[half]!) * (beat * 2 - half);
  };
}

/** A note, with its beat counted from the start of the piece. */
type Step = Pick<Written, 'beat' | 'beats'> & { readonly step: number };
/** A note with all notes that are bound to it: they are played as one tone. */
type Tone = readonly [Step, ...Step[]];

/** Joins bound notes to tones. Where the player's instrument can't bend a tone so far, a new tone begins. */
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

const pitchOf = (step: number) => 440 * 2 ** ((step - 69) / 12);

/** How long the last bar takes at least, so that its notes can die away before the music begins again. */
const lastBarSeconds = 4.6;

/** Plays a score. It ends in silence, so that it can be repeated without a seam. */
export function perform(name: string, score: Score): Float32Array {
  const { tonic, tempo, beatsInBar, figure, beats = {}, held = false } = score;
  const chance = new Chance(name);
  const passages = passagesOf(score, chance);
  const time = clockOf(passages, score, chance);
  const lastBeat = passages.reduce((sum, { beats }) => sum + beats, -beatsInBar);
  const tape = new Tape(Math.max(time(lastBeat + beatsInBar) + 0.8, time(lastBeat) + lastBarSeconds));
  const stray = () => chance.between(0, 0.02);

  const sing = (by: PlayerName, [first, ...bound]: Tone, force: number, loud: number) => {
    const { play, octave, ...place } = players[by];
    const pitch = (step: number) => pitchOf(tonic + step + octave * 12);
    const from = time(first.beat);
    const turns = bound.map(({ step, beat }) => ({ pitch: pitch(step), at: time(beat) - from }));
    const last = bound.at(-1) ?? first;
    const seconds = 0.96 * (time(last.beat + last.beats) - from);
    const sound = play({ pitch: pitch(first.step), seconds, force, turns }, chance);
    tape.lay(sound, { ...place, at: from + stray(), loud: place.loud * loud });
  };

  /** An ornament: puts a short higher note before a long one. */
  const grace = ([note]: Tone): Tone => {
    const beats = 0.06 * (tempo / 60);
    return [
      { step: above(note.step, 1), beat: note.beat, beats },
      { ...note, beat: note.beat + beats, beats: note.beats - beats },
    ];
  };

  const playMelody = (passage: Passage) => {
    const { by, second, loud, start, beats: length } = passage;
    const { bends, octave } = players[by];
    /** The loudness within a phrase, which rises and then falls. */
    const swell = (beat: number) => 0.78 + 0.32 * Math.sin(Math.PI * ((beat - start) / length) ** 0.8);
    for (const tone of tonesOf(passage, bends)) {
      const [{ beat, beats }] = tone;
      const force = 0.62 * swell(beat) + (beat % beatsInBar === 0 ? 0.14 : 0) + chance.between(0, 0.12);
      const isGraced = bends[1] > 2 && !tone[1] && beats >= 2 && chance.next() < 0.4;
      sing(by, isGraced ? grace(tone) : tone, force, loud * swell(beat));
    }
    for (const [note] of tonesOf(passage, [0, 0])) {
      if ((note.beat % beatsInBar) % 2) continue;
      const step = note.step + 12 * (octave - 1 - players[second].octave);
      sing(second, [{ ...note, step, beats: Math.max(note.beats, 1.5) }], 0.6, 0.35 * loud);
    }
  };

  const [breaker, steps] = figure;
  const broken = steps.replaceAll('|', '').trim().split(/\s+/);
  const breakGround = ({ notes, roots, start, beats: length }: Passage) => {
    const isSung = (at: number) => notes.some(({ step, beat, beats }) => step !== undefined && beat <= at && at < beat + beats);
    for (let half = 0; half < length * 2; half++) {
      const [beat, inBar] = [start + half / 2, half % (beatsInBar * 2)];
      const step = broken[(beat * 2) % broken.length]!;
      // In the last bar the accompaniment plays only its first notes, which ring on.
      if (step === '.' || (beat >= lastBeat && inBar > 2)) continue;
      const root = roots[Math.floor(half / (beatsInBar * 2))]!;
      const note = { step: above(root, Number(step)) - 12 * players[breaker].octave, beat, beats: 0.5 };
      const force = inBar ? 0.4 + chance.between(-0.08, 0.08) : 0.6;
      // The accompaniment is louder where the melody rests.
      sing(breaker, [note], force, isSung(half / 2) ? 0.44 : 0.62);
    }
  };

  const holdGround = ({ roots, start }: Passage) =>
    roots.forEach((root, bar) => {
      const [at, end] = [bar, bar + 1].map((bars) => time(start + bars * beatsInBar)) as [number, number];
      for (const step of [0, 3]) {
        const pitch = pitchOf(tonic + above(root, step));
        tape.lay(reeds({ pitch, seconds: end - at - 0.2, force: 0.4 }, chance), { at, loud: 0.08, hall: 0.5 });
      }
    });

  for (const passage of passages) {
    playMelody(passage);
    breakGround(passage);
    if (held) holdGround(passage);
  }

  for (const [name, pattern] of Object.entries(beats)) {
    const { play, pitch, ...place } = beaters[name as keyof typeof beaters];
    const halves = pattern.replaceAll(' ', '');
    for (let half = 0; half < lastBeat * 2; half++) {
      const mark = halves[half % halves.length];
      if (mark === '.') continue;
      const [at, force] = [time(half / 2) + stray(), (mark === 'X' ? 0.9 : 0.5) + chance.between(-0.07, 0.07)];
      tape.lay(play({ pitch, seconds: 1, force }, chance), { ...place, at });
      // Small speakers hardly play a drum's low tones, so a wooden block sounds with its strong beats.
      if (play === drum && mark === 'X') tape.lay(block({ pitch: 500, seconds: 1, force }, chance), { ...place, at, loud: 0.35 });
    }
  }
  return untilSilent(tape.develop(0.08, 0.7));
}

/** Cuts off the silence at the end. A long pause before the repetition would sound as if the music had ended. */
function untilSilent(sound: Float32Array): Float32Array {
  const breath = Math.round(0.3 * rate);
  const end = sound.findLastIndex((value) => Math.abs(value) > 0.004) + breath;
  return sound.subarray(0, end).map((value, i) => value * ease((end - 1 - i) / breath));
}
