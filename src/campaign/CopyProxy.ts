import { Action, Dungeon, type DungeonRankingLists } from '../../content/proto/messages.ts';
import { readRecords } from '../app/answers.ts';
import { Countdown } from '../app/Countdown.ts';
import { merged } from '../app/merge.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { keep, readKept } from '../app/storage.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { CopyCommand, noGuest } from './CopyCommand.ts';

const { NONE, MONGOLIAN_ARMY, WARLORD } = Dungeon.ID;
const shownKey = 'copy_show_result';

/**
 * For so long after a reward was shown it isn't shown again. The record holds it from the evening until the server's midnight. Comparing
 * dates would be wrong for a player in another time zone.
 */
const halfDayMs = 12 * 3_600_000;

/** Holds the record of the timed dungeon, with the stage that is open or comes next, and remembers the hero who strikes next. */
export class CopyProxy extends RecordProxy<Dungeon> {
  selectedGuestId = noGuest;
  /** Whether the strongest heroes come first, both in the list and when the page chooses a hero by itself. */
  mGuestIsDescending = false;
  rankLists: DungeonRankingLists | undefined;

  /** The stage and the player that `checkIsSameCopy` compares with. */
  #mark: { id?: Dungeon.ID | null; userID?: string | null | undefined } = {};
  readonly #countdown = new Countdown(
    'nextRemainTime',
    () => (this.data ? [this.data] : []),
    () => sendNotification(CopyCommand.TIMER_UPDATE),
  );

  override onRemove(): void {
    this.#countdown.stop();
  }

  /** Merges a push. A merge removes nothing, so when a stage begins or is announced, this removes what has ended. */
  override updateData(pushed: Dungeon): void {
    if (!this.data) return this.initData(pushed);
    const data = merged(this.data, pushed);
    const { currentDungeon: current, nextDungeon: next } = pushed;
    if (current) [this.#mark.id, data.nextDungeon] = [current, null];
    // Each day begins with the army. Until then the record may still hold the king of the day before.
    if (current === MONGOLIAN_ARMY) data.warlord = null;
    if (next === WARLORD) data.mongolianArmy = null;
    if (next === NONE) data.warlord = null;
    if (typeof next === 'number') data.currentDungeon = this.#mark.id = null;
    this.checkData();
  }

  protected override checkData(): void {
    if (this.data?.nextDungeon && this.data.nextRemainTime) this.#countdown.start();
    else this.#countdown.stop();
    sendNotification(CopyCommand.DATA_UPDATE);
  }

  selectGuest(id: number): void {
    this.selectedGuestId = id;
    if (id !== noGuest) sendNotification(CopyCommand.UPDATE_GUEST_ITEM);
  }

  startFightReq(): void {
    const copyID = this.data?.currentDungeon ?? NONE;
    request({ id: Action.DUNGEON_FIGHT, copyID, heroID: this.selectedGuestId });
  }

  dungeonRankResp(lists: DungeonRankingLists): void {
    this.rankLists = lists;
    sendNotification(CopyCommand.RANK_DATA_UPDATE);
  }

  /** Whether this device has shown the reward of the last hunt. */
  checkHaveShowResult(): boolean {
    const [shown] = readRecords<{ time?: number }>(readKept(shownKey), "the dungeon's reward shown last");
    return Math.abs(Date.now() - (shown?.time ?? 0)) < halfDayMs;
  }
  setHaveShowResult(): void {
    keep(shownKey, JSON.stringify({ time: Date.now() }));
  }

  /** Whether stage and player are still those of the last call. A change is reported only once, because the new values are remembered. */
  checkIsSameCopy(): boolean {
    const before = this.#mark;
    const [id, userID] = [this.data?.currentDungeon ?? null, retrieveProxy(HomeProxy).data?.user?.id];
    this.#mark = { id, userID };
    return !before.userID || (before.id === id && before.userID === userID);
  }
}

export function registerCopyCommand(): void {
  const on = routesTo(CopyProxy);
  on(CopyCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(CopyCommand.COPY_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(CopyCommand.COPY_RANK_DATA_RESP, (proxy, lists) => proxy.dungeonRankResp(lists));
  on(CopyCommand.COPY_DATA_UPDATE_REQ, () => request({ id: Action.GET_DUNGEON }));
  on(CopyCommand.COPY_START_REQ, (proxy) => proxy.startFightReq());
  on(CopyCommand.COPY_GET_RANK_REQ, () => request({ id: Action.GET_DUNGEON_RANK }));
  on(CopyCommand.COPY_BUY_GOOD_REQ, (_, itemID) => request({ id: Action.BUY_DUNGEON_CREDIT_GOOD, itemID }));
  on(CopyCommand.SELECT_GUEST, (proxy, id) => proxy.selectGuest(id));
  on(CopyCommand.UPDATE_GUEST_ORDER, (proxy, isDescending) => (proxy.mGuestIsDescending = isDescending));
  on(CopyCommand.STORAGE_HAVE_SHOW_RESULT, (proxy) => proxy.setHaveShowResult());
}
