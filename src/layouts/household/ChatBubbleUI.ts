import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../kit/index.ts';

/** The speech bubble over a wife's head. Its height follows from the text. */
export class ChatBubbleUI extends Box {
  /** On some screens thin gaps appear between the parts of the stretched picture. This box behind it hides the scenery there. */
  readonly lining = this.add(Box, { left: 10, right: 10, top: 10, bottom: 14, color: '#a8475a', corners: 20 });
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/gd_bg_wives_chat_red.png',
    sizeGrid: '40,40,40,40',
  });
  readonly tail = this.add(Image, { right: 70, bottom: -24, skin: 'def/assets/basic/gd_icon_wives_chat_bottom_red.png' });
  readonly chatLab = this.add(ConvertLabel, {
    left: 32,
    right: 32,
    centerY: 0,
    fontSize: 34,
    leading: 8,
    color: '#fff6df',
    wordWrap: true,
  });

  constructor() {
    super();
    this.set({ width: 440, height: 110 });
    this.chatLab.onResize(() => (this.height = this.chatLab.height + 56));
  }
}
