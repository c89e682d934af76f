import { AtlasLoop } from '../../../app/widgets/AtlasLoop.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** The player's main task, in a strip on the mansion. */
export class TaskStripUI extends Box {
  readonly bg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_home_mission_png', sizeGrid: '0,60,0,60' });
  readonly aniBox = this.add(Box, { left: 14, centerY: -2, width: 81, height: 81 });
  readonly animation = this.aniBox.add(AtlasLoop, { centerX: 0, centerY: 0, frameTime: 200 });
  readonly mainlineTaskTitle = this.add(ConvertLabel, { left: 100, centerY: -2, fontSize: 40, bold: true });

  constructor() {
    super('button');
  }
}
