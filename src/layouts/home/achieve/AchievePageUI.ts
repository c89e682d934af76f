import { Box, Image, List } from '../../../kit/index.ts';
import { inlay } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { AchieveItemUI } from './AchieveItemUI.ts';

export class AchievePageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  readonly panel = this.add(Image, { ...inlay, left: 18, right: 18, top: 250, bottom: 40 });
  readonly list = this.panel.add(new List(AchieveItemUI), {
    centerX: 0,
    top: 24,
    bottom: 24,
    width: 1004,
    repeatX: 2,
    spaceX: 22,
    spaceY: 40,
  });
  readonly closeBtn = this.add(CloseBtnUI);
}
