import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';
import { quietGround, redDot } from '../parts.ts';

const title = { fontSize: 34, color: '#f0e9de', qvRightKey: '：' } as const;
const value = { fontSize: 34, color: '#24ff00' } as const;

/** One time-limited activity. */
export class TimeLimitRewardItemUI extends Box {
  readonly ground = this.add(Box, quietGround(30, '#351c3d'));
  readonly bgImg = this.add(Image, { skin: 'bg_time_limit_reward_item_png' });
  readonly nameLab = this.add(Label, { left: 56, top: 30, fontSize: 56, font: 'title_font' });
  readonly dateBox = this.add(HBox, { left: 56, top: 122 });
  readonly dateTitleLab = this.dateBox.add(ConvertLabel, { ...title, qvKey: '活动日期' });
  readonly dataLab = this.dateBox.add(Label, value);
  readonly timeBox = this.add(HBox, { left: 56, top: 178 });
  readonly timeTitleLab = this.timeBox.add(ConvertLabel, { ...title, qvKey: '活动结束倒计时' });
  readonly timeLab = this.timeBox.add(Label, value);
  readonly btn = this.add(ScaleButton, { ...button, right: 44, top: 112, width: 255, height: 100 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '进入活动' });
  readonly btnTipImg = this.add(Image, { ...redDot, right: 34, top: 100 });

  constructor() {
    super();
    this.set({ width: 1040, height: 260 });
  }
}
