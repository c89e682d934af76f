import { type BanquetGuestRecord, type BanquetSeat, BanquetType } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { timer } from '../../kit/index.ts';
import { RestaurantDetailPageUI as Layout } from '../../layouts/gatherings/banquets/RestaurantDetailPageLayout.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { RestaurantDetailListItem } from './RestaurantDetailListItem.ts';
import { RestaurantDetailPageUIMediator } from './RestaurantDetailPageUIMediator.ts';
import { showScore, signColor, signed } from './words.ts';

const [rowHeight, rowStep, danceStep] = [435, 335, 676];

const titles: Readonly<Record<number, string>> = {
  [BanquetType.ID.HOME]: 'text_restaurant_detail_title_1_png',
  [BanquetType.ID.OFFICE]: 'text_restaurant_detail_title_2_png',
} satisfies Record<BanquetType.ID, string>;
/** What the list of events says about a guest, by the item that he has brought. */
const deeds: Readonly<Record<number, string>> = {
  [PropId.gold]: '前来赴宴，献上_any_元宝礼金，宴会分数_any_',
  [PropId.yhhl]: '前来赴宴，献上_any_，宴会分数_any_',
  [PropId.ls]: '故意在宴会中放_any_捣乱，宴会分数',
};

function deedOf({ gift, score }: BanquetGuestRecord): string {
  const id = gift?.id ?? 0;
  const what = id === PropId.gold ? (gift?.count ?? 0) : PropItem.getPropName(id);
  return qvConcatText(deeds[id] ?? '', { data_1: what, data_2: signed(score) });
}

/** One banquet: its tables, its guests, and the seats that are still free. */
export class RestaurantDetailPageUI extends Layout<RestaurantDetailListItem> implements PageHooks {
  readonly #proxy = retrieveProxy(RestaurantProxy);
  readonly #seats = this.list.of<BanquetSeat>({
    build: (cell, seat) => cell.btn.onTap(() => this.#choose(seat())),
    render: (cell, seat, index) => cell.show(seat, index % 2 === 0, this.#proxy.checkCanAttendBanquet()),
  });
  readonly #log = this.tipsList.of<BanquetGuestRecord>({
    render: (cell, record, index) => {
      cell.userLabel.text = `${index + 1}. ${record.guestName ?? ''}`;
      cell.descLabel.text = deedOf(record);
      cell.userLabel.color = cell.descLabel.color = signColor(record.score);
    },
  });

  constructor() {
    super();
    this.list.cell = RestaurantDetailListItem;
    new RestaurantDetailPageUIMediator(this);
    this.panel.onResize(() => this.#layFloor());
  }

  onUpdate(): void {
    const { banquet } = this.#proxy;
    if (!banquet) return;
    const { type, host, guestNum, seatsNum, score, seats, guestRecords } = banquet;
    this.titleImg.skin = titles[type ?? 0] ?? '';
    this.nameLab.text = host?.Name ?? '';
    this.numLab.text = host?.Num ?? '';
    this.seatLab.text = `${guestNum ?? 0}/${seatsNum ?? 0}`;
    showScore(this.scoreLab, score);
    this.#showTime();
    // The server may end the host's banquet a little later. Until then the page asks once a second.
    if (this.#isTimeUp && this.#proxy.checkMyBanquet()) timer.once(this, this.lookAgain, 1000);
    this.emptyLab.visible = !guestRecords.length;
    this.#log.tell(guestRecords);
    this.list.height = rowHeight + rowStep * (Math.ceil(seats.length / 2) - 1);
    this.#seats.array = seats;
    const troupes = Math.floor(seats.length / 4);
    this.danceList.height = Math.max(0, troupes * danceStep - this.danceList.spaceY);
    this.danceList.array = Array.from({ length: troupes });
    this.#layFloor();
  }

  get #isTimeUp(): boolean {
    return (this.#proxy.banquet?.remainTime ?? 0) <= 0;
  }
  #showTime(): void {
    this.timeLab.text = convertTime(this.#proxy.banquet?.remainTime ?? 0);
  }

  updateTimer(): void {
    const { banquet } = this.#proxy;
    if (!banquet) return;
    this.#showTime();
    if (!this.#isTimeUp) return;
    // The host's page asks for his result. Other people's banquets are drawn again, without free seats on offer.
    if (this.#proxy.checkMyBanquet()) this.lookAgain();
    else this.#seats.array = banquet.seats;
  }

  /** Asks for the banquet again. After a new login it isn't in the record, and the answer to a gift may have been lost. */
  lookAgain(): void {
    const { banquet } = this.#proxy;
    if (!this.parent || !banquet || banquet.isOver) return;
    sendNotification(RestaurantCommand.GET_BANQUET_INFO_REQ, { banquetID: banquet.id });
  }

  onDismiss(): void {
    this.#proxy.turnBack();
    this.#proxy.forgetBanquet();
    this.#seats.array = [];
    this.panel.scroll = 0;
  }

  #layFloor(): void {
    this.hallHeight = Math.max(this.list.y + this.list.height, this.panel.height);
  }

  #choose({ id }: BanquetSeat): void {
    this.#proxy.selectedSeatID = id;
    sendNotification(SceneCommand.SHOW_RESTAURANT_JOIN_SELECT_DIALOG);
  }
}
