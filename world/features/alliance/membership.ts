import { Response, Union, UnionNews } from '../../../content/proto/messages.ts';
import { DAY } from '../../calendar.ts';
import { dayOf } from '../../facts.ts';
import { Person } from '../../people/Person.ts';
import { nameOf, type Somebody } from '../../people/somebody.ts';
import type { World } from '../../World.ts';
import { type Alliance, alliancesOf, fellowship, jobOf, leads, playersOf, report, seatOf } from './alliances.ts';
import { idOf } from './cards.ts';
import { openChannel } from './chat.ts';

const { CREATE, JOIN, SET_JOB } = UnionNews.Type;

/** Removes an application, also from the lists in the leaders' clients. */
export function withdraw(world: World, alliance: Alliance, num: string): void {
  if (!alliance.applications.some((each) => each.num === num)) return;
  alliance.applications = alliance.applications.filter((each) => each.num !== num);
  const applicantID = idOf({ server: alliance.server, num });
  for (const player of playersOf(world, alliance)) {
    if (leads(jobOf(player))) player.tell(Response.CLEAR_UNION_APPLICANT, { applicantID });
  }
}

/** Adds a member. The first one is the founder. */
export function admit(alliance: Alliance, one: Somebody): void {
  const { world, num } = one;
  const isFounder = !alliance.members.length;
  for (const each of alliancesOf(one)) withdraw(world, each, num);
  const job = isFounder ? Union.Job.JOB_PRESIDENT : Union.Job.JOB_MEMBER;
  alliance.members.push({ num, job, since: world.now, given: 0, builtOn: dayOf(world.now) - 1 });
  report(alliance, world.now, { type: isFounder ? CREATE : JOIN, actor: nameOf(one) });
  if (one instanceof Person) return;
  Object.assign(fellowship(one), { barredUntil: 0, dissolved: null });
  openChannel(one, alliance);
}

/** Removes a member. Whatever the reason, a player loses half of his contribution and can't join another alliance for a day. */
export function release(alliance: Alliance, one: Somebody): void {
  alliance.members = alliance.members.filter(({ num }) => num !== one.num);
  if (one instanceof Person) return;
  const own = fellowship(one);
  own.contributions = Math.ceil(own.contributions / 2);
  own.barredUntil = one.now + DAY;
  one.tell(Response.CLEAR_UNION_APPLICANT, { clearAll: true });
}

export function appoint(alliance: Alliance, performer: Somebody, one: Somebody, job: Union.Job): void {
  seatOf(alliance, one.num)!.job = job;
  const setJob = { performer: nameOf(performer), performerJob: jobOf(performer)!, job };
  report(alliance, one.world.now, { type: SET_JOB, actor: nameOf(one), setJob });
  if (!(one instanceof Person) && !leads(job)) one.tell(Response.CLEAR_UNION_APPLICANT, { clearAll: true });
}
