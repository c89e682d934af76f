import type { Item } from '../../../../content/proto/messages.ts';
import { Mark, PropType } from '../../../app/constants.ts';
import { tween, TweenLoopUtil } from '../../../kit/index.ts';
import { YamunAwardPageItemUI } from '../../../layouts/contests/yamun/battle/YamunAwardPageItemUI.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';

const halfTurnMs = 500;

export const prizeText = (item: Item | null): string => `${PropItem.getPropName(item?.id ?? 0)}${Mark.plus}${item?.count ?? 0}`;

/** A card of the lottery. */
export class YamunAwardItem extends YamunAwardPageItemUI {
  readonly #icon = this.iconG.add(PropItem, { itemWidth: this.iconG.width });
  readonly #pulse = new TweenLoopUtil(this.iconG, { scale: 0.9 }, { scale: 1 }, 500);

  /** Turns the card face up. If the prize goes to a hero, the card shows him. */
  async onShow(item: Item | null, heroID?: number | null): Promise<void> {
    this.infoLab.text = prizeText(item);
    this.#icon.propType = heroID ? PropType.guest : PropType.prop;
    this.#icon.propId = heroID || item?.id;
    await tween(this.btn, { scaleX: 0 }, halfTurnMs);
    this.#showFace(true);
    await tween(this.btn, { scaleX: 1 }, halfTurnMs);
  }

  /** Turns the card face up to show what the player has missed, and darkens it. */
  showMissed(item: Item | null): void {
    this.btn.filter = 'brightness(0.62)';
    void this.onShow(item);
  }

  /** Lets the icon pulse, because this is the prize that the player has won. */
  standOut(): void {
    this.#pulse.start();
  }

  /** Puts the card face down at once. Code that awaits a turn never goes on. */
  onDismiss(): void {
    this.stopAll();
    this.#pulse.stop();
    this.btn.scaleX = 1;
    this.btn.filter = '';
    this.#showFace(false);
  }

  #showFace(isUp: boolean): void {
    this.bg.skin = isUp ? 'icon_yamun_pai_zheng_png' : 'icon_yamun_pai_fan_png';
    this.iconG.visible = this.infoLab.visible = isUp;
  }
}
