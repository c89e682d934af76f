import { serviceUrl } from '../../app/settings.ts';
import { sendNotification } from '../../mvc/index.ts';
import type { Fields } from '../account/ApiRequest.ts';
import type { Order, PayItem } from '../account/replies.ts';
import { GameCommand } from '../GameCommand.ts';
import type { EnteredRole } from './Platform.ts';
import { PortalPlatform } from './portal.ts';
import { ShellPlatform } from './ShellPlatform.ts';

/** Unless the service names a rank, the player is never asked to rate the game. */
const unreachedRank = 100;

const roleFields = ({ serverName, id, name, level, vip }: EnteredRole): Fields => ({
  server_name: serverName,
  role_id: id,
  role_name: name,
  level,
  vip,
});

export class PlatformGostrel extends ShellPlatform {
  protected payment(_item: PayItem, { params }: Order): Fields {
    return params;
  }
}

export class PlatformAsiaSamiro extends ShellPlatform {
  protected payment({ pay_type }: PayItem, { id: orderId, params }: Order): Fields {
    return { orderId, pay_type, params };
  }
}

export class PlatformOmbrSDK extends ShellPlatform {
  protected payment(_item: PayItem, { params }: Order): Fields {
    const { token, pay_sign: sign, order: orderid, fee: price, product_name: name, ext } = params;
    return { token, sign, orderid, price, name, ext };
  }

  override createRole(role_name: string): void {
    this.roleReport('user_info', { role_name }).sendAndForget();
  }
  override platformLogin(role: EnteredRole): void {
    this.roleReport('login_role', roleFields(role)).sendAndForget();
  }
}

/** One maker's three channels. */
export class Platform38ElkZht extends PortalPlatform {
  protected payment(_item: PayItem, { id: orderid, params }: Order): Fields {
    const { cpid, gameid, timestamp, currency, sign, fee: price, goodsname: name, ext } = params;
    return { cpid, gameid, timestamp, currency, sign, orderid, price, name, ext };
  }

  override createRole(role_name: string): void {
    this.roleReport('user_info', { role_name }).sendAndForget();
  }
  override platformLogin(role: EnteredRole): void {
    this.roleReport('login_role', roleFields(role)).sendAndForget();
  }

  override share(): void {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'share' });
  }

  /** Opens the channel's customer service. */
  showIM(): void {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'im', data: { url: serviceUrl } });
  }

  /** At one rank the player is asked to rate the game. */
  showReview(level: number): void {
    const { review_show, review_level } = this.account.platformParams ?? {};
    const rank = review_show ? Number(review_level) : unreachedRank;
    if (level === rank) sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'review' });
  }
}
