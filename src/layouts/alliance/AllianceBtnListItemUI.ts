import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../kit/index.ts';
import { fill } from './members/parts.ts';

/** A button of the alliance's page. The red dot shows while something waits there. */
export class AllianceBtnListItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 160, height: 160 });
  readonly iconImg = this.btn.add(Image, fill);
  readonly chatIcon = this.add(Image, { right: 4, top: -2, width: 50, height: 50, skin: 'gd_icon_empty_png', visible: false });
  readonly chatIconLab = this.chatIcon.add(Label, { centerX: 0, centerY: -2, fontSize: 30, color: '#ffffff', text: '1' });

  constructor() {
    super();
    this.set({ width: 160, height: 160 });
  }
}
