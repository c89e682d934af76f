import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box } from '../../../kit/index.ts';

/** A job that the member can be given, or his expulsion. `tipLab` marks the job that he has. */
export class AllianceSetJobItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 727, height: 113, skin: 'def/assets/world/alliance/btn16.png' });
  readonly nameLab = this.btn.add(ConvertLabel, { centerX: 0, centerY: -4, fontSize: 50, color: '#ffffff' });
  readonly tipLab = this.btn.add(ConvertLabel, { right: 40, centerY: -4, fontSize: 28, qvKey: '当前职位', visible: false });

  constructor() {
    super();
    this.set({ width: 727, height: 113 });
  }
}
