import { Box, HBox, Image } from '../../kit/index.ts';

const word = { scale: 1.5, anchorX: 0.5, anchorY: 0.5 };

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
  readonly leftImg = this.words.add(Image, { ...word, skin: 'bg_item_miracle_toast_title_left_png' });
  readonly rightImg = this.words.add(Image, word);

  constructor() {
    super();
    this.set({ width: 850, height: 150 });
  }
}
