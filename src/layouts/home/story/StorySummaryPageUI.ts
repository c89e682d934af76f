import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
/** Width to height of a chapter's landscape. */
const shape = 1080 / 1150;

/** A chapter's title and what happens in it, over its landscape. */
export class StorySummaryPageUI extends Box {
  readonly bgBox = this.add(BlackView);
  /** The landscape of the card, once more, blurred and as large as the page. */
  readonly landImg = this.bgBox.add(Image, { centerX: 0, centerY: 0, alpha: 0.62, mouseEnabled: false });
  readonly contentBox = this.add(Box, { centerX: 0, centerY: 0, width: 900, height: 600 });
  readonly frameImg = this.contentBox.add(Image, {
    left: -16,
    right: -16,
    top: -16,
    bottom: -16,
    skin: 'def/assets/basic/bg_content_red.png',
    sizeGrid: '20,20,20,20',
  });
  readonly #window = this.contentBox.add(Box, { ...fill, clip: true });
  readonly bgImg = this.#window.add(Image, {
    left: 0,
    top: 0,
    width: 900,
    height: 900 / shape,
    skin: 'def/assets/world/level/bg_level_1.jpg',
  });
  readonly titleImg = this.contentBox.add(Image, {
    centerX: 0,
    top: -60,
    skin: 'def/assets/basic/bg_recharge_reward_item_title.png',
  });
  readonly titleLab = this.titleImg.add(Label, { centerX: 0, centerY: -4, fontSize: 50, font: 'title_font' });
  readonly infoBox = this.contentBox.add(Box, { left: 0, right: 0, bottom: 0, height: 200, color: 'rgb(0 0 0 / .7)' });
  readonly infoLab = this.infoBox.add(Label, { left: 40, right: 40, centerY: 0, fontSize: 36, leading: 8, wordWrap: true });
  readonly tipLab = this.contentBox.add(ConvertLabel, {
    centerX: 0,
    top: 650,
    fontSize: 36,
    stroke: 6,
    strokeColor: '#2b1b17',
    qvKey: '点击任何区域进关卡...',
  });

  constructor() {
    super();
    this.set(fill);
    this.landImg.filter = 'blur(7px)';
    this.onResize(() => {
      // A little larger than the page, because the blur makes the picture's edges transparent.
      const height = 1.04 * Math.max(this.height, this.width / shape);
      this.landImg.set({ width: height * shape, height });
    });
  }
}
