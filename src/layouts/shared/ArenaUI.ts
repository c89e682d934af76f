import { Box, colorMatrix, designHeight, designWidth, Image } from '../../kit/index.ts';

/** The y at which the ground begins in the pictures. */
const horizon = 640;
/** The height of a boss's shadow, and the y of the top of its head. The horizon hides the shadow below its shoulders. */
const [shadowHeight, crown] = [1650, 240];
const crownOfFigures = 0.196;

/** A filter that leaves a nearly black figure with a thin rim of light. */
const againstLight = `${colorMatrix([0.1, 0, 0, 0, 30, 0, 0.08, 0, 0, 20, 0, 0, 0.1, 0, 28, 0, 0, 0, 1, 0])} drop-shadow(0 0 7px rgb(255 217 160 / .75))`;

/** The page of a fight. On every screen its picture covers the whole page, and the fighters keep the same share of its height. */
export class ArenaUI extends Box {
  /** It has the design's size and is scaled until it covers the page. */
  readonly scene = this.add(Box, { centerX: 0, top: 0, width: designWidth, height: designHeight });
  readonly bg = this.scene.add(Image, { left: 0, top: 0 });
  /** Holds the boss's shadow in the middle of the picture, and cuts it off at the roofs on the horizon. */
  readonly skyBox = this.scene.add(Box, { left: 0, top: 0, width: designWidth, height: horizon, clip: true });
  readonly shadowImg = this.skyBox.add(Image, {
    centerX: 0,
    top: crown - crownOfFigures * shadowHeight,
    height: shadowHeight,
    filter: againstLight,
  });
  readonly roofsImg = this.scene.add(Image, { left: 0, top: 0 });
  /** It has the design's height and is scaled to the page's. */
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
      // The picture is moved up so that the ground begins at the same distance from the fighters on every screen.
      this.scene.set({ scale: cover, top: horizon * (scale - cover) });
    });
  }
}
