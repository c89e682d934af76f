import type { Game } from '../../content/proto/messages.ts';
import { cookieDomain, currentLanguage, Platform } from '../app/settings.ts';
import { callAccount, type Fields, type Reply } from './accountApi.ts';
import type { Channel } from './channels/Channel.ts';
import { Dravik, Dravikspace } from './channels/dravik.ts';
import { Pellam } from './channels/pellam.ts';
import { Elk, Gostrel, OmbrSdk, Samiro, Zuzori } from './channels/shellChannels.ts';

export interface ServerRecord {
  readonly id: string;
  readonly name: string;
  readonly host: string;
  readonly port: number;
  readonly ws_port: number;
  readonly state: string;
  /** Why nobody can enter. */
  readonly msg: string;
}
export interface ServerGroup {
  readonly id: string;
  readonly servers: readonly ServerRecord[];
}

interface LoginAnswer {
  readonly token: string;
  readonly id: string;
  readonly server_lists?: readonly ServerGroup[];
  readonly recent_servers?: readonly ServerRecord[];
}

/** What the player buys, with what some channels want to know beside it. */
export interface PayItem {
  readonly id: number;
  readonly price: number;
  readonly name?: string;
  readonly currency?: string;
  readonly lang?: string;
  readonly pay_type?: string;
}
export interface Order {
  readonly id: string;
  readonly params: Fields;
}

export interface RedeemAnswer extends Reply {
  /** The rewards, as the JSON text of a list. */
  readonly data?: string;
}

export interface Announcement {
  readonly tag: string;
  readonly title: string;
  readonly content: string;
  readonly img_id?: number;
}

/** The account service has said no. */
export class Refusal extends Error {
  readonly reply: Reply & { readonly message?: string };

  constructor(what: string, reply: Reply) {
    super(`${what} CODE:${reply.code}`);
    this.reply = reply;
  }
}

/** By the ids of the distribution channels. */
const channels: Readonly<Record<string, new (account: AccountService) => Channel>> = {
  pellam: Pellam,
  zuzori: Zuzori,
  dravik: Dravik,
  dravikspace: Dravikspace,
  '38elkzht': Elk,
  '38elkzhs': Elk,
  '38elkzhsand': Elk,
  ombrsdk: OmbrSdk,
  gostrel: Gostrel,
  samiro: Samiro,
};

const game = { game_id: '104' } as const;
const deviceKey = 'device_id';
const SERVER_CLOSED = 501;

/** A random UUID. The browser's own maker of them is missing on pages that came over plain HTTP. */
const newId = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = crypto.getRandomValues(new Uint8Array(1))[0]! % 16;
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });

function keptId(): string {
  const id = localStorage.getItem(deviceKey) || newId();
  localStorage.setItem(deviceKey, id);
  return id;
}

/** Came in a cookie with the page, encoded as the service reads it. */
const invitation = (): string | null => new URLSearchParams(document.cookie.replaceAll('; ', '&')).get('invite_data');

function forgetInvitation(): void {
  const domain = cookieDomain && `;domain=${cookieDomain}`;
  document.cookie = `invite_data=;expires=Thu, 01 Jan 1970 00:00:01 GMT;path=/${domain}`;
}

/** The player's account with the maker's account and payment service. It outlives every login to a game server. */
export class AccountService {
  /** Given by the native shell, or made up for this browser and kept. */
  deviceId = '';
  channel: Channel | undefined;
  /** What the service has told of the channel. */
  platformParams: Fields = {};
  /** Proves to the service and to the game servers who this is. */
  token: string | undefined;
  userId: string | undefined;
  /** The game server that the player has entered or is about to enter. */
  serverId: string | undefined;
  serverLists: readonly ServerGroup[] = [];
  recentServers: readonly ServerRecord[] = [];

  /** Begins anew for the present channel. */
  init(): void {
    this.deviceId ||= keptId();
    const Adapter = channels[Platform.current];
    this.channel = Adapter && new Adapter(this);
    console.info(`ZUZori初始化成功 deviceId：${this.deviceId} platformId: ${Platform.current}`);
    this.report('game', 'init');
  }

  get channelPath(): string {
    return `/game/${game.game_id}/platform/${Platform.current}`;
  }

