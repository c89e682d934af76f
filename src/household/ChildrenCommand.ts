import type { Nursery, RandChildNames, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const ChildrenCommand = {
  DATA_INIT: notice<Nursery>('children_init_data'),
  CHILDREN_GET_RAND_CHILD_NAME_RESP: notice<RandChildNames>('children_get_rand_child_name_resp'),
  CHILDREN_GET_RAND_CHILD_NAME_STATUS: notice<Status>('children_get_rand_child_name_status'),
  CHILDREN_SET_CHILD_NAME_STATUS: notice<Status>('children_set_child_name_status'),
  CHILDREN_EXTEND_NURSERY_SEAT_STATUS: notice<Status>('children_extend_nursery_seat_status'),
  CHILD_TAKE_EXAM_STATUS: notice<Status>('child_take_exam_status'),
  NURSERY_ONE_KEY_RECOVER_STATUS: notice<Status>('nursery_one_key_recover_status'),
  NURSERY_ONE_KEY_TRAIN_STATUS: notice<Status>('nursery_one_key_tarin_status'),
  /** Says what a vigour pill has brought. */
  SHOW_CHILDREN_AWARD_TWEEN: notice<string>('show_children_award_tween'),
} as const;
