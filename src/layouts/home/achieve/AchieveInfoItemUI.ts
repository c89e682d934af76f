import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

const right = { right: 28, centerY: 0 } as const;

/** A stage of an achievement; `selectedBg` marks the current one. */
export class AchieveInfoItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'def/assets/achieve/bg_achieve_info_item.png' });
  readonly selectedBg = this.add(Image, { skin: 'def/assets/achieve/bg_achieve_info_item_selected.png', visible: false });
  readonly topBox = this.add(HBox, { left: 32, top: 40 });
  readonly titleLab = this.topBox.add(ConvertLabel, { fontSize: 34 });
  readonly numLab = this.topBox.add(Label, { fontSize: 34 });
  readonly bottomLab = this.add(ConvertLabel, { left: 32, top: 106, fontSize: 34 });

  readonly btn = this.add(ScaleButton, { ...button, ...right, skin: 'btn_yellow_png', visible: false });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '领取' });
  readonly gettedImg = this.add(Image, { ...right, skin: 'zhs/assets/basic/icon_getted.png', visible: false });
  readonly stateBox = this.add(Box, { ...right, width: 217, height: 86 });
  readonly stateLab = this.stateBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 34, qvKey: '未完成' });

  constructor() {
    super();
    this.set({ width: 908, height: 191 });
  }
}
