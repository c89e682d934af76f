import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, Image, Label, Panel } from '../../../kit/index.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const figure = { bottom: -210, width: 460, height: 770 } as const;
const plate = { bottom: 26, width: 330, height: 86 } as const;
const rank = { centerX: 0, centerY: -4, fontSize: 32, bold: true, color: '#fff3cf' } as const;
const column = { width: 490, top: 0, bottom: 0 } as const;
const ground = { skin: 'def/assets/basic/bg_content_blue.png', sizeGrid: '24,24,24,24' } as const;

/** What a rank grants, under its heading. */
class PrivilegesUI extends Box {
  readonly bgImg = this.add(Image, { ...fill, ...ground });
  readonly titleLab = this.add(ConvertLabel, { centerX: 0, top: 22, fontSize: 36, bold: true, color: '#ffdc39', qvKey: '权限' });
  readonly panel = this.add(Panel, { centerX: 0, top: 84, bottom: 16, width: 428 });
  readonly infoLab = this.panel.add(Label, { width: 428, fontSize: 30, leading: 15, wordWrap: true });

  constructor() {
    super();
    this.set(column);
  }
}

/** The player's rank and the next one side by side, and the merit that the promotion needs. */
export class AddLavelPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);

  readonly topBox = this.add(Box, { centerX: 0, top: 220, width: 1005, height: 755 });
  readonly bgImg = this.topBox.add(Image, { ...fill, skin: 'def/assets/user/bg_user_addlevel.png' });
  readonly bodyPanel = this.topBox.add(Box, { left: 8, right: 8, top: 8, bottom: 8, clip: true });
  /** The light behind the next rank's robe. It shows when the player can be promoted. */
  readonly lightImg = alive(
    this.bodyPanel.add(Image, { right: -126, top: -150, skin: 'def/assets/user/light_user_addlevel.png', visible: false }),
    'flash',
    { seconds: 1.6 },
  );
  readonly leftIconBox = this.bodyPanel.add(Box, { ...figure, left: 14 });
  readonly rightIconBox = this.bodyPanel.add(Box, { ...figure, right: 14 });
  readonly jiantouImg = this.bodyPanel.add(Image, {
    centerX: 0,
    centerY: 60,
    skin: 'def/assets/user/ic_user_addlevel_arrow.png',
  });
  readonly leftLab = this.topBox.add(Image, { ...plate, left: 79, skin: 'def/assets/basic/bg_dialog_title_blue.png' });
  readonly currLevelLab = this.leftLab.add(Label, rank);
  readonly rightLab = this.topBox.add(Image, { ...plate, right: 79, skin: 'def/assets/basic/bg_dialog_title_red.png' });
  readonly nextLevelLab = this.rightLab.add(Label, rank);

  readonly bottomBox = this.add(Box, { centerX: 0, top: 1004, bottom: 394, width: 999 });
  readonly leftInfoBox = this.bottomBox.add(PrivilegesUI, { left: 0 });
  readonly panel1 = this.leftInfoBox.panel;
  readonly currInfoLab = this.leftInfoBox.infoLab;
  readonly rightInfoBox = this.bottomBox.add(PrivilegesUI, { right: 0 });
  readonly panel2 = this.rightInfoBox.panel;
  readonly nextInfoLab = this.rightInfoBox.infoLab;
  readonly rightMaxInfoBox = this.bottomBox.add(Image, { ...ground, ...column, right: 0, visible: false });
  readonly rightMaxInfoLab = this.rightMaxInfoBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 50,
    color: '#ffdc39',
    qvKey: '已满级',
  });

  readonly conditionLab = this.add(ConvertLabel, {
    centerX: 0,
    bottom: 312,
    fontSize: 36,
    bold: true,
    qvKey: '官品升级条件',
    qvRightKey: '：',
  });
  readonly pb = this.add(TweenProgressBar, { centerX: 0, bottom: 232, width: 893, height: 52, skin: 'bg_level_pb_blue_png' });
  readonly pbLab = this.pb.add(Label, { centerX: 0, centerY: 4, fontSize: 32, stroke: 6 });
  readonly AddBtn = this.add(Box, { centerX: 0, bottom: 90, width: 303, height: 100 });
  readonly addImg = this.AddBtn.add(ScaleButton, { ...fill, skin: 'btn_yellow_big_png' });
  readonly addLab = this.addImg.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 42,
    font: 'button_font',
    qvKey: '升官',
  });
  readonly closeBtn = this.add(CloseBtnUI);
}
