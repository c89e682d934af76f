import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { columns, rowText } from './columns.ts';
import { RankRowUI } from './RankRowUI.ts';

/** A row of the ranking by campaign progress. */
export class StageRankingItemUI extends RankRowUI {
  readonly numLab = this.add(ConvertLabel, { ...rowText, ...columns.stage, bold: true });
}
