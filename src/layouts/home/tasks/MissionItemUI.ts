import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

/** A task of the day. */
export class MissionItemUI extends Box {
  readonly bg = this.add(Image, { skin: 'def/assets/mission/bg_mission_item.png' });
  readonly iconG = this.add(Image, { left: 22, centerY: 0, skin: 'def/assets/mission/bg_mission_item_tag.png' });
  readonly tagLab = this.iconG.add(Label, { centerX: 0, centerY: -2, fontSize: 42, font: 'mission_font', align: 'center' });
  readonly titleLab = this.add(ConvertLabel, { left: 196, top: 20, fontSize: 40, color: '#945000' });
  readonly infoLab = this.add(ConvertLabel, { left: 196, top: 78, fontSize: 30, color: '#5a2500' });
  readonly awardImg = this.add(Image, {
    left: 188,
    bottom: 22,
    width: 399,
    height: 53,
    skin: 'def/assets/mission/bg_mission_item_award.png',
    sizeGrid: '0,16,0,16',
  });
  readonly awardLab = this.awardImg.add(ConvertLabel, { left: 20, centerY: 0, fontSize: 30, color: '#ffefa5' });

  readonly btnG = this.add(Box, { right: 30, centerY: 0, width: 219, height: 130 });
  readonly stateImg = this.btnG.add(Image, { centerX: 0, centerY: 0, skin: 'zhs/assets/basic/icon_getted.png', visible: false });
  readonly btn = this.btnG.add(Box, { centerX: 0, centerY: 0, width: 219, height: 86 });
  readonly btnImg = this.btn.add(ScaleButton, { ...button, skin: 'btn_yellow_png' });
  readonly btnLabel = this.btnImg.add(ConvertLabel, { ...caption, fontSize: 50, qvKey: '领取' });

  constructor() {
    super();
    this.set({ width: 985, height: 204 });
  }
}
