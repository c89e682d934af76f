import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box } from '../../../kit/index.ts';

const text = { centerY: 0, fontSize: 32 } as const;

/** A guest of the banquet and what he has brought. */
export class RestaurantDetailTipsListItemUI extends Box {
  readonly userLabel = this.add(ConvertLabel, { ...text, left: 0 });
  // Far enough to the right for the longest name with its number.
  readonly descLabel = this.add(ConvertLabel, { ...text, left: 310 });

  constructor() {
    super();
    this.set({ width: 900, height: 60 });
  }
}
