import { Mediator, notice } from '../../mvc/index.ts';
import { TradeCommand } from '../TradeCommand.ts';
import type { TradeUI } from './TradeUI.ts';

export class TradeUIMediator extends Mediator<TradeUI> {
  /** A trade is over; true after a one-key trade, which is too far to sail. */
  static readonly TRADE_UPDATE = notice<boolean>('TradeUIMediator_trade_update');
  /** The player has chosen up to which place he trades at one go. */
  static readonly RUN = notice<number>('TradeUIMediator_run');

  protected override listen(): void {
    const { view } = this;
    this.on(TradeUIMediator.TRADE_UPDATE, (rebuild) => view.updateView(rebuild));
    this.on(TradeCommand.DATA_UPDATE, () => view.checkReset());
    this.on(TradeUIMediator.RUN, (placeID) => void view.run(placeID));
  }
}
