import type { AutoDisasterRelief, OneKeyVisit, Status, VisitData, VisitResult } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const SearchCommand = {
  DATA_INIT: notice<VisitData>('search_init_data'),
  SEARCH_DATA_RESP: notice<VisitData>('search_data_resp'),
  SEARCH_RESULT_RESP: notice<VisitResult>('search_result_resp'),
  ONE_KEY_VISIT_RESULT_RESP: notice<OneKeyVisit.Result>('one_key_visit_result_resp'),
  SEARCH_VISIT: notice('search_visit'),
  ONE_KEY_VISIT_REQ: notice('one_key_visit_req'),
  /** Raises luck in one of the ways that the server offers. */
  SEARCH_MANUAL_DISASTER_RELIEF: notice<{ readonly visitId: number }>('search_manual_disaster_relief'),
  SEARCH_AUTO_DISASTER_RELIEF: notice<AutoDisasterRelief>('search_auto_disaster_relief'),
  SEARCH_VISIT_STATUS: notice<Status>('search_visit_status'),
  SEARCH_MANUAL_DISASTER_RELIEF_STATUS: notice<Status>('search_manual_disaster_relief_status'),
  SEARCH_AUTO_DISASTER_RELIEF_STATUS: notice<Status>('search_auto_disaster_relief_status'),
  ONE_KEY_VISIT_STATUS: notice<Status>('one_key_visit_status'),

  /** Luck, stamina or the ways to raise luck have changed. */
  UPDATE_SEARCH: notice('search_update_search'),
  /** The result of a visit has arrived in the proxy. */
  VISIT_RESUTL: notice('search_visit_result'),
} as const;
