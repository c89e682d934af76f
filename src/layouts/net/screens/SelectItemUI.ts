import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

/** A game server in the picker. */
export class SelectItemUI extends Box {
  readonly itemG = this.add(Box, { width: 549, height: 74 });
  readonly btn = this.itemG.add(ScaleButton, { width: 549, height: 74, qvClickScale: 0.95 });
  readonly bg = this.btn.add(Image, { width: 549, height: 74, skin: 'def/assets/server/bg_server_item.png' });
  readonly nameLab = this.btn.add(ConvertLabel, { left: 60, centerY: -3, anchorY: 0.5, fontSize: 42, color: '#ffffff' });
  readonly stateLab = this.btn.add(ConvertLabel, { right: 60, centerY: -3, fontSize: 42, align: 'right' });

  constructor() {
    super();
    this.set({ width: 549, height: 74 });
  }
}
