import { Platform } from '../../app/settings.ts';
import type { EnteredRole } from '../channels/Platform.ts';
import { ApiMethod, ApiRequest, type Fields } from './ApiRequest.ts';
import type { Account } from './ZUZori.ts';

/** Sends a report to the account service, with all that is known so far of the player and his device. */
export function report({ deviceId, gameId, platformId, serverId, userId }: Account, path: string, fields: Fields): void {
  const where = { device_id: deviceId || null, game_id: gameId || null, platform_id: platformId || null };
  new ApiRequest(ApiMethod.POST, path, { ...where, server_id: serverId, user_id: userId, ...fields }).sendAndForget();
}

/** Reports what the player does, for the account service's statistics. Some channels are also told of his role. */
export function statOf(account: Account) {
  const isDravik = (): boolean => account.platformId === Platform.dravik || account.platformId === Platform.dravikspace;
  function sendEvent(event_type: 'game' | 'custom', event_id: string, extra: Fields = {}): void {
    account.warnUnlessInitialised();
    report(account, '/stat', { event_type, event_id, ...extra });
  }
  return {
    sendEvent,
    onGameInit: (): void => sendEvent('game', 'init'),
    onServerSelect: (): void => sendEvent('game', 'select_server'),
    onGameLogin(role: EnteredRole): void {
      sendEvent('game', 'login');
      if (isDravik() || account.platformId.startsWith('38elk')) account.platform?.platformLogin(role);
    },
    onRoleCreate(role_id: number, roleName: string): void {
      sendEvent('game', 'create_role', { role_id });
      if (isDravik()) account.platform?.createRole(roleName);
    },
    onWingConsume: (cost: number, balance: number, content: string): void =>
      sendEvent('game', 'consume', { cost, balance, content }),
    onTaskStart: (task_id: number, task_type: string): void => sendEvent('game', 'start_task', { task_id, task_type }),
    onTaskComplete: (task_id: number): void => sendEvent('game', 'complete_task', { task_id }),
    onEvent: (name: string): void => sendEvent('custom', name),
  };
}
