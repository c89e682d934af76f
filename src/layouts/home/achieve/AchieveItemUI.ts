import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Image } from '../../../kit/index.ts';
import { field } from '../../shared/frames.ts';

/** An achievement: the player's progress, and how many of its stages have been claimed. */
export class AchieveItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 491, height: 189, skin: 'def/assets/achieve/bg_achieve_item.png' });
  /** Shows while a reward can be claimed. */
  readonly readyImg = this.btn.add(Image, {
    left: 0,
    top: 0,
    skin: 'def/assets/achieve/bg_achieve_item_ready.png',
    visible: false,
  });
  readonly tagImg = this.btn.add(Image, { left: 18, top: 10, width: 132, height: 132 });
  readonly pb = this.btn.add(TweenProgressBar, { left: 32, top: 153, skin: 'def/assets/achieve/bg_achieve_pb.png' });
  readonly labelBox = this.btn.add(Box, { left: 170, right: 30, top: 0, bottom: 0 });
  readonly topLab = this.labelBox.add(ConvertLabel, { centerX: 0, top: 36, fontSize: 34, color: '#f5d491' });
  readonly countBg = this.labelBox.add(Image, { ...field, left: -12, right: -12, top: 98, height: 54 });
  /** Light paper behind the count, which is written in red while it is too low. */
  readonly paperBg = this.countBg.add(Image, {
    ...field,
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/achieve/bg_achieve_count.png',
  });
  readonly bottomLab = this.labelBox.add(ConvertLabel, { centerX: 0, centerY: 30, fontSize: 28 });
  readonly finishBox = this.btn.add(Box, { left: 160, right: 14, top: 0, bottom: 0, visible: false });
  readonly finishImg = this.finishBox.add(Image, {
    centerX: 0,
    centerY: 0,
    scale: 2,
    skin: 'zhs/assets/achieve/text_achieve_finish.png',
  });
  readonly tipImg = this.btn.add(Image, {
    right: 10,
    top: 10,
    width: 30,
    height: 30,
    skin: 'icon_red_point_png',
    visible: false,
  });

  constructor() {
    super();
    this.set({ width: 491, height: 189 });
    this.btn.qvClickScale = 0.9;
  }
}
