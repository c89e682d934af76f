import { HBox, Image } from '../../kit/index.ts';
import { getResUrl, setImgSkin } from '../resources.ts';

/** A whole number in painted digits, such as a price or the damage of a blow. Its looks must be set before its `value`. */
export class DigitRow extends HBox {
  /** The pictures are "<series>0_png" to "<series>9_png", and those of the signs likewise. */
  series = 'num_boss_';
  /** Stands before the digits; the number's own sign is dropped. */
  sign: '' | '+' | '-' = '';
  digitHeight = 75;
  /** By the pictures' proportions unless told. */
  digitWidth: number | undefined;

  /** What is no number shows as 0. */
  set value(value: number) {
    const digits = Number.isFinite(value) ? BigInt(Math.round(Math.abs(value))) : 0;
    const keys = Array.from(`${this.sign}${digits}`, (digit) => `${this.series}${digit}_png`);
    for (const spare of this.children.slice(keys.length)) spare.dispose();
    keys.forEach((key, i) => {
      const image = this.children[i] ?? this.add(Image);
      const [width, height] = [this.digitWidth, this.digitHeight];
      if (width) image.set({ width, height, skin: getResUrl(key) });
      else setImgSkin(image, { height }, key);
    });
  }
}
