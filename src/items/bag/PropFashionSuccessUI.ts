import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { sineIn, tween } from '../../kit/index.ts';
import { PropFashionSuccessPageUI } from '../../layouts/items/bag/PropFashionSuccessPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PropFashionSuccessUIMediator } from './PropFashionSuccessUIMediator.ts';
import { PropProxy } from '../PropProxy.ts';

const unrollMs = 1200;
const figureScale = 1.6;

/** Celebrates the robe that the player has put on: he is shown in the robe of his rank, and then in the new one. */
export class PropFashionSuccessUI extends PropFashionSuccessPageUI implements PageHooks {
  readonly #home = retrieveProxy(HomeProxy);
  readonly #rolledWidth = this.bottomBox.width;

  constructor() {
    super();
    new PropFashionSuccessUIMediator(this);
    this.onTap(() => sendNotification(SceneCommand.CLOSE_PROP_FASHION_SUCCESS));
    this.onResize(() => (this.bodyBox.scale = figureScale * GameSize.stretch));
  }

  get #title() {
    return tables.titleConfig[this.#home.data?.career?.titleID ?? 0];
  }

  onUpdate(): void {
    const { user, career } = this.#home.data ?? {};
    this.bottomBox.width = this.#rolledWidth;
    this.textBox.alpha = 0;
    this.iconBox.set({ bottom: 350, alpha: 1 });
    this.bodyBox.clear();
    this.bodyBox.headID = user?.avatarID;
    this.bodyBox.bodyID = career?.currentLevel?.level;
    this.nameLab.text = `${qvConcatText('成功换装')}[${this.#title?.name ?? ''}]`;
    this.levelTipImg.set({ skin: this.#title ? `icon_title_text_${this.#title.id}_png` : '', alpha: 0 });
    this.updateTimer();
  }

  onShow(): void {
    void this.#celebrate();
  }
  onDismiss(): void {
    this.stopAll();
  }

  async #celebrate(): Promise<void> {
    const unrolled = this.#unroll();
    lockUntil(this, unrolled);
    await unrolled;
    await StateTween(this.levelTipImg);
    await tween(this.iconBox, { alpha: 0 }, 500);
    this.bodyBox.titleID = this.#title?.id;
    // On low screens the crown would reach into the title.
    if (this.#title) this.iconBox.bottom = 400 * Math.min(1, GameSize.stretch);
    await tween(this.iconBox, { alpha: 1 }, 500);
  }
  async #unroll(): Promise<void> {
    await StateTween(this.titleImg);
    void tween(this.textBox, { alpha: 1 }, unrollMs);
    await tween(this.bottomBox, { width: this.width }, unrollMs, { ease: sineIn });
  }

  updateTimer(): void {
    const robe = this.#title && retrieveProxy(PropProxy).getClothItemByItemID(this.#title.item_id);
    if (robe?.have) this.timeLab.text = convertTime(robe.remainTime ?? 0);
  }
}
