/*
 * Lays out one hero who can be sent to study: a small card, the name, the experience he would
 * gain, and the button that sends him. SchoolSelectDialogUI lists these rows, and code elsewhere
 * fills them.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { GuestItem } from '../../../ui/common/GuestItem.ts';
import { button, caption } from '../../shared/frames.ts';

/** A hero who may study. */
export class SchoolSelectItemUI extends Box {
  readonly bg = this.add(Image, { width: 800, height: 180, skin: 'def/assets/prop/bg_prop_guest_item.png' });
  /**
   * The card takes no clicks, so the button is the row's control.
   */
  readonly card = this.add(GuestItem, { itemWidth: 140, left: 20, centerY: 0, mouseEnabled: false });
  readonly nameLab = this.add(Label, { left: 200, top: 40, fontSize: 36, color: '#FF9129' });
  /**
   * In a row box, the number follows the caption however long its translation is.
   */
  readonly expBox = this.add(HBox, { left: 200, top: 100 });
  readonly expWord = this.expBox.add(ConvertLabel, { fontSize: 30, color: '#e3dcca', qvKey: '技能经验', qvRightKey: '：' });
  readonly expLab = this.expBox.add(Label, { fontSize: 30, color: '#24ff00' });
  readonly btn = this.add(ScaleButton, { ...button, right: 24, centerY: 0, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '派遣' });

  constructor() {
    super();
    this.set({ width: 800, height: 180 });
  }
}
