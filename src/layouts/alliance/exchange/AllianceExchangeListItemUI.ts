import { Box, Image, Label } from '../../../kit/index.ts';
import { GoodItem } from '../../../ui/common/GoodItem.ts';
import { fill, picture } from '../members/parts.ts';

/** A good of the alliance's store, under a cover until the alliance has its level. */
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
    // Not over the corners that the card leaves out.
    this.shapeBox.mask('def/assets/basic/bg_good.png');
  }
}
