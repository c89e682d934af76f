import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DigitRow } from '../../../app/widgets/DigitRow.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';
import { StoreListItemUI } from './StoreListItemUI.ts';

/** A gift pack: what is in it, and at what price. */
export class StoreSpecialItemUI extends Box {
  readonly bg = this.add(Image, { left: 0, right: 0, top: 30, height: 650, skin: 'def/assets/store/bg_store_package.png' });
  readonly titleG = this.add(Image, {
    centerX: 0,
    top: 5,
    width: 440,
    height: 97,
    skin: 'def/assets/basic/bg_dialog_title_red.png',
    sizeGrid: '0,72,0,72',
  });
  readonly titleLab = this.titleG.add(Label, { centerX: 0, centerY: -4, fontSize: 44, font: 'title_font', color: '#ffffff' });
  readonly awardList = this.add(new List(StoreListItemUI), {
    centerX: 0,
    top: 130,
    bottom: 175,
    width: 824,
    spaceX: 61,
    spaceY: 55,
    repeatX: 4,
    touchScroll: false,
  });

  readonly priceG = this.add(Image, {
    left: 40,
    bottom: 54,
    width: 470,
    height: 110,
    anchorY: 1,
    scale: 0.8,
    skin: 'def/assets/store/bg_store_special_offer.png',
  });
  readonly priceImg = this.priceG.add(Image, { left: 60, centerY: 0, skin: 'zhs/assets/store/bg_store_package_price.png' });
  readonly priceBox = this.priceG.add(DigitRow, { left: 230, centerY: 0, height: 60, digitHeight: 60 });
  readonly limitNum = this.add(Label, { left: 56, bottom: 18, fontSize: 30, color: '#ffdc39' });
  readonly buyBtn = this.add(ScaleButton, { ...button, right: 50, bottom: 42, skin: 'btn_yellow_png' });
  readonly buyLab = this.buyBtn.add(ConvertLabel, { ...caption, qvKey: '立即购买' });

  readonly vipBox = this.add(Image, {
    right: 12,
    top: 0,
    width: 136,
    height: 190,
    skin: 'def/assets/store/bg_store_special_vip_limit.png',
  });
  readonly vipLabel = this.vipBox.add(Label, { centerX: 0, top: 48, fontSize: 30, color: '#ffe9a8' });
  readonly vipCaption = this.vipBox.add(ConvertLabel, { centerX: 0, top: 96, fontSize: 34, color: '#ffe9a8', qvKey: '限购' });

  constructor() {
    super();
    this.set({ width: 1000, height: 680 });
  }
}
