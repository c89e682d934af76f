import type { Attribute } from '../../../content/config/book.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { miracles } from '../../../content/config/miracle.ts';
import { vipLevels } from '../../../content/config/vip.ts';
import { Action, Code, Response, Sex } from '../../../content/proto/messages.ts';
import { below, oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { givenName } from '../../people/names.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { changeTries, nextTry, type Pace, restoreTries, type Tries, triesNow } from '../../tries.ts';
import { strikes } from '../items/miracles.ts';
import { pay, resources, useUp } from '../items/purse.ts';
import { vipLevel } from '../items/recharge.ts';
import { checkLetters } from '../home/user.ts';
import { wives } from './wives.ts';

const GIFTED = 4;
const ONE_KEY_SEATS = 5;
const MOST_SEATS = 10;
const LEAST_VIGOUR = 2;
const AVATARS = 5;

interface Child {
  readonly id: number;
  readonly motherID: number;
  readonly sex: Sex;
  /** 1 to 5; it says how far the child can be brought. */
  readonly aptitude: number;
  readonly avatarID: number;
  name: string;
  level: number;
  exp: number;
  attributes: Record<Attribute, number>;
  vigour: Tries;
  /** What the examination has brought, 1 to 7; 0 until then, while the child lives in the nursery. */
  degree: number;
}

/** The nursery's beds, the evenings since the last birth, and all children that a player has ever had. */
const family = kept('family', () => ({ seats: 2, evenings: 0, children: [] as Child[] }));
export const children = (player: Player): readonly Child[] => family(player).children;
export const nurserySeats = (player: Player): number => family(player).seats;
export const childrenOf = (player: Player, wife: number): number =>
  children(player).filter(({ motherID }) => motherID === wife).length;

const atHome = (player: Player) => children(player).filter(({ degree }) => !degree);
/** The children who have passed the examination. */
export const grown = (player: Player) => children(player).filter(({ degree }) => degree);

// Birth

/** A child's aptitude is one of these, chosen by chance. */
const lots = [1, 1, 1, 1, 1, 1, 2, 2, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 5] as const;
/** After so many evenings without a birth a child is certain. For the first child there are fewer. */
const patienceFor = (player: Player) => (children(player).length ? 15 : 3);

/** An evening may bring a child, if there is a bed for it. */
export function maybeBear(player: Player, motherID: number, chance: number): void {
  const facts = family(player);
  if (atHome(player).length >= facts.seats) return;
  facts.evenings++;
  const luck = chance + (vipLevels[vipLevel(player)]?.birth_probability ?? 0);
  if (facts.evenings < patienceFor(player) && Math.random() >= luck) return;
  facts.evenings = 0;
  bear(player, motherID);
}

function bear(
  player: Player,
  motherID: number,
  sex: Sex = below(2) ? Sex.MALE : Sex.FEMALE,
  aptitude: number = oneOf(lots),
): Child {
  const child = {
    id: children(player).length + 1,
    motherID,
    sex,
    aptitude,
    avatarID: below(AVATARS),
    name: '',
    level: 1,
    exp: 0,
    attributes: { force: 5 * aptitude, intelligence: 5 * aptitude, politics: 5 * aptitude, charm: 5 * aptitude },
    vigour: { left: paceOf(player).limit, since: player.now },
    degree: 0,
  };
  family(player).children.push(child);
  return child;
}

// Training

const paceOf = (player: Player): Pace => ({
  limit: vipLevels[vipLevel(player)]?.train_children_energy_limit ?? LEAST_VIGOUR,
  every: 300,
});
const vigourOf = (player: Player, { vigour }: Child): number => triesNow(vigour, paceOf(player), player.now).left;
const highestLevel = ({ aptitude }: Child): number => 10 * aptitude;
const needFor = (level: number): number => 10 + 2 * level;
const canTrain = (player: Player, child: Child): boolean =>
  !!child.name && child.level < highestLevel(child) && vigourOf(player, child) > 0;

const childAtHome = (player: Player, id: number | null | undefined): Child =>
  atHome(player).find((child) => child.id === id) ?? refuse(Code.INVALID_ID);

/** Raises a child by a level. It gains more if its mother and the player are close. She may have been removed from the tables. */
function grow(player: Player, child: Child): void {
  const most = 3 + Math.round(Math.sqrt(wives(player)[child.motherID]?.intimacy ?? 0));
  child.level++;
  for (const kind of Object.keys(child.attributes) as Attribute[]) child.attributes[kind] += 1 + below(most);
}

function train(player: Player, child: Child) {
  const level = child.level;
  const isGifted = strikes(player, GIFTED);
  changeTries(child.vigour, paceOf(player), player.now, -1);
  child.exp += 10 * (isGifted ? miracles[GIFTED]!.param : 1);
  while (child.level < highestLevel(child) && child.exp >= needFor(child.level)) {
    child.exp -= needFor(child.level);
    grow(player, child);
  }
  if (child.level === highestLevel(child)) child.exp = 0;
  did(player, 'childTraining');
  return { ChildID: child.id, Upgrade: child.level > level, Miracle: isGifted };
}

/** Skips a childhood: the child has learnt all it can and waits for the examination, or has passed it with a degree. */
export function bringUp(player: Player, motherID: number, sex: Sex, degree: number): Child {
  const child = bear(player, motherID, sex, Math.min(Math.max(1, degree - 1), 5));
  while (child.level < highestLevel(child)) grow(player, child);
  return Object.assign(child, { name: givenName(sex, Math.random), degree });
}

/** A pill gives a child all its vigour back. */
export const restoreVigour = (player: Player, id: number | null): void =>
  restoreTries(childAtHome(player, id).vigour, paceOf(player), player.now);

// The record

/** The price of the next bed; 0 if there can't be more beds. */
const bedPrice = (seats: number): number => (seats < MOST_SEATS ? 100 * (seats - 1) : 0);

export function childRecord(player: Player, child: Child) {
  const { id, motherID, name, sex, exp, level, avatarID } = child;
  const pace = paceOf(player);
  const vigour = triesNow(child.vigour, pace, player.now);
  return {
    id,
    motherID,
    name,
    sex,
    exp,
    level,
    avatarID,
    aptitude: child.aptitude as 1,
    attrs: Object.entries(child.attributes).map(([kind, value]) => ({ id: kind, value })),
    upgradeExp: needFor(level),
    maxLevel: highestLevel(child),
    vigor: { remain: vigour.left, limit: pace.limit, recoverTime: nextTry(vigour, pace) },
    status: (child.degree || null) as 1 | null,
  };
}

/**
 * The children for an action on all at once. Refuses if the nursery is too small for such actions, or if no child needs this one.
 */
function everybodyWho(player: Player, needs: (child: Child) => boolean): readonly Child[] {
  if (nurserySeats(player) < ONE_KEY_SEATS) refuse(Code.LEVEL_NO_ENOUGH);
  const children = atHome(player).filter(needs);
  return children.length ? children : refuse(Code.NO_ENOUGH);
}

export const childrenFeature: Feature = {
  standings: { children: (player) => children(player).length, nurserySeats },
  records: {
    nursery: (player) => ({
      children: atHome(player).map((child) => childRecord(player, child)),
      seats: nurserySeats(player),
      isUnlocked: children(player).length > 0,
      extendSeatNeedGold: bedPrice(nurserySeats(player)),
      seatsLimit: MOST_SEATS,
      oneKeyNeedSeats: ONE_KEY_SEATS,
    }),
  },
  requests: {
    [Action.GET_RAND_CHILD_NAMES]: (player, { sex, count }) => {
      const names = Array.from({ length: Math.min(count ?? 1, 100) }, () => givenName(sex ?? Sex.MALE, Math.random));
      player.tell(Response.RAND_CHILD_NAMES, { names });
    },
    [Action.SET_CHILD_NAME]: (player, { childID, name }) => {
      const child = childAtHome(player, childID);
      if (child.name) refuse(Code.ALREADY_GOTTEN);
      child.name = checkLetters(name ?? '');
    },
    [Action.TRAIN_CHILD]: (player, { childID }) => {
      const child = childAtHome(player, childID);
      if (!child.name) refuse(Code.NAME_EMPTY);
      if (child.level >= highestLevel(child)) refuse(Code.ALREADY_MAX_LEVEL);
      if (vigourOf(player, child) < 1) refuse(Code.VIGOR_NO_ENOUGH);
      return train(player, child);
    },
    [Action.NURSERY_ONE_KEY_TRAIN]: (player) =>
      everybodyWho(player, (child) => canTrain(player, child)).map((child) => train(player, child)),
    [Action.NURSERY_ONE_KEY_RECOVER]: (player) => {
      const tired = everybodyWho(player, (child) => child.level < highestLevel(child) && vigourOf(player, child) < 1);
      useUp(player, { id: itemID('活力丹'), count: tired.length });
      for (const { id } of tired) restoreVigour(player, id);
    },
    [Action.EXTEND_NURSERY_SEAT]: (player) => {
      if (nurserySeats(player) >= MOST_SEATS) refuse(Code.REACH_LIMIT);
      pay(player, { id: resources.gold, count: bedPrice(nurserySeats(player)) });
      family(player).seats++;
    },
    [Action.CHILD_TAKE_EXAM]: (player, { childID }) => {
      const child = childAtHome(player, childID);
      if (!child.name) refuse(Code.NAME_EMPTY);
      if (child.level < highestLevel(child)) refuse(Code.LEVEL_NO_ENOUGH);
      child.vigour.left = paceOf(player).limit;
      child.degree = child.aptitude + below(3);
      // The nursery's record doesn't contain the child any more, so the result has to be sent separately.
      player.tell(Response.NURSERY, { children: [{ id: child.id, status: child.degree as 1 }] });
    },
  },
};
