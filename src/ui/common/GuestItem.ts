import { tables } from '../../app/tables.ts';
import { GuestItemUI } from '../../layouts/ui/common/GuestItemUI.ts';
import { shrinkTo } from './fitText.ts';
import { setScale } from './resizing.ts';

/** The card of a hero: portrait and frame, and the name if it is wanted. */
export class GuestItem extends GuestItemUI {
  constructor(id?: number | null, showName = false, status?: number | null) {
    super();
    this.nameBox.visible = showName;
    this.showLevel(false);
    this.showTipsImg(false);
    if (id) this.guestId = id;
    this.guestStatus = status;
  }

  set guestId(id: number) {
    const name = tables.guestConfig[id]?.name ?? '';
    this.nameLab.text = name;
    this.#fitName();
    this.contentBtn.ariaLabel = name;
    this.iconImg.skin = `gd_half_${id}_png`;
  }
  /** How far the hero has been promoted, which the frame shows. */
  set guestStatus(status: number | null | undefined) {
    this.bg.skin = `bg_guest_item${status ?? 0}_png`;
  }

  set itemWidth(width: number) {
    setScale(this, width / this.width);
    this.#fitName();
  }
  set itemHeight(height: number) {
    setScale(this, height / this.height);
    this.#fitName();
  }

  /** Makes the name smaller only if the card is too narrow for it. */
  #fitName(): void {
    shrinkTo(this.nameLab, this.nameBox.width);
  }

  showLevel(visible: boolean): void {
    this.lvBox.visible = visible;
  }
  showTipsImg(visible: boolean): void {
    this.tipImg.visible = visible;
  }
  clear(): void {
    this.iconImg.skin = '';
    this.nameLab.text = '';
  }
}
