import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, CheckBox, HBox, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { button, caption } from '../../shared/frames.ts';
import { GoldUI } from './GoldUI.ts';

/** An ingredient, and how much of it is there. */
export class IngredientUI extends Box {
  readonly icon = this.add(new PropItem(null, null, { click: true }), { itemWidth: 100, centerX: 0, top: 0 });
  readonly bed = this.add(Image, { left: 2, right: 2, top: 104, height: 42, skin: 'bg_resource_png', sizeGrid: '0,25,0,25' });
  readonly lab = this.bed.add(Label, { centerX: 0, centerY: -1, fontSize: 30 });

  constructor() {
    super();
    this.set({ width: 135, height: 145 });
  }
}

/** A kind of banquet, and what it takes to hold one. */
export class RestaurantHoldItemUI extends Box {
  readonly bgImg = this.add(Image);
  readonly titleLab = this.add(Label, { left: 362, top: 34, fontSize: 42, color: '#ffe9a8' });
  readonly needLab = this.add(ConvertLabel, {
    left: 362,
    top: 104,
    fontSize: 32,
    color: '#f0e9de',
    qvKey: '举办条件',
    qvRightKey: '：',
  });
  readonly itemBox = this.add(HBox, { left: 348, top: 148 });
  readonly selectBox = this.add(HBox, { left: 362, top: 300, space: 10, align: 'middle' });
  readonly selectLab = this.selectBox.add(ConvertLabel, { fontSize: 32, color: '#f0e9de', qvKey: '公开宴会' });
  readonly checkBox = this.selectBox.add(CheckBox, { width: 56, height: 56, skin: 'cb_setting_png', ariaLabel: '公开宴会' });
  readonly numLab = this.add(GoldUI, { centerX: 298, top: 196 }).lab;
  readonly btn = this.add(ScaleButton, { ...button, right: 22, bottom: 34, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '举办' });

  constructor() {
    super();
    this.set({ width: 860, height: 380 });
  }
}
