import type { Ramp } from '../../palette.ts';
import type { Tone } from '../hair/tone.ts';

/** A hat in layers: what lies behind the face, and what lies over it. */
export interface Headgear {
  /** Feathers and horsehair that rise behind all else, higher than a portrait reaches. */
  plume?: string;
  back?: string;
  front: string;
}

export interface HatDress {
  tone: Tone;
  skin: string;
  /** Colour of cloth and jewels. */
  jewel: Ramp;
}

export type HatMaker = (dress: HatDress) => Headgear;

/** Black gauze stiffened with lacquer. */
export const lacquer: Ramp = { light: '#6a5d54', mid: '#3c302d', dark: '#1f1615', deep: '#140c0c' };
