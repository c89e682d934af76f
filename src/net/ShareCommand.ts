import type { Gift, GiftData, SocialData, Status } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

/** What the native shell is asked to open. */
export const SocialType = { share: 'share', invite: 'invite', like: 'like' } as const;
export type SocialType = (typeof SocialType)[keyof typeof SocialType];

export const ShareCommand = {
  SHARE_DATA_INIT: notice<SocialData>('share_data_init'),
  SHARE_DATA_RESP: notice<SocialData>('share_data_resp'),
  SOCIAL_DATA_UPDATE: notice('share_update'),

  /** Shares the game through the channel, and claims the reward once it is shared. */
  SHARE_GAME: notice('share_game'),
  GET_SHARE_AEARD_REQ: notice('get_share_award_req'),
  GET_SHARE_AEARD_STATUS: notice<Status>('get_share_award_status'),

  /** For a task that asks the player to share: the shell opens the place for that. Some seconds later the task counts as done. */
  GO_TO_SOCIAL: notice<SocialType>('sharecommand_go_to_social'),
  SHARE_SUCCESS: notice('sharecommand_share_success'),
  GET_SHARE_TASK_REWARDS_REQ: notice('get_share_task_rewards_req'),
  GET_SHARE_TASK_REWARDS_STATUS: notice<Status>('get_share_task_rewards_status'),

  /** The gift feature's record, after each change. It holds the presents for following the channel and for coming back. */
  FOLLOW_DATA_INIT: notice<GiftData>('follow_data_init'),
  FOLLOW_DATA_RESP: notice<GiftData>('follow_data_resp'),
  FOLLOW_UPDATE: notice('follow_update'),
  FOLLOW_GAME: notice('follow_game'),
  /** Claims one of these presents, by its id. */
  GET_FOLLOW_AEARD_REQ: notice<Gift.ID>('get_follow_award_req'),
  GET_FOLLOW_AEARD_STATUS: notice<Status>('get_follow_award_status'),
} as const;
