import { academyConf, academyRate } from '../../../content/config/academy.ts';
import { titleRanks } from '../../../content/config/title.ts';
import { AcademyNews, AcademySeat, type Draft } from '../../../content/proto/messages.ts';
import { MINUTE } from '../../calendar.ts';
import { chanceOf, shuffled } from '../../chance.ts';
import { dayOf } from '../../facts.ts';
import type { Place } from '../../people/Person.ts';
import type { World } from '../../World.ts';
import { admitted, endOf, type Gathering, grown, isSimulated, LASTS, type Official, simulated, Venue } from './Venue.ts';

/** The time that somebody spends on a seat. */
export interface Stint {
  /** The person as he was when he sat down, which decides what he earns. */
  readonly who: Official;
  readonly seat: number;
  readonly from: number;
  protectedUntil: number;
  /** The numbers of those who have fought for his seat in vain. */
  readonly repelled: string[];
  lost?: { readonly time: number; readonly to: string };
}

export interface Group extends Gathering {
  /** In the order of their coming. */
  readonly stints: Stint[];
  readonly news: Draft<AcademyNews>[];
  /** How many of the simulated players' plans have been carried out or given up. */
  played: number;
}

/** The number of seats in a group. The first is the host's. */
export const SEATS = 4;
const EVERY = 30 * MINUTE;

/**
 * Simulated players are divided into circles, and each group takes its members from one. There are so many circles that nobody is
 * in two groups at once, or begins again before he has rested after a study. Two more circles are for the groups of real players.
 */
const OWN_CIRCLES = Math.ceil((LASTS + academyConf.cooldownTime) / EVERY);
const CIRCLES = OWN_CIRCLES + 2;
function circleOf(place: Place, { id, from }: Pick<Gathering, 'id' | 'from'>): readonly number[] {
  const turn = Math.floor(id / 2);
  const circle = isSimulated({ id }) ? turn % OWN_CIRCLES : OWN_CIRCLES + (turn % 2);
  const members = admitted(place, academyConf.unlockCareerLevel, dayOf(from)).filter((index) => index % CIRCLES === circle);
  const chance = chanceOf('circle', id);
  return shuffled(members, () => chance.next());
}

export const academy = new Venue<Group>('studies', EVERY, (place, turn) => {
  const from = turn * EVERY;
  const [host] = circleOf(place, { id: 2 * turn + 1, from });
  return host === undefined ? undefined : { host: simulated(place, host, from), ...newCourse() };
});

export const newCourse = () => ({ stints: [], news: [], played: 0 });

/** When simulated guests come, in minutes: three for one seat each, the last of them late, and two more for any seat. */
const arrivals = [
  [1, 8],
  [10, 40],
  [110, 160],
  [45, 100],
  [100, 170],
] as const;

interface Plan {
  readonly index: number;
  readonly seat: number;
  readonly time: number;
  readonly does: 'claim' | 'protect';
}

function plansOf(place: Place, group: Group): Plan[] {
  const { id, from } = group;
  const chance = chanceOf('students', id, from);
  const first = Math.floor(chance.between(0, 3));
  const guests = circleOf(place, group).slice(isSimulated(group) ? 1 : 0);
  return guests
    .slice(0, arrivals.length)
    .flatMap((index, nth): Plan[] => {
      const [early, late] = arrivals[nth]!;
      const time = from + Math.floor(chance.between(early, late) * MINUTE);
      const seat = 1 + (nth < 3 ? (first + nth) % 3 : Math.floor(chance.between(0, 3)));
      const claim = { index, seat, time, does: 'claim' } as const;
      return chance.next() < 0.3 ? [claim, { ...claim, time: time + MINUTE, does: 'protect' }] : [claim];
    })
    .toSorted((a, b) => a.time - b.time);
}

/** The rank of somebody's title. 0 is the highest; people without a title come last. */
function titleRank({ title }: Official): number {
  const rank = titleRanks.findIndex((titles) => titles.includes(title));
  return rank < 0 ? titleRanks.length : rank;
}

