import { HomeCommand } from '../../home/HomeCommand.ts';
import { type ItemUseOutcome, sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { ChildrenUI } from './ChildrenUI.ts';

export class ChildrenUIMediator extends Mediator<ChildrenUI> {
  static readonly NURSERY_UPDATE = notice('nursery_update');
  /** The outcome of a vigour pill. */
  static readonly SHOW_CHILDREN_AWARD_TWEEN = notice<ItemUseOutcome>('show_children_award_tween');

  protected override listen(): void {
    const { view } = this;
    this.on(ChildrenUIMediator.NURSERY_UPDATE, () => view.nurseryUpdate());
    this.on(HomeCommand.CHILDREN_TIMER_UPDATE, () => view.timerUpdate());
    this.on(ChildrenUIMediator.SHOW_CHILDREN_AWARD_TWEEN, (outcome) => sayOutcome(outcome, view));
  }
}
