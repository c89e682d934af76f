import { Chance } from '../chance.ts';
import { ramps } from '../palette.ts';
import { box, group, linear, move, n } from '../svg.ts';
import { hall, lantern } from './hall.ts';
import { cloud } from './land.ts';
import { balustrade, bronzeCrane, platformFace, stairs } from './stairs.ts';

export interface CloudSea {
  width: number;
  /** Where its two banks float, and how wide their clouds are. */
  top: number;
  bottom: number;
  sizes: readonly [far: number, near: number];
  haze: string;
  seed: string;
}

/** Two banks of a sea of clouds: the foot of each is lost in the haze before which the next one rises. */
export function cloudSea({ width, top, bottom, sizes, haze, seed }: CloudSea): string {
  const chance = new Chance(`clouds ${seed}`);
  return [top, bottom]
    .map((y, row) => {
      const size = sizes[row]!;
      const step = size * 0.66;
      const bank = Array.from({ length: Math.ceil(width / step) + 2 }, (_, i) =>
        cloud(
          (i - 0.9 - row / 2 + chance.between(-0.16, 0.16)) * step,
          y + size * chance.between(-0.07, 0.07),
          size * chance.between(0.85, 1.2),
          ramps.paper.light,
          1,
        ),
      );
      const veil = linear([
        [0, haze, 0],
        [0.34, haze],
        [0.66, haze],
        [1, haze, 0],
      ]);
      return bank.join('') + box(0, y + size * 0.12, width, size * 0.56, 0, veil);
    })
    .join('');
}

/** The palace of heaven on its marble terraces, whose steps lead down into clouds; (x, y) is the middle of the hall's foot. */
export const palace = (x: number, y: number, size: number) => {
  const tower = (side: number) =>
    hall(side * 262, -64, 0.9, {
      width: 92,
      depth: 84,
      walls: 66,
      storeys: 2,
      bays: 3,
      pointed: true,
      tiles: 'gold',
      roofRise: 60,
      base: 10,
      steps: false,
      aloft: true,
    });
  /** A terrace whose front edge lies at this height, with the way left free for the steps. */
  const terrace = (front: number, deep: number, width: number, tall: number) =>
    box(-width / 2, front - deep, width, deep, 0, linear(['#cfc19c', '#f1e8cf']), { stroke: '#8f8263', 'stroke-width': 1.4 }) +
    move(0, front, group('scale(0.6)', platformFace(-width / 1.2, 0, width / 0.6, tall / 0.6))) +
    move(
      0,
      front,
      group('scale(0.6)', [-1, 1].map((side) => balustrade(side < 0 ? -width / 1.2 : 150, 2, width / 1.2 - 150, 50)).join('')),
    );
  return move(
    x,
    y,
    group(
      `scale(${n(size)})`,
      tower(-1),
      tower(1),
      [-380, 210].map((left) => cloud(left, -92, 170, ramps.paper.light, 1)).join(''),
      terrace(72, 112, 576, 40),
      move(-288, -40, group('scale(0.6)', balustrade(0, 0, 960, 50))),
      hall(0, 0, 1, {
        width: 350,
        depth: 120,
        walls: 74,
        storeys: 2,
        bays: 7,
        tiles: 'gold',
        roofRise: 76,
        base: 10,
        aloft: true,
      }),
      [-1, 1].map((side) => lantern(side * 126, -68, 24)).join(''),
      bronzeCrane(-246, 26, 62),
      bronzeCrane(246, 26, 62, -1),
      terrace(148, 40, 720, 60),
      stairs(0, 66, 280, 180, 104, 15),
    ),
  );
};
