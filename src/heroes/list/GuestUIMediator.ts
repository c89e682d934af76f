import { GuideCommand } from '../../home/GuideCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { GuestCommand } from '../GuestCommand.ts';
import type { GuestUI } from './GuestUI.ts';

export class GuestUIMediator extends Mediator<GuestUI> {
  protected override listen(): void {
    this.on(GuestCommand.DATA_UPDATE, () => this.view.update());
    this.on(GuideCommand.CLICK_GUEST_STEWARD, () => this.view.guideHero());
    this.on(GuideCommand.SHOW_MAINTASK_STEWARD, () => this.view.guideHero());
  }
}
