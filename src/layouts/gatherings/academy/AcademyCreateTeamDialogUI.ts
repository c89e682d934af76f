import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, Label, VBox } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { blueFrame, button, caption, inlay } from '../../shared/frames.ts';

const line = { fontSize: 30, color: '#ffffff' } as const;

/** The form for founding a study group, with its price and its advantages. */
export class AcademyCreateTeamDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '创建队伍', qvShowClose: false });
  readonly content = this.add(DialogContent);
  readonly tipLab = this.content.add(ConvertLabel, {
    ...line,
    centerX: 0,
    top: 10,
    qvKey: '创建人官品越高，学习收益越高，创建人1.2倍经验加成',
  });
  readonly field = this.content.add(Image, { ...inlay, left: 30, right: 30, top: 72, bottom: 140 });
  readonly icon = this.field.add(new PropItem(null, null, { click: true }), { left: 36, centerY: 0 });
  readonly lines = this.field.add(VBox, { left: 232, centerY: 0, space: 28 });
  readonly levelLab = this.lines.add(Label, line);
  readonly rateLab = this.lines.add(Label, line);
  readonly costLab = this.lines.add(Label, line);
  readonly createBtn = this.content.add(ScaleButton, { ...button, left: 130, bottom: 26 });
  readonly createLab = this.createBtn.add(ConvertLabel, { ...caption, qvKey: '创建' });
  readonly cancelBtn = this.content.add(ScaleButton, { ...button, right: 130, bottom: 26 });
  readonly cancelLab = this.cancelBtn.add(ConvertLabel, { ...caption, qvKey: '取消' });

  constructor() {
    super();
    this.set({ width: 900, height: 600 });
  }
}
