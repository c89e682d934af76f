import { ramps } from '../palette.ts';
import { blur, group, mirror, move, n, oval } from '../svg.ts';
import { face, skinOf, type Shape } from './face/face.ts';
import { coat } from './coat.ts';
import { emptyCollar, neck, type Outfit } from './dress.ts';
import { detail, type Detail } from './extras.ts';
import { cutForWomen, garment } from './garments.ts';
import { childHair } from './hair/child.ts';
import { tiara } from './hair/tiaras.ts';
import { toneOf } from './hair/tone.ts';
import { womanHair } from './hair/woman.ts';
import type { GestureName } from './gestures.ts';
import { hat } from './hats.ts';
import type { Headgear } from './hats/hat.ts';
import { stance, type Stance } from './poses.ts';
import { prop } from './props.ts';
import { aside, type Held } from './props/held.ts';
import { complete, type Person, type Traits } from './traits.ts';

export type { Role, Traits } from './traits.ts';

export interface Layers {
  /** Behind everything: a cloak, the chair or the horse. */
  cloak: string;
  plume: string;
  hairBack: string;
  /** From the belt down. */
  legs: string;
  body: string;
  held: string;
  head: string;
  skin: string;
  /** Where the figure meets the ground. */
  floor: number;
}

function headgear(person: Person): Headgear {
  const { child, mop, turn, holds, hairColour } = person;
  const [jewel, accent] = [ramps[person.jewel], ramps[person.accent]];
  if (child) return childHair(mop, jewel);
  if (!person.hat) {
    const hair = womanHair(person, jewel, accent, holds === 'none' && turn < 0 ? 1 : -1);
    return { ...hair, front: hair.front + (person.tiara ? tiara(person.tiara, jewel) : '') };
  }
  return hat(person.hat, { tone: toneOf(hairColour), skin: skinOf(person), jewel, metal: ramps[person.metal] });
}

/** Torso and arms. Two free arms hide their hands in each other's sleeves; a single free arm shows its hand. */
function upperBody({ torso, sleeve, over = '' }: Outfit, held: Held, [left, right]: Person['arms']): string {
  const together = !held.left && !held.right && left === right;
  const free = (arm: GestureName) => (arm === 'fold' && !together ? 'rest' : arm);
  return (
    torso +
    mirror(sleeve(held.left ?? free(left), !!held.left, held.reach?.left)) +
    sleeve(held.right ?? free(right), !!held.right, held.reach?.right) +
    over
  );
}

const lowerBody = ({ lower, guards = '' }: Outfit, pose?: Stance) =>
  pose ? pose.legs + (pose.bare ? '' : guards) + (pose.before ?? '') : lower;

const embellish = (outfit: Outfit, details: readonly Detail[]): Outfit => ({
  ...outfit,
  back: details.map(({ back = '' }) => back).join('') + (outfit.back ?? ''),
  lower: outfit.lower + (outfit.guards ?? '') + details.map(({ lower = '' }) => lower).join(''),
  torso: outfit.torso + details.map(({ torso = '' }) => torso).join(''),
  over: (outfit.over ?? '') + details.map(({ over = '' }) => over).join(''),
});

/** The breadth of the body for each shape of the face. */
const build: Record<Shape, number> = { lean: 0.93, long: 0.96, heart: 0.98, oval: 1, round: 1.05, square: 1.06 };

/** The figure in layers, so that the player's head, robe and rank can be separate pictures that fit together. */
export function layers(given: Traits): Layers {
  const person = complete(given);
  const { woman, child, turn } = person;
  const skin = skinOf(person);
  const accent = ramps[person.accent];
  const dress = {
    robe: ramps[person.robe],
    trim: ramps[person.trim],
    accent,
    metal: ramps[person.metal],
    weave: person.weave,
    skin,
    neck: person.headless ? emptyCollar : neck(skin),
    badge: person.badge,
  };
  const outfit = embellish(
    child ? coat(dress) : garment(person.wears, dress),
    person.extras.map((extra) => detail(extra, dress)),
  );
  const pose = person.pose === 'stand' ? undefined : stance(person.pose, dress);
  const thing = prop(person.holds, { accent, skin });
  const held = person.aside ? aside(thing) : thing;
  const hair = headgear(person);
  const size = child ? 1.12 : 1.2;
  const tilt = (part = '') =>
    part ? group(`translate(0 ${64 - 60 * size}) rotate(${turn * (woman ? 3.4 : 1.4)} 0 60) scale(${size})`, part) : '';
  const cut = woman && !child && !cutForWomen(person.wears) ? 0.88 : 1;
  const broad = person.stout ? 1.15 : child ? 1 : cut * build[person.shape];
  // The weight rests on one foot: the hips give way to one side, the shoulders follow, and the other foot stands ahead.
  const free = !child && !pose;
  const hip = free ? -turn * 7 : 0;
  const placed = (transform: string, part: string) =>
    part ? group(`${transform} translate(0 100) scale(${broad} 1) translate(0 -100)`, part) : '';
  const lean = (part = '') => placed(free ? `rotate(${n(turn * 2.6)} 0 80)` : `skewX(${n(turn)})`, part);
  const tread = (part: string) =>
    free ? placed(`matrix(${turn < 0 ? -1 : 1} 0 ${n(-hip / 378)} 1 ${n(hip + (hip * 232) / 378)} 0)`, part) : lean(part);
  return {
    cloak:
      placed(`translate(0 100) scale(${pose?.cloak.join(' ') ?? 1}) translate(0 -100)`, outfit.back ?? '') +
      lean((held.back ?? '') + (pose?.behind ?? '')),
    plume: tilt(hair.plume),
    hairBack: tilt(hair.back),
    legs: tread(lowerBody(outfit, pose)),
    body: lean(upperBody(outfit, held, person.arms)),
    held: lean(held.front),
    head: tilt(face(person) + hair.front),
    skin,
    floor: pose?.floor ?? (child ? 356 : 610),
  };
}

/** The shadow on the ground. It is so flat that it fits into the twelve pixels that pictures leave below the feet. */
export const groundShadow = (floor: number, wide = 126) => blur(4.5, oval(10, floor - 7, wide, 9, '#2b1b17', { opacity: 0.45 }));

/** Full figure with its feet at (x, y); 790 units tall with headgear, 5.5 heads. */
export function figure(traits: Traits, x: number, y: number, scale = 1): string {
  const { cloak, plume, hairBack, legs, body, held, head, floor } = layers(traits);
  const height = scale * (traits.height ?? 1);
  const shade = traits.role === 'child' ? 74 : traits.pose === 'ride' ? 210 : traits.pose === 'kneel' ? 170 : 126;
  return move(
    x,
    y,
    group(
      `scale(${n(height)}) translate(0 ${-floor})`,
      groundShadow(floor, shade),
      cloak,
      plume,
      hairBack,
      legs,
      body,
      head,
      held,
    ),
  );
}

/**
 * Half figure for cards and conversations; (x, y) is the chin. It has no plumes, because the frame that cuts the figure off would leave
 * only stumps of them.
 */
export function bust(traits: Traits, x: number, y: number, scale = 1): string {
  const { cloak, hairBack, body, held, head } = layers(traits);
  return move(x, y, group(`scale(${scale}) translate(0 -64)`, cloak, hairBack, body, head, held));
}
