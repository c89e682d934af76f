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

/** Records name people as they were called: whoever took an old name would be taken for its owner. */
const former = kept('formerNames', () => ({ names: [] as string[] }));

export const isTaken = (world: World, name: string, by?: Player): boolean =>
  characters.some((character) => character.name === name) ||
  world.players.some((player) => user(player).name === name || (player.id !== by?.id && former(player).names.includes(name)));

/** Names are shown to everybody: seven signs at most, no punctuation, no two alike. */
export function checkName(world: World, name: string, by?: Player): string {
  const letters = checkLetters(name);
  return isTaken(world, letters, by) ? refuse(Code.NAME_EXISTED) : letters;
}

export function rename(player: Player, name: string): void {
  const checked = checkName(player.world, name, player);
  former(player).names.push(user(player).name);
  user(player).name = checked;
}

/** What a name may look like, whoever else has it. Letters that look alike become the same. */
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
      // Channels take them in whole seconds.
      const [createTime, levelUpTime] = [created, career(player).promotedAt].map(Math.round);
      return { id: player.id, num: player.num, name, sex, avatarID, age: 20, createTime, levelUpTime };
    },
  },
  eachDay: (player) => did(player, 'login'),
};
