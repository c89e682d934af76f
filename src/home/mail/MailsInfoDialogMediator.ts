import { Mediator } from '../../mvc/index.ts';
import { MailCommand } from '../MailCommand.ts';
import type { MailsInfoDialog } from './MailsInfoDialog.ts';

export class MailsInfoDialogMediator extends Mediator<MailsInfoDialog> {
  protected override listen(): void {
    this.on(MailCommand.DATA_INIT, () => this.view.updateState());
    this.on(MailCommand.HANDLE_GET_ATTACHMENT_STATUS, () => this.view.updateState());
  }
}
