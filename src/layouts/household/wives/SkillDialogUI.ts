import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Label, List } from '../../../kit/index.ts';
import { plainRedFrame } from '../../shared/frames.ts';
import { SkillItemUI } from './SkillItemUI.ts';

/** A wife's six skills. */
export class SkillDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...plainRedFrame, qvTitle: '红颜技能' });
  readonly expBox = this.add(HBox, { centerX: 0, top: 84 });
  readonly expTitleLab = this.expBox.add(ConvertLabel, {
    fontSize: 38,
    color: '#fff3cf',
    qvKey: '红颜经验',
    qvRightKey: '：',
  });
  readonly expNumLab = this.expBox.add(Label, { fontSize: 38, color: '#24ff00' });
  readonly skillList = this.add(new List(SkillItemUI), { centerX: 0, top: 154, bottom: 104, width: 900, spaceY: 8 });
  readonly tipLab = this.add(ConvertLabel, {
    centerX: 0,
    bottom: 44,
    fontSize: 30,
    color: '#ffdc39',
    qvKey: '*魅力值影响红颜经验产出',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1495 });
  }
}
