import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { AllianceExchangeDialog } from './AllianceExchangeDialog.ts';

export class AllianceExchangeDialogMediator extends Mediator<AllianceExchangeDialog> {
  static readonly BUY_UNION_STORE_GOOD_STATUS = notice<Status>('allianceExchangeDialogMediator_buy_union_store_good_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceExchangeDialogMediator.BUY_UNION_STORE_GOOD_STATUS, (status) => view.buyStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => view.onUpdate());
  }
}
