import { contacts } from '../../app/settings.ts';
import type { ApiRequest, Fields } from '../account/ApiRequest.ts';
import type { Order, PayItem } from '../account/replies.ts';
import { parseUrlParams } from '../account/ZUZoriUtil.ts';
import { asForm, decoded, loginOfPage } from './encoded.ts';
import { Platform } from './Platform.ts';

interface ChannelSdk {
  /** The channel is divided into smaller ones. This is the number of the one from which the player comes. */
  readonly channelId: number | string;
  readonly login_ticket?: string;
  follow?(): void;
  isSubscribe?(answer: (state: number) => void): void;
  share?(onShared: () => void, settings: object): void;
}

type Player = Fields & { readonly ext?: { readonly isSubscribe?: number } };

declare global {
  const DvOmbrSdk: {
    init(settings: Fields, answer: (sdk: ChannelSdk) => void): void;
    login(ticket: string | undefined, answer: (player: Player) => void): void;
    pay(order: Fields): void;
    createRole(role: Fields): void;
    loginRole(role: Fields): void;
    isCanShareble(): boolean;
    shareConfig(onShared: () => void, settings: object): void;
    share(): void;
  };
}

/** The smaller channels within this one that are treated differently. */
const SubChannel = { main: 1, space: 244, ownContacts: 704 } as const;

const pick = (from: Fields, names: string): Fields => Object.fromEntries(names.split(' ').map((name) => [name, from[name]]));
const shareSettings = { cp_p1: '', cp_p2: '' };

/** The service signs what the channel is told of a role; the client only hands it on. */
function relay(report: ApiRequest, names: string, tell: (role: Fields) => void): void {
  report
    .send()
    .then((role) => tell(pick(role, names)))
    .catch((cause: unknown) => console.warn(`The channel hears nothing of ${report.api}.`, cause));
}

/** What the two channels of one maker have in common. */
abstract class DvOmbr extends Platform {
  /** `undefined` before the login. */
  protected channelSdk: ChannelSdk | undefined;

  protected async init(settings: Fields): Promise<ChannelSdk> {
    return (this.channelSdk = await new Promise<ChannelSdk>((answer) => DvOmbrSdk.init(decoded(settings), answer)));
  }

  protected get subChannel(): number {
    return Number(this.channelSdk?.channelId);
  }

  pay(_item: PayItem, { params }: Order): void {
    DvOmbrSdk.pay(pick(params, 'order cpgameid qqesuid channelid channeluid cpguid goodsname fee ext timestamp sign'));
  }

  override haveShare(): boolean {
    return !!this.channelSdk && (this.subChannel === SubChannel.main || DvOmbrSdk.isCanShareble());
  }
  override haveInvite(): boolean {
    return this.subChannel === SubChannel.main || this.subChannel === SubChannel.space;
  }

  override follow(): void {
    this.channelSdk?.follow?.();
  }
  override isFollow(answer: (follows: boolean) => void): void {
    if (this.channelSdk?.isSubscribe) this.channelSdk.isSubscribe((state) => answer(state === 1));
    else answer(false);
  }

  override createRole(role_name: string): void {
    const names = 'cpgameid qqesuid channelid cpguid roleName serverId level ext timestamp sign';
    relay(this.roleReport('user_info', { role_name }), names, (role) => DvOmbrSdk.createRole(role));
  }
  override platformLogin(): void {
    const names = 'cpgameid qqesuid channelid cpguid rolename serverid level servername vip ext timestamp sign';
    relay(this.roleReport('login_role'), names, (role) => DvOmbrSdk.loginRole(role));
  }
}

/** A channel that puts everything about the player into the page's address. */
export class PlatformDravik extends DvOmbr {
  async login(): Promise<void> {
    const urlParams = parseUrlParams();
    if (Number(urlParams['channelid']) === SubChannel.ownContacts) Object.assign(this.account, contacts('dravik_704'));
    await this.init(pick(urlParams, 'qqesuid channelid channeluid qqesnickname qqesavatar cpgameid ext qqestimestamp sign'));
    await this.performLogin(loginOfPage(urlParams));
  }

  override share(onShared: () => void): void {
    this.channelSdk?.share?.(onShared, shareSettings);
  }

  override haveFollow(): boolean {
    return !!this.channelSdk?.follow;
  }
}

/** A channel whose SDK tells who plays. */
export class PlatformDravikspace extends DvOmbr {
  #userInfo: Player | undefined;

  async login(): Promise<void> {
    this.giftId = asForm(parseUrlParams())['gift'] as string | undefined;
    const { login_ticket } = await this.init(pick(this.account.platformParams ?? {}, 'game timestamp sign'));
    this.#userInfo = await new Promise<Player>((answer) => DvOmbrSdk.login(login_ticket, answer));
    await this.performLogin(this.#userInfo);
  }

  override share(onShared: () => void): void {
    if (!this.channelSdk) return;
    DvOmbrSdk.shareConfig(onShared, shareSettings);
    DvOmbrSdk.share();
  }

  override haveFollow(): boolean {
    return this.haveInvite();
  }
  override isFollow(answer: (follows: boolean) => void): void {
    if (this.subChannel === SubChannel.space) answer(this.#userInfo?.ext?.isSubscribe === 1);
    else if (!this.channelSdk || this.subChannel === SubChannel.main) super.isFollow(answer);
  }
}
