import type { Mail, MailContent, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const MailCommand = {
  DATA_INIT: notice<Mail[]>('mail_data_init'),
  MAIL_DATA_RESP: notice<Mail>('mail_data_resp'),
  /** A mail's text and the items that came with it. The server sends them before it answers `GET_MAIL_CONTENT`. */
  MAIL_CONTENT_DATA_RESP: notice<MailContent>('mail_content_data_resp'),

  // By the mail's id
  GET_MAIL_CONTENT: notice<number>('get_mail_content'),
  GET_ATTACHMENT: notice<number>('get_attachment'),
  HANDLE_GET_MAIL_CONTENT_STATUS: notice<Status>('handle_get_mail_content_status'),
  HANDLE_GET_ATTACHMENT_STATUS: notice<Status>('handle_get_attachment_status'),
} as const;
