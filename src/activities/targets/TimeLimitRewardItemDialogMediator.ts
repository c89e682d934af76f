import { ApplicationConstants } from '../../app/constants.ts';
import { Mediator } from '../../mvc/index.ts';
import type { TimeLimitRewardItemDialog } from './TimeLimitRewardItemDialog.ts';
import { TimeLimitRewardUIMediator } from './TimeLimitRewardUIMediator.ts';

export class TimeLimitRewardItemDialogMediator extends Mediator<TimeLimitRewardItemDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
    this.on(TimeLimitRewardUIMediator.UPDATE_DATA, () => view.showTargets());
  }
}
