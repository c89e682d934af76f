import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { TradeBuildInfoDialogUI } from '../../layouts/contests/trade/TradeBuildInfoDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { showItems } from '../../ui/common/rewards.ts';
import { TradeCommand } from '../TradeCommand.ts';
import { TradeProxy } from '../TradeProxy.ts';
import { buildingOf } from './TradeItem.ts';
import { TradeUIMediator } from './TradeUIMediator.ts';

/** Shows the next place, and trades with it. */
export class TradeBuildInfoDialog extends TradeBuildInfoDialogUI implements PageHooks {
  readonly #trade = retrieveProxy(TradeProxy);
  #placeID = 0;

  constructor() {
    super();
    this.btn.onTap(() => void this.#goTrade());
  }

  onUpdate(): void {
    const { intel, coins, rewards = [] } = this.#trade.data?.place ?? {};
    this.#placeID = this.#trade.placeID;
    this.dialog.qvTitle = this.#trade.getPlaceTitle(this.#placeID);
    this.iconImg.skin = buildingOf(this.#placeID - 1);
    this.intelligenceLabel.text = caption('智力', intel ?? 0);
    this.coinLabel.text = caption('银两', coins ?? 0);
    showItems(this.resList, rewards, true);
  }

  onDismiss(): void {
    showItems(this.resList, []);
  }

  /** Closes the dialog if another place is next: a trade was won whose answer was lost, or the route has begun anew at midnight. */
  onRenew(): void {
    if (this.#placeID !== this.#trade.placeID) void this.close();
  }

  /** Trades with the place. The whole dialog is locked until the answer, because the player must see what has become of his silver. */
  async #goTrade(): Promise<void> {
    if (!(ownAmount('coin') > 0)) return this.#askForSilver();
    const status = await ask(this, TradeCommand.TRADE_REQ, this.#placeID);
    void this.close();
    if (succeeded(status) && this.#trade.result) return sendNotification(SceneCommand.SHOW_TRADE_FIGHT);
    toast('通商请求失败');
    sendNotification(TradeUIMediator.TRADE_UPDATE, false);
  }

  #askForSilver(): void {
    toast('银两不足', this);
    sendNotification(SceneCommand.SHOW_GAME_TIP, {
      tip1: qvConcatText('银两不足'),
      text: qvConcatText('经营商产可以获得大量银两哦'),
      fun: () => {
        sendNotification(SceneCommand.CLOSE_TRADE_BUILD_INFO_DIALOG);
        sendNotification(SceneCommand.CLOSE_TRADE);
      },
    });
  }
}
