import type { PageHooks } from '../../app/AppContainer.ts';
import { TradeOneKeyDialogUI } from '../../layouts/contests/trade/TradeOneKeyDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { Sweep } from '../Sweep.ts';
import { TradeProxy } from '../TradeProxy.ts';
import { TradeUIMediator } from './TradeUIMediator.ts';

/** Lets the player choose with how many places he trades at once. The slider shows the place that comes after them. */
export class TradeOneKeyDialog extends TradeOneKeyDialogUI implements PageHooks {
  readonly #trade = retrieveProxy(TradeProxy);
  readonly #sweep = new Sweep(this, {
    spending: '消耗银两',
    failure: '一键通商请求失败',
    next: () => this.#trade.placeID,
    showChoice: (goal, farthest) => (this.sliderLab.text = `${goal}/${farthest}`),
    send: (placeID) => sendNotification(TradeUIMediator.RUN, placeID),
  });

  onUpdate(): void {
    this.#sweep.offer(this.#trade.oneKeyData?.consumeCoins ?? [], ownAmount('coin'));
  }
  onRenew(): void {
    this.#sweep.renew();
  }
  onDismiss(): void {
    this.#sweep.closed();
  }
}
