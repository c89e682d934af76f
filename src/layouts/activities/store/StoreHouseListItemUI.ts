import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { button, caption } from '../../shared/frames.ts';

/** A tool of a store event: what it is, and what it scores. */
export class StoreHouseListItemUI extends Box {
  readonly bgImg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'bg_list_activity_item_png',
    sizeGrid: '60,60,60,60',
  });
  readonly body = this.add(Box, { left: 0, right: 0, bottom: 0, height: 236 });
  readonly prop = this.body.add(new PropItem(), { left: 30, top: 32 });
  readonly nameLab = this.body.add(Label, { left: 216, top: 28, fontSize: 36, bold: true, color: '#ffe9a8' });
  readonly scoreLab = this.body.add(Label, { left: 430, top: 34, fontSize: 30, color: '#24ff00' });
  readonly descLab = this.body.add(Label, {
    left: 216,
    top: 84,
    width: 420,
    fontSize: 28,
    leading: 6,
    wordWrap: true,
    color: '#e3dcca',
  });
  readonly btn = this.body.add(ScaleButton, { ...button, right: 26, top: 72, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '选择' });

  constructor() {
    super();
    this.set({ width: 900, height: 236 });
  }
}
