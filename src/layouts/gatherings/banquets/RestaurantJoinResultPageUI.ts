import { GameSize } from '../../../app/constants.ts';
import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

/** The host thanks his guest and gives him a reward. */
export class RestaurantJoinResultPageUI extends Box {
  readonly veil = this.add(BlackView, { alpha: 0.5 });
  readonly iconBox = this.add(StandRoleUI, { centerX: 0 });
  readonly chatBox = this.add(Image, {
    centerX: 0,
    width: 860,
    height: 150,
    skin: 'bg_prop_attach_png',
    sizeGrid: '30,30,56,30',
  });
  readonly tail = this.chatBox.add(Image, { centerX: -140, bottom: 4, skin: 'bg_prop_attach_tail_png' });
  readonly chatLab = this.chatBox.add(ConvertLabel, {
    centerX: 0,
    centerY: -13,
    fontSize: 42,
    color: '#4f2d1b',
    qvKey: '多谢大人来捧场，一点小礼不成敬意。',
  });
  readonly nameBox = this.add(Image, { centerX: 0, width: 760, height: 130, skin: 'bg_toast_png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: 0, fontSize: 50, bold: true, color: '#ffe9a8' });
  /** The servant who brings the present, in front of the host. */
  readonly boxImg = this.add(Image, { centerX: 0 });

  constructor() {
    super();
    this.onResize(() => {
      const { stretch } = GameSize;
      this.iconBox.set({ top: 310 * stretch, scale: 2.5 * stretch });
      this.chatBox.bottom = 1580 * stretch;
      this.nameBox.bottom = 70 * stretch;
      this.boxImg.set({ bottom: 225 * stretch, scale: stretch });
    });
  }
}
