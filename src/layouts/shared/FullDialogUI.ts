import { Box, Image } from '../../kit/index.ts';
import { PageTopBoxUI } from './PageTopBoxUI.ts';
import { pageGrid } from './frames.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The common frame of full pages: backdrop, body, and the top bar with the title and the rules button. */
class FullDialogUI extends Box {
  // Higher than the design, so that it covers the whole page on tall screens too.
  readonly backdrop = this.add(Box, { width: 1080, height: 2400, color: '#000000' });
  readonly bgImg = this.add(Image, { ...fill, top: 177, sizeGrid: pageGrid });
  readonly topBar = this.add(PageTopBoxUI);
  readonly containerBox = this.topBar.containerBox;
  readonly ruleBtn = this.topBar.ruleBtn;
  readonly ruleImg = this.topBar.ruleImg;
  readonly titleBox = this.topBar.titleBox;
  readonly title = this.topBar.title;

  constructor() {
    super();
    this.set(fill);
  }
}

/** The frame of most pages. Its rules button shows when the page has rules. */
export class FullBlueDialogUI extends FullDialogUI {
  constructor() {
    super();
    this.bgImg.skin = 'def/assets/basic/bg_blue.png';
    this.title.qvKey = '门客培养';
  }
}

/** The frame of the household's pages and the crusade. */
export class FullRedDialogUI extends FullDialogUI {
  constructor() {
    super();
    this.bgImg.skin = 'def/assets/basic/bg_red.png';
    this.title.text = '门客培养';
    this.ruleBtn.visible = true;
  }
}
