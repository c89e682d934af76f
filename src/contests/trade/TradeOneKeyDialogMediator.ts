import { Mediator } from '../../mvc/index.ts';
import { TradeCommand } from '../TradeCommand.ts';
import type { TradeOneKeyDialog } from './TradeOneKeyDialog.ts';

export class TradeOneKeyDialogMediator extends Mediator<TradeOneKeyDialog> {
  protected override listen(): void {
    this.on(TradeCommand.TRADE_ONE_KEY_STATUS, (status) => this.view.tradeStatus(status));
  }
}
