import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestInfoUI } from './GuestInfoUI.ts';

export class GuestInfoUIMediator extends Mediator<GuestInfoUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(GuestCommand.DATA_UPDATE, () => view.update());
    // This notice also comes when items in the bag have changed, and training costs such items.
    this.on(GuestCommand.UPDATE_BOOK, () => view.update());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.updateCoin());
    this.on(GuideCommand.SHOW_GUEST_RULE, () => view.guideRule());
    this.on(GuideCommand.UPGRADE_HERO, () => void view.guideUpgrade());
    this.on(GuideCommand.SHOW_MAINTASK_STEWARD_UPGRADE, () => void view.guideUpgrade());
    this.on(GuideCommand.CLICK_MENKE_CLOSE, () => void view.guideClose());
  }
}
