import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame, button, caption } from '../../shared/frames.ts';
import { TimeLimitRewardItemDialogItemUI } from './TimeLimitRewardItemDialogItemUI.ts';

export class TimeLimitRewardItemDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvBgImg: 'bg_time_limit_reward_item_page_png', qvShowTitle: false });
  readonly titleImg = this.add(Image, { centerX: 0, top: -70, skin: 'bg_time_limit_reward_item_title_png' });
  readonly titleLab = this.titleImg.add(Label, { centerX: 0, centerY: -4, fontSize: 60, font: 'title_font' });
  readonly list = this.add(new List(TimeLimitRewardItemDialogItemUI), {
    centerX: 0,
    width: 893,
    top: 90,
    bottom: 160,
    spaceY: 14,
  });
  readonly overLab = this.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 48,
    color: '#fff3cf',
    qvKey: '活动已结束',
    visible: false,
  });
  readonly rankBtn = this.add(ScaleButton, { ...button, centerX: 0, bottom: 44, width: 255, height: 100 });
  readonly rankLab = this.rankBtn.add(ConvertLabel, { ...caption, qvKey: '玩家进度' });

  constructor() {
    super();
    this.set({ width: 925, height: 1600 });
  }
}
