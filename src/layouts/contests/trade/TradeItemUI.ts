import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

const size = { width: 160, height: 150 } as const;

/** A place on the sea map. Its name stands above the arrow, because the boat is below. */
export class TradeItemUI extends Box {
  readonly btn = this.add(ScaleButton, size);
  readonly iconImg = this.btn.add(Image, size);
  readonly tipImg = this.add(Image, {
    centerX: 0,
    centerY: 62,
    width: 122,
    height: 84,
    skin: 'zhs/assets/world/trade/text_finish.png',
    visible: false,
  });
  readonly arrowImg = this.add(Image, { centerX: 0, y: -60, skin: 'ic_yellow_arrow_down_png' });
  readonly nameBox = this.add(Image, { y: -138, height: 56, skin: 'bg_trade_item_title_png', sizeGrid: '0,50,0,50' });
  readonly nameLabel = this.nameBox.add(Label, { centerX: 0, centerY: -2, fontSize: 34, color: '#ffe9a8' });

  constructor() {
    super();
    this.set(size);
  }
}
