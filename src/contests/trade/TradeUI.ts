import { Code } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType } from '../../app/constants.ts';
import { formatAmount } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { TradePageUI } from '../../layouts/contests/trade/TradePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { TradeCommand } from '../TradeCommand.ts';
import { TradeProxy } from '../TradeProxy.ts';
import { SeaMap } from './SeaMap.ts';
import { TradeUIMediator } from './TradeUIMediator.ts';

/** Refusals that aren't errors, with the texts that the player reads. */
const refusals: Readonly<Record<number, string>> = { [Code.END]: '今日已与各国通商，明日再来' };

/** The day's trade route on the sea map. The boat sails on only after the player has closed the result of his trade. */
export class TradeUI extends TradePageUI implements PageHooks {
  readonly #trade = retrieveProxy(TradeProxy);
  readonly #map = new SeaMap(this);

  constructor() {
    super();
    new TradeUIMediator(this);
    this.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('通商') }));
    this.rankBtn.onTap(() => void this.#showRank());
    this.oneKeyBtn.onTap(() => void this.#offerOneKey());
  }

  /** The index of the boat's place. When the route is finished, the boat stays at the last place. */
  get #index(): number {
    return this.#trade.placeID - (this.#trade.isRouteDone ? 2 : 1);
  }

  /** Not done in `onUpdate`, because the map needs the page's height, which is known only when the page shows. */
  onShow(): void {
    this.updateView();
  }
  onRenew(): void {
    this.updateView();
  }
  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Trade);
  }

  updateView(rebuild = false): void {
    const home = retrieveProxy(HomeProxy);
    this.intelligenceLabel.text = home.getTotalAttr(AttrType.intelligence);
    this.coinLabel.text = formatAmount(home.data?.resource?.coin);
    this.oneKeyBtn.visible = !!this.#trade.data?.oneKeyUnlocked;
    this.tipLab.visible = !this.oneKeyBtn.visible;
    if (rebuild) this.#map.build(this.#index);
    else this.#map.goTo(this.#index);
    if (this.#trade.isRouteDone) this.#map.finish();
  }

  checkReset(): void {
    if (this.#index < this.#map.index) this.#map.build(this.#index);
  }

  async #showRank(): Promise<void> {
    const status = await ask(this.rankBtn, TradeCommand.TRADE_GET_RANK_REQ);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_TRADE_RANK_DIALOG);
    else toastFailure('获取排行榜数据失败', status, this);
  }

  async #offerOneKey(): Promise<void> {
    const status = await ask(this.oneKeyBtn, TradeCommand.TRADE_ONE_KEY_GET_DATA_REQ);
    if (!succeeded(status)) toastFailure('获取一键通商数据失败', status, this, refusals);
    else if (this.#trade.oneKeyData?.consumeCoins.length) sendNotification(SceneCommand.SHOW_TRADE_ONE_KEY_DIALOG);
    else toast('银两不足', this);
  }

  /** Trades with all places up to this one at once. */
  async run(placeID: number): Promise<void> {
    const status = await askBusy(this.oneKeyBtn, TradeCommand.TRADE_ONE_KEY_REQ, { placeID });
    if (succeeded(status) && this.#trade.oneKeyResult) sendNotification(SceneCommand.SHOW_TRADE_FIGHT_RESULT);
    else toastFailure('一键通商请求失败', status, this);
  }
}
