/*
 * Splits a tall dialog into two parts. The upper one shows the player's gold, a child's niche and
 * two lines about the child; the lower one shows a heading and the list of proposals over a
 * ground.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Label, List, VBox } from '../../../kit/index.ts';
import { plainRedFrame } from '../../shared/frames.ts';
import { GoldBoxUI } from './GoldBoxUI.ts';
import { light } from './looks.ts';
import { NicheUI } from './NicheUI.ts';
import { PondUI } from './PondUI.ts';
import { ProposeRecListItemUI } from './ProposeRecListItemUI.ts';

/** The proposals to the whole server that a child can accept. */
export class MarriageProposeRecDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...plainRedFrame, qvTitle: '招亲对象' });
  readonly childBox = this.add(Box, { left: 0, right: 0, top: 0, height: 420 });
  /**
   * These values replace the box's own place of 84 and 78, which would lie over the niche.
   */
  readonly goldBox = this.childBox.add(GoldBoxUI, { left: 600, top: 96 });
  readonly wingNumLab = this.goldBox.numLab;
  /**
   * Sticks out to the right of the gold box, up to 600 + 270 + 56 = 926 of the dialog's 1000.
   */
  readonly addWingBtn = this.goldBox.add(ScaleButton, {
    right: -56,
    centerY: 0,
    skin: 'def/assets/basic/btn_add.png',
    ariaLabel: '充值',
  });
  readonly niche = this.childBox.add(NicheUI, { left: 82, top: 80 });
  readonly lines = this.childBox.add(VBox, { left: 352, top: 210, space: 30 });
  readonly fatherLab = this.lines.add(Label, light);
  readonly propertyLab = this.lines.add(Label, light);

  readonly reqObjLabl = this.add(ConvertLabel, {
    ...light,
    left: 62,
    top: 430,
    color: '#ffdc39',
    qvKey: '招亲对象',
    qvRightKey: '：',
  });
  readonly pond = this.add(PondUI, { left: 46, right: 46, top: 484, bottom: 46 });
  /**
   * Lies inside the ground with 14 free at each side, as (1000 - 46 - 46 - 880) / 2 = 14, 12 at
   * the top and 6 at the bottom. Move the two together.
   */
  readonly list = this.add(new List(ProposeRecListItemUI), { centerX: 0, top: 496, bottom: 52, width: 880, spaceY: 6 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1500 });
  }
}
