import type { Channel, ChannelData, ChannelHistory, Sentence, Status, UserInfo } from '../../content/proto/messages.ts';
import { notice } from '../mvc/index.ts';
import type { ShieldEntry } from './chat/shieldList.ts';

interface Speech {
  readonly channelId: Channel.ID;
  readonly text: string;
}

interface HistoryWish {
  readonly channelId: Channel.ID;
  /** Set it to ask for lines older than those held. Without it the latest ones come. */
  readonly add?: Channel.ID;
}

export const ChatCommand = {
  DATA_INIT: notice<ChannelData>('chat_init_data'),
  CHAT_DATA_RESP: notice<ChannelData>('chat_data_resp'),
  CHAT_SENTENCE_DATA_RESP: notice<Sentence>('chat_sentence_data_resp'),
  CHAT_HISTORY_DATA_RESP: notice<ChannelHistory>('chat_history_data_resp'),
  CHAT_SEND_SENTENCE_REQ: notice<Speech>('chat_send_sentence_req'),
  CHAT_SEND_SENTENCE_STATUS: notice<Status>('chat_send_sentence_status'),
  CHAT_GET_CHANNEL_HISTORY_REQ: notice<HistoryWish>('chat_get_channel_history_req'),
  CHAT_GET_CHANNEL_HISTORY_STATUS: notice<Status>('chat_get_channel_history_status'),
  /** The player doesn't want to see this person's lines any more. */
  SHIELD_SOMEONE: notice<UserInfo>('chat_shield_someone'),
  UNSHIELD_SOMEONE: notice<Pick<ShieldEntry, 'userNum' | 'serverID'>>('chat_unsheild_someone'),
  SHIELD_UPDATE: notice('chat_shield_update'),
  /** The player has left his alliance. */
  CLEAR_CHAT_UNION_DATA: notice('clear_chat_union_data'),
  /** The lines have changed. True if new ones may have come at the end. */
  UPDATE_CHAT_DIALOG: notice<boolean>('chat_update_chat_dialog'),
  /** The player has chosen an emoticon. The text is its code between two `#`. */
  SET_CHAT_EMOTICON: notice<string>('chat_set_chat_emoticon'),
  SEND_CHAT_EMOTICON: notice('chat_send_chat_emoticon'),
} as const;
