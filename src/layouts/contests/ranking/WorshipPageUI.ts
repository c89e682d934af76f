import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { TypedLabel } from '../../../app/widgets/TypedLabel.ts';
import { Box, HBox, Image } from '../../../kit/index.ts';
import { BlackShapeUI } from '../../shared/BlackShapeUI.ts';

/** The first player of a ranking thanks for being worshipped. */
export class WorshipPageUI extends Box {
  /** Darker than usual, because the lines of the ranking would show behind the speaker. */
  readonly shape = this.add(BlackShapeUI, { color: 'rgb(29 15 11 / .8)' });
  readonly lightImg = this.add(Image, {
    centerX: 0,
    centerY: -180,
    width: 1400,
    height: 1400,
    alpha: 0.7,
    skin: 'def/assets/basic/gd_guest_unlock_light.png',
  });
  readonly iconBox = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0, clip: true });
  readonly rightBox = this.add(Box, { right: 90, centerY: 0, width: 116, height: 230 });
  readonly levelTipImg = this.rightBox.add(Image, { centerX: 0, top: 0 });

  readonly nameBox = this.add(Image, {
    centerX: 0,
    width: 620,
    height: 110,
    skin: 'bg_toast_png',
    sizeGrid: '53,0,53,0',
  });
  readonly nameLab = this.nameBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 44, color: '#ffe9a8' });

  readonly chatBox = this.add(Image, {
    right: 70,
    width: 570,
    height: 240,
    alpha: 0,
    skin: 'def/assets/basic/bg_worship_chat.png',
  });
  readonly dialogLab = this.chatBox.add(TypedLabel, { left: 46, top: 38, fontSize: 36, color: '#4f2d1b' });
  readonly rewardBox = this.chatBox.add(HBox, { left: 46, top: 100, space: 12, align: 'middle', visible: false });
  readonly iconImg = this.rewardBox.add(Image, { width: 73, height: 77, skin: 'def/assets/home/icon_wing.png' });
  readonly iconLab = this.rewardBox.add(ConvertLabel, { fontSize: 40, color: '#4f2d1b' });
}
