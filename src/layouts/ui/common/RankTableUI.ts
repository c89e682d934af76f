/*
 * Puts a fixed row of column heads above a list that takes up the remaining height. Heads and rows
 * get their columns from the same shared module, and both boxes are 900 wide and centred, so that
 * the heads stand over their columns.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, List } from '../../../kit/index.ts';
import { inlay } from '../../shared/frames.ts';
import { CopyRankItemUI, rankColumns, rankRule, rankText } from '../../shared/CopyRankItemUI.ts';

const head = { ...rankText, color: '#fff4af' } as const;

/** A ranking's rows under the heads of their columns. It takes the height of its place. */
export class RankTableUI extends Box {
  readonly bgImg = this.add(Image, { ...inlay, left: 0, right: 0, top: 0, bottom: 0 });
  readonly headBox = this.add(Box, { centerX: 0, width: 900, height: 112 });
  readonly rankNameLab = this.headBox.add(ConvertLabel, { ...head, ...rankColumns.rank, qvKey: '排名' });
  readonly nameLab = this.headBox.add(ConvertLabel, { ...head, ...rankColumns.name, qvKey: '玩家昵称' });
  readonly scoreNameLab = this.headBox.add(ConvertLabel, { ...head, ...rankColumns.score });
  readonly lineImg = this.headBox.add(Image, rankRule);
  /**
   * The top equals the height of the heads. In a table 1095 high the list gets 1095 - 112 - 10 =
   * 973.
   */
  readonly scoreList = this.add(new List(CopyRankItemUI), { centerX: 0, width: 900, top: 112, bottom: 10 });
  readonly emptyLab = this.add(ConvertLabel, { ...rankText, centerX: 0, fontSize: 36, qvKey: '暂无排名' });

  constructor() {
    super();
    // Sets no height, so the place must give one, for example by `top` and `bottom`.
    this.width = 920;
  }
}
