import { Box, Button, Image, List, ViewStack } from '../../../kit/index.ts';
import { pageGrid } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { WelfareTabItemUI } from './WelfareTabItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const arrow = { centerY: 0, width: 40, height: 40, skin: 'ic_home_arrow_png' } as const;

export class WelfarePageUI extends Box {
  readonly backdrop = this.add(Box, { left: 0, right: 0, height: 177, color: '#000000' });
  readonly bgImg = this.add(Image, { ...fill, top: 146, skin: 'def/assets/basic/bg_blue.png', sizeGrid: pageGrid });
  readonly contentG = this.add(Box, { left: 0, right: 0, top: 80, bottom: 320, clip: true });
  readonly viewStack = this.contentG.add(ViewStack, fill);
  readonly headImg = this.add(Image, { left: 0, right: 0, top: 0, skin: 'def/assets/welfare/icon_signIn_title.png' });
  readonly titleImg = this.add(Image, { centerX: 0, top: 40 });

  readonly bottomG = this.add(Box, { centerX: 0, bottom: 0, width: 1080, height: 320, anchorX: 0.5, anchorY: 1 });
  readonly bottomImg = this.bottomG.add(Image, { ...fill, skin: 'def/assets/home/bg_home_bottom.png', sizeGrid: '60,0,60,0' });
  readonly leftArrow = this.bottomG.add(Button, { ...arrow, left: 20, anchorX: 0.5, ariaLabel: '向左' });
  readonly rightArrow = this.bottomG.add(Button, { ...arrow, right: 20, ariaLabel: '向右' });
  readonly tabList = this.bottomG.add(new List(WelfareTabItemUI), {
    left: 77,
    right: 77,
    centerY: 10,
    height: 220,
    direction: 'x',
    repeatY: 1,
    spaceX: 5,
  });
  readonly closeBtn = this.add(CloseBtnUI, { top: -25 });

  constructor() {
    super();
    this.leftArrow.skewY = 180;
  }
}
