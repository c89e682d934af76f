import { setImgSkin } from '../../app/resources.ts';
import { Image } from '../../kit/index.ts';

/** A price in painted digits. */
export const priceDigits = (price: number, height: number): Image[] =>
  Array.from(String(Math.round(Math.abs(price)) || 0), (digit) => {
    const image = new Image();
    setImgSkin(image, { height }, `num_boss_${digit}_png`);
    return image;
  });
