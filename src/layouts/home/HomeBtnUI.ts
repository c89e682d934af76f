import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../kit/index.ts';

/** A button at the edge of the home screen. Its name is painted in its picture. */
export class HomeBtnUI extends Box {
  readonly btn = this.add(ScaleButton);
  readonly iconImg = this.btn.add(Image, { centerX: 0, centerY: 0 });

  constructor(name: string, skin: string, [width, height]: readonly [number, number] = [164, 166]) {
    super();
    this.set({ width, height });
    this.btn.set({ width, height, ariaLabel: name });
    this.iconImg.skin = skin;
  }

  /** The red dot says that something waits behind the button. */
  addTip(): Image {
    return this.btn.add(Image, { top: 20, right: 20, width: 30, height: 30, skin: 'icon_red_point_png', visible: false });
  }
}
