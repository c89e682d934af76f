import type { Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

// Each of these notices repeats an answer under the name of the dialog that it is for. The dialogs themselves don't listen to
// them: they await the answer to their request.

export const AllianceCreateDialogMediator = {
  CREATE_UNION_STATUS: notice<Status>('allianceCreateDialogMediator_create_union_status'),
} as const;
export const AllianceRankDialogMediator = {
  APPLY_FOR_UNION_STATUS: notice<Status>('allianceRankDialogMediator_apply_for_union_status'),
} as const;
export const AllianceSearchDialogMediator = {
  SEARCH_UNION_STATUS: notice<Status>('allianceSearchDialogMediator_search_union_status'),
  APPLY_FOR_UNION_STATUS: notice<Status>('allianceSearchDialogMediator_apply_for_union_status'),
} as const;
export const AllianceBuildDialogMediator = {
  UNION_CONSTRUCT_UNION_STATUS: notice<Status>('allianceBuildDialogMediator_union_construct_union_status'),
} as const;
export const AllianceExchangeDialogMediator = {
  BUY_UNION_STORE_GOOD_STATUS: notice<Status>('allianceExchangeDialogMediator_buy_union_store_good_status'),
} as const;
export const AllianceManageAccessionDialogMediator = {
  SET_UNION_INFO_STATUS: notice<Status>('allianceManageAccessionDialogMediator_set_union_info_status'),
  HANDLE_UNION_APPLICANT_STATUS: notice<Status>('allianceManageAccessionDialogMediator_handle_union_applicant_status'),
} as const;
export const AllianceManageAttornDialogMediator = {
  UNION_TRANSFER_UNION_STATUS: notice<Status>('AllianceManageAttornDialogMediator_transfer_union_status'),
} as const;
export const AllianceManageDialogMediator = {
  UNION_GET_UNION_TRANSFER_LSIT_STATUS: notice<Status>('AllianceManageDialogMediator_get_union_transfer_list_status'),
} as const;
export const AllianceSetJobDialogMediator = {
  SET_UNION_JOB_STATUS: notice<Status>('allianceSetJobDialogMediator_set_union_job_status'),
  EXILE_UNION_MEMBER_STATUS: notice<Status>('allianceSetJobDialogMediator_exile_union_member_status'),
} as const;
