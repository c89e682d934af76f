import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image } from '../../../kit/index.ts';
import { caption, goldButton } from '../../shared/frames.ts';

/** Sharing inside a channel's own app. */
export class WeiXinMiniShareDialogUI extends Dialog {
  readonly bgImg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_dialog_red.png',
    sizeGrid: '65,65,65,65',
  });
  readonly closeBtn = this.add(ScaleButton, {
    right: -8,
    top: -18,
    skin: 'def/assets/preload/btn_close.png',
    ariaLabel: '关闭',
  });
  readonly titleLab = this.add(ConvertLabel, {
    centerX: 0,
    top: 80,
    fontSize: 36,
    color: '#fff3cf',
    qvKey: '分享游戏可获得丰厚奖励，每日可分享三次',
  });
  readonly countLab = this.add(ConvertLabel, { centerX: 0, top: 140, fontSize: 36, color: '#ffdc39', qvKey: '(0/3)' });
  readonly list = this.add(Box, { left: 60, right: 60, top: 200, bottom: 170 });
  readonly shareBtn = this.add(ScaleButton, { ...goldButton, centerX: 0, bottom: 60 });
  readonly shareLab = this.shareBtn.add(ConvertLabel, { ...caption, qvKey: '分享' });

  constructor() {
    super();
    this.set({ width: 1056, height: 870 });
  }
}
