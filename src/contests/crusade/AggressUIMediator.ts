import { Mediator, notice } from '../../mvc/index.ts';
import { AggressCommand } from '../AggressCommand.ts';
import type { AggressUI } from './AggressUI.ts';

export class AggressUIMediator extends Mediator<AggressUI> {
  static readonly UPDATE_VIEW = notice('AggressUIMediator_update_view');
  /** The wave is beaten. Its rows slide out, and the next wave shows. */
  static readonly MOVE_LIST_VBOX_ITEM = notice('AggressUIMediator_move_list_vbox_item');
  /** The player has chosen up to which wave he fights at once. */
  static readonly RUN = notice<number>('AggressUIMediator_run');

  protected override listen(): void {
    const { view } = this;
    this.on(AggressUIMediator.UPDATE_VIEW, () => view.updateView());
    this.on(AggressUIMediator.MOVE_LIST_VBOX_ITEM, () => view.moveListVBoxItem());
    this.on(AggressUIMediator.RUN, (batch) => void view.run(batch));
    this.on(AggressCommand.DATA_RESP, () => view.loadWave());
  }
}
