import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, TextInput } from '../../../kit/index.ts';
import { caption, goldButton, inlay } from '../../shared/frames.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** A page with nothing but a text field, at the top, where the phone's keyboard doesn't cover it. */
export class InputTextPageUI extends Box {
  readonly bg = this.add(SceneryUI, { skin: 'def/assets/guest/bg_guest_list.jpg' });
  readonly shape = this.add(Box, { ...fill, color: 'rgb(0 0 0 / .3)', ariaLabel: '关闭' });
  readonly barBox = this.add(Image, {
    ...inlay,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    left: 30,
    right: 30,
    top: 400,
    height: 130,
    mouseEnabled: true,
  });
  readonly textInput = this.barBox.add(TextInput, {
    left: 30,
    right: 360,
    top: 20,
    bottom: 20,
    maxChars: 40,
    fontSize: 36,
    color: '#f0e9de',
    prompt: '点击这里输入信息',
    promptColor: '#8a8378',
  });
  readonly limitLab = this.barBox.add(Label, { right: 260, centerY: 0, fontSize: 28, color: '#a99f8f' });
  readonly btn = this.barBox.add(ScaleButton, { ...goldButton, right: 20, centerY: 0 });
  readonly btnLab = this.btn.add(ConvertLabel, caption);

  constructor() {
    super();
    this.set(fill);
  }
}
