import { Mediator, notice } from '../../mvc/index.ts';
import { TradeCommand } from '../TradeCommand.ts';
import type { TradeUI } from './TradeUI.ts';

export class TradeUIMediator extends Mediator<TradeUI> {
  /** A trade is over. After a one-key trade the body is true, and the map is built anew, because the way is too long to sail. */
  static readonly TRADE_UPDATE = notice<boolean>('TradeUIMediator_trade_update');
  /** The player has chosen up to which place he trades at once. */
  static readonly RUN = notice<number>('TradeUIMediator_run');

  protected override listen(): void {
    const { view } = this;
    this.on(TradeUIMediator.TRADE_UPDATE, (rebuild) => view.updateView(rebuild));
    this.on(TradeCommand.DATA_UPDATE, () => view.checkReset());
    this.on(TradeUIMediator.RUN, (placeID) => void view.run(placeID));
  }
}
