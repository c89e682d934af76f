import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { ask } from '../../net/ask.ts';
import type { Item, Mail, MailContent } from '../../../content/proto/messages.ts';
import { GameSize } from '../../app/constants.ts';
import { convertDayTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { MailsInfoDialogUI } from '../../layouts/home/mail/MailsInfoDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import type { PropItem } from '../../ui/common/PropItem.ts';
import { rewardRows } from '../../ui/common/rewards.ts';
import { MailCommand } from '../MailCommand.ts';
import { MailProxy } from '../MailProxy.ts';
import { MailsInfoDialogMediator } from './MailsInfoDialogMediator.ts';

/** For no row of items, one, two and more: the height of their list, and how far above the dialog's lower edge the text ends. */
const places = [
  { height: 0, bottom: 165 },
  { height: 165, bottom: 330 },
  { height: 340, bottom: 510 },
  { height: 390, bottom: 560 },
] as const;
const [itemsInRow, itemStep] = [5, 170];

/** An opened mail. What came with it can be taken once. */
export class MailsInfoDialog extends MailsInfoDialogUI implements PageHooks {
  readonly #mails = retrieveProxy(MailProxy);
  readonly #rows = this.itemList.of<Item>({
    build: (cell) => (cell.propClick = true),
    render: (cell, row) => this.#showItem(cell, row),
  });
  #content: MailContent | undefined;

  constructor() {
    super();
    new MailsInfoDialogMediator(this);
    this.btn.onTap(() => void this.#take(this.#content!));
  }

  get #mail(): Mail | undefined {
    return this.#mails.data.find(({ id }) => id === this.#content?.id);
  }

  onUpdate(): void {
    this.#content = this.#mails.contentData;
    const items = this.#content?.attachments ?? [];
    fitText(this.titleLab, this.#mail?.title ?? '', this.contentBox.width);
    this.timeLab.text = convertDayTime(this.#mail?.time ?? 0);
    this.infoLab.text = this.#content?.text ?? '';
    const { height, bottom } = places[Math.min(Math.ceil(items.length / itemsInRow), places.length - 1)]!;
    this.contentBox.bottom = bottom;
    this.itemList.set({ height, width: itemStep * Math.min(items.length, itemsInRow) });
    this.#rows.array = items;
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

  /** Takes the items and shows them one after the other, even if the player has opened another mail meanwhile. */
  async #take(content: MailContent): Promise<void> {
    const status = await ask(this.btn, MailCommand.GET_ATTACHMENT, content.id ?? 0);
    if (!succeeded(status)) return toastFailure('领取失败', status, this);
    if (content === this.#content) await StateTween(this.stateImg);
    const start = { x: GameSize.width / 2, y: GameSize.height / 2 + 300 };
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...start, ...rewardRows(content.attachments) });
  }
}
