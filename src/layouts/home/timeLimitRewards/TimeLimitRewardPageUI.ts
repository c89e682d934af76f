/*
 * Lays out a reward page whose heading stays near the top while the list takes the remaining
 * height: with 380 above and 80 below, a page 1920 high gives it 1460.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, List } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../item/CloseBtnUI.ts';
import { SceneryUI } from '../../item/SceneryUI.ts';
import { overNote } from '../activities/parts.ts';
import { TimeLimitRewardItemUI } from './TimeLimitRewardItemUI.ts';

export class TimeLimitRewardPageUI extends Box {
  readonly bgImg = this.add(SceneryUI, { skin: 'bg_time_limit_reward_jpg' });
  readonly tipImg = this.add(Image, { centerX: 0, top: 280, skin: 'bg_time_limit_reward_tip_png' });
  readonly list = this.add(new List(TimeLimitRewardItemUI), { centerX: 0, width: 1040, top: 380, bottom: 80, spaceY: 30 });
  /**
   * Added after the list, so this note and the close button lie over the rows.
   */
  readonly overLab = this.add(ConvertLabel, overNote);
  readonly closeBtn = this.add(CloseBtnUI);
}
