import { Button, tween, stopTweens } from '../../kit/index.ts';
import { sounds } from '../sound.ts';

const off = (scale: number): boolean => scale === 0 || scale === -1;

/** A button that shrinks while it is pressed, and clicks. */
export class ScaleButton extends Button {
  /** Length of the press and the release, in milliseconds. */
  qvScaleTime = 100;
  /** The scales while it is pressed and afterwards. 0 or -1 switches that part of the movement off. */
  qvClickScale = 0.8;
  qvDefaultScale = 1;
  qvClickAlpha = 1;
  qvDefaultAlpha = 1;
  /** Darkens the button while it is pressed. */
  qvOpenFilter = false;

  constructor() {
    super();
    this.onPress(() => this.scaleSmall());
    this.onRelease(() => this.scaleBig());
    this.onTap(() => sounds.click());
  }

  scaleSmall(): void {
    if (off(this.qvClickScale)) return;
    if (this.qvOpenFilter) this.face.filter = `brightness(${100 / 255})`;
    this.#move(this.qvClickScale, this.qvClickAlpha);
  }

  scaleBig(): void {
    if (off(this.qvDefaultScale)) return;
    if (this.qvOpenFilter) this.face.filter = '';
    this.#move(this.qvDefaultScale, this.qvDefaultAlpha);
  }

  #move(scale: number, alpha: number): void {
    stopTweens(this.face);
    void tween(this.face, { scale, alpha }, this.qvScaleTime);
  }
}
