import { Mediator, notice } from '../../mvc/index.ts';
import type { PropMergeDialogUI } from './PropMergeDialogUI.ts';
import { PropUIMediator } from './PropUIMediator.ts';

export class PropMergeDialogUIMediator extends Mediator<PropMergeDialogUI> {
  static readonly TIMER_UPDATE = notice('propMergeDialogUIMediator_timer_update');

  protected override listen(): void {
    const { view } = this;
    this.on(PropMergeDialogUIMediator.TIMER_UPDATE, () => view.updateTimer());
    this.on(PropUIMediator.UPDATE_ARRAY_DATA, () => view.checkRecipe());
  }
}
