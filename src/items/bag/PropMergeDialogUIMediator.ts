import { Mediator, notice } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { PropCommand } from '../PropCommand.ts';
import type { PropMergeDialogUI } from './PropMergeDialogUI.ts';
import { PropUIMediator } from './PropUIMediator.ts';

export class PropMergeDialogUIMediator extends Mediator<PropMergeDialogUI> {
  static readonly TIMER_UPDATE = notice('propMergeDialogUIMediator_timer_update');

  protected override listen(): void {
    const { view } = this;
    this.on(PropCommand.PROP_COMPOSITE_ITEM_STATUS, (status) => void view.compositeItemStatus(status));
    this.on(PropMergeDialogUIMediator.TIMER_UPDATE, () => view.updateTimer());
    this.on(PropUIMediator.UPDATE_ARRAY_DATA, () => view.checkRecipe());
    // Logged in anew: a merge whose answer got lost may have taken its materials, and the recipe may be gone.
    this.on(GameCommand.RECEIVE_GAME, () => view.update());
  }
}
