import { writeFileSync } from 'node:fs';
import { button, progress } from '../kit/controls.ts';
import { wrath } from '../kit/effects.ts';
import { figure } from '../kit/figure/figure.ts';
import { gilded, letters } from '../kit/lettering.ts';
import { ramps } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { country, tracks } from '../kit/scene/chart.ts';
import { cloud, mist, mountains, rock, sky, tree } from '../kit/scene/land.ts';
import { soldier } from '../kit/sprite/soldier.ts';
import { plaque } from '../kit/surfaces.ts';
import { box, clip, group, linear, mirror, move, picture, radial } from '../kit/svg.ts';

const digits = { face: 'heavy', fill: linear(['#fffbe6', '#ffd96b', '#f08a2c']), edge: '#7a1f16', edgeWidth: 5 } as const;
const rows = (mirrored: boolean) =>
  Array.from({ length: 15 }, (_, i) => {
    const [row, column] = [Math.floor(i / 3), i % 3];
    const x = 60 + column * 112 + (row % 2) * 34;
    const frame = (i * 2) % 6;
    const one = soldier(
      (['blade', 'spear', 'bow'] as const)[2 - column]!,
      mirrored ? 'ink' : 'cinnabar',
      column === 2 ? 'attack' : 'move',
      frame,
    );
    return move(
      mirrored ? 1080 - x : x,
      1100 + row * 98,
      mirrored ? mirror(group('scale(1.15)', one)) : group('scale(1.15)', one),
    );
  }).join('');
const page = picture(1080, 1920, () =>
  [
    sky(1080, 900, ['#6d6f86', '#d99a6c', '#f6d7a0']),
    move(0, 780, mountains({ seed: 'war', width: 1080, height: 360, colour: '#6a6b7c', mist: '#e9bd86', texture: 0.4 })),
    cloud(-40, 240, 300, '#f9dcb4', 0.7),
    cloud(800, 330, 300, '#f9dcb4', 0.7),
    clip(
      box(0, 770, 1080, 1150, 0, '#000'),
      move(
        0,
        770,
        country(1080, 1150, 'war'),
        tracks(
          [
            [
              [-40, 560],
              [540, 520],
              [1120, 570],
            ],
          ],
          210,
        ),
      ),
    ),
    box(
      0,
      770,
      1080,
      1150,
      0,
      linear([
        [0, '#e9bd86', 0.75],
        [0.3, '#d98a4c', 0.2],
        [1, '#3a1a10', 0.35],
      ]),
    ),
    mist(540, 780, 1400, 150, '#f3cf9a'),
    [
      [40, 880, 190],
      [140, 850, 150],
      [960, 860, 170],
      [1050, 890, 200],
    ]
      .map(([x, y, s], i) => tree('maple', x!, y!, s!, i))
      .join(''),
    rock(330, 1060, 34, 1),
    rock(800, 1050, 26, 2),
    move(540, 560, wrath(900, '#ff8a3a', '#7a1f16')),
    figure(
      {
        role: 'general',
        seed: 66,
        robe: 'ink',
        trim: 'cinnabar',
        hat: 'winged',
        metal: 'gold',
        beard: 'full',
        holds: 'halberd',
        complexion: '#b9422e',
        mark: 'opera',
        age: 0.4,
      },
      540,
      1030,
      1.02,
    ),
    box(
      0,
      0,
      1080,
      1920,
      0,
      radial(
        [
          [0, '#ffe9b0', 0.1],
          [0.6, '#ffe9b0', 0],
          [1, '#1d0f0b', 0.5],
        ],
        0.5,
        0.42,
        0.75,
      ),
    ),
    rows(false),
    rows(true),
    letters('-12850', 800, 640, 92, digits),
    letters('-3260', 270, 560, 64, digits),
    box(
      0,
      0,
      1080,
      190,
      0,
      linear([
        [0, '#1d0f0b', 0.8],
        [1, '#1d0f0b', 0],
      ]),
    ),
    plaque(540, 66, 420, 84),
    gilded('赤面魔将', 540, 64, 58, { spacing: 6 }),
    progress(190, 124, 700, 44, 0.58, 'cinnabar', '58,240 / 100,000'),
    box(
      0,
      1640,
      1080,
      280,
      0,
      linear([
        [0, ramps.sandal.deep, 0],
        [0.5, ramps.sandal.deep, 0.92],
      ]),
    ),
    button(300, 1810, 300, 104, 'gold', '鼓舞士气'),
    button(760, 1810, 340, 116, 'red', '全军出击'),
  ].join(''),
);
writeFileSync('out/battle.png', await render(page, { format: 'png', colours: 256 }));
