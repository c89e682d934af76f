import type { BanquetGuestRecord } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { qvPieces } from '../../app/text.ts';
import { RestaurantHoldMsgDialogUI } from '../../layouts/gatherings/banquets/RestaurantHoldMsgDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { isLoss, showScore, signColor } from './words.ts';

/** Tells the host who has come since he last looked. */
export class RestaurantHoldMsgDialog extends RestaurantHoldMsgDialogUI implements PageHooks {
  readonly #guests = this.list.of<BanquetGuestRecord>({
    render: (cell, { guestName, score }) => {
      cell.nameLab.text = guestName ?? '';
      showScore(cell.scoreLab, score, cell.nameLab);
    },
  });

  onUpdate(): void {
    const proxy = retrieveProxy(RestaurantProxy);
    const guests = proxy.holdMsgList.flatMap((id) => proxy.getBanquetGuestInfoById(id) ?? []);
    const sum = guests.reduce((all, { score }) => all + (score ?? 0), 0);
    const mice = guests.filter(({ score }) => isLoss(score)).length;
    this.html.pieces = qvPieces('qv_宴会离线消息', { data_1: guests.length, data_2: mice, data_3: sum, data_4: signColor(sum) });
    this.#guests.array = guests;
    this.#guests.scrollTo(0);
  }
}
