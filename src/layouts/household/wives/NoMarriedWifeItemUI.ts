import { Box, Image, Label, VBox } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const line = { left: 0, right: 0, leading: 10, wordWrap: true } as const;

/** A woman whom the player hasn't won yet, and how to win her. */
export class NoMarriedWifeItemUI extends Box {
  readonly bg = this.add(Image, fill);
  /** Cuts her figure off along the round window in the picture. */
  readonly window = this.add(Box, { left: 30, top: 40, width: 340, height: 340, clip: true, corners: 170 });
  readonly iconImg = this.window.add(Image, { centerX: 15, bottom: -12 });
  readonly infoBg = this.add(Box, { left: 430, right: 24, top: 92, bottom: 24, color: 'rgb(16 20 44 / .66)' });
  readonly infoBox = this.infoBg.add(VBox, { left: 26, right: 20, centerY: 0, space: 26 });
  readonly infoLab = this.infoBox.add(Label, { ...line, fontSize: 34, color: '#fff3cf' });
  readonly unlockLab = this.infoBox.add(Label, { ...line, fontSize: 32, color: '#ffdc39' });
  readonly frame = this.add(Image, { ...fill, skin: 'def/assets/wives/bg_wives_unlock_frame.png' });

  constructor() {
    super();
    this.set({ width: 1000, height: 404 });
  }
}
