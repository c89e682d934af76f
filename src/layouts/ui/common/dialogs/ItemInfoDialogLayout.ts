import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, VBox } from '../../../../kit/index.ts';
import { blueFrame, inlay } from '../../../shared/frames.ts';

/** What an icon stands for, and what it does. */
export class ItemInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '详情' });
  readonly content = this.add(DialogContent);
  readonly contentG = this.content.add(VBox, { centerX: 0, width: 800, space: 20 });
  readonly topG = this.contentG.add(Box, { width: 800, height: 200 });
  readonly iconG = this.topG.add(Box, { width: 200, height: 200 });
  readonly infoG = this.topG.add(Box, { left: 220, right: 0, top: 0, bottom: 0 });
  readonly iconTitleLab = this.infoG.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 36, color: '#ff9129' });
  readonly lineImg = this.infoG.add(Image, { centerX: 0, centerY: 36, width: 420, skin: 'def/assets/basic/blue_line.png' });
  readonly bottomG = this.contentG.add(Image, { ...inlay, width: 800, height: 300 });
  readonly captionLab = this.bottomG.add(ConvertLabel, {
    left: 20,
    top: 30,
    fontSize: 36,
    color: '#ffffff',
    qvKey: '效果',
    qvRightKey: '：',
  });
  readonly infoLab = this.bottomG.add(ConvertLabel, {
    left: 50,
    right: 50,
    top: 100,
    fontSize: 36,
    color: '#ffffff',
    wordWrap: true,
    leading: 8,
  });

  constructor() {
    super();
    this.set({ width: 900, height: 650 });
  }
}
