import { Box, Image } from '../../kit/index.ts';
import { pageGrid } from '../shared/frames.ts';
import { PageTopBoxUI } from '../shared/PageTopBoxUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The frame of the shop and the recharge page. Their titles are pictures. */
export class RedPageUI extends Box {
  // Higher than the design, so that it covers the whole page on tall screens too.
  readonly backdrop = this.add(Box, { width: 1080, height: 2400, color: '#000000' });
  readonly bgImg = this.add(Image, { ...fill, top: 177, skin: 'def/assets/basic/bg_red.png', sizeGrid: pageGrid });
  readonly topBar = this.add(PageTopBoxUI);
  readonly titleImg = this.topBar.containerBox.add(Image, { centerX: 0, centerY: 0, width: 392, height: 83 });

  constructor() {
    super();
    this.set(fill);
    this.topBar.titleBox.visible = false;
  }
}
