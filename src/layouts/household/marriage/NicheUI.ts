/*
 * Draws a portrait in a frame, in two sizes. The larger one inherits the whole tree and changes
 * sizes and the frame picture, so a part added to the small one appears in both.
 */
import { Box, Image, Label } from '../../../kit/index.ts';
import { fill, light } from './looks.ts';

/** A grown child in a frame, with the degree on a slip and the name on a board. */
export class NicheUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'def/assets/marriage/bg_marriage_niche.png' });
  readonly iconImg = this.add(Image, { centerX: 0, bottom: 62, width: 168, height: 255 });
  readonly nameLab = this.add(Label, { ...light, centerX: 0, bottom: 16, fontSize: 32, anchorX: 0.5, anchorY: 0.5 });
  readonly slip = this.add(Image, { left: 14, top: 0, skin: 'def/assets/marriage/bg_marriage_slip.png' });
  readonly degreeLab = this.slip.add(Label, {
    ...light,
    centerX: -1,
    top: 16,
    width: 40,
    fontSize: 32,
    wordWrap: true,
    align: 'center',
  });

  constructor() {
    super();
    this.set({ width: 240, height: 330 });
  }
}

/**
 * The base constructor has already set the small sizes, so the values here replace them. The
 * portrait keeps its distance of 62 from the bottom: 370 - 62 - 290 leaves 18 above it.
 */
export class BigNicheUI extends NicheUI {
  constructor() {
    super();
    this.set({ width: 300, height: 370 });
    this.bg.skin = 'def/assets/marriage/bg_marriage_niche_big.png';
    this.iconImg.set({ width: 191, height: 290 });
  }
}
