import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../../../kit/index.ts';
import { takenStamp } from '../../../shared/takenStamp.ts';
import { addButton } from '../../../shared/rowParts.ts';
import { green, orange, plain, rowGround } from '../parts.ts';

/** A boost on offer. */
export class YamunStoreItemUI extends Box {
  readonly bg = this.add(Image, rowGround);
  readonly iconImg = this.add(Image, { left: 26, centerY: 0 });
  readonly titleLab = this.add(Label, { left: 186, top: 26, fontSize: 36, color: orange });
  readonly infoLab = this.add(Label, { left: 186, top: 78, fontSize: 32, color: green });
  readonly #price = this.add(HBox, { left: 186, top: 120, space: 8, align: 'middle' });
  readonly numTitleLab = this.#price.add(ConvertLabel, { fontSize: 32, color: plain, qvKey: '消耗', qvRightKey: '：' });
  readonly numIconImg = this.#price.add(Image, { width: 48, height: 48 });
  readonly numLab = this.#price.add(Label, { fontSize: 32, color: '#fff4af' });
  readonly btn = addButton(this, '购买', { right: 26, centerY: 0, skin: 'btn_yellow_png' });
  readonly stateImg = this.add(Image, { ...takenStamp, right: 26, centerY: 0, skin: 'zhs/assets/basic/gd_text_buy.png' });

  constructor() {
    super();
    this.set({ width: 856, height: 190 });
  }
}
