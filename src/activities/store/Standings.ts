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

/** Both rankings of a store event, players' and alliances', for one page. The proxy keeps only the one that came last. */
export class Standings {
  readonly #page: Box;
  /** `ask` locks the node that asks. This empty one asks for the rankings, so that the page's buttons stay free. */
  readonly #asker: Box;
  readonly #lists = new Map<Type | null, ActivityRankingList>();
  /** What the rankings belong to: the event, the start of its run, and whether it was still running when they were asked for. */
  #of: { readonly id: number | null; readonly start: number | null | undefined; readonly runs: boolean } | undefined;

  constructor(page: Box) {
    this.#page = page;
    this.#asker = page.add(Box);
  }

  /** Asks for both rankings. Those of the same run stay until the new ones come. */
  ask(event: StoreActivity | undefined): void {
    if (!event || !isAlive(event)) return;
    const { id, info } = event;
    if (id !== this.#of?.id || info?.startTime !== this.#of.start) this.#lists.clear();
    this.#of = { id, start: info?.startTime, runs: isRunning(event) };
    void this.#askBoth(event);
  }

  async #askBoth({ id: activityID, type: activityType }: StoreActivity): Promise<void> {
    // A server may refuse the alliances' ranking to a player without an alliance. He hears of that when the page opens, but not
    // again each time it is renewed.
    const isNews = isRenewing();
    const lists = [USER, UNION].map((type) =>
      ask(this.#asker, ActivityCommand.GET_ACTIVITY_RANKING_LIST, { activityID, activityType, type }),
    );
    const refusal = (await Promise.all(lists)).find((status) => !succeeded(status));
    if (refusal && !isNews) toastFailure('获取活动排行榜信息失败', refusal, this.#page);
  }

  /** Asks again when the event has ended, because rewards depend on the final ranks. */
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
