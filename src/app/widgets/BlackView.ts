import { Box } from '../../kit/index.ts';

/** Fills its parent with black and keeps taps from what lies below. */
export class BlackView extends Box {
  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, color: '#000000' });
    this.onTap(() => {});
  }
}
