import { alive } from '../../../app/widgets/alive.ts';
import { Box, Image } from '../../../kit/index.ts';

/** Where each petal begins to fall, how large it is, and how long it takes. */
const petals: readonly (readonly [x: number, size: number, seconds: number])[] = [
  [180, 22, 19],
  [340, 30, 14],
  [520, 18, 23],
  [640, 26, 17],
  [790, 20, 21],
  [930, 34, 13],
  [1080, 24, 18],
  [1210, 28, 16],
];

/** Petals that the wind brings over the wall. */
export class PetalsUI extends Box {
  constructor() {
    super();
    petals.forEach(([x, size, seconds], i) => {
      const petal = this.add(Image, { x, width: size, height: size, skin: 'def/particles/petal_red.png' });
      alive(petal, 'fall', { seconds, ahead: 5.3 * i });
    });
  }
}
