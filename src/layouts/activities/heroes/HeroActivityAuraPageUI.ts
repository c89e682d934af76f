import { alive } from '../../../app/widgets/alive.ts';
import { EffectParticles } from '../../../app/widgets/EffectParticles.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';

const middle = { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5 } as const;
const line = { centerX: 0, align: 'middle' } as const;
const text = { fontSize: 46, color: '#fff3cf' } as const;
const green = { ...text, color: '#24ff00' } as const;
const arrow = { skin: 'icon_heroActivities_arrow_png' } as const;

/** A group of heroes, and below it the new effect of its halo. */
export class HeroActivityAuraPageUI extends Box {
  readonly shape = this.add(Box, { left: 0, right: 0, top: 0, bottom: 0, color: 'rgb(0 0 0 / .8)', name: 'aura' });
  readonly lightParticle = this.add(EffectParticles, { centerX: 0, bottom: 0 });

  readonly panel = this.add(Box, { centerX: 0, centerY: -210, width: 1080, height: 860 });
  readonly lightImg = alive(this.panel.add(Image, { ...middle, scale: 1.5 }), 'flicker');
  readonly iconImg = this.panel.add(Image, middle);
  readonly guestBox = this.panel.add(Box, { left: 0, right: 0, bottom: 40, height: 700 });

  readonly titleBox = this.add(Box, { centerX: 0, centerY: 290, width: 900, height: 120 });
  readonly leftImg = this.titleBox.add(Image, { ...middle, centerX: -330, scaleX: -1 });
  readonly rightImg = this.titleBox.add(Image, { ...middle, centerX: 330 });
  readonly titleImg = this.titleBox.add(Image, middle);
  readonly starParticle = this.titleBox.add(EffectParticles, { centerX: 0, centerY: 0 });

  readonly infoImg = this.add(Image, { centerX: 0, centerY: 500, width: 1080, height: 260 });
  readonly levelBox = this.infoImg.add(HBox, { ...line, centerY: -40 });
  readonly nameLab = this.levelBox.add(Label, { ...text, color: '#ffdc39' });
  readonly oldLevelLab = this.levelBox.add(Label, text);
  readonly levelArrow = this.levelBox.add(Image, arrow);
  readonly levelLab = this.levelBox.add(Label, text);
  readonly valueBox = this.infoImg.add(HBox, { ...line, centerY: 46 });
  readonly attrLab = this.valueBox.add(Label, text);
  readonly oldValueLab = this.valueBox.add(Label, green);
  readonly valueArrow = this.valueBox.add(Image, arrow);
  readonly valueLab = this.valueBox.add(Label, green);
}
