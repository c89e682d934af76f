import { writeFileSync } from 'node:fs';
import { figure } from '../kit/figure/figure.ts';
import { ramps } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { censer } from '../kit/scene/court.ts';
import { lantern } from '../kit/scene/hall.ts';
import { board, carpet, column, curtain, dais, desk, floor, panelling, screen } from '../kit/scene/room.ts';
import { box, picture, radial } from '../kit/svg.ts';

const page = picture(1080, 1920, () =>
  [
    panelling(1080, 1010),
    screen(540, 330, 620, 520, 'throne'),
    board('清正廉明', 540, 214, 66),
    floor(1000, 1080, 920),
    carpet(540, 1090, 300, 830),
    dais(540, 1110, 780),
    figure(
      { role: 'official', seed: 77, robe: 'gold', trim: 'cinnabar', beard: 'long', age: 0.55, holds: 'none', weave: 'clouds' },
      540,
      1000,
      0.64,
    ),
    desk(540, 1010, 420),
    column(150, 84, 1130, 92),
    column(930, 84, 1130, 92),
    curtain(-10, 84, 300, 960, ramps.gold),
    curtain(1090, 84, 300, 960, ramps.gold, true),
    censer(270, 1210, 110),
    censer(810, 1210, 110),
    lantern(300, 150, 74),
    lantern(780, 150, 74),
    (
      [
        ['cinnabar', 190, 1480, 1],
        ['indigo', 130, 1660, 2],
        ['cinnabar', 890, 1480, 3],
        ['jade', 950, 1660, 4],
      ] as const
    )
      .map(([robe, x, y, seed]) => figure({ role: 'official', seed, robe, trim: 'ink' }, x, y, 0.5))
      .join(''),
    figure({ role: 'general', seed: 5, holds: 'sword', hat: 'winged' }, 300, 1850, 0.56),
    figure({ role: 'general', seed: 9, holds: 'halberd', hat: 'helmet' }, 780, 1850, 0.56),
    box(
      0,
      0,
      1080,
      1920,
      0,
      radial(
        [
          [0, '#ffe9b0', 0.2],
          [0.5, '#ffe9b0', 0],
          [1, '#1d0f0b', 0.5],
        ],
        0.5,
        0.42,
        0.72,
      ),
    ),
  ].join(''),
);
writeFileSync('out/palace.png', await render(page, { format: 'png', colours: 256 }));
