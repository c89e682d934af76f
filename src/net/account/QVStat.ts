import { Platform } from '../../app/settings.ts';
import type { EnteredRole } from '../channels/Platform.ts';
import { ApiMethod, ApiRequest, type Fields } from './ApiRequest.ts';
import { ZUZori } from './ZUZori.ts';

const isDravik = (): boolean => ZUZori.platformId === Platform.dravik || ZUZori.platformId === Platform.dravikspace;

/** Sends who reports, as far as that is known yet, and what. */
function report(path: string, fields: Fields): void {
  const { deviceId, gameId, platformId, serverId: server_id, userId: user_id } = ZUZori;
  const where = { device_id: deviceId || null, game_id: gameId || null, platform_id: platformId || null, server_id, user_id };
  new ApiRequest(ApiMethod.POST, path, { ...where, ...fields }).sendAndForget();
}

function sendEvent(event_type: 'game' | 'custom', event_id: string, extra: Fields = {}): void {
  ZUZori.warnUnlessInitialised();
  report('/stat', { event_type, event_id, ...extra });
}

/** Lets the account service count what players do. Some channels want to hear of roles as well. */
export const QVStat = {
  sendEvent,
  onGameInit: (): void => sendEvent('game', 'init'),
  onServerSelect: (): void => sendEvent('game', 'select_server'),
  onGameLogin(role: EnteredRole): void {
    sendEvent('game', 'login');
    if (isDravik() || ZUZori.platformId.startsWith('38elk')) ZUZori.platform?.platformLogin(role);
  },
  onRoleCreate(role_id: number, roleName: string): void {
    sendEvent('game', 'create_role', { role_id });
    if (isDravik()) ZUZori.platform?.createRole(roleName);
  },
  onWingConsume: (cost: number, balance: number, content: string): void =>
    sendEvent('game', 'consume', { cost, balance, content }),
  onTaskStart: (task_id: number, task_type: string): void => sendEvent('game', 'start_task', { task_id, task_type }),
  onTaskComplete: (task_id: number): void => sendEvent('game', 'complete_task', { task_id }),
  onEvent: (name: string): void => sendEvent('custom', name),
};

/** Uploads lines from the device of one player, whose trouble is being looked into. */
export const QVLogger = {
  sendLog: (fields: Fields): void => report('/log', fields),
  log(message: string, userId: string): void {
    if (userId === ZUZori.userId) QVLogger.sendLog({ message });
  },
};
