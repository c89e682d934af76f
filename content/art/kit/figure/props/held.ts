import { ramps, type Ramp } from '../../palette.ts';
import { group, line, type Point } from '../../svg.ts';
import type { GestureName } from '../gestures.ts';
import { hand, type Hand } from '../hands.ts';

/** A thing in the hands, with the hands, and what the arms do to hold it. An arm left out is free. */
export interface Held {
  left?: GestureName;
  right?: GestureName;
  /** The places of hands that aren't where the gesture leads. That of the left hand is given as if it were the right one. */
  reach?: { readonly left?: Point; readonly right?: Point };
  /** Behind the body. */
  back?: string;
  front: string;
}

export interface HeldDress {
  accent: Ramp;
  skin: string;
}

export type HeldMaker = (dress: HeldDress) => Held;
type Drawing = (accent: Ramp) => string;

/** A handle or rod of wood. */
export const rod = (d: string, width = 7, wood: Ramp = ramps.sandal) =>
  line(d, wood.deep, width) + line(d, wood.light, width * 0.42);

/** The hand at the left of the picture. */
export const leftHand = (kind: Hand, x: number, y: number, turn: number, skin: string) =>
  group(`translate(${x} ${y}) scale(-1 1)`, hand(kind, 0, 0, turn, skin));

/** Lifted in one hand, which closes on (0, 0); the thing leans outwards by `turn`. */
export const raised =
  (draw: Drawing, kind: Hand = 'fist', turn = 10): HeldMaker =>
  ({ accent, skin }) => ({
    right: 'raise',
    front: group(`translate(37 156) rotate(${turn}) scale(1.18)`, draw(accent)) + hand(kind, 37, 158, turn, skin),
  });

/** Held low before the belt by one hand at (0, 0). */
export const lowered =
  (draw: Drawing, turn = 0): HeldMaker =>
  ({ accent, skin }) => ({
    right: 'fold',
    front: group(`translate(24 208) rotate(${turn})`, draw(accent)) + hand('fist', 24, 208, 14 + turn, skin),
  });

/** Moves a thing that is held before the body to its side, for robes whose chest should be seen. */
export function aside(held: Held): Held {
  const way = held.right === 'raise' ? [72, 92] : [85, 42];
  return { ...held, right: 'staff', front: group(`translate(${way.join(' ')})`, held.front) };
}

/** Carried before the belt on both palms; it stands on y = 0. */
export const carried =
  (draw: Drawing, reach = 32): HeldMaker =>
  ({ accent, skin }) => ({
    left: 'fold',
    right: 'fold',
    front:
      group('translate(0 206) scale(1.16)', draw(accent)) +
      leftHand('palm', -reach, 212, 0, skin) +
      hand('palm', reach + 2, 212, 0, skin),
  });

/** As tall as a man or a little taller, its foot on the ground at y = 612. */
export const tall =
  (draw: Drawing): HeldMaker =>
  ({ accent, skin }) => ({
    right: 'staff',
    front: group('translate(110 612) scale(0.91) translate(0 -612)', draw(accent)) + hand('fist', 109, 250, 6, skin),
  });

/** A thing in each hand beside the body, closed on (0, 0). */
export const paired =
  (draw: Drawing, turn = 12): HeldMaker =>
  ({ accent, skin }) => {
    const one = group(`translate(110 250) rotate(${turn})`, draw(accent)) + hand('fist', 109, 252, turn, skin);
    return { left: 'staff', right: 'staff', front: one + group('scale(-1 1)', one) };
  };
