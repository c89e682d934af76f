import { callAccount, type Fields } from '../accountApi.ts';
import type { Order, PayItem } from '../accountService.ts';
import { Channel } from './Channel.ts';
import { pageQuery } from './pageQuery.ts';

interface ChannelSdk {
  /** Number of the channel within the channel. */
  readonly channelId: number | string;
  readonly login_ticket?: string;
  follow?(): void;
  isSubscribe?(answer: (state: number) => void): void;
  share?(onShared: () => void, settings: object): void;
}

declare global {
  const DvOmbrSdk: {
    init(settings: Fields, answer: (sdk: ChannelSdk) => void): void;
    login(ticket: string | undefined, answer: (player: Fields) => void): void;
    pay(order: Fields): void;
    createRole(role: Fields): void;
    loginRole(role: Fields): void;
    isCanShareble(): boolean;
    shareConfig(onShared: () => void, settings: object): void;
    share(): void;
  };
}

const pick = (from: Fields, names: string): Fields => Object.fromEntries(names.split(' ').map((name) => [name, from[name]]));
const shareSettings = { cp_p1: '', cp_p2: '' };

/** What the two channels of one maker have in common. The service signs what they are told of roles; the client only hands it on. */
abstract class DvOmbr extends Channel {
  protected sdk: ChannelSdk | undefined;

  protected async init(settings: Fields): Promise<ChannelSdk> {
    return (this.sdk = await new Promise<ChannelSdk>((answer) => DvOmbrSdk.init(settings, answer)));
  }

  pay(_item: PayItem, { params }: Order): void {
    DvOmbrSdk.pay(pick(params, 'order cpgameid qqesuid channelid channeluid cpguid goodsname fee ext timestamp sign'));
  }

  override async reportCreation(name: string): Promise<void> {
    const { token, serverId, channelPath } = this.account;
    const role = await callAccount('POST', `${channelPath}/user_info`, { token, server_id: serverId, role_name: name });
    DvOmbrSdk.createRole(pick({ ...role }, 'cpgameid qqesuid channelid cpguid roleName serverId level ext timestamp sign'));
  }

  override async reportEntry(): Promise<void> {
    const { token, serverId, channelPath } = this.account;
    const role = await callAccount('POST', `${channelPath}/login_role`, { token, server_id: serverId });
    const names = 'cpgameid qqesuid channelid cpguid rolename serverid level servername vip ext timestamp sign';
    DvOmbrSdk.loginRole(pick({ ...role }, names));
  }

  override get haveShare(): boolean {
    return !!this.sdk && (Number(this.sdk.channelId) === 1 || DvOmbrSdk.isCanShareble());
  }
}

export class Dravik extends DvOmbr {
  async login(): Promise<Fields> {
    const query = pageQuery();
    await this.init(pick(query, 'qqesuid channelid channeluid qqesnickname qqesavatar cpgameid ext qqestimestamp sign'));
    return query;
  }

  override share(onShared: () => void): void {
    this.sdk?.share?.(onShared, shareSettings);
  }

  override get haveFollow(): boolean {
    return !!this.sdk?.follow;
  }
  override follow(): void {
    this.sdk?.follow?.();
  }
  override isFollow(answer: (follows: boolean) => void): void {
    if (this.sdk?.isSubscribe) this.sdk.isSubscribe((state) => answer(state === 1));
    else answer(false);
  }
}

export class Dravikspace extends DvOmbr {
  override get giftId(): string | undefined {
    return pageQuery()['gift'];
  }

  async login(): Promise<Fields> {
    const signed = pick(this.account.platformParams, 'game timestamp sign');
    const decoded = Object.entries(signed).map(([name, value]) => [name, decodeURIComponent(String(value))]);
    const { login_ticket } = await this.init(Object.fromEntries(decoded) as Fields);
    return new Promise((answer) => DvOmbrSdk.login(login_ticket, answer));
  }

  override share(onShared: () => void): void {
    if (!this.sdk) return;
    DvOmbrSdk.shareConfig(onShared, shareSettings);
    DvOmbrSdk.share();
  }
}
