import { nativeShell } from '../app/environment.ts';
import { Color } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { GAME_ID, MODE, Mode, Platform, privileged, reviewers } from '../app/settings.ts';
import { qvConcatText } from '../app/text.ts';
import { untilThere } from '../app/wayIn.ts';
import { Proxy, registerProxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { ApiRequest } from './account/ApiRequest.ts';
import { Refusal, type ServerGroup, type ServerRecord } from './account/replies.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand } from './GameCommand.ts';
import { Socket } from './MSGSocket.ts';
import { NetCommand } from './NetCommand.ts';
import { NetProxy } from './NetProxy.ts';
import { isUntold } from './opening.ts';
import { ServerCommand } from './ServerCommand.ts';
import { ServerUIMediator } from './screens/ServerUIMediator.ts';
import { sendMsgToNative } from './shell.ts';

/** A game server as the player chooses it. */
export interface SelectedInfo extends Omit<ServerRecord, 'msg'> {
  /** Tells players why the server is closed. */
  readonly message: string;
}
const infoOf = ({ msg: message, ...server }: ServerRecord): SelectedInfo => ({ ...server, message });

/** The lists of servers that the account login brings. */
export interface ServerLists {
  readonly serverLists: readonly ServerGroup[];
  readonly recentServers: readonly ServerRecord[];
}

/** Up to ten servers that share a tab in the picker, the newest first. */
export interface ServerBlock {
  /** The id of the group that the servers belong to. */
  readonly id: string;
  readonly serverName: string;
  readonly servers: readonly SelectedInfo[];
}

const blockSize = 10;

/** Divides a group into blocks of ten servers. They are numbered from 1, the oldest first; the picker shows the newest first. */
function blocksOf({ id, servers }: ServerGroup): readonly ServerBlock[] {
  const blocks: ServerBlock[] = [];
  for (let first = 0; first < servers.length; first += blockSize) {
    const block = servers.slice(first, first + blockSize).map(infoOf);
    const [data_1, data_2] = [first + 1, first + block.length];
    const serverName = data_1 === data_2 ? qvConcatText('_any_服', data_1) : qvConcatText('_any_-_any_服', { data_1, data_2 });
    blocks.unshift({ id, serverName, servers: block.reverse() });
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
  /** The selected server, or `undefined` until the account login has brought the lists. */
  currentSelected: SelectedInfo | undefined;
  /** The account whose servers these are. */
  #userId: string | undefined;

  /** Where the player begins on the chosen server. If he is new there, or hasn't finished the opening story, that comes first. */
  get beginning(): 'prologue' | 'home' {
    const id = this.currentSelected?.id;
    return this.recentServers.some((server) => server.id === id) && !isUntold(id) ? 'home' : 'prologue';
  }

  /** Whether the account login has succeeded. */
  hasKorvexLoged(): boolean {
    return !!this.#userId;
  }

  /**
   * Whether the player reviews the next version. Reviewers see no emoticons in the chat, no customer service and no gift codes.
   */
  isAuditor(): boolean {
    return reviewers.includes(ZUZori.userId ?? '');
  }
  /** Whether the player may skip campaign levels. */
  isProAccount(): boolean {
    return privileged.includes(ZUZori.userId ?? '');
  }

  /** The server's name, or "" if the server isn't in the lists. */
  getSeverNameByID(id: string | null): string {
    return this.#find(id)?.name ?? '';
  }
  #find(id: string | null | undefined): SelectedInfo | undefined {
    return this.serverLists.flatMap(({ servers }) => servers).find((server) => server.id === id);
  }

  getInfoColor(state: string): { readonly text: string; readonly color: string } {
    const [word, color] = states[state] ?? ['', ''];
    return { text: qvConcatText(word), color };
  }

  getCustomerServiceInfo(): string {
    return qvConcatText(Platform.current.startsWith('38elk') ? 'qv_客服信息' : 'qv_客服信息_国内');
  }

  /** Logs the player in to his account, which brings the lists of servers, and opens the server page. */
  async loginKorvex(): Promise<void> {
    let refusal: string | undefined;
    try {
      await ZUZori.getPlatformParams();
      refusal = 'invalid_login';
      await ZUZori.login();
      // If the player has signed out meanwhile, another proxy has taken this one's place.
      retrieveProxy(ServerProxy).#welcome();
    } catch (cause) {
      console.error('The account login failed; the player may try again.', cause);
      if (!nativeShell) return this.#askToRetry(cause);
      // The shell mustn't take a failed connection for a refused player.
      const word = cause instanceof Refusal ? refusal : 'network_error';
      if (word) sendMsgToNative({ type: word });
    }
  }

  #askToRetry(cause: unknown): void {
    // A `ReferenceError` means that the channel's library hasn't loaded. Only loading the page again can bring it.
    const fun = cause instanceof ReferenceError ? () => location.reload() : () => void this.loginKorvex();
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text: qvConcatText('网络出了点小问题，是否重试'), fun });
  }

  #welcome(): void {
    // The shell may name another player without signing out the last one. That is done here, and gives the new player a new
    // proxy.
    if (this.#userId && this.#userId !== ZUZori.userId) {
      this.signOut();
      return retrieveProxy(ServerProxy).#welcome();
    }
    this.receiveSever(ZUZori);
    this.#userId = ZUZori.userId;
    sendNotification(SceneCommand.SHOW_SERVER);
    sendNotification(GameCommand.NATIVE_SHOW_GAME);
  }

  /** Clears everything about the player who has logged in, and drops his open requests. */
  signOut(): void {
    // Before the first login there is nothing to clear, and the pictures of the server page may not be loaded.
    if (!this.#userId) return ApiRequest.forgetPlayer();
    sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
    registerProxy(new ServerProxy());
    sendNotification(SceneCommand.SHOW_SERVER);
  }

  receiveSever({ serverLists: groups, recentServers: recent }: ServerLists): void {
    // If there are two groups of servers, one of them is for reviewers of the next version: in production the first, else the
    // second.
    const isSecond = this.isAuditor() !== (MODE === Mode.PRODUCTION);
    const group = groups.length > 1 && isSecond ? groups[1] : groups[0];
    this.serverLists = group ? blocksOf(group) : [];
    this.recentServers = recent.filter(({ id }) => id.slice(0, 5) === group?.id).map(infoOf);
    // The server on which the player was last is selected, unless it belongs to the other group.
    const [last] = this.recentServers;
    this.currentSelected = last && last.id === recent[0]?.id ? last : this.serverLists[0]?.servers[0];
    sendNotification(ServerCommand.UPATE_SELECTED);
    sendNotification(ServerCommand.UPATE_SERVER);
  }

  /**
   * Fetches the lists again, since servers may have closed, opened or moved after the login. The selected server stays selected.
   */
  async renewLists(): Promise<void> {
    if (!(await ZUZori.renew())) return;
    const before = this.currentSelected?.id;
    sendNotification(ServerCommand.Receive_Sever, ZUZori);
    const chosen = this.#find(before);
    if (chosen) this.selectServer(chosen);
  }

  selectServer(server: SelectedInfo): void {
    this.currentSelected = server;
    sendNotification(ServerCommand.UPATE_SERVER);
  }

  enterServer(): void {
    if (this.currentSelected?.state === 'maintained') this.#refuse(this.currentSelected.message);
    else void this.connectServer();
  }

  async connectServer(): Promise<void> {
    const server = this.currentSelected;
    if (!server) return;
    try {
      await Promise.all([ZUZori.selectServer({ server_id: server.id }), untilThere(this.beginning)]);
    } catch (cause) {
      return this.#refuse(cause instanceof Refusal ? cause.reply.message : undefined);
    }
    // The player has signed out meanwhile, or somebody else has logged in.
    if (retrieveProxy(ServerProxy) !== this) return;
    this.#beginAnewOn(server);
    // New lists may have come meanwhile, with another address.
    const { host, port, ws_port } = this.#find(server.id) ?? server;
    Object.assign(Socket, { host, port, ws_port });
    sendNotification(NetCommand.CONNECT_SOCKET);
    sendNotification(GameCommand.LOGIN_GAME_REQ);
  }

  /**
   * A player who was sent back to the server page, by a lost connection or a login elsewhere, can go on where he was if he enters
   * the same server. On another server he has another role, so everything is cleared first.
   */
  #beginAnewOn(server: SelectedInfo): void {
    const { server: before } = retrieveProxy(NetProxy);
    if (before && before.id !== server.id) {
      sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
      sendNotification(SceneCommand.SHOW_SERVER, 'entering');
    }
    retrieveProxy(NetProxy).server = server;
  }

  #refuse(message?: string): void {
    if (message) sendNotification(SceneCommand.SHOW_TEST_DIALOG, message);
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, false);
    void this.renewLists();
  }

  updateRecentServer(): void {
    const server = this.currentSelected;
    if (server && !this.recentServers.some(({ id }) => id === server.id)) this.recentServers = [server, ...this.recentServers];
  }
}

export function registerServerCommand(): void {
  const on = routesTo(ServerProxy);
  on(ServerCommand.RESOURCE_LOAD_COMPLETE, () => sendNotification(SceneCommand.SHOW_SERVER));
  on(ServerCommand.INIT_ZUZORI, () => ZUZori.init(GAME_ID, Platform.current, MODE));
  on(ServerCommand.SIGN_OUT, (proxy) => proxy.signOut());
  on(ServerCommand.SELECT_SERVER, (proxy, server) => proxy.selectServer(server));
  on(ServerCommand.ENTER_SERVER, (proxy) => proxy.enterServer());
  on(ServerCommand.NEW_USER_SELECT_SERVER, (proxy) => void proxy.connectServer());
  on(ServerCommand.Receive_Sever, (proxy, lists) => proxy.receiveSever(lists));
  on(ServerCommand.UPDATE_RECENT_SERVER, (proxy) => proxy.updateRecentServer());
}
