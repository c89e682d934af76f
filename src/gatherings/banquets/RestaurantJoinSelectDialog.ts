import { type BanquetGift, Code } from '../../../content/proto/messages.ts';
import { say, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, Mark, PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { RestaurantJoinSelectDialogUI } from '../../layouts/gatherings/banquets/RestaurantJoinSelectDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { rewardsOf } from '../../ui/common/rewards.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { lacks } from './purse.ts';
import { RestaurantJoinSelectDialogMediator } from './RestaurantJoinSelectDialogMediator.ts';
import { getGiftTitle, goldPictures, isLoss, signColor, signed } from './words.ts';

/** Lets the player choose the gift with which he takes a seat. */
export class RestaurantJoinSelectDialog extends RestaurantJoinSelectDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(RestaurantProxy);
  readonly #gifts = this.list.of<BanquetGift>({
    build: (cell, gift) => cell.btn.onTap(() => void this.#bring(gift())),
    render: (cell, { id, item, score }) => {
      const [isGold, isMouse] = [item?.id === PropId.gold, item?.id === PropId.ls];
      cell.goldBox.visible = cell.ingot.visible = isGold;
      cell.goldImg.skin = goldPictures[id ?? 0] ?? '';
      cell.icon.visible = !isGold;
      cell.icon.propId = item?.id;
      cell.titleLab.text = getGiftTitle(id);
      cell.cost.lab.text = `${isGold ? '' : PropItem.getPropName(item?.id ?? 0) + Mark.multiply}${item?.count ?? 0}`;
      cell.cost.lab.color = isGold ? Color.yellow : Color.white;
      cell.effectLab.text = qvConcatText('宴会分数') + signed(score);
      cell.effectLab.color = signColor(score);
      cell.btn.skin = isMouse ? 'btn_red_png' : 'btn_blue_png';
      cell.btnLab.qvKey = isMouse ? '捣乱' : '赴宴';
    },
  });

  constructor() {
    super();
    new RestaurantJoinSelectDialogMediator(this);
  }

  onRenew(): void {
    // The player already has a seat, because only the answer was lost, or the banquet is over.
    if (!this.#proxy.checkCanAttendBanquet()) return void this.close();
    this.onUpdate();
  }
  onUpdate(): void {
    this.goldLab.text = ownAmount('gold');
    this.#gifts.array = this.#proxy.data?.gifts ?? [];
  }

  async #bring({ id, item, score }: BanquetGift): Promise<void> {
    const { data, banquet, selectedSeatID } = this.#proxy;
    if (!banquet || !item) return;
    const isGold = item.id === PropId.gold;
    if (!data?.remainAttendTimes) return toast('赴宴次数不足', this);
    if (lacks(item)) return toast(isGold ? '元宝不足' : '道具不足', this);
    if (isGold) sendNotification(GameCommand.GOLD_USED_RECORD, { str: '酒楼;元宝赴宴', needGold: item.count ?? 0 });
    const seat = { banquetID: banquet.id, seatID: selectedSeatID, giftID: id };
    // The whole dialog is locked, so that the player doesn't leave before the host has thanked him.
    const status = await ask(this, RestaurantCommand.ATTEND_BANQUET_REQ, seat);
    if (!succeeded(status)) return toastFailure('赴宴失败', status, undefined, { [Code.BANQUET_SEAT_TAKEN]: '宴会座位已被占有' });
    sendNotification(SceneCommand.CLOSE_RESTAURANT_JOIN_SELECT_DIALOG);
    if (isLoss(score)) say(qvConcatText('你故意在对方的宴会上放老鼠捣乱，对方宴会分数_any_', score));
    else sendNotification(SceneCommand.SHOW_RESTAURANT_JOIN_RESULT, { score: score ?? 0, prop: rewardsOf(status) });
  }
}
