/*
 * Builds the reward chest as a stack of pictures and animations that share one box, above a plate
 * with a text. At the start the closed chest is what shows: the open picture and both animations
 * are hidden and the burst has alpha 0. The code that uses it moves between these states by
 * switching `visible` and `alpha`.
 */
import { AtlasAnimation } from '../../../app/widgets/AtlasAnimation.ts';
import { AtlasLoop } from '../../../app/widgets/AtlasLoop.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** A chest over the activity bar, and the points that open it. */
export class MissionPbItemUI extends Box {
  /** The burst of light that shows when the chest opens. */
  readonly burstImg = this.add(Image, {
    centerX: 0,
    top: -139,
    width: 380,
    height: 380,
    anchorX: 0.5,
    anchorY: 0.5,
    alpha: 0,
    mouseEnabled: false,
    skin: 'def/assets/basic/gd_guest_unlock_light.png',
  });
  /**
   * The box's middle before scaling, 21 + 60 / 2 = 51, is also the burst's, -139 + 380 / 2 = 51,
   * so if one is moved the other has to follow.
   */
  readonly chestBox = this.add(Box, { centerX: 0, top: 21, width: 60, height: 60, scale: 1.7 });
  readonly closeImg = this.chestBox.add(Image, { skin: 'def/assets/mission/ic_mission_chest_close.png' });
  readonly openImg = this.chestBox.add(Image, { skin: 'def/assets/mission/ic_mission_chest_open.png', visible: false });
  readonly shakingBox = this.chestBox.add(AtlasLoop, { key: 'shaking_animation_atlas', frameTime: 167, visible: false });
  readonly openBox = this.chestBox.add(AtlasAnimation, { key: 'open_animation_atlas', frameTime: 130, visible: false });
  readonly plateImg = this.add(Image, { centerX: 0, bottom: 0, skin: 'def/assets/mission/bg_mission_chest_lab.png' });
  readonly lab = this.plateImg.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 28, color: '#fff09a' });

  constructor() {
    super('button');
    this.set({ width: 96, height: 200 });
  }
}
