import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';
import { button, caption, field } from '../../dialog/frames.ts';

const bed = { ...field, left: 610, width: 375, height: 58 } as const;
const value = { left: 20, centerY: 0, fontSize: 30 } as const;

/** One of the three assets. */
export class StewardListItemUI extends Box {
  readonly bg = this.add(Image, { width: 1009, height: 454, skin: 'def/assets/home/steward/bg_steward_item.png' });
  readonly itemTitleLab = this.add(ConvertLabel, { left: 40, top: 18, fontSize: 32 });
  readonly itemTagImg = this.add(Image, { left: 22, top: 92, width: 565, height: 330 });

  readonly amountBox = this.add(Image, { ...bed, top: 92 });
  readonly itemAmountLab = this.amountBox.add(ConvertLabel, value);
  readonly incomeBox = this.add(Image, { ...bed, top: 164 });
  readonly itemIncomeLab = this.incomeBox.add(ConvertLabel, { ...value, color: '#24ff00' });
  readonly itemConsumeBox = this.add(Image, { ...bed, top: 236, visible: false });
  readonly itemConsumeLab = this.itemConsumeBox.add(ConvertLabel, { ...value, color: '#ff4e00' });

  readonly funBtn = this.add(Box, { right: 24, bottom: 30, width: 219, height: 86 });
  readonly funBtnImg = this.funBtn.add(ScaleButton, { ...button, skin: 'btn_yellow_png' });
  readonly funBtnLab = this.funBtnImg.add(ConvertLabel, { ...caption, qvKey: '经营' });

  constructor() {
    super();
    this.set({ width: 1009, height: 454 });
  }
}
