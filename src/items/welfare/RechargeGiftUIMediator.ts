import { Mediator } from '../../mvc/index.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import type { RechargeGiftUI } from './RechargeGiftUI.ts';

export class RechargeGiftUIMediator extends Mediator<RechargeGiftUI> {
  protected override listen(): void {
    this.on(WelfareCommand.WELFARE_VIP_UPDATE, () => this.view.update());
  }
}
