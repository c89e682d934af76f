import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { getToastLab } from '../../app/toast.ts';
import { loadImage, pause, tween } from '../../kit/index.ts';
import { RestaurantJoinResultPageUI } from '../../layouts/gatherings/banquets/RestaurantJoinResultPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { getToastPropItem } from '../../ui/common/PropItem.ts';
import { middleOf } from '../../ui/common/rewards.ts';
import { dress } from '../figure.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { signed } from './words.ts';

const iconWidth = 100;
const openedGift = 'icon_restaurant_join_box_end_png';

/** The host's thanks. It has no button, and closes by itself. */
export class RestaurantJoinResultUI extends RestaurantJoinResultPageUI implements PageHooks {
  onUpdate(): void {
    this.chatBox.alpha = 0;
    this.boxImg.skin = 'icon_restaurant_join_box_start_png';
    // Loaded ahead, or the picture would vanish for a moment when the gift opens.
    void loadImage(openedGift);
    const host = retrieveProxy(RestaurantProxy).banquet?.host;
    if (!host) return;
    this.nameLab.text = host.Name ?? '';
    dress(this.iconBox, host);
  }

  onShow(thanks: BodyOf<'RESTAURANT_JOIN_RESULT'>): void {
    void this.#play(thanks);
  }

  async #play({ score, prop }: BodyOf<'RESTAURANT_JOIN_RESULT'>): Promise<void> {
    await tween(this.chatBox, { alpha: 1 }, 800);
    await pause(this, 400);
    this.boxImg.skin = openedGift;
    await pause(this, 400);
    const rewards = prop.toReversed();
    const icons = rewards.map(({ id }) => getToastPropItem(id).set({ itemWidth: iconWidth }));
    await new Promise<void>((fun) =>
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
        ...middleOf(this),
        y: this.height / 2 - 150,
        icons: [...icons, getToastLab(qvConcatText('宴会分数'))],
        text: [...rewards.map(({ count }) => signed(count)), signed(score)],
        fun,
      }),
    );
    await pause(this, 500);
    sendNotification(SceneCommand.CLOSE_RESTAURANT_JOIN_RESULT);
  }
}
