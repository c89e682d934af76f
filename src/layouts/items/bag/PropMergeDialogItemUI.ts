import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';

/** A material of a recipe: how many the player has, and how many it takes. */
export class PropMergeDialogItemUI extends Box {
  readonly iconBox = this.add(Box, { width: 150, height: 150 });
  readonly icon = this.iconBox.add(PropItem, { itemWidth: 150 });
  readonly numLab = this.add(ConvertLabel, { centerX: 0, bottom: 0, fontSize: 30, align: 'center' });

  constructor() {
    super();
    this.set({ width: 150, height: 190 });
  }
}
