/*
 * Lays out one present: the item on the left, its name, count and description beside it, and a
 * button to use it on the right. The item's picture, the texts and the reaction to the button come
 * from the code that fills the row.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';

/** A present for a wife. */
export class AwardItemUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '20,20,20,20',
  });
  readonly iconG = this.add(Box, { left: 22, centerY: 0, width: 150, height: 150 });
  readonly icon = this.iconG.add(PropItem);
  readonly propNameLab = this.add(Label, { left: 196, top: 26, fontSize: 36, color: '#ffd200' });
  readonly propCountLab = this.add(Label, { left: 196, top: 78, fontSize: 30, color: '#24ff00' });
  /**
   * It starts at 124, below the button's lower edge at 106, so a long description can run on
   * beneath the button.
   */
  readonly propDescLab = this.add(Label, { left: 196, top: 124, fontSize: 30, color: '#e3dcca' });
  readonly btn = this.add(ScaleButton, { right: 24, top: 20, width: 219, height: 86, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 38,
    font: 'button_font',
    qvKey: '使用',
  });

  constructor() {
    super();
    this.set({ width: 908, height: 191 });
    // The size matches the 150 of `iconG`; the two have to change together.
    this.icon.itemWidth = 150;
  }
}
