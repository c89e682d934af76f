import { Box, Image } from '../../../kit/index.ts';

/** One point of a child's vigour: `fill` shows while it isn't spent. */
export class CircleItemUI extends Box {
  readonly default = this.add(Image, { centerY: 0, skin: 'def/assets/children/gd_icon_children_circle_default.png' });
  readonly fill = this.add(Image, {
    centerY: 0,
    skin: 'def/assets/children/gd_icon_children_circle_fill.png',
    visible: false,
  });

  constructor() {
    super();
    this.set({ width: 49, height: 48 });
  }
}
