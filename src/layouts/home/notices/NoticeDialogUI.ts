import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Panel, VBox } from '../../../kit/index.ts';
import { bare } from '../../shared/frames.ts';

/** The notice board. */
export class NoticeDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...bare,
    qvBgImg: 'def/assets/home/bg_home_notice.png',
    qvBgImgGrid: '350,0,90,0',
  });
  readonly titleLab = this.add(ConvertLabel, { centerX: 0, top: 36, fontSize: 44, font: 'title_font', qvKey: '游戏公告' });
  readonly closeBtn = this.add(ScaleButton, {
    right: 10,
    top: 10,
    width: 104,
    height: 105,
    skin: 'def/assets/preload/btn_close.png',
    ariaLabel: '关闭',
  });

  readonly content = this.add(Box, { left: 60, right: 60, top: 120, bottom: 60 });
  readonly contentPanel = this.content.add(Panel, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly contentVBox = this.contentPanel.add(VBox, { centerX: 0, top: 20, width: 927, space: 10 });
  readonly tipsLab = this.content.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 38,
    color: '#ffedae',
    qvKey: '加载中...',
  });

  constructor() {
    super();
    this.set({ width: 1084, height: 965 });
  }
}
