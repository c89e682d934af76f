import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { PaymentCommand } from '../../net/PaymentCommand.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import type { RechargeUI } from './RechargeUI.ts';

export class RechargeUIMediator extends Mediator<RechargeUI> {
  protected override listen(): void {
    const { view } = this;
    for (const change of [PaymentCommand.RECHARGE_UPDATE, WelfareCommand.WELFARE_VIP_UPDATE]) {
      this.on(change, () => {
        view.update();
        view.onUpdate();
      });
    }
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.update());
    this.on(PaymentCommand.ON_BUY_SUCCESS, () => view.onBuySuccess());
  }
}
