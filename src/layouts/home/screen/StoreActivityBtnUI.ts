import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

/** The button on the home screen that leads to a running store activity. */
export class StoreActivityBtnUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 164, height: 166 });
  readonly iconImg = this.btn.add(Image, { centerX: 0, centerY: 0, skin: 'zhs/assets/home/btn_store.png' });
  readonly tip = this.btn.add(Image, { top: 20, right: 20, width: 30, height: 30, skin: 'icon_red_point_png', visible: false });

  constructor() {
    super();
    this.set({ width: 164, height: 166 });
  }
}
