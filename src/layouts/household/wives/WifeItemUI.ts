import { Box, Button, HBox, Image, Label } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const value = { width: 235, height: 56, skin: 'def/assets/basic/bg_resource.png', sizeGrid: '0,25,0,25' } as const;
const icon = { left: -6, centerY: 0 } as const;
const amount = { centerX: 24, centerY: 0, fontSize: 34, color: '#fff3cf' } as const;

/** A wife whom the player has won, in her garden's round gate. */
export class WifeItemUI extends Button {
  readonly bg = this.add(Image, fill);
  readonly iconImg = this.add(Image, { centerX: -300, bottom: 12 });
  readonly boxImg = this.add(Box, { ...fill, color: 'rgb(255 243 207 / .4)', visible: false });
  readonly frame = this.add(Image, { ...fill, skin: 'def/assets/wives/bg_wives_item_frame.png' });

  readonly nameBox = this.add(Image, { left: 535, top: 62, skin: 'def/assets/basic/bg_wives_item_title.png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -4, fontSize: 50, font: 'wife_font' });
  readonly values = this.add(HBox, { left: 458, top: 216, space: 34 });
  readonly intimacyBox = this.values.add(Image, value);
  readonly intimacyImg = this.intimacyBox.add(Image, { ...icon, skin: 'def/assets/wives/ic_wives_intimacy.png' });
  readonly intimacyLab = this.intimacyBox.add(Label, amount);
  readonly charmBox = this.values.add(Image, value);
  readonly charmImg = this.charmBox.add(Image, { ...icon, skin: 'def/assets/wives/ic_wives_charm.png' });
  readonly charmLab = this.charmBox.add(Label, amount);

  constructor() {
    super();
    this.set({ width: 1000, height: 354 });
  }
}
