import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { GuestItem } from '../../../ui/common/GuestItem.ts';

/** A hero on whom an item can be used, with the value that it raises. */
export class PropGuestSelectItemUI extends Box {
  readonly bg = this.add(Image, { width: 800, height: 200, skin: 'def/assets/prop/bg_prop_guest_item.png' });
  readonly iconG = this.add(Box, { left: 25, centerY: 0, width: 150, height: 150 });
  readonly card = this.iconG.add(GuestItem, { itemHeight: 150, mouseEnabled: false });
  readonly nameLab = this.add(Label, { left: 205, top: 34, fontSize: 36, color: '#ffb04f' });
  readonly levelLab = this.add(Label, { left: 205, top: 86, fontSize: 28, color: '#e3dcca' });
  readonly descLab = this.add(Label, { left: 205, top: 126, fontSize: 28, color: '#e3dcca' });
  readonly btn = this.add(ScaleButton, { right: 25, centerY: 0, width: 219, height: 86, skin: 'btn_blue_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { centerX: 0, centerY: -3, fontSize: 38, font: 'button_font', qvKey: '使用' });

  constructor() {
    super();
    this.set({ width: 800, height: 200 });
  }
}
