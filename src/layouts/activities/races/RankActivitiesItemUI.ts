import { Box, Button, Image, Label } from '../../../kit/index.ts';
import { quietGround } from '../parts.ts';

/** The poster of a race. */
export class RankActivitiesItemUI extends Button {
  readonly ground = this.add(Box, quietGround(30, '#4d1013'));
  readonly bgImg = this.add(Image, { width: 1045, height: 515 });
  readonly timeLab = this.add(Label, { left: 52, centerY: 186, fontSize: 30, color: '#321c01' });
  readonly statusImg = this.add(Image, { right: 36, centerY: 186, width: 360, height: 46 });
  readonly statusLab = this.statusImg.add(Label, { centerX: 0, centerY: 0, fontSize: 26 });

  constructor() {
    super();
    this.set({ width: 1045, height: 515 });
  }
}
