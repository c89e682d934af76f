import { type ParticleEffect, Particles, persistently } from '../../kit/index.ts';
import { getRes, loadRes } from '../resources.ts';

/** Plays a particle effect known by its resource key. It may be told to play before the effect has come. */
export class EffectParticles extends Particles {
  #key = '';

  get key(): string {
    return this.#key;
  }
  set key(key: string) {
    this.#key = key;
    void persistently(key, () => loadRes(key)).then(() => (this.effect = getRes(this.#key) as ParticleEffect | undefined));
  }
}
