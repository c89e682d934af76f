import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, TextInput } from '../../../kit/index.ts';
import { blueFrame, button, caption } from '../../shared/frames.ts';

/** Where the player writes the slogan that stands beside his title in the palace. */
export class SetSlogonDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '设置宣言' });
  readonly content = this.add(DialogContent);
  readonly inputBox = this.content.add(Image, {
    centerX: 0,
    top: 20,
    width: 780,
    height: 200,
    skin: 'def/assets/prop/bg_prop_slogon.png',
  });
  readonly textInput = this.inputBox.add(new TextInput(true), {
    left: 40,
    right: 40,
    top: 40,
    bottom: 40,
    maxChars: 20,
    fontSize: 36,
    color: '#ffffff',
    promptColor: '#8a8378',
    align: 'center',
  });
  readonly btn = this.content.add(ScaleButton, { ...button, centerX: 0, bottom: 20 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '确定' });

  constructor() {
    super();
    this.set({ width: 900, height: 500 });
  }
}
