import { Mediator } from '../../mvc/index.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import type { WelfareUI } from './WelfareUI.ts';

export class WelfareUIMediator extends Mediator<WelfareUI> {
  protected override listen(): void {
    this.on(WelfareCommand.WELFARE_UPDATE, () => this.view.tabList.refresh());
    this.on(WelfareCommand.WELFARE_SET_MOUSE_ENABLED, (isEnabled) => this.view.setMouseEnabled(isEnabled));
  }
}
