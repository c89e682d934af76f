import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, TextInput } from '../../../kit/index.ts';
import { blueFrame, button, caption } from '../../shared/frames.ts';

/** Where the player types a gift code. */
export class RedeemDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '兑换码' });
  readonly content = this.add(DialogContent);
  readonly inputText = this.content.add(TextInput, {
    centerX: 0,
    top: 70,
    width: 684,
    height: 107,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 36,
    color: '#f0e9de',
    prompt: '请输入兑换码获取奖励',
    promptColor: '#8a8378',
    align: 'center',
  });
  readonly redeemBtn = this.content.add(ScaleButton, {
    ...button,
    centerX: 0,
    bottom: 40,
    skin: 'def/assets/preload/btn_yellow.png',
  });
  readonly redeemLab = this.redeemBtn.add(ConvertLabel, { ...caption, qvKey: '兑换' });

  constructor() {
    super();
    this.set({ width: 900, height: 500 });
  }
}
