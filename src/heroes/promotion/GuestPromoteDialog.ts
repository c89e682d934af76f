import type { Hero } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { Color } from '../../app/constants.ts';
import { loadRes, setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, verticalText } from '../../app/text.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import { GuestPromoteDialogUI } from '../../layouts/heroes/promotion/GuestPromoteDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownCount } from '../../ui/common/own.ts';
import { GuestCommand } from '../GuestCommand.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { tellPromotion } from '../tellPromotion.ts';
import { GuestPromoteDialogMediator } from './GuestPromoteDialogMediator.ts';

const figureHeight = 640;

/** Promotes the selected hero, who has reached the highest level of his rank. */
export class GuestPromoteDialog extends GuestPromoteDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(GuestProxy);

  constructor() {
    super();
    new GuestPromoteDialogMediator(this);
    this.btn.onTap(() => void this.#promote());
  }

  get #price(): readonly number[] {
    const { infoData } = this.#proxy;
    return (infoData && this.#proxy.rankOf(infoData, 1)?.promoteItems) ?? [];
  }

  onUpdate(): void {
    const hero = this.#proxy.infoData;
    if (!hero) return;
    void this.#showFigure(hero);
    this.nameLab.text = verticalText(tables.guestConfig[hero.id ?? 0]?.name ?? '');
    const levels = [0, 1].map((ranks) => caption('等级上限', this.#proxy.rankOf(hero, ranks)?.heroMaxLevel ?? 0));
    const names = [0, 1].map((ranks) => tables.heroStatusConfig[(hero.status ?? 0) + ranks]?.name ?? '');
    this.nowStatusLab.text = caption('当前身份', names[0]!);
    this.nowMaxLevelLab.text = levels[0]!;
    this.nextStatusLab.text = caption('提拔身份', names[1]!);
    this.nextMaxLevelLab.text = levels[1]!;
    this.items.forEach(({ icon, countLab }, i) => {
      const item = this.#price[i] ?? 0;
      const held = ownCount(item);
      icon.propId = item;
      countLab.text = `${held}/1`;
      countLab.color = held < 1 ? Color.red : Color.green;
    });
  }

  async #showFigure({ id }: Hero): Promise<void> {
    const key = `gd_full_${id}_png`;
    await loadRes(key).catch((cause: unknown) => console.error(`The hero ${id} stays unseen.`, cause));
    if (id !== this.#proxy.infoData?.id) return;
    setImgSkin(this.iconImg, { height: figureHeight }, key);
    void tween(this.iconImg, { alpha: 1 }, 100);
  }

  /** Closes the dialog once the record holds a promotion. `onDismiss` then shows it to the player. */
  onRenew(): void {
    if (this.#proxy.promoted) sendNotification(SceneCommand.CLOSE_GUEST_PROMOTE_DIALOG);
    else this.onUpdate();
  }

  async #promote(): Promise<void> {
    if (!this.#price.every((item) => ownCount(item) >= 1)) return toast('道具不足', this);
    const status = await ask(this.btn, GuestCommand.GUEST_PROMOTE_HERO_REQ, { heroID: this.#proxy.infoData!.id });
    // After a success the record changes, and `onRenew` goes on from there.
    if (!succeeded(status)) toastFailure('提拔失败', status, this);
  }

  onDismiss(): void {
    stopTweens(this.iconImg);
    this.iconImg.set({ skin: '', alpha: 0 });
    tellPromotion();
  }
}
