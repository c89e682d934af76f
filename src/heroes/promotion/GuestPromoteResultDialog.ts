import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { GuestPromoteResultDialogUI } from '../../layouts/heroes/promotion/GuestPromoteResultDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GuestProxy } from '../GuestProxy.ts';

/** Tells what a hero has gained with his new rank. */
export class GuestPromoteResultDialog extends GuestPromoteResultDialogUI implements PageHooks {
  constructor() {
    super();
    this.blackView.onTap(() => sendNotification(SceneCommand.CLOSE_GUEST_PROMOTE_RESULT_DIALOG));
  }

  onUpdate(): void {
    outlastDoubleTap(this.blackView);
    const proxy = retrieveProxy(GuestProxy);
    const hero = proxy.getGuestByID(proxy.promoted ?? 0) ?? proxy.infoData;
    proxy.promoted = undefined;
    const rank = hero?.status ?? 0;
    const [before, now] = [tables.heroStatusConfig[rank - 1], tables.heroStatusConfig[rank]];
    this.bgImg.skin = `bg_guest_item${rank}_png`;
    this.statusImg.visible = rank > 0;
    if (rank > 0) this.statusImg.skin = `bg_guest_item_status${rank}_png`;
    this.icon.skin = `gd_half_${hero?.id}_png`;
    this.nameLab.text = tables.guestConfig[hero?.id ?? 0]?.name ?? '';
    if (!before || !now) return;

    const levels = (level: number): string => `${level}${qvConcatText('级')}`;
    const change = (from: string, to: string): string => `${from}${qvConcatText('→')}${to}`;
    this.statusLab.text = change(before.name, now.name);
    this.levelLab.text = change(levels(before.hero_max_level), levels(now.hero_max_level));
    this.bookLab.text = change(levels(before.book_max_level), levels(now.book_max_level));
    this.awardLab.text = `${qvConcatText('书籍经验')}+${now.reward_book_exp}`;
  }
}
