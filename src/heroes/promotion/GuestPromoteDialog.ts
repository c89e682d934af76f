import type { Hero, Status } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { Color } from '../../app/constants.ts';
import { loadRes, setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, verticalText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import { GuestPromoteDialogUI } from '../../layouts/guest/GuestPromoteDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownCount } from '../../ui/common/own.ts';
import { GuestCommand } from '../GuestCommand.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { GuestPromoteDialogMediator } from './GuestPromoteDialogMediator.ts';

const figureHeight = 640;

/** Promotes the selected hero, who has reached the highest level of his rank. */
export class GuestPromoteDialog extends GuestPromoteDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(GuestProxy);
  /** The result is shown when this dialog has left the screen. */
  #isPromoted = false;
  /** The hero's rank as the dialog shows it. */
  #rank: number | null | undefined;

  constructor() {
    super();
    new GuestPromoteDialogMediator(this);
    this.btn.onTap(() => this.#promote());
  }

  get #price(): readonly number[] {
    const { infoData } = this.#proxy;
    return (infoData && this.#proxy.rankOf(infoData, 1)?.promoteItems) ?? [];
  }

  onUpdate(): void {
    this.#isPromoted = false;
    const hero = this.#proxy.infoData;
    if (!hero) return;
    this.#rank = hero.status;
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
    await loadRes(key);
    if (id !== this.#proxy.infoData?.id) return;
    setImgSkin(this.iconImg, { height: figureHeight }, key);
    void tween(this.iconImg, { alpha: 1 }, 100);
  }

  #promote(): void {
    if (!this.#price.every((item) => ownCount(item) >= 1)) return toast('道具不足', this);
    // A second tap would ask for the rank after the next.
    lockUntil(this.btn, GuestCommand.GUEST_PROMOTE_HERO_STATUS);
    sendNotification(GuestCommand.GUEST_PROMOTE_HERO_REQ, { heroID: this.#proxy.infoData!.id });
  }

  promoteHeroStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('提拔失败', status, this);
    this.#leavePromoted();
  }

  /** After a new login only the record can tell what became of a promotion. */
  renew(): void {
    if (!this.isPopup) return;
    if ((this.#proxy.infoData?.status ?? 0) > (this.#rank ?? 0)) this.#leavePromoted();
    else this.onUpdate();
  }

  #leavePromoted(): void {
    this.#isPromoted = true;
    sendNotification(SceneCommand.CLOSE_GUEST_PROMOTE_DIALOG);
  }

  onDismiss(): void {
    stopTweens(this.iconImg);
    this.iconImg.set({ skin: '', alpha: 0 });
    if (this.#isPromoted) sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_RESULT_DIALOG);
  }
}
