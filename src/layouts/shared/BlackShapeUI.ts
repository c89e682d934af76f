import { Box } from '../../kit/index.ts';

/** A dark veil over the whole parent. It takes all taps, so that nothing below it can be tapped. */
export class BlackShapeUI extends Box {
  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/basic/blank.png' });
    this.onTap(() => {});
  }
}
