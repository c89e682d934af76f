import { qvConcatText } from '../../app/text.ts';
import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Dialog, Image, TextInput, VBox } from '../../kit/index.ts';
import { blueFrame, button, caption, inlay } from '../shared/frames.ts';

/** Finds a player by his number and shows the result. */
export class CodeJoinDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, blueFrame);
  readonly content = this.add(DialogContent);
  readonly askImg = this.content.add(Image, { centerX: 0, top: 10, skin: 'text_restaurant_number_png' });
  readonly searchEdit = this.content.add(TextInput, {
    left: 50,
    top: 100,
    width: 590,
    height: 107,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 35,
    color: '#ffffff',
    promptColor: '#8a8378',
    align: 'center',
    ariaLabel: '玩家编号',
    restrict: '0-9',
    maxChars: 10,
  });
  readonly searchBtn = this.content.add(ScaleButton, { ...button, right: 50, top: 111 });
  readonly searchLab = this.searchBtn.add(ConvertLabel, { ...caption, qvKey: '查询' });
  readonly foundImg = this.content.add(Image, { centerX: 0, top: 250, skin: 'text_restaurant_found_png' });
  readonly field = this.content.add(Image, { ...inlay, left: 50, right: 50, top: 340, bottom: 140 });
  readonly goBtn = this.content.add(ScaleButton, { ...button, right: 50, bottom: 30, visible: false });
  readonly goLab = this.goBtn.add(ConvertLabel, { ...caption, qvKey: '前往' });

  constructor(title: string) {
    super();
    this.set({ width: 1000, height: 1100 });
    this.dialog.qvTitle = title;
    this.searchEdit.prompt = qvConcatText('请输入玩家编号');
  }

  protected addFacts(): VBox {
    return this.field.add(VBox, { left: 70, centerY: 0, space: 36, visible: false });
  }
}
