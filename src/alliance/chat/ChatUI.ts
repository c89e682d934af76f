import { Channel, type Sentence, type Status } from '../../../content/proto/messages.ts';
import { say, succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { AtlasAnimation } from '../../app/widgets/AtlasAnimation.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { timer } from '../../kit/index.ts';
import { ChatDialogUI } from '../../layouts/alliance/chat/ChatDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ChatCommand } from '../ChatCommand.ts';
import { emoticons } from '../../ui/common/ChatContentItem.ts';
import { ChatProxy } from '../ChatProxy.ts';
import { ChatRow } from './ChatRow.ts';
import { ChatUIMediator } from './ChatUIMediator.ts';
import type { ShieldEntry } from './shieldList.ts';

const { LOCAL, CROSS, UNION } = Channel.ID;
const inputLimit = 60;
const secondsBetweenLines = 5;
/** The rank and the VIP level from which players may speak; one of the two is enough. */
const needed = { level: 4, vip: 1 };
/**
 * To load older lines, the list must be pulled down by more than so many pixels. A list that is nearer than this to its end
 * scrolls on with each new line.
 */
const pull = 20;

/** Where players talk: on their server, across servers and in their alliance. */
export class ChatUI extends ChatDialogUI implements PageHooks {
  readonly #chat = retrieveProxy(ChatProxy);
  readonly #tabs = [
    [LOCAL, this.localTab],
    [CROSS, this.crossTab],
    [UNION, this.allianceTab],
  ] as const;
  readonly #shielded = this.shieldList.of<ShieldEntry>({
    build: (cell, row) => cell.btn.onTap(() => this.#unshield(row())),
    render: ({ nameLab }, { userName }) => (nameLab.text = userName),
  });
  readonly #listBottom = this.listBox.bottom;
  #rows = new Map<Sentence, ChatRow>();
  /** The text that was sent last. The player may type on before it has been answered. */
  #said = '';
  /** Seconds until the player may speak again. */
  #mTimerNum = 0;
  /** The channel to which the player is writing. */
  #channel: Channel.ID = LOCAL;

  constructor() {
    super();
    new ChatUIMediator(this);
    for (const [channel, tab] of this.#tabs) tab.onTap(() => tab.selected || this.#select(channel));
    this.shieldBtn.onTap(() => this.#showShieldPage(true));
    // The length in UTF-16 units, as the counter below and the server count it: most emojis are two.
    this.textInput.weigh = ({ length }) => length;
    this.#listenForPulls();
    this.#prepareInput();
  }

  #prepareInput(): void {
    const [sample] = emoticons();
    this.emoticonBtn.visible = !!sample;
    if (sample) this.emoticonBtn.add(AtlasAnimation, { centerX: 0, centerY: 0, key: `emoticons_${sample}_swf` });
    else this.inputBox.right = 170;
    this.inputBox.onTap(() => this.textInput.focus());
    this.textInput.onInput = () => this.#count();
    this.textInput.onEnter = () => this.sendBtn.touch();
    this.sendBtn.onTap(() => this.#send());
    this.emoticonBtn.onTap(() => {
      this.textInput.blur();
      sendNotification(SceneCommand.SHOW_EMOTICON, this.sendBtn);
    });
  }

  onUpdate(body?: BodyOf<'CHAT'>): void {
    const channelId = body?.alliance && this.#chat.isOpen(UNION) ? UNION : LOCAL;
    this.tipBox.visible = false;
    sendNotification(ChatCommand.CHAT_GET_CHANNEL_HISTORY_REQ, { channelId });
    this.#leadTo(channelId);
    this.#count();
    this.#showShieldBtn();
  }

  /** Shows a channel. If it is another one, the typed text is deleted, because it was meant for other people. */
  #leadTo(channel: Channel.ID): void {
    if (channel !== this.#channel) this.textInput.text = '';
    this.#select(channel);
  }

  // The lines

  #select(channel: Channel.ID): void {
    this.#channel = channel;
    this.#chat.turnTo(channel);
    this.#showShieldPage(false);
    this.#showRows();
    this.panel.scroll = this.panel.maxScroll;
  }

  update(isNewLine: boolean): void {
    // A closed chat can wait: it shows the latest lines when it opens.
    if (!this.isPopup) return;
    // The proxy has changed the channel, because the player has left his alliance.
    if (this.#chat.selectChannelId !== this.#channel) {
      this.#leadTo(this.#chat.selectChannelId);
      return this.#count();
    }
    const { panel } = this;
    const untilEnd = panel.maxScroll - panel.scroll;
    this.#showTabs();
    this.#showRows();
    // The lines that the player is reading stay in place, though older ones have come above them. For a new line at the end the
    // list scrolls only if he was there.
    if (!isNewLine) panel.scroll = panel.maxScroll - untilEnd;
    else if (untilEnd < pull) panel.scroll = panel.maxScroll;
  }

  #showTabs(): void {
    for (const [channel, tab] of this.#tabs) tab.visible = this.#chat.isOpen(channel);
    const selected = this.#tabs.findIndex(([channel]) => channel === this.#chat.selectChannelId);
    this.btnTab.selectedIndex = this.shieldBtn.selected ? -1 : selected;
  }

  /** Lines that were shown before keep their rows. */
  #showRows(): void {
    const before = this.#rows;
    const lines = this.#chat.getArr(this.#chat.selectChannelId);
    this.emptyLab.visible = !lines.length;
    this.#rows = new Map(lines.map((line) => [line, before.get(line) ?? new ChatRow().show(line)]));
    for (const [line, row] of before) if (!this.#rows.has(line)) row.dispose();
    [...this.#rows.values()].forEach((row, index) => {
      if (this.contentBox.children[index] !== row) this.contentBox.addChildAt(row, index);
    });
  }

  #listenForPulls(): void {
    let beganAtTop = false;
    this.panel.onPress(() => (beganAtTop = !this.panel.scroll));
    this.panel.onDragged = (way) => {
      if (beganAtTop && way > pull && !this.panel.scroll && !this.tipBox.visible) this.#askForOlder();
    };
  }

  #askForOlder(): void {
    const channelId = this.#chat.selectChannelId;
    this.tipBox.visible = true;
    sendNotification(ChatCommand.CHAT_GET_CHANNEL_HISTORY_REQ, { channelId, add: channelId });
  }

  getChannelHistoryStatus(status: Status): void {
    this.tipBox.visible = false;
    if (!succeeded(status)) toast('获取历史消息失败', this);
  }

  // Writing and sending

  addEmoticon(code: string): void {
    this.textInput.text += code;
    this.#count();
  }

  /** Shows the text's length. If the text is too long the counter stays as it was. */
  #count(): void {
    const { length } = this.textInput.text;
    if (length <= inputLimit) this.inputNum.text = `${length}/${inputLimit}`;
  }

  #send(): void {
    if (retrieveProxy(HomeProxy).level < needed.level && retrieveProxy(WelfareProxy).vipLevel < needed.vip) {
      const values = { data_1: rankTitle(needed.level), data_2: needed.vip };
      return say(qvConcatText('官品需达到_any_\n或者VIP_any_才能发言', values), this);
    }
    const text = this.textInput.trimmed();
    this.inputNum.text = `${text.length}/${inputLimit}`;
    if (!text) return toast('请输入聊天内容', this);
    if (text.length > inputLimit) return toast('聊天内容过长', this);
    if (this.#mTimerNum > 0) return toast('发言频率过快，请稍等片刻~', this);
    // The player's own line will appear at the end.
    this.panel.scroll = this.panel.maxScroll;
    this.#said = text;
    void ask(this.sendBtn, ChatCommand.CHAT_SEND_SENTENCE_REQ, { channelId: this.#channel, text });
  }

  /** Also runs when the dialog was closed meanwhile. A text that has been sent must not stay in the field and be sent again. */
  sendSentenceStatus(status: Status): void {
    if (!succeeded(status)) return toast('发送失败', this);
    if (this.textInput.text.trim() === this.#said) this.textInput.text = '';
    this.#count();
    this.#showWait(secondsBetweenLines);
    timer.every(this, this.#tick, 1000);
  }

  readonly #tick = (): void => this.#showWait(this.#mTimerNum - 1);

  #showWait(seconds: number): void {
    this.#mTimerNum = seconds;
    this.sendBtnLab.font = seconds ? '' : 'button_font';
    if (seconds) this.sendBtnLab.text = `${seconds}s`;
    else {
      this.sendBtnLab.qvKey = '发送';
      timer.stop(this, this.#tick);
    }
  }

  // Silenced people

  #showShieldPage(isShown: boolean): void {
    this.shieldBtn.selected = isShown;
    this.shieldList.visible = isShown;
    this.panel.visible = this.bottomBox.visible = !isShown;
    // The list of silenced people also takes the room of the field for writing, which is hidden.
    this.listBox.bottom = isShown ? this.bottomBox.bottom : this.#listBottom;
    this.#shielded.array = this.#chat.getShieldData();
    this.#showTabs();
  }

  #showShieldBtn(): void {
    this.shieldBox.visible = !!this.#chat.getShieldData().length;
  }

  #unshield(entry: ShieldEntry): void {
    outlastDoubleTap(this.shieldList);
    sendNotification(ChatCommand.UNSHIELD_SOMEONE, entry);
    toast('移除成功');
  }

  updateShield(): void {
    this.#showShieldBtn();
    this.#shielded.array = this.#chat.getShieldData();
    if (this.shieldBtn.selected && !this.#shielded.array.length) this.onUpdate();
  }
}
