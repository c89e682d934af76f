import { Mediator } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { PropCommand } from './PropCommand.ts';
import type { PropMergeDialogUI } from './PropMergeDialogUI.ts';

export class PropMergeDialogUIMediator extends Mediator<PropMergeDialogUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(PropCommand.PROP_COMPOSITE_ITEM_STATUS, (status) => void view.compositeItemStatus(status));
    this.on(PropCommand.TIMER_UPDATE, () => view.updateTimer());
    this.on(PropCommand.UPDATE_ARRAY_DATA, () => view.checkRecipe());
    // Logged in anew: a merge whose answer got lost may have taken its materials.
    this.on(GameCommand.RECEIVE_GAME, () => view.update());
  }
}
