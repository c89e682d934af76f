import { Box } from './box.ts';
import { isDimmed } from './dialog.ts';
import { loadPictures, picture } from './pictures.ts';
import { every, once, stop } from './timer.ts';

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

/** How long a loop behind a dialog rests before it looks whether the dialog has gone. */
const dimmedMs = 700;

/** Plays frames cut from one picture, or whole pictures one after another. */
export class FrameAnimation extends Box {
  #atlas: Atlas | undefined;
  #pictures: readonly string[] = [];
  #index = 0;
  #loop = true;
  #isPlaying = false;
  #frameTime = 100;
  #onComplete: (() => void) | undefined;

  /** Calls `fun` at the end of each play that doesn't loop. It replaces an earlier function. */
  onPlayComplete(fun: () => void): void {
    this.#onComplete = fun;
  }

  /** Milliseconds a frame. */
  get frameTime(): number {
    return this.#frameTime;
  }
  set frameTime(ms: number) {
    this.#frameTime = ms;
    if (this.#isPlaying) every(this, this.#step, ms);
  }

  get atlas(): Atlas | undefined {
    return this.#atlas;
  }
  set atlas(atlas: Atlas | undefined) {
    this.#atlas = atlas;
    this.#sourceChanged();
  }

  /** Pictures to play in place of an atlas. */
  get pictures(): readonly string[] {
    return this.#pictures;
  }
  set pictures(skins: readonly string[]) {
    if (!skins.length && !this.#pictures.length) return;
    this.#pictures = skins;
    this.#index = 0;
    void loadPictures(skins);
    this.#sourceChanged();
  }

  /** The atlas, unless pictures play in its place. */
  get #cutFrom(): Atlas | undefined {
    return this.#pictures.length ? undefined : this.#atlas;
  }

  #sourceChanged(): void {
    const sheet = this.#cutFrom && picture(this.#cutFrom.skin);
    this.skin = '';
    this.style('backgroundImage', sheet ? `url("${sheet.url}")` : '');
    // The sheet may hold more pixels than its size says.
    this.style('backgroundSize', sheet ? `${sheet.width}px ${sheet.height}px` : '');
    // Without a background colour WebKitGTK draws the whole sheet, squeezed into the node, while it rests. This colour is invisible.
    this.style('backgroundColor', sheet ? 'rgb(0 0 0 / 0.004)' : '');
    this.style('backgroundPosition', '');
    this.style('clipPath', '');
    this.contentChanged('x');
    this.contentChanged('y');
    this.#show(this.#index);
  }

  /** Whether a play without frames waits until its frames have come. Otherwise it ends at once. */
  protected get waitsForFrames(): boolean {
    return true;
  }

  get isPlaying(): boolean {
    return this.#isPlaying;
  }

  /** Plays from the frame `start` on. It may begin before its atlas has come. */
  play(start = 0, loop = true): void {
    this.#loop = loop;
    this.#isPlaying = true;
    this.el.classList.toggle('looping', loop);
    this.#show(start);
    every(this, this.#step, this.#frameTime);
  }

  /** Stops at the present frame. */
  stop(): void {
    this.#isPlaying = false;
    stop(this, this.#step);
  }

  protected override returned(): void {
    this.#goOn();
  }

  readonly #goOn = (): void => {
    if (this.#isPlaying) every(this, this.#step, this.#frameTime);
  };

  readonly #step = (): void => {
    // A loop rests while its node doesn't show. Otherwise it would also run for ever for nodes that have been thrown away.
    if (this.#loop && !this.isShown) return stop(this, this.#step);
    if (this.#loop && isDimmed(this)) {
      stop(this, this.#step);
      return once(this, this.#goOn, dimmedMs);
    }
    const count = (this.#cutFrom?.frames ?? this.#pictures).length;
    if (!count && (this.#loop || this.waitsForFrames)) return;
    if (this.#index + 1 < count || this.#loop) return this.#show((this.#index + 1) % count);
    this.stop();
    this.#onComplete?.();
  };

  #show(index: number): void {
    this.#index = index;
    const [atlas, frame] = [this.#cutFrom, this.#cutFrom?.frames[index]];
    if (!atlas) this.skin = this.#pictures[index] ?? '';
    if (!atlas || !frame) return;
    const { offsetX, offsetY, w, h } = frame;
    this.style('backgroundPosition', `${offsetX - frame.x}px ${offsetY - frame.y}px`);
    const edges = [offsetY, atlas.width - offsetX - w, atlas.height - offsetY - h, offsetX];
    this.style('clipPath', edges.some((edge) => edge) ? `inset(${edges.map((edge) => `${edge}px`).join(' ')})` : '');
  }

  protected override natural(): { readonly width: number; readonly height: number } | undefined {
    return this.#cutFrom ?? super.natural();
  }
}
