import type {
  AcademyData,
  AcademyGroup,
  AcademyGroupResult,
  AcademySeat,
  CreateAcademyGroup,
  EnterAcademyGroup,
  SearchAcademy,
  Status,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const AcademyCommand = {
  DATA_INIT: notice<AcademyData>('academy_data_init'),
  DATA_RESP: notice<AcademyData>('academy_data_resp'),
  ENTER_ACADEMY_GROUP_REQ: notice<EnterAcademyGroup>('enter_academy_group_req'),
  CREATE_ACADEMY_GROUP_RESULT_RESP: notice<CreateAcademyGroup.Result>('create_academy_group_result_resp'),
  ACADEMY_GROUP_DATA_RESP: notice<AcademyGroup>('academy_group_data_resp'),
  ACADEMY_GROUP_RESULT_RESP: notice<AcademyGroupResult>('academy_group_result_resp'),
  ACADEMY_SEAT_KICK_RESULT_RESP: notice<AcademySeat.KickResult>('academy_seat_kick_result_resp'),
  SEARCH_ACADEMY_RESULT_RESP: notice<SearchAcademy.Result>('search_academy_result_resp'),
  CREATE_ACADEMY_GROUP_STATUS: notice<Status>('create_academy_group_status'),
  ENTER_ACADEMY_GROUP_STATUS: notice<Status>('enter_academy_group_status'),
  GET_ACADEMY_RESULT_STATUS: notice<Status>('get_academy_result_status'),
  ATTEND_ACADEMY_GROUP_STATUS: notice<Status>('attend_academy_group_status'),
  ACADEMY_SEAT_PROTECT_STATUS: notice<Status>('academy_seat_protect_status'),
  ACADEMY_SEAT_KICK_STATUS: notice<Status>('academy_seat_kick_status'),
  UPGRADE_ACADEMY_BOOK_STATUS: notice<Status>('upgrade_academy_book_status'),
  SEARCH_ACADEMY_STATUS: notice<Status>('search_academy_status'),
} as const;
