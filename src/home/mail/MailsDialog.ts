import type { Mail } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { convertDayTime } from '../../app/format.ts';
import { caption } from '../../app/text.ts';
import type { MailItemUI } from '../../layouts/home/mail/MailItemUI.ts';
import { MailsDialogUI } from '../../layouts/home/mail/MailsDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { MailCommand } from '../MailCommand.ts';
import { isPending, MailProxy } from '../MailProxy.ts';
import { MailsDialogMediator } from './MailsDialogMediator.ts';

const titleWidth = 565;

/** The mailbox. Mails with which nothing is left to do are grey. */
export class MailsDialog extends MailsDialogUI implements PageHooks {
  readonly #rows = this.list.of<Mail>({
    build: (cell, row) => cell.btn.onTap(() => sendNotification(MailCommand.GET_MAIL_CONTENT, row().id ?? 0)),
    render: (cell, row) => this.#showMail(cell, row),
  });

  constructor() {
    super();
    new MailsDialogMediator(this);
  }

  onUpdate(): void {
    this.updateDate();
    this.list.scroll = 0;
  }

  onRenew(): void {
    this.updateDate();
  }

  updateDate(): void {
    const { data, pendingCount } = retrieveProxy(MailProxy);
    this.#rows.follow(data);
    this.tips.text = caption('当前邮件', `${pendingCount}/${data.length}`);
  }

  #showMail(cell: MailItemUI, mail: Mail): void {
    const { title, time, hasAttachment } = mail;
    const isDone = !isPending(mail);
    cell.iconImg.skin = hasAttachment ? 'gd_icon_pak_png' : 'gd_icon_letters_png';
    cell.iconBox.gray = cell.timeBox.gray = isDone;
    fitText(cell.titleLab, title ?? '', titleWidth);
    cell.titleLab.color = isDone ? Color.grey : Color.green;
    cell.timeLab.text = convertDayTime(time ?? 0);
  }
}
