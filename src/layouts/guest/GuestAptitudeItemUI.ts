import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../kit/index.ts';

/** A book that a hero studies. */
export class GuestAptitudeItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 490, height: 168, skin: 'def/assets/guest/bg_guest_aptitude_item.png' });
  readonly iconImg = this.btn.add(Image, { left: 22, centerY: -4, width: 96, height: 96 });
  readonly titleLab = this.btn.add(Label, { left: 134, top: 22, fontSize: 32, color: '#f5d491' });
  readonly infoBox = this.btn.add(HBox, { left: 138, top: 72 });
  readonly captionLab = this.infoBox.add(ConvertLabel, { fontSize: 28, color: '#e3dcca' });
  readonly valueLab = this.infoBox.add(Label, { fontSize: 28, color: '#24ff00' });
  readonly startBox = this.btn.add(HBox, { left: 138, top: 118, height: 26 });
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
    this.set({ width: 490, height: 168 });
    this.btn.qvClickScale = 0.95;
  }
}
