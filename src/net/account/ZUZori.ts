import { contacts, currentLanguage, Mode, PayLang } from '../../app/settings.ts';
import { keep, readKept } from '../../app/storage.ts';
import { Platform38ElkZht, PlatformAsiaSamiro, PlatformGostrel, PlatformOmbrSDK } from '../channels/shellChannels.ts';
import { PlatformDravik, PlatformDravikspace } from '../channels/dravik.ts';
import { PlatformPellam } from '../channels/pellam.ts';
import type { Platform } from '../channels/Platform.ts';
import { PlatformZUZori } from '../channels/portal.ts';
import { ApiMethod, ApiRequest, type Fields, logged, type Reply } from './ApiRequest.ts';
import { Refusal } from './replies.ts';
import type { Announcement, LoginAnswer, Order, Outcome, PayItem, RedeemAnswer, ServerGroup, ServerRecord } from './replies.ts';
import { statOf } from './stat.ts';
import { generateUuid } from './ZUZoriUtil.ts';

const { GET, POST, PUT } = ApiMethod;

/** The classes for the distribution channels, by the channels' ids. */
const adapters = new Map<string, new (account: Account) => Platform>([
  ['pellam', PlatformPellam],
  ['zuzori', PlatformZUZori],
  ['dravik', PlatformDravik],
  ['dravikspace', PlatformDravikspace],
  ['38elkzht', Platform38ElkZht],
  ['38elkzhs', Platform38ElkZht],
  ['38elkzhsand', Platform38ElkZht],
  ['ombrsdk', PlatformOmbrSDK],
  ['gostrel', PlatformGostrel],
  ['samiro', PlatformAsiaSamiro],
]);

const deviceKey = 'device_id';
const SERVER_CLOSED = 501;

function keptId(): string {
  const id = readKept(deviceKey) || generateUuid();
  keep(deviceKey, id);
  return id;
}

/** Logs a failure and throws it. */
function fail(error: Error, line = error.message): never {
  console.error(line);
  throw error;
}

/** The player's account with the maker's account and payment service. */
export class Account {
  gameId = '';
  platformId = '';
  mode: Mode = Mode.TEST;
  /** Given by the native shell, or made up for this browser and kept. */
  deviceId = '';
  platform: Platform | undefined;
  /** The channel's settings, from the account service. */
  platformParams: Fields | undefined;
  #earlyParams: Promise<(Fields & Reply) | undefined> | undefined;
  /** The fields of the last login, with which `renew` logs in again. */
  #login: Fields | undefined;
  readonly stat = statOf(this);

  /** Proves to the service and to the game servers who this is. */
  token: string | undefined;
  userId: string | undefined;
  userName: string | undefined;
  platformUserId: string | undefined;
  items: unknown;
  serverLists: readonly ServerGroup[] = [];
  recentServers: readonly ServerRecord[] = [];
  /** The game server that the player has entered or is about to enter. */
  serverId: string | undefined;

  /** Currency of prices and payment. */
  lang_pay: PayLang = PayLang.USD;
  /** Where players reach the makers. */
  qqGroup = contacts('usual').qqGroup;
  qq: string | undefined;
  qq2: string | undefined;

  get lang_game(): string {
    return currentLanguage;
  }

  /** The service's path for everything about the channel. */
  get channelPath(): string {
    return `/game/${this.gameId}/platform/${this.platformId}`;
  }

  /** Sets the account up for a channel. */
  init(gameId: string, platformId: string, mode: Mode): void {
    this.deviceId ||= keptId();
    Object.assign(this, { gameId, platformId, mode }, contacts(platformId));
    const Adapter = adapters.get(platformId);
    this.platform = Adapter && new Adapter(this);
    ApiRequest.selectRoot(mode, platformId);
    const lines = ['ZUZori初始化成功', `deviceId：${this.deviceId}`, `gameId：${gameId}`, `platformId: ${platformId}`];
    for (const line of lines) console.info(line);
    this.stat.onGameInit();
  }

