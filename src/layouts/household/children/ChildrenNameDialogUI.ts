/*
 * Builds a small dialog with a name field, a button for a random name inside that field, and a
 * confirm and a cancel button. The frame's own close button is turned off, which leaves the two
 * lower buttons as the visible choices.
 */
import { qvConcatText } from '../../../app/text.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, TextInput } from '../../../kit/index.ts';
import { blueFrame, button, caption, goldButton } from '../../shared/frames.ts';

const way = { ...button, height: 76, bottom: 10 } as const;

/** Where the player gives a child a name. */
export class ChildrenNameDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '赐名', qvShowClose: false });
  readonly content = this.add(DialogContent);
  readonly nameBox = this.content.add(Box, { centerX: 0, top: 34, width: 640, height: 107 });
  readonly editName = this.nameBox.add(TextInput, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 36,
    color: '#f0e9de',
    align: 'center',
    maxChars: 7,
    ariaLabel: '赐名',
  });
  /**
   * Lies over the right end of the field, from 640 - 14 - 76 = 550 on, and is added after it so
   * that the field doesn't cover it. The name is centred and at most 7 characters long.
   */
  readonly randomBtn = this.nameBox.add(ScaleButton, {
    right: 14,
    centerY: 0,
    width: 76,
    height: 76,
    skin: 'btn_create_role_random_png',
    ariaLabel: '随机',
  });
  /**
   * The gold skin must come after the spread of `way`, which already brings the skin that the
   * cancel button keeps.
   */
  readonly confirmBtn = this.content.add(ScaleButton, { ...way, left: 100, skin: goldButton.skin });
  readonly confirmLab = this.confirmBtn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '确定' });
  readonly cancelBtn = this.content.add(ScaleButton, { ...way, right: 100 });
  readonly cancelLab = this.cancelBtn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '取消' });

  constructor() {
    super();
    this.set({ width: 900, height: 400 });
    // The prompt is plain text made by `qvConcatText`, whereas the labels get their words through
    // `qvKey`.
    this.editName.prompt = qvConcatText('请赐名');
  }
}
