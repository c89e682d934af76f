/*
 * Passes the two notifications about a search on to the dialog. The one with the status hands it
 * over, the other carries nothing.
 */
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunInfoDialog } from './YamunInfoDialog.ts';

export class YamunInfoDialogMediator extends Mediator<YamunInfoDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.SEARCH_RESULT_UPDATE, () => view.searchResultUpdate());
    this.on(YamunCommand.SEARCH_STATUS_NOTIF, (status) => view.searchStatus(status));
  }
}
