import type {
  ClearUnionApplicant,
  Draft,
  FightUnionDungeonResult,
  OpenUnionDungeon,
  SearchUnionResult,
  Status,
  Union,
  UnionBasicInfo,
  UnionConstruction,
  UnionData,
  UnionDungeon,
  UnionRanks,
  UnionTransferList,
} from '../../content/proto/messages.ts';
import type { ItemUseOutcome } from '../items/ItemUseOutcome.ts';
import { notice } from '../mvc/index.ts';

interface Founding {
  readonly info: Draft<UnionBasicInfo>;
  readonly allowRandomJoin: boolean;
}
/** Either the alliance's texts, or whether anybody may join it without an application. */
export type InfoChange = Pick<Founding, 'info'> | Pick<Founding, 'allowRandomJoin'>;

interface OfUnion {
  readonly unionID: number;
}
export interface Application extends OfUnion {
  /** The dialog that applies, and gets the answer. */
  readonly from: 'search' | 'rank';
}

interface Verdict {
  readonly applicantID: string;
  readonly accept: boolean;
  readonly rejectAll: boolean;
}

interface OfMember {
  readonly memberID: string;
}
export interface Appointment extends OfMember {
  readonly job: Union.Job;
}

interface OfDungeon {
  readonly dungeonID: number;
}

export const UnionCommand = {
  DATA_INIT: notice<UnionData>('union_data_init'),
  DATA_RESP: notice<UnionData>('union_data_resp'),
  UNION_SEARCH_UNION_RESULT_RESP: notice<SearchUnionResult>('union_search_union_result_resp'),
  UNION_CLEAR_UNION_APPLICANT_RESP: notice<ClearUnionApplicant>('union_clear_union_applicant_resp'),
  UNION_UNION_RANKS_RESP: notice<UnionRanks>('union_union_ranks_resp'),
  UNION_DUNGEON_RESP: notice<UnionDungeon>('union_dungeon_resp'),
  UNION_FIGHT_UNION_DUNGEON_RESULT_RESP: notice<FightUnionDungeonResult>('union_fight_union_dungeon_result_resp'),
  UNION_TRANSFER_LIST_RESP: notice<UnionTransferList>('union_transfer_list_resp'),
  UNION_RESP: notice<Union>('union_resp'),

  UNION_CREATE_UNION_REQ: notice<Founding>('union_create_union_req'),
  UNION_GET_UNION_DETAIL_REQ: notice<OfUnion>('union_get_union_detail_req'),
  UNION_SET_UNION_INFO_REQ: notice<InfoChange>('union_set_union_info_req'),
  UNION_RANDOM_JOIN_UNION_REQ: notice('union_random_join_union_req'),
  UNION_SEARCH_UNION_REQ: notice<OfUnion>('union_search_union_req'),
  UNION_APPLY_FOR_UNION_REQ: notice<Application>('union_apply_for_union_req'),
  UNION_HANDLE_UNION_APPLICANT_REQ: notice<Verdict>('union_handle_union_applicant_req'),
  UNION_CONSTRUCT_UNION_REQ: notice<{ readonly buildID: UnionConstruction.ID }>('union_construct_union_req'),
  UNION_GET_UNION_MEMBERS_REQ: notice('union_get_union_members_req'),
  UNION_SET_UNION_JOB_REQ: notice<Appointment>('union_set_union_job_req'),
  UNION_EXIT_UNION_REQ: notice('union_exit_union_req'),
  UNION_EXILE_UNION_MEMBER_REQ: notice<OfMember>('union_exile_union_member_req'),
  UNION_BUY_UNION_STORE_GOOD_REQ: notice<{ readonly goodID: number }>('union_buy_union_store_good_req'),
  UNION_GET_UNION_RANKS_REQ: notice('union_get_union_ranks_req'),
  UNION_GET_UNION_DUNGEONS_REQ: notice('union_get_union_dungeons_req'),
  UNION_OPEN_UNION_DUNGEON_REQ: notice<OfDungeon & { readonly type: OpenUnionDungeon.Type }>('union_open_union_dungeon_req'),
  UNION_ENTER_UNION_DUNGEON_REQ: notice<OfDungeon>('union_enter_union_dungeon_req'),
  UNION_FIGHT_UNION_DUNGEON_REQ: notice<OfDungeon & { readonly heroID: number }>('union_fight_union_dungeon_req'),
  UNION_DISSOLVE_UNION_REQ: notice('union_dissolve_union_req'),
  UNION_GET_UNION_TRANSFER_LSIT_REQ: notice('union_get_union_transfer_list_req'),
  UNION_TRANSFER_UNION_REQ: notice<OfMember>('union_transfer_union_req'),

  UNION_CREATE_UNION_STATUS: notice<Status>('union_create_union_status'),
  UNION_GET_UNION_DETAIL_STATUS: notice<Status>('union_get_union_detail_status'),
  UNION_SET_UNION_INFO_STATUS: notice<Status>('union_set_union_info_status'),
  UNION_RANDOM_JOIN_UNION_STATUS: notice<Status>('union_random_join_union_status'),
  UNION_SEARCH_UNION_STATUS: notice<Status>('union_search_union_status'),
  UNION_APPLY_FOR_UNION_STATUS: notice<Status>('union_apply_for_union_status'),
  UNION_HANDLE_UNION_APPLICANT_STATUS: notice<Status>('union_handle_union_applicant_status'),
  UNION_CONSTRUCT_UNION_STATUS: notice<Status>('union_construct_union_status'),
  UNION_GET_UNION_MEMBERS_STATUS: notice<Status>('union_get_union_members_status'),
  UNION_SET_UNION_JOB_STATUS: notice<Status>('union_set_union_job_status'),
  UNION_EXIT_UNION_STATUS: notice<Status>('union_exit_union_status'),
  UNION_EXILE_UNION_MEMBER_STATUS: notice<Status>('union_exile_union_member_status'),
  UNION_BUY_UNION_STORE_GOOD_STATUS: notice<Status>('union_buy_union_store_good_status'),
  UNION_GET_UNION_RANKS_STATUS: notice<Status>('union_get_union_ranks_status'),
  UNION_GET_UNION_DUNGEONS_STATUS: notice<Status>('union_get_union_dungeons_status'),
  UNION_OPEN_UNION_DUNGEON_STATUS: notice<Status>('union_open_union_dungeon_status'),
  UNION_ENTER_UNION_DUNGEON_STATUS: notice<Status>('union_enter_union_dungeon_status'),
  UNION_FIGHT_UNION_DUNGEON_STATUS: notice<Status>('union_fight_union_dungeon_status'),
  UNION_DISSOLVE_UNION_STATUS: notice<Status>('union_dissolve_union_status'),
  UNION_GET_UNION_TRANSFER_LSIT_STATUS: notice<Status>('union_get_union_transfer_list_status'),
  UNION_TRANSFER_UNION_STATUS: notice<Status>('union_transfer_union_status'),
  /** A battle order was used for a hero. The dialog that chooses heroes against the alliance's boss shows the outcome. */
  RECOVER_STATUS: notice<ItemUseOutcome>('ui_alliance_copy_guest_select_dialog_recover_status'),

  /** A leader has typed another name for the alliance. The editor shows it and saves it later with the other texts. */
  SET_NAME_LAB_TEXT: notice<string>('allianceManageInfoDialogMediator_set_name_lab_text'),
} as const;
