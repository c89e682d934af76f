import { Code, Sex } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { legible } from '../../legible.ts';
import { characters } from '../../people/people.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { career } from './career.ts';

/** Who the player is. Times are in seconds since 1970. */
export const user = kept('user', (player: Player) => ({
  name: player.num,
  sex: Sex.MALE as Sex,
  avatarID: 5,
  created: player.now,
  seen: player.now,
}));

/** A player's earlier names. Old news and records still contain them, so nobody else may take them. */
const former = kept('formerNames', () => ({ names: [] as string[] }));

export const isTaken = (world: World, name: string, by?: Player): boolean =>
  characters.some((character) => character.name === name) ||
  world.players.some((player) => user(player).name === name || (player.id !== by?.id && former(player).names.includes(name)));

/** Checks a player's name: at most seven characters, no punctuation, and nobody else has or had it. */
export function checkName(world: World, name: string, by?: Player): string {
  const letters = checkLetters(name);
  return isTaken(world, letters, by) ? refuse(Code.NAME_EXISTED) : letters;
}

export function rename(player: Player, name: string): void {
  const checked = checkName(player.world, name, player);
  former(player).names.push(user(player).name);
  user(player).name = checked;
}

/** Checks a name's characters and length, but not whether it is taken. Different forms of a character become the same. */
export function checkLetters(name: string, longest = 7): string {
  const letters = name.normalize('NFKC').trim();
  if (!letters) refuse(Code.NAME_EMPTY);
  if (Array.from(letters).length > longest) refuse(Code.NAME_TOO_LONG);
  return /^[\p{L}\p{N}·]+$/u.test(letters) && legible(letters) ? letters : refuse(Code.NAME_ILLEGAL);
}

export const userFeature: Feature = {
  records: {
    user: (player) => {
      const { name, sex, avatarID, created } = user(player);
      // Channels accept these times only in whole seconds.
      const [createTime, levelUpTime] = [created, career(player).promotedAt].map(Math.round);
      return { id: player.id, num: player.num, name, sex, avatarID, age: 20, createTime, levelUpTime };
    },
  },
  eachDay: (player) => did(player, 'login'),
};
