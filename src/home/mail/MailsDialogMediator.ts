import { Mediator } from '../../mvc/index.ts';
import { MailCommand } from '../MailCommand.ts';
import type { MailsDialog } from './MailsDialog.ts';

export class MailsDialogMediator extends Mediator<MailsDialog> {
  protected override listen(): void {
    const { DATA_INIT, HANDLE_GET_MAIL_CONTENT_STATUS, HANDLE_GET_ATTACHMENT_STATUS } = MailCommand;
    this.on(DATA_INIT, () => this.view.updateDate());
    this.on(HANDLE_GET_MAIL_CONTENT_STATUS, () => this.view.updateDate());
    this.on(HANDLE_GET_ATTACHMENT_STATUS, () => this.view.updateDate());
  }
}
