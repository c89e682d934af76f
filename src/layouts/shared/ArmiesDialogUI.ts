import { DialogBox } from '../../app/widgets/DialogBox.ts';
import { TweenProgressBar } from '../../app/widgets/TweenProgressBar.ts';
import { Box, Dialog, Image, Label } from '../../kit/index.ts';
import { bed, blueFrame } from './frames.ts';

const plate = { left: 0, right: 0, height: 200, color: 'rgb(24 16 15 / .68)' } as const;
const name = { left: 220, fontSize: 36, bold: true, color: '#ffde9a' } as const;
const info = { left: 500, fontSize: 32, color: '#f3ead6' } as const;
const right = { right: 30, fontSize: 32, color: '#f3ead6' } as const;
const bar = { left: 220, right: 30, height: 54 } as const;
const count = { centerX: 0, centerY: -1, fontSize: 34, bold: true, stroke: 8, color: '#ffffff', strokeColor: '#2a1512' } as const;

/** Two armies before a fight: the enemy above, the player below, their soldiers between them. */
export class ArmiesDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, blueFrame);
  /** The battlefield. It cuts the soldiers off at the dialog's frame. */
  readonly contentBg = this.add(Image, {
    left: 27,
    top: 105,
    width: 952,
    height: 1100,
    skin: 'bg_fight_level_0_png',
    clip: true,
  });
  /** The colour of the time of day. It is behind the soldiers, so it only tints the land. */
  readonly lightBox = this.contentBg.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly contentG = this.contentBg.add(Box, { centerX: 0, centerY: 90, width: 916, height: 438 });

  readonly topG = this.contentBg.add(Box, { ...plate, top: 0 });
  readonly topIconImg = this.topG.add(Image, { left: 12, bottom: 0, width: 190, height: 200 });
  readonly topTitleLab = this.topG.add(Label, { ...name, top: 36 });
  readonly topInfoLab = this.topG.add(Label, { ...info, top: 39 });
  readonly topRightLab = this.topG.add(Label, { ...right, top: 39 });
  readonly topPb = this.topG.add(TweenProgressBar, { ...bar, top: 110, skin: 'bg_level_hp_png', sizeGrid: '0,30,0,30' });
  readonly topPbLab = this.topPb.add(Label, count);

  readonly bottomG = this.contentBg.add(Box, { ...plate, bottom: 0 });
  readonly avatarBox = this.bottomG.add(Box, { left: 33, bottom: 0, width: 147, height: 200, clip: true });
  readonly bottomTitleLab = this.bottomG.add(Label, { ...name, top: 36 });
  readonly bottomInfoLab = this.bottomG.add(Label, { ...info, top: 39 });
  readonly bottomRightLab = this.bottomG.add(Label, { ...right, top: 39 });
  readonly bottomPb = this.bottomG.add(TweenProgressBar, {
    ...bar,
    top: 110,
    skin: 'bg_level_pb_blue_png',
    sizeGrid: '0,30,0,30',
  });
  readonly bottomPbLab = this.bottomPb.add(Label, count);

  constructor() {
    super();
    bed(this.topPbLab);
    bed(this.bottomPbLab);
    this.width = 1006;
  }
}
