import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';

/** One recipe, by what it makes. */
export class PropMergeListItemUI extends Box {
  readonly bgImg = this.add(Image, { width: 298, height: 376, skin: 'def/assets/prop/bg_prop_merge_item.png' });
  readonly titleLab = this.add(Label, { centerX: 0, top: 14, fontSize: 30, color: '#fff3cf' });
  readonly iconBox = this.add(Box, { centerX: 0, top: 86, width: 165, height: 165 });
  readonly icon = this.iconBox.add(new PropItem(undefined, 0, { click: true }));
  readonly mergeBtn = this.add(ScaleButton, { centerX: 0, bottom: 22, width: 219, height: 86, skin: 'btn_yellow_png' });
  readonly mergeLab = this.mergeBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 38,
    font: 'button_font',
    qvKey: '合成',
  });
  readonly tipImg = this.mergeBtn.add(Image, { right: 4, top: 2, skin: 'icon_red_point_png', visible: false });
  readonly limitImg = this.add(Image, { skin: 'zhs/assets/prop/merge_tip.png', visible: false, mouseEnabled: false });

  constructor() {
    super();
    this.set({ width: 298, height: 376 });
  }
}
