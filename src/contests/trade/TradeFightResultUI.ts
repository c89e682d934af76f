import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { TradeFightResultPageUI } from '../../layouts/contests/trade/TradeFightResultPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { showGrid, showOutcome } from '../outcome.ts';
import { TradeProxy } from '../TradeProxy.ts';
import { TradeUIMediator } from './TradeUIMediator.ts';

const bareHeight = 380;

/** Shows how a trade or a one-key trade has ended, until the player taps. */
export class TradeFightResultUI extends TradeFightResultPageUI implements PageHooks {
  readonly #trade = retrieveProxy(TradeProxy);

  constructor() {
    super();
    this.shape.onTap(() => sendNotification(SceneCommand.CLOSE_TRADE_FIGHT_RESULT));
  }

  onShow(): void {
    const { result, oneKeyResult } = this.#trade;
    const { consumeCoins, score, rewards = [] } = oneKeyResult ?? result ?? {};
    const partner = oneKeyResult
      ? `${oneKeyResult.winNum ?? 0}${qvConcatText('个国家，获得以下奖励')}`
      : this.#trade.getPlaceTitle(result?.placeID ?? 0);
    showOutcome(this, !!(oneKeyResult ?? result?.win), 'text_level_success_png', true);
    this.coinLab.text = `${qvConcatText('大人消耗')} ${consumeCoins ?? 0} ${qvConcatText('银两')}`;
    this.nameLab.text = `${qvConcatText('成功通商')} ${partner}`;
    this.scoreLab.text = `${qvConcatText('通商分数')}+${score ?? 0}`;
    showGrid(this.list, rewards);
    this.resultBox.height = bareHeight + this.list.height;
  }

  onDismiss(): void {
    this.title.hide();
    sendNotification(SceneCommand.CLOSE_TRADE_FIGHT);
    sendNotification(TradeUIMediator.TRADE_UPDATE, !!this.#trade.oneKeyResult);
  }
}
