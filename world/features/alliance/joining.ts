import { allianceRank } from '../../../content/config/doors.ts';
import { Action, Code, Response, type UnionBasicInfo } from '../../../content/proto/messages.ts';
import { below, oneOf } from '../../chance.ts';
import type { Feature } from '../../feature.ts';
import { legible } from '../../legible.ts';
import type { Player } from '../../Player.ts';
import { ranked } from '../../ranking.ts';
import { refuse } from '../../Refusal.ts';
import { career } from '../home/career.ts';
import { checkLetters } from '../home/user.ts';
import { pay, resources } from '../items/purse.ts';
import { type Alliance, allianceOf, alliancesOf, fellowship, freeSeats, membersOf, newAlliance } from './alliances.ts';
import { memberLine, publicCard } from './cards.ts';
import { admit } from './membership.ts';

export const FOUNDING_GOLD = 500;
const LONGEST = { name: 8, slogan: 40, contact: 15 };

function atMost(signs: number, text: string, tooLong: Code): string {
  const line = legible(text) ?? refuse(Code.NAME_ILLEGAL);
  return Array.from(line).length > signs ? refuse(tooLong) : line;
}

/** Changes an alliance's texts. Those that weren't sent stay as they are. */
export function inscribe(player: Player, alliance: Alliance, info: UnionBasicInfo): void {
  const name = checkLetters(info.name ?? alliance.name, LONGEST.name);
  if (alliancesOf(player).some((other) => other !== alliance && other.name === name)) refuse(Code.NAME_EXISTED);
  alliance.name = name;
  alliance.slogonIn = atMost(LONGEST.slogan, info.slogonIn ?? alliance.slogonIn, Code.SLOGON_ERR);
  alliance.slogonOut = atMost(LONGEST.slogan, info.slogonOut ?? alliance.slogonOut, Code.SLOGON_ERR);
  alliance.weixin = atMost(LONGEST.contact, info.weixin ?? alliance.weixin, Code.WEIXIN_ERR);
  alliance.qq = info.qq ?? alliance.qq;
}

const found = (player: Player, id: number | null): Alliance =>
  alliancesOf(player).find((alliance) => alliance.id === id) ?? refuse(Code.UNION_NOT_FOUND);

function newNumber(player: Player): number {
  const id = 100_000 + below(900_000);
  return alliancesOf(player).some((alliance) => alliance.id === id) ? newNumber(player) : id;
}

function mustBeFree(player: Player): void {
  if (career(player).rank < allianceRank) refuse(Code.LEVEL_NO_ENOUGH);
  if (allianceOf(player)) refuse(Code.APPLICANT_HAS_UNION);
}

/** A player who has just left an alliance may found another, but not join or apply to one. */
function mustBeWelcome(player: Player): void {
  mustBeFree(player);
  if (fellowship(player).barredUntil > player.now) refuse(Code.UNION_NOT_COOLDOWN);
}

/** Requests to found, join and find alliances, and to see what everybody may know about them. */
export const joiningRequests: Feature['requests'] = {
  [Action.CREATE_UNION]: (player, { info, allowRandomJoin }) => {
    mustBeFree(player);
    const alliance = { ...newAlliance(player, newNumber(player), ''), allowRandomJoin: !!allowRandomJoin };
    inscribe(player, alliance, info ?? refuse(Code.NAME_EMPTY));
    pay(player, { id: resources.gold, count: FOUNDING_GOLD });
    alliancesOf(player).push(alliance);
    admit(alliance, player);
  },
  [Action.RANDOM_JOIN_UNION]: (player) => {
    mustBeWelcome(player);
    const open = alliancesOf(player).filter((alliance) => alliance.allowRandomJoin && freeSeats(alliance) > 0);
    admit(open.length ? oneOf(open) : refuse(Code.NO_CAN_JOIN_UNION), player);
  },
  [Action.APPLY_FOR_UNION]: (player, { unionID }) => {
    mustBeWelcome(player);
    const alliance = found(player, unionID);
    if (freeSeats(alliance) <= 0) refuse(Code.UNION_FULL);
    const { num, now } = player;
    if (!alliance.applications.some((each) => each.num === num)) alliance.applications.push({ num, time: now });
  },
  [Action.SEARCH_UNION]: (player, { unionID }) =>
    player.tell(Response.SEARCH_UNION_RESULT, { union: publicCard(player.world, found(player, unionID)) }),
  [Action.GET_UNION_DETAIL]: (player, { unionID }) => {
    const alliance = found(player, unionID);
    const members = membersOf(player.world, alliance).map((one) => memberLine(alliance, one));
    player.tell(Response.UNION, { ...publicCard(player.world, alliance), members });
  },
  [Action.GET_UNION_RANKS]: (player) => {
    // `ranked` leaves out scores of 0, but alliances without experience must be in the list too.
    const rows = ranked(alliancesOf(player), ({ exp }) => exp + 1);
    const own = rows.find(({ one }) => one === allianceOf(player));
    const unions = rows.map(({ one, rank }) => ({ id: rank, rank, score: one.exp, union: publicCard(player.world, one) }));
    player.tell(Response.UNION_RANKS, { expRank: { unions, myRank: own?.rank ?? 0, myScore: own?.one.exp ?? 0 } });
  },
};
