import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';

const line = { fontSize: 30, bold: true } as const;

/** A skill that a wife can teach her hero. */
export class SkillItemUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '20,20,20,20',
  });
  /** A dark ground for a locked skill, whose text is grey. */
  readonly lockedBg = this.add(Image, { skin: 'def/assets/wives/bg_wives_skill_locked.png' });
  readonly textBox = this.add(VBox, { left: 34, centerY: 0, space: 12 });
  readonly nameLab = this.textBox.add(Label, { ...line, fontSize: 38 });
  readonly currLab = this.textBox.add(Label, line);
  readonly nextLab = this.textBox.add(Label, line);
  readonly costLab = this.textBox.add(Label, line);
  readonly btn = this.add(ScaleButton, { right: 24, bottom: 26, width: 219, height: 86, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 38,
    font: 'button_font',
    qvKey: '升级',
  });

  constructor() {
    super();
    this.set({ width: 900, height: 250 });
  }
}
