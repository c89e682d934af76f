import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

const sword = {
  width: 73,
  height: 71,
  centerX: 0,
  top: 0,
  anchorX: 0.5,
  anchorY: 0.5,
  skin: 'bg_level_fight_sword_png',
} as const;

/** A section of a chapter on its map, or the chapter's boss. */
export class LevelItemUI extends ScaleButton {
  readonly bgImg = this.add(Image, { width: 150, height: 150, skin: 'bg_level_fight_state_png' });
  readonly animateBox = this.add(Box, { centerX: 0, top: 50, width: 73, height: 71 });
  readonly sword1Img = this.animateBox.add(Image, { ...sword, rotation: 35 });
  readonly sword2Img = this.animateBox.add(Image, { ...sword, rotation: 144 });
  readonly bossBox = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly bossImg = this.bossBox.add(Image, { centerX: 0, bottom: 30, scale: 0.65 });
  readonly bossLab = this.bossBox.add(Image, { centerX: 0, bottom: 10, skin: 'gd_text_boss_png' });
  readonly stateBox = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly stateImg = this.stateBox.add(Image, {
    centerX: 0,
    centerY: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    skin: 'bg_level_fight_finish_png',
  });

  constructor() {
    super();
    this.set({ width: 150, height: 150 });
  }
}
