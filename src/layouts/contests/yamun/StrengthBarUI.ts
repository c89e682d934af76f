import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Label } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';

/** What is left of a debater's strength, as a bar and in numbers. */
export class StrengthBarUI extends TweenProgressBar {
  readonly lab = this.add(Label, {
    centerX: 0,
    centerY: -1,
    fontSize: 30,
    bold: true,
    color: '#ffffff',
    stroke: 3,
    strokeColor: '#950805',
  });

  constructor() {
    super();
    this.set({ height: 50, skin: 'gd_pb_rect_red_png', sizeGrid: '14,14,14,14' });
    bed(this.lab);
  }
}
