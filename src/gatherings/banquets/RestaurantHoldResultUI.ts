import { type BanquetGuestRecord, BanquetType } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { RestaurantHoldResultPageUI } from '../../layouts/gatherings/banquets/RestaurantHoldResultPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { showScore } from './words.ts';

const titles: Readonly<Record<number, string>> = {
  [BanquetType.ID.HOME]: '恭喜大人成功举办【家宴】',
  [BanquetType.ID.OFFICE]: '恭喜大人成功举办【官宴】',
} satisfies Record<BanquetType.ID, string>;

/** Shows the score and the guests of the player's banquet when it is over. */
export class RestaurantHoldResultUI extends RestaurantHoldResultPageUI implements PageHooks {
  readonly #guests = this.list.of<BanquetGuestRecord>({
    render: (cell, { guestName, score }, index) => {
      cell.rankLab.text = index + 1;
      cell.nameLab.text = guestName ?? '';
      showScore(cell.scoreLab, score, cell.nameLab);
    },
  });

  constructor() {
    super();
    this.btn.onTap(() => {
      sendNotification(SceneCommand.CLOSE_RESTAURANT_HOLD_RESULT);
      sendNotification(SceneCommand.CLOSE_RESTAURANT_DETAIL_PAGE);
    });
  }

  onUpdate(): void {
    const { banquet } = retrieveProxy(RestaurantProxy);
    if (!banquet) return;
    const { type, score, credit, guestRecords } = banquet;
    this.tipLab.qvKey = titles[type ?? 0] ?? '';
    this.topLab.text = qvConcatText('共有_any_名玩家进行赴宴', guestRecords.length);
    showScore(this.leftLab, score);
    showScore(this.rightLab, credit);
    this.#guests.array = guestRecords;
    this.#guests.scrollTo(0);
  }
}
