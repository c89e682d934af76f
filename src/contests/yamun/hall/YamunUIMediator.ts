/*
 * Turns notifications of the yamen, the scenes and the guide into calls on the yamen's view. It
 * holds no state of its own: the view is taken once when `listen` runs, and the handlers just
 * forward to it. A show and its close notification share one view method and differ in the flag.
 */
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { GuideCommand } from '../../../home/GuideCommand.ts';
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunUI } from './YamunUI.ts';

export class YamunUIMediator extends Mediator<YamunUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.DATA_UPDATE, () => view.refresh());
    this.on(YamunCommand.COOL_TIME_COUNT_DOWN, () => view.coolDown());
    this.on(SceneCommand.SHOW_YAMUN_MORE_INFO, () => view.boardMoves(true));
    this.on(SceneCommand.CLOSE_YAMUN_MORE_INFO, () => view.boardMoves(false));
    this.on(SceneCommand.SHOW_YAMUN_MANAGE, () => view.guestSteps(true));
    this.on(SceneCommand.CLOSE_YAMUN_MANAGE, () => view.guestSteps(false));
    this.on(GuideCommand.SHOW_YAMUN_SHIYE_COME, () => view.showGuideShiYeCome());
    this.on(GuideCommand.SHOW_YAMUN_CLICK_STEWARD, () => view.showGuideClickGuest());
    this.on(GuideCommand.SHOW_YAMUN_SHIYE_OUT, () => view.showGuideShiYeOut());
  }
}
