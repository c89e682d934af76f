import { BlackView } from '../../../app/widgets/BlackView.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { StewardNoteUI } from '../../shared/StewardNoteUI.ts';

/** The steward tells that the banquet has begun, and the number by which friends can find it. */
export class RestaurantHoldSuccessPageUI extends Box {
  readonly veil = this.add(BlackView, { alpha: 0.5 });
  readonly noteBox = this.add(StewardNoteUI, { centerX: 0, centerY: 60 });
  readonly titleImg = this.noteBox.add(Image, { centerX: 0, top: -180, skin: 'text_restaurant_hold_success_png' });
  readonly infoLab = this.noteBox.infoLab;
  readonly idLab = this.noteBox.add(Label, { left: 370, bottom: 76, fontSize: 44, bold: true, color: '#861f1c' });
  readonly btn = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });

  constructor() {
    super();
    // The steward's text is moved up, because the number stands below it.
    this.infoLab.set({ centerY: -50, fontSize: 40 });
  }
}
