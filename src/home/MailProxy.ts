import { Action, type Mail, type MailContent, type Status } from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { updateAFromB } from '../app/merge.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { insistBusy } from '../net/ask.ts';
import { request, requestOf } from '../net/requests.ts';
import { HomeCommand } from './HomeCommand.ts';
import { MailCommand } from './MailCommand.ts';

/** Whether the player still has something to do with a mail: to take its items or, if it has none, to read it. */
export const isPending = ({ hasAttachment, receivedAttachment, read }: Mail): boolean =>
  !(hasAttachment ? receivedAttachment : read);

/** The player's mailbox. The server doesn't push a mail again that was read or whose items were taken, so it is marked here. */
export class MailProxy extends Proxy {
  /** The newest first. */
  data: readonly Mail[] = [];
  /** The mail that was opened last. */
  contentData: MailContent | undefined;

  get pendingCount(): number {
    return this.data.filter(isPending).length;
  }
  get hasTip(): boolean {
    return this.pendingCount > 0;
  }

  initData(mails: readonly Mail[]): void {
    this.data = mails;
  }

  /** Adds a mail, or updates it if the login has brought it already. */
  updateData(mail: Mail): void {
    const held = this.data.find(({ id }) => id === mail.id);
    if (held) updateAFromB(held, mail);
    else this.data = [mail, ...this.data];
    sendNotification(HomeCommand.HOME_MAIL_UPDATE);
  }

  updateContentData(content: MailContent): void {
    this.contentData = content;
  }

  /** Makes the player wait for the mail. Otherwise, on a slow connection, it could open over a page that he has gone on to. */
  getMailContent(id: number): void {
    void insistBusy({ id: Action.GET_MAIL_CONTENT, mailID: id });
  }

  handleGetMailContentStatus(status: Status): void {
    if (!succeeded(status)) return complain('A mail stays closed', status);
    this.#mark(this.contentData?.id, { read: true });
    sendNotification(SceneCommand.SHOW_MAILS_INFO_DAILOG);
    sendNotification(HomeCommand.HOME_WELFARE_UPDATE);
  }

  getAttachment(id: number): void {
    request({ id: Action.GET_ATTACHMENT, mailID: id });
  }

  handleGetAttachmentStatus(status: Status): void {
    if (!succeeded(status)) return complain('The items stay in their mail', status);
    this.#mark(requestOf(Action.GET_ATTACHMENT, status)?.mailID, { receivedAttachment: true });
    sendNotification(HomeCommand.HOME_WELFARE_UPDATE);
  }

  #mark(id: number | null | undefined, marks: Partial<Mail>): void {
    for (const mail of this.data) if ((mail.id ?? 0) === (id ?? 0)) Object.assign(mail, marks);
  }
}

const complain = (what: string, { code, desc }: Status): void => console.warn(`${what}: code = ${code} ${desc ?? ''}`);

export function registerMailCommand(): void {
  const on = routesTo(MailProxy);
  on(MailCommand.DATA_INIT, (proxy, mails) => proxy.initData(mails));
  on(MailCommand.MAIL_DATA_RESP, (proxy, mail) => proxy.updateData(mail));
  on(MailCommand.MAIL_CONTENT_DATA_RESP, (proxy, content) => proxy.updateContentData(content));
  on(MailCommand.GET_MAIL_CONTENT, (proxy, id) => proxy.getMailContent(id));
  on(MailCommand.HANDLE_GET_MAIL_CONTENT_STATUS, (proxy, status) => proxy.handleGetMailContentStatus(status));
  on(MailCommand.GET_ATTACHMENT, (proxy, id) => proxy.getAttachment(id));
  on(MailCommand.HANDLE_GET_ATTACHMENT_STATUS, (proxy, status) => proxy.handleGetAttachmentStatus(status));
}
