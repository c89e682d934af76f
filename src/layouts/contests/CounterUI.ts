import { Box, Image, Label } from '../../kit/index.ts';

/** An icon, and the amount that the player has of it. */
export class CounterUI extends Box {
  readonly bgImg = this.add(Image, {
    left: 20,
    right: 0,
    centerY: 0,
    height: 47,
    skin: 'bg_resource_png',
    sizeGrid: '0,25,0,25',
  });
  readonly iconImg = this.add(Image, { left: 0, centerY: 0, width: 64, height: 64 });
  readonly lab = this.add(Label, { centerX: 28, centerY: 0, fontSize: 32, color: '#ffffff' });

  constructor() {
    super();
    this.set({ width: 290, height: 64 });
  }

  set icon(skin: string) {
    this.iconImg.skin = skin;
  }
}
