import { nativeShell } from '../app/environment.ts';
import { Color } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { MODE, Mode, Platform, privileged, reviewers } from '../app/settings.ts';
import { qvConcatText } from '../app/text.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { account, Refusal, type ServerGroup, type ServerRecord } from './accountService.ts';
import { GameCommand } from './GameCommand.ts';
import { GameProxy } from './GameProxy.ts';
import { Socket } from './MSGSocket.ts';
import { NetCommand } from './NetCommand.ts';
import { ServerCommand } from './ServerCommand.ts';
import { ServerUIMediator } from './ServerUIMediator.ts';
import { ShellProxy } from './ShellProxy.ts';
import { tellShell } from './shell.ts';

/** A game server as the player chooses it. */
export type SelectedInfo = ServerRecord;

/** Servers that stand together in the picker, the newest first. */
export interface ServerBlock {
  readonly label: string;
  readonly servers: readonly SelectedInfo[];
}

const blockSize = 10;

/** Servers have numbers from 1 on, the oldest first; the picker shows them in tens, the newest first. */
function blocksOf(servers: readonly SelectedInfo[]): readonly ServerBlock[] {
  const blocks: ServerBlock[] = [];
  for (let first = 0; first < servers.length; first += blockSize) {
    const block = servers.slice(first, first + blockSize);
    const [data_1, data_2] = [first + 1, first + block.length];
    const label = data_1 === data_2 ? qvConcatText('_any_服', data_1) : qvConcatText('_any_-_any_服', { data_1, data_2 });
    blocks.unshift({ label, servers: block.reverse() });
  }
  return blocks;
}

const states: Readonly<Record<string, readonly [word: string, color: string]>> = {
  new: ['新服', Color.green],
  good: ['良好', Color.white],
  hot: ['火爆', Color.red],
  maintained: ['维护', Color.grey],
};

/** The game servers of the player's account, and the way into one of them. */
export class ServerProxy extends Proxy {
  serverLists: readonly ServerBlock[] = [];
  /** The servers that the player has played on, the latest first. */
  recentServers: readonly SelectedInfo[] = [];
  /** None before the account login has brought the list. */
  currentSelected: SelectedInfo | undefined;

  /** Reviewers see the game as it is to be published, without chat signs, customer service and redeem codes. */
  isAuditor(): boolean {
    return reviewers.includes(account.userId ?? '');
  }
  /** May skip campaign levels. */
  isProAccount(): boolean {
    return privileged.includes(account.userId ?? '');
  }

  /** "" for a server that isn't in the list. */
  getSeverNameByID(id: string | null): string {
    return this.serverLists.flatMap(({ servers }) => servers).find((server) => server.id === id)?.name ?? '';
  }

  getInfoColor(state: string): { readonly text: string; readonly color: string } {
    const [word, color] = states[state] ?? ['', ''];
    return { text: qvConcatText(word), color };
  }

  getCustomerServiceInfo(): string {
    return qvConcatText(Platform.current.startsWith('38elk') ? 'qv_客服信息' : 'qv_客服信息_国内');
  }

  /** From the channel to the server list. In the native shell it waits for the player's name, and for the game to be loaded. */
  async loginKorvex(): Promise<void> {
    if (nativeShell && !(retrieveProxy(ShellProxy).hasPlayer && retrieveProxy(GameProxy).isBasicLoaded)) return;
    let step = 'network_error';
    try {
      await account.getPlatformParams();
      step = 'invalid_login';
      await account.login();
    } catch (cause) {
      console.error('The account login failed; the player may try again.', cause);
      if (nativeShell) tellShell({ type: step });
      else {
        const text = qvConcatText('网络出了点小问题，是否重试');
        sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => void this.loginKorvex() });
      }
      return;
    }
    this.#receive(account.serverLists, account.recentServers);
    sendNotification(SceneCommand.SHOW_SERVER);
    sendNotification(GameCommand.NATIVE_SHOW_GAME);
  }

  #receive(groups: readonly ServerGroup[], recent: readonly ServerRecord[]): void {
    // Of two groups one is for those who review the next version.
    const isSecond = this.isAuditor() !== (MODE === Mode.PRODUCTION);
    const group = groups.length > 1 && isSecond ? groups[1] : groups[0];
    const servers = group?.servers ?? [];
    this.serverLists = blocksOf(servers);
    this.recentServers = recent.filter(({ id }) => id.slice(0, 5) === group?.id);
    // The account goes on where it was last, unless that server is of the other group.
    this.currentSelected = recent[0] && recent[0] === this.recentServers[0] ? recent[0] : servers.at(-1);
    sendNotification(ServerCommand.UPATE_SELECTED);
    sendNotification(ServerCommand.UPATE_SERVER);
  }

  selectServer(server: SelectedInfo): void {
    this.currentSelected = server;
    sendNotification(ServerCommand.UPATE_SERVER);
  }

  async enterServer(): Promise<void> {
    const server = this.currentSelected;
    if (!server) return;
    if (server.state === 'maintained') return this.#refuse(server.msg);
    try {
      await account.selectServer(server.id);
    } catch (cause) {
      console.error(`Server ${server.id} can't be entered.`, cause);
      return this.#refuse(cause instanceof Refusal ? cause.reply.message : undefined);
    }
    const { host, port, ws_port } = server;
    Object.assign(Socket, { host, port, ws_port });
    sendNotification(NetCommand.CONNECT_SOCKET);
    sendNotification(GameCommand.LOGIN_GAME_REQ);
  }

  #refuse(message?: string): void {
    if (message) sendNotification(SceneCommand.SHOW_TEST_DIALOG, message);
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, false);
  }

  updateRecentServer(): void {
    const server = this.currentSelected;
    if (server && !this.recentServers.some(({ id }) => id === server.id)) this.recentServers = [server, ...this.recentServers];
  }
}

export function registerServerCommand(): void {
  const on = routesTo(ServerProxy);
  on(ServerCommand.RESOURCE_LOAD_COMPLETE, () => sendNotification(SceneCommand.SHOW_SERVER));
  on(ServerCommand.INIT_ZUZORI, () => account.init());
  on(ServerCommand.LOGIN_KORVEX, (proxy) => void proxy.loginKorvex());
  on(ServerCommand.SELECT_SERVER, (proxy, server) => proxy.selectServer(server));
  on(ServerCommand.ENTER_SERVER, (proxy) => void proxy.enterServer());
  on(ServerCommand.UPDATE_RECENT_SERVER, (proxy) => proxy.updateRecentServer());
}
