import type { School, SendHeroToSchool, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const SchoolCommand = {
  DATA_INIT: notice<School>('school_data_init'),
  SCHOOL_DATA_RESP: notice<School>('school_data_resp'),
  SEND_HERO_TO_SCHOOL: notice<SendHeroToSchool>('send_hero_to_school'),
  /** Collects what the hero on a seat has learnt. */
  FINISH_STUDY: notice<number>('finish_study'),
  EXTEND_SCHOOL_SEAT: notice('extend_school_seat'),
  ONE_KEY_FINISH_STUDY: notice('one_key_finish_study'),
  HANDLE_SEND_HERO_TO_SCHOOL_STATUS: notice<Status>('handle_send_hero_to_school_status'),
  HANDLE_FINISH_STUDY_STATUS: notice<Status>('handle_finish_study_status'),
  HANDLE_EXTEND_SCHOOL_SEAT_STATUS: notice<Status>('handle_extend_school_seat_status'),
  HANDLE_ONE_KEY_FINISH_STUDY_STATUS: notice<Status>('handle_one_key_finish_study_status'),

  UPDATE_DATA: notice('update_data'),
  /** The remaining times of study have changed; sent each second. */
  TIMER_UPDATE: notice('timer_update'),
} as const;
