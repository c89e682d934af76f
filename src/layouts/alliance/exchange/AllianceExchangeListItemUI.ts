import { Box, Image, Label } from '../../../kit/index.ts';
import { GoodItem } from '../../../ui/common/GoodItem.ts';
import { fill, picture } from '../members/parts.ts';

/** A good in the alliance's store. It is covered until the alliance has reached the level for it. */
export class AllianceExchangeListItemUI extends GoodItem {
  readonly itemLockBox = this.add(Box, fill);
  readonly shapeBox = this.itemLockBox.add(Box, { ...fill, color: '#060606', alpha: 0.5, mouseEnabled: true });
  readonly itemUnlockLabel = this.itemLockBox.add(Label, {
    left: 10,
    right: 10,
    top: 100,
    fontSize: 38,
    bold: true,
    color: '#fff3cf',
    stroke: 8,
    strokeColor: '#1d1413',
    align: 'center',
    wordWrap: true,
  });
  readonly lockImg = this.itemLockBox.add(Image, {
    centerX: 0,
    top: 146,
    width: 104,
    height: 104,
    skin: picture('icon_alliance_lock.png'),
  });

  constructor() {
    super();
    this.nameLab.color = '#e2830a';
    // Gives the cover the shape of the card, whose corners are cut off.
    this.shapeBox.mask('def/assets/basic/bg_good.png');
  }
}
