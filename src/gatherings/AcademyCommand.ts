import type {
  AcademyData,
  AcademyGroup,
  AcademyGroupResult,
  AcademySeat,
  AttendAcademyGroup,
  CreateAcademyGroup,
  EnterAcademyGroup,
  SearchAcademy,
  Status,
} from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const AcademyCommand = {
  DATA_INIT: notice<AcademyData>('academy_data_init'),
  DATA_RESP: notice<AcademyData>('academy_data_resp'),
  CREATE_ACADEMY_GROUP_RESULT_RESP: notice<CreateAcademyGroup.Result>('create_academy_group_result_resp'),
  ACADEMY_GROUP_DATA_RESP: notice<AcademyGroup>('academy_group_data_resp'),
  ACADEMY_GROUP_RESULT_RESP: notice<AcademyGroupResult>('academy_group_result_resp'),
  ACADEMY_SEAT_KICK_RESULT_RESP: notice<AcademySeat.KickResult>('academy_seat_kick_result_resp'),
  SEARCH_ACADEMY_RESULT_RESP: notice<SearchAcademy.Result>('search_academy_result_resp'),

  CREATE_ACADEMY_GROUP_REQ: notice('create_academy_group_req'),
  ENTER_ACADEMY_GROUP_REQ: notice<EnterAcademyGroup>('enter_academy_group_req'),
  GET_ACADEMY_RESULT_REQ: notice('get_academy_result_req'),
  ATTEND_ACADEMY_GROUP_REQ: notice<AttendAcademyGroup>('attend_academy_group_req'),
  ACADEMY_SEAT_PROTECT_REQ: notice('academy_seat_protect_req'),
  ACADEMY_SEAT_KICK_REQ: notice<AcademySeat.Kick>('academy_seat_kick_req'),
  UPGRADE_ACADEMY_BOOK_REQ: notice('upgrade_academy_book_req'),
  SEARCH_ACADEMY_REQ: notice<SearchAcademy>('search_academy_req'),

  CREATE_ACADEMY_GROUP_STATUS: notice<Status>('create_academy_group_status'),
  ENTER_ACADEMY_GROUP_STATUS: notice<Status>('enter_academy_group_status'),
  GET_ACADEMY_RESULT_STATUS: notice<Status>('get_academy_result_status'),
  ATTEND_ACADEMY_GROUP_STATUS: notice<Status>('attend_academy_group_status'),
  ACADEMY_SEAT_PROTECT_STATUS: notice<Status>('academy_seat_protect_status'),
  ACADEMY_SEAT_KICK_STATUS: notice<Status>('academy_seat_kick_status'),
  UPGRADE_ACADEMY_BOOK_STATUS: notice<Status>('upgrade_academy_book_status'),
  SEARCH_ACADEMY_STATUS: notice<Status>('search_academy_status'),

  /** Sent each second while time runs out: of the shown group, its seats' protection, the listed groups, the wait for a seat. */
  GROUP_TIMER_UPDATE: notice('academyDetailPageMediator_timer_update'),
  PROTECTED_TIMER_UPDATE: notice('academyDetailPageMediator_protected_timer_update'),
  GROUPS_TIMER_UPDATE: notice('academyUIMediator_timer_update'),
  COOLDOWN_TIMER_UPDATE: notice('academyUIMediator_cooldown_timer_update'),
  /** The group has changed, or a duel is over: the group's page has to be drawn again. */
  UPDATE_DATA: notice('academyDetailPageMediator_update_data'),
} as const;
