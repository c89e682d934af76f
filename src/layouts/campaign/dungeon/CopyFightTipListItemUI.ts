import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, RichText } from '../../../kit/index.ts';

/** A report from the fight: a player, his title, and what he has done. */
export class CopyFightTipListItemUI extends Box {
  readonly titleBox = this.add(HBox, { left: 50, centerY: 0, space: 50, align: 'middle' });
  readonly titleLab = this.titleBox.add(ConvertLabel, { fontSize: 28, color: '#ffffff' });
  readonly jobBox = this.titleBox.add(Box, { width: 160, height: 41 });
  readonly jobImg = this.jobBox.add(Image, { centerY: 0, scale: 0.6 });
  readonly infoLab = this.add(RichText, { x: 500, width: 580, height: 40, valign: 'middle' });

  constructor() {
    super();
    this.set({ width: 1080, height: 40 });
  }
}
