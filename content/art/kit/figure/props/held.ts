import { group } from '../../svg.ts';
import type { Ramp } from '../../palette.ts';
import type { GestureName } from '../gestures.ts';
import { hand, type Hand } from '../hands.ts';

/** A thing in the hands, with the hands, and what the arms do to hold it. An arm left out is free. */
export interface Held {
  left?: GestureName;
  right?: GestureName;
  /** Behind the body. */
  back?: string;
  front: string;
}

export interface HeldDress {
  accent: Ramp;
  skin: string;
}

export type HeldMaker = (dress: HeldDress) => Held;

/** The hand at the left of the picture. */
export const leftHand = (kind: Hand, x: number, y: number, turn: number, skin: string) =>
  group(`translate(${x} ${y}) scale(-1 1)`, hand(kind, 0, 0, turn, skin));
