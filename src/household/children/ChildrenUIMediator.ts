import { say } from '../../app/answers.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import type { ChildrenUI } from './ChildrenUI.ts';

export class ChildrenUIMediator extends Mediator<ChildrenUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ChildrenCommand.DATA_INIT, () => view.forgetTraining());
    this.on(ChildrenCommand.NURSERY_UPDATE, () => view.nurseryUpdate());
    this.on(HomeCommand.CHILDREN_TIMER_UPDATE, () => view.timerUpdate());
    this.on(HomeCommand.HANDLE_TRAIN_CHILD_STATUS, (status) => view.upgradeStatus(status));
    this.on(ChildrenCommand.CHILDREN_SET_CHILD_NAME_STATUS, (status) => view.setChildNameStatus(status));
    this.on(ChildrenCommand.CHILDREN_EXTEND_NURSERY_SEAT_STATUS, (status) => view.extendNurserySeatStatus(status));
    this.on(ChildrenCommand.NURSERY_ONE_KEY_RECOVER_STATUS, (status) => view.nurseryOneKeyRecoverStatus(status));
    this.on(ChildrenCommand.NURSERY_ONE_KEY_TRAIN_STATUS, (status) => view.nurseryOneKeyTrainStatus(status));
    this.on(ChildrenCommand.SHOW_CHILDREN_AWARD_TWEEN, (text) => say(text, view));
  }
}
