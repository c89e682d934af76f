import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** What a miracle has brought. */
export class MiracleContentBoxUI extends Box {
  readonly bg = this.add(Image, {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    skin: 'bg_item_miracle_toast_content_png',
    sizeGrid: '30,0,40,0',
  });
  readonly descLab = this.add(ConvertLabel, { centerX: 0, centerY: -5, fontSize: 42, color: '#ffffff' });

  constructor() {
    super();
    this.set({ width: 500, height: 100 });
    // The band is 300 wider than the text, because it fades out at both ends.
    this.descLab.onResize(() => (this.width = Math.max(500, this.descLab.width + 300)));
  }
}
