import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { FieldSceneryUI } from '../../shared/SceneryUI.ts';

const opaque = 'def/assets/basic/bg_dialog_content_blue.png';
const row = { left: 390, right: 30, fontSize: 34, color: '#e3dcca', wordWrap: true } as const;

/** A prisoner: who he is, and the rewards for questioning him. */
export class CellPrisonerInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '犯人详情',
    qvTitleBgImg: 'def/assets/basic/bg_dialog_title_blue.png',
  });
  readonly content = this.add(DialogContent);
  readonly field = this.content.add(Image, { ...inlay, left: 0, right: 0, top: 0, bottom: 0 });
  readonly cellImg = this.field.add(FieldSceneryUI, { skin: 'bg_cell_arrest_jpg' });
  readonly facts = this.content.add(Image, { ...inlay, left: 366, right: 20, top: 36, height: 330, skin: opaque });
  readonly prisonerImg = this.content.add(Image, { centerX: -240, bottom: 130 });
  readonly plate = this.content.add(Image, { left: 30, bottom: 20, width: 330, height: 110, ...inlay, skin: opaque });
  readonly nameLab = this.plate.add(Label, { centerX: 0, top: 10, fontSize: 36, color: '#ffde9a' });
  readonly titleLab = this.plate.add(Label, { centerX: 0, top: 60, fontSize: 28, color: '#e3dcca' });
  readonly costLab = this.content.add(Label, { ...row, top: 60 });
  readonly limitLab = this.content.add(Label, { ...row, top: 140 });
  readonly rewardTitleLab = this.content.add(Label, { ...row, top: 220 });
  readonly rewardLab = this.content.add(Label, { ...row, top: 280, leading: 12, color: '#24ff00' });

  constructor() {
    super();
    this.set({ width: 900, height: 860 });
    // Only a part of the picture shows, enlarged: in the whole one a torch and a chain would be right above his hat.
    this.cellImg.el.style.backgroundSize = '190%';
  }
}
