/*
 * Lays out the form for offering a child in marriage: the player's child on the left card, the
 * sought partner on the right, and a list of presents below. The right card also holds the choice
 * between one named player and the whole server, with a field for the player's number. The field
 * initialisers build the tree in their order, and then the constructor adds the two options.
 */
import { qvConcatText } from '../../../app/text.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image, Label, List, RadioGroup, TextInput } from '../../../kit/index.ts';
import { plainRedFrame } from '../../shared/frames.ts';
import { light, written } from './looks.ts';
import { BigNicheUI } from './NicheUI.ts';
import { presentList, ProposeReqListItemUI } from './ProposeReqListItemUI.ts';

/**
 * Two cards fit side by side in the width of 1000: the left one spans 50 to 496 and the right one
 * 504 to 950, which leaves a gap of 8.
 */
const card = { top: 80, width: 446, height: 700 } as const;
const niche = { centerX: 0, top: 28 } as const;

/** The form for a child's proposal: to whom, and with which present. */
export class MarriageProposeReqDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...plainRedFrame, qvTitle: '提亲' });
  readonly ownBox = this.add(Box, { ...card, left: 50 });
  readonly ownBg = this.ownBox.add(Image, { skin: 'bg_marriage_side_png' });
  readonly niche = this.ownBox.add(BigNicheUI, niche);
  readonly chPropertyLab = this.ownBox.add(Label, { ...written, centerX: 0, top: 470 });
  readonly chFatherLab = this.ownBox.add(Label, { ...written, centerX: 0, top: 550 });

  readonly objBox = this.add(Box, { ...card, right: 50 });
  readonly objBg = this.objBox.add(Image, { skin: 'bg_marriage_side_png' });
  readonly objNiche = this.objBox.add(BigNicheUI, niche);
  /**
   * This and the next field are second names for parts of `objNiche`, not new nodes, so `objNiche`
   * must be declared before them.
   */
  readonly sexImg = this.objNiche.iconImg;
  readonly objLevelLab = this.objNiche.degreeLab;
  readonly radioGroup = this.objBox.add(RadioGroup, { centerX: 10, top: 412 });
  readonly textInput = this.objBox.add(TextInput, {
    centerX: 0,
    bottom: 36,
    width: 370,
    height: 84,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 38,
    color: '#fff3cf',
    align: 'center',
    maxChars: 10,
    ariaLabel: '玩家编号',
  });
  readonly joyImg = this.add(Image, { centerX: 0, top: 226, skin: 'def/assets/marriage/icon_marriage_joy.png' });

  readonly choiceTipsLab = this.add(ConvertLabel, { ...light, centerX: 0, bottom: 476, qvKey: '请选择婚姻道具' });
  readonly choicePropList = this.add(new List(ProposeReqListItemUI), presentList);

  constructor() {
    super();
    this.set({ width: 1000, height: 1316 });
    this.objNiche.nameLab.text = qvConcatText('？');
    this.textInput.restrict = '0-9';
    this.textInput.prompt = qvConcatText('输入编号');
    for (const qvKey of ['指定提亲', '全服提亲']) {
      const option = this.radioGroup.add(ScaleButton, {
        width: 260,
        height: 80,
        skin: 'btn_marriage_option_png',
        qvClickScale: 1,
      });
      option.stateNum = 2;
      option.add(ConvertLabel, { ...written, left: 76, centerY: 0, qvKey });
    }
    // The index follows the order of the keys in the loop: 0 is a named player, 1 the whole
    // server. It is set after the loop, when the options exist.
    this.radioGroup.selectedIndex = 0;
  }
}
