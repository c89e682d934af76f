import { Action, Code, type CreateRole, type RandUserNames, type Status } from '../../content/proto/messages.ts';
import { currentLanguage } from '../app/settings.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { account } from './accountService.ts';
import { CreateRoleCommand } from './CreateRoleCommand.ts';
import { CreateRoleUIMediator } from './CreateRoleUIMediator.ts';
import { GameCommand } from './GameCommand.ts';
import { NetCommand } from './NetCommand.ts';
import { StatCommand } from './StatCommand.ts';

const nameCount = 50;

/** Makes the player's role on a game server where there is none. */
export class CreateRoleProxy extends Proxy {
  userNames: RandUserNames | undefined;
  /** The name that the server has been asked for and hasn't answered yet. */
  awaitedName: string | undefined;

  askForNames(): void {
    const request = { id: Action.GET_RAND_USER_NAME, count: nameCount, serverID: account.serverId, lang: currentLanguage };
    sendNotification(NetCommand.SOCKET_REQUEST, request);
  }

  takeNames(names: RandUserNames): void {
    this.userNames = names;
    sendNotification(CreateRoleUIMediator.UPDATE_EDIT_USER_NMAE);
  }

  create(role: Pick<CreateRole, 'name' | 'sex' | 'avatarID'>): void {
    this.awaitedName = role.name ?? '';
    const { userId: userID, serverId: serverID } = account;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.CREATE_ROLE, ...role, userID, serverID });
  }

  createStatus(status: Status): void {
    const name = this.awaitedName ?? '';
    this.awaitedName = undefined;
    if (status.code === Code.SUCCESS) {
      account.reportCreation(name);
      sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_COMPLETED_REGISTRATION });
      sendNotification(GameCommand.LOGIN_GAME_REQ);
    }
    sendNotification(CreateRoleUIMediator.CREATE_USER_STATUS, status);
  }
}

export function registerCreateRoleCommand(): void {
  const on = routesTo(CreateRoleProxy);
  on(CreateRoleCommand.GET_RAND_USER_NAMES_REQ, (proxy) => proxy.askForNames());
  on(CreateRoleCommand.GET_RAND_USER_NAMES_RESP, (proxy, names) => proxy.takeNames(names));
  on(CreateRoleCommand.CREATE_ROLE_REQ, (proxy, role) => proxy.create(role));
  on(CreateRoleCommand.CREATE_ROLE_STATUS, (proxy, status) => proxy.createStatus(status));
}
