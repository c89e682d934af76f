import { GameSize } from '../../../app/constants.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';
import { button, caption, field } from '../../shared/frames.ts';

const bed = { ...field, left: 610, width: 375, height: 58 } as const;
const value = { left: 20, centerY: 0, fontSize: 30 } as const;

/** One of the three assets. */
export class StewardListItemUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/home/steward/bg_steward_item.png',
    sizeGrid: '90,40,40,40',
  });
  readonly itemTitleLab = this.add(ConvertLabel, { left: 40, top: 22, fontSize: 32 });
  readonly view = this.add(Box, { left: 22, top: 92, bottom: 32, width: 565, clip: true });
  readonly itemTagImg = this.view.add(Image, { centerY: 0, width: 565, height: 330 });

  readonly amountBox = this.add(Image, bed);
  readonly itemAmountLab = this.amountBox.add(ConvertLabel, value);
  readonly incomeBox = this.add(Image, bed);
  readonly itemIncomeLab = this.incomeBox.add(ConvertLabel, { ...value, color: '#24ff00' });
  readonly itemConsumeBox = this.add(Image, { ...bed, visible: false });
  readonly itemConsumeLab = this.itemConsumeBox.add(ConvertLabel, { ...value, color: '#ff4e00' });

  readonly funBtn = this.add(Box, { right: 24, bottom: 30, width: 219, height: 86 });
  readonly funBtnImg = this.funBtn.add(ScaleButton, { ...button, skin: 'btn_yellow_png' });
  readonly funBtnLab = this.funBtnImg.add(ConvertLabel, { ...caption, qvKey: '经营' });

  constructor() {
    super();
    this.width = 1009;
    this.fit();
  }

  /** Makes the row lower on a short screen, so that all three assets can be seen at once. */
  fit(): void {
    const { isShort } = GameSize;
    this.height = isShort ? 390 : 454;
    const step = isShort ? 62 : 72;
    for (const [i, field] of [this.amountBox, this.incomeBox, this.itemConsumeBox].entries()) field.top = 92 + i * step;
  }
}
