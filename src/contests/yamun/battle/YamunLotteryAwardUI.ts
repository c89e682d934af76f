import type { BattleLotteryReward, Status } from '../../../../content/proto/messages.ts';
import { succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { PropId } from '../../../app/constants.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { qvConcatText } from '../../../app/text.ts';
import { lockUntil, shieldBelow } from '../../../app/waiting.ts';
import { timer } from '../../../kit/index.ts';
import { YamunAwardPageUI } from '../../../layouts/world/yamun/YamunAwardPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { goOn } from './goOn.ts';
import { prizeText } from './YamunAwardItem.ts';
import { YamunLotteryAwardUIMediator } from './YamunLotteryAwardUIMediator.ts';

const lingerMs = 3000;

/** A winning streak lets the player turn one card, and then shows him what he has missed. */
export class YamunLotteryAwardUI extends YamunAwardPageUI implements PageHooks {
  readonly #cards = this.list.of<BattleLotteryReward>({
    render: (card) => card.onDismiss(),
    tap: (reward, index) => this.#choose(reward, index),
  });
  #heroID: number | null | undefined;
  /** The card that has been asked for, until its answer has come. */
  #asked: number | undefined;
  #canClose = false;

  constructor() {
    super();
    new YamunLotteryAwardUIMediator(this);
    this.onTap(() => {
      if (!this.#canClose) return;
      shieldBelow(this);
      this.#close();
    });
  }

  onShow(): void {
    const { heroID, rewards = [] } = retrieveProxy(YamunProxy).data?.lotteryData ?? {};
    this.#heroID = heroID;
    this.#cards.array = rewards;
    this.#cards.mouseEnabled = true;
    this.tipsBox.visible = false;
    // It was drawn on another device while the line was down.
    if (!rewards.length) this.#close();
  }

  onDismiss(): void {
    this.stopAll();
    this.#canClose = false;
  }

  #choose({ id }: BattleLotteryReward, index: number): void {
    this.#asked = index;
    lockUntil(this.#cards, YamunCommand.GET_LOTTERY_REWARD_STATUS_NOTIF);
    sendNotification(YamunCommand.GET_LOTTERY_REWARD_REQ, id ?? 0);
  }

  getLotteryRewardStatus(status: Status): void {
    if (succeeded(status)) return void this.#showResult();
    this.#asked = undefined;
    toast('领取失败');
    this.#close();
  }

  /** The answer may have got lost: then a lottery that is gone from the record has been drawn. */
  loggedIn(): void {
    if (!retrieveProxy(YamunProxy).data?.lotteryData?.rewards.length) void this.#showResult();
  }

  async #showResult(): Promise<void> {
    const [index, rewards] = [this.#asked, this.#cards.array];
    if (index === undefined) return;
    this.#asked = undefined;
    this.#cards.mouseEnabled = false;
    const [card, { item }] = [this.#cards.getCell(index)!, rewards[index]!];
    await card.onShow(item, item?.id === PropId.csl ? null : this.#heroID);
    card.loop();
    this.getLab.text = qvConcatText('获得') + prizeText(item);
    this.tipsBox.visible = true;
    rewards.forEach((other, i) => i !== index && this.#cards.getCell(i)?.showMissed(other.item));
    timer.once(this, this.#close, lingerMs);
    this.#canClose = true;
  }

  readonly #close = (): void => {
    sendNotification(SceneCommand.CLOSE_YAMUN_LOTTERY_AWARD);
    goOn();
  };
}
