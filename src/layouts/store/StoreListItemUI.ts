import { Box } from '../../kit/index.ts';

/** The place of an item in a gift. */
export class StoreListItemUI extends Box {
  readonly awardBox = this.add(Box, { centerX: 0, centerY: 0 });

  constructor() {
    super();
    this.set({ width: 160, height: 160 });
  }
}
