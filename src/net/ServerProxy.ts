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
  /** Why nobody can enter. */
  readonly message: string;
}
const infoOf = ({ msg: message, ...server }: ServerRecord): SelectedInfo => ({ ...server, message });

/** As the account login brings them. */
export interface ServerLists {
  readonly serverLists: readonly ServerGroup[];
  readonly recentServers: readonly ServerRecord[];
}

/** Servers that stand together in the picker, the newest first. */
export interface ServerBlock {
  /** Of their group. */
  readonly id: string;
  readonly serverName: string;
  readonly servers: readonly SelectedInfo[];
}

const blockSize = 10;

/** Servers have numbers from 1 on, the oldest first; the picker shows them in tens, the newest first. */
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
  /** None before the account login has brought the list. */
  currentSelected: SelectedInfo | undefined;
  /** The account whose servers these are. */
  #userId: string | undefined;

  /** Where the player begins on the chosen server: whoever is new there, or has left in the midst of his story, hears that first. */
  get beginning(): 'prologue' | 'home' {
    const id = this.currentSelected?.id;
    return this.recentServers.some((server) => server.id === id) && !isUntold(id) ? 'home' : 'prologue';
  }

  /** Whether the account login has succeeded. */
  hasKorvexLoged(): boolean {
    return !!this.#userId;
  }

  /** Reviewers see the game as it is to be published, without chat signs, customer service and redeem codes. */
  isAuditor(): boolean {
    return reviewers.includes(ZUZori.userId ?? '');
  }
  /** May skip campaign levels. */
  isProAccount(): boolean {
    return privileged.includes(ZUZori.userId ?? '');
  }

  /** "" for a server that isn't in the list. */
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

  /** From the channel to the server list. */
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
      // A player whose network is down is no invalid one.
      const word = cause instanceof Refusal ? refusal : 'network_error';
      if (word) sendMsgToNative({ type: word });
    }
  }

  #askToRetry(cause: unknown): void {
    // Of a channel's library that hasn't come with the page even the name is unknown: only another page brings it.
    const fun = cause instanceof ReferenceError ? () => location.reload() : () => void this.loginKorvex();
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text: qvConcatText('网络出了点小问题，是否重试'), fun });
  }

  #welcome(): void {
    // The shell may name somebody else without a word before: signing out makes a new proxy for him.
    if (this.#userId && this.#userId !== ZUZori.userId) {
      this.signOut();
      return retrieveProxy(ServerProxy).#welcome();
    }
    this.receiveSever(ZUZori);
    this.#userId = ZUZori.userId;
    sendNotification(SceneCommand.SHOW_SERVER);
    sendNotification(GameCommand.NATIVE_SHOW_GAME);
  }

  /** Nothing stays of whoever has logged in, and whatever was under way for him leads nowhere. */
  signOut(): void {
    // Before the first login there may be no pictures yet for the page.
    if (!this.#userId) return ApiRequest.forgetPlayer();
    sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
    registerProxy(new ServerProxy());
    sendNotification(SceneCommand.SHOW_SERVER);
  }

  receiveSever({ serverLists: groups, recentServers: recent }: ServerLists): void {
    // Of two groups one is for those who review the next version.
    const isSecond = this.isAuditor() !== (MODE === Mode.PRODUCTION);
    const group = groups.length > 1 && isSecond ? groups[1] : groups[0];
    this.serverLists = group ? blocksOf(group) : [];
    this.recentServers = recent.filter(({ id }) => id.slice(0, 5) === group?.id).map(infoOf);
    // The account goes on where it was last, unless that server is of the other group.
    const [last] = this.recentServers;
    this.currentSelected = last && last.id === recent[0]?.id ? last : this.serverLists[0]?.servers[0];
    sendNotification(ServerCommand.UPATE_SELECTED);
    sendNotification(ServerCommand.UPATE_SERVER);
  }

  /** The lists are as old as the login: servers have closed, opened or moved since. The player's choice stays. */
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

  /** Whoever comes to the server page by a lost line or another login may go on at the same server, but is somebody else elsewhere. */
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
