/*
 * Shows the returned hero on a black screen: a light behind the picture, the name plate at the
 * side, a title above and a band with a description below. One box over everything takes the
 * clicks, so a tap anywhere can continue.
 */
import { Box, Image, Label } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** A hero is back from exile. */
export class ExileRecallSuccessPageUI extends Box {
  readonly shape = this.add(Box, { ...fill, color: '#000000' });
  /**
   * The anchor in the middle keeps the light centred when it is scaled or turned.
   */
  readonly lightImg = this.add(Image, {
    centerX: 0,
    centerY: -40,
    anchorX: 0.5,
    anchorY: 0.5,
    scale: 2.2,
    skin: 'gd_guest_unlock_light_png',
  });
  readonly guestImg = this.add(Image, { centerX: 0, centerY: -20, width: 519, height: 900, skin: 'gd_full_1001_png' });
  readonly nameBox = this.add(Image, { right: 110, centerY: -200, skin: 'gd_guest_name_png' });
  /**
   * The sample has a line break between its characters, so the name runs downwards.
   */
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -2, fontSize: 38, align: 'center', text: '门\n客' });
  readonly titleImg = this.add(Image, { centerX: 0, centerY: -580, skin: 'zhs/assets/world/exile/text_exile_recall.png' });
  readonly band = this.add(Image, { left: 0, right: 0, centerY: 540, height: 100, skin: 'def/assets/basic/bg_text_yellow.png' });
  readonly descLab = this.band.add(Label, { centerX: 0, centerY: 0, fontSize: 36 });
  readonly btn = this.add(Box, { ...fill, mouseEnabled: true });

  constructor() {
    super();
    this.set(fill);
  }
}
