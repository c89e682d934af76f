import { ActivityRankingList, type StoreActivity } from '../../../content/proto/messages.ts';
import { sendNotification } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { isAlive, isRunning, winsReward } from '../records.ts';

const { USER, UNION } = ActivityRankingList.Type;
type Type = ActivityRankingList.Type;

export const isTaken = (event: StoreActivity, type: Type): boolean =>
  !!(type === USER ? event.userRankRewardGotten : event.unionRankRewardGotten);

/** Both rankings of the store event that a page shows; the model keeps only the one that came last. */
export class Standings {
  readonly #lists = new Map<Type | null, ActivityRankingList>();
  /** The event, which of its runs, and whether that was still going on. */
  #of: { readonly id: number | null; readonly start: number | null | undefined; readonly runs: boolean } | undefined;

  /** What is known of the same event stands until the new lists have come. */
  ask(event: StoreActivity | undefined): void {
    if (!event || !isAlive(event)) return;
    const { id, type: activityType, info } = event;
    if (id !== this.#of?.id || info?.startTime !== this.#of.start) this.#lists.clear();
    this.#of = { id, start: info?.startTime, runs: isRunning(event) };
    for (const type of [USER, UNION])
      sendNotification(ActivityCommand.GET_ACTIVITY_RANKING_LIST, { activityID: id, activityType, type });
  }

  /** Rewards go by the final ranks, not by those that the page was opened with. */
  follow(event: StoreActivity | undefined): void {
    if (event && this.#of?.runs !== isRunning(event)) this.ask(event);
  }

  take(list: ActivityRankingList): void {
    if (list.activityID === this.#of?.id) this.#lists.set(list.type, list);
  }

  get(type: Type): ActivityRankingList | undefined {
    return this.#lists.get(type);
  }

  isDue(event: StoreActivity, type: Type): boolean {
    const bands = type === USER ? event.userRankRewards : event.unionRankRewards;
    return isAlive(event) && !isRunning(event) && !isTaken(event, type) && winsReward(this.get(type), bands);
  }
}
