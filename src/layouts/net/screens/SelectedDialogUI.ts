import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { IndexItemUI } from './IndexItemUI.ts';
import { SelectItemUI } from './SelectItemUI.ts';

/** The choice of a game server: those that the player has visited last, and all in groups of ten. */
export class SelectedDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '服务器列表' });
  readonly content = this.add(DialogContent);

  readonly lastTitle = this.content.add(Image, { centerX: 0, top: 0, skin: 'icon_server_title_last_png' });
  readonly lastBox = this.content.add(Box, { centerX: 0, top: 60, width: 910, height: 100 });
  readonly tipLab = this.lastBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 42, color: '#ffffff', qvKey: '无' });
  readonly recentBox = this.lastBox.add(SelectItemUI, { centerX: 0, centerY: 0 });

  readonly listTitle = this.content.add(Image, { centerX: 0, top: 170, skin: 'icon_server_title_list_png' });
  readonly listBox = this.content.add(Box, { centerX: 0, top: 240, width: 910, height: 850 });
  readonly indexList = this.listBox.add(new List(IndexItemUI), { left: 20, top: 0, bottom: 0, width: 252, spaceY: 10 });
  readonly lineImg = this.listBox.add(Image, { left: 310, top: 0, skin: 'icon_server_line_png' });
  readonly selectList = this.listBox.add(new List(SelectItemUI), { right: 20, top: 0, bottom: 0, width: 549, spaceY: 10 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1200 });
    this.recentBox.bg.visible = false;
  }
}
