import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';
import { columns, rowText } from './columns.ts';
import { RankRowUI } from './RankRowUI.ts';

/** A row of the rankings by power and by intimacy. */
export class RankingItemUI extends RankRowUI {
  readonly jobBox = this.add(Box, { ...columns.job, top: 0, bottom: 0 });
  readonly jobLab = this.jobBox.add(ConvertLabel, { ...rowText, centerX: 0 });
  readonly jobImg = this.jobBox.add(Image, { centerX: 0, centerY: 0, scale: 1.1, visible: false });
  readonly numLab = this.add(ConvertLabel, { ...rowText, ...columns.score, bold: true });
}
