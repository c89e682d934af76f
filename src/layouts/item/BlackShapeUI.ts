import { Box } from '../../kit/index.ts';

/** An invisible layer that takes the taps meant for what lies below it. */
export class BlackShapeUI extends Box {
  constructor() {
    super();
    this.onTap(() => {});
  }
}
