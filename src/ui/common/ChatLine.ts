import type { Channel } from '../../../content/proto/messages.ts';
import { ChatProxy } from '../../alliance/ChatProxy.ts';
import { qvConcatText } from '../../app/text.ts';
import type { ChatLineUI } from '../../layouts/ui/common/ChatLineUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ChatContentItem } from './ChatContentItem.ts';

/** Shows the newest line of a channel, as far as it fits. */
export class ChatLine {
  readonly #strip: ChatLineUI;
  readonly #channel: Channel.ID;
  readonly #content: ChatContentItem;

  constructor(strip: ChatLineUI, channel: Channel.ID) {
    this.#strip = strip;
    this.#channel = channel;
    this.#content = strip.chatPanel.add(ChatContentItem);
    // The sizes also change when a font has come, and with the stage's width.
    for (const box of [strip, strip.chatNameLab]) box.onResize(() => this.updateChat());
  }

  updateChat(): void {
    const { chatNameLab, chatPanel, width, height } = this.#strip;
    const newest = retrieveProxy(ChatProxy).getArr(this.#channel).at(-1);
    chatPanel.visible = !!newest;
    chatNameLab.text = newest ? `${newest.user?.name ?? ''}${qvConcatText('：')}` : '';
    if (!newest) return;
    const left = chatNameLab.left! + chatNameLab.width;
    this.#content.LabWidth = width - left - chatPanel.right!;
    this.#content.convertTextObj(newest.text ?? '');
    const tall = this.#content.getTopHeight() + 4;
    chatPanel.set({ left, height: tall, y: (height - tall) / 2 });
    // If the text has more than one line, the first one fades out at its end.
    const goesOn = this.#content.height > 1.5 * tall;
    this.#content.el.style.webkitMaskImage = goesOn ? 'linear-gradient(to left, #0000, #000 180px)' : '';
  }
}
