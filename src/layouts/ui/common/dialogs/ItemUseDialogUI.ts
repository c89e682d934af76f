import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, HBox, Image, Label, RichText } from '../../../../kit/index.ts';
import { bare, blueFrame, button, caption, inlay } from '../../../shared/frames.ts';

const way = { ...button, height: 76, bottom: 10 } as const;
const white = { fontSize: 36, color: '#ffffff' } as const;

/** Asks whether to spend an item or gold. */
export class ItemUseDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, ...bare });
  readonly content = this.add(DialogContent);
  readonly field = this.content.add(Image, { ...inlay, left: 15, right: 15, top: -25, bottom: 105 });
  readonly iconBox = this.content.add(Box, { centerX: 0, top: 0, width: 180, height: 180 });
  /** How many the player has. */
  readonly ownLab = this.content.add(Label, { centerX: 0, top: 182, fontSize: 28, color: '#d3b98a' });
  readonly textBox = this.content.add(Box, { centerX: 0, top: 215, width: 750, height: 77 });
  readonly itemLab = this.textBox.add(RichText, {
    left: 0,
    right: 0,
    centerY: 0,
    align: 'center',
    wordWrap: true,
  });
  readonly goldBox = this.textBox.add(HBox, { centerX: 0, height: 77, space: 8, align: 'middle' });
  readonly askLab = this.goldBox.add(ConvertLabel, { ...white, qvKey: '是否使用' });
  readonly goldImg = this.goldBox.add(Image, { width: 73, height: 73, skin: 'item_19900_small_png' });
  readonly needLab = this.goldBox.add(Label, { ...white, color: '#24ff00' });
  readonly descLab = this.goldBox.add(Label, white);

  readonly confirmBtn = this.content.add(ScaleButton, { ...way, left: 100 });
  readonly confirmLab = this.confirmBtn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '确定' });
  readonly cancelBtn = this.content.add(ScaleButton, { ...way, right: 100 });
  readonly cancelLab = this.cancelBtn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '取消' });

  constructor() {
    super();
    this.set({ width: 900, height: 550 });
  }
}
