import { ramps } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { box, clip, dot, linear, move, type Point } from '../svg.ts';
import { carvedWay } from './court.ts';
import { facade } from './facade.ts';
import { floor, paving } from './ground.ts';
import { cloud, mist, mountains, sky, tree } from './land.ts';
import { type Lamp, moonlight, nightfall, vignette } from './light.ts';
import { carpet, column, dais, panelling } from './room.ts';
import { balustrade, redSun } from './stairs.ts';
import { courtBoard, courtDrum } from './stores.ts';

const { gold, sandal } = ramps;

/** The yamen from its court: while it sits its doors stand open, else they are shut and evening falls. */
export const courthouse = (width: number, height: number, open: boolean) => {
  const foot = height * 0.56;
  return (
    sky(width, foot, open ? ['#9cc9d6', '#cfe4da', '#f3ecd0'] : ['#3d4a6d', '#8a7288', '#e0a680']) +
    cloud(width * 0.06, height * 0.08, width * 0.34, '#fffaf0', open ? 0.8 : 0.35) +
    move(
      -20,
      height * 0.36,
      mountains({
        seed: 'yamen hills',
        width: width + 40,
        height: 200,
        colour: open ? '#9dbfc6' : '#6a6680',
        mist: open ? '#eceacd' : '#c99a86',
        peaks: 6,
        texture: 0.2,
      }),
    ) +
    tree('pine', width * 0.06, foot, height * 0.24, 'yamen') +
    tree('pine', width * 0.95, foot, height * 0.26, 'yamen b') +
    paving(0, foot - 20, width, height - foot + 20, 'yamen', '#cdbf9e', 140) +
    carvedWay(width / 2, foot, height, width * 0.2) +
    facade(width / 2, foot, {
      width: width * 0.84,
      walls: height * 0.17,
      bays: 5,
      tiles: 'indigo',
      paint: 'cinnabar',
      rise: height * 0.1,
      base: 60,
      name: '衙门',
      open: open ? 3 : 0,
      lanterns: true,
    }) +
    balustrade(-20, foot + 70, width * 0.3, 80) +
    balustrade(width * 0.72, foot + 70, width * 0.3, 80) +
    courtDrum(width * 0.13, height * 0.73, width * 0.22) +
    courtBoard(width * 0.88, height * 0.73, width * 0.27, '肃静') +
    mist(width / 2, foot, width * 1.4, 60, '#fff3d0', 0.3) +
    (open
      ? ''
      : nightfall(
          width,
          height,
          '#3d3f78',
          [
            [width * 0.7, foot * 0.34, width * 0.11, moonlight],
            ...[-0.34, -0.17, 0, 0.17, 0.34].map((k): Lamp => [width * (0.5 + k), foot - height * 0.1, width * 0.12]),
          ],
          0.62,
        )) +
    vignette(width, height)
  );
};

/** What hangs behind every judge: the sun over the sea, which sees all and weighs alike. */
function seaAtDawn(x: number, y: number, width: number, height: number, sun: Point): string {
  const [surf, step] = [height - 150, 44];
  const swell = (row: number) => {
    const r = 46 + row * 7;
    const count = Math.ceil(width / r) + 1;
    const tone = ['#a9cdc6', '#7fb0b2', '#5a949f', '#3f7886', '#2f6172'][row]!;
    return Array.from({ length: count }, (_, i) =>
      [1, 0.72, 0.44]
        .map((k) =>
          dot(i * r - (row % 2) * (r / 2), surf + row * step + r * 0.5, r * k, tone, { stroke: '#f6ecd0', 'stroke-width': 2.6 }),
        )
        .join(''),
    ).join('');
  };
  return move(
    x - width / 2,
    y,
    box(-16, -16, width + 32, height + 32, 6, linear([sandal.mid, sandal.dark, sandal.deep]), {
      stroke: sandal.deep,
      'stroke-width': 3,
    }),
    box(-6, -6, width + 12, height + 12, 2, gilt(70), { stroke: gold.deep, 'stroke-width': 2 }),
    clip(
      box(0, 0, width, height, 0, '#000'),
      box(0, 0, width, height, 0, linear(['#e9d7a8', '#f8ecca', '#fbf3dc'])),
      redSun(...sun, 70),
      cloud(width * 0.07, height - 290, width * 0.26, '#fffaf0', 0.9),
      cloud(width * 0.68, height - 330, width * 0.26, '#fffaf0', 0.9),
      ...[0, 1, 2, 3, 4].map(swell),
    ),
  );
}

export interface Tribunal {
  /** Where the floor begins. */
  wall: number;
  /** Where the judge's picture begins, and its sun within it. */
  top: number;
  sun: Point;
  /** A carpet without blossoms leaves room for an emblem. */
  hasBlossoms: boolean;
}

/** Inside, under the judge's picture. */
export const tribunal = (width: number, height: number, { wall, top, sun, hasBlossoms }: Tribunal, ...people: string[]) =>
  panelling(width, wall) +
  seaAtDawn(width / 2, top, width * 0.56, wall - 80 - top, sun) +
  floor(wall - 10, width, height - wall + 10) +
  carpet(width / 2, wall, width * 0.46, height - wall, hasBlossoms) +
  dais(width / 2, wall + 40, width * 0.72) +
  // A page that is higher than the picture cuts its sides: the columns stand well within.
  [62, width - 62].map((x) => column(x, 84, wall + 60, 84)).join('') +
  people.join('') +
  vignette(width, height, 0.55);
