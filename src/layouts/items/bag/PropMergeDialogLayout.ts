import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, HBox, Image, Label, List, VBox } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { blueFrame, button, caption, inlay } from '../../shared/frames.ts';
import { QuantityRow } from '../../../ui/common/QuantityRow.ts';
import { PropMergeDialogItemUI } from './PropMergeDialogItemUI.ts';

const line = { fontSize: 28, color: '#e3dcca' } as const;

/** A recipe: what it makes, what it takes, and how often to do it. */
export class PropMergeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '合成详情' });
  readonly content = this.add(DialogContent);

  readonly iconBox = this.content.add(Box, { left: 40, top: 16, width: 150, height: 150 });
  readonly icon = this.iconBox.add(new PropItem(undefined, 1, { click: true }), { itemWidth: 150 });
  readonly titleVBox = this.content.add(VBox, { left: 215, top: 6, space: 4 });
  readonly titleLab = this.titleVBox.add(Label, { fontSize: 38, color: '#ff9129' });
  readonly mergeLimitLab = this.titleVBox.add(Label, { ...line, visible: false });
  readonly effectBox = this.titleVBox.add(HBox);
  readonly effectCaption = this.effectBox.add(ConvertLabel, { ...line, qvKey: '效果', qvRightKey: '：' });
  readonly effectLab = this.effectBox.add(Label, { ...line, width: 616, wordWrap: true });
  readonly timeLab = this.content.add(Label, { right: 50, top: 8, fontSize: 32, color: '#24ff00', visible: false });

  readonly needsBox = this.content.add(Image, { ...inlay, left: 20, right: 20, top: 200, height: 268 });
  readonly needsCaption = this.needsBox.add(ConvertLabel, { ...line, left: 24, top: 16, qvKey: '合成材料', qvRightKey: '：' });
  readonly resList = this.needsBox.add(new List(PropMergeDialogItemUI), {
    left: 24,
    right: 24,
    top: 64,
    height: 190,
    direction: 'x',
    spaceX: 10,
  });

  readonly bottomG = this.content.add(Box, { left: 20, right: 20, top: 478, height: 254 });
  readonly bottomBg = this.bottomG.add(Image, { ...inlay, left: 0, right: 0, top: 0, height: 146 });
  readonly sliderLab = this.bottomG.add(Label, { centerX: 0, top: 14, fontSize: 32, color: '#5bff00' });
  readonly sliderG = this.bottomG.add(QuantityRow, { centerX: 0, top: 64 });
  readonly hSlider = this.sliderG.hSlider;
  readonly btn = this.bottomG.add(ScaleButton, { ...button, centerX: 0, bottom: 12, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '合成' });

  constructor() {
    super();
    this.set({ width: 1000, height: 850 });
  }
}
