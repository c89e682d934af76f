import { EffectParticles } from '../../app/widgets/EffectParticles.ts';
import { outlastDoubleTap, pageOf } from '../../app/waiting.ts';
import { Box, Image, timer, tween } from '../../kit/index.ts';

const [growMs, sparkleMs] = [150, 100];

/** The painted word for a result, such as victory or defeat. It is placed by its middle. */
export class ResultTitle extends Box {
  readonly ballParticle = this.add(EffectParticles, { centerX: 0, centerY: 0, visible: false, key: 'BallParticle_part' });
  readonly titleImg = this.add(Image, { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5, scale: 0 });

  constructor() {
    super();
    this.set({ width: 0, height: 0, mouseEnabled: false });
  }

  show(skin: string, sparkles = false): void {
    this.hide();
    this.titleImg.skin = skin;
    this.ballParticle.visible = sparkles;
    if (sparkles) timer.once(this.ballParticle, this.ballParticle.play, sparkleMs);
    void tween(this.titleImg, { scale: 1 }, growMs);
    outlastDoubleTap(pageOf(this));
  }

  hide(): void {
    this.stopAll();
    this.ballParticle.stop();
    this.ballParticle.visible = false;
    this.titleImg.scale = 0;
  }
}
