import { Box } from './box.ts';
import { picture } from './pictures.ts';
import { every, stop } from './timer.ts';

/** One frame of an atlas: where it lies in the picture, and where in the untrimmed frame it belongs. */
export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  readonly offsetX: number;
  readonly offsetY: number;
}

export interface Atlas {
  readonly skin: string;
  readonly width: number;
  readonly height: number;
  readonly frames: readonly Frame[];
}

/** Plays frames cut from one picture. */
export class FrameAnimation extends Box {
  /** Milliseconds a frame. */
  frameTime = 100;
  #atlas: Atlas | undefined;
  #frames: readonly Frame[] = [];
  #index = 0;
  #loop = true;

  /** Hears the end of a play that doesn't loop. */
  onComplete?(): void;

  get atlas(): Atlas | undefined {
    return this.#atlas;
  }
  set atlas(atlas: Atlas | undefined) {
    this.#atlas = atlas;
    this.#frames = atlas?.frames ?? [];
    const sheet = atlas && picture(atlas.skin);
    this.el.style.background = sheet ? `url("${sheet.url}") no-repeat` : '';
    this.width = atlas?.width;
    this.height = atlas?.height;
    this.#show(0);
  }

  /** Plays the atlas's frames, or the ones given, from `start` on. */
  play(start = 0, loop = true, frames = this.#atlas?.frames ?? []): void {
    this.#frames = frames;
    this.#loop = loop;
    this.#show(start);
    every(this, this.#next, this.frameTime);
  }

  stop(): void {
    stop(this);
  }

  readonly #next = (): void => {
    if (this.#index + 1 < this.#frames.length || this.#loop) this.#show((this.#index + 1) % this.#frames.length);
    else {
      this.stop();
      this.onComplete?.();
    }
  };

  #show(index: number): void {
    this.#index = index;
    const [frame, atlas] = [this.#frames[index], this.#atlas];
    if (!frame || !atlas) return;
    const { offsetX, offsetY, w, h } = frame;
    this.el.style.backgroundPosition = `${offsetX - frame.x}px ${offsetY - frame.y}px`;
    this.el.style.clipPath = `inset(${offsetY}px ${atlas.width - offsetX - w}px ${atlas.height - offsetY - h}px ${offsetX}px)`;
  }
}
