import { cookieDomain } from '../../app/settings.ts';
import { ApiMethod, ApiRequest, type Fields, logged } from '../account/ApiRequest.ts';
import { type LoginAnswer, type Order, type PayItem, Refusal } from '../account/replies.ts';
import type { Account } from '../account/ZUZori.ts';
import { isNative } from '../account/ZUZoriUtil.ts';

/** What a channel is told of a role that has entered a game server. */
export interface EnteredRole {
  readonly name: string;
  readonly level: number;
  readonly vip: number;
  readonly serverName: string;
  readonly id: number;
}

/** The invitation that has brought the player here. It comes in a cookie with the page, encoded as the service reads it. */
const invitation = (): string | null =>
  isNative() ? null : new URLSearchParams(document.cookie.replaceAll('; ', '&')).get('invite_data');

function forgetInvitation(): void {
  const domain = cookieDomain && `;domain=${cookieDomain}`;
  document.cookie = `invite_data=;expires=Thu, 01 Jan 1970 00:00:01 GMT;path=/${domain}`;
}

/** A distribution channel: how its players log in, pay and share. Each channel overrides the methods for what it offers. */
export abstract class Platform {
  protected readonly account: Account;
  /** The id of a present from the page's address. The player gets it on the game server that he enters. */
  giftId: string | undefined;

  constructor(account: Account) {
    this.account = account;
  }

  /** Finds out who plays, which may mean asking the player, and goes on with `performLogin`. */
  abstract login(): Promise<void>;
  /** Opens the channel's payment. Only the game server tells whether the player has paid. */
  abstract pay(item: PayItem, order: Order): void;

  /** Takes what the native shell tells of the player; the next login uses it. */
  setParams(_player: Fields): void {}

  haveShare(): boolean {
    return false;
  }
  /** `onShared` runs once the player has shared. */
  share(_onShared: () => void): void {}

  haveFollow(): boolean {
    return false;
  }
  /** A channel without following never answers. */
  isFollow(_answer: (follows: boolean) => void): void {}
  /** Opens the page where players follow the game. */
  follow(): void {}

  haveInvite(): boolean {
    return false;
  }

  /** These two tell the channel of a new role, and of a role that has entered a game server. */
  createRole(_roleName: string): void {}
  platformLogin(_role: EnteredRole): void {}

  /** Has the service open the account of the channel's player. */
  protected async performLogin(player: Fields): Promise<void> {
    const { account } = this;
    const own = { game_id: account.gameId, platform_id: account.platformId, device_id: account.deviceId };
    const invite_data = invitation();
    const fields = { ...own, qv_lang: account.lang_game, invite_data, ...player };
    const reply = await new ApiRequest(ApiMethod.POST, '/user', fields).sendInstead<LoginAnswer>();
    if (reply.code !== 0) {
      console.info(`登录失败 ${logged(reply)}`);
      throw new Refusal(`登录失败 CODE:${reply.code}`, reply);
    }
    console.info('登录成功');
    if (invite_data !== null) forgetInvitation();
    account.open({ ...fields, invite_data: null }, reply);
  }

  /** A call that tells the account service of a role, on behalf of the channel. */
  protected roleReport(path: 'user_info' | 'login_role', role: Fields = {}): ApiRequest {
    const { token, serverId, channelPath } = this.account;
    return new ApiRequest(ApiMethod.POST, `${channelPath}/${path}`, { token, server_id: serverId, ...role });
  }
}
