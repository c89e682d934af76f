import { Box, Image, Label, VBox } from '../../../kit/index.ts';

/** What a VIP level grants, line by line. */
export class PrivilegeItemUI extends Box {
  /** The red ground. It shows if the player has reached the level. */
  readonly bg = this.add(Image, { skin: 'def/assets/recharge/bg_recharge_privilege.png' });
  readonly treasureImg = this.add(Image, { right: 50, centerY: 20, width: 392, height: 230 });
  readonly headBox = this.add(Box, { left: 20, right: 20, top: 20, height: 60 });
  readonly lineImg = this.headBox.add(Box, { left: 40, right: 40, centerY: 0, height: 3, color: '#a97b34' });
  readonly vipImg = this.headBox.add(Image, {
    centerX: 0,
    centerY: 0,
    width: 165,
    height: 69,
    skin: 'def/assets/basic/bg_vip.png',
  });
  readonly titleLab = this.vipImg.add(Label, { centerX: 0, centerY: -3, fontSize: 32, color: '#ffe9a8' });
  readonly privilegeList = this.add(VBox, { left: 60, right: 60, top: 108, space: 10 });

  constructor() {
    super();
    this.set({ width: 980, height: 650 });
  }
}
