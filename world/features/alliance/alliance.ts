import { allianceRank } from '../../../content/config/doors.ts';
import type { Feature } from '../../feature.ts';
import { infoOf, somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { career } from '../home/career.ts';
import { type Alliance, allianceOf, builtToday, fellowship, jobOf, leads, levelOf } from './alliances.ts';
import { bossHours, bossRequests } from './bosses.ts';
import { idOf, outline } from './cards.ts';
import { letFellowsAct } from './fellows.ts';
import { FOUNDING_GOLD, joiningRequests } from './joining.ts';
import { managementRequests, succession } from './management.ts';
import { constructions, storeRecord, worksRequests } from './works.ts';

const conf = {
  createNeedGold: FOUNDING_GOLD,
  dungeonStartTime: bossHours.startTime,
  dungeonEndTime: bossHours.endTime,
  ...succession,
};

/** What a member's record contains in addition. The lists of members and bosses are only sent when clients ask for them. */
function memberRecord(player: Player, alliance: Alliance) {
  const job = jobOf(player)!;
  const union = outline(player.world, alliance);
  const applicants = (leads(job) ? alliance.applications : []).map(({ num }) => somebody(player, num)!);
  return {
    union: { ...union, info: { ...union.info, slogonIn: alliance.slogonIn }, newsBoard: { news: alliance.news } },
    job,
    applicants: applicants.map((one) => ({ id: idOf(one), info: infoOf(one) })),
  };
}

function unionData(player: Player) {
  const alliance = allianceOf(player);
  const { contributions, totalContributions, barredUntil, dissolved } = fellowship(player);
  const isBarred = barredUntil > player.now;
  return {
    conf,
    isUnlocked: career(player).rank >= allianceRank,
    // Only this value tells a client that its player isn't in an alliance any more.
    exitCooldownTime: isBarred ? new Moment(barredUntil) : 0,
    contributions,
    totalContributions,
    constructionData: { today: builtToday(player).id, constructions },
    store: storeRecord(player, alliance),
    ...(isBarred && dissolved && { dissolved }),
    ...(alliance && memberRecord(player, alliance)),
  };
}

const ofOwn = (read: (alliance: Alliance) => number) => (player: Player) => {
  const alliance = allianceOf(player);
  return alliance ? read(alliance) : 0;
};

export const allianceFeature: Feature = {
  records: { unionData },
  requests: { ...joiningRequests, ...managementRequests, ...worksRequests, ...bossRequests },
  standings: { allianceMember: ofOwn(() => 1), allianceLevel: ofOwn(levelOf), allianceExp: ofOwn(({ exp }) => exp) },
  shows: (one) => ({ unionName: allianceOf(one)?.name ?? '' }),
  eachSecond: letFellowsAct,
};
