import { Chance } from '../chance.ts';
import { ramps, type RampName } from '../palette.ts';
import { blur, group, move, n, oval } from '../svg.ts';
import type { Weave } from './cloth.ts';
import { face, skinOf, type FaceTraits } from './face.ts';
import { armour } from './armour.ts';
import { coat } from './coat.ts';
import type { Body } from './dress.ts';
import { gown } from './gown.ts';
import { courtRobe, scholarRobe } from './robes.ts';
import { childHair, womanHair, type WomanHair } from './hair.ts';
import { hat, type Hat } from './hats.ts';
import { prop, type Prop } from './props.ts';

export type Role = 'scholar' | 'official' | 'general' | 'wife' | 'child';

/** Everything that tells one person from another. What a recipe leaves out, the seed decides. */
export interface Traits extends FaceTraits {
  role: Role;
  seed: string | number;
  robe?: RampName;
  trim?: RampName;
  weave?: Weave;
  hat?: Hat;
  hair?: WomanHair;
  flower?: RampName;
  holds?: Prop;
  golden?: boolean;
  badge?: 'crane' | 'lion';
  /** Sleeves joined before the body, or one arm hanging at the side. */
  stance?: 'joined' | 'open';
}

/** Robe and trim are chosen together: free pairs of ramps clash. */
const pairs: Record<Role, readonly (readonly [RampName, RampName])[]> = {
  scholar: [
    ['paper', 'indigo'],
    ['jade', 'ink'],
    ['indigo', 'silver'],
    ['silver', 'plum'],
    ['moss', 'sandal'],
  ],
  official: [
    ['cinnabar', 'ink'],
    ['indigo', 'ink'],
    ['plum', 'ink'],
    ['jade', 'ink'],
  ],
  general: [
    ['cinnabar', 'sandal'],
    ['indigo', 'cinnabar'],
    ['ink', 'cinnabar'],
    ['jade', 'cinnabar'],
  ],
  wife: [
    ['rose', 'plum'],
    ['jade', 'rose'],
    ['paper', 'cinnabar'],
    ['plum', 'jade'],
    ['indigo', 'rose'],
    ['cinnabar', 'gold'],
  ],
  child: [
    ['cinnabar', 'gold'],
    ['jade', 'cinnabar'],
    ['rose', 'plum'],
    ['indigo', 'cinnabar'],
  ],
};

function complete(given: Traits): Required<Omit<Traits, 'complexion'>> & Traits {
  const chance = new Chance(`${given.role}/${given.seed}`);
  const [robe, trim] = chance.pick(pairs[given.role]);
  const woman = given.role === 'wife';
  const child = given.role === 'child';
  const age = woman || child ? 0.2 : chance.between(0.2, 0.9);
  const drawn = {
    woman,
    child,
    age,
    robe,
    trim,
    forehead: woman,
    turn: chance.pick([-1, -0.6, 0.6, 1]),
    tan:
      woman || child ? chance.between(0, 0.12) : given.role === 'general' ? chance.between(0.35, 0.7) : chance.between(0.08, 0.3),
    mood: given.role === 'general' ? 'stern' : chance.pick(['calm', 'smile'] as const),
    beard:
      woman || child
        ? 'none'
        : given.role === 'general'
          ? chance.pick(['full', 'moustache', 'none'] as const)
          : age > 0.55
            ? chance.pick(['long', 'goatee'] as const)
            : chance.pick(['none', 'moustache', 'goatee'] as const),
    weave: chance.pick(['clouds', 'roundels', 'plain'] as const),
    hat:
      given.role === 'official'
        ? 'gauze'
        : given.role === 'general'
          ? chance.pick(['helmet', 'winged'] as const)
          : chance.pick(['scholar', 'coronet', 'ribbon'] as const),
    hair: chance.pick(['clouds', 'loops', 'crown', 'side'] as const),
    flower: chance.pick(['rose', 'cinnabar', 'gold'] as const),
    holds: woman
      ? chance.pick(['roundFan', 'flower', 'none'] as const)
      : child
        ? chance.pick(['pinwheel', 'none'] as const)
        : given.role === 'official'
          ? 'tablet'
          : given.role === 'general'
            ? chance.pick(['halberd', 'sword'] as const)
            : chance.pick(['featherFan', 'scroll', 'book'] as const),
    golden: chance.next() > 0.5,
    look: {
      eyes: chance.between(-1, 1),
      slant: chance.between(-0.6, 1),
      apart: chance.between(-1, 1),
      jaw: chance.between(-1, 1),
      brows: chance.between(-1, 1),
      mouth: chance.between(-1, 1),
    },
    badge: 'crane',
    stance: chance.pick(['joined', 'open'] as const),
  } as const;
  return { ...drawn, ...given };
}

export interface Layers {
  cloak: string;
  hairBack: string;
  body: string;
  held: string;
  head: string;
}

/** The figure in layers, so that the player's head, robe and rank can be separate pictures that fit together. */
export function layers(given: Traits): Layers {
  const t = complete(given);
  const [robe, trim, flower] = [ramps[t.robe], ramps[t.trim], ramps[t.flower]];
  const skin = skinOf(t);
  const dress = { robe, trim, weave: t.weave, skin };
  const bodies: Record<Role, () => Body> = {
    scholar: () => scholarRobe(dress, t.stance === 'joined'),
    official: () => courtRobe(dress, t.badge),
    general: () => armour(dress, t.golden),
    wife: () => gown(dress, flower),
    child: () => coat(dress),
  };
  const body = bodies[t.role]();
  const hair = t.woman
    ? womanHair(t.hair, trim, flower, t.holds === 'none' && t.turn < 0 ? 1 : -1)
    : t.child
      ? childHair(trim, t.hair === 'loops')
      : hat(t.hat, t.role === 'official' ? ramps.jade : trim, t.age);
  const size = t.child ? 1.12 : 1.2;
  const tilt = (part: string) =>
    group(`translate(0 ${64 - 60 * size}) rotate(${t.turn * (t.woman ? 3.4 : 1.4)} 0 60) scale(${size})`, part);
  const held = prop(t.holds, flower, skin);
  // The weight rests on one foot: everything below the shoulders leans a little against the turn of the head.
  const lean = (part: string) =>
    part ? group(`translate(0 100) skewX(${n(t.turn * (t.woman ? 2.4 : 1))}) translate(0 -100)`, part) : '';
  return {
    cloak: lean(body.back),
    hairBack: tilt(hair.back),
    body: lean(held.back + body.front),
    held: lean(held.front),
    head: tilt(face(t) + hair.front),
  };
}

/** Full figure standing on (x, y); 790 units tall with headgear, 5.5 heads. */
export function figure(traits: Traits, x: number, y: number, scale = 1): string {
  const { cloak, hairBack, body, held, head } = layers(traits);
  const feet = traits.role === 'child' ? 356 : 610;
  return move(
    x,
    y,
    group(
      `scale(${scale}) translate(0 ${-feet})`,
      blur(7, oval(12, feet - 2, traits.role === 'child' ? 74 : 126, 13, '#2b1b17', { opacity: 0.42 })),
      cloak,
      hairBack,
      body,
      head,
      held,
    ),
  );
}

/** Half figure for cards and conversations, cut by whatever frame it stands in; (x, y) is the chin. */
export function bust(traits: Traits, x: number, y: number, scale = 1): string {
  const { cloak, hairBack, body, held, head } = layers(traits);
  return move(x, y, group(`scale(${scale}) translate(0 -64)`, cloak, hairBack, body, head, held));
}
