import type { UserInfo } from '../../../content/proto/messages.ts';
import { readRecords } from '../../app/answers.ts';
import { keep, readKept } from '../../app/storage.ts';

/** Somebody whose lines the player doesn't want to see. */
export interface ShieldEntry {
  readonly userNum: string;
  readonly serverID: string;
  readonly userName: string;
  /** When he was silenced, in milliseconds since 1970. */
  readonly time: number;
}
type Who = { readonly [Key in 'userNum' | 'serverID']: UserInfo[Key] };

/** Where the browser keeps the list. All players on this device have the same one. */
const key = 'chat_shield_arr';

const isEntry = (entry: Partial<ShieldEntry> | null): boolean =>
  [entry?.userNum, entry?.serverID, entry?.userName].every((text) => typeof text === 'string') && typeof entry?.time === 'number';

export const loadShieldList = (): readonly ShieldEntry[] =>
  readRecords<ShieldEntry>(readKept(key), 'the players silenced on this device').filter(isEntry);

export const saveShieldList = (list: readonly ShieldEntry[]): void => void keep(key, JSON.stringify(list));

export const isSamePlayer = (a: Who, b: Who): boolean =>
  String(a.userNum) === String(b.userNum) && String(a.serverID) === String(b.serverID);
