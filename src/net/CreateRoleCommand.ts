import type { RandUserNames, Sex, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const CreateRoleCommand = {
  GET_RAND_USER_NAMES_REQ: notice('get_rand_user_names_req'),
  GET_RAND_USER_NAMES_RESP: notice<RandUserNames>('get_rand_user_names_resp'),
  CREATE_ROLE_REQ: notice<{ readonly name: string; readonly sex: Sex; readonly avatarID: number }>('create_role_req'),
  CREATE_ROLE_STATUS: notice<Status>('create_role_status'),
} as const;
