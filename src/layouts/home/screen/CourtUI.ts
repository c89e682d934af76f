import { alive } from '../../../app/widgets/alive.ts';
import { Box, Image } from '../../../kit/index.ts';
import { type Place, placed } from './placed.ts';

const place = placed('court');

/** The clouds. */
const clouds: readonly Place[] = [
  [0, 285, 340, 110],
  [0, 360, 210, 68],
  [0, 410, 400, 130],
  [0, 520, 170, 55],
];
/** The lanterns under the eaves and on the two posts. */
const lanterns: readonly Place[] = [
  [373, 826, 80, 140],
  [947, 826, 80, 140],
  [78, 1174, 92, 161],
  [1172, 1174, 92, 161],
];
/** The ribbons in the wishing tree. */
const ribbons: readonly Place[] = [
  [1640, 880, 110, 210],
  [1730, 810, 110, 210],
  [1820, 890, 110, 210],
];
const kois: readonly Place[] = [
  [1640, 1340, 64, 30],
  [1690, 1420, 52, 24],
  [1500, 1644, 58, 27],
];
const glints: readonly Place[] = [
  [1440, 1310, 110, 16],
  [1620, 1370, 90, 13],
  [1500, 1450, 80, 12],
  [1790, 1330, 100, 15],
  [1780, 1530, 110, 16],
  [1600, 1640, 90, 13],
];

/** The court of the mansion: sky and mountains, the hall, the garden, and everything that moves in the wind. */
export class CourtUI extends Box {
  // The ground comes first, so that browsers draw it in one layer with the panel. The horizon's colour tells them that it is opaque and
  // that nothing behind it needs to be drawn.
  readonly ground = this.add(Image, place([0, 800, 1921, 1120], 'ground.jpg'));
  readonly horizon = this.add(Image, { ...place([0, 0, 1921, 802], 'horizon.jpg'), color: '#a9d5d4' });
  readonly roofs = this.add(Image, place([0, 330, 1921, 474], 'roofs.png'));

  constructor() {
    super();
    this.set({ width: 1921, height: 1920 });
    this.horizon.el.classList.add('far');
    clouds.forEach((cloud, i) => {
      alive(this.horizon.add(Image, place(cloud, 'cloud.png')), 'drift', { seconds: 150 + 40 * i, ahead: 23 + 71 * i });
    });
    const cranes = alive(this.horizon.add(Box, { y: 300 }), 'drift', { seconds: 64, ahead: 30 });
    alive(cranes.add(Image, place([0, 0, 200, 92], 'cranes.png')), 'flap');
    for (const ahead of [0, 2.6, 5.2]) {
      alive(this.add(Image, place([650, 1120, 100, 170], 'smoke.png')), 'smoke', { seconds: 7.8, ahead });
    }
    glints.forEach((glint, i) =>
      alive(this.add(Image, place(glint, 'glint.png')), 'glint', { seconds: 3 + (i % 3), ahead: 1.3 * i }),
    );
    kois.forEach((koi, i) => alive(this.add(Image, place(koi, 'koi.png')), 'swim', { seconds: 13 + 3 * i, ahead: 5 * i }));
    ribbons.forEach((ribbon, i) => alive(this.add(Image, place(ribbon, 'wishes.png')), 'sway', { seconds: 1.9, ahead: 0.5 * i }));
    lanterns.forEach((lantern, i) => {
      alive(this.add(Image, place(lantern, 'lantern.png')), 'sway', { seconds: 2.3 + 0.3 * (i % 4), ahead: 0.9 * i });
    });
  }
}
