import { fiddle, flute, pipe } from './instruments/breath.ts';
import { bell, block, cymbals, drum, gong, stageGong } from './instruments/struck.ts';
import { lute, pipa, zither } from './instruments/strings.ts';
import type { Instrument } from './instruments/wave.ts';
import type { Place } from './studio.ts';

export type PlayerName = 'zither' | 'pipa' | 'lute' | 'flute' | 'pipe' | 'fiddle' | 'bell';

/** An instrument in the orchestra: its loudness, its echo, and how many octaves above the written notes it sounds. */
interface Player extends Omit<Place, 'at'> {
  readonly play: Instrument;
  readonly octave: number;
  /** By how many semitones it can bend a tone down and up. A bound note that is further away is played as a new tone. */
  readonly bends: readonly [down: number, up: number];
}

const anywhere = [-24, 24] as const;
const nowhere = [0, 0] as const;

export const players: Readonly<Record<PlayerName, Player>> = {
  // The left hand can only press a string, which raises its pitch.
  zither: { play: zither, octave: 1, bends: [0, 3], loud: 0.54, hall: 0.3 },
  pipa: { play: pipa, octave: 1, bends: nowhere, loud: 0.66, hall: 0.24 },
  lute: { play: lute, octave: 0, bends: [-5, 5], loud: 0.5, hall: 0.34 },
  flute: { play: flute, octave: 1, bends: anywhere, loud: 0.24, hall: 0.4 },
  pipe: { play: pipe, octave: 1, bends: anywhere, loud: 0.23, hall: 0.5 },
  fiddle: { play: fiddle, octave: 1, bends: anywhere, loud: 0.22, hall: 0.36 },
  bell: { play: bell, octave: 1, bends: nowhere, loud: 0.28, hall: 0.45 },
};

export const beaters = {
  drum: { play: drum, pitch: 110, loud: 0.3, hall: 0.3 },
  block: { play: block, pitch: 830, loud: 0.4, hall: 0.3 },
  stageGong: { play: stageGong, pitch: 392, loud: 0.2, hall: 0.35 },
  cymbals: { play: cymbals, pitch: 2300, loud: 0.18, hall: 0.3 },
  gong: { play: gong, pitch: 98, loud: 0.22, hall: 0.4 },
};
