import type { RankData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const RankCommand = {
  RANK_DATA_RESP: notice<RankData>('rank_data_resp'),
  HANDLE_GET_RANKING_LIST_STATUS: notice<Status>('handle_get_ranking_list_status'),
  HANDLE_WORSHIP_STATUS: notice<Status>('handle_worship_status'),
} as const;
