import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { button, caption } from '../../shared/frames.ts';

const rowSkin = {
  left: 0,
  right: 0,
  top: 0,
  bottom: 0,
  skin: 'def/assets/home/steward/bg_steward_field.png',
  sizeGrid: '20,20,20,20',
} as const;
const nameStyle = { fontSize: 34, color: '#ffe9a8' } as const;

/** A line in the chat. */
export class ChatItemUI extends Box {
  readonly bgImg = this.add(Image, rowSkin);
  readonly userBox = this.add(new HBox(), { x: 20, y: 10, height: 54, space: 15, align: 'middle' });
  readonly nameLab = this.userBox.add(Label, { ...nameStyle, underline: true });
  readonly inofBox = this.userBox.add(Box, { height: 54 });
  readonly vipBox = this.inofBox.add(Image, { centerY: 0, width: 112, height: 47, skin: 'def/assets/basic/bg_vip.png' });
  readonly vipLab = this.vipBox.add(Label, { centerX: 0, centerY: 0, fontSize: 28, font: 'vip_font' });
  readonly jobImg = this.inofBox.add(Image, { centerY: 0, anchorY: 0.5, scale: 0.8 });
  readonly timeLab = this.add(Label, { right: 20, y: 20, fontSize: 26, color: '#a99f8f', align: 'right' });
  readonly contentBox = this.add(Box, { left: 20, right: 20, top: 71 });

  constructor() {
    super();
    this.set({ width: 900, height: 75 });
  }
}

/** A player in the list of the silenced. */
export class ChatShieldItemUI extends Box {
  readonly bgImg = this.add(Image, rowSkin);
  readonly nameLab = this.add(Label, { ...nameStyle, left: 50, centerY: 0 });
  readonly btn = this.add(ScaleButton, { ...button, right: 50, centerY: 0 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, fontSize: 32, qvKey: '取消屏蔽' });

  constructor() {
    super();
    this.set({ width: 900, height: 150 });
  }
}
