import { type Atlas, FrameAnimation } from '../../kit/index.ts';
import { getRes, loadRes } from '../resources.ts';

/** Plays an animation known by its resource key. It may be told to play before its frames have come. */
export class AtlasAnimation extends FrameAnimation {
  #key = '';

  get key(): string {
    return this.#key;
  }
  set key(key: string) {
    this.#key = key;
    this.#show();
    if (!getRes(key))
      void loadRes(key).then(
        () => this.#show(),
        (cause: unknown) => console.error(`The animation ${key} stays empty.`, cause),
      );
  }

  #show(): void {
    this.atlas = getRes(this.#key) as Atlas | undefined;
  }
}
