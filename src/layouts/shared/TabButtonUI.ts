import { sounds } from '../../app/sound.ts';
import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Button, Image } from '../../kit/index.ts';

/** A tab over a page's content; the one that is selected is golden. */
export class TabButtonUI extends Button {
  readonly lab = this.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 36, font: 'tab_font' });
  /** Shows while there is something to do behind it. */
  readonly tipImg = this.add(Image, { right: 6, top: 6, width: 30, height: 30, skin: 'icon_red_point_png', visible: false });

  constructor() {
    super();
    this.set({ width: 250, height: 88, skin: 'btn_yellow_red_png' });
    this.stateNum = 2;
    this.onTap(() => sounds.click());
  }
}
