import { Box, Image } from '../../../kit/index.ts';

/** The rewards of a charge target: all of them, or those of which one can be chosen. */
export class ChargeActivityItemUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/home/chargeActivies/bg_charge_gq_award.png',
    sizeGrid: '60,60,60,60',
  });
  readonly titleImg = this.add(Image, {
    centerX: 0,
    y: 15,
    skin: 'zhs/assets/home/chargeActivies/text_charge_choice_special_award.png',
  });
  readonly containerBox = this.add(Box, { centerX: 0, top: 72, bottom: 28, width: 520 });
  readonly awardBox = this.containerBox.add(Box, { centerY: 0, width: 520 });

  constructor() {
    super();
    this.set({ width: 617, height: 238 });
  }
}
