import { portalShare } from '../../app/settings.ts';
import type { Fields } from '../account/ApiRequest.ts';
import type { Order, PayItem } from '../account/replies.ts';
import type { Account } from '../account/ZUZori.ts';
import { isNative, parseUrlParams } from '../account/ZUZoriUtil.ts';
import { loginOfPage } from './encoded.ts';
import { ShellPlatform } from './ShellPlatform.ts';

declare global {
  /** The maker's own portal around the page. */
  const QVGP: {
    pay(order: Fields): void;
    share(onShared: () => void, title: string, description: string, icon: string, link: string): void;
    registerEvent(event: 'appStop' | 'appStart' | 'share', hear: () => void): void;
    createRole(role: Fields): void;
  };
}

const portalPayment = (account: Account, gameId: unknown, { id, name, price }: PayItem, order: Order): Fields => ({
  game_id: Number(gameId),
  user_id: Number(order.params['user_id']),
  server_id: Number(account.serverId),
  item_id: id,
  item_name: name,
  item_price: Math.round(price * 100),
  ext: order.id,
  sign: order.params['sign'],
});

/** A channel that lives in the native shell and also in browsers, where the maker's portal takes the payment. */
export abstract class PortalPlatform extends ShellPlatform {
  override pay(item: PayItem, order: Order): void {
    if (isNative()) super.pay(item, order);
    else QVGP.pay(portalPayment(this.account, this.account.platformParams?.['game_id'], item, order));
  }
}

/** The maker's own channel. */
export class PlatformZUZori extends PortalPlatform {
  override login(): Promise<void> {
    return this.performLogin(isNative() ? this.params : loginOfPage(parseUrlParams()));
  }

  protected payment(item: PayItem, order: Order): Fields {
    return portalPayment(this.account, this.params['game_id'], item, order);
  }

  override share(onShared: () => void): void {
    const { titles, description, icon, link, channelId } = portalShare;
    const title = titles[Math.floor(Math.random() * titles.length)]!;
    const invitation = `${link}?from_user_id=${parseUrlParams()['user_id'] ?? ''}&channel_id=${channelId}`;
    QVGP.share(onShared, title, description, icon, invitation);
  }

  onPause(hear: () => void): void {
    QVGP.registerEvent('appStop', hear);
  }
  onResume(hear: () => void): void {
    QVGP.registerEvent('appStart', hear);
  }
  onShare(hear: () => void): void {
    QVGP.registerEvent('share', hear);
  }

  onCreateRole(role_id: number): void {
    if (isNative()) return;
    const { platformParams, serverId } = this.account;
    const [game_id, user_id, server_id] = [platformParams?.['game_id'], parseUrlParams()['user_id'], serverId].map(Number);
    QVGP.createRole({ game_id, user_id, server_id, role_id });
  }
}
