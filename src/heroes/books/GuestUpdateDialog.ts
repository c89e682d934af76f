import { type Book, UpgradeBook } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { succeeded, toast } from '../../app/answers.ts';
import { Color } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { Image, type Label, stopTweens, tween } from '../../kit/index.ts';
import type { GuestUpdateDialogItemUI } from '../../layouts/heroes/books/GuestUpdateDialogItemUI.ts';
import { GuestUpdateDialogUI } from '../../layouts/heroes/books/GuestUpdateDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { aptitudes, bookTitle, showStars } from '../aptitudes.ts';
import { GuestCommand } from '../GuestCommand.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { GuestUpdateDialogMediator } from './GuestUpdateDialogMediator.ts';
import { byExperience, byItem, type Way } from './ways.ts';

const [tall, short] = [1150, 944];
const failTop = 150;

const gains: Readonly<Record<string, string>> = {
  force: 'gd_guest_book_update_wu_png',
  intelligence: 'gd_guest_book_update_zhi_png',
  politics: 'gd_guest_book_update_zheng_png',
  charm: 'gd_guest_book_update_mei_png',
};

/** Raises the selected book of the selected hero. */
export class GuestUpdateDialog extends GuestUpdateDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(GuestProxy);
  readonly #ways = new Map<GuestUpdateDialogItemUI, Way>();
  /** Whether an attempt is under way. The book isn't redrawn until the player has seen the outcome. */
  #isTrying = false;

  constructor() {
    super();
    new GuestUpdateDialogMediator(this);
    for (const row of this.rows) row.btn.onTap(() => void this.#upgrade(this.#ways.get(row)!));
    sendNotification(GuideCommand.CLOSE_GUIDE);
  }

  onUpdate(): void {
    this.#isTrying = false;
    this.update();
  }
  onRenew(): void {
    // If the buttons aren't locked any more, the attempt is over, even if its answer was lost.
    if (!this.contentBox.locked) this.#isTrying = false;
    this.update();
  }

  update(): void {
    const { infoData: hero, bookData: book, bookStarData: grade, attrScroll } = this.#proxy;
    if (this.#isTrying || !hero || !book || !grade) return;
    const { name, icon } = aptitudes[book.type ?? ''] ?? { name: '', icon: '' };
    this.iconImg.skin = icon;
    showStars(this.starG, book.star);
    this.iconLab.text = bookTitle(book, '  ');
    this.academyLab.visible = (book.academyAddLevel ?? 0) > 0;
    this.academyLab.text = caption('翰林加成', `lv+${book.academyAddLevel}`);
    this.currLab.text = `${caption('当前效果', qvConcatText(name))} `;
    this.currNumLab.text = book.talent ?? 0;
    this.nextLab.text = `${caption('升级效果', qvConcatText(name))} `;
    this.nextNumLab.text = book.upgradedTalent ?? 0;

    const { SCROLL, BOOK } = UpgradeBook.Type;
    this.#showWay(this.scrollItem, byItem(SCROLL, attrScroll?.scrollID ?? 0, grade.scrollUpgradeProb ?? 0));
    this.#showWay(this.bookItem, byExperience(hero, grade));
    // Only for some numbers of stars there is a tome: an item that always raises the book.
    this.#showWay(this.baodianItem, byItem(BOOK, grade.upgradeBookID ?? 0, 1));
    this.baodianItem.visible = !!grade.upgradeBookID;
    this.height = grade.upgradeBookID ? tall : short;

    const canGrow = (book.level ?? 0) < (this.#proxy.getBookMaxLevel(hero) ?? Infinity);
    for (const row of this.rows) row.btn.visible = canGrow;
    this.nextBox.visible = canGrow;
  }

  #showWay(row: GuestUpdateDialogItemUI, way: Way): void {
    this.#ways.set(row, way);
    row.icon.propId = way.item;
    row.topLab.text = way.cost;
    row.topLab.color = way.isAffordable ? Color.green : Color.red;
    row.bottomLab.text = caption('升级概率', `${Number((100 * way.chance).toFixed(2))}%`);
  }

  async #upgrade({ type, isAffordable, shortage }: Way): Promise<void> {
    if (!isAffordable) return toast(shortage, this);
    const { infoData, bookData } = this.#proxy;
    const before = { ...bookData! };
    this.#isTrying = true;
    const status = await ask(this.contentBox, GuestCommand.GUEST_UPGRADE_BOOK_REQ, {
      heroID: infoData!.id,
      bookID: before.id,
      type,
    });
    const outcome = succeeded(status) ? this.#celebrate(before) : this.#regret();
    lockUntil(this.contentBox, outcome);
    await outcome;
    this.#isTrying = false;
    this.update();
  }

  async #regret(): Promise<void> {
    this.failImg.set({ top: failTop, visible: true });
    await tween(this.failImg, { top: failTop - 200 }, 800);
    this.failImg.visible = false;
  }

  async #celebrate(before: Book): Promise<void> {
    const { effectBox, upAni } = this;
    effectBox.visible = true;
    upAni.top = 0;
    const played = new Promise<void>((resolve) => upAni.onPlayComplete(resolve));
    upAni.play(0, false);
    // If the animation's pictures never load, the dialog is free again after the movement.
    const end = Promise.race([played, tween(upAni, { top: -100 }, 500, { delay: 300 })]);
    this.#tellGain(before);
    await end;
    stopTweens(upAni);
    effectBox.visible = false;
    for (const number of [this.currNumLab, this.nextNumLab]) void pulse(number);
  }

  /** Lets one icon rise for each point of aptitude that was gained. */
  #tellGain({ type, talent, upgradedTalent }: Book): void {
    const skin = gains[type ?? ''] ?? '';
    const icons = Array.from({ length: (upgradedTalent ?? 0) - (talent ?? 0) }, () => new Image().set({ skin }));
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: 255, y: 300, root: this, text: icons.map(() => ''), icons });
  }
}

async function pulse(number: Label): Promise<void> {
  stopTweens(number);
  number.scale = 1;
  await tween(number, { scale: 1.5 }, 250);
  await tween(number, { scale: 1 }, 250);
}
