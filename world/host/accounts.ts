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

/** Those that have a role. */
const accounts = kept('accounts', (): Record<string, Account> => ({}));
/** The servers that others have chosen. Anybody can invent accounts, so this lasts for a day and has room for some. */
const beginners = keptToday('beginners', (): Record<string, string> => ({}));
const MOST_BEGINNERS = 1000;

const sign = (world: World, text: string): string => createHmac('sha256', world.secret).update(text).digest('hex');

const HALF = 20;
/** An id that nobody can make up: its second half follows from the first. */
const signed = (world: World, half: string): string => half + sign(world, `id ${half}`).slice(0, HALF);

/** The account of a channel's user. Its id can't be guessed: a new role is made for whoever knows it. */
export function openAccount(world: World, channelUser: string): string {
  const half = sign(world, `account ${channelUser}`).slice(0, HALF);
  // Older versions had no more, and kept them all.
  return accounts(world)[half] ? half : signed(world, half);
}

/** Proves to the game server whose login it is. It holds over restarts. */
export const tokenOf = (world: World, id: string): string => `${id}.${sign(world, `token ${id}`)}`;

/** Compares what somebody gives with a secret, and takes as long for any: the time would tell how much of it is right. */
export function isSame(given: string, secret: string): boolean {
  const [one, other] = [given, secret].map((text) => createHash('sha256').update(text).digest());
  return timingSafeEqual(one!, other!);
}

/** The account that a token was made for. */
export function accountOf(world: World, token: string): string | undefined {
  const id = token.slice(0, token.indexOf('.'));
  return isSame(token, tokenOf(world, id)) ? id : undefined;
}

/** Where a role waits comes first: whoever has only looked in elsewhere finds his way back. */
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

/** Everybody whom an account plays, one on each server at most. */
export function playersOf(world: World, id: string): readonly Player[] {
  const roles = Object.values(accounts(world)[id]?.roles ?? {});
  return world.players.filter((player) => roles.includes(player.id));
}

/** Whom an account plays on a server; without one, on the server that it has chosen last. */
export const playerOf = (world: World, id: string, server?: string | null): Player | undefined =>
  playersOf(world, id).find((player) => player.server === (server ?? accounts(world)[id]?.server));

/** Players have numbers of ten digits, those who play beside them lower ones. */
const FIRST_NUMBER = 2_000_000_001;

/** One that nobody has had. The host may have taken people out of the file, and their accounts still name them. */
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
