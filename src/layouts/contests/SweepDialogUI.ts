import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Dialog, HBox, Image, RichText } from '../../kit/index.ts';
import { QuantityRow } from '../../ui/common/QuantityRow.ts';
import { blueFrame, button, caption, inlay } from '../shared/frames.ts';
import { CounterUI } from './CounterUI.ts';

/** The choice of how many places or waves to take at once, and their price. */
export class SweepDialogUI extends Dialog {
  readonly dialogBox = this.add(DialogBox, blueFrame);
  readonly content = this.add(DialogContent);
  readonly purse = this.content.add(CounterUI, { centerX: 0, top: 0, width: 340 });
  readonly bottomG = this.content.add(Image, { ...inlay, left: 10, right: 10, top: 80, bottom: 125 });
  readonly headG = this.bottomG.add(HBox, { centerX: 0, top: 36 });
  readonly headLab = this.headG.add(ConvertLabel, { fontSize: 36, color: '#ffe9a8', qvRightKey: '：' });
  readonly sliderG = this.bottomG.add(QuantityRow, { centerX: 0, bottom: 125 });
  readonly hSlider = this.sliderG.hSlider;
  readonly itemDescBox = this.bottomG.add(RichText, {
    left: 20,
    right: 20,
    bottom: 40,
    align: 'center',
    wordWrap: true,
    leading: 8,
  });
  readonly funBtn = this.content.add(ScaleButton, { ...button, centerX: 0, bottom: 18, skin: 'btn_yellow_png' });
  readonly funLab = this.funBtn.add(ConvertLabel, caption);

  constructor() {
    super();
    this.width = 900;
    this.hSlider.min = 1;
  }
}
