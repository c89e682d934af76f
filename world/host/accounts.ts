import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import { Code, type CreateRole, Sex } from '../../content/proto/messages.ts';
import { kept, keptToday } from '../facts.ts';
import { checkName, user } from '../features/home/user.ts';
import type { Player } from '../Player.ts';
import { refuse } from '../Refusal.ts';
import { openServer } from '../servers.ts';
import type { World } from '../World.ts';

interface Account {
  /** The game server that was chosen last. */
  server: string;
  /** The servers that were entered, the latest first. */
  recent: string[];
  /** The player on each server. */
  roles: Record<string, string>;
}

/** The accounts that have a player on at least one server. */
const accounts = kept('accounts', (): Record<string, Account> => ({}));
/** The servers chosen by accounts without a player. Anybody can invent such accounts, so only some are kept, and for a day. */
const beginners = keptToday('beginners', (): Record<string, string> => ({}));
const MOST_BEGINNERS = 1000;

const sign = (world: World, text: string): string => createHmac('sha256', world.secret).update(text).digest('hex');

const HALF = 20;
/** An id that nobody can invent, because its second half is a signature of the first. */
const signed = (world: World, half: string): string => half + sign(world, `id ${half}`).slice(0, HALF);

/** The id of a channel user's account. It must not be guessable: whoever knows it can create a player for the account. */
export function openAccount(world: World, channelUser: string): string {
  const half = sign(world, `account ${channelUser}`).slice(0, HALF);
  // In older versions the id was only this half, and all accounts were kept.
  return accounts(world)[half] ? half : signed(world, half);
}

/** The token that proves to the game server whose login it is. It stays valid when the world is started again. */
export const tokenOf = (world: World, id: string): string => `${id}.${sign(world, `token ${id}`)}`;

/**
 * Compares a text with a secret, in a time that is always the same. Otherwise the time would tell how much of the text is right.
 */
export function isSame(given: string, secret: string): boolean {
  const [one, other] = [given, secret].map((text) => createHash('sha256').update(text).digest());
  return timingSafeEqual(one!, other!);
}

/** The account that a token was made for. */
export function accountOf(world: World, token: string): string | undefined {
  const id = token.slice(0, token.indexOf('.'));
  return isSame(token, tokenOf(world, id)) ? id : undefined;
}

/**
 * The servers that an account has entered. Those on which it has a player come first, even if it has looked at another one since.
 */
export function recentServers(world: World, id: string): readonly string[] {
  const account = accounts(world)[id];
  if (!account) return [beginners(world)[id] ?? []].flat();
  const { recent, roles } = account;
  return recent.toSorted((a, b) => Number(!!roles[b]) - Number(!!roles[a]));
}

export function chooseServer(world: World, id: string, server: string): void {
  const [account, others] = [accounts(world)[id], beginners(world)];
  if (account) {
    account.server = server;
    account.recent = [server, ...account.recent.filter((other) => other !== server)];
  } else if (others[id] || Object.keys(others).length < MOST_BEGINNERS) others[id] = server;
}

/** All players of an account, at most one on each server. */
export function playersOf(world: World, id: string): readonly Player[] {
  const roles = Object.values(accounts(world)[id]?.roles ?? {});
  return world.players.filter((player) => roles.includes(player.id));
}

/** The player of an account on `server`, or without that on the server that the account has chosen last. */
export const playerOf = (world: World, id: string, server?: string | null): Player | undefined =>
  playersOf(world, id).find((player) => player.server === (server ?? accounts(world)[id]?.server));

/** The lowest number of a real player. Simulated players have lower ones. */
const FIRST_NUMBER = 2_000_000_001;

/** A number that no player has ever had. Players who were removed from the world's file are still named in their accounts. */
function newNumber(world: World): number {
  const roles = Object.values(accounts(world)).flatMap((account) => Object.values(account.roles));
  const had = [...roles, ...world.players.map(({ id }) => id)].map((id) => Number(id.split(':')[1]));
  return Math.max(FIRST_NUMBER - 1, ...had) + 1;
}

export function createRole(world: World, { userID, serverID, name, sex, avatarID }: CreateRole): void {
  const all = accounts(world);
  const id = userID ?? '';
  if (!Object.hasOwn(all, id) && !isSame(id, signed(world, id.slice(0, HALF)))) refuse(Code.USER_NOT_FOUND);
  const server = openServer(serverID);
  const account = (all[id] ??= { server, recent: [server], roles: {} });
  if (playerOf(world, id, server)) refuse(Code.ALREADY_GOTTEN);
  const checked = checkName(world, name ?? '');
  const isFemale = sex === Sex.FEMALE;
  const player = world.addPlayer(`${server}:${newNumber(world)}`);
  Object.assign(user(player), {
    name: checked,
    sex: isFemale ? Sex.FEMALE : Sex.MALE,
    avatarID: ((avatarID ?? 0) % 5) + (isFemale ? 0 : 5),
  });
  account.roles[server] = player.id;
}
