/*
 * Lets the player draw one card from the lottery in the yamen's record and then moves the dispatch
 * on. A tap on a card asks the server; a success reveals that card first and the missed ones after
 * it, while a failure closes the page with a message. Once the result is shown, a tap or a timer
 * closes the page, and goOn decides what follows.
 */
import type { BattleLotteryReward } from '../../../../content/proto/messages.ts';
import { succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { PropId } from '../../../app/constants.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { qvConcatText } from '../../../app/text.ts';
import { timer } from '../../../kit/index.ts';
import { YamunAwardPageUI } from '../../../layouts/contests/yamun/battle/YamunAwardPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { ask } from '../../../net/ask.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { goOn } from './goOn.ts';
import { prizeText } from './YamunAwardItem.ts';

const lingerMs = 3000;

/** The lottery after several won debates. The player turns one card, and then sees what was on the others. */
export class YamunLotteryAwardUI extends YamunAwardPageUI implements PageHooks {
  readonly #cards = this.list.of<BattleLotteryReward>({
    render: (card) => card.onDismiss(),
    tap: (reward, index) => void this.#choose(reward, index),
  });
  #heroID: number | null | undefined;
  #canClose = false;

  constructor() {
    super();
    this.onTap(() => this.#canClose && this.#close());
  }

  onShow(): void {
    const { heroID, rewards = [] } = retrieveProxy(YamunProxy).data?.lotteryData ?? {};
    this.#heroID = heroID;
    this.#cards.array = rewards;
    // Turned off again when a result is shown. It also tells onRenew that a card can still be
    // chosen.
    this.#cards.mouseEnabled = true;
    this.tipsBox.visible = false;
    // The lottery was already drawn on another device, while this one had no connection.
    if (!rewards.length) this.#close();
  }

  onDismiss(): void {
    this.stopAll();
    this.#canClose = false;
  }

  async #choose({ id }: BattleLotteryReward, index: number): Promise<void> {
    const status = await ask(this.#cards, YamunCommand.GET_LOTTERY_REWARD_REQ, id ?? 0);
    if (succeeded(status)) return this.#showResult(index);
    toast('领取失败');
    this.#close();
  }

  /** Closes the page if the lottery has left the record. Then a card was drawn, but the answer was lost. */
  onRenew(): void {
    // After a draw the missing lottery is expected, and closing then would cut the display of the
    // prize short.
    const isOpen = this.#cards.mouseEnabled && !this.#cards.locked;
    if (isOpen && !retrieveProxy(YamunProxy).data?.lotteryData?.rewards.length) this.#close();
  }

  async #showResult(index: number): Promise<void> {
    // Taken from the list and not from the proxy, where the lottery can be gone once a card is
    // drawn.
    const rewards = this.#cards.array;
    this.#cards.mouseEnabled = false;
    const [card, { item }] = [this.#cards.getCell(index)!, rewards[index]!];
    // Waits until the chosen card has been shown, so that the others don't give away their prizes
    // before it.
    await card.onShow(item, item?.id === PropId.csl ? null : this.#heroID);
    card.standOut();
    this.getLab.text = qvConcatText('获得') + prizeText(item);
    this.tipsBox.visible = true;
    rewards.forEach((other, i) => i !== index && this.#cards.getCell(i)?.showMissed(other.item));
    timer.once(this, this.#close, lingerMs);
    this.#canClose = true;
  }

  /**
   * An arrow function, because the timer gets it as a plain value. Without a fight result goOn
   * does nothing, and only the page closes.
   */
  readonly #close = (): void => {
    sendNotification(SceneCommand.CLOSE_YAMUN_LOTTERY_AWARD);
    goOn();
  };
}
