import { Box, Image, Label } from '../../../../kit/index.ts';
import { rankRule, rankText } from '../../../shared/CopyRankItemUI.ts';

export const columns = {
  rank: { left: 0, width: 124 },
  name: { left: 124, width: 310 },
  job: { left: 434, width: 206 },
  score: { left: 640, width: 256 },
} as const;
export const rowSize = { width: 896, height: 112 } as const;

/** A row of the yamen's ranking. */
export class YamunRankItemUI extends Box {
  readonly rankLab = this.add(Label, { ...rankText, ...columns.rank });
  readonly rankImg = this.add(Image, { left: 17, centerY: 0 });
  readonly userNameLab = this.add(Label, { ...rankText, ...columns.name });
  readonly jobLab = this.add(Label, { ...rankText, ...columns.job });
  readonly numLab = this.add(Label, { ...rankText, ...columns.score });
  readonly lineImg = this.add(Image, rankRule);

  constructor() {
    super();
    this.set(rowSize);
  }
}
