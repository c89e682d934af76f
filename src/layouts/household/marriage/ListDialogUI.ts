import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog } from '../../../kit/index.ts';
import { plainRedFrame } from '../../shared/frames.ts';
import { GoldBoxUI } from './GoldBoxUI.ts';
import { bigButton, label } from './looks.ts';
import { PondUI } from './PondUI.ts';

/** Where the list lies in such a dialog. Each list spaces its rows so that it ends where the next would begin. */
export const listPlace = { centerX: 0, top: 162, bottom: 176, width: 880 } as const;

const notice = {
  left: 60,
  right: 60,
  top: 280,
  align: 'center',
  wordWrap: true,
  leading: 16,
  bold: true,
  color: '#bf3a2b',
} as const;

/** What the received proposals and the choice of a child share: the player's gold, a list's ground, one button below. */
export class ListDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, plainRedFrame);
  readonly goldNum = this.add(GoldBoxUI).numLab;
  readonly pond = this.add(PondUI, { left: 46, right: 46, top: 150, bottom: 170 });
  readonly noMessageTip = this.pond.add(ConvertLabel, { ...notice, visible: false });
  readonly btn = this.add(ScaleButton, { ...bigButton, centerX: 0, bottom: 52 });
  readonly btnLab = this.btn.add(ConvertLabel, label);

  constructor(title: string, action: string) {
    super();
    this.set({ width: 1000, height: 1500 });
    this.dialog.qvTitle = title;
    this.btnLab.qvKey = action;
  }

  /** With nothing to list the pond takes the button's room. */
  set isEmpty(isEmpty: boolean) {
    this.noMessageTip.visible = isEmpty;
    this.btn.visible = !isEmpty;
    this.pond.bottom = isEmpty ? 46 : 170;
  }
}
