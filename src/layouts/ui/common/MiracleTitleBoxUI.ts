import { Box, HBox, Image } from '../../../kit/index.ts';

/** The words end up scaled by 1.5. Their picture is painted in that final size, so that it is sharp. */
const word = { centerX: 0, centerY: 0, height: 110 / 1.5, scale: 1.5 };

/** The strip of a miracle's banner, with the two words that name it. */
export class MiracleTitleBoxUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'bg_item_miracle_toast_title_png',
    sizeGrid: '30,200,40,200',
  });
  readonly words = this.add(HBox, { centerX: 0, centerY: 0, height: 110, align: 'middle' });
  readonly leftBox = this.words.add(Box, { width: 150, height: 110 });
  readonly leftImg = this.leftBox.add(Image, { ...word, width: 100, skin: 'bg_item_miracle_toast_title_left_png' });
  readonly rightBox = this.words.add(Box, { width: 300, height: 110 });
  readonly rightImg = this.rightBox.add(Image, { ...word, width: 200 });

  constructor() {
    super();
    this.set({ width: 850, height: 150 });
  }
}
