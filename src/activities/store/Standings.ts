import { ActivityRankingList, type StoreActivity } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { isRenewing } from '../../app/waiting.ts';
import { Box } from '../../kit/index.ts';
import { ask } from '../../net/ask.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { isAlive, isRunning, winsReward } from '../records.ts';

const { USER, UNION } = ActivityRankingList.Type;
type Type = ActivityRankingList.Type;

export const isTaken = (event: StoreActivity, type: Type): boolean =>
  !!(type === USER ? event.userRankRewardGotten : event.unionRankRewardGotten);

/** Both rankings of the store event that a page shows; the model keeps only the one that came last. */
export class Standings {
  readonly #page: Box;
  /** Whoever asks takes no taps meanwhile: none of the page's own parts. */
  readonly #asker: Box;
  readonly #lists = new Map<Type | null, ActivityRankingList>();
  /** The event, which of its runs, and whether that was still going on. */
  #of: { readonly id: number | null; readonly start: number | null | undefined; readonly runs: boolean } | undefined;

  constructor(page: Box) {
    this.#page = page;
    this.#asker = page.add(Box);
  }

  /** What is known of the same event stands until the new lists have come. */
  ask(event: StoreActivity | undefined): void {
    if (!event || !isAlive(event)) return;
    const { id, info } = event;
    if (id !== this.#of?.id || info?.startTime !== this.#of.start) this.#lists.clear();
    this.#of = { id, start: info?.startTime, runs: isRunning(event) };
    void this.#askBoth(event);
  }

  async #askBoth({ id: activityID, type: activityType }: StoreActivity): Promise<void> {
    // A server may refuse the alliances' to whoever has none: every piece of news would tell him again.
    const isNews = isRenewing();
    const lists = [USER, UNION].map((type) =>
      ask(this.#asker, ActivityCommand.GET_ACTIVITY_RANKING_LIST, { activityID, activityType, type }),
    );
    const refusal = (await Promise.all(lists)).find((status) => !succeeded(status));
    if (refusal && !isNews) toastFailure('获取活动排行榜信息失败', refusal, this.#page);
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
