import { type Draft, Union, UnionConstruction, type UnionNews } from '../../../content/proto/messages.ts';
import { dayOf, kept, keptToday } from '../../facts.ts';
import { firstAlliances } from '../../people/cast.ts';
import { characters } from '../../people/people.ts';
import type { Place } from '../../people/Person.ts';
import { everybody, type Somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import type { World } from '../../World.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;

interface Member {
  readonly num: string;
  job: Union.Job;
  /** When the member joined; missing if he was there when the server opened. */
  readonly since?: number;
  /** For simulated members only: all that they have contributed, and the last day on which they have built. */
  given: number;
  builtOn: number;
}

export interface Blow {
  readonly num: string;
  readonly userName: string;
  readonly heroID: number;
  readonly damage: number;
  readonly time: number;
}

export interface Boss {
  readonly id: number;
  readonly opened: number;
  readonly blows: Blow[];
  /** Set when the members have been told that the boss's time is up. */
  isPast?: true;
}

export interface Alliance {
  /** Six digits. */
  readonly id: number;
  readonly server: string;
  name: string;
  weixin: string;
  qq: number;
  slogonIn: string;
  slogonOut: string;
  allowRandomJoin: boolean;
  /** All experience that the alliance has ever gained; its level follows from this. */
  exp: number;
  fortune: number;
  members: Member[];
  applications: { readonly num: string; readonly time: number }[];
  /** When a simulated player has last joined or applied. The next one waits for a while after that. */
  knocked: number;
  /** The newest first. */
  news: Draft<UnionNews>[];
  bosses: Boss[];
}

const HIGHEST_LEVEL = 10;
const KEPT_NEWS = 20;

/** What it takes to get from a level to the next. */
const expOfLevel = (level: number): number => 500 * level ** 2;
const expBefore = (level: number): number => (level > 1 ? expBefore(level - 1) + expOfLevel(level - 1) : 0);

export function levelOf({ exp }: Pick<Alliance, 'exp'>): number {
  let level = 1;
  while (level < HIGHEST_LEVEL && exp >= expBefore(level + 1)) level++;
  return level;
}

/**
 * The experience that an alliance has towards the next level, and what that level needs. At the highest level the two are equal.
 */
export function progressOf(alliance: Alliance): { exp: number; needed: number } {
  const level = levelOf(alliance);
  const needed = expOfLevel(level);
  return { exp: level < HIGHEST_LEVEL ? alliance.exp - expBefore(level) : needed, needed };
}

/** How many members may have a job at a level. For the job of a member it is the number of all members. */
export const seats = (level: number, job: Union.Job): number =>
  ({
    [JOB_PRESIDENT]: 1,
    [JOB_VICE_PRESIDENT]: 1 + Math.floor(level / 4),
    [JOB_ELITE]: 2 + Math.floor(level / 2),
    [JOB_MEMBER]: 10 + 2 * level,
  })[job];

export const freeSeats = (alliance: Alliance, job: Union.Job = JOB_MEMBER): number =>
  seats(levelOf(alliance), job) - alliance.members.filter((member) => job === JOB_MEMBER || member.job === job).length;

export const newAlliance = (place: Place, id: number, name: string): Alliance => ({
  id,
  server: place.server,
  name,
  weixin: '',
  qq: 0,
  slogonIn: '',
  slogonOut: '',
  allowRandomJoin: false,
  exp: 0,
  fortune: 0,
  members: [],
  applications: [],
  knocked: 0,
  news: [],
  bosses: [],
});

const mottos = [
  '同朝为官，守望相助。',
  '管饭，管茶，不管早起。',
  '每日一建，来者不拒。',
  '打副本喊一声，随叫随到。',
  '不问官品，只问义气。',
];

/** The alliances that exist when a server opens. Their most active members lead them, and one place in the elite is free. */
const oldAlliances = (place: Place): Alliance[] =>
  firstAlliances.map((name, index) => {
    const [id, level] = [100_001 + 137 * index, HIGHEST_LEVEL - Math.floor(index / 2)];
    const fill = (job: Union.Job, count: number) => Array<Union.Job>(count).fill(job);
    const jobs = [
      JOB_PRESIDENT,
      ...fill(JOB_VICE_PRESIDENT, seats(level, JOB_VICE_PRESIDENT)),
      ...fill(JOB_ELITE, seats(level, JOB_ELITE) - 1),
    ];
    const members = characters
      .filter(({ alliance }) => alliance === name)
      .map(({ num, zeal }, at) => ({
        num,
        job: jobs[at] ?? JOB_MEMBER,
        given: Math.round(40 * zeal * level ** 2),
        builtOn: dayOf(place.world.now) - 2,
      }));
    return {
      ...newAlliance(place, id, name),
      slogonIn: '每日记得建设，副本开了就来搭把手。',
      slogonOut: mottos[index % mottos.length]!,
      allowRandomJoin: index % 3 > 0,
      exp: expBefore(level) + Math.round(expOfLevel(level) * (index % 2 ? 0.15 : 0.5)),
      fortune: 800 * level,
      members,
    };
  });

const servers = kept('alliances', (): Record<string, Alliance[]> => ({}));

/**
 * Removes members who aren't in the world any more, because its file was edited. If the president is missing the next in rank
 * follows him; with equal ranks a real player does.
 */
function withoutMissing({ world, server }: Place, all: Alliance[]): Alliance[] {
  const here = [...world.players.filter((player) => player.server === server), ...characters].map(({ num }) => num);
  for (const alliance of all) {
    alliance.members = alliance.members.filter(({ num }) => here.includes(num));
    alliance.applications = alliance.applications.filter(({ num }) => here.includes(num));
    const [first] = here.flatMap((num) => seatOf(alliance, num) ?? []).toSorted((a, b) => a.job - b.job);
    if (first) first.job = JOB_PRESIDENT;
  }
  return all.filter(({ members }) => members.length);
}

const checked = new WeakSet<Alliance[]>();

export function alliancesOf(place: Place): Alliance[] {
  const all = servers(place.world);
  let here = all[place.server];
  if (!here || !checked.has(here)) {
    here = all[place.server] = withoutMissing(place, here ?? oldAlliances(place));
    checked.add(here);
  }
  return here;
}
export const allAlliances = (world: World): Alliance[] =>
  Object.keys(servers(world)).flatMap((server) => alliancesOf({ world, server }));

export const seatOf = ({ members }: Alliance, num: string): Member | undefined => members.find((member) => member.num === num);
export const allianceOf = (one: Somebody): Alliance | undefined => alliancesOf(one).find((alliance) => seatOf(alliance, one.num));

export function jobOf(one: Somebody): Union.Job | undefined {
  const alliance = allianceOf(one);
  return alliance && seatOf(alliance, one.num)!.job;
}

export const presidentOf = ({ members }: Alliance): Member => members.find(({ job }) => job === JOB_PRESIDENT)!;

/** Whether a job is that of the president or a vice-president. */
export const leads = (job: Union.Job | undefined): boolean => job === JOB_PRESIDENT || job === JOB_VICE_PRESIDENT;

/** An alliance's members by rank, the president first. */
export function membersOf(world: World, alliance: Alliance): Somebody[] {
  const job = ({ num }: Somebody) => seatOf(alliance, num)?.job ?? 0;
  return everybody({ world, server: alliance.server })
    .filter(job)
    .toSorted((a, b) => job(a) - job(b));
}

/** The members who are real players. */
export const playersOf = (world: World, alliance: Alliance): Player[] =>
  world.players.filter(({ server, num }) => server === alliance.server && seatOf(alliance, num));

/** What a player keeps when he changes from one alliance to another. */
export const fellowship = kept('fellowship', () => ({
  contributions: 0,
  totalContributions: 0,
  /** Until when he can't join another alliance, and, if his last one was dissolved, by whom. */
  barredUntil: 0,
  dissolved: null as { unionName: string; presidentName: string } | null,
}));

export const builtToday = keptToday('allianceBuilt', () => ({ id: UnionConstruction.ID.NONE as UnionConstruction.ID }));

/** Adds a piece of news. Events may be added some time after they happened, but no news seems older than the one before it. */
export function report(alliance: Alliance, time: number, news: Draft<UnionNews>): void {
  const [last] = alliance.news;
  const item = { ...news, id: (last?.id ?? 0) + 1, time: Math.max(Math.round(time), last?.time ?? 0) };
  alliance.news = [item, ...alliance.news].slice(0, KEPT_NEWS);
}
