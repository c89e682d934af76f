import { Action, Code, Response, Union, UnionNews } from '../../../content/proto/messages.ts';
import { DAY } from '../../calendar.ts';
import { less } from '../../exchange.ts';
import { endOfDay } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { everybody, infoOf, nameOf, type Somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import {
  type Alliance,
  allianceOf,
  alliancesOf,
  fellowship,
  freeSeats,
  jobOf,
  membersOf,
  playersOf,
  report,
  seatOf,
} from './alliances.ts';
import { idOf, memberCard } from './cards.ts';
import { closeChannel } from './chat.ts';
import { inscribe } from './joining.ts';
import { admit, appoint, release, withdraw } from './membership.ts';
import { NO_RIGHT, ownAlliance } from './rights.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT } = Union.Job;
const { RANDOM_JOIN, EXIT, EXILE, TRANSFER } = UnionNews.Type;

/** Who may inherit the presidency, and what it costs. */
export const succession = { transferNeedJob: JOB_VICE_PRESIDENT, transferNeedFortune: 1000, transferNeedDays: 3 };

const heirs = ({ world }: Player, alliance: Alliance): Somebody[] =>
  membersOf(world, alliance).filter(
    (one) => jobOf(one) === succession.transferNeedJob && world.now - infoOf(one).loginTime! < succession.transferNeedDays * DAY,
  );

/** Finds a member whom the player may appoint or expel. Refuses if that member's rank isn't lower than his own. */
function subordinate(player: Player, alliance: Alliance, id: string | null): Somebody {
  const one = membersOf(player.world, alliance).find((member) => idOf(member) === id) ?? refuse(Code.USER_NOT_FOUND);
  return jobOf(one)! > jobOf(player)! ? one : refuse(NO_RIGHT);
}

/** Requests about an alliance's members, its texts and its end. */
export const managementRequests: Feature['requests'] = {
  [Action.GET_UNION_MEMBERS]: (player) => {
    const alliance = ownAlliance(player);
    const members = membersOf(player.world, alliance).map((one) => memberCard(alliance, one));
    player.tell(Response.UNION_DATA, { union: { members } });
  },
  [Action.SET_UNION_INFO]: (player, { info, allowRandomJoin: allow }) => {
    const alliance = ownAlliance(player, JOB_VICE_PRESIDENT);
    if (info) inscribe(player, alliance, info);
    if (allow === null || allow === alliance.allowRandomJoin) return;
    alliance.allowRandomJoin = allow;
    report(alliance, player.now, { type: RANDOM_JOIN, actor: nameOf(player), randomJoin: { allow } });
  },
  [Action.HANDLE_UNION_APPLICANT]: (player, { applicantID, accept, rejectAll }) => {
    const alliance = ownAlliance(player, JOB_VICE_PRESIDENT);
    if (rejectAll) {
      // The client names the last applicant in its list, as others may have applied since. Older clients name nobody.
      const { applications } = alliance;
      const last = applications.findIndex(({ num }) => idOf({ server: alliance.server, num }) === applicantID);
      return applications.slice(0, applicantID ? last + 1 : Infinity).forEach(({ num }) => withdraw(player.world, alliance, num));
    }
    const one = everybody(player).find((each) => idOf(each) === applicantID) ?? refuse(Code.UNION_APPLICANT_NOT_FOUND);
    if (!accept) return withdraw(player.world, alliance, one.num);
    // Another leader has already accepted him.
    if (allianceOf(one) === alliance) return;
    if (allianceOf(one)) refuse(Code.APPLICANT_HAS_UNION);
    if (!alliance.applications.some(({ num }) => num === one.num)) refuse(Code.UNION_APPLICANT_NOT_FOUND);
    if (freeSeats(alliance) <= 0) refuse(Code.UNION_FULL);
    admit(alliance, one);
  },
  [Action.SET_UNION_JOB]: (player, { memberID, job }) => {
    const alliance = ownAlliance(player, JOB_VICE_PRESIDENT);
    const one = subordinate(player, alliance, memberID);
    if (!job || !Object.values(Union.Job).includes(job)) return refuse(Code.INVALID_ID);
    if (job <= jobOf(player)!) refuse(NO_RIGHT);
    if (job === jobOf(one)) return;
    if (job !== Union.Job.JOB_MEMBER && freeSeats(alliance, job) <= 0) refuse(Code.REACH_LIMIT);
    appoint(alliance, player, one, job);
  },
  [Action.EXILE_UNION_MEMBER]: (player, { memberID }) => {
    const alliance = ownAlliance(player, JOB_VICE_PRESIDENT);
    const one = subordinate(player, alliance, memberID);
    release(alliance, one);
    // Until tomorrow no simulated player joins. Otherwise a leader could expel members who have built today, and others would
    // come and build on the same day.
    alliance.knocked = endOfDay(player.now);
    report(alliance, player.now, { type: EXILE, actor: nameOf(player), exile: { target: nameOf(one) } });
  },
  [Action.EXIT_UNION]: (player) => {
    const alliance = ownAlliance(player);
    if (jobOf(player) === JOB_PRESIDENT) refuse(NO_RIGHT);
    release(alliance, player);
    report(alliance, player.now, { type: EXIT, actor: nameOf(player) });
  },
  [Action.GET_UNION_TRANSFER_LSIT]: (player) => {
    const alliance = ownAlliance(player, JOB_PRESIDENT);
    player.tell(Response.UNION_TRANSFER_LIST, { members: heirs(player, alliance).map((one) => memberCard(alliance, one)) });
  },
  [Action.TRANSFER_UNION]: (player, { memberID }) => {
    const alliance = ownAlliance(player, JOB_PRESIDENT);
    const heir = heirs(player, alliance).find((one) => idOf(one) === memberID) ?? refuse(Code.USER_NOT_FOUND);
    alliance.fortune = less(alliance.fortune, succession.transferNeedFortune, Code.UNION_FORTUNE_NO_ENOUGH);
    seatOf(alliance, player.num)!.job = jobOf(heir)!;
    seatOf(alliance, heir.num)!.job = JOB_PRESIDENT;
    report(alliance, player.now, { type: TRANSFER, actor: nameOf(player), transfer: { acceptor: nameOf(heir) } });
  },
  [Action.DISSOLVE_UNION]: (player) => {
    const alliance = ownAlliance(player, JOB_PRESIDENT);
    for (const member of playersOf(player.world, alliance)) {
      release(alliance, member);
      fellowship(member).dissolved = { unionName: alliance.name, presidentName: nameOf(player) };
    }
    const all = alliancesOf(player);
    all.splice(all.indexOf(alliance), 1);
    closeChannel(player.world, alliance);
  },
};
