import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, Panel, Tab } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const arrowBox = { centerY: 0, width: 184, height: 179, anchorX: 0.5, anchorY: 0.5 } as const;
const arrow = { centerX: 0, centerY: 0, skin: 'def/assets/world/palace/icon_world_palace_direction.png' } as const;

/** The throne hall, where those who hold the highest titles stand, one at a time. */
export class PalacePageUI extends Box {
  readonly bgBox = this.add(Box, { ...fill, clip: true });
  /** Aligned to the top, so that the board in the picture is above the titles on every screen. */
  readonly bgImg = this.bgBox.add(Image, { centerX: 0, top: 0 });
  readonly containerBox = this.add(HBox, { x: 0, top: 0, bottom: 0 });

  readonly stripImg = this.add(Image, {
    left: 0,
    right: 0,
    top: 180,
    height: 210,
    skin: 'def/assets/world/palace/bg_world_palace_title.png',
  });
  readonly topPanel = this.add(Panel, { left: 40, right: 40, top: 180, height: 210, direction: 'x' });
  readonly tab = this.topPanel.add(Tab, { top: 15, height: 180, space: 15 });

  readonly leftArrowBox = this.add(Box, { ...arrowBox, left: 0, rotation: 180 });
  readonly leftArrowImg = this.leftArrowBox.add(ScaleButton, { ...arrow, ariaLabel: '上一位' });
  readonly rightArrowBox = this.add(Box, { ...arrowBox, right: 0 });
  readonly rightArrowImg = this.rightArrowBox.add(ScaleButton, { ...arrow, ariaLabel: '下一位' });

  readonly userTitleBgImg = this.add(Image, {
    centerX: 0,
    bottom: 220,
    width: 480,
    height: 97,
    skin: 'def/assets/basic/bg_dialog_title_red.png',
    sizeGrid: '0,72,0,72',
  });
  readonly userNameLab = this.userTitleBgImg.add(Label, { centerX: 0, centerY: -4, fontSize: 40, bold: true, color: '#ffe9a8' });

  readonly bottomBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 200,
    skin: 'def/assets/basic/gd_bg_story_tips.png',
  });
  readonly descTipsLabel = this.bottomBox.add(ConvertLabel, {
    left: 40,
    top: 28,
    fontSize: 34,
    color: '#ffe9a8',
    qvKey: '向诸位王爷请安，领取官品俸禄',
  });
  readonly myLevel = this.bottomBox.add(Label, { left: 40, top: 84, fontSize: 32 });
  readonly salaryLabel = this.bottomBox.add(Label, { left: 40, top: 134, fontSize: 32 });
  readonly sayHelloBtn = this.bottomBox.add(ScaleButton, { right: 50, top: 70, width: 219, height: 86, skin: 'btn_yellow_png' });
  readonly sayHelloLab = this.sayHelloBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 40,
    font: 'button_font',
    qvKey: '请安',
  });
  readonly stateImg = this.bottomBox.add(Image, { right: 50, top: 30, skin: 'zhs/assets/basic/icon_getted.png', visible: false });

  readonly closeBtn = this.add(ScaleButton, { right: 30, top: 70, skin: 'btn_exit_png', ariaLabel: '退出' });
}
