import { EffectParticles } from '../../../app/widgets/EffectParticles.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { SpeechBandUI } from '../../shared/SpeechBandUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** An evening by candlelight. */
export class ChongXingPageUI extends Box {
  readonly contentBox = this.add(Box, { ...fill, clip: true });
  readonly bg = this.contentBox.add(Image, { centerX: 0, bottom: 0 });
  readonly wifeBox = this.contentBox.add(Box, fill);
  readonly specialIconImg = this.wifeBox.add(Image, { bottom: 0, alpha: 0 });
  readonly iconImg = this.wifeBox.add(Image, { bottom: 0, alpha: 0 });
  readonly particle = this.contentBox.add(EffectParticles, { centerX: 0, centerY: 0, key: 'ChongXingParticle_part' });
  readonly nameBox = this.contentBox.add(Image, {
    left: 50,
    top: 120,
    skin: 'def/assets/basic/bg_wives_item_title.png',
  });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: -4, fontSize: 50, font: 'wife_font' });
  readonly chatBox = this.contentBox.add(SpeechBandUI, { height: 260 });
  readonly chatLab = this.chatBox.add(Label, {
    left: 80,
    right: 80,
    centerY: 0,
    fontSize: 40,
    leading: 10,
    color: '#fff6df',
    align: 'center',
    wordWrap: true,
  });
  readonly shape = this.add(Box, { ...fill, color: '#000000' });
  readonly btn = this.add(Box, fill);

  constructor() {
    super();
    // One picture of her fades out while the other fades in. Their colours are added, because half transparent pictures laid over each
    // other would let the room shine through.
    this.wifeBox.el.style.isolation = 'isolate';
    this.iconImg.el.style.mixBlendMode = 'plus-lighter';
  }
}
