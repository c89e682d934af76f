import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ChatCommand } from '../ChatCommand.ts';
import type { ChatUI } from './ChatUI.ts';

export class ChatUIMediator extends Mediator<ChatUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ChatCommand.UPDATE_CHAT_DIALOG, (isNewLine) => view.update(isNewLine));
    this.on(ChatCommand.SET_CHAT_EMOTICON, (code) => view.addEmoticon(code));
    this.on(ChatCommand.SEND_CHAT_EMOTICON, () => view.sendBtn.touch());
    this.on(ChatCommand.CHAT_SEND_SENTENCE_STATUS, (status) => view.sendSentenceStatus(status));
    this.on(ChatCommand.CHAT_GET_CHANNEL_HISTORY_STATUS, (status) => view.getChannelHistoryStatus(status));
    this.on(ChatCommand.SHIELD_UPDATE, () => view.updateShield());
    // After a new login older lines that were asked for before don't come any more, so the loading note goes.
    this.on(GameCommand.RECEIVE_GAME, () => (view.tipBox.visible = false));
  }
}
