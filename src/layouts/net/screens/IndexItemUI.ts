import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box } from '../../../kit/index.ts';

/** A tab of the server picker. */
export class IndexItemUI extends Box {
  readonly itemG = this.add(Box, { width: 252, height: 85 });
  readonly btn = this.itemG.add(ScaleButton, {
    width: 252,
    height: 85,
    stateNum: 2,
    skin: 'def/assets/server/btn_server_item.png',
  });
  readonly lab = this.btn.add(ConvertLabel, { centerX: 0, centerY: -7, anchorX: 0.5, anchorY: 0.5, fontSize: 50 });

  constructor() {
    super();
    this.set({ width: 252, height: 85 });
  }
}
