import type { Item, Mail, MailContent } from '../../../content/proto/messages.ts';
import { convertDayTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { stamp } from '../../app/stamp.ts';
import { MailsInfoDialogUI } from '../../layouts/mail/MailsInfoDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { getToastPropItem, type PropItem } from '../../ui/common/PropItem.ts';
import { MailCommand } from '../MailCommand.ts';
import { MailProxy } from '../MailProxy.ts';
import { MailsInfoDialogMediator } from './MailsInfoDialogMediator.ts';

/** How high the items stand, and how far the paper then ends above the lower edge, for no row of them, one, two and more. */
const rows = [
  { items: 0, paper: 165 },
  { items: 165, paper: 330 },
  { items: 340, paper: 510 },
  { items: 390, paper: 560 },
] as const;
const itemsInRow = 5;

/** An opened mail. What came with it can be taken once. */
export class MailsInfoDialog extends MailsInfoDialogUI {
  readonly #mails = retrieveProxy(MailProxy);
  #content: MailContent | undefined;

  constructor() {
    super();
    new MailsInfoDialogMediator(this);
    this.itemList.cellHandler = (cell) => (cell.propClick = true);
    this.itemList.renderHandler = (cell, index) => this.#showItem(cell, this.#content!.attachments[index]!);
    this.btn.onTap(() => sendNotification(MailCommand.GET_ATTACHMENT, this.#content?.id ?? 0));
  }

  get #mail(): Mail | undefined {
    return this.#mails.data.find(({ id }) => id === this.#content?.id);
  }

  onUpdate(): void {
    this.#content = this.#mails.contentData;
    const items = this.#content?.attachments ?? [];
    this.titleLab.text = this.#mail?.title ?? '';
    this.timeLab.text = convertDayTime(this.#mail?.time ?? 0);
    this.infoLab.text = this.#content?.text ?? '';
    const height = rows[Math.min(Math.ceil(items.length / itemsInRow), rows.length - 1)]!;
    this.contentBox.bottom = height.paper;
    this.itemList.height = height.items;
    this.itemList.array = items;
    this.itemList.scroll = this.panel.scroll = 0;
    this.updateState();
  }

  updateState(): void {
    const hasItems = !!this.#content?.attachments.length;
    const isTaken = !!this.#mail?.receivedAttachment;
    this.stateImg.visible = hasItems && isTaken;
    this.btn.visible = hasItems && !isTaken;
  }

  #showItem(cell: PropItem, { id, count }: Item): void {
    cell.propId = id;
    cell.propCount = count;
    cell.gray = !((count ?? 0) > 0);
  }

  /** The items rise one after the other. By now the player may be reading another mail. */
  async showClaimed(): Promise<void> {
    const { id, attachments } = this.#mails.claimed!;
    this.updateState();
    if (id === this.#content?.id) await stamp(this.stateImg);
    for (const item of attachments) {
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
        x: this.width / 2,
        y: 1000,
        root: this,
        text: [`+${item.count}`],
        icons: [getToastPropItem(item.id)],
      });
    }
  }
}
