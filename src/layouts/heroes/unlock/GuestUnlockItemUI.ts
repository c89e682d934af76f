import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';

export const rowHeight = 116;
const text = { fontSize: 28, color: '#e3dcca' } as const;

/** A book that a new hero brings. */
export class GuestUnlockItemUI extends Box {
  readonly iconImg = this.add(Image, { left: 6, centerY: 0, width: 88, height: 88 });
  readonly titleLab = this.add(Label, { left: 92, top: 0, fontSize: 32, color: '#ffe9a8' });
  readonly starRow = this.add(HBox, { left: 108, top: 42, align: 'middle' });
  readonly starTipsLab = this.starRow.add(ConvertLabel, { ...text, qvKey: '品级', qvRightKey: '：' });
  readonly startBox = this.starRow.add(HBox, { height: 26 });
  readonly effectRow = this.add(HBox, { left: 108, top: 78 });
  readonly eftTipsLab = this.effectRow.add(ConvertLabel, { ...text, qvKey: '效果', qvRightKey: '：' });
  readonly eftLab = this.effectRow.add(Label, { ...text, color: '#24ff00' });

  constructor() {
    super();
    this.set({ width: 490, height: rowHeight });
  }
}
