/*
 * Groups a job's picture, a line about its bonus and a column for members, which starts empty.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, VBox } from '../../../kit/index.ts';
import { inlay } from '../../shared/frames.ts';
import { word } from '../members/parts.ts';

/** The members with one job in the line-up. */
export class AllianceFightLineupListItemUI extends Box {
  /**
   * Starts 40 lower than `jobImg`, so the picture rises above the background's upper edge.
   */
  readonly itemBg = this.add(Image, { ...inlay, left: 0, right: 0, top: 40 });
  readonly jobImg = this.add(Image, { centerX: 0, top: 0 });
  readonly bonusLab = this.add(ConvertLabel, { ...word, centerX: 0, top: 116, qvKey: 'X级联盟职位加成25%' });
  readonly memberInfoBox = this.add(VBox, { centerX: 0, top: 190 });

  constructor() {
    super();
    this.width = 890;
  }
}
