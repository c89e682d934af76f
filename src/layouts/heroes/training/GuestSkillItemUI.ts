import { EffectParticles } from '../../../app/widgets/EffectParticles.ts';
import { GuestTrainingItemUI } from './GuestTrainingItemUI.ts';

/** A skill. */
export class GuestSkillItemUI extends GuestTrainingItemUI {
  readonly firePart = this.effectBox.add(EffectParticles, { x: 80, y: 130, key: 'LightParticle1_part', visible: false });
  readonly lightPart = this.effectBox.add(EffectParticles, { x: 80, y: 80, key: 'LightParticle_part', visible: false });
}
