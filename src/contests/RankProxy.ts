import {
  Action,
  type GetRankingList,
  type RankData,
  type Status,
  type UserRankingList,
  type Worship,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { RankCommand } from './RankCommand.ts';

/** Holds the server's rankings by power, campaign and intimacy. They come when a page asks for them. */
export class RankProxy extends RecordProxy<RankData> {
  #worshiped: string | null | undefined;

  get listData(): readonly UserRankingList[] {
    return this.data?.localLists ?? [];
  }

  /** The list that the player has worshipped last. */
  get worshiped(): UserRankingList | undefined {
    return this.listData.find(({ id }) => id === this.#worshiped);
  }

  getRankingList(which: GetRankingList): void {
    request({ id: Action.GET_RANKING_LIST, ...which });
  }

  worship(which: Worship): void {
    this.#worshiped = which.rankID;
    request({ id: Action.WORSHIP, ...which });
  }

  handleWorshipStatus(status: Status): void {
    if (!succeeded(status)) return console.warn(`The worship was refused: code ${status.code}, ${status.desc}`);
    if (this.worshiped) this.worshiped.hasWorshiped = true;
  }
}

export function registerRankCommand(): void {
  const on = routesTo(RankProxy);
  on(RankCommand.RANK_DATA_RESP, (proxy, lists) => proxy.updateData(lists));
  on(RankCommand.GET_RANKING_LIST_REQ, (proxy, which) => proxy.getRankingList(which));
  on(RankCommand.WORSHIP_REQ, (proxy, which) => proxy.worship(which));
  on(RankCommand.HANDLE_WORSHIP_STATUS, (proxy, status) => proxy.handleWorshipStatus(status));
}
