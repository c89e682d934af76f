/*
 * Lays out the dialog for giving presents to a wife: her intimacy and charm at the top, and below
 * them the list of presents. Both values share one look, an icon over the left edge of a bar and a
 * number slightly right of its middle.
 */
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Image, Label, List } from '../../../kit/index.ts';
import { plainRedFrame } from '../../shared/frames.ts';
import { AwardItemUI } from './AwardItemUI.ts';

const value = { width: 266, height: 56, skin: 'def/assets/basic/bg_resource.png', sizeGrid: '0,25,0,25' } as const;
const icon = { left: -10, centerY: 0 } as const;
const amount = { centerX: 20, centerY: 0, fontSize: 36, color: '#fff3cf' } as const;

/** The presents that the player can give to a wife. */
export class AwardDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...plainRedFrame, qvTitle: '赏赐红颜' });
  /**
   * Two bars of 266 and a space of 90 make 622, centred in the width of 1000.
   */
  readonly values = this.add(HBox, { centerX: 0, top: 92, space: 90 });
  readonly intimacyBox = this.values.add(Image, value);
  readonly intimacyImg = this.intimacyBox.add(Image, { ...icon, skin: 'def/assets/wives/ic_wives_intimacy.png' });
  readonly intimacyLab = this.intimacyBox.add(Label, amount);
  readonly charmBox = this.values.add(Image, value);
  readonly charmImg = this.charmBox.add(Image, { ...icon, skin: 'def/assets/wives/ic_wives_charm.png' });
  readonly charmLab = this.charmBox.add(Label, amount);
  /**
   * The width equals that of `AwardItemUI`. The height is 1100 - 180 - 50 = 870, enough for four
   * rows of 191 with their spaces, which take 824.
   */
  readonly propList = this.add(new List(AwardItemUI), { centerX: 0, top: 180, bottom: 50, width: 908, spaceY: 20 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1100 });
  }
}
