import { Channel } from '../../../content/proto/messages.ts';
import { ChatContentItem } from '../../ui/common/ChatContentItem.ts';
import { ChatProxy } from '../../alliance/ChatProxy.ts';
import { qvConcatText } from '../../app/text.ts';
import type { ChatLineUI } from '../../layouts/home/screen/ChatLineUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';

/** Shows the newest line of the local channel, as far as it fits. */
export class ChatLine {
  readonly #strip: ChatLineUI;
  readonly #content: ChatContentItem;

  constructor(strip: ChatLineUI) {
    this.#strip = strip;
    this.#content = strip.chatPanel.add(ChatContentItem);
    // Also when the name's letters have come, or the stage has another width.
    for (const box of [strip, strip.chatNameLab]) box.onResize(() => this.updateChat());
  }

  updateChat(): void {
    const { chatNameLab, chatPanel, width, height } = this.#strip;
    const newest = retrieveProxy(ChatProxy).getArr(Channel.ID.LOCAL).at(-1);
    chatPanel.visible = !!newest;
    chatNameLab.text = newest ? `${newest.user?.name ?? ''}${qvConcatText('：')}` : '';
    if (!newest) return;
    const left = chatNameLab.left! + chatNameLab.width;
    this.#content.LabWidth = width - left - chatPanel.right!;
    this.#content.convertTextObj(newest.text ?? '');
    const tall = this.#content.getTopHeight() + 4;
    chatPanel.set({ left, height: tall, y: (height - tall) / 2 });
  }
}
