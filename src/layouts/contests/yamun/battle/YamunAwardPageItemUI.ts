import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { Box, Button, Image } from '../../../../kit/index.ts';

/** A card that the player turns over to see his prize. */
export class YamunAwardPageItemUI extends Box {
  readonly btn = this.add(Button, {
    centerX: 0,
    centerY: 0,
    width: 281,
    height: 294,
    anchorX: 0.5,
    anchorY: 0.5,
    ariaLabel: '翻牌',
  });
  readonly bg = this.btn.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/world/yamun/icon_yamun_pai_fan.png',
  });
  readonly iconG = this.btn.add(Box, { x: 141, y: 120, width: 160, height: 160, anchorX: 0.5, anchorY: 0.5 });
  readonly infoLab = this.btn.add(ConvertLabel, {
    centerX: 0,
    y: 221,
    fontSize: 32,
    color: '#fff2a9',
    stroke: 6,
    strokeColor: '#843800',
    visible: false,
  });

  constructor() {
    super();
    this.set({ width: 281, height: 294 });
  }
}
