import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../kit/index.ts';
import { rankText } from '../shared/CopyRankItemUI.ts';

/** The columns for rank, name and two values. */
export const damageColumns = [
  { left: 20, width: 100 },
  { left: 120, width: 360 },
  { left: 480, width: 180 },
  { left: 660, width: 180 },
] as const;

/** A member in the ranking of a fight. */
export class AllianceFightRankListItemUI extends Box {
  readonly rankLab = this.add(ConvertLabel, { ...rankText, ...damageColumns[0] });
  readonly rankImg = this.add(Image, { left: 25, centerY: 0 });
  readonly userName = this.add(ConvertLabel, { ...rankText, ...damageColumns[1] });
  readonly itemValue0 = this.add(ConvertLabel, { ...rankText, ...damageColumns[2] });
  readonly itemValue1 = this.add(ConvertLabel, { ...rankText, ...damageColumns[3] });

  constructor() {
    super();
    this.set({ width: 870, height: 112, skin: 'bg_rank_item_png' });
  }
}
