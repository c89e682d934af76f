import { Box } from '../../kit/index.ts';

/** Dims what lies below it, all over its parent, and takes the taps meant for that. */
export class BlackShapeUI extends Box {
  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/basic/blank.png' });
    this.onTap(() => {});
  }
}
