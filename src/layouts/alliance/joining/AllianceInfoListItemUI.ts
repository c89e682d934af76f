import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

const text = { centerY: 0, fontSize: 36, color: '#ffffff', align: 'center' } as const;

/** A member of an alliance and his office in it. */
export class AllianceInfoListItemUI extends Box {
  readonly nameLab = this.add(ConvertLabel, { ...text, left: 50, width: 350 });
  readonly jobLab = this.add(ConvertLabel, { ...text, left: 400, right: 0 });
  readonly lineImg = this.add(Image, { left: 0, right: -94, bottom: 0, skin: 'def/assets/basic/blue_line.png' });

  constructor() {
    super();
    this.set({ width: 660, height: 70 });
  }
}
