import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { EffectParticles } from '../../../app/widgets/EffectParticles.ts';
import { Box, HBox, Image, Label, VBox } from '../../../kit/index.ts';
import { ChatBubbleUI } from '../ChatBubbleUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const heading = { fontSize: 36, color: '#fff3cf', qvRightKey: '：' } as const;
const told = { fontSize: 36, leading: 8, color: '#66cbff' } as const;

/** A new wife comes to the house. */
export class WivesUnlockPageUI extends Box {
  readonly shape = this.add(Box, { ...fill, alpha: 0.5, color: '#000000' });
  readonly iconBox = this.add(Box, { ...fill, bottom: 410 });
  readonly lightImg = alive(
    this.iconBox.add(Image, {
      centerX: 0,
      centerY: 0,
      anchorX: 0.5,
      anchorY: 0.5,
      scale: 1.45,
      skin: 'def/assets/basic/gd_bg_wives_light.png',
    }),
    'flicker',
  );
  readonly iconImg = this.iconBox.add(Image, { centerX: 0, bottom: 0, alpha: 0 });
  readonly chatBox = this.iconBox.add(ChatBubbleUI, { centerX: -130 });
  readonly chatLab = this.chatBox.chatLab;
  /** Flowers behind the text. */
  readonly flowerParticle = this.add(EffectParticles, { centerX: 0, bottom: 0, key: 'FlowerRedParticle_part' });
  readonly bottomBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 420,
    skin: 'def/assets/basic/gd_bg_wives_bottom.png',
  });
  readonly nameBox = this.bottomBox.add(Image, { centerX: 0, top: -44, skin: 'def/assets/basic/bg_wives_item_title.png' });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -4, fontSize: 55, font: 'wife_font' });
  readonly lines = this.bottomBox.add(VBox, { centerX: 0, top: 66, width: 720, space: 12 });
  readonly titleBox = this.lines.add(HBox);
  readonly titleHead = this.titleBox.add(ConvertLabel, { ...heading, qvKey: '身份' });
  readonly titleLab = this.titleBox.add(Label, told);
  readonly numBox = this.lines.add(HBox);
  readonly numHead = this.numBox.add(ConvertLabel, { ...heading, qvKey: '魅力' });
  readonly numLab = this.numBox.add(Label, told);
  readonly descBox = this.lines.add(HBox);
  readonly descHead = this.descBox.add(ConvertLabel, { ...heading, qvKey: '列传' });
  readonly descLab = this.descBox.add(Label, { ...told, width: 600, wordWrap: true });
  readonly lockLab = this.bottomBox.add(Label, { centerX: 0, bottom: 26, fontSize: 32, color: '#ffdc39' });
  readonly btn = this.add(Box, fill);

  constructor() {
    super();
    this.chatLab.qvKey = '老爷，请多指教~';
  }
}
