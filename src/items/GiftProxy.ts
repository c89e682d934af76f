import { Action, Gift, type GiftData, type Status } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { ShareCommand } from '../net/ShareCommand.ts';
import { GiftCommand } from './GiftCommand.ts';

export const canTake = (gift: Gift | undefined): boolean => !!gift?.canGet && !gift.gotten;

/** Gifts that each player gets once. Those for coming back and for following belong to `ShareProxy`, which is handed the list. */
export class GiftProxy extends RecordProxy<GiftData> {
  get firstRechargeData(): Gift | undefined {
    return this.data?.gifts.find(({ id }) => id === Gift.ID.FIRST_CHARGE);
  }
  get hasFirstRechargeGiftTip(): boolean {
    return canTake(this.firstRechargeData);
  }

  protected override checkData(): void {
    sendNotification(ShareCommand.FOLLOW_DATA_RESP, this.data!);
    sendNotification(GiftCommand.FIRST_RECHARGE_UPDATE);
  }

  giftGet(giftID: Gift.ID): void {
    request({ id: Action.GIFT_GET, giftID });
  }

  /** An answer tells which gift it is about, but a refusal may not: then it is the one that was asked for. */
  handleGiftGetStatus(status: Status): void {
    const id = Number(status.desc) || requestOf(Action.GIFT_GET, status)?.giftID;
    const isFirstRecharge = id === Gift.ID.FIRST_CHARGE;
    sendNotification(isFirstRecharge ? GiftCommand.FIRST_RECHARGE_STATUS : ShareCommand.GET_FOLLOW_AEARD_STATUS, status);
  }
}

export function registerGiftCommand(): void {
  const on = routesTo(GiftProxy);
  on(GiftCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(GiftCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(GiftCommand.GIFT_GET_REQ, (proxy, id) => proxy.giftGet(id));
  on(GiftCommand.HANDLE_GIFT_GET_REQ_STATUS, (proxy, status) => proxy.handleGiftGetStatus(status));
}
