import type { ChannelData, ChannelHistory, Sentence, Status, UserInfo } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';

export const ChatCommand = {
  DATA_INIT: notice<ChannelData>('chat_init_data'),
  CHAT_DATA_RESP: notice<ChannelData>('chat_data_resp'),
  CHAT_SENTENCE_DATA_RESP: notice<Sentence>('chat_sentence_data_resp'),
  CHAT_HISTORY_DATA_RESP: notice<ChannelHistory>('chat_history_data_resp'),
  CHAT_SEND_SENTENCE_STATUS: notice<Status>('chat_send_sentence_status'),
  CHAT_GET_CHANNEL_HISTORY_STATUS: notice<Status>('chat_get_channel_history_status'),
  /** The player wants to hear no more of somebody. */
  SHIELD_SOMEONE: notice<UserInfo>('chat_shield_someone'),
} as const;
