import type { School, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const SchoolCommand = {
  DATA_INIT: notice<School>('school_data_init'),
  SCHOOL_DATA_RESP: notice<School>('school_data_resp'),
  HANDLE_SEND_HERO_TO_SCHOOL_STATUS: notice<Status>('handle_send_hero_to_school_status'),
  HANDLE_FINISH_STUDY_STATUS: notice<Status>('handle_finish_study_status'),
  HANDLE_EXTEND_SCHOOL_SEAT_STATUS: notice<Status>('handle_extend_school_seat_status'),
  HANDLE_ONE_KEY_FINISH_STUDY_STATUS: notice<Status>('handle_one_key_finish_study_status'),
} as const;
