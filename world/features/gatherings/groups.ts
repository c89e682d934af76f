import { academyConf, academyRate } from '../../../content/config/academy.ts';
import { titleRanks } from '../../../content/config/title.ts';
import { AcademyNews, AcademySeat, type Draft } from '../../../content/proto/messages.ts';
import { MINUTE } from '../../calendar.ts';
import { chanceOf } from '../../chance.ts';
import type { Place } from '../../Person.ts';
import type { World } from '../../World.ts';
import { endOf, type Gathering, isSimulated, LASTS, type Official, simulated, Venue } from './Venue.ts';

export interface Move {
  readonly who: Official;
  readonly time: number;
  readonly seat: number;
  /** Whoever claims a seat that is taken fights for it. */
  readonly does: 'claim' | 'protect';
}

export interface Group extends Gathering {
  /** What real players have done. */
  readonly moves: Move[];
}

/** Somebody's time on a seat. */
export interface Stint {
  readonly who: Official;
  readonly seat: number;
  readonly from: number;
  protectedUntil: number;
  /** The numbers of those who have fought for his seat in vain. */
  readonly repelled: string[];
  lost?: { readonly time: number; readonly to: string };
}

/** The host's is the first. */
export const SEATS = 4;
const EVERY = 30 * MINUTE;

/**
 * Simulated players study in circles of eight, each from the keenest to the idlest: one circle for each of their own groups that
 * run side by side, so that nobody sits in two, and two more for the groups of real players.
 */
const [OWN_CIRCLES, CIRCLES, MEMBERS] = [LASTS / EVERY, LASTS / EVERY + 2, 8];
function member(place: Place, id: number, nth: number, time: number): Official {
  const turn = Math.floor(id / 2);
  const circle = isSimulated({ id }) ? turn % OWN_CIRCLES : OWN_CIRCLES + (turn % 2);
  const first = Math.floor(chanceOf('circle', id).between(0, MEMBERS));
  return simulated(place, circle + CIRCLES * ((first + 3 * nth) % MEMBERS), time);
}

export const academy = new Venue<Group>('groups', EVERY, (place, turn) => ({
  host: member(place, 2 * turn + 1, 0, turn * EVERY),
  moves: [],
}));

/** In minutes: three come for the three seats, the last of them late, and two more for any. */
const arrivals = [
  [1, 8],
  [10, 40],
  [110, 160],
  [45, 100],
  [100, 170],
] as const;

function planned(place: Place, { id, from }: Group): Move[] {
  const chance = chanceOf('students', id, from);
  const first = Math.floor(chance.between(0, 3));
  return arrivals.flatMap(([early, late], index): Move[] => {
    const time = from + Math.floor(chance.between(early, late) * MINUTE);
    const seat = 1 + (index < 3 ? (first + index) % 3 : Math.floor(chance.between(0, 3)));
    const claim = { who: member(place, id, index + 1, time), time, seat, does: 'claim' } as const;
    return chance.next() < 0.3 ? [claim, { ...claim, time: time + MINUTE, does: 'protect' }] : [claim];
  });
}

/** 0 is the highest, and whoever has no title comes last. */
function titleRank({ title }: Official): number {
  const rank = titleRanks.findIndex((titles) => titles.includes(title));
  return rank < 0 ? titleRanks.length : rank;
}

/** Title, rank and merit decide, in this order. Of two equals he who sits stays. */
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

const sitDown = ({ who, seat, time }: Omit<Move, 'does'>): Stint => ({ who, seat, from: time, protectedUntil: 0, repelled: [] });

/** Plays through what has been done by now: who sits where, who has sat anywhere, and what is told of it. */
export function courseOf(world: World, group: Group) {
  const { CREATE, ATTEND, PROTECT, KICK } = AcademyNews.Type;
  const stints = [sitDown({ who: group.host, seat: 0, time: group.from })];
  const news: Draft<AcademyNews>[] = [{ id: 0, userName: group.host.name, time: group.from, type: CREATE }];
  const holderOf = (seat: number) => stints.findLast((stint) => stint.seat === seat);

  function play(move: Move): Draft<AcademyNews> | undefined {
    const { who, time, seat, does } = move;
    const holder = holderOf(seat);
    if (does === 'protect') {
      if (holder?.who.num !== who.num) return undefined;
      holder.protectedUntil = time + academyConf.protectTime;
      return { type: PROTECT };
    }
    if (!holder) {
      stints.push(sitDown(move));
      return { type: ATTEND };
    }
    if (holder.protectedUntil > time) return undefined;
    const { win } = duel(who, holder.who);
    if (win) {
      holder.lost = { time, to: who.name };
      stints.push(sitDown(move));
    } else holder.repelled.push(who.num);
    return { type: KICK, kickInfo: { targetName: holder.who.name, win } };
  }

  const done = planned({ world, server: group.server }, group).filter(({ time }) => time <= world.now);
  for (const move of [...done, ...group.moves].toSorted((a, b) => a.time - b.time)) {
    const told = play(move);
    if (told) news.push({ id: news.length, userName: move.who.name, time: move.time, ...told });
  }
  return { seats: Array.from({ length: SEATS }, (_, seat) => holderOf(seat)), stints, news };
}

export const bonusOf = ({ who, seat }: Stint): number =>
  (seat ? 0 : academyConf.hostExpIncr) + (academyConf.titleExpIncrs[titleRank(who) as 0] ?? 0);

/** What a stint has brought so far. Only whole minutes count. */
export function yieldOf(world: World, group: Group, stint: Stint): { minutes: number; exp: number } {
  const until = Math.min(world.now, stint.lost?.time ?? endOf(group));
  const minutes = Math.max(0, Math.floor((until - stint.from) / MINUTE));
  return { minutes, exp: Math.round(minutes * academyRate(group.host.rank) * (1 + bonusOf(stint))) };
}
