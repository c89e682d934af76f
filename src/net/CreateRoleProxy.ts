import { Action, Code, type CreateRole, type RandUserNames, type Status } from '../../content/proto/messages.ts';
import { currentLanguage } from '../app/settings.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { QVStat } from './account/QVStat.ts';
import { ZUZori } from './account/ZUZori.ts';
import { CreateRoleCommand } from './CreateRoleCommand.ts';
import { CreateRoleUIMediator } from './screens/CreateRoleUIMediator.ts';
import { GameCommand } from './GameCommand.ts';
import { request } from './requests.ts';
import { StatCommand } from './StatCommand.ts';

const nameCount = 50;

/** Creates the player's role on a game server where he has none. */
export class CreateRoleProxy extends Proxy {
  userNames: RandUserNames | undefined;
  /** The name of the role that the server has been asked to create, until it answers. */
  awaitedName: string | undefined;

  randUesrNamesReq(): void {
    request({ id: Action.GET_RAND_USER_NAME, count: nameCount, serverID: ZUZori.serverId, lang: currentLanguage });
  }

  randUserNamesResp(names: RandUserNames): void {
    this.userNames = names;
    sendNotification(CreateRoleUIMediator.UPDATE_EDIT_USER_NMAE);
  }

  createRoleReq(role: Pick<CreateRole, 'name' | 'sex' | 'avatarID'>): void {
    this.awaitedName = role.name ?? '';
    const { userId: userID, serverId: serverID } = ZUZori;
    request({ id: Action.CREATE_ROLE, ...role, userID, serverID });
  }

  createRoleStatus(status: Status): void {
    if (status.code === Code.SUCCESS) this.reportRole(this.awaitedName ?? '');
    this.awaitedName = undefined;
    // `ALREADY_GOTTEN` means that the player has created a role in another tab. He logs in with that one.
    const isThere = status.code === Code.SUCCESS || status.code === Code.ALREADY_GOTTEN;
    if (isThere) sendNotification(GameCommand.LOGIN_GAME_REQ);
    sendNotification(CreateRoleUIMediator.CREATE_USER_STATUS, isThere ? { ...status, code: Code.SUCCESS } : status);
  }

  /** Reports a new role to the statistics. The server's answer tells of it or, if that got lost, the next login. */
  reportRole(name: string): void {
    this.awaitedName = undefined;
    // The role's own id isn't known before its first login, so 1 takes its place.
    QVStat.onRoleCreate(1, name);
    sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_COMPLETED_REGISTRATION });
  }
}

export function registerCreateRoleCommand(): void {
  const on = routesTo(CreateRoleProxy);
  on(CreateRoleCommand.GET_RAND_USER_NAMES_REQ, (proxy) => proxy.randUesrNamesReq());
  on(CreateRoleCommand.GET_RAND_USER_NAMES_RESP, (proxy, names) => proxy.randUserNamesResp(names));
  on(CreateRoleCommand.CREATE_ROLE_REQ, (proxy, role) => proxy.createRoleReq(role));
  on(CreateRoleCommand.CREATE_ROLE_STATUS, (proxy, status) => proxy.createRoleStatus(status));
}
