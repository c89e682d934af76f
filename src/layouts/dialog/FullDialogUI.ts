import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The frame that full pages share: backdrop, body, top bar with the title on its plate and the rules button. */
class FullDialogUI extends Box {
  // Higher than the design, so that no tall screen shows what is behind.
  readonly backdrop = this.add(Box, { width: 1080, height: 2400, color: '#000000' });
  readonly bgImg = this.add(Image, { ...fill, top: 177, sizeGrid: '15,15,15,15' });
  readonly topBar = this.add(Box, { left: 0, right: 0, height: 177 });
  readonly topBarBg = this.topBar.add(Image, { ...fill, skin: 'def/assets/basic/bg_page_top.png' });
  readonly containerBox = this.topBar.add(Box, { left: 0, right: 0, bottom: 0, height: 85 });
  readonly ruleBtn = this.containerBox.add(Box, { left: 40, centerY: 0, width: 140, height: 45 });
  readonly ruleButton = this.ruleBtn.add(ScaleButton, { width: 140, height: 45, ariaLabel: '规则' });
  readonly ruleImg = this.ruleButton.add(Image, { skin: 'zhs/assets/basic/btn_rule_tips.png' });
  readonly titleBox = this.containerBox.add(Box, { centerX: 0, centerY: 0, width: 388, height: 63 });
  readonly titleBg = this.titleBox.add(Image, { ...fill, skin: 'def/assets/basic/bg_page_title.png' });
  readonly title = this.titleBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 36,
    font: 'title_font',
    color: '#ffffff',
  });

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
    this.ruleBtn.visible = false;
    this.title.qvKey = '门客培养';
  }
}

/** The frame of the household's pages and the crusade. */
export class FullRedDialogUI extends FullDialogUI {
  constructor() {
    super();
    this.bgImg.skin = 'def/assets/basic/bg_red.png';
    this.title.text = '门客培养';
  }
}
