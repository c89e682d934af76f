import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, VBox } from '../../../../kit/index.ts';
import { blueFrame, button, caption } from '../../../shared/frames.ts';
import { QuantityRow } from '../../../../ui/common/QuantityRow.ts';

/** How many of an item to use. */
export class ItemSliderDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '道具使用',
    qvBgImg: 'def/assets/guest/bg_dialog_red_big.png',
  });
  readonly content = this.add(DialogContent);
  readonly contentG = this.content.add(VBox, { centerX: 0, width: 800, space: 20 });
  readonly topG = this.contentG.add(Box, { width: 800, height: 150 });
  readonly iconG = this.topG.add(Box, { width: 150, height: 150 });
  readonly infoG = this.topG.add(VBox, { left: 175, right: 0, centerY: 0, space: 6 });
  readonly iconTitleLab = this.infoG.add(ConvertLabel, { fontSize: 36, color: '#ffd200' });
  readonly iconInfoLab = this.infoG.add(ConvertLabel, { left: 0, right: 0, fontSize: 30, color: '#ffefa5', wordWrap: true });

  readonly bottomG = this.contentG.add(Box, { width: 800, height: 250 });
  readonly sliderLab = this.bottomG.add(ConvertLabel, { centerX: 0, top: 60, fontSize: 32, color: '#5bff00' });
  readonly sliderG = this.bottomG.add(QuantityRow, { centerX: 0, top: 130 });
  readonly hSlider = this.sliderG.hSlider;

  readonly funBtn = this.add(ScaleButton, { ...button, centerX: 0, y: 520, skin: 'def/assets/preload/btn_yellow.png' });
  readonly funLab = this.funBtn.add(ConvertLabel, { ...caption, qvKey: '确定' });

  constructor() {
    super();
    this.set({ width: 900, height: 650 });
    this.hSlider.min = 1;
  }
}
