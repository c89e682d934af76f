import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { NoticeDialog } from './NoticeDialog.ts';

export class NoticeDialogMediator extends Mediator<NoticeDialog> {
  protected override listen(): void {
    this.on(GameCommand.NOTICE_UPDATE, () => this.view.update());
  }
}
