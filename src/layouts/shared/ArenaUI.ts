import { Box, colorMatrix, designHeight, designWidth, Image } from '../../kit/index.ts';

/** Where the ground of the pictures begins. */
const horizon = 640;
/** A boss's shadow rises from behind the horizon as far as his shoulders. His crown, which all figures have at one height, is here. */
const [shadowHeight, crown] = [1650, 240];
const crownOfFigures = 0.196;

/** Next to nothing of the features, and a rim of the light behind him. */
const againstLight = `${colorMatrix([0.1, 0, 0, 0, 30, 0, 0.08, 0, 0, 20, 0, 0, 0.1, 0, 28, 0, 0, 0, 1, 0])} drop-shadow(0 0 7px rgb(255 217 160 / .75))`;

/** The page of a fight: whatever the screen's shape, its picture covers it and the fighters keep their share of its height. */
export class ArenaUI extends Box {
  /** Of the design's size, and scaled to cover the page. */
  readonly scene = this.add(Box, { centerX: 0, top: 0, width: designWidth, height: designHeight });
  readonly bg = this.scene.add(Image, { left: 0, top: 0 });
  /** A boss's shadow stands on the field's axis, behind the roofs of its horizon. */
  readonly skyBox = this.scene.add(Box, { left: 0, top: 0, width: designWidth, height: horizon, clip: true });
  readonly shadowImg = this.skyBox.add(Image, {
    centerX: 0,
    top: crown - crownOfFigures * shadowHeight,
    height: shadowHeight,
    filter: againstLight,
  });
  readonly roofsImg = this.scene.add(Image, { left: 0, top: 0 });
  /** As high as the design and scaled to the page. */
  readonly content = this.add(Box, { left: 0, top: 0, height: designHeight });

  constructor(picture?: string) {
    super();
    if (picture) this.bg.skin = picture;
    this.skyBox.mask('bg_boss_fade_png');
    this.onResize(() => {
      if (!this.height) return;
      const scale = this.height / designHeight;
      this.content.set({ scale, width: this.width / scale });
      const cover = Math.max(scale, this.width / designWidth);
      // What doesn't fit is cut off so that the ground begins at the same distance from the fighters.
      this.scene.set({ scale: cover, top: horizon * (scale - cover) });
    });
  }
}
