import { HomeCommand } from '../../home/HomeCommand.ts';
import { type ItemUseOutcome, sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import type { ChildrenUI } from './ChildrenUI.ts';

export class ChildrenUIMediator extends Mediator<ChildrenUI> {
  static readonly NURSERY_UPDATE = notice('nursery_update');
  /** What a vigour pill has brought. */
  static readonly SHOW_CHILDREN_AWARD_TWEEN = notice<ItemUseOutcome>('show_children_award_tween');

  protected override listen(): void {
    const { view } = this;
    this.on(ChildrenCommand.DATA_INIT, () => view.forgetTraining());
    this.on(ChildrenUIMediator.NURSERY_UPDATE, () => view.nurseryUpdate());
    this.on(HomeCommand.CHILDREN_TIMER_UPDATE, () => view.timerUpdate());
    this.on(HomeCommand.HANDLE_TRAIN_CHILD_STATUS, (status) => view.upgradeStatus(status));
    this.on(ChildrenCommand.CHILDREN_SET_CHILD_NAME_STATUS, (status) => view.setChildNameStatus(status));
    this.on(ChildrenCommand.CHILDREN_EXTEND_NURSERY_SEAT_STATUS, (status) => view.extendNurserySeatStatus(status));
    this.on(ChildrenCommand.NURSERY_ONE_KEY_RECOVER_STATUS, (status) => view.nurseryOneKeyRecoverStatus(status));
    this.on(ChildrenCommand.NURSERY_ONE_KEY_TRAIN_STATUS, (status) => view.nurseryOneKeyTrainStatus(status));
    this.on(ChildrenUIMediator.SHOW_CHILDREN_AWARD_TWEEN, (outcome) => sayOutcome(outcome, view));
  }
}
