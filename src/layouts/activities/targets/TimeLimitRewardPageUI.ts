import { Box, Image, List } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { StewardNoteUI } from '../../shared/StewardNoteUI.ts';
import { overNote } from '../parts.ts';
import { TimeLimitRewardItemUI } from './TimeLimitRewardItemUI.ts';

export class TimeLimitRewardPageUI extends Box {
  readonly bgImg = this.add(SceneryUI, { skin: 'bg_time_limit_reward_jpg' });
  readonly prizesImg = this.add(Image, { centerX: 0, bottom: 0, skin: 'bg_time_limit_reward_prizes_png' });
  readonly tipImg = this.add(Image, { centerX: 0, top: 280, skin: 'bg_time_limit_reward_tip_png' });
  readonly list = this.add(new List(TimeLimitRewardItemUI), { centerX: 0, width: 1040, top: 380, bottom: 80, spaceY: 30 });
  /** Hides the edge at which the list is cut off. */
  readonly sillImg = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 84,
    skin: 'bg_time_limit_reward_sill_png',
    sizeGrid: '30,0,10,0',
  });
  readonly overNote = this.add(StewardNoteUI, overNote);
  readonly closeBtn = this.add(CloseBtnUI, { top: -20 });
}
