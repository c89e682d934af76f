import { Mediator, notice } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { TradeCommand } from '../TradeCommand.ts';
import type { TradeUI } from './TradeUI.ts';

export class TradeUIMediator extends Mediator<TradeUI> {
  /** A trade is over; true after a one-key trade, which is too far to sail. */
  static readonly TRADE_UPDATE = notice<boolean>('TradeUIMediator_trade_update');

  protected override listen(): void {
    const { view } = this;
    this.on(TradeCommand.TRADE_GET_RANK_STATUS, (status) => view.goRankStatus(status));
    this.on(TradeCommand.TRADE_ONE_KEY_GET_DATA_STATUS, (status) => view.getOneKeyDataStatus(status));
    this.on(TradeUIMediator.TRADE_UPDATE, (rebuild) => view.updateView(rebuild));
    this.on(TradeCommand.DATA_UPDATE, () => view.checkReset());
    this.on(GameCommand.RECEIVE_GAME, () => view.parent && view.updateView());
  }
}
