import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

const ink = { fontSize: 28, color: '#4f2d1b' } as const;

/** A single item on sale. */
export class StoreNormalItemUI extends Box {
  readonly bg = this.add(Image, { width: 1000, height: 190, skin: 'def/assets/store/gd_bg_store_item.png' });
  readonly awardBox = this.add(Box, { left: 30, centerY: 0, width: 150, height: 150 });
  readonly vipBox = this.add(Image, { left: 0, top: 0, skin: 'def/assets/basic/gd_bg_store_vip.png', mouseEnabled: false });
  readonly vipLab = this.vipBox.add(Label, { centerX: -24, centerY: -24, fontSize: 18, color: '#ffffff', rotation: -40 });

  readonly titleLab = this.add(Label, { left: 225, top: 26, fontSize: 36, color: '#861f1c', bold: true });
  readonly infoLab = this.add(Label, { ...ink, left: 225, top: 84, width: 520, leading: 8, wordWrap: true });
  readonly priceG = this.add(HBox, { right: 256, top: 24, space: 10, align: 'middle', height: 49 });
  readonly priceTitleLab = this.priceG.add(ConvertLabel, { ...ink, qvKey: '价格', qvRightKey: '：' });
  readonly priceBox = this.priceG.add(Image, {
    width: 172,
    height: 49,
    skin: 'def/assets/basic/bg_resource.png',
    sizeGrid: '0,25,0,25',
  });
  readonly wingImg = this.priceBox.add(Image, {
    left: 12,
    centerY: 0,
    width: 36,
    height: 38,
    skin: 'def/assets/home/icon_wing.png',
  });
  readonly priceLab = this.priceBox.add(Label, { centerX: 18, centerY: 0, fontSize: 26, color: '#ffffff', bold: true });

  readonly btnG = this.add(Box, { right: 20, centerY: 0, width: 219, height: 119 });
  readonly buyBtn = this.btnG.add(ScaleButton, { ...button, centerX: 0, skin: 'btn_yellow_png' });
  readonly btnLab = this.buyBtn.add(ConvertLabel, { ...caption, qvKey: '购买' });
  readonly numLab = this.btnG.add(Label, { centerX: 0, top: 91, fontSize: 32, color: '#8f4a1c' });

  constructor() {
    super();
    this.set({ width: 1000, height: 190 });
  }
}
