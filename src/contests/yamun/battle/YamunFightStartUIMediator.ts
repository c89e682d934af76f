import { GuideCommand } from '../../../home/GuideCommand.ts';
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunFightStartUI } from './YamunFightStartUI.ts';

export class YamunFightStartUIMediator extends Mediator<YamunFightStartUI> {
  protected override listen(): void {
    const { view } = this;
    // While the page waits for a debate it isn't updated, because it would show the outcome before the debate does.
    this.on(YamunCommand.DATA_UPDATE, () => view.locked || view.updateView());
    this.on(GuideCommand.SHOW_YAMUN_FIGHT_INFO, () => view.showGuideInfo());
  }
}
