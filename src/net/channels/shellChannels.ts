import { nativeShell } from '../../app/environment.ts';
import { trialLogin } from '../../app/settings.ts';
import { sendNotification } from '../../mvc/index.ts';
import { callAccount, type Fields } from '../accountApi.ts';
import type { Order, PayItem } from '../accountService.ts';
import { GameCommand } from '../GameCommand.ts';
import { Channel, type EnteredRole } from './Channel.ts';
import { pageQuery } from './pageQuery.ts';

declare global {
  /** The maker's own portal around the page. */
  const QVGP: { pay(order: Fields): void };
}

/** A channel that lives in the native shell: the shell tells who plays, and takes the payment. */
abstract class ShellChannel extends Channel {
  protected params: Fields = trialLogin;

  override setParams(player: Fields): void {
    this.params = player;
  }

  async login(): Promise<Fields> {
    return this.params;
  }

  pay(item: PayItem, order: Order): void {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'pay', data: this.payment(item, order) });
  }
  /** What the shell has to know of an order. */
  protected abstract payment(item: PayItem, order: Order): Fields;
}

export class Gostrel extends ShellChannel {
  protected payment(_item: PayItem, { params }: Order): Fields {
    return params;
  }
}

export class OmbrSdk extends ShellChannel {
  protected payment(_item: PayItem, { params }: Order): Fields {
    const { token, pay_sign: sign, order: orderid, fee: price, product_name: name, ext } = params;
    return { token, sign, orderid, price, name, ext };
  }
}

export class Samiro extends ShellChannel {
  protected payment({ pay_type }: PayItem, { id: orderId, params }: Order): Fields {
    return { orderId, pay_type, params };
  }
}

/** In a browser the maker's portal takes the shell's place. */
abstract class PortalChannel extends ShellChannel {
  override pay(item: PayItem, order: Order): void {
    if (nativeShell) super.pay(item, order);
    else QVGP.pay(this.portalPayment(item, order, this.account.platformParams['game_id']));
  }

  protected portalPayment({ id, name, price }: PayItem, order: Order, gameId: unknown): Fields {
    return {
      game_id: Number(gameId),
      user_id: Number(order.params['user_id']),
      server_id: Number(this.account.serverId),
      item_id: id,
      item_name: name,
      item_price: Math.round(price * 100),
      ext: order.id,
      sign: order.params['sign'],
    };
  }
}

export class Zuzori extends PortalChannel {
  override async login(): Promise<Fields> {
    return nativeShell ? this.params : pageQuery();
  }

  protected payment(item: PayItem, order: Order): Fields {
    return this.portalPayment(item, order, this.params['game_id']);
  }
}

export class Elk extends PortalChannel {
  protected payment(_item: PayItem, { id: orderid, params }: Order): Fields {
    const { cpid, gameid, timestamp, currency, sign, fee: price, goodsname: name, ext } = params;
    return { cpid, gameid, timestamp, currency, sign, orderid, price, name, ext };
  }

  override async reportEntry({ id, name, level, vip, server }: EnteredRole): Promise<void> {
    const { token, serverId, channelPath } = this.account;
    const role = { server_name: server, role_id: id, role_name: name, level, vip };
    await callAccount('POST', `${channelPath}/login_role`, { token, server_id: serverId, ...role });
  }
}
