import { Box } from '../../../kit/index.ts';

/** The place of an item in a gift. */
export class StoreListItemUI extends Box {
  readonly awardBox = this.add(Box, { width: 160, height: 160 });

  constructor() {
    super();
    this.set({ width: 160, height: 160 });
  }
}
