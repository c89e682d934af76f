import { Mediator } from '../../mvc/index.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import type { RechargeGiftUI } from './RechargeGiftUI.ts';

export class RechargeGiftUIMediator extends Mediator<RechargeGiftUI> {
  protected override listen(): void {
    this.on(WelfareCommand.WELFARE_VIP_UPDATE, () => this.view.update());
    this.on(WelfareCommand.WELFARE_VIP_GET_AWARD_STATUS, (status) => void this.view.getAwardStatus(status));
  }
}
