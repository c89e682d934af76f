/*
 * Lets the ranking dialog draw itself again from the proxy's data whenever the yamen announces an
 * update.
 */
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunRankDialog } from './YamunRankDialog.ts';

export class YamunRankDialogMediator extends Mediator<YamunRankDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.DATA_UPDATE, () => view.showRanking());
  }
}
