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

/** Each evening has its hunt, and tells of it until midnight. The player's own midnight may be another one. */
const halfDayMs = 12 * 3_600_000;

/** The timed dungeon: which stage is open or comes next, and who is to strike in it. */
export class CopyProxy extends RecordProxy<Dungeon> {
  selectedGuestId = noGuest;
  /** Whether the strongest come first, in the picker and where a hero is chosen for the player. */
  mGuestIsDescending = false;
  rankLists: DungeonRankingLists | undefined;

  /** The run that the last blow belonged to. */
  #mark: { id?: Dungeon.ID | null; userID?: string | null | undefined } = {};
  readonly #countdown = new Countdown(
    'nextRemainTime',
    () => (this.data ? [this.data] : []),
    () => sendNotification(CopyCommand.TIMER_UPDATE),
  );

  override onRemove(): void {
    this.#countdown.stop();
  }

  /** A merge takes nothing away: what a push announces ends what went before. */
  override updateData(pushed: Dungeon): void {
    if (!this.data) return this.initData(pushed);
    const data = merged(this.data, pushed);
    const { currentDungeon: current, nextDungeon: next } = pushed;
    if (current) [this.#mark.id, data.nextDungeon] = [current, null];
    // Yesterday's king may have been shown until now.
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

  /** Whether stage and player are those of the last blow. It says no once: what it has seen counts from then on. */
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
