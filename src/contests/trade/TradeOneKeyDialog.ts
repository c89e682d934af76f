import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { TradeOneKeyDialogUI } from '../../layouts/world/trade/TradeOneKeyDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { Sweep } from '../Sweep.ts';
import { TradeCommand } from '../TradeCommand.ts';
import { TradeProxy } from '../TradeProxy.ts';
import { TradeOneKeyDialogMediator } from './TradeOneKeyDialogMediator.ts';

const failure = '一键通商请求失败';

/** Trades with as many places at once as the player chooses. It names the place where he will be afterwards. */
export class TradeOneKeyDialog extends TradeOneKeyDialogUI implements PageHooks {
  readonly #trade = retrieveProxy(TradeProxy);
  readonly #sweep = new Sweep(this, {
    spending: '消耗银两',
    failure,
    next: () => this.#trade.placeID,
    showChoice: (goal, farthest) => (this.sliderLab.text = `${goal}/${farthest}`),
    send: (placeID) => sendNotification(TradeCommand.TRADE_ONE_KEY_REQ, { placeID }),
    answer: TradeCommand.TRADE_ONE_KEY_STATUS,
  });

  constructor() {
    super();
    new TradeOneKeyDialogMediator(this);
  }

  onUpdate(): void {
    this.#sweep.offer(this.#trade.oneKeyData?.consumeCoins ?? [], ownAmount('coin'));
  }
  onDismiss(): void {
    this.#sweep.closed();
  }

  tradeStatus(status: Status): void {
    if (succeeded(status) && this.#trade.oneKeyResult) sendNotification(SceneCommand.SHOW_TRADE_FIGHT_RESULT);
    else toastFailure(failure, status);
  }
}
