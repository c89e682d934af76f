import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog } from '../../../kit/index.ts';
import { plainRedFrame } from '../../shared/frames.ts';
import { GoldBoxUI } from './GoldBoxUI.ts';
import { bigButton, label } from './looks.ts';
import { PondUI } from './PondUI.ts';

/** The place of the list in these dialogs. Each list has a `spaceY` with which the visible part ends between two rows. */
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

/** The common part of two dialogs, the received proposals and the choice of a child: the player's gold, a list, and a button. */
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

  /** While the list is empty its picture also fills the place of the button, which is hidden. */
  set isEmpty(isEmpty: boolean) {
    this.noMessageTip.visible = isEmpty;
    this.btn.visible = !isEmpty;
    this.pond.bottom = isEmpty ? 46 : 170;
  }
}