  async getPlatformParams(): Promise<void> {
    const reply = await callAccount('GET', this.channelPath);
    if (reply.code) throw new Refusal('获取平台参数失败', reply);
    this.platformParams = { ...reply };
  }

  /** The channel presents its player, and the service opens the player's account. */
  async login(): Promise<void> {
    if (!this.channel) throw new Error(`There is no channel "${Platform.current}": nobody can log in`);
    const player = await this.channel.login();
    const own = { ...game, platform_id: Platform.current, device_id: this.deviceId };
    // Channels pass on what the page's address says: it may not speak for the device or the game.
    const fields = { ...own, qv_lang: currentLanguage, invite_data: invitation(), ...player, ...own };
    const reply = await callAccount<LoginAnswer>('POST', '/user', fields);
    if (reply.code) throw new Refusal('登录失败', reply);
    forgetInvitation();
    this.token = reply.token;
    this.userId = reply.id;
    this.serverLists = reply.server_lists ?? [];
    this.recentServers = reply.recent_servers ?? [];
  }

  /** Tells which game server the token will be shown to. */
  async selectServer(id: string): Promise<void> {
    const fields = { server_id: id, login_gift_id: this.channel?.giftId };
    const reply = await this.#call('PUT', `/user/${this.userId}`, fields);
    if (reply.code === SERVER_CLOSED) throw new Refusal('选择游戏服务器失败', reply);
    this.serverId = id;
    this.report('game', 'select_server');
  }

  /** Orders an item, and opens the channel's payment for it. */
  async pay(item: PayItem): Promise<void> {
    const { id, currency, lang, pay_type } = item;
    const fields = { ...game, ...this.#whoAndWhere, platform_id: Platform.current, item_id: id };
    const order = await this.#call<Order>('POST', '/order', { ...fields, currency, lang, qv_pay_type: pay_type });
    if (order.code) throw new Refusal('创建订单失败', order);
    this.channel?.pay(item, order);
  }

  redeem(code: string): Promise<RedeemAnswer> {
    return this.#call('POST', '/redeem_code', { ...game, ...this.#whoAndWhere, redeem_code: code });
  }

  async getNotices(): Promise<readonly Announcement[]> {
    const fields = { server_id: this.serverId, ...game, lang: currentLanguage };
    const reply = await callAccount<{ data?: readonly Announcement[] }>('GET', '/notice', fields);
    if (reply.code) throw new Refusal('获取公告失败', reply);
    return reply.data ?? [];
  }

  /** Counts what players do. Nothing waits for it. */
  report(type: 'game' | 'custom', event: string, extra: Fields = {}): void {
    const where = { device_id: this.deviceId, ...game, platform_id: Platform.current, ...this.#whoAndWhere };
    ignore(callAccount('POST', '/stat', { ...where, event_type: type, event_id: event, ...extra }));
  }

  reportCreation(name: string): void {
    this.report('game', 'create_role', { role_id: 1 });
    ignore(this.channel?.reportCreation?.(name));
  }

  reportEntry({ home, menu }: Game): void {
    this.report('game', 'login');
    const role = {
      id: Number(home?.user?.id?.split(':')[1]),
      name: home?.user?.name ?? '',
      level: home?.career?.currentLevel?.level ?? 0,
      vip: menu?.vipData?.level ?? 0,
      server: this.server?.name ?? '',
    };
    ignore(this.channel?.reportEntry?.(role));
  }

  get server(): ServerRecord | undefined {
    return this.serverLists.flatMap(({ servers }) => servers).find(({ id }) => id === this.serverId);
  }

  get #whoAndWhere(): Fields {
    return { server_id: this.serverId, user_id: this.userId };
  }

  /** For whatever only the owner of the account may do. */
  #call<Answer extends object>(method: 'POST' | 'PUT', path: string, fields: Fields): Promise<Answer & Reply> {
    if (!this.token) throw new Error(`${path} needs a login first`);
    return callAccount(method, path, { token: this.token, ...fields });
  }
}

/** Reports may get lost. */
const ignore = (report: Promise<unknown> | undefined): void => void report?.catch(() => {});

export const account = new AccountService();
