import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, VBox } from '../../../kit/index.ts';

/** A part of the game that is open, and what it is. */
export class UnlockItemUI extends Box {
  readonly texts = this.add(VBox, { left: 20, centerY: 0, space: 20 });
  readonly titleLab = this.texts.add(ConvertLabel, { fontSize: 40, color: '#d2841e' });
  readonly descBox = this.texts.add(HBox);
  readonly descCaption = this.descBox.add(ConvertLabel, {
    fontSize: 35,
    color: '#ffffff',
    qvKey: '系统简介',
    qvRightKey: '：',
  });
  readonly descLab = this.descBox.add(ConvertLabel, { fontSize: 35, color: '#ffdc39' });
  readonly lineImg = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    skin: 'def/assets/welfare/icon_welfare_item_line.png',
  });

  constructor() {
    super();
    this.set({ left: 0, right: 0, height: 150 });
  }
}
