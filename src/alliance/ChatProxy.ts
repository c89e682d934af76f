import { Channel, type ChannelData, type Sentence } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { ChatCommand } from './ChatCommand.ts';

/** What is said in the player's channels. */
export class ChatProxy extends RecordProxy<ChannelData> {
  /** The held sentences of a channel, the oldest first. */
  getArr(channel: Channel.ID | null): Sentence[] {
    const { localHistory, crossHistory, unionHistory } = this.data ?? {};
    const histories = { [Channel.ID.LOCAL]: localHistory, [Channel.ID.CROSS]: crossHistory, [Channel.ID.UNION]: unionHistory };
    return (channel && histories[channel]?.sentences) || [];
  }

  receive(sentence: Sentence): void {
    this.getArr(sentence.channelId).push(sentence);
    this.changed();
  }

  protected override changed(): void {
    sendNotification(HomeCommand.HOME_CHAT_UPDATE);
  }
}

export function registerChatCommand(): void {
  const on = routesTo(ChatProxy);
  on(ChatCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(ChatCommand.CHAT_DATA_RESP, (proxy, data) => proxy.dataResp(data));
  on(ChatCommand.CHAT_SENTENCE_DATA_RESP, (proxy, sentence) => proxy.receive(sentence));
}
