import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame, field } from '../../shared/frames.ts';
import { AllianceBuildListItemUI } from './AllianceBuildListItemUI.ts';

/** The ways to build, under the player's gold. */
export class AllianceBuildDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '每日建设' });
  readonly wingBox = this.add(Image, { ...field, left: 60, top: 70, width: 300, height: 64 });
  readonly wingImg = this.wingBox.add(Image, { left: 4, centerY: 0, width: 72, height: 72, skin: 'item_19900_png' });
  readonly wingLabel = this.wingBox.add(Label, { left: 90, centerY: 0, fontSize: 34, color: '#ffe9a8' });
  readonly list = this.add(new List(AllianceBuildListItemUI), { centerX: 0, top: 150, bottom: 44, width: 880, spaceY: 10 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1100 });
  }
}
