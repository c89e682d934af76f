import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image } from '../../../kit/index.ts';

/** A tab of the welfare page; `tipImg` shows while there is something to claim. */
export class WelfareTabItemUI extends ScaleButton {
  /** The light behind the open tab. */
  readonly lightImg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/welfare/bg_welfare_tab_open.png',
    visible: false,
  });
  readonly img = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly tipImg = this.add(Image, { right: 50, top: 0, skin: 'def/assets/basic/icon_red_point.png' });

  constructor() {
    super();
    this.set({ width: 204, height: 220 });
  }
}