/** Decides a fight for a seat by title, rank and merit, in this order. If all are equal the holder keeps his seat. */
export function duel(challenger: Official, holder: Official) {
  const { TITLE, CAREER_LEVEL, EXP } = AcademySeat.KickResult.Reason;
  const leads = [
    [TITLE, titleRank(holder) - titleRank(challenger)],
    [CAREER_LEVEL, challenger.rank - holder.rank],
    [EXP, challenger.merit - holder.merit],
  ] as const;
  const [reason, lead] = leads.find(([, by]) => by) ?? leads[2];
  return { win: lead > 0, reason };
}

function sitDown({ stints }: Group, who: Official, seat: number, from: number): void {
  stints.push({ who, seat, from, protectedUntil: 0, repelled: [] });
}
const tell = ({ news }: Group, userName: string, time: number, what: Draft<AcademyNews>): void =>
  void news.push({ id: news.length, userName, time, ...what });

const holderOf = ({ stints }: Group, seat: number): Stint | undefined => stints.findLast((stint) => stint.seat === seat);

/** Takes a free seat, or fights for a taken one. The holder fights with what he has at that time. */
export function claim(world: World, group: Group, who: Official, seat: number, time: number) {
  const holder = holderOf(group, seat);
  if (!holder) {
    sitDown(group, who, seat, time);
    tell(group, who.name, time, { type: AcademyNews.Type.ATTEND });
    return undefined;
  }
  const { server } = group;
  const outcome = duel(who, grown({ world, server }, holder.who, time));
  if (outcome.win) {
    holder.lost = { time, to: who.name };
    sitDown(group, who, seat, time);
  } else holder.repelled.push(who.num);
  tell(group, who.name, time, { type: AcademyNews.Type.KICK, kickInfo: { targetName: holder.who.name, win: outcome.win } });
  return outcome;
}

export function protect(group: Group, stint: Stint, time: number): void {
  stint.protectedUntil = time + academyConf.protectTime;
  tell(group, stint.who.name, time, { type: AcademyNews.Type.PROTECT });
}

/** Whether somebody is in another group, or has left one too recently. Real players' groups share two circles, so it happens. */
const isBusy = (world: World, group: Group, num: string, time: number): boolean =>
  academy.kept(world).some((other) => {
    const stint = other.server === group.server && other.stints.findLast(({ who }) => who.num === num);
    return !!stint && time < (stint.lost?.time ?? endOf(other)) + academyConf.cooldownTime;
  });

function carryOut(world: World, group: Group, { index, seat, time, does }: Plan): void {
  const who = simulated({ world, server: group.server }, index, time);
  const holder = holderOf(group, seat);
  if (does === 'protect') {
    if (holder?.who.num === who.num) protect(group, holder, time);
  } else if (!(holder && holder.protectedUntil > time) && !isBusy(world, group, who.num, time)) {
    claim(world, group, who, seat, time);
  }
}

/** Lets the simulated players do what is due. Then returns who has each seat, everybody's time on a seat so far, and the news. */
export function courseOf(world: World, group: Group) {
  const { stints, news, host, from, server } = group;
  if (!stints.length) {
    sitDown(group, host, 0, from);
    tell(group, host.name, from, { type: AcademyNews.Type.CREATE });
  }
  const due = plansOf({ world, server }, group).filter(({ time }) => time <= world.now);
  for (; group.played < due.length; group.played++) carryOut(world, group, due[group.played]!);
  return { seats: Array.from({ length: SEATS }, (_, seat) => holderOf(group, seat)), stints, news };
}

export const bonusOf = ({ who, seat }: Stint): number =>
  (seat ? 0 : academyConf.hostExpIncr) + (academyConf.titleExpIncrs[titleRank(who) as 0] ?? 0);

/** What a stint has brought so far. Only whole minutes count. */
export function yieldOf(world: World, group: Group, stint: Stint): { minutes: number; exp: number } {
  const until = Math.min(world.now, stint.lost?.time ?? endOf(group));
  const minutes = Math.max(0, Math.floor((until - stint.from) / MINUTE));
  return { minutes, exp: Math.round(minutes * academyRate(group.host.rank) * (1 + bonusOf(stint))) };
}
