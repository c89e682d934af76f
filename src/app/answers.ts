import { Code, type Status } from '../../content/proto/messages.ts';
import type { Box, Dialog } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { SceneCommand } from './SceneCommand.ts';
import { tables } from './tables.ts';
import { qvConcatText } from './text.ts';
import { lockUntil } from './waiting.ts';

export const succeeded = ({ code }: Status): boolean => code === Code.SUCCESS;

/** The texts for refusals of a name. */
export const nameRefusals: Readonly<Record<number, string>> = {
  [Code.NAME_TOO_LONG]: '昵称过长',
  [Code.NAME_EXISTED]: '昵称已存在',
  [Code.NAME_ILLEGAL]: '昵称含有非法字符',
};

/** Shows a text as it is, as a toast in the middle of `root` or of the screen. */
export function say(text: string, root?: Box): void {
  sendNotification(SceneCommand.SHOW_NORMAL_TOAST, { text, root });
}

/** The same; the promise settles when the toast has faded. */
export const sayUntilRead = (text: string, root?: Box): Promise<void> =>
  new Promise((fun) => sendNotification(SceneCommand.SHOW_NORMAL_TOAST, { text, root, fun }));

/** Shows a text in a dialog and closes the dialog when it has faded. Until then the dialog takes no taps. */
export function sayAndClose(dialog: Dialog, text: string): Promise<void> {
  const read = sayUntilRead(text, dialog);
  lockUntil(dialog, read);
  void read.then(() => dialog.close());
  return read;
}

/** Shows a text of the text table as a toast. */
export const toast = (key: string, root?: Box): void => say(qvConcatText(key), root);

/** Says that the player has nothing left of an item. */
export const toastShortage = (itemID: number, root?: Box): void =>
  say(qvConcatText('_any_不足', tables.itemConfig[itemID]?.name ?? ''), root);

type Reasons = Readonly<Record<number, string>>;

/** Any request about an activity may be refused because the activity has ended. */
const usualReasons: Reasons = { [Code.ACTIVITY_END]: '活动已结束' };

/** That something didn't work, with the server's code; `reasons` gives some codes a text of their own. */
export function failureText(key: string, { code }: Status, reasons: Reasons = {}): string {
  return qvConcatText({ ...usualReasons, ...reasons }[code ?? 0] ?? `${qvConcatText(key)} ${qvConcatText('code')} = ${code}`);
}

export function toastFailure(key: string, status: Status, root?: Box, reasons?: Reasons): void {
  say(failureText(key, status, reasons), root);
}

/** Writes an outcome to the log only. The page that has asked tells the player. */
export function logOutcome(what: string, status: Status): void {
  if (succeeded(status)) console.info(` ${what}成功 `);
  else console.warn(` ${what}失败 code = ${status.code} msg = ${status.desc}`);
}

/** What an answer brings in its `desc`: a record or a list of them. */
export const readResults = <Result>({ action, desc }: Status): Result[] => readRecords(desc, `request ${action}`);

/**
 * Records that came as JSON. A broken text is logged and reads as an empty list, so that whoever else hears the answer still does.
 */
export function readRecords<Result>(json: string | null | undefined, source: string): Result[] {
  if (!json) return [];
  try {
    const read: unknown = JSON.parse(json);
    if (typeof read !== 'object' || read === null) throw new Error('It is no record');
    return Array.isArray(read) ? (read as Result[]) : [read as Result];
  } catch (cause) {
    console.error(`The results of ${source} can't be read; none are shown.`, cause);
    return [];
  }
}
