import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { TradeCommand } from '../TradeCommand.ts';
import type { TradeBuildInfoDialog } from './TradeBuildInfoDialog.ts';

export class TradeBuildInfoDialogMediator extends Mediator<TradeBuildInfoDialog> {
  protected override listen(): void {
    this.on(TradeCommand.TRADE_STATUS, (status) => this.view.tradeStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => this.view.checkPlace());
  }
}
