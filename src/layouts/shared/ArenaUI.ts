import { Box, designHeight, designWidth, Image } from '../../kit/index.ts';

/** The page of a fight: whatever the screen's shape, its picture covers it and the fighters keep their share of its height. */
export class ArenaUI extends Box {
  readonly bg = this.add(Image, { centerX: 0, centerY: 0 });
  /** As high as the design and scaled to the page. */
  readonly content = this.add(Box, { left: 0, top: 0, height: designHeight });

  constructor(picture?: string) {
    super();
    if (picture) this.bg.skin = picture;
    this.onResize(() => {
      if (!this.height) return;
      const scale = this.height / designHeight;
      this.content.set({ scale, width: this.width / scale });
      const cover = Math.max(scale, this.width / designWidth);
      this.bg.set({ width: designWidth * cover, height: designHeight * cover });
    });
  }
}
