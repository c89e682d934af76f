/*
 * Arranges an offer as a row of three parts: the item's icon on the left, a column with name,
 * description and price in the middle, and the buy button with a line of text below it on the
 * right. The parts are placed by fixed numbers, so widening one of them can make it run into its
 * neighbour. Names, numbers and the icon are filled in from outside.
 */
import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, VBox } from '../../kit/index.ts';
import { button, caption } from '../dialog/frames.ts';

const white = { color: '#f0e9de' } as const;

/** A single item on sale. */
export class StoreNormalItemUI extends Box {
  readonly bg = this.add(Image, { width: 1000, height: 190, skin: 'def/assets/store/gd_bg_store_item.png' });
  readonly awardBox = this.add(Box, { left: 30, centerY: 0, width: 150, height: 150 });
  readonly vipBox = this.add(Image, { left: 0, top: 0, skin: 'def/assets/basic/gd_bg_store_vip.png', mouseEnabled: false });
  readonly vipLab = this.vipBox.add(Label, { centerX: -24, centerY: -24, fontSize: 18, color: '#ffffff', rotation: -45 });

  readonly texts = this.add(VBox, { left: 215, centerY: 0, space: 3 });
  readonly titleLab = this.texts.add(Label, { fontSize: 36, color: '#ffe9a8' });
  /**
   * The column starts at 215, so a full line ends at 215 + 530 = 745. The button's box starts at
   * 1000 - 20 - 219 = 761, which leaves a gap of 16.
   */
  readonly infoLab = this.texts.add(Label, { ...white, fontSize: 28, width: 530, wordWrap: true });
  readonly priceG = this.texts.add(HBox, { space: 10, align: 'middle', height: 42 });
  readonly priceTitleLab = this.priceG.add(ConvertLabel, { ...white, fontSize: 28, qvKey: '价格', qvRightKey: '：' });
  readonly priceBox = this.priceG.add(Image, {
    width: 172,
    height: 42,
    skin: 'def/assets/basic/bg_resource.png',
    sizeGrid: '0,25,0,25',
  });
  readonly wingImg = this.priceBox.add(Image, {
    left: 12,
    centerY: 0,
    width: 34,
    height: 36,
    skin: 'def/assets/home/icon_wing.png',
  });
  /**
   * The wing takes up 12 to 46 of the 172. The shift of 18 puts the middle of the price at 86 + 18
   * = 104, about halfway across what is left.
   */
  readonly priceLab = this.priceBox.add(Label, { centerX: 18, centerY: 0, fontSize: 26, color: '#ffffff' });

  readonly btnG = this.add(Box, { right: 20, centerY: 0, width: 219, height: 128 });
  /**
   * The skin has to come after the spread, or one in `button` would replace it.
   */
  readonly buyBtn = this.btnG.add(ScaleButton, { ...button, centerX: 0, skin: 'btn_yellow_png' });
  readonly btnLab = this.buyBtn.add(ConvertLabel, { ...caption, qvKey: '购买' });
  readonly numLab = this.btnG.add(Label, { centerX: 0, top: 91, fontSize: 32, color: '#ffe9a8' });

  constructor() {
    super();
    this.set({ width: 1000, height: 190 });
  }
}
