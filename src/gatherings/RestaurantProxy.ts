import {
  Action,
  type Banquet,
  type BanquetData,
  type BanquetGuestRecord,
  type GetBanquetInfo,
  type HostBanquet,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { Countdown } from '../app/Countdown.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { timer } from '../kit/index.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { insist } from '../net/ask.ts';
import { request } from '../net/requests.ts';
import { clearShelves } from './banquets/clearShelves.ts';
import { RestaurantCommand } from './RestaurantCommand.ts';

/** The page that shows the way to somebody else's banquet stays at least so long, so that it can be read. */
const travelMs = 300;

/** The first guest may have the number 0, which a server may leave out. */
const numberOf = ({ id }: BanquetGuestRecord): number => id ?? 0;

const ownNumber = () => retrieveProxy(HomeProxy).data?.user?.num;

/** Holds the record of the banquet house, and the banquet that the player is looking at. */
export class RestaurantProxy extends RecordProxy<BanquetData> {
  /** The banquet whose page is open or about to open, or that a search has found. */
  banquet: Banquet | undefined;
  /** Guests of the player's own banquet whom he hasn't been told of, as the ids of their records. */
  holdMsgList: readonly number[] = [];
  /** The player's own banquet as he has last seen it. */
  #seenOwn: Banquet | null | undefined;
  get currentGuestRecords(): readonly BanquetGuestRecord[] | undefined {
    return this.#seenOwn?.guestRecords;
  }
  selectedSeatID: number | null = null;
  /** The id of the banquet to which the player is going, or 'new' for one that he wants to hold. Its page opens when it comes. */
  #goal: number | 'new' | null | undefined;

  readonly #storeClock = new Countdown(
    'refreshRemainTime',
    () => (this.data?.store ? [this.data.store] : []),
    () => sendNotification(RestaurantCommand.STORE_TIMER_UPDATE),
  );
  readonly #banquetClock = new Countdown(
    'remainTime',
    () => (this.banquet && !this.banquet.isOver ? [this.banquet] : []),
    () => sendNotification(RestaurantCommand.BANQUET_TIMER_UPDATE),
  );

  override updateData(pushed: BanquetData): void {
    if (this.data) clearShelves(this.data, pushed);
    super.updateData(pushed);
  }

  protected override checkData(): void {
    const data = this.data!;
    data.banquets = data.banquets.filter(({ clear }) => !clear);
    if (data.store?.refreshRemainTime) this.#storeClock.start();
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT);
    sendNotification(RestaurantCommand.UPDATE_HOLD_RESTAURANT);
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT_MSG_DIALOG);
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT_EXCHANGE_DIALOG);
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT_JOIN_SELECT_DIALOG);
  }

  override onRemove(): void {
    this.#storeClock.stop();
    this.forgetBanquet();
    timer.stop(this);
  }

  hold(kind: HostBanquet): void {
    this.#goal = 'new';
    request({ id: Action.HOST_BANQUET, ...kind });
  }
  goTo({ banquetID }: GetBanquetInfo): void {
    this.#goal = banquetID;
    void insist({ id: Action.GET_BANQUET_INFO, banquetID })?.then((outcome) => {
      const isInvited = typeof outcome === 'object' && succeeded(outcome);
      if (!isInvited && this.#goal === banquetID) this.turnBack();
    });
  }
  /** The player has gone elsewhere, or isn't let in: the banquet's page doesn't open when its data comes. */
  turnBack(): void {
    if (this.#goal === undefined) return;
    this.#goal = undefined;
    sendNotification(SceneCommand.CLOSE_RESTAURANT_CROSS_PAGE);
  }

  /** The server has sent a banquet. It goes on sending the one that the player has visited last, even after he has left it. */
  banquetResp(banquet: Banquet | null): void {
    if (banquet && banquet.id === this.#goal) return this.#enter(banquet);
    if (banquet?.id !== this.banquet?.id) return;
    this.#take(banquet);
    const isOwn = this.checkMyBanquet();
    if (isOwn) this.#seenOwn = banquet;
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT_DETAIL);
    // A server may report the end by itself, before the host's page has asked.
    if (isOwn && banquet?.isOver) sendNotification(SceneCommand.SHOW_RESTAURANT_HOLD_RESULT);
  }

  #enter(banquet: Banquet | null): void {
    this.#goal = undefined;
    this.#take(banquet);
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT_DETAIL);
    sendNotification(SceneCommand.CLOSE_RESTAURANT_HOLD_DIALOG);
    if (this.checkMyBanquet()) this.#arrive();
    else timer.once(this, this.#arrive, travelMs);
  }

  hostBanquetResultResp(banquet: Banquet | null): void {
    // Noted even if the player has gone elsewhere: he knows this banquet without guests, so all who come are new to him.
    this.#seenOwn = banquet;
    if (this.#goal !== 'new') return;
    this.#enter(banquet);
    if (banquet) sendNotification(SceneCommand.SHOW_RESTAURANT_HOLD_SUCCESS);
  }

  searchBanquetResultResp(banquet: Banquet | null): void {
    this.#take(banquet);
    sendNotification(RestaurantCommand.UPDATE_RESTAURANT_SEARCH_DIALOG);
  }

  #take(banquet: Banquet | null): void {
    this.banquet = banquet ?? undefined;
    this.#banquetClock.start();
  }

  forgetBanquet(): void {
    this.banquet = undefined;
    this.#banquetClock.stop();
  }

  #arrive(): void {
    sendNotification(SceneCommand.CLOSE_RESTAURANT_CROSS_PAGE);
    const { banquet } = this;
    // The player has left the banquet again.
    if (!banquet) return;
    sendNotification(SceneCommand.SHOW_RESTAURANT_DETAIL_PAGE);
    this.holdMsgList = [];
    if (!this.checkMyBanquet()) return;
    if (banquet.isOver) return sendNotification(SceneCommand.SHOW_RESTAURANT_HOLD_RESULT);
    this.holdMsgList = this.#newGuestsOf(banquet);
    this.#seenOwn = banquet;
    if (this.holdMsgList.length) sendNotification(SceneCommand.SHOW_RESTAURANT_HOLD_MSG_DIALOG);
  }

  /**
   * The guests whom the host hasn't seen yet. The server's list of new guests may also name some whom he has watched coming. Only
   * guests of the same banquet are compared, because each banquet numbers its guests from the beginning.
   */
  #newGuestsOf({ id: banquetID, guestRecords, offlineGuestRecords }: Banquet): readonly number[] {
    const known = this.#seenOwn?.id === banquetID ? this.currentGuestRecords : undefined;
    const come = offlineGuestRecords.length || !known ? offlineGuestRecords : guestRecords.map(numberOf);
    return come.filter((id) => !known?.some((record) => numberOf(record) === id));
  }

  getBanquetGuestInfoById(id: number): BanquetGuestRecord | undefined {
    return this.banquet?.guestRecords.find((record) => numberOf(record) === id);
  }

  checkMyBanquet(): boolean {
    const { banquet } = this;
    return !!banquet && (banquet.id === this.data?.myBanquetID || banquet.host?.Num === ownNumber());
  }

  /** Whether to offer a seat: not to the host or a guest, and not when the banquet is over. The server checks the rest. */
  checkCanAttendBanquet(): boolean {
    const { seats = [], remainTime } = this.banquet ?? {};
    return (remainTime ?? 0) > 0 && !this.checkMyBanquet() && !seats.some(({ guestID }) => guestID === ownNumber());
  }
}

