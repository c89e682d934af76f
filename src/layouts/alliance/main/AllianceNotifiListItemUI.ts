import { Box, Image, Label, RichText } from '../../../kit/index.ts';
import { picture } from '../members/parts.ts';

/** Something that a member has done, and when. */
export class AllianceNotifiListItemUI extends Box {
  readonly bg = this.add(Image, { centerX: 0, top: 14, skin: picture('bg_alliance_news.png') });
  readonly notifiIndexLabel = this.add(Label, { left: 40, width: 110, top: 48, fontSize: 44, color: '#e5860d', align: 'center' });
  readonly itemTitleLabel = this.add(Label, { left: 160, top: 52, fontSize: 38, color: '#f18c0b' });
  readonly itemDescBox = this.add(RichText, { left: 160, right: 70, top: 122, leading: 8, wordWrap: true });
  readonly itemTimeLabel = this.add(Label, { right: 70, bottom: 36, fontSize: 30, color: '#d3b98a' });

  constructor() {
    super();
    this.set({ width: 1080, height: 320 });
  }
}
