import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';
import { rankRule, rankText } from '../copy/CopyRankItemUI.ts';

/** A player in the ranking of the alliances' war. */
export class AllianceFightRankListItemUI extends Box {
  readonly rankLab = this.add(ConvertLabel, { ...rankText, left: 0, width: 150 });
  readonly rankImg = this.add(Image, { left: 30, centerY: 0 });
  readonly nameLab = this.add(ConvertLabel, { ...rankText, left: 150, width: 300 });
  readonly serverLab = this.add(ConvertLabel, { ...rankText, left: 450, width: 190 });
  readonly scoreLab = this.add(ConvertLabel, { ...rankText, left: 640, width: 250 });
  readonly lineImg = this.add(Image, rankRule);

  constructor() {
    super();
    this.set({ width: 890, height: 112 });
  }
}
