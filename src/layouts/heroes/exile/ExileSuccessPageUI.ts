/*
 * Shows the exile scene over the whole screen, with a band near the bottom whose empty box is
 * there for a description.
 */
import { Box, Image } from '../../../kit/index.ts';

/** The road into exile. */
export class ExileSuccessPageUI extends Box {
  readonly band = this.add(Image, { left: 0, right: 0, bottom: 450, height: 100, skin: 'def/assets/basic/bg_text_yellow.png' });
  readonly descBox = this.band.add(Box, { left: 0, right: 0, centerY: 0, height: 36 });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/world/exile/bg_exile_success.jpg' });
  }
}
