import { trialLogin } from '../../app/settings.ts';
import { sendNotification } from '../../mvc/index.ts';
import type { Fields } from '../account/ApiRequest.ts';
import type { Order, PayItem } from '../account/replies.ts';
import { GameCommand } from '../GameCommand.ts';
import { Platform } from './Platform.ts';

/** A channel that lives in the native shell: the shell tells who plays, and takes the payment. */
export abstract class ShellPlatform extends Platform {
  protected params: Fields = trialLogin;

  override setParams(player: Fields): void {
    this.params = player;
  }

  login(): Promise<void> {
    return this.performLogin(this.params);
  }

  pay(item: PayItem, order: Order): void {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'pay', data: this.payment(item, order) });
  }
  /** What the shell has to know of an order. */
  protected abstract payment(item: PayItem, order: Order): Fields;
}
