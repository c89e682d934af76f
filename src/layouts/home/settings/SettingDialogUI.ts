import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, CheckBox, Dialog, Image, Label, VBox } from '../../../kit/index.ts';
import { blueFrame, button, caption, inlay } from '../../shared/frames.ts';

const section = { ...inlay, left: 20, right: 20 } as const;
const heading = { left: 30, top: 24, fontSize: 38, color: '#f6c500' } as const;
const line = { fontSize: 34, color: '#e3dcca' } as const;
const wideButton = { ...button, width: 270, bottom: 40, sizeGrid: '0,46,0,46' } as const;
const yellow = 'def/assets/preload/btn_yellow.png';

/** The settings: account, sound, gift codes and credits. */
export class SettingDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '设置' });
  readonly content = this.add(DialogContent);

  readonly accountBox = this.content.add(Image, { ...section, top: 0, height: 510 });
  readonly accountLab = this.accountBox.add(ConvertLabel, { ...heading, qvKey: '账号信息' });
  readonly accountRows = this.accountBox.add(VBox, { left: 30, top: 110, space: 30 });
  readonly userNameLab = this.accountRows.add(Label, line);
  readonly userIDLab = this.accountRows.add(Label, line);
  readonly serverNameLab = this.accountRows.add(Label, line);
  readonly serviceBtn = this.accountBox.add(ScaleButton, { ...wideButton, left: 80 });
  readonly serviceLab = this.serviceBtn.add(ConvertLabel, { ...caption, qvKey: '联系客服' });
  readonly serverBtn = this.accountBox.add(ScaleButton, { ...wideButton, right: 80 });
  readonly serverLab = this.serverBtn.add(ConvertLabel, { ...caption, qvKey: '切换区服' });

  readonly gameBox = this.content.add(Image, { ...section, top: 540, height: 210 });
  readonly gameLab = this.gameBox.add(ConvertLabel, { ...heading, qvKey: '游戏设置' });
  readonly soundLab = this.gameBox.add(ConvertLabel, { ...line, left: 30, top: 118, qvKey: '游戏声音' });
  readonly toggleBtn = this.gameBox.add(Box, { right: 40, top: 114, width: 50, height: 50 });
  readonly musicCheckBox = this.toggleBtn.add(CheckBox, {
    skin: 'def/assets/world/setting/cb_setting.png',
    ariaLabel: '游戏声音',
  });

  readonly vervionLab = this.content.add(Label, { ...line, left: 50, top: 815 });
  readonly redeemBtn = this.content.add(ScaleButton, { ...button, right: 50, top: 792, skin: yellow });
  readonly redeemLab = this.redeemBtn.add(ConvertLabel, { ...caption, qvKey: '兑换码' });

  readonly creditsLab = this.content.add(Label, {
    left: 50,
    right: 50,
    bottom: 20,
    fontSize: 26,
    color: '#e3dcca',
    stroke: 4,
    strokeColor: '#152a43',
    leading: 6,
    align: 'center',
    wordWrap: true,
    text: [
      'Item emblems based on icons from game-icons.net by Lorc, Delapouite and contributors, CC BY 3.0, modified.',
      'Fonts: Ma Shan Zheng, Zhi Mang Xing, Noto Serif SC, SIL Open Font License 1.1.',
    ].join('\n'),
  });

  constructor() {
    super();
    this.set({ width: 900, height: 1250 });
  }
}
