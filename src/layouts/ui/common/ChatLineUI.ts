import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** The newest line of a channel of the chat. */
export class ChatLineUI extends Box {
  readonly chatBg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_home_chat_png' });
  readonly chatImg = alive(this.add(Image, { x: 28, centerY: 0, skin: 'ic_home_chat_png' }), 'pulse');
  readonly chatNameLab = this.add(ConvertLabel, { left: 120, centerY: 0, fontSize: 36, color: '#ffe9a8' });
  readonly chatPanel = this.add(Box, { right: 20, height: 36 });

  constructor() {
    super('button');
    this.ariaLabel = '聊天';
    // Shows only the first line of the message, and 6 pixels more for the letters that reach below it.
    this.chatPanel.el.style.clipPath = 'inset(0 0 -6px)';
  }
}
