import { Gift, type GiftData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { ShareCommand } from '../net/ShareCommand.ts';
import { GiftCommand } from './GiftCommand.ts';

/** Gifts that each player gets once. Those for coming back and for following belong to `ShareProxy`, which is handed the list. */
export class GiftProxy extends RecordProxy<GiftData> {
  get firstRechargeData(): Gift | undefined {
    return this.data?.gifts.find(({ id }) => id === Gift.ID.FIRST_CHARGE);
  }
  get hasFirstRechargeGiftTip(): boolean {
    const gift = this.firstRechargeData;
    return !!gift?.canGet && !gift.gotten;
  }

  protected override changed(): void {
    sendNotification(ShareCommand.FOLLOW_DATA_RESP, this.data!);
  }
}

export function registerGiftCommand(): void {
  const on = routesTo(GiftProxy);
  on(GiftCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(GiftCommand.DATA_RESP, (proxy, data) => proxy.dataResp(data));
}
