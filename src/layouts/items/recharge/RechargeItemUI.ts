import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image, Label } from '../../../kit/index.ts';

/** A pack of gold. The tag shows until the first purchase of the pack, which brings twice as much. */
export class RechargeItemUI extends ScaleButton {
  readonly icon = this.add(Image, { centerX: 0, bottom: 104, mouseEnabled: false });
  readonly wingNumLab = this.add(Label, { centerX: 0, top: 25, fontSize: 48, color: '#ffe9a8' });
  readonly priceLab = this.add(Label, { centerX: 0, bottom: 20, height: 70, valign: 'middle', fontSize: 56, color: '#ffffff' });
  readonly tagImg = this.add(Image, {
    left: 0,
    top: 0,
    width: 135,
    height: 136,
    skin: 'zhs/assets/recharge/icon_double_recharge.png',
  });

  constructor() {
    super();
    this.set({ width: 486, height: 349, skin: 'def/assets/recharge/bg_recharge_item.png' });
    this.qvClickScale = 0.95;
  }
}
