import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** The player in the robe that he has just put on. */
export class PropFashionSuccessPageUI extends Box {
  readonly bgImg = this.add(Image, { ...fill, skin: 'def/assets/prop/bg_prop_fashion_success.jpg' });
  readonly rotateImg = alive(
    this.add(Image, {
      centerX: 0,
      bottom: 600,
      width: 1000,
      height: 1000,
      anchorX: 0.5,
      anchorY: 0.5,
      skin: 'def/assets/basic/gd_guest_unlock_light.png',
    }),
    'turn',
    { seconds: 20 },
  );
  readonly titleImg = this.add(Image, { centerX: 0, top: 110, anchorX: 0.5, anchorY: 0.5, skin: 'zhs/assets/prop/tip125.png' });
  readonly iconBox = this.add(Box, { left: 0, right: 0, bottom: 350 });
  readonly bodyBox = this.iconBox.add(StandRoleUI, { centerX: 0, bottom: 0 });
  readonly levelBox = this.add(Box, { left: 60, top: 420, width: 116, height: 330 });
  readonly levelTipImg = this.levelBox.add(Image, { anchorX: 0.5, anchorY: 0.5, centerX: 0, centerY: 0 });

  readonly bottomBox = this.add(Box, { centerX: 0, bottom: 80, width: 210, height: 260, clip: true });
  readonly scrollImg = this.bottomBox.add(Image, {
    centerX: 0,
    width: 1080,
    height: 260,
    skin: 'def/assets/prop/bg_prop_fashion_name.png',
  });
  readonly textBox = this.bottomBox.add(Box, fill);
  readonly nameLab = this.textBox.add(Label, { centerX: 0, top: 56, fontSize: 60, bold: true, color: '#ffe9a8' });
  readonly timeBox = this.textBox.add(HBox, { centerX: 0, bottom: 48 });
  readonly timeCaption = this.timeBox.add(ConvertLabel, { fontSize: 36, color: '#fff3cf', qvKey: '有效期', qvRightKey: '：' });
  readonly timeLab = this.timeBox.add(Label, { fontSize: 36, color: '#24ff00' });
}
