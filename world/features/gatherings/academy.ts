import { academyBooks, academyConf, academyRate } from '../../../content/config/academy.ts';
import { type AcademyGroup, AcademyGroupResult, Action, Code, type Draft, Response } from '../../../content/proto/messages.ts';
import { MINUTE, soonest } from '../../calendar.ts';
import { less } from '../../exchange.ts';
import type { Feature } from '../../feature.ts';
import { somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { Mishap, refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { bookRecords, heroes } from '../heroes/heroes.ts';
import { career } from '../home/career.ts';
import { pay } from '../items/purse.ts';
import { academy, bonusOf, claim, courseOf, type Group, newCourse, protect, SEATS, type Stint, yieldOf } from './groups.ts';
import { Audience } from './Audience.ts';
import { scholar } from './scholars.ts';
import { endOf, grown, isOver, type Official, officialOf } from './Venue.ts';

const isAdmitted = (player: Player): boolean => career(player).rank >= academyConf.unlockCareerLevel;
const isCooling = (player: Player): boolean => scholar(player).freeFrom > player.now;
const isProtected = ({ now }: Player, { protectedUntil }: Stint): boolean => protectedUntil > now;

const ownGroup = (player: Player): Group | undefined =>
  academy.kept(player.world).find(({ id, server }) => id === scholar(player).groupID && server === player.server);

// What players see

const heading = ({ id, host }: Group) => ({
  id,
  hostName: host.name,
  hostCareerLevel: host.rank,
  expRate: academyRate(host.rank),
});

/** Whether a player can fight for a seat. He can't if he has lost to its holder before, because he would lose again. */
const mayChallenge = (player: Player, stint: Stint): boolean =>
  stint.seat > 0 && !isProtected(player, stint) && !stint.repelled.includes(player.num);

const cardOf = ({ num, name, avatarID, rank, title }: Official) => ({
  userNum: num,
  name,
  avatarID,
  careerLevel: rank,
  titleID: title,
});

function groupRecord(player: Player, group: Group): Draft<AcademyGroup> {
  const { world, now } = player;
  const { seats, news } = courseOf(world, group);
  const isFree = !scholar(player).groupID && !isCooling(player);
  return {
    ...heading(group),
    remainTime: endOf(group) - now,
    news,
    seats: seats.map((stint, id) => {
      if (!stint) return { id, hasUser: false };
      return {
        id,
        hasUser: true,
        // The host is shown as he was at the beginning, because that decides what his group earns. Guests are shown as they are
        // now, because
        // that decides a fight for their seats.
        userInfo: cardOf(id ? grown(player, stint.who, now) : stint.who),
        exp: yieldOf(world, group, stint).exp,
        expIncr: bonusOf(stint),
        protectRemainTime: Math.max(0, stint.protectedUntil - now),
        canKick: isFree && mayChallenge(player, stint),
      };
    }),
  };
}

const audience = new Audience('academyLook', academy, {
  // Each minute counts as an event, because everybody has gained experience.
  eventsOf: (world, group) => courseOf(world, group).news.length + Math.floor((world.now - group.from) / MINUTE),
  show: (player, group) => player.tell(Response.ACADEMY_GROUP, groupRecord(player, group)),
});

/** Refuses a request because the group has changed since the player saw it. He gets its present state, and pays nothing. */
function tooLate(player: Player, group: Group, code: Code): Mishap {
  audience.show(player, group);
  return new Mishap(code);
}

/** The list of running groups. It shows the host of each, and how many seats are taken, but not by whom. */
const listed = (player: Player) =>
  academy.running(player).map((group) => ({
    ...heading(group),
    remainTime: new Moment(endOf(group)),
    seats: courseOf(player.world, group).seats.map((stint, id) => ({
      id,
      hasUser: !!stint,
      userInfo: id ? undefined : cardOf(group.host),
    })),
  }));

// What happens

/** Pays a player whose study is over, because its time is up or he has lost his seat. */
function settle(player: Player): void {
  const mine = scholar(player);
  mine.freeFrom = soonest(mine.freeFrom, academyConf.cooldownTime, player.now);
  const group = ownGroup(player);
  // Groups of older versions don't exist any more.
  if (!group) mine.groupID = 0;
  const stint = group && courseOf(player.world, group).stints.findLast(({ who }) => who.num === player.num);
  if (!stint || (!stint.lost && !isOver(group, player.now))) return;
  const { FINISH, KICKED } = AcademyGroupResult.Type;
  const gain = yieldOf(player.world, group, stint);
  mine.groupID = 0;
  mine.exp += gain.exp;
  mine.hasResult = true;
  mine.report = stint.lost ? { ...gain, type: KICKED, kicker: stint.lost.to } : { ...gain, type: FINISH };
  if (stint.lost) mine.freeFrom = stint.lost.time + academyConf.cooldownTime;
}

function catchUp(world: World): void {
  for (const player of world.players) settle(player);
  for (const group of academy.kept(world)) if (isOver(group, world.now)) academy.forget(world, group);
}

function checkFree(player: Player): void {
  settle(player);
  if (!isAdmitted(player)) refuse(Code.LEVEL_NO_ENOUGH);
  if (scholar(player).groupID) refuse(Code.REACH_LIMIT);
}

/** A guest's seat that the player wants, and who has it. */
function wanted(player: Player, groupID: number | null, seatID: number | null) {
  checkFree(player);
  const group = academy.find(player, groupID) ?? refuse(Code.NO_ACADEMY_GROUP);
  const seat = seatID && seatID < SEATS ? seatID : refuse(Code.INVALID_ID);
  if (isCooling(player)) refuse(Code.ACADEMY_NOT_COOLDOWN);
  return { group, seat, holder: courseOf(player.world, group).seats[seat] };
}

/**
 * Notes that a player has a seat in a group. An old report that he hasn't read is dropped, because his client would leave the new
 * group to show it. What it tells of has been paid already.
 */
const join = (player: Player, { id }: Group): void => void Object.assign(scholar(player), { groupID: id, hasResult: false });

export const academyFeature: Feature = {
  records: {
    academyData: (player) => {
      const { groupID, exp, bookLevel, freeFrom, hasResult } = scholar(player);
      return {
        conf: academyConf,
        createExpRate: academyRate(career(player).rank),
        myGroupID: groupID,
        hasResult,
        groups: isAdmitted(player) ? listed(player) : [],
        exp,
        cooldownRemain: new Moment(freeFrom),
        bookLevel,
        books: academyBooks,
      };
    },
  },
  eachLogin: audience.forget,
  eachSecond: (world) => {
    catchUp(world);
    audience.refresh(world);
  },

  requests: {
    [Action.CREATE_ACADEMY_GROUP]: (player) => {
      checkFree(player);
      pay(player, { id: academyConf.createGroupItem, count: 1 });
      const group = academy.open(player, newCourse());
      join(player, group);
      audience.note(player, group);
      player.tell(Response.CREATE_ACADEMY_GROUP_RESULT, { group: groupRecord(player, group) });
    },

    [Action.ENTER_ACADEMY_GROUP]: (player, { groupID }) => {
      const group = academy.find(player, groupID);
      if (group) return audience.show(player, group);
      player.tell(Response.ACADEMY_GROUP, { id: groupID, remainTime: 0 });
      return new Mishap(Code.NO_ACADEMY_GROUP);
    },

    [Action.GET_ACADEMY_RESULT]: (player) => {
      player.tell(Response.ACADEMY_GROUP_RESULT, scholar(player).report ?? refuse(Code.NO_DONE));
      scholar(player).hasResult = false;
    },

    [Action.ATTEND_ACADEMY_GROUP]: (player, { groupID, seatID }) => {
      const { group, seat, holder } = wanted(player, groupID, seatID);
      if (holder) return tooLate(player, group, Code.ACADEMY_SEAT_TAKEN);
      claim(player.world, academy.keep(player.world, group), officialOf(player), seat, Math.floor(player.now));
      join(player, group);
      return audience.show(player, group);
    },

    [Action.ACADEMY_SEAT_PROTECT]: (player) => {
      settle(player);
      const group = ownGroup(player) ?? refuse(Code.NO_ACADEMY_GROUP);
      const stint = courseOf(player.world, group).seats.find((each) => each?.who.num === player.num)!;
      // Nobody can take the host's seat.
      if (!stint.seat || isProtected(player, stint)) refuse(Code.ACADEMY_USER_PROTECTED);
      pay(player, { id: academyConf.protectItemID, count: 1 });
      protect(group, stint, Math.floor(player.now));
      audience.show(player, group);
    },

    [Action.ACADEMY_SEAT_KICK]: (player, { groupID, seatID, userNum }) => {
      const { group, seat, holder } = wanted(player, groupID, seatID);
      if (holder?.who.num !== userNum) return tooLate(player, group, Code.ACADEMY_KICK_ERR);
      if (isProtected(player, holder)) return tooLate(player, group, Code.ACADEMY_USER_PROTECTED);
      if (!mayChallenge(player, holder)) return tooLate(player, group, Code.ACADEMY_KICK_ERR);
      const outcome = claim(player.world, academy.keep(player.world, group), officialOf(player), seat, Math.floor(player.now))!;
      if (outcome.win) join(player, group);
      catchUp(player.world);
      audience.note(player, group);
      return player.tell(Response.ACADEMY_SEAT_KICK_RESULT, { ...outcome, group: groupRecord(player, group) });
    },

    [Action.UPGRADE_ACADEMY_BOOK]: (player) => {
      const mine = scholar(player);
      const { needExp, upgradeBookID } = academyBooks[mine.bookLevel] ?? refuse(Code.ALREADY_MAX_LEVEL);
      mine.exp = less(mine.exp, needExp, Code.ACADEMY_EXP_NOT_ENOUGH);
      mine.bookLevel++;
      const reads = (hero: number) => bookRecords(player, hero).some(({ id }) => id === upgradeBookID);
      return { HeroIDs: Object.keys(heroes(player)).map(Number).filter(reads), BookID: upgradeBookID };
    },

    [Action.SEARCH_ACADEMY]: (player, { userNum }) => {
      if (!somebody(player, userNum)) refuse(Code.USER_NOT_FOUND);
      const seated = (group: Group) => courseOf(player.world, group).seats.flatMap((stint) => stint?.who.num ?? []);
      const group = academy.running(player).find((each) => seated(each).includes(userNum!)) ?? refuse(Code.USER_NO_ACADEMY);
      player.tell(Response.SEARCH_ACADEMY_RESULT, {
        isHost: group.host.num === userNum,
        usersCount: seated(group).length,
        usersLimit: SEATS,
        group: groupRecord(player, group),
      });
    },
  },
};
