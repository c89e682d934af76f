import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label } from '../../../../kit/index.ts';
import { GuestItem } from '../../../../ui/common/GuestItem.ts';
import { addButton, addValue } from '../../../shared/rowParts.ts';
import { fill, orange } from '../parts.ts';

/** A hero who can be sent, or who was sent today already. */
export class YamunChallengeItemUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'def/assets/prop/bg_prop_guest_item.png' });
  readonly iconG = this.add(Box, { left: 20, centerY: 0, width: 160, height: 166 });
  readonly card = this.iconG.add(GuestItem, { itemHeight: 166, mouseEnabled: false });
  readonly titleLab = this.add(Label, { left: 205, top: 20, fontSize: 34, color: orange });
  readonly levelNumLab = addValue(this, '等级', { left: 205, top: 68 });
  readonly tallentLab = addValue(this, '资质', { left: 205, top: 108 });
  readonly attributeLab = addValue(this, '属性', { left: 205, top: 148 });
  readonly btn = addButton(this, '派遣', { right: 20, centerY: 0, skin: 'btn_yellow_png' });
  readonly stateBox = this.add(ConvertLabel, { right: 70, centerY: 0, fontSize: 38, color: '#c8c8c8', qvKey: '已出使' });

  constructor() {
    super();
    this.set({ width: 896, height: 200 });
  }
}
