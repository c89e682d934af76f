import { AtlasLoop } from '../../../app/widgets/AtlasLoop.ts';
import { Box, Image, List } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The place of an emoticon in the picker. */
class EmoticonCellUI extends Box {
  readonly face = this.add(AtlasLoop, { x: 0, y: 2 });

  constructor() {
    super();
    this.set({ width: 60, height: 60 });
  }
}

/** The emoticons over the chat. `btn` lies under everything and closes them; `sendBox` is laid over the chat's own send button. */
export class EmoticonPageUI extends Box {
  readonly btn = this.add(Box, { ...fill, ariaLabel: '关闭' });
  /** An opaque ground, which hides the lines of the chat. */
  readonly frameImg = this.add(Image, {
    centerX: 0,
    centerY: 320,
    width: 764,
    height: 444,
    skin: 'def/assets/basic/bg_create_role_input.png',
    sizeGrid: '30,30,30,30',
  });
  readonly contentBox = this.add(Box, {
    centerX: 0,
    centerY: 320,
    width: 740,
    height: 420,
    color: 'rgb(0 0 0 / .9)',
    corners: 12,
    // Takes the taps between the emoticons, which would otherwise reach `btn` and close the page.
    mouseEnabled: true,
  });
  readonly emoticonList = this.contentBox.add(new List(EmoticonCellUI), {
    centerX: 0,
    centerY: 0,
    width: 700,
    height: 380,
    spaceX: 20,
    spaceY: 20,
  });
  readonly sendBox = this.add(Box, { ariaLabel: '发送' });

  constructor() {
    super();
    this.set(fill);
  }
}
