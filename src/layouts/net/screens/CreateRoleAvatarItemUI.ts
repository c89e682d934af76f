import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

/** A figure to choose from, in its niche. */
export class CreateRoleAvatarItemUI extends Box {
  readonly btn = this.add(ScaleButton, {
    width: 203,
    height: 211,
    bottom: 0,
    stateNum: 2,
    skin: 'def/assets/createRole/icon_create_role_item.png',
    qvClickScale: 1,
  });
  readonly iconBox = this.btn.add(Box, { centerX: 0, bottom: 18, width: 183, height: 273, clip: true, corners: '0,0,8,8' });
  readonly roleUI = this.iconBox.add(StandRoleUI, { centerX: 0, anchorX: 0.5, scale: 1.3, isTw: false });

  constructor() {
    super();
    this.set({ width: 203, height: 293 });
  }
}