export function registerRestaurantCommand(): void {
  const on = routesTo(RestaurantProxy);
  on(RestaurantCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(RestaurantCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(RestaurantCommand.BANQUET_RESP, (proxy, banquet) => proxy.banquetResp(banquet));
  on(RestaurantCommand.HOST_BANQUET_RESULT_RESP, (proxy, { banquet }) => proxy.hostBanquetResultResp(banquet));
  on(RestaurantCommand.SEARCH_BANQUET_RESULT_RESP, (proxy, { banquet }) => proxy.searchBanquetResultResp(banquet));
  on(RestaurantCommand.HOST_BANQUET_REQ, (proxy, kind) => proxy.hold(kind));
  on(RestaurantCommand.GET_BANQUET_INFO_REQ, (proxy, which) => proxy.goTo(which));
  on(RestaurantCommand.ATTEND_BANQUET_REQ, (_, seat) => request({ id: Action.ATTEND_BANQUET, ...seat }));
  on(RestaurantCommand.GET_BANQUET_RANK_REQ, () => request({ id: Action.GET_BANQUET_RANK }));
  on(RestaurantCommand.BUY_BANQUET_CREDIT_GOOD_REQ, (_, good) => request({ id: Action.BUY_BANQUET_CREDIT_GOOD, ...good }));
  on(RestaurantCommand.REFRESH_BANQUET_CREDIT_STORE_REQ, () => request({ id: Action.REFRESH_BANQUET_CREDIT_STORE }));
  on(RestaurantCommand.SEARCH_BANQUET_REQ, (_, host) => request({ id: Action.SEARCH_BANQUET, ...host }));
}
