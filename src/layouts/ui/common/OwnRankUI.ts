/*
 * Shows the player's name on one line, and rank and score side by side on the next. Every value
 * follows its caption in a row box, so it moves along when a translated caption is longer or
 * shorter.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { field } from '../../shared/frames.ts';

const title = { fontSize: 36, color: '#ffffff', qvRightKey: '：' } as const;
const value = { fontSize: 36, color: '#24ff00' } as const;

/** The player's own line under a ranking. */
export class OwnRankUI extends Box {
  readonly bgImg = this.add(Image, { ...field, left: 0, right: 0, top: 0, bottom: 0 });
  readonly nameBox = this.add(HBox, { left: 60, top: 28 });
  readonly nameTitleLab = this.nameBox.add(ConvertLabel, { ...title, qvKey: '昵称' });
  readonly userNameLab = this.nameBox.add(Label, { ...value, color: '#fff4af' });
  readonly rankBox = this.add(HBox, { left: 60, top: 96 });
  readonly rankTitleLab = this.rankBox.add(ConvertLabel, { ...title, qvKey: '排名' });
  readonly userRankLab = this.rankBox.add(Label, value);
  /**
   * Shares the rank's line, which has 400 - 60 = 340 for caption and number before it would reach
   * the score.
   */
  readonly scoreBox = this.add(HBox, { left: 400, top: 96 });
  /**
   * Has no key yet, because what is counted differs between rankings.
   */
  readonly scoreTitleLab = this.scoreBox.add(ConvertLabel, title);
  readonly userNumLab = this.scoreBox.add(Label, value);

  constructor() {
    super();
    this.set({ width: 920, height: 170 });
  }
}
