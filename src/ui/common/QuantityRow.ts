import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { HBox, HSlider, Image } from '../../kit/index.ts';

const round = { width: 57, height: 57, skin: 'def/assets/basic/gd_btn_search_mark.png' } as const;
const sign = { centerX: 0, centerY: 0 } as const;

/** How many: a slider between a minus and a plus. */
export class QuantityRow extends HBox {
  readonly delBtn = this.add(ScaleButton, { ...round, ariaLabel: '-' });
  readonly hSlider = this.add(HSlider, {
    width: 600,
    height: 49,
    skin: 'def/assets/basic/bg_hslider.png',
    sizeGrid: '0,20,0,20',
    ariaLabel: '数量',
  });
  readonly addBtn = this.add(ScaleButton, { ...round, ariaLabel: '+' });

  constructor() {
    super();
    this.space = 20;
    this.align = 'middle';
    this.delBtn.add(Image, { ...sign, skin: 'def/assets/basic/gd_icon_sub.png' });
    this.addBtn.add(Image, { ...sign, skin: 'def/assets/basic/gd_icon_add.png' });
    this.delBtn.onTap(() => this.hSlider.value--);
    this.addBtn.onTap(() => this.hSlider.value++);
  }
}
