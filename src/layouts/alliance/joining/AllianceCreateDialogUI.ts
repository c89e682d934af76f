import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { CheckBox, Dialog, HBox, Image, Label, TextInput } from '../../../kit/index.ts';
import { blueFrame, caption, field } from '../../shared/frames.ts';
import { redButton, tick, value, word, writing } from '../members/parts.ts';

const bed = { ...field, left: 70, right: 70 } as const;

/** The form for founding an alliance. */
export class AllianceCreateDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '创建联盟' });
  readonly #nameTitle = this.add(HBox, { left: 74, top: 100 });
  readonly nameTitleLab = this.#nameTitle.add(ConvertLabel, { ...word, qvKey: '联盟名称', qvRightKey: '：' });
  readonly needLab = this.#nameTitle.add(ConvertLabel, { ...value, qvLeftKey: '（', qvKey: '必填', qvRightKey: '）' });
  readonly nameBox = this.add(Image, { ...bed, top: 160, height: 104 });
  readonly nameTextInput = this.nameBox.add(TextInput, { ...writing, maxChars: 8, ariaLabel: '联盟名称' });
  readonly slogonTitleLab = this.add(ConvertLabel, { ...word, left: 74, top: 304, qvKey: '对外宣言', qvRightKey: '：' });
  readonly slogonBox = this.add(Image, { ...bed, top: 364, height: 180 });
  readonly slogonOutTextInput = this.slogonBox.add(new TextInput(true), {
    ...writing,
    top: 36,
    maxChars: 40,
    ariaLabel: '对外宣言',
  });
  readonly #door = this.add(HBox, { centerX: 0, top: 584, space: 24, align: 'middle' });
  readonly allowLab = this.#door.add(ConvertLabel, { ...word, qvKey: '允许其他玩家随机加入' });
  readonly allowRandomJoinCheckBox = this.#door.add(CheckBox, { ...tick, ariaLabel: '允许其他玩家随机加入' });
  readonly createBtn = this.add(ScaleButton, { ...redButton, centerX: 0, bottom: 130 });
  readonly createLab = this.createBtn.add(ConvertLabel, { ...caption, qvKey: '创建联盟' });
  readonly #cost = this.add(HBox, { centerX: 0, bottom: 60, space: 10, align: 'middle' });
  readonly wingImg = this.#cost.add(Image, { width: 58, height: 58, skin: 'item_19900_small_png' });
  readonly needWingLab = this.#cost.add(Label, value);

  constructor() {
    super();
    this.set({ width: 1000, height: 930 });
  }
}
