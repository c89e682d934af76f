import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, HBox, Image, Label } from '../../../kit/index.ts';
import { blueFrame, button, caption, inlay } from '../../shared/frames.ts';

const line = { fontSize: 36, color: '#ffffff' } as const;
const tips = { ...line, color: '#d3b98a' } as const;

/** The player's current main task, its reward, and a button that leads to the page where it is done. */
export class MainTaskDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '主线任务' });
  readonly content = this.add(DialogContent);
  readonly field = this.content.add(Image, { ...inlay, left: 15, right: 15, top: 0, bottom: 115 });
  readonly titleLab = this.field.add(ConvertLabel, { centerX: 0, top: 24, fontSize: 36, color: '#ecbe4a' });
  readonly lineImg = this.field.add(Image, { centerX: 0, top: 78, width: 620, skin: 'def/assets/basic/blue_line.png' });
  readonly descLab = this.field.add(ConvertLabel, { ...line, left: 40, right: 40, top: 104, wordWrap: true });
  readonly targetBox = this.field.add(HBox, { left: 40, top: 164 });
  readonly targetTipsLab = this.targetBox.add(ConvertLabel, { ...tips, qvKey: '目标', qvRightKey: '：' });
  readonly targetLab = this.targetBox.add(Label, line);
  readonly rewardLab = this.field.add(ConvertLabel, { ...tips, left: 40, top: 224, qvKey: '奖励', qvRightKey: '：' });
  readonly rewardsBox = this.field.add(HBox, { centerX: 0, top: 294, height: 158, space: 20 });

  readonly btn = this.content.add(Box, { centerX: 0, bottom: 5, width: 219, height: 86 });
  readonly btnImg = alive(this.btn.add(ScaleButton, { ...button, skin: 'btn_yellow_png' }), 'pulse');
  readonly btnLab = this.btnImg.add(ConvertLabel, caption);

  constructor() {
    super();
    this.set({ width: 1000, height: 740 });
    this.btnImg.set({ qvClickScale: -1, qvDefaultScale: -1 });
  }
}
