import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';

/** What a chest may hold. */
export class MissionAwardDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '奖励预览' });
  readonly content = this.add(DialogContent);
  readonly contentG = this.content.add(Box, { centerX: 0, top: 0, bottom: 10, width: 800 });
  readonly infoBg = this.contentG.add(Image, { ...inlay, left: 0, right: 0, top: 0, height: 76 });
  readonly infoLab = this.infoBg.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 32, color: '#fffefd' });
  readonly tipLab = this.contentG.add(ConvertLabel, {
    left: 10,
    top: 108,
    fontSize: 36,
    color: '#fff2a9',
    qvKey: '有几率获得',
    qvRightKey: '：',
  });
  readonly itemContentG = this.contentG.add(Image, { ...inlay, left: 0, right: 0, top: 180, bottom: 0 });
  readonly itemBox = this.itemContentG.add(Box, { centerX: 0, centerY: 0 });

  constructor() {
    super();
    this.set({ width: 900, height: 560 });
  }
}
