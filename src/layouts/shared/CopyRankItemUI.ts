import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../kit/index.ts';

/** The columns of a ranking in a dialog. */
export const rankColumns = {
  rank: { left: 0, width: 150 },
  name: { left: 150, width: 350 },
  score: { left: 500, width: 400 },
} as const;
export const rankText = { centerY: 0, fontSize: 32, color: '#c8c8c8', align: 'center' } as const;
export const rankRule = { left: 10, right: 10, bottom: 0, skin: 'def/assets/basic/blue_line.png' } as const;

/** A row of the rankings in dialogs: the rank under its medal, the name, which is a button, and the score. */
export class CopyRankItemUI extends Box {
  readonly rankLab = this.add(ConvertLabel, { ...rankText, ...rankColumns.rank });
  readonly rankBox = this.add(Box, { ...rankColumns.rank, top: 0, bottom: 0 });
  readonly rankImg = this.rankBox.add(Image, { centerX: 0, centerY: 0, visible: false });
  readonly btn = this.add(ScaleButton, { ...rankColumns.name, top: 0, bottom: 0 });
  readonly userNameLab = this.btn.add(ConvertLabel, { ...rankText, centerX: 0 });
  readonly numLab = this.add(ConvertLabel, { ...rankText, ...rankColumns.score });
  readonly lineImg = this.add(Image, rankRule);

  constructor() {
    super();
    this.set({ width: 900, height: 112 });
  }
}
