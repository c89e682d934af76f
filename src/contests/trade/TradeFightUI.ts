import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType } from '../../app/constants.ts';
import { formatAmount, formatDigitalFix } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { sineOut, stopTweens, timer, tween } from '../../kit/index.ts';
import { TradeFightPageUI } from '../../layouts/contests/trade/TradeFightPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { leftOf } from '../../ui/common/own.ts';
import { TradeProxy } from '../TradeProxy.ts';
import { Pan } from './Pan.ts';

const BalanceTilt = { TweenLeft: -5, TweenMiddle: 0, TweenRight: 5 } as const;
const [handX, handMs, fadeMs, tiltMs] = [466, 400, 700, 140];
/** The time between two steps of the falling coins. It doesn't depend on the screen's frame rate. */
const stepMs = 1000 / 60;
const cardRoom = 370;

interface Side {
  readonly pan: Pan;
  readonly tilt: number;
  /** The side's silver after the trade, and what the trade has cost it. */
  readonly left: number;
  readonly spent: number;
}

/** Plays a trade that the server has decided: both sides' silver rains onto a balance. */
export class TradeFightUI extends TradeFightPageUI implements PageHooks {
  onShow(): void {
    const [home, trade] = [retrieveProxy(HomeProxy), retrieveProxy(TradeProxy)];
    const { result, currentPlace: place } = trade;
    const [isWon, coins] = [!!result?.win, place?.coins ?? 0];
    const spent = result?.consumeCoins ?? 0;
    const placeSpent = isWon ? coins : (result?.placeConsumeCoins ?? 0);
    const mine = {
      pan: new Pan(isWon, this.leftDropBox, this.leftBalanceBox),
      tilt: BalanceTilt.TweenLeft,
      left: leftOf('coin', trade.silver, spent),
      spent,
    };
    const other = {
      pan: new Pan(!isWon, this.rightDropBox, this.rightBalanceBox),
      tilt: BalanceTilt.TweenRight,
      left: coins - placeSpent,
      spent: placeSpent,
    };
    fitText(this.myName, home.data?.user?.name ?? '', cardRoom);
    fitText(this.otherName, trade.getPlaceName((place?.id ?? 0) - 1), cardRoom);
    this.myIntelligence.text = caption('智力', home.getTotalAttr(AttrType.intelligence));
    this.otherIntelligence.text = caption('智力', place?.intel ?? 0);
    void this.#weigh(mine, other, isWon ? mine : other);
  }

  onDismiss(): void {
    this.stopAll();
    for (const part of [this.balanceBox, this.leftIcon, this.rightIcon]) part.rotation = BalanceTilt.TweenMiddle;
  }

  async #weigh(mine: Side, other: Side, winner: Side): Promise<void> {
    this.#showSilver(formatAmount(mine.left + mine.spent), formatDigitalFix(other.left + other.spent));
    this.handImg.set({ x: this.scene.width, alpha: 1, skin: 'ic_trade_hand_pick_png' });
    await tween(this.handImg, { x: handX }, handMs, { ease: sineOut });
    this.handImg.skin = 'ic_trade_hand_release_png';
    void tween(this.handImg, { alpha: 0 }, fadeMs, { delay: handMs });
    await this.#rain(mine, other);
    // The last coin may have tilted the balance to the loser.
    this.#tilt(winner.tilt);
    this.#showSilver(formatAmount(mine.left), formatDigitalFix(other.left));
    sendNotification(SceneCommand.SHOW_TRADE_FIGHT_RESULT);
  }

  #rain(mine: Side, other: Side): Promise<void> {
    const shown = ({ left, spent, pan }: Side): number => Math.max(0, Math.round(left + spent * (1 - pan.share)));
    const isOver = (): boolean => mine.pan.isDone && other.pan.isDone;
    const begin = performance.now();
    let steps = 0;
    return new Promise((resolve) => {
      timer.frames(this, () => {
        for (const due = Math.round((performance.now() - begin) / stepMs); steps <= due && !isOver(); steps++) {
          for (const { pan, tilt } of [mine, other]) if (pan.step(steps * stepMs)) this.#tilt(tilt);
        }
        this.#showSilver(shown(mine), shown(other));
        if (!isOver()) return;
        timer.stop(this);
        resolve();
      });
    });
  }

  /** Tilts the balance's beam. The pans turn in the opposite direction, so that they stay level. */
  #tilt(degrees: number): void {
    for (const part of [this.balanceBox, this.leftIcon, this.rightIcon]) {
      stopTweens(part);
      void tween(part, { rotation: part === this.balanceBox ? degrees : -degrees }, tiltMs);
    }
  }

  #showSilver(mine: string | number, other: string | number): void {
    fitText(this.myCoin, caption('银两', mine), cardRoom);
    fitText(this.otherCoin, caption('银两', other), cardRoom);
  }
}
