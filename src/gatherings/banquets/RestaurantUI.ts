import { type Banquet, BanquetType, type Status } from '../../../content/proto/messages.ts';
import { say, succeeded, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import type { ItemUseOutcome } from '../../items/ItemUseOutcome.ts';
import { RestaurantPageUI } from '../../layouts/gatherings/banquets/RestaurantPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askBusy } from '../../net/ask.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownCount } from '../../ui/common/own.ts';
import { dress } from '../figure.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { RestaurantUIMediator } from './RestaurantUIMediator.ts';
import { travelTo } from './travel.ts';
import { typeName } from './words.ts';

/** Behind the guests, and their table. The keys are written out, so that the content check finds a picture that is missing. */
const pictures: Readonly<Record<number, readonly [backdrop: string, table: string]>> = {
  [BanquetType.ID.HOME]: ['icon_restaurant_home_png', 'icon_restaurant_home_table_png'],
  [BanquetType.ID.OFFICE]: ['icon_restaurant_office_png', 'icon_restaurant_office_table_png'],
} satisfies Record<BanquetType.ID, readonly [string, string]>;

const rowHeight = 440;
/** Free room below the last tables, so that their names can be scrolled out from behind the banner. */
const foot = 150;
/** The same room when nobody gives a banquet, because then a note from the steward stands above the banner. */
const footWithNote = 630;
const everydayHeight = 360;
/** The height of the hall's background picture. */
const houseHeight = 2800;
/** The width for a host's name on the plate of his table. */
const plateRoom = 216;
/** The scales of the first two rows, which look smaller because they are at the back of the hall. */
const distances = [0.9, 0.95];

/** The banquet house. */
export class RestaurantUI extends RestaurantPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(RestaurantProxy);
  readonly #tables = this.list.of<Banquet>({
    build: (cell, banquet) => cell.btn.onTap(() => travelTo(banquet().id, banquet().host?.Name)),
    render: (cell, { type, host, hostedByAlly }, index) => {
      const isOffice = type === BanquetType.ID.OFFICE;
      cell.btn.scale = distances[Math.floor(index / 2)] ?? 1;
      const [backdrop, table] = pictures[type ?? 0] ?? [];
      cell.backImg.skin = backdrop ?? '';
      cell.backImg.scaleX = index % 2 ? 1 : -1;
      cell.companyImg.skin = `icon_restaurant_company_${index % 6}_png`;
      cell.tableImg.skin = table ?? '';
      dress(cell.figure, host);
      fitText(cell.nameLab, host?.Name ?? '', plateRoom);
      cell.btn.ariaLabel = `${cell.nameLab.text}的${typeName(type)}`;
      cell.nameLab.color = hostedByAlly ? Color.blue : isOffice ? Color.yellow : Color.white;
    },
  });

  constructor() {
    super();
    new RestaurantUIMediator(this);
    this.holdBtn.onTap(() => this.#hold());
    this.rankBtn.onTap(() => void this.#showRank());
    this.exchangeBtn.onTap(() => sendNotification(SceneCommand.SHOW_RESTAURANT_EXCHANGE_DIALOG));
    this.msgBtn.onTap(() => sendNotification(SceneCommand.SHOW_RESTAURANT_MSG_DIALOG));
    this.searchBtn.onTap(() => sendNotification(SceneCommand.SHOW_RESTAURANT_CODE_JOIN_DIALOG));
    this.addBtn.onTap(() => this.#addVisit());
    this.panel.onResize(() => this.#layFloor());
  }

  onUpdate(): void {
    if (!this.#proxy.data) return;
    const { banquets, remainAttendTimes, attendTimesLimit, myBanquetID } = this.#proxy.data;
    this.emptyNote.visible = !banquets.length;
    // The waiter would walk behind the note.
    this.waiter.visible = !this.emptyNote.visible;
    this.list.height = rowHeight * Math.ceil(banquets.length / 2);
    this.#layFloor();
    this.#tables.follow(banquets.toSorted((a, b) => Number(b.hostedByAlly) - Number(a.hostedByAlly)));
    this.timesLab.text = `${remainAttendTimes ?? 0}/${attendTimesLimit ?? 0}`;
    this.addBtn.visible = (remainAttendTimes ?? 0) < (attendTimesLimit ?? 0);
    this.holdLab.qvKey = myBanquetID ? '点击进入我的宴会' : '点击举办宴会';
  }
  onRenew(): void {
    this.onUpdate();
  }
  onDismiss(): void {
    this.panel.scroll = 0;
    this.#proxy.turnBack();
  }

  #layFloor(): void {
    this.hall.height = Math.max(this.list.y + this.list.height + foot, this.panel.height);
    this.bgImg.height = Math.max(this.hall.height, houseHeight);
    const taken = this.#proxy.data?.banquets.length ?? 0;
    // The everyday guests fill the places without a banquet, but not where the banner or the note would cover a part of them.
    const end = this.hall.height - (taken ? foot : footWithNote) - everydayHeight;
    this.everyday.forEach((img, i) => (img.visible = i >= taken && img.y <= end));
  }

  #hold(): void {
    const banquetID = this.#proxy.data?.myBanquetID;
    if (!banquetID) return sendNotification(SceneCommand.SHOW_RESTAURANT_HOLD_DIALOG);
    void ask(this.holdBtn, RestaurantCommand.GET_BANQUET_INFO_REQ, { banquetID });
  }

  #addVisit(): void {
    if (!ownCount(PropId.yhqj)) return toastShortage(PropId.yhqj, this);
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.yhqj, desc: qvConcatText('增加次数') });
  }

  /** Says why a banquet couldn't be entered, whichever button was tapped. After a success `RestaurantProxy` opens its page. */
  getBanquetInfoStatus(status: Status): void {
    if (succeeded(status) || !this.parent) return;
    toastFailure('进入宴会失败', status);
  }

  async #showRank(): Promise<void> {
    const status = await askBusy(this.rankBtn, RestaurantCommand.GET_BANQUET_RANK_REQ);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_RESTAURANT_RANK_DIALOG);
    else toastFailure('获取数据失败', status, this);
  }

  recoverStatus(outcome: ItemUseOutcome): void {
    say(typeof outcome === 'string' ? outcome : outcome.message);
  }
}
