/*
 * Starts the guide's hint at the approval button when the guide asks for it.
 */
import { GuideCommand } from '../../../home/GuideCommand.ts';
import { Mediator } from '../../../mvc/index.ts';
import type { YamunManageUI } from './YamunManageUI.ts';

export class YamunManageUIMediator extends Mediator<YamunManageUI> {
  protected override listen(): void {
    this.on(GuideCommand.SHOW_YAMUN_APPROVE, () => this.view.guideApproval());
  }
}
