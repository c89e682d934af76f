import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image, TextInput } from '../../../../kit/index.ts';
import { blueFrame, button, caption } from '../../../shared/frames.ts';

const way = { ...button, height: 76, bottom: 10 } as const;

/** Where the player types a new name. */
export class ChangeNameDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '修改昵称',
    qvBgImg: 'def/assets/basic/bg_dialog_red.png',
    qvShowClose: false,
  });
  readonly content = this.add(DialogContent);
  readonly nameBox = this.content.add(Box, { centerX: 0, top: 40, width: 684, height: 107 });
  readonly editName = this.nameBox.add(TextInput, {
    left: 80,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 36,
    color: '#f0e9de',
    align: 'center',
  });
  readonly nameImg = this.nameBox.add(Image, {
    left: -30,
    centerY: 0,
    scale: 1.6,
    skin: 'def/assets/basic/gd_icon_change_name.png',
  });
  readonly confirmBtn = this.content.add(ScaleButton, { ...way, left: 100 });
  readonly confirmLab = this.confirmBtn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '确定' });
  readonly cancelBtn = this.content.add(ScaleButton, { ...way, right: 100 });
  readonly cancelLab = this.cancelBtn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '取消' });

  constructor() {
    super();
    this.set({ width: 900, height: 400 });
  }
}
