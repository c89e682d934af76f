/*
 * Redraws the store dialog when the yamen data change and, while it is a popup, when the player's
 * resources do, since it also shows his gold.
 */
import { HomeCommand } from '../../../home/HomeCommand.ts';
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunStoreDialog } from './YamunStoreDialog.ts';

export class YamunStoreDialogMediator extends Mediator<YamunStoreDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.DATA_UPDATE, () => view.onUpdate());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.isPopup && view.onUpdate());
  }
}
