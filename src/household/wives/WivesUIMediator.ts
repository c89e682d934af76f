import { GuideCommand } from '../../home/GuideCommand.ts';
import { WelfareCommand } from '../../items/WelfareCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { WivesCommand } from '../WivesCommand.ts';
import type { WivesUI } from './WivesUI.ts';

export class WivesUIMediator extends Mediator<WivesUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(WivesCommand.WIVES_UPDATE_WIVES, () => view.update());
    this.on(WelfareCommand.WELFARE_UPDATE, () => view.update());
    this.on(WivesCommand.TIMER_UPDATE, () => view.timerUpdate());
    this.on(GuideCommand.SHOW_GIRL_INTIMACY, () => view.guide('qv_相公，外面风大', ({ intimacyBox }) => intimacyBox));
    this.on(GuideCommand.SHOW_GIRL_GLAMOUR, () => view.guide('qv_然后呢', ({ charmBox }) => charmBox));
    this.on(GuideCommand.SHOW_GIRL_RULE_TIPS, () => view.guide('qv_好啦'));
  }
}
