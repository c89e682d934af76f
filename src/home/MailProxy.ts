import type { Mail } from '../../content/proto/messages.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { HomeCommand } from './HomeCommand.ts';
import { MailCommand } from './MailCommand.ts';

/** The player's mailbox. */
export class MailProxy extends Proxy {
  /** The newest first. */
  data: Mail[] = [];

  /** A mail isn't done with: what it brought isn't taken, or it brought nothing and isn't read. */
  get hasTip(): boolean {
    return this.data.some(({ hasAttachment, receivedAttachment, read }) => !(hasAttachment ? receivedAttachment : read));
  }

  receive(mail: Mail): void {
    this.data.unshift(mail);
    sendNotification(HomeCommand.HOME_MAIL_UPDATE);
  }
}

export function registerMailCommand(): void {
  const on = routesTo(MailProxy);
  on(MailCommand.DATA_INIT, (proxy, mails) => void (proxy.data = mails));
  on(MailCommand.MAIL_DATA_RESP, (proxy, mail) => proxy.receive(mail));
}
