import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, ProgressBar } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { picture } from '../members/parts.ts';

const left = 380;

/** A boss of the alliance: the reward for killing him, and his health. */
export class AllianceCopyListItemUI extends Box {
  readonly bg = this.add(Image, { skin: picture('bg_alliance_boss.png') });
  readonly #lair = this.add(Box, { left: 26, top: 26, width: 330, height: 404, corners: 12, clip: true });
  readonly lairImg = this.#lair.add(Image, {
    centerX: 0,
    top: -200,
    width: 432,
    height: 768,
    skin: picture('bg_alliance_copy_fight.jpg'),
  });
  readonly iconImg = this.#lair.add(Image, { centerX: 0, top: -50, width: 415, height: 600 });
  readonly itemTitleLabel = this.add(Label, { left, top: 36, fontSize: 46, bold: true, color: '#f9920e' });
  readonly itemVictoryTipsLabel = this.add(ConvertLabel, {
    left,
    top: 116,
    fontSize: 32,
    color: '#e3dcca',
    qvKey: '胜利奖励',
    qvRightKey: '：',
  });
  readonly itemVictoryGetLabel = this.add(Label, { left, top: 166, fontSize: 32, leading: 10, color: '#24ff00' });
  readonly itemEnterCopyBtn = this.add(ScaleButton, { right: 34, top: 166, width: 219, height: 86 });
  readonly btnImg = this.itemEnterCopyBtn.add(Image);
  readonly timeBox = this.add(Box, { left, right: 34, top: 300, height: 50 });
  readonly timeLabel = this.timeBox.add(Label, { centerX: 0, centerY: 0, fontSize: 32, color: '#ffe9a8' });
  readonly itemProBar = this.add(ProgressBar, {
    left,
    right: 34,
    bottom: 48,
    height: 51,
    skin: 'bg_level_hp_png',
    sizeGrid: '0,30,0,30',
  });
  readonly itemProBarLabel = this.itemProBar.add(Label, {
    centerX: 0,
    centerY: -1,
    fontSize: 30,
    stroke: 6,
    strokeColor: '#3a0a0a',
  });

  constructor() {
    super();
    bed(this.itemProBarLabel);
    this.set({ width: 890, height: 465 });
  }
}
