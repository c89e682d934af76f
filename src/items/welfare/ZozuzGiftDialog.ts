import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { ZozuzGiftDialogUI } from '../../layouts/items/welfare/ZozuzGiftDialogUI.ts';
import { showItems } from '../../ui/common/rewards.ts';

/** Tells what the player has been given with the day's first login. */
export class ZozuzGiftDialog extends ZozuzGiftDialogUI implements PageHooks {
  onUpdate({ items, repeat }: BodyOf<'ZOZUZ_GIFT_DIALOG'>): void {
    this.titleLab.text = qvConcatText(repeat ? '每天只能领取一次哦' : '领取成功');
    this.tipLab.text = caption(repeat ? '你今天已经领取过' : '恭喜你获得', '');
    showItems(this.rewardsBox, items, true);
  }
}
