import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

/** The steward says that all is ready, and by which number friends find the banquet. */
export class RestaurantHoldSuccessPageUI extends Box {
  readonly veil = this.add(BlackView, { alpha: 0.5 });
  readonly noteBox = this.add(Image, { centerX: 0, centerY: 60, skin: 'bg_restaurant_note_png' });
  readonly titleImg = this.noteBox.add(Image, { centerX: 0, top: -180, skin: 'text_restaurant_hold_success_png' });
  readonly stewardBox = this.noteBox.add(Box, { left: 0, bottom: 26, width: 380, height: 470, clip: true });
  readonly stewardImg = this.stewardBox.add(Image, { centerX: 0, top: -70, width: 480, height: 820, skin: 'gd_full_1000_png' });
  readonly infoLab = this.noteBox.add(ConvertLabel, {
    left: 370,
    right: 60,
    top: 70,
    fontSize: 40,
    leading: 14,
    color: '#4f2d1b',
    wordWrap: true,
  });
  readonly idLab = this.noteBox.add(Label, { left: 370, bottom: 76, fontSize: 44, bold: true, color: '#861f1c' });
  readonly btn = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
}
