import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';
import { columns, rowText, rowWidth } from './columns.ts';

/** The common part of a ranking's rows: the rank with its medal, and the name, which is a button. */
export class RankRowUI extends Box {
  readonly bg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/world/rank/bg_rank_item.png' });
  readonly rankLab = this.add(ConvertLabel, { ...rowText, ...columns.rank, fontSize: 38 });
  readonly rankBox = this.add(Box, { ...columns.rank, top: 0, bottom: 0 });
  readonly rankImg = this.rankBox.add(Image, { centerX: 0, centerY: 0, visible: false });
  readonly btn = this.add(ScaleButton, { ...columns.name, top: 0, bottom: 0 });
  readonly userNameLab = this.btn.add(ConvertLabel, { ...rowText, centerX: 0, bold: true });

  constructor() {
    super();
    this.set({ width: rowWidth, height: 112 });
  }
}
