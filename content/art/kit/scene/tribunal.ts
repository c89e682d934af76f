import { box, linear } from '../svg.ts';
import { carvedWay } from './court.ts';
import { facade } from './facade.ts';
import { floor, paving } from './ground.ts';
import { cloud, mist, mountains, sky, tree } from './land.ts';
import { type Lamp, moonlight, nightfall, vignette } from './light.ts';
import { carpet, column, dais, panelling, screen } from './room.ts';
import { balustrade } from './stairs.ts';
import { courtBoard, courtDrum } from './stores.ts';
import { move } from '../svg.ts';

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

/** Inside, before the judge's screen; `wall` is where the floor begins. */
export const tribunal = (width: number, height: number, wall: number, people = '') =>
  panelling(width, wall) +
  screen(width / 2, 150, width * 0.52, wall - 230, 'yamen screen') +
  floor(wall - 10, width, height - wall + 10) +
  carpet(width / 2, wall, width * 0.46, height - wall) +
  dais(width / 2, wall + 40, width * 0.72) +
  [0.0, 1.0].map((k) => column(width * k, 84, wall + 60, width * 0.08)).join('') +
  people +
  box(
    0,
    0,
    width,
    height,
    0,
    linear([
      [0, '#1d0f0b', 0.1],
      [0.6, '#1d0f0b', 0],
      [1, '#1d0f0b', 0.4],
    ]),
  ) +
  vignette(width, height, 0.55);
