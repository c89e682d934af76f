import {
  Action,
  Channel,
  type ChannelData,
  type ChannelHistory,
  type Sentence,
  type UserInfo,
} from '../../content/proto/messages.ts';
import { updateArrData } from '../app/merge.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { isSamePlayer, loadShieldList, saveShieldList, type ShieldEntry } from './chat/shieldList.ts';
import { ChatCommand } from './ChatCommand.ts';

const { LOCAL, CROSS, UNION } = Channel.ID;
const histories = [
  [LOCAL, 'localHistory'],
  [CROSS, 'crossHistory'],
  [UNION, 'unionHistory'],
] as const;

const isChannel = (channelId: Channel.ID | null): channelId is Channel.ID => histories.some(([id]) => id === channelId);

/** How many lines to ask for: of the latest, and of older ones. */
const [mAccont, mAddAccont] = [20, 10];
/** A channel opens with so many lines at most. Making the rows for a whole evening's talk would take a phone seconds. */
const mostShown = 100;

/** The held lines before `line`. There are none if `line` isn't among them, because lines in between would then be missing. */
const upTo = (line: Sentence | undefined, held: readonly Sentence[] = []): readonly Sentence[] =>
  held.slice(
    0,
    Math.max(
      0,
      held.findIndex(({ id }) => id === line?.id),
    ),
  );

/** Holds the lines of the chat's channels, and the list of players whom the player has silenced. */
export class ChatProxy extends Proxy {
  /** The lines of each channel that is open to the player, with those of silenced people, which may have to show again later. */
  readonly #lines = new Map<Channel.ID, Sentence[]>();
  #shielded: readonly ShieldEntry[] = [];
  /** For each channel, the number of its oldest held line when older ones were last asked for. */
  readonly #oldest = new Map<Channel.ID, number>();
  /** The channel that the chat shows. */
  selectChannelId: Channel.ID = LOCAL;

  initData(data: ChannelData): void {
    this.#shielded = loadShieldList();
    const before = new Map(this.#lines);
    this.#lines.clear();
    this.#lines.set(LOCAL, []);
    this.#merge(data);
    // A login brings only the latest lines. The older ones are kept, because the player may be reading them.
    for (const [channel, lines] of this.#lines) lines.unshift(...upTo(lines[0], before.get(channel)));
    // After a new login the player stays in his channel, if it is still open. Else his next line would reach the wrong people.
    if (!this.isOpen(this.selectChannelId)) this.selectChannelId = LOCAL;
    this.#changed(true);
  }

  updateData(pushed: ChannelData): void {
    this.#merge(pushed);
    this.#changed();
  }

  #merge(data: ChannelData): void {
    for (const [channel, field] of histories) {
      const history = data[field];
      if (!history) continue;
      const held = this.#held(channel);
      updateArrData(held, history.sentences);
      this.#lines.set(channel, held);
    }
  }

  #held(channel: Channel.ID | null): Sentence[] {
    return this.#lines.get(channel!) ?? [];
  }
  /** The number of the oldest line that is held. */
  #first(channel: Channel.ID): number {
    return this.#held(channel)[0]?.id ?? 0;
  }
  /** The lines of a channel without those of silenced people, the oldest first. */
  getArr(channel: Channel.ID | null): Sentence[] {
    return this.#held(channel).filter(({ user }) => !user || !this.isShielded(user.userNum, user.serverID));
  }
  isOpen(channel: Channel.ID): boolean {
    return this.#lines.has(channel);
  }

  /** Chooses a channel and drops all but its latest lines. The player can ask for the older ones again. */
  turnTo(channelId: Channel.ID): void {
    this.selectChannelId = channelId;
    const lines = this.#held(channelId);
    const first = this.getArr(channelId).at(-mostShown);
    lines.splice(0, first ? lines.indexOf(first) : 0);
  }

  getChannelHistory(channelId: Channel.ID, add: Channel.ID | 0 = 0): void {
    const sentenceId = add ? this.#first(channelId) : 0;
    if (add) this.#oldest.set(channelId, sentenceId);
    request({ id: Action.GET_CHANNEL_HISTORY, channelId, sentenceId, count: add ? mAddAccont : mAccont });
  }

  updateHistoryData({ channelId, sentences: lines }: ChannelHistory): void {
    const held = this.#held(channelId);
    if (!isChannel(channelId) || lines.every(({ id }) => held.some((line) => line.id === id)))
      return console.info('不需要刷新聊天内容');
    const areOlder = (lines.at(-1)!.id ?? 0) < (held.at(-1)?.id ?? 0);
    // If the list begins with another line than when these were asked for, lines in between would be missing.
    if (areOlder && this.#first(channelId) !== this.#oldest.get(channelId)) return;
    this.#lines.set(channelId, areOlder ? [...lines, ...held] : lines);
    this.#changed();
  }

  updateSentenceData(sentence: Sentence): void {
    const { channelId } = sentence;
    if (!isChannel(channelId)) return;
    this.#lines.set(channelId, [...this.#held(channelId), sentence]);
    this.#changed(true);
  }

  clearUnionData(): void {
    if (!this.#lines.delete(UNION)) return;
    if (this.selectChannelId === UNION) this.selectChannelId = LOCAL;
    this.#changed();
  }

  getShieldData(): readonly ShieldEntry[] {
    return this.#shielded;
  }
  isShielded(userNum: string | null, serverID: string | null): boolean {
    return this.#shielded.some((entry) => isSamePlayer(entry, { userNum, serverID }));
  }

  shieldSomeone({ userNum, serverID, name }: UserInfo): void {
    if (this.isShielded(userNum, serverID)) return;
    const entry = { userNum: String(userNum), serverID: String(serverID), userName: name ?? '', time: Date.now() };
    this.#shield([...this.#shielded, entry]);
    this.#changed();
    sendNotification(ChatCommand.SHIELD_UPDATE);
  }

  unShieldSomeone(who: Pick<ShieldEntry, 'userNum' | 'serverID'>): void {
    this.#shield(this.#shielded.filter((entry) => !isSamePlayer(entry, who)));
    this.#changed();
    sendNotification(ChatCommand.SHIELD_UPDATE);
  }

  #shield(list: readonly ShieldEntry[]): void {
    this.#shielded = list;
    saveShieldList(list);
  }

  #changed(isNewLine = false): void {
    sendNotification(ChatCommand.UPDATE_CHAT_DIALOG, isNewLine);
    sendNotification(HomeCommand.HOME_CHAT_UPDATE);
  }
}

export function registerChatCommand(): void {
  const on = routesTo(ChatProxy);
  on(ChatCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(ChatCommand.CHAT_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(ChatCommand.CHAT_HISTORY_DATA_RESP, (proxy, history) => proxy.updateHistoryData(history));
  on(ChatCommand.CHAT_SENTENCE_DATA_RESP, (proxy, sentence) => proxy.updateSentenceData(sentence));
  on(ChatCommand.CHAT_SEND_SENTENCE_REQ, (_, speech) => request({ id: Action.SEND_SENTENCE, ...speech }));
  on(ChatCommand.CHAT_GET_CHANNEL_HISTORY_REQ, (proxy, { channelId, add }) => proxy.getChannelHistory(channelId, add));
  on(ChatCommand.SHIELD_SOMEONE, (proxy, user) => proxy.shieldSomeone(user));
  on(ChatCommand.UNSHIELD_SOMEONE, (proxy, entry) => proxy.unShieldSomeone(entry));
  on(ChatCommand.CLEAR_CHAT_UNION_DATA, (proxy) => proxy.clearUnionData());
}
