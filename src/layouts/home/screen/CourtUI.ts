import { alive } from '../../../app/widgets/alive.ts';
import { Box, Image } from '../../../kit/index.ts';
import { type Place, placed } from './placed.ts';

const place = placed('court');

/** Height, size and slowness of the clouds. */
const clouds: readonly Place[] = [
  [0, 285, 340, 110],
  [0, 360, 210, 68],
  [0, 410, 400, 130],
  [0, 520, 170, 55],
];
/** Under the eaves, and on the two posts. */
const lanterns: readonly Place[] = [
  [269, 756, 175, 195],
  [441, 756, 175, 195],
  [785, 756, 175, 195],
  [957, 756, 175, 195],
  [31, 1033, 313, 350],
  [764, 1177, 367, 410],
];
const glints: readonly Place[] = [
  [1440, 1310, 110, 16],
  [1620, 1370, 90, 13],
  [1500, 1450, 80, 12],
  [1790, 1330, 100, 15],
  [1780, 1530, 110, 16],
  [1600, 1640, 90, 13],
];

/** The court of the mansion: sky and mountains, the hall, the garden, and whatever the wind moves in it. */
export class CourtUI extends Box {
  readonly horizon = this.add(Image, place([0, 0, 1921, 1060], 'horizon.jpg'));
  readonly ground = this.add(Image, place([0, 1030, 1921, 890], 'ground.jpg'));
  readonly roofs = this.add(Image, place([0, 330, 1921, 704], 'roofs.png'));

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
      alive(this.add(Image, place([640, 1108, 120, 200], 'smoke.png')), 'smoke', { seconds: 7.8, ahead });
    }
    glints.forEach((glint, i) =>
      alive(this.add(Image, place(glint, 'glint.png')), 'glint', { seconds: 3 + (i % 3), ahead: 1.3 * i }),
    );
    alive(this.add(Image, place([1180, 900, 360, 380], 'willow.png')), 'bend', { seconds: 4.6 });
    alive(this.add(Image, place([1545, 690, 580, 552], 'wishes.png')), 'bend', { seconds: 6.2, ahead: 2 });
    lanterns.forEach((lantern, i) => {
      alive(this.add(Image, place(lantern, 'lantern.png')), 'sway', { seconds: 2.3 + 0.3 * (i % 4), ahead: 0.9 * i });
    });
  }
}
