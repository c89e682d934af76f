import { alive } from '../../../app/widgets/alive.ts';
import { Box, HBox, Image, Label, List } from '../../../kit/index.ts';
import { GuestUnlockItemUI } from './GuestUnlockItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** Introduces a new hero, with his books below him. */
export class GuestUnlockPageUI extends Box {
  readonly shape = this.add(Box, { ...fill, alpha: 0.8, color: '#000000' });
  readonly band = this.add(Box, fill);
  readonly lightImg = alive(
    this.band.add(Image, {
      centerX: 0,
      centerY: -260,
      anchorX: 0.5,
      anchorY: 0.5,
      scale: 2.2,
      skin: 'def/assets/basic/gd_guest_unlock_light.png',
    }),
    'flicker',
  );
  readonly iconImg = this.band.add(Image, { centerX: 0, top: 30, alpha: 0 });
  readonly nameBox = this.band.add(Image, {
    right: 70,
    top: 130,
    anchorX: 1,
    scale: 1.4,
    skin: 'def/assets/basic/gd_guest_name.png',
  });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -2, fontSize: 38, align: 'center' });

  readonly bottomBox = this.band.add(Image, {
    left: 0,
    right: 0,
    bottom: 40,
    skin: 'def/assets/basic/bg_text_yellow.png',
    sizeGrid: '40,0,40,0',
  });
  readonly talentBox = this.bottomBox.add(HBox, { centerX: 0, top: 12, space: 16, align: 'middle' });
  readonly talentImg = this.talentBox.add(Image, { skin: 'zhs/assets/basic/text_icon_zhzz.png' });
  readonly numBox = this.talentBox.add(HBox);
  readonly list = this.bottomBox.add(new List(GuestUnlockItemUI), {
    centerX: 60,
    top: 96,
    width: 1000,
    repeatX: 2,
    spaceX: 20,
    spaceY: 14,
  });

  /** Covers the whole page and takes every tap. */
  readonly btn = this.add(Box, fill);
}
