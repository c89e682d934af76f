import { allianceRank } from '../../../content/config/doors.ts';
import { OpenUnionDungeon, Union } from '../../../content/proto/messages.ts';
import { MINUTE } from '../../calendar.ts';
import { oneOf } from '../../chance.ts';
import { dayOf, momentOf } from '../../facts.ts';
import { peopleOf } from '../../people/people.ts';
import type { Person } from '../../people/Person.ts';
import { somebody } from '../../people/somebody.ts';
import type { World } from '../../World.ts';
import {
  allAlliances,
  type Alliance,
  allianceOf,
  fellowship,
  freeSeats,
  jobOf,
  levelOf,
  playersOf,
  presidentOf,
  seatOf,
} from './alliances.ts';
import { bossesToday, endOf, isRunning, openBoss, passTime, strike, termsOf } from './bosses.ts';
import { admit, appoint, withdraw } from './membership.ts';
import { build, buildingOf } from './works.ts';

const { JOB_ELITE, JOB_MEMBER } = Union.Job;

/** If the world wasn't running for long, simulated members make up for so many days at most. */
const MOST_DAYS = 30;
const SECONDS_TO_ANSWER = 5;
const SECONDS_BETWEEN_KNOCKS = 10 * MINUTE;
const MOST_WAITING = 3;
/** So many places in an alliance are left to real players. */
const KEPT_FREE = 2;
/** The contribution for which a simulated president makes a player one of the elite. */
const ELITE_FROM = 1000;
/** The hours at which a simulated president opens a boss, and which one he opens, as a share of the alliance's level. */
const openings = [
  { hour: 0, share: 0 },
  { hour: 10, share: 0.3 },
  { hour: 18, share: 0.6 },
];
/** Simulated members need at least so many blows to beat a boss. So a player who comes late can still strike him. */
const FEWEST_BLOWS = 12;

function buildDaily(now: number, alliance: Alliance, fellows: readonly Person[]): void {
  const today = dayOf(now);
  const works = fellows.flatMap((person) => {
    const missed = Math.min(today - seatOf(alliance, person.num)!.builtOn, MOST_DAYS);
    return Array.from({ length: missed }, (_, ago) => {
      const { id, at } = buildingOf(person, today - ago);
      return { person, id, time: momentOf(today - ago) + at };
    });
  });
  for (const { person, id, time } of works.filter((work) => work.time <= now).toSorted((a, b) => a.time - b.time)) {
    build(alliance, person, id, time);
    seatOf(alliance, person.num)!.builtOn = dayOf(time);
  }
}

function strikeBosses(now: number, alliance: Alliance, fellows: readonly Person[]): void {
  const blows = Math.max(FEWEST_BLOWS, 0.8 * fellows.length);
  for (const boss of bossesToday(alliance, now)) {
    const stay = endOf(boss) - boss.opened;
    const due = fellows
      .filter(({ num }) => !boss.blows.some((blow) => blow.num === num))
      .map((person) => ({ person, time: boss.opened + MINUTE + stay * person.chance('boss', boss.opened).next() ** 2 }))
      .filter(({ time }) => time <= now)
      .toSorted((a, b) => a.time - b.time);
    for (const { person, time } of due) {
      if (!isRunning(boss, time)) break;
      const chance = person.chance('blow', boss.opened);
      const attack = Math.min(person.power, termsOf(boss.id).maxHP / blows) * chance.between(0.7, 1);
      strike(alliance, boss, person, { id: chance.pick(person.heroes).id, attack }, time);
    }
  }
}

function answerApplications(world: World, alliance: Alliance): void {
  for (const { num, time } of alliance.applications) {
    if (world.now - time < SECONDS_TO_ANSWER) continue;
    if (freeSeats(alliance) > 0) admit(alliance, somebody({ world, server: alliance.server }, num)!);
    else withdraw(world, alliance, num);
  }
}

/** What a simulated president does for the players among the members. */
function preside(president: Person, alliance: Alliance): void {
  const { world } = president;
  for (const player of playersOf(world, alliance)) {
    const deserves = jobOf(player) === JOB_MEMBER && fellowship(player).totalContributions >= ELITE_FROM;
    if (deserves && freeSeats(alliance, JOB_ELITE) > 0) appoint(alliance, president, player, JOB_ELITE);
  }
  for (const { hour, share } of openings) {
    const id = Math.max(1, Math.ceil(share * levelOf(alliance)));
    const time = momentOf(dayOf(world.now), hour);
    const price = termsOf(id).openNeedFortune;
    if (time > world.now || alliance.fortune < price || bossesToday(alliance, world.now).some((boss) => boss.id === id)) continue;
    alliance.fortune -= price;
    openBoss(alliance, president, id, OpenUnionDungeon.Type.FORTUNE, time);
  }
}

/** Lets a simulated player without an alliance join one that a real player leads. He has to apply unless everybody may join. */
function knock(now: number, alliance: Alliance, people: readonly Person[]): void {
  const { applications, knocked } = alliance;
  const hasRoom = freeSeats(alliance) - applications.length > KEPT_FREE && applications.length < MOST_WAITING;
  if (!hasRoom || now - knocked < SECONDS_BETWEEN_KNOCKS) return;
  const isFree = (person: Person): boolean =>
    person.rank >= allianceRank && !allianceOf(person) && !applications.some(({ num }) => num === person.num);
  const free = people.filter(isFree);
  if (!free.length) return;
  alliance.knocked = now;
  if (alliance.allowRandomJoin) admit(alliance, oneOf(free));
  else applications.push({ num: oneOf(free).num, time: now });
}

/** Lets simulated members do what is due. They fight bosses only together with real players, because nobody else would see it. */
export function letFellowsAct(world: World): void {
  const { now } = world;
  const people = new Map<string, readonly Person[]>();
  for (const alliance of allAlliances(world)) {
    const { server } = alliance;
    if (!people.has(server)) people.set(server, peopleOf({ world, server }));
    const fellows = people.get(server)!.filter(({ num }) => seatOf(alliance, num));
    const president = fellows.find(({ num }) => num === presidentOf(alliance).num);
    buildDaily(now, alliance, fellows);
    if (president) answerApplications(world, alliance);
    else knock(now, alliance, people.get(server)!);
    if (!playersOf(world, alliance).length) continue;
    if (president) preside(president, alliance);
    strikeBosses(now, alliance, fellows);
    passTime(world, alliance);
  }
}
