import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, HBox, Image } from '../../../kit/index.ts';
import { blueFrame, caption, goldButton, inlay } from '../../shared/frames.ts';

/** What a player gets for sharing the game. */
export class ShareDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '分享有礼' });
  readonly content = this.add(DialogContent);
  readonly awardBox = this.content.add(Image, { ...inlay, left: 15, right: 15, top: 0, bottom: 110 });
  readonly titleLab = this.awardBox.add(ConvertLabel, {
    left: 30,
    top: 20,
    fontSize: 36,
    color: '#e3dcca',
    qvKey: '成功分享，即可获得奖励',
    qvRightKey: '：',
  });
  readonly awardList = this.awardBox.add(HBox, { centerX: 0, top: 95, height: 165, space: 20 });
  readonly shareBtn = this.content.add(ScaleButton, { ...goldButton, centerX: 0, bottom: 5 });
  readonly shareLab = this.shareBtn.add(ConvertLabel, { ...caption, qvKey: '分享' });
  readonly tipLab = this.content.add(ConvertLabel, {
    centerX: 0,
    bottom: 25,
    fontSize: 36,
    color: '#ffdc39',
    qvKey: '奖励已领取，请老爷明天再来~',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 540 });
  }
}
