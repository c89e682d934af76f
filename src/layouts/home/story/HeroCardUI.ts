import { Image, Label } from '../../../kit/index.ts';

/** A hero on a hanging scroll, with his name on a plate. */
export class HeroCardUI extends Image {
  readonly plate = this.add(Image, { right: 15, top: 500, width: 76, height: 293, skin: 'gd_guest_name_png' });
  readonly nameLab = this.plate.add(Label, { centerX: 0, centerY: 0, fontSize: 55, font: 'guest_font', align: 'center' });

  constructor() {
    super();
    this.set({ width: 260, height: 951 });
  }
}
