import { itemID, stacks } from '../../../content/config/items/all.ts';
import {
  Action,
  type Child,
  Code,
  type MarriageData,
  Propose,
  ProposePresent,
  ProposeStatus,
  Response,
} from '../../../content/proto/messages.ts';
import { HOUR, MINUTE } from '../../calendar.ts';
import { chanceOf, occasions, oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { peopleOf } from '../../people/people.ts';
import { Person } from '../../people/Person.ts';
import { nameOf, type Somebody, somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { Moment, travelling } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { countSpent, receive, resources, type Stack, withhold } from '../items/purse.ts';
import { childRecord, grown } from './children.ts';
import { childOf, matchFor, type Offer, published, takePublished } from './suitors.ts';
import { type Candidate, type Wedding, weddings } from './weddings.ts';

const { PROPOSING, REJECTED, TIMEOUT, SUCCESS } = ProposeStatus.Type;
const { USER, SERVER } = Propose.Type;

const OPEN_FOR = 12 * HOUR;
const SUITOR_EVERY = 40 * MINUTE;
const MOST_SUITORS = 5;

export const presents = (['红线', '喜糖', '龙凤烛', '鸳鸯佩', '合卺杯', '霞帔', '凤冠'] as const).map((item, index) => ({
  id: index + 1,
  status: (index + 1) as Child.Status,
  needGold: 50 * (index + 1),
  itemID: itemID(item),
}));

const rewardsFor = (status: number): Stack[] => stacks({ 政绩: 20 * status, 银两: 2000 * status, 活力丹: Math.ceil(status / 2) });

/** A player's proposal for one of his children. Even if it fails, it stays until he stops it or is told of the wedding. */
interface Suit {
  readonly id: number;
  /** The player to whom it is addressed. Missing if it is for the whole server. */
  readonly target?: { readonly num: string; readonly name: string };
  readonly paid: Stack;
  readonly until: number;
  /** The answer of the simulated players, and when it comes. Without a spouse it is a refusal. */
  readonly reply?: { readonly time: number; readonly spouse?: Candidate };
  isRejected?: true;
  /** Set when a real player has accepted. */
  wedding?: Wedding;
}

/** A player's proposals, by the number of the child. */
const suits = kept('suits', (): Record<number, Suit> => ({}));
/** The simulated players' proposals to a player, and when the last of them called. */
const suitors = kept('suitors', ({ now }: Player) => ({ offers: [] as Offer[], calledAt: now }));
const numbers = kept('proposalNumbers', () => ({ last: 0 }));
const nextNumber = (world: World): number => ++numbers(world).last;

type Grown = ReturnType<typeof grown>[number];

const candidate = (player: Player, { name, sex, degree, attributes }: Grown): Candidate => ({
  name,
  sex,
  status: degree as Child.Status,
  attr: Object.values(attributes).reduce((sum, value) => sum + value),
  parentNum: player.num,
  parentName: nameOf(player),
});

const singles = (player: Player) => grown(player).filter(({ id }) => !weddings(player)[id]);
const unpromised = (player: Player) => singles(player).filter(({ id }) => !suits(player)[id]);
const freeChild = (player: Player, id: number | null): Grown =>
  unpromised(player).find((child) => child.id === id) ?? refuse(Code.INVALID_ID);

/** Takes the present for a proposal. It counts as spent only with the wedding: a stopped proposal brings it back. */
function putUpPresent(player: Player, { degree }: Grown, type: ProposePresent.Type | null): Stack {
  const { needGold, itemID: item } = presents[degree - 1]!;
  if (!type) refuse(Code.INVALID_ID);
  const price = type === ProposePresent.Type.GOLD ? { id: resources.gold, count: needGold } : { id: item, count: 1 };
  withhold(player, price);
  return price;
}

// The player's own proposals

/** The simulated players' reply to a proposal. A player's first one is accepted; a few of the others are refused or ignored. */
function replyTo(player: Player, child: Candidate, target: Somebody | undefined): Suit['reply'] {
  if (target && !(target instanceof Person)) return undefined;
  const chance = chanceOf(Math.random());
  const mood = Object.keys(weddings(player)).length ? chance.next() : 0;
  if (mood > 0.88) return undefined;
  // A proposal to everybody stays open for some time, so that real players can see it.
  const time = player.now + (target ? chance.between(0.5, 5) : chance.between(3, 20)) * MINUTE;
  if (target && mood > 0.65) return { time };
  return { time, spouse: childOf(target ?? oneOf(peopleOf(player)), matchFor(child), chance) };
}

/** The wedding that a proposal has led to, if it has. */
function weddingOf({ wedding, reply }: Suit, now: number): Wedding | undefined {
  return wedding ?? (reply?.spouse && reply.time <= now ? { spouse: reply.spouse, time: reply.time } : undefined);
}

function statusOf(suit: Suit, now: number): ProposeStatus.Type {
  if (weddingOf(suit, now)) return SUCCESS;
  if (suit.isRejected || (suit.reply && suit.reply.time <= now)) return REJECTED;
  return now < suit.until ? PROPOSING : TIMEOUT;
}

// The proposals of others

/** An offer with a function that accepts it, if it gets a wedding, or refuses it. */
interface OpenOffer extends Offer {
  readonly close: (wedding?: Wedding) => void;
}

/** Open proposals of other real players: those that are addressed to the number `num`, or without it those to everybody. */
const fromPlayers = ({ world, server, id: own, now }: Player, num: string | undefined): OpenOffer[] =>
  world.players
    .filter((other) => other.server === server && other.id !== own)
    .flatMap((other) =>
      singles(other).flatMap((child) => {
        const suit = suits(other)[child.id];
        if (!suit || suit.target?.num !== num || statusOf(suit, now) !== PROPOSING) return [];
        const close = (wedding?: Wedding) => void Object.assign(suit, wedding ? { wedding } : { isRejected: true });
        return [{ id: suit.id, until: suit.until, candidate: candidate(other, child), close }];
      }),
    );

function received(player: Player): OpenOffer[] {
  const facts = suitors(player);
  const drop = (id: number) => () => void (facts.offers = facts.offers.filter((offer) => offer.id !== id));
  const simulated = facts.offers.filter(({ until }) => player.now < until).map((offer) => ({ ...offer, close: drop(offer.id) }));
  return [...fromPlayers(player, player.num), ...simulated];
}

/** Refuses a proposal that is gone. The code tells whether somebody else accepted it, or the child's father stopped it. */
function refuseGone({ world }: Player, proposal: number): never {
  const isByPlayer = proposal <= numbers(world).last;
  const wasTaken = world.players.some(
    (one) =>
      Object.values(suits(one)).some((suit) => suit.id === proposal && weddingOf(suit, one.now)) ||
      Object.values(weddings(one)).some((wedding) => wedding.proposal === proposal),
  );
  return refuse(isByPlayer && !wasTaken ? Code.END : Code.PROPOSAL_NOT_FOUND);
}

function fitting<Some extends Offer>(offers: readonly Some[], child: Candidate): Some[] {
  return offers.filter(({ candidate: { sex, status } }) => sex !== child.sex && status === child.status);
}

const forEverybody = (player: Player, child: Candidate): OpenOffer[] => [
  ...fitting(fromPlayers(player, undefined), child),
  ...published(player, child).map((offer) => ({ ...offer, close: () => takePublished(player, offer.id) })),
];

/** Now and then a simulated player proposes to one of the player's free children, also while the player is offline. */
function letSuitorsCall(player: Player): void {
  const facts = suitors(player);
  facts.calledAt = Math.min(facts.calledAt, player.now);
  const calls = occasions(`suitors ${player.id}`, SUITOR_EVERY, { from: facts.calledAt, until: player.now });
  const free = calls.length ? unpromised(player) : [];
  for (const { time, chance } of calls) {
    facts.calledAt = time;
    const open = facts.offers.filter(({ until }) => time < until);
    if (!free.length || open.length >= Math.min(MOST_SUITORS, 2 * free.length)) continue;
    const suitor = childOf(chance.pick(peopleOf(player)), matchFor(candidate(player, chance.pick(free))), chance);
    facts.offers = [...open, { id: nextNumber(player.world), candidate: suitor, until: time + OPEN_FOR }];
  }
}

// Weddings

function marriedRecord(player: Player, child: Grown) {
  const { spouse, time } = weddings(player)[child.id]!;
  const { name, sex, status, attr, parentName } = spouse;
  return { ...childRecord(player, child), spouse: { name, sex, status, attr, parentName, time: Math.round(time) } };
}

/** Marries a child. Returns the marriage as it is sent to the player. */
function marry(player: Player, child: Grown, wedding: Wedding, paid: Stack) {
  const rewards = rewardsFor(child.degree);
  const proposal = suits(player)[child.id]?.id;
  delete suits(player)[child.id];
  weddings(player)[child.id] = { ...wedding, ...(proposal && { proposal }) };
  countSpent(player, paid);
  receive(player, ...rewards);
  did(player, 'marriage');
  return { child: marriedRecord(player, child), rewards };
}

function announce(player: Player, marriages: readonly ReturnType<typeof marry>[]): void {
  player.tell(Response.MARRIAGE_DATA, travelling({ marriages }, player.now) as MarriageData);
}

/** The children whose proposals were accepted: they marry when the player hears of it. */
const betrothed = (player: Player) =>
  singles(player).flatMap((child) => {
    const suit = suits(player)[child.id];
    const wedding = suit && weddingOf(suit, player.now);
    return wedding ? [{ child, wedding, paid: suit.paid }] : [];
  });

// The record

const proposalRecord = ({ id, candidate: { name, sex, status, attr, parentName } }: Offer) => ({
  id,
  name,
  sex,
  status,
  attrs: attr,
  parentName,
});

function singleRecord(player: Player, child: Grown) {
  const suit = suits(player)[child.id];
  if (!suit) return childRecord(player, child);
  const { target, until } = suit;
  const status = statusOf(suit, player.now);
  const proposeInfo = {
    type: target ? USER : SERVER,
    status,
    targetName: target?.name ?? '',
    targetNum: target?.num ?? '',
    remainTime: status === PROPOSING ? new Moment(until) : 0,
  };
  return { ...childRecord(player, child), proposeInfo };
}

function inLaws(player: Player) {
  const houses = new Map<string, { id: string; userName: string; times: number }>();
  for (const { parentNum: id, parentName } of Object.values(weddings(player)).map(({ spouse }) => spouse)) {
    houses.set(id, { id, userName: parentName, times: (houses.get(id)?.times ?? 0) + 1 });
  }
  return [...houses.values()];
}

export const marriageFeature: Feature = {
  records: {
    matchmaker: (player) => ({
      single: singles(player).map((child) => singleRecord(player, child)),
      married: grown(player).flatMap((child) => (weddings(player)[child.id] ? [marriedRecord(player, child)] : [])),
      proposePresents: presents,
      hasNewMarriage: betrothed(player).length > 0,
      marriageRecords: inLaws(player),
      userProposals: received(player).map(proposalRecord),
    }),
  },
  requests: {
    [Action.PROPOSE]: (player, { type, childID, userNum, present }) => {
      const child = freeChild(player, childID);
      if (!type || (type === USER && userNum === player.num)) refuse(Code.INVALID_ID);
      const target = type === USER ? (somebody(player, userNum) ?? refuse(Code.USER_NOT_FOUND)) : undefined;
      const reply = replyTo(player, candidate(player, child), target);
      suits(player)[child.id] = {
        id: nextNumber(player.world),
        paid: putUpPresent(player, child, present),
        until: player.now + OPEN_FOR,
        ...(target && { target: { num: target.num, name: nameOf(target) } }),
        ...(reply && { reply }),
      };
    },
    /** Stops a proposal and gives the present back. If it was stopped before, this succeeds all the same, without a gain. */
    [Action.STOP_PROPOSAL]: (player, { childID }) => {
      const { id } = singles(player).find((child) => child.id === childID) ?? refuse(Code.INVALID_ID);
      const suit = suits(player)[id];
      if (!suit) return [];
      if (weddingOf(suit, player.now)) refuse(Code.PROPOSAL_NOT_FOUND);
      delete suits(player)[id];
      return receive(player, suit.paid);
    },
    [Action.GET_GLOBAL_PROPOSALS]: (player, { childID }) => {
      const proposals = forEverybody(player, candidate(player, freeChild(player, childID))).map(proposalRecord);
      player.tell(Response.GLOBAL_PROPOSALS, { proposals });
    },
    [Action.APPROVE_PROPOSAL]: (player, { type, childID, present, proposalID }) => {
      const child = freeChild(player, childID);
      const own = candidate(player, child);
      const offers = type === USER ? fitting(received(player), own) : forEverybody(player, own);
      const offer = offers.find(({ id }) => id === proposalID) ?? refuseGone(player, proposalID ?? 0);
      const paid = putUpPresent(player, child, present);
      offer.close({ spouse: own, time: player.now });
      announce(player, [marry(player, child, { spouse: offer.candidate, time: player.now }, paid)]);
    },
    /**
     * Refuses a proposal, if it wasn't stopped before. `rejectAll` means all up to `proposalID`, the latest one that the player
     * has seen. Older clients don't send its number, and mean all.
     */
    [Action.REJECT_PROPOSAL]: (player, { proposalID, rejectAll }) => {
      const latest = proposalID || Infinity;
      for (const { id, close } of received(player)) if (rejectAll ? id <= latest : id === latest) close();
    },
    [Action.CONFIRM_NEW_MARRIAGE]: (player) => {
      const marriages = betrothed(player).map(({ child, wedding, paid }) => marry(player, child, wedding, paid));
      announce(player, marriages);
    },
  },
  eachSecond: ({ players }) => players.forEach(letSuitorsCall),
};
