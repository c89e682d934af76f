import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, VBox } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

const text = { fontSize: 30, color: '#f0e9de' } as const;

/** A skill or halo of a hero: its effect, the effect at the next level, and the price. */
export abstract class GuestTrainingItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'def/assets/guest/bg_guest_skill_item.png' });
  /** The animation behind the picture. */
  readonly effectBox = this.add(Box, { left: 24, centerY: -2, width: 160, height: 160 });
  readonly iconImg = this.add(Image, { left: 24, centerY: -2, width: 160, height: 160 });
  readonly textBox = this.add(VBox, { left: 210, centerY: -3, space: 12 });
  readonly titleLab = this.textBox.add(Label, { fontSize: 36, color: '#f5d491', bold: true });
  readonly currBox = this.textBox.add(HBox);
  readonly currTipsLab = this.currBox.add(ConvertLabel, { ...text, qvKey: '当前效果', qvRightKey: '：' });
  readonly currLab = this.currBox.add(Label, text);
  readonly nextBox = this.textBox.add(HBox);
  readonly nextTipsLab = this.nextBox.add(ConvertLabel, { ...text, qvKey: '升级效果', qvRightKey: '：' });
  readonly nextLab = this.nextBox.add(Label, text);
  readonly costBox = this.textBox.add(HBox);
  readonly costTipsLab = this.costBox.add(ConvertLabel, { ...text, qvKey: '升级消耗', qvRightKey: '：' });
  readonly costLab = this.costBox.add(Label, text);
  readonly btn = this.add(ScaleButton, { ...button, right: 28, centerY: -2, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '升级' });

  constructor() {
    super();
    this.set({ width: 990, height: 240 });
  }
}
