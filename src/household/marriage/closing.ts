import type { Status } from '../../../content/proto/messages.ts';
import { failureText, say, sayAndClose } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { Dialog } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';

/** Closes the dialogs that lead to accepting a proposal. */
export function closeAcceptance(): void {
  sendNotification(SceneCommand.CLOSE_CHOSE_MARRIAGE_TYPE);
  sendNotification(SceneCommand.CLOSE_MARRIAGE_PROPOSE_REC);
  sendNotification(SceneCommand.CLOSE_MARRIAGE_CHOSE_CHILD);
}

/** Shows a failure in a dialog, and closes the dialog when the text has faded. If the dialog is closed already, only the text shows. */
export function failAndClose(dialog: Dialog, key: string, status: Status, reasons?: Readonly<Record<number, string>>): void {
  const text = failureText(key, status, reasons);
  if (dialog.isPopup) void sayAndClose(dialog, text);
  else say(text);
}
