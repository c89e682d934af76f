import { alive } from '../../../app/widgets/alive.ts';
import { Box, Image } from '../../../kit/index.ts';
import { type Place, placed } from './placed.ts';

const [air, land] = [placed('court'), placed('country')];

const glints: readonly Place[] = [
  [722, 640, 70, 11],
  [800, 880, 80, 12],
  [900, 1090, 90, 13],
  [940, 1270, 80, 12],
  [985, 1560, 90, 13],
  [960, 1780, 80, 12],
  [200, 850, 60, 9],
  [420, 862, 60, 9],
  [1940, 1600, 90, 13],
  [2140, 1660, 80, 12],
];
/** The smoke over the chimneys. */
const smokes: readonly Place[] = [
  [161, 636, 34, 70],
  [723, 1226, 34, 70],
  [1111, 644, 34, 70],
  [1093, 1064, 34, 70],
  [1821, 1066, 34, 70],
  [2119, 644, 34, 70],
  [1411, 1496, 34, 70],
];
/** The clouds, over the mountains, where they hide no building. */
const clouds: readonly Place[] = [
  [0, 290, 220, 71],
  [0, 380, 300, 97],
  [0, 340, 180, 58],
];

/** The map of the capital: its picture in three parts, and everything that moves on the water and in the air. */
export class CountryUI extends Box {
  // The three parts overlap a little, so that no gap shows between them at any scale of the stage.
  readonly mapBg0 = this.add(Image, { x: 0, width: 746, height: 1920, skin: 'bg_world_0_jpg' });
  readonly mapBg1 = this.add(Image, { x: 744, width: 1082, height: 1920, skin: 'bg_world_1_jpg' });
  readonly mapBg2 = this.add(Image, { x: 1824, width: 542, height: 1920, skin: 'bg_world_2_jpg' });

  readonly boats = this.add(Box);

  constructor() {
    super();
    this.set({ width: 2366, height: 1920 });
    glints.forEach((glint, i) =>
      alive(this.add(Image, air(glint, 'glint.png')), 'glint', { seconds: 3 + (i % 3), ahead: 1.3 * i }),
    );
    smokes.forEach((smoke, i) =>
      alive(this.add(Image, air(smoke, 'smoke.png')), 'smoke', { seconds: 6 + (i % 3), ahead: 1.7 * i }),
    );
    for (const [x, y, ahead] of [
      [868, 970, 12],
      [895, 1390, 44],
    ] as const) {
      alive(this.boats.add(Image, land([x, y, 130, 104], 'boat.png')), 'sail', { seconds: 70, ahead });
    }
    clouds.forEach((cloud, i) =>
      alive(this.add(Image, air(cloud, 'cloud.png')), 'drift', { seconds: 120 + 35 * i, ahead: 30 + 50 * i }),
    );
  }
}
