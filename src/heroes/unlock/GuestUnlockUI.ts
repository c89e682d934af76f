import type { Book, Hero } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText, verticalText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { Image, pause, tween } from '../../kit/index.ts';
import { type GuestUnlockItemUI, rowHeight } from '../../layouts/heroes/unlock/GuestUnlockItemUI.ts';
import { GuestUnlockPageUI } from '../../layouts/heroes/unlock/GuestUnlockPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { aptitudes, bookTitle, showStars } from '../aptitudes.ts';
import { GuestProxy } from '../GuestProxy.ts';

const figureHeight = 1560;
const [fadeMs, deafMs] = [100, 1000];

/** Greets a hero who has just joined the house. */
export class GuestUnlockUI extends GuestUnlockPageUI implements PageHooks {
  #callback: (() => void) | undefined;
  readonly #rows = this.list.of<Book>({
    render: (cell, row) => this.#showBook(cell, row),
  });

  constructor() {
    super();
    this.btn.onTap(() => this.#close());
  }

  onShow({ id, fun }: BodyOf<'GUEST_UNLOCK'>): void {
    this.#callback = fun;
    const hero = retrieveProxy(GuestProxy).getGuestByID(id);
    if (hero) this.#showHero(hero);
    lockUntil(this.btn, pause(this.btn, deafMs));
  }

  onDismiss(): void {
    this.stopAll();
    this.#rows.array = [];
    this.iconImg.set({ skin: '', alpha: 0 });
  }

  // Empty, but needed: only if a view has this hook, the page below hears that it is covered and when it shows again.
  onAppear(): void {}

  #showHero({ id, totalTalent, books }: Hero): void {
    setImgSkin(this.iconImg, { height: figureHeight * GameSize.stretch }, `gd_full_${id}_png`);
    void tween(this.iconImg, { alpha: 1 }, fadeMs);
    this.nameLab.text = verticalText(tables.guestConfig[id ?? 0]?.name ?? '');
    this.numBox.removeChildren();
    for (const digit of String(totalTalent ?? 0)) this.numBox.add(Image, { skin: `yellow_light_${digit}_png` });
    this.list.height = Math.ceil(books.length / 2) * (rowHeight + this.list.spaceY);
    this.bottomBox.height = this.list.top! + this.list.height + 24;
    this.#rows.array = books;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Guest(id ?? 0));
  }

  #showBook(row: GuestUnlockItemUI, book: Book): void {
    const { name, icon } = aptitudes[book.type ?? ''] ?? { name: '', icon: '' };
    row.iconImg.skin = icon;
    row.titleLab.text = bookTitle(book);
    showStars(row.startBox, book.star);
    row.eftLab.text = `${qvConcatText(name)}+${book.talent ?? 0}`;
  }

  #close(): void {
    const callback = this.#callback;
    sendNotification(SceneCommand.CLOSE_GUEST_UNLOCK);
    callback?.();
  }
}
