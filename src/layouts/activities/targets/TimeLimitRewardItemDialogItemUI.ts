import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { RewardGrid } from '../../../ui/common/RewardGrid.ts';
import { button, caption } from '../../shared/frames.ts';
import { takenStamp } from '../../shared/takenStamp.ts';

const text = { fontSize: 32, color: '#f0e9de' } as const;

/** One target of a time-limited activity. */
export class TimeLimitRewardItemDialogItemUI extends Box {
  readonly bgImg = this.add(Image, { skin: 'bg_time_limit_reward_item_list_item_png' });
  readonly titleLab = this.add(Label, { left: 62, top: 14, fontSize: 38, bold: true, color: '#ffe9a8' });
  readonly list = this.add(new RewardGrid(4), { centerX: 0, top: 96 });
  readonly conditionLab = this.add(ConvertLabel, {
    ...text,
    left: 62,
    top: 280,
    color: '#ffe9a8',
    qvKey: '领取条件',
    qvRightKey: '：',
  });
  readonly conditionBox = this.add(HBox, { left: 62, top: 326 });
  readonly nameLab = this.conditionBox.add(Label, text);
  readonly valueLab = this.conditionBox.add(Label, text);
  readonly btn = this.add(ScaleButton, { ...button, right: 54, bottom: 28, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '领取' });
  readonly stateImg = this.add(Image, { ...takenStamp, right: 54, bottom: 4, mouseEnabled: false });

  constructor() {
    super();
    this.set({ width: 893, height: 398 });
  }
}
