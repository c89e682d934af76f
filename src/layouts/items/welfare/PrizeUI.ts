import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Image, Label } from '../../../kit/index.ts';

/** The name of the hero or wife who comes with a gift. */
export class PrizeUI extends Image {
  readonly kindLab = this.add(ConvertLabel, { centerX: 0, top: 22, fontSize: 36, color: '#ffe9a8', bold: true });
  readonly nameLab = this.add(Label, { centerX: 0, top: 108, fontSize: 68, color: '#861f1c', bold: true });
  readonly wordsLab = this.add(Label, {
    left: 36,
    right: 30,
    top: 216,
    fontSize: 30,
    leading: 12,
    color: '#4f2d1b',
    wordWrap: true,
  });

  constructor() {
    super();
    this.set({ width: 400, skin: 'def/assets/welfare/bg_welfare_prize.png', sizeGrid: '210,0,40,0' });
    this.wordsLab.onResize(() => (this.height = this.wordsLab.top! + this.wordsLab.height + 48));
  }
}
