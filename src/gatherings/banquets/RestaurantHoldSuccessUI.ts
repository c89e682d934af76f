import { BanquetType } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { pause } from '../../kit/index.ts';
import { RestaurantHoldSuccessPageUI } from '../../layouts/gatherings/banquets/RestaurantHoldSuccessPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';

const deafMs = 500;
const announcements: Readonly<Record<number, string>> = {
  [BanquetType.ID.HOME]: 'qv_hold_success_1',
  [BanquetType.ID.OFFICE]: 'qv_hold_success_2',
} satisfies Record<BanquetType.ID, string>;

/** Announces the player's new banquet. */
export class RestaurantHoldSuccessUI extends RestaurantHoldSuccessPageUI implements PageHooks {
  constructor() {
    super();
    this.btn.onTap(() => sendNotification(SceneCommand.CLOSE_RESTAURANT_HOLD_SUCCESS));
  }

  onUpdate(): void {
    const { banquet } = retrieveProxy(RestaurantProxy);
    if (!banquet) return;
    this.infoLab.qvKey = announcements[banquet.type ?? 0] ?? '';
    this.idLab.text = caption('玩家编号', banquet.host?.Num ?? '');
  }

  onShow(): void {
    lockUntil(this.btn, pause(this, deafMs));
  }
}
