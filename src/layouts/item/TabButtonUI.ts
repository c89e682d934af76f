import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Button } from '../../kit/index.ts';

/** A tab over a page's content; the one that is selected is golden. */
export class TabButtonUI extends Button {
  readonly lab = this.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 36, font: 'tab_font' });

  constructor() {
    super();
    this.set({ width: 250, height: 88, skin: 'btn_yellow_red_png' });
    this.stateNum = 2;
  }
}
