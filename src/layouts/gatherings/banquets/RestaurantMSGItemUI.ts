import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

const line = { left: 110, fontSize: 32, color: '#f0e9de' } as const;

class NumberedUI extends Box {
  readonly bg = this.add(Image, { skin: 'bg_restaurant_msg_png' });
  readonly badge = this.add(Image, { left: 28, top: 24, width: 64, height: 64, skin: 'def/assets/basic/bg_good_left.png' });
  readonly indexLab = this.badge.add(Label, { centerX: 0, centerY: -1, fontSize: 32, bold: true, color: '#ffffff' });

  constructor() {
    super();
    this.set({ width: 880, height: 240 });
  }
}

/** A banquet that the player has held. */
export class RestaurantMSGRecordItemUI extends NumberedUI {
  readonly infoLab = this.add(Label, { ...line, top: 36, color: '#ffe9a8' });
  readonly timeLab = this.add(Label, { ...line, top: 98 });
  readonly resultLab = this.add(Label, { ...line, top: 160 });
}

/** A player who has spoilt one of the player's banquets. */
export class RestaurantMSGEnemieItemUI extends NumberedUI {
  readonly titleLab = this.add(Label, { ...line, top: 36, color: '#ffe9a8' });
  readonly deedLab = this.add(ConvertLabel, { ...line, top: 90, qvKey: '竟然在宴会中放老鼠捣乱，把宾客都吓跑了！' });
  readonly infoLab = this.add(Label, { ...line, top: 160 });
  readonly btn = this.add(ScaleButton, { ...button, left: 340, top: 138, skin: 'btn_red_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, fontSize: 36, qvKey: '前往赴宴' });
  readonly timeLab = this.add(Label, { right: 36, top: 162, fontSize: 30, color: '#d3b98a' });
}
