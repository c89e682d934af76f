import type { GetRankingList, RankData, Status, Worship } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const RankCommand = {
  RANK_DATA_RESP: notice<RankData>('rank_data_resp'),
  GET_RANKING_LIST_REQ: notice<GetRankingList>('get_ranking_list_req'),
  HANDLE_GET_RANKING_LIST_STATUS: notice<Status>('handle_get_ranking_list_status'),
  /** Worships the leader of a ranking. The player gets gold for it, once a day for each ranking. */
  WORSHIP_REQ: notice<Worship>('worship_req'),
  HANDLE_WORSHIP_STATUS: notice<Status>('handle_worship_status'),
} as const;
