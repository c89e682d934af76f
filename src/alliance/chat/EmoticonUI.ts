import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { Box } from '../../kit/index.ts';
import { EmoticonPageUI } from '../../layouts/alliance/chat/EmoticonPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { ChatCommand } from '../ChatCommand.ts';
import { emoticons } from '../../ui/common/ChatContentItem.ts';

/** Adds emoticons to the line that the player is writing. He can choose several, and send the line from here. */
export class EmoticonUI extends EmoticonPageUI implements PageHooks {
  #sendBtn: Box | undefined;
  readonly #rows = this.emoticonList.of<string>({
    build: (cell, row) => cell.onTap(() => sendNotification(ChatCommand.SET_CHAT_EMOTICON, `#${row()}#`)),
    render: (cell, row) => {
      cell.ariaLabel = `表情${row}`;
      cell.face.key = `emoticons_${row}_swf`;
    },
  });

  constructor() {
    super();
    this.btn.onTap(() => sendNotification(SceneCommand.CLOSE_EMOTICON));
    this.sendBox.onTap(() => sendNotification(ChatCommand.SEND_CHAT_EMOTICON));
    this.onResize(() => this.#placeSendBox());
  }

  onUpdate(sendBtn: BodyOf<'EMOTICON'>): void {
    this.#sendBtn = sendBtn;
    this.#rows.array = emoticons();
    this.#placeSendBox();
  }

  #placeSendBox(): void {
    if (this.#sendBtn) this.sendBox.set(this.#sendBtn.stageArea);
  }
}
