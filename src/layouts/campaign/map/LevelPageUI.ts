import { Box, Image, Label } from '../../../kit/index.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { AirUI } from '../AirUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** A chapter of the campaign: its map, with the player's bar above and the chapter's text below. */
export class LevelPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  readonly infoG = this.add(Image, { left: 0, right: 0, top: 170, height: 244, skin: 'bg_navigation_bar_info_png' });

  readonly contentBox = this.add(Box, { left: 0, right: 0, top: 410, bottom: 361 });
  readonly bgImgBox = this.contentBox.add(Box, { ...fill, clip: true });
  readonly bgImg = this.bgImgBox.add(Image, { centerX: 0, bottom: 0 });
  readonly lightBox = this.contentBox.add(Box, { ...fill, alpha: 0.75 });
  readonly contentG = this.contentBox.add(Box, fill);
  readonly airUI = this.contentBox.add(AirUI, fill);

  readonly bottomG = this.add(Image, { left: 0, right: 0, bottom: 0, height: 361, skin: 'bg_level_bottom_png' });
  readonly infoTopLab = this.bottomG.add(Label, { left: 50, top: 50, fontSize: 42, bold: true, color: '#ffde9a' });
  readonly infoBottmLab = this.bottomG.add(Label, {
    left: 50,
    right: 50,
    top: 125,
    fontSize: 36,
    leading: 8,
    wordWrap: true,
    color: '#f3ead6',
  });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '关卡';
  }
}
