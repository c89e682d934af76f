/*
 * Lays out a card with a tail at its foot: icon and name at the top, and the description across
 * the full width below them.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** The card over an item icon that tells what the item does. */
export class PropAttachUI extends Box {
  readonly bg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_prop_attach_png', sizeGrid: '21,20,38,21' });
  readonly tailImg = this.add(Image, { centerX: 0, bottom: 4, skin: 'bg_prop_attach_tail_png' });
  readonly itemBox = this.add(Box, { x: 33, y: 23, width: 100, height: 100 });
  readonly titleLab = this.add(ConvertLabel, { x: 160, y: 30, fontSize: 30, color: '#ff7d03', qvKey: '道具名' });
  /**
   * Starts 22 below the icon, which ends at 123. Lines wrap at 500 - 2 * 33 = 434.
   */
  readonly descLab = this.add(ConvertLabel, {
    left: 33,
    right: 33,
    y: 145,
    fontSize: 28,
    color: '#000000',
    wordWrap: true,
    leading: 8,
  });

  constructor() {
    super();
    this.set({ width: 500, height: 259 });
  }
}