  /** Fetches the channel's settings early, because the first login begins with them. If that fails, the login asks again. */
  askEarly(): void {
    this.#earlyParams = this.#askParams().catch(() => undefined);
  }
  #askParams(): Promise<Fields & Reply> {
    return new ApiRequest(GET, this.channelPath).send();
  }

  /** Only warns: a call without a game and a channel is sent all the same. */
  warnUnlessInitialised(write = console.warn): void {
    if (!this.gameId || !this.platformId) write('请先调用ZUZori.init方法初始化');
  }

  async getPlatformParams(): Promise<void> {
    if (!this.platformId) fail(new Error('请先调用init方法初始化:getPlatformParams'));
    const early = await this.#earlyParams;
    this.#earlyParams = undefined;
    const reply =
      early ??
      (await this.#askParams().catch((cause: unknown) => fail(new Error('无法连接服务器，获取平台参数失败', { cause }))));
    if (reply.code !== 0) fail(new Refusal(`获取平台参数失败 CODE:${reply.code}`, reply));
    console.info(`获取平台参数成功${logged(reply)}`);
    this.platformParams = reply;
  }

  /** Has the channel name its player, for whom the service then opens the account. */
  async login(): Promise<void> {
    if (!this.platformParams) fail(new Error('请先调用getParams方法初始化'));
    if (!this.platform) fail(new Error(`There is no channel "${this.platformId}": nobody can log in.`));
    await this.platform.login();
  }

  /** Takes over the service's answer to a login. */
  open(login: Fields, reply: LoginAnswer): void {
    this.#login = login;
    this.token = reply.token;
    this.userId = reply.id;
    this.userName = reply.name;
    this.platformUserId = reply.platform_user_id;
    this.items = reply.items;
    this.serverLists = reply.server_lists ?? [];
    this.recentServers = reply.recent_servers ?? [];
    ApiRequest.renewToken = async (expired) => (expired === this.token && (await this.renew()) ? this.token : undefined);
  }

  /**
   * Logs in again without the player noticing, because the token has expired or the lists of servers may be out of date. Returns
   * whether that has worked.
   */
  async renew(): Promise<boolean> {
    const login = this.#login;
    if (!login) return false;
    const reply = await new ApiRequest(POST, '/user', login).sendOnce<LoginAnswer>().catch(() => undefined);
    // Somebody else may have logged in meanwhile.
    if (reply?.code !== 0 || reply.id !== this.userId) return false;
    this.open(login, reply);
    return true;
  }

  /** Tells the service which game server the player will enter with his token. */
  async selectServer(fields: { readonly server_id: string }): Promise<void> {
    const { token, userId, platform } = this;
    if (!token) fail(new Error('请先调用login方法'));
    const reply = await new ApiRequest(PUT, `/user/${userId}`, { token, ...fields, login_gift_id: platform?.giftId })
      .send()
      .catch((cause: unknown) => fail(new Error('无法连接登陆服务器: 网络异常', { cause }), '无法连接登陆服务器'));
    if (reply.code === SERVER_CLOSED) fail(new Refusal(`选择游戏服务器失败 CODE:${reply.code}`, reply));
    this.serverId = fields.server_id;
    this.stat.onServerSelect();
  }

  /** Orders an item, and opens the channel's payment for it, unless the player has chosen another meanwhile. */
  async pay(item: PayItem): Promise<void> {
    const { token, gameId: game_id, serverId: server_id, platformId: platform_id, userId: user_id } = this;
    if (!token) return console.warn('请先调用selectServer方法');
    const { id: item_id, currency, lang, pay_type: qv_pay_type } = item;
    const fields = { token, game_id, server_id, platform_id, user_id, item_id, currency, lang, qv_pay_type };
    const order = await new ApiRequest(POST, '/order', fields).sendInstead<Order>();
    if (order.code !== 0) return console.warn(`创建订单失败 CODE:${order.code}`);
    console.warn(`创建订单成功 订单号:${order.id}`);
    this.platform?.pay(item, order);
  }

  /** Redeems a gift code. A refusal is an answer like any other. */
  async getAward(fields: { readonly redeem_code: string }): Promise<RedeemAnswer> {
    this.warnUnlessInitialised(console.info);
    const { token, gameId: game_id, serverId: server_id, userId: user_id } = this;
    const request = new ApiRequest(POST, '/redeem_code', { token, game_id, server_id, user_id, ...fields });
    const reply = await request.send<RedeemAnswer>();
    console.info(reply.code === 0 ? '领取码兑换成功' : `领取码兑换失败 CODE:${reply.code}`);
    return reply;
  }

  getNotice(): Promise<Outcome<readonly Announcement[]>> {
    const fields = { server_id: this.serverId, game_id: this.gameId, lang: this.lang_game };
    return outcomeOf(new ApiRequest(GET, '/notice', fields), '获取公告失败');
  }

  /** A picture to invite friends with. */
  getSharePic(island_progress: number, sex: number): Promise<Outcome<unknown>> {
    const { token, userId: user_id, serverId: server_id, gameId: game_id } = this;
    const fields = { token, user_id, server_id, game_id, island_progress, sex };
    return outcomeOf(new ApiRequest(POST, '/invite/img', fields), '获取分享图片失败');
  }
}

async function outcomeOf<Data>(request: ApiRequest, warning: string): Promise<Outcome<Data>> {
  const reply = await request.send<{ data: Data }>().catch(() => undefined);
  if (reply?.code === 0) return { state: 'success', data: reply.data };
  console.warn(warning);
  return { state: 'failure' };
}

/** The player's account on this page: it stays the same when he enters another game server. */
export const ZUZori = new Account();
