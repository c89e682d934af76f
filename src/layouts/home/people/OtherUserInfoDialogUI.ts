import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image, Label, List, Panel } from '../../../kit/index.ts';
import { blueFrame, button, caption, field, inlay } from '../../shared/frames.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const row = { ...field, left: 20, right: 20 } as const;
const [upper, lower] = [{ top: 18 }, { bottom: 18 }];
const [first, second] = [{ left: 36 }, { left: 470 }];
const value = { fontSize: 32, color: '#fff3cf' } as const;

/** The name of a title that somebody holds. */
class TitleCellUI extends Box {
  readonly img = this.add(Image, { centerX: 0, centerY: 0, scale: 1.1 });

  constructor() {
    super();
    this.set({ width: 266, height: 60 });
  }
}

/** The card of another player. */
export class OtherUserInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '玩家信息' });
  readonly content = this.add(DialogContent);

  readonly topBox = this.content.add(Box, { left: 0, right: 0, top: 0, height: 698 });
  readonly bgImg = this.topBox.add(Image, { ...fill, skin: 'def/assets/user/bg_user_info.png' });
  readonly bodyPanel = this.topBox.add(Box, { left: 7, right: 7, top: 7, bottom: 7, clip: true });
  readonly iconBox = this.bodyPanel.add(Box, { right: 132, bottom: -250, width: 510, height: 770 });
  readonly levelBox = this.topBox.add(Box, { right: 30, top: 8, width: 116, height: 230, visible: false });
  readonly levelImg = this.levelBox.add(Image, fill);
  readonly jobImg = this.topBox.add(Image, { right: 30, top: 8, visible: false });

  readonly nameBox = this.topBox.add(Box, {
    left: 30,
    bottom: 30,
    width: 400,
    height: 276,
    color: 'rgb(29 15 11 / .88)',
    corners: 10,
  });
  readonly vipImg = this.nameBox.add(Image, { left: 14, top: 16, skin: 'def/assets/basic/bg_vip.png' });
  readonly vipLab = this.vipImg.add(Label, { centerX: 0, centerY: 0, fontSize: 34, font: 'vip_font' });
  readonly nameLab = this.nameBox.add(Label, { left: 24, top: 90, fontSize: 40, color: '#fff3cf', stroke: 4 });
  readonly infoBox = this.nameBox.add(Box, { left: 24, top: 156, width: 360, height: 104 });
  readonly areaLab = this.infoBox.add(Label, { fontSize: 36 });
  readonly numberLab = this.infoBox.add(Label, { top: 52, fontSize: 36 });

  readonly shieldBox = this.topBox.add(Box, { right: 24, bottom: 24, width: 219, height: 86 });
  readonly shieldBtn = this.shieldBox.add(ScaleButton, button);
  readonly shieldLab = this.shieldBtn.add(ConvertLabel, { ...caption, qvKey: '屏蔽' });

  readonly dataBox = this.content.add(Image, { ...inlay, left: 0, right: 0, top: 714, bottom: 0 });
  readonly powerImg = this.dataBox.add(Image, {
    centerX: 0,
    top: 12,
    width: 700,
    height: 72,
    skin: 'def/assets/basic/bg_text_yellow.png',
  });
  readonly powerLab = this.powerImg.add(Label, { centerX: 0, centerY: 0, fontSize: 38, bold: true, color: '#ffdc39' });

  readonly attrBox = this.dataBox.add(Image, { ...row, top: 100, height: 124 });
  readonly attrLab1 = this.attrBox.add(Label, { ...value, ...first, ...upper });
  readonly attrLab2 = this.attrBox.add(Label, { ...value, ...second, ...upper });
  readonly attrLab3 = this.attrBox.add(Label, { ...value, ...first, ...lower });
  readonly attrLab4 = this.attrBox.add(Label, { ...value, ...second, ...lower });

  readonly deedBox = this.dataBox.add(Image, { ...row, top: 236, height: 124 });
  readonly unionLab = this.deedBox.add(Label, { ...value, ...first, ...upper });
  readonly expLab = this.deedBox.add(Label, { ...value, ...second, ...upper });
  readonly intimacyLab = this.deedBox.add(Label, { ...value, ...first, ...lower });
  readonly stageInfoLab = this.deedBox.add(Label, { ...value, ...second, ...lower });

  readonly titleBox = this.dataBox.add(Image, { ...row, top: 372, bottom: 20 });
  readonly panel = this.titleBox.add(Panel, { left: 20, right: 20, top: 14, bottom: 14 });
  readonly titleIDsLab = this.panel.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 50,
    color: '#8a8378',
    visible: false,
    qvKey: '无称号',
  });
  readonly list = this.panel.add(new List(TitleCellUI), { centerX: 0, spaceX: 1, spaceY: 1, touchScroll: false });

  constructor() {
    super();
    this.set({ width: 1000, height: 1450 });
  }
}
