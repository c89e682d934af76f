import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../kit/index.ts';

export const rowHeight = 96;
const text = { fontSize: 24, color: '#e3dcca' } as const;

/** A book that a new hero brings. */
export class GuestUnlockItemUI extends Box {
  readonly iconImg = this.add(Image, { left: 6, centerY: 0, width: 78, height: 78 });
  readonly titleLab = this.add(Label, { left: 96, top: 0, fontSize: 28, color: '#ffe9a8' });
  readonly starRow = this.add(HBox, { left: 102, top: 35, align: 'middle' });
  readonly starTipsLab = this.starRow.add(ConvertLabel, { ...text, qvKey: '品级', qvRightKey: '：' });
  readonly startBox = this.starRow.add(HBox, { height: 26 });
  readonly effectRow = this.add(HBox, { left: 102, top: 64 });
  readonly eftTipsLab = this.effectRow.add(ConvertLabel, { ...text, qvKey: '效果', qvRightKey: '：' });
  readonly eftLab = this.effectRow.add(Label, { ...text, color: '#24ff00' });

  constructor() {
    super();
    this.set({ width: 470, height: rowHeight });
  }
}
