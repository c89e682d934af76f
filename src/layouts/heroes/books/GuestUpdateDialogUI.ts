/*
 * Builds the dialog in which a book is raised. The upper box shows the book's picture, its stars,
 * its name and its present and next values; the column below holds three rows with the ways to
 * raise it. Field initializers run from top to bottom, so a parent has to be declared before its
 * children. The effects for success and failure are built at once but stay hidden until other code
 * shows them.
 */
import { AtlasAnimation } from '../../../app/widgets/AtlasAnimation.ts';
import { Ornament } from '../../../app/widgets/AtlasLoop.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, HBox, Image, Label, VBox } from '../../../kit/index.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { GuestUpdateDialogItemUI } from './GuestUpdateDialogItemUI.ts';

const yellow = { fontSize: 38, color: '#ffdc39' } as const;
const orange = { fontSize: 38, color: '#ff9129' } as const;
const gray = { fontSize: 38, color: '#b9b0a2' } as const;
/** The anchor of numbers that pulse, so that their middle stays in place. */
const pulsing = { anchorX: 0.5, anchorY: 0.5 } as const;

/** A hero's book, and below it the ways to raise it. */
export class GuestUpdateDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, {
    ...blueFrame,
    qvTitle: '书籍升级',
    qvBgImg: 'def/assets/basic/bg_dialog_red.png',
  });
  readonly content = this.add(DialogContent);

  readonly topBox = this.content.add(Image, { ...inlay, left: 0, right: 0, top: 0, height: 390 });
  readonly iconImg = this.topBox.add(Image, { left: 70, top: 70, width: 190, height: 190 });
  readonly starG = this.topBox.add(HBox, { centerX: -307, top: 286, height: 26 });
  /**
   * Texts in this column move up or down with the number of lines shown, because the box is
   * centred vertically.
   */
  readonly textBox = this.topBox.add(VBox, { left: 350, centerY: 0, space: 26 });
  readonly iconLab = this.textBox.add(Label, { ...yellow, fontSize: 44 });
  /**
   * Hidden at first; whoever gives it a text must also make it visible.
   */
  readonly academyLab = this.textBox.add(Label, { ...yellow, visible: false });
  /**
   * Words and number are separate labels in a row, so that the number can pulse while the words
   * before it stand still.
   */
  readonly currBox = this.textBox.add(HBox, { align: 'middle' });
  readonly currLab = this.currBox.add(Label, orange);
  readonly currNumLab = this.currBox.add(Label, { ...orange, ...pulsing });
  readonly nextBox = this.textBox.add(HBox, { align: 'middle' });
  readonly nextLab = this.nextBox.add(Label, gray);
  readonly nextNumLab = this.nextBox.add(Label, { ...gray, ...pulsing });

  /**
   * 408 is the height of the upper box, 390, plus 18, the same gap as between the rows.
   */
  readonly contentBox = this.content.add(VBox, { centerX: 0, top: 408, width: 916, space: 18 });
  readonly scrollItem = this.contentBox.add(GuestUpdateDialogItemUI);
  readonly bookItem = this.contentBox.add(GuestUpdateDialogItemUI);
  readonly baodianItem = this.contentBox.add(GuestUpdateDialogItemUI);
  /**
   * The rows in their order from top to bottom, so that an index into this array matches the place
   * on the screen.
   */
  readonly rows = [this.scrollItem, this.bookItem, this.baodianItem];

  /**
   * Its middle is at 65 + 100 = 165, the same as that of the book's picture at 70 + 95, so the
   * effects play over the picture. Showing or hiding this box does the same to both animations.
   */
  readonly effectBox = this.topBox.add(Box, {
    left: 65,
    top: 50,
    width: 200,
    height: 240,
    mouseEnabled: false,
    visible: false,
  });
  readonly lightAni = this.effectBox.add(Ornament, {
    key: 'light_down_atlas',
    frameTime: 80,
    scale: 3,
    centerX: 0,
    bottom: -80,
  });
  readonly upAni = this.effectBox.add(AtlasAnimation, { key: 'up_atlas', frameTime: 80, centerX: 0 });
  /**
   * A child of the upper box and not of the effect box, so it can be shown while the effects stay
   * hidden.
   */
  readonly failImg = this.topBox.add(Image, {
    centerX: -307,
    mouseEnabled: false,
    skin: 'zhs/assets/guest/gd_text_update_fail.png',
    visible: false,
  });

  constructor() {
    super();
    this.set({ width: 1004, height: 1150 });
  }
}
