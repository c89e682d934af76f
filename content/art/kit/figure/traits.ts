import { Chance } from '../chance.ts';
import type { RampName } from '../palette.ts';
import type { Weave } from './cloth.ts';
import type { Creature } from './emblems.ts';
import type { Extra } from './extras.ts';
import type { FaceTraits } from './face/face.ts';
import { closelyCut, type Garment } from './garments.ts';
import type { GestureName } from './gestures.ts';
import type { Coiffure } from './hair/coiffures.ts';
import type { Mop } from './hair/child.ts';
import type { Fringe } from './hair/fringes.ts';
import { black, white } from './hair/tone.ts';
import type { Tresses } from './hair/tresses.ts';
import type { Hat } from './hats.ts';
import type { Pose } from './poses.ts';
import type { Prop } from './props.ts';

export type Role = 'scholar' | 'official' | 'general' | 'wife' | 'child';

interface Attire {
  wears: Garment;
  robe: RampName;
  trim: RampName;
  /** Flowers, scarves, tassels. */
  accent: RampName;
  /** Cloth and jewels on the head; the trim's colour if left out. */
  jewel: RampName;
  metal: RampName;
  weave: Weave;
  badge: Creature;
  /** Women without one show their hair. */
  hat?: Hat | undefined;
  hair: Coiffure;
  fringe: Fringe;
  tresses: Tresses;
  /** Leaves of a woman's coronet, 0 without one. */
  tiara: number;
  /** A child's hair. */
  mop: Mop;
  holds: Prop;
  /** Holds it beside the body, where it hides nothing on the chest. */
  aside: boolean;
  /** What the arms do, left and right in the picture, as far as they hold nothing. */
  arms: readonly [GestureName, GestureName];
  pose: Pose;
  /** Details on top of the garment. */
  extras: readonly Extra[];
  stout: boolean;
  /** The head is a picture of its own, and brings the neck. */
  headless: boolean;
  /** Of the usual height. */
  height: number;
}

export interface Person extends FaceTraits, Attire {
  role: Role;
  seed: string | number;
}

/** Everything that tells one person from another. What a recipe leaves out, the seed decides. */
export type Traits = Pick<Person, 'role' | 'seed'> & Partial<Person>;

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

type Choices = { readonly [Key in 'wears' | 'hat' | 'holds' | 'mood' | 'brows']: readonly Person[Key][] };

const habits: Record<Role, Choices> = {
  scholar: {
    wears: ['scholar', 'scholar', 'crane'],
    hat: ['scholar', 'turned', 'coronet', 'ribbon', 'recluse'],
    holds: ['featherFan', 'scroll', 'book', 'foldingFan', 'none'],
    mood: ['calm', 'smile'],
    brows: ['soft', 'soft', 'straight', 'thick'],
  },
  official: {
    wears: ['court'],
    hat: ['gauze'],
    holds: ['tablet'],
    mood: ['calm', 'smile'],
    brows: ['soft', 'thick', 'straight'],
  },
  general: {
    wears: ['scales', 'bright', 'strips', 'brocade'],
    hat: ['helmet', 'winged', 'tiger', 'furred'],
    holds: ['halberd', 'sword', 'spear', 'glaive'],
    mood: ['stern', 'calm', 'smile'],
    brows: ['sword', 'thick', 'fierce'],
  },
  wife: {
    wears: ['gown', 'jacket', 'coat'],
    hat: [],
    holds: ['roundFan', 'flower', 'none', 'foldingFan', 'tea'],
    mood: ['calm', 'smile', 'smile'],
    brows: ['willow', 'willow', 'soft'],
  },
  child: {
    wears: ['scholar'],
    hat: ['ribbon'],
    holds: ['pinwheel', 'none'],
    mood: ['smile', 'smile', 'laugh'],
    brows: ['short'],
  },
};

const atEase: readonly Person['arms'][] = [
  ['fold', 'fold'],
  ['hang', 'fold'],
];
const ready: readonly Person['arms'][] = [
  ['hip', 'hang'],
  ['hang', 'hip'],
  ['hang', 'hang'],
];

export function complete(given: Traits): Person {
  const chance = new Chance(`${given.role}/${given.seed}`);
  const { role } = given;
  const [robe, trim] = chance.pick(pairs[role]);
  const habit = habits[role];
  const woman = given.woman ?? role === 'wife';
  const child = role === 'child';
  const age = given.age ?? (woman || child ? 0.2 : chance.between(0.2, 0.9));
  const wears = given.wears ?? chance.pick(habit.wears);
  const drawn: Omit<Person, 'role' | 'seed' | 'complexion' | 'jewel'> = {
    woman,
    child,
    age,
    robe,
    trim,
    turn: chance.pick([-1, -0.6, 0.6, 1]),
    tan: woman || child ? chance.between(0, 0.12) : role === 'general' ? chance.between(0.35, 0.7) : chance.between(0.08, 0.3),
    shape: chance.pick(['oval', 'oval', 'round', 'long', 'heart', 'lean', 'square']),
    eyes: chance.pick(
      woman || child ? ['almond', 'round', 'gentle', 'phoenix'] : ['almond', 'almond', 'phoenix', 'calm', 'gentle'],
    ),
    iris: chance.pick(['#5a3521', '#4a2a1b', '#6a4428']),
    brows: chance.pick(habit.brows),
    nose: chance.pick(['straight', 'straight', 'broad', 'small', 'hooked']),
    mood: chance.pick(habit.mood),
    beard:
      woman || child
        ? 'none'
        : role === 'general'
          ? chance.pick(['full', 'moustache', 'none', 'short'])
          : age > 0.55
            ? chance.pick(['long', 'goatee', 'three'])
            : chance.pick(['none', 'moustache', 'goatee', 'thin']),
    mark: woman && !child ? chance.pick(['petals', 'petals', 'flame', 'moon', 'pearl']) : 'none',
    hairColour: age > 0.7 ? white : black,
    look: {
      eyes: chance.between(-1, 1),
      apart: chance.between(-1, 1),
      jaw: chance.between(-1, 1),
      brows: chance.between(-1, 1),
      mouth: chance.between(-1, 1),
    },
    wears,
    accent: chance.pick(['rose', 'cinnabar', 'gold']),
    metal: role === 'official' ? 'jade' : chance.pick(['gold', 'silver']),
    weave: chance.pick(['clouds', 'roundels', 'plain', 'bamboo']),
    badge: chance.pick(['crane', 'goose', 'egret', 'duck', 'qilin', 'lion', 'tiger', 'bear']),
    hat: role === 'wife' ? undefined : chance.pick(habit.hat),
    hair: chance.pick(['clouds', 'loops', 'crown', 'side', 'lotus', 'butterfly', 'ingot', 'knot']),
    fringe: chance.pick(['parted', 'parted', 'swept', 'wisps']),
    tresses: chance.pick(['fore', 'long', 'plait', 'up']),
    tiara: 0,
    mop: chance.pick(['buns', 'blossoms', 'tuft', 'tails']),
    holds: chance.pick(habit.holds),
    aside: false,
    arms: chance.pick(closelyCut(wears) ? ready : atEase),
    pose: 'stand',
    extras: [],
    stout: false,
    headless: false,
    height: 1,
  };
  const person = { ...drawn, ...given };
  return { ...person, jewel: given.jewel ?? (role === 'official' ? 'jade' : person.trim) };
}
