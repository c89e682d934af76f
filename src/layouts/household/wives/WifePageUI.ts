import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, VBox } from '../../../kit/index.ts';
import { FullRedDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { ChatBubbleUI } from '../ChatBubbleUI.ts';

const value = { fontSize: 36, color: '#fff3cf' } as const;
const way = { width: 190, height: 200 } as const;

/** A wife at home. */
export class WifePageUI extends Box {
  readonly dialog = this.add(FullRedDialogUI);
  readonly room = this.add(Box, { left: 0, right: 0, top: 177, bottom: 0, clip: true });
  readonly bg = this.room.add(Image, { centerX: 0, bottom: 0 });
  readonly topBox = this.room.add(Box, { left: 0, right: 0, top: 0, height: 159, color: 'rgb(29 15 11 / .78)' });
  readonly descLab = this.topBox.add(Label, {
    left: 160,
    right: 160,
    centerY: 0,
    fontSize: 36,
    leading: 8,
    color: '#fff3cf',
    align: 'center',
    wordWrap: true,
  });

  readonly iconBox = this.room.add(Box, { left: 0, right: 0, bottom: 190, height: 1150 });
  readonly iconImg = this.iconBox.add(Image, { bottom: 0, alpha: 0 });
  readonly chatBox = this.add(ChatBubbleUI, { left: 40, bottom: 1330 });
  readonly chatLab = this.chatBox.chatLab;

  readonly btnBox = this.room.add(VBox, { right: 26, bottom: 250, space: 30 });
  readonly chongXingBtn = this.btnBox.add(Box, way);
  readonly chongXingImg = this.chongXingBtn.add(ScaleButton, { skin: 'btn_wives_play_png', ariaLabel: '宠幸' });
  readonly awardBtn = this.btnBox.add(Box, way);
  readonly awardImg = this.awardBtn.add(ScaleButton, { skin: 'btn_wives_gift_png', ariaLabel: '赏赐' });
  readonly skillBtn = this.btnBox.add(ScaleButton, { ...way, skin: 'btn_wives_skill_png', ariaLabel: '技能' });
  readonly skillTipImg = this.skillBtn.add(Image, { right: 14, top: 14, skin: 'icon_red_point_png', visible: false });

  readonly infoBox = this.room.add(Box, { left: 0, right: 0, bottom: 0, height: 200, color: 'rgb(29 15 11 / .78)' });
  readonly nameBox = this.infoBox.add(Image, { centerX: 0, top: -54, skin: 'def/assets/basic/bg_wives_item_title.png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -4, fontSize: 50, font: 'wife_font' });
  readonly intimacyLab = this.infoBox.add(Label, { ...value, left: 150, top: 62 });
  readonly childrenNumLab = this.infoBox.add(Label, { ...value, left: 640, top: 62 });
  readonly charmLab = this.infoBox.add(Label, { ...value, left: 150, top: 124 });
  readonly expLab = this.infoBox.add(ConvertLabel, { ...value, left: 640, top: 124 });

  readonly closeBtn = this.add(CloseBtnUI);
}
