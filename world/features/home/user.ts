import { Action, Code, type Draft, Response, Sex, type UserInfo } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { people, personInfo } from '../../people.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { campaign } from '../campaign/campaign.ts';
import { career } from './career.ts';
import { attributes } from '../heroes/heroes.ts';
import { vipLevel } from '../items/recharge.ts';
import { grantedTitles, wornTitle } from '../items/wardrobe.ts';
import { wives } from '../household/wives.ts';

/** Who the player is. Times are in seconds since 1970. */
export const user = kept('user', (player: Player) => ({
  name: player.num,
  sex: Sex.MALE as Sex,
  avatarID: 5,
  created: player.now,
  seen: player.now,
}));

export const isTaken = (world: World, name: string): boolean =>
  people.some((person) => person.name === name) || world.players.some((player) => user(player).name === name);

/** Names are shown to everybody: seven signs at most, no punctuation, no two alike. */
export function checkName(world: World, name: string): string {
  checkLetters(name);
  return isTaken(world, name) ? refuse(Code.NAME_EXISTED) : name;
}

/** What a name may look like, whoever else has it. */
export function checkLetters(name: string): string {
  if (!name) refuse(Code.NAME_EMPTY);
  if (Array.from(name).length > 7) refuse(Code.NAME_TOO_LONG);
  return /^[\p{L}\p{N}·]+$/u.test(name) ? name : refuse(Code.NAME_ILLEGAL);
}

/** A player as others see them. */
export function playerInfo(player: Player): Draft<UserInfo> {
  const { name, avatarID, seen } = user(player);
  const { rank, merit } = career(player);
  const { chapter, section } = campaign(player);
  return {
    serverID: player.server,
    userNum: player.num,
    name,
    avatarID,
    careerLevel: rank,
    vipLevel: vipLevel(player),
    titleID: wornTitle(player),
    attrs: Object.entries(attributes(player)).map(([id, value]) => ({ id, value })),
    unionName: '',
    exp: merit,
    intimacy: Object.values(wives(player)).reduce((sum, { intimacy }) => sum + intimacy, 0),
    stageInfo: { chapterID: chapter, sectionID: section },
    gottenTitleIDs: grantedTitles(player),
    loginTime: seen,
  };
}

/** Anybody by number, whether they are invented or play themselves. */
export function findInfo(world: World, serverID: string, num: string): Draft<UserInfo> | undefined {
  const player = world.players.find(({ id }) => id === `${serverID}:${num}`);
  if (player) return playerInfo(player);
  const person = people.find((each) => each.num === num);
  return person && personInfo(person, serverID, world.now);
}

export const userFeature: Feature = {
  records: {
    user: (player) => {
      const { name, sex, avatarID, created } = user(player);
      const levelUpTime = career(player).promotedAt;
      return { id: player.id, num: player.num, name, sex, avatarID, age: 20, createTime: created, levelUpTime };
    },
  },
  eachDay: (player) => did(player, 'login'),
  requests: {
    [Action.GET_USER_INFO]: (player, { serverID, userNum }) => {
      const info = findInfo(player.world, serverID || player.server, userNum ?? '') ?? refuse(Code.USER_NOT_FOUND);
      player.tell(Response.USER_INFO, info);
    },
  },
};
