import type { Nursery, RandChildNames, Sex, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const ChildrenCommand = {
  DATA_INIT: notice<Nursery>('children_init_data'),
  /** Opens the birth page if a child was born since this notice was last sent. */
  SHOW_CHILDREN_BORN: notice('children_born'),
  CHILDREN_GET_RAND_CHILD_NAME_REQ: notice<{ readonly sex: Sex }>('children_get_rand_child_name_req'),
  CHILDREN_GET_RAND_CHILD_NAME_RESP: notice<RandChildNames>('children_get_rand_child_name_resp'),
  CHILDREN_GET_RAND_CHILD_NAME_STATUS: notice<Status>('children_get_rand_child_name_status'),
  CHILDREN_SET_CHILD_NAME_REQ: notice<{ readonly childID: number; readonly name: string }>('children_set_child_name_req'),
  CHILDREN_SET_CHILD_NAME_STATUS: notice<Status>('children_set_child_name_status'),
  CHILDREN_EXTEND_NURSERY_SEAT_REQ: notice('children_extend_nursery_seat_req'),
  CHILDREN_EXTEND_NURSERY_SEAT_STATUS: notice<Status>('children_extend_nursery_seat_status'),
  CHILD_TAKE_EXAM_REQ: notice<{ readonly childID: number }>('child_take_exam_req'),
  CHILD_TAKE_EXAM_STATUS: notice<Status>('child_take_exam_status'),
  NURSERY_ONE_KEY_RECOVER_REQ: notice('nursery_one_key_recover_req'),
  NURSERY_ONE_KEY_RECOVER_STATUS: notice<Status>('nursery_one_key_recover_status'),
  NURSERY_ONE_KEY_TRAIN_REQ: notice('nursery_one_key_tarin_req'),
  NURSERY_ONE_KEY_TRAIN_STATUS: notice<Status>('nursery_one_key_tarin_status'),
} as const;
