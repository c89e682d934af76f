import { Box, Image } from '../../../kit/index.ts';

/** One of the section's stages in the progress bar. `stateImg` shows if it has been won. */
export class FightPbItemUI extends Box {
  readonly stateImg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'def/assets/world/level/icon_level_item.png',
  });

  constructor() {
    super();
    this.set({ width: 45, height: 46, skin: 'def/assets/world/level/bg_level_item.png' });
  }
}
