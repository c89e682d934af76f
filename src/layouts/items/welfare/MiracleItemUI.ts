import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, VBox } from '../../../kit/index.ts';

const text = { fontSize: 30, color: '#ffffff' } as const;

/** A miracle: how often it may happen in a day, and what it does. Half of its title stands above the field. */
export class MiracleItemUI extends Box {
  readonly field = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 217,
    skin: 'def/assets/welfare/bg_welfare_miracle_item.png',
  });
  readonly titleImg = this.field.add(Image, { centerX: 0, y: 0, anchorY: 0.5 });
  readonly signImg = this.field.add(Image, { left: 50, centerY: 0 });
  readonly lines = this.field.add(VBox, { left: 240, centerY: 10, space: 18 });
  readonly topLine = this.lines.add(HBox);
  readonly topCaption = this.topLine.add(ConvertLabel, { ...text, qvKey: '每日触发', qvRightKey: '：' });
  readonly topLab = this.topLine.add(ConvertLabel, text);
  readonly bottomLine = this.lines.add(HBox);
  readonly bottomCaption = this.bottomLine.add(ConvertLabel, { ...text, qvKey: '神迹效果', qvRightKey: '：' });
  readonly bottomLab = this.bottomLine.add(ConvertLabel, text);

  constructor() {
    super();
    this.set({ centerX: 0, width: 1067, height: 267 });
  }
}
