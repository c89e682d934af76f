/*
 * Compares a hero's present rank with the next one and shows what the promotion costs. The upper
 * box has the ranks and level limits on the left and the hero's picture on the right; below it
 * come a caption, three item slots and the button. All texts, pictures and item data come from
 * outside.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, HBox, Image, Label } from '../../../kit/index.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { bed, blueFrame, button, caption, inlay } from '../../shared/frames.ts';

const white = { left: 34, fontSize: 36, color: '#ffffff' } as const;
const green = { ...white, color: '#24ff00' } as const;

/** An item that the promotion costs, and below it how many the player has. */
class PromotionItemUI extends Box {
  readonly icon = this.add(PropItem, { centerX: 0, top: 0 });
  readonly countLab = this.add(Label, { centerX: 0, bottom: 0, fontSize: 34 });

  constructor() {
    super();
    // Three slots of 200 with gaps of 50 make a row 700 wide.
    this.set({ width: 200, height: 220 });
    bed(this.countLab);
  }
}

/** A hero's rank, the next one, and the price of the promotion. */
export class GuestPromoteDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '提拔门客',
    qvBgImg: 'def/assets/basic/bg_dialog_red.png',
  });
  readonly content = this.add(DialogContent);

  readonly topBox = this.content.add(Image, { ...inlay, left: 0, right: 0, top: 0, height: 680 });
  /**
   * Clipping matters here: the background and the hero's picture may be larger than this panel and
   * would otherwise cover the ranks on the left.
   */
  readonly iconPanel = this.topBox.add(Box, { right: 16, top: 16, width: 440, height: 648, clip: true });
  readonly iconBg = this.iconPanel.add(Image, { x: 0, bottom: 0, skin: 'def/assets/guest/bg_guest_info.jpg' });
  /**
   * Starts fully transparent, so setting a skin isn't enough to see it: the alpha has to be raised
   * too.
   */
  readonly iconImg = this.iconPanel.add(Image, { centerX: 50, bottom: 0, alpha: 0 });
  /**
   * The panel's left edge is 16 + 440 = 456 from the right, so the name plate reaches 90 into the
   * picture.
   */
  readonly nameBox = this.topBox.add(Image, { right: 366, top: 10, skin: 'def/assets/basic/gd_guest_name.png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -2, fontSize: 38, align: 'center' });
  readonly nowStatusLab = this.topBox.add(Label, { ...white, top: 130 });
  readonly nowMaxLevelLab = this.topBox.add(Label, { ...white, top: 190 });
  readonly arrowImg = this.topBox.add(Image, { left: 130, top: 290, skin: 'def/assets/guest/gd_promote_arrow.png' });
  /**
   * The green lines repeat the white ones 310 further down, with the arrow between them.
   */
  readonly nextStatusLab = this.topBox.add(Label, { ...green, top: 440 });
  readonly nextMaxLevelLab = this.topBox.add(Label, { ...green, top: 500 });

  readonly itemBar = this.content.add(Image, {
    left: 0,
    right: 0,
    top: 700,
    height: 76,
    skin: 'def/assets/basic/bg_text_yellow.png',
  });
  readonly itemBarLab = this.itemBar.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 38,
    color: '#ffe9a8',
    qvKey: '提拔所需道具',
  });
  readonly itemRow = this.content.add(HBox, { centerX: 0, top: 806, space: 50 });
  /**
   * Creates three slots in any case. For a promotion with fewer items, the unused ones have to be
   * hidden.
   */
  readonly items = [0, 1, 2].map(() => this.itemRow.add(PromotionItemUI));
  readonly btn = this.content.add(ScaleButton, { ...button, centerX: 0, bottom: 36, skin: 'btn_red_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '提拔' });

  constructor() {
    super();
    this.set({ width: 900, height: 1340 });
  }
}
