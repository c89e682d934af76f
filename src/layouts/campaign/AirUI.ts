import type { Air } from '../../../content/config/lands.ts';
import { alive } from '../../app/widgets/alive.ts';
import { Box, Image } from '../../kit/index.ts';

interface Weather {
  /** The colour that tints the land. It is empty where the picture itself shows the time of day. */
  readonly light: string;
  /** The picture of what flies through the air, and how it moves. */
  readonly picture: string;
  readonly motion: 'fall' | 'drop' | 'gust' | 'glow';
  readonly count: number;
  /** The scale of the smallest pieces. The largest are twice as large and twice as fast. */
  readonly scale: number;
  readonly seconds: number;
}

/**
 * The counts are low, and nothing flies in front of things that are drawn anew in each frame: without a graphics processor that takes
 * five times as long.
 */
const weathers: Readonly<Record<Air, Weather>> = {
  petals: { light: '', picture: 'petal_red', motion: 'fall', count: 8, scale: 0.5, seconds: 15 },
  leaves: { light: '', picture: 'leaf', motion: 'fall', count: 8, scale: 0.6, seconds: 13 },
  mist: { light: 'rgb(226 234 226 / .2)', picture: 'mist', motion: 'gust', count: 3, scale: 0.75, seconds: 34 },
  dusk: { light: 'rgb(255 140 62 / .2)', picture: 'leaf', motion: 'fall', count: 6, scale: 0.55, seconds: 15 },
  rain: { light: 'rgb(44 66 82 / .4)', picture: 'rain', motion: 'drop', count: 13, scale: 0.75, seconds: 1.5 },
  night: { light: '', picture: 'light_gold', motion: 'glow', count: 8, scale: 0.35, seconds: 5 },
  snow: { light: 'rgb(120 150 176 / .2)', picture: 'snow', motion: 'drop', count: 14, scale: 0.6, seconds: 11 },
  sand: { light: 'rgb(222 170 88 / .22)', picture: 'sand', motion: 'gust', count: 8, scale: 0.6, seconds: 3.6 },
};

export const lightOf = (air: Air): string => weathers[air].light;

/** A number between 0 and 1. Neighbouring `i` get numbers that are far apart. */
const scattered = (i: number): number => (0.618 * i) % 1;

/** Petals, leaves, rain or mist that move through a scene. */
export class AirUI extends Box {
  #air: Air | undefined;

  constructor() {
    super();
    this.set({ clip: true, mouseEnabled: false });
  }

  show(air: Air): void {
    if (air === this.#air) return;
    this.#air = air;
    for (const mote of this.children) mote.dispose();
    const { picture, motion, count, scale, seconds } = weathers[air];
    for (let i = 0; i < count; i++) {
      const size = 1 + scattered(i * 3);
      const [across, down] = [scattered(i + 1), scattered(i * 2 + 1)];
      const place = {
        fall: { x: 1300 * across, y: -60 },
        drop: { x: 1250 * across, y: -160 },
        gust: { x: 1100, y: 1000 * across },
        glow: { x: 1000 * across, y: 150 + 800 * down },
      }[motion];
      const mote = this.add(Image, { ...place, scale: scale * size, skin: `def/particles/${picture}.png` });
      alive(mote, motion, { seconds: seconds / size, ahead: seconds * down });
    }
  }
}
