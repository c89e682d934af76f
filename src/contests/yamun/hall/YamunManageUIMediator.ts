import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunManageUI } from './YamunManageUI.ts';

export class YamunManageUIMediator extends Mediator<YamunManageUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.START_BATTLE_STATUS_NOTIF, (status) => view.battleReqStatus(status));
    this.on(YamunCommand.DATA_INIT, () => view.loggedIn());
  }
}
