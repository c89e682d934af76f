/*
 * Shows the result of a promotion on a band across a darkened screen: the hero's card on the left,
 * and on the right the name with four lines of caption and value. The lines are made by a helper
 * during field initialization, and the dialog keeps just their value labels. Whoever opens it sets
 * those values and the pictures.
 */
import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Dialog, HBox, Image, Label, VBox } from '../../../kit/index.ts';

/** A value that the promotion has changed, with its caption. */
class ChangeUI extends HBox {
  /**
   * The colon is added here, so captions are passed without one.
   */
  readonly captionLab = this.add(ConvertLabel, { fontSize: 36, color: '#f5d491', qvRightKey: '：' });
  readonly valueLab = this.add(Label, { fontSize: 36, color: '#24ff00' });
}

/** Celebrates a hero's new rank, all over the screen. */
export class GuestPromoteResultDialogUI extends Dialog {
  readonly blackView = this.add(BlackView, { alpha: 0.8 });
  readonly band = this.add(Image, {
    left: 0,
    right: 0,
    centerY: 0,
    height: 620,
    skin: 'bg_toast_png',
    sizeGrid: '53,0,53,0',
    mouseEnabled: false,
  });
  readonly titleImg = this.band.add(Image, { centerX: 0, top: -124, skin: 'zhs/assets/guest/text_promote_success.png' });

  readonly card = this.band.add(Box, { left: 70, centerY: 24, width: 342, height: 356 });
  readonly bgImg = this.card.add(Image, { left: 0, right: 0, top: 0, bottom: 0 });
  readonly icon = this.card.add(Image, { centerX: 0, bottom: 16, width: 298, height: 316 });
  /**
   * Reaches 14 below the card, and is hidden until a picture is set and shown.
   */
  readonly statusImg = this.card.add(Image, { centerX: 0, bottom: -14, width: 150, height: 62, visible: false });

  readonly textBox = this.band.add(VBox, { left: 460, centerY: 24, space: 26 });
  readonly nameBox = this.textBox.add(Image, { width: 320, height: 66, skin: 'def/assets/basic/bg_text_yellow.png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: 0, fontSize: 40, color: '#ffe9a8' });
  /**
   * Private methods exist before the fields are initialized, so this call works here, but textBox
   * must be declared above it. The order of the calls is the order of the lines.
   */
  readonly statusLab = this.#change('门客身份');
  readonly levelLab = this.#change('等级上限');
  readonly bookLab = this.#change('书籍上限');
  readonly awardLab = this.#change('提拔奖励');

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
  }

  #change(key: string): Label {
    const line = this.textBox.add(ChangeUI);
    line.captionLab.qvKey = key;
    return line.valueLab;
  }
}
