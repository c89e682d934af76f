import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The strip at the top of a full page: the title on its plate, and the rules button. */
export class PageTopBoxUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'def/assets/basic/bg_page_top.png' });
  readonly containerBox = this.add(Box, { left: 0, right: 0, bottom: 0, height: 85 });
  readonly ruleBtn = this.containerBox.add(Box, { left: 40, centerY: 0, width: 140, height: 45, visible: false });
  readonly ruleImg = this.ruleBtn.add(ScaleButton, {
    width: 140,
    height: 45,
    skin: 'zhs/assets/basic/btn_rule_tips.png',
    ariaLabel: '规则',
  });
  readonly titleBox = this.containerBox.add(Box, { centerX: 0, centerY: 0, width: 388, height: 63 });
  readonly titleBg = this.titleBox.add(Image, { ...fill, skin: 'def/assets/basic/bg_page_title.png' });
  readonly title = this.titleBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 36,
    // Letters of the brush font are small: without the scale the title would be smaller than the tabs below it.
    scale: 1.35,
    anchorX: 0.5,
    anchorY: 0.5,
    font: 'title_font',
    color: '#ffffff',
  });

  constructor() {
    super();
    this.set({ left: 0, right: 0, height: 177 });
  }
}
