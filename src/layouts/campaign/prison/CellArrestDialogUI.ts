import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, Label } from '../../../kit/index.ts';
import { blueFrame, inlay, text } from '../../shared/frames.ts';

/** Tells which boss has been arrested. */
export class CellArrestDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '犯人详情', qvShowClose: false });
  readonly content = this.add(DialogContent);
  readonly cellBox = this.content.add(Box, { centerX: 0, top: 0, width: 800, height: 850, clip: true });
  readonly cellImg = this.cellBox.add(Image, { centerX: 0, bottom: 0, skin: 'bg_cell_arrest_jpg' });
  readonly prisonerImg = this.cellBox.add(Image, { centerX: 0, bottom: 40 });
  readonly arrestImg = this.cellBox.add(Image, {
    right: 60,
    bottom: 60,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'icon_cell_arrest_png',
  });
  readonly textBox = this.content.add(Image, { ...inlay, centerX: 0, bottom: 0, width: 800, height: 170 });
  readonly nameTitleLab = this.textBox.add(Label, { ...text, left: 30, right: 30, centerY: 0, fontSize: 36 });

  constructor() {
    super();
    this.set({ width: 900, height: 1150 });
  }
}
