/*
 * Shows one book as a large button with its icon, title, a captioned value, a row for stars and a
 * red dot. Everything sits inside the button, so the contents move and scale with it when it is
 * pressed.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';

/** A book that a hero studies. */
export class GuestAptitudeItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 490, height: 200, skin: 'def/assets/guest/bg_guest_aptitude_item.png' });
  readonly iconImg = this.btn.add(Image, { left: 20, centerY: -4, width: 110, height: 110 });
  readonly titleLab = this.btn.add(Label, { left: 124, top: 28, fontSize: 34, color: '#861f1c', bold: true });
  readonly infoBox = this.btn.add(HBox, { left: 142, top: 84, space: 8 });
  readonly captionLab = this.infoBox.add(ConvertLabel, { fontSize: 32, color: '#4f2d1b' });
  readonly valueLab = this.infoBox.add(Label, { fontSize: 32, color: '#1c4740', bold: true });
  /**
   * Empty here; the fixed height keeps its place steady until it is filled.
   */
  readonly startBox = this.btn.add(HBox, { left: 142, top: 138, height: 26 });
  readonly tipImg = this.btn.add(Image, {
    right: 12,
    top: 10,
    width: 30,
    height: 30,
    skin: 'icon_red_point_png',
    visible: false,
  });

  constructor() {
    super();
    // The same size as the button, so that the list spaces the items correctly.
    this.set({ width: 490, height: 200 });
    this.btn.qvClickScale = 0.95;
  }
}
