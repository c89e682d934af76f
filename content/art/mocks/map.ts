import { writeFileSync } from 'node:fs';
import { button, redDot } from '../kit/controls.ts';
import { gilded, letters } from '../kit/lettering.ts';
import { ramps, type RampName } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { boat, bridge, country, field, grove, hill, river, tracks, vignette } from '../kit/scene/chart.ts';
import { gate, hall, lantern } from '../kit/scene/hall.ts';
import { cloud, mist } from '../kit/scene/land.ts';
import { plaque } from '../kit/surfaces.ts';
import { box, linear, picture } from '../kit/svg.ts';

const sign = (text: string, x: number, y: number, dotted = false) => {
  const width = 76 + text.length * 36;
  return (
    plaque(x, y, width, 58) +
    letters(text, x, y - 1, 36, { face: 'brush', fill: '#ffe9a8', spacing: 5 }) +
    (dotted ? redDot(x + width / 2 + 4, y - 26, 15) : '')
  );
};

const village: readonly (readonly [number, number, number, RampName])[] = [
  [420, 950, 24, 'ink'],
  [350, 1010, -24, 'ink'],
  [470, 1010, 20, 'ink'],
  [660, 610, -24, 'ink'],
  [730, 640, 22, 'ink'],
  [400, 660, 24, 'ink'],
  [560, 1480, -24, 'ink'],
  [500, 1530, 22, 'ink'],
  [600, 1545, 24, 'ink'],
  [940, 1420, -22, 'ink'],
  [1020, 1120, 24, 'ink'],
  [60, 1000, 24, 'ink'],
  [900, 1660, 24, 'ink'],
  [985, 1640, -22, 'ink'],
  [240, 1740, 22, 'ink'],
  [160, 1770, -24, 'ink'],
];

const screen = picture(1080, 1920, () =>
  [
    country(1080, 1920, 'capital'),
    river(
      [
        [760, 150],
        [640, 430],
        [470, 640],
        [560, 860],
        [760, 1040],
        [690, 1260],
        [420, 1420],
        [330, 1640],
        [420, 1990],
      ],
      84,
      'capital',
    ),
    [
      [540, 205, 380, 160],
      [300, 225, 300, 170],
      [800, 215, 320, 180],
      [90, 270, 380, 240],
      [1000, 280, 380, 250],
    ]
      .map(([x, y, w, h], i) => hill(x!, y!, w!, h!, `north${i}`, i > 2 ? '#5f8f8c' : '#86aeb0'))
      .join(''),
    mist(540, 250, 1400, 150, '#e3e4bd', 0.95),
    tracks(
      [
        [
          [300, 530],
          [240, 760],
          [270, 960],
          [430, 1120],
          [560, 1330],
          [700, 1560],
          [690, 1930],
        ],
        [
          [270, 960],
          [140, 1180],
          [180, 1430],
          [200, 1600],
        ],
        [
          [240, 790],
          [430, 800],
          [640, 760],
          [850, 700],
          [880, 470],
        ],
        [
          [620, 1400],
          [840, 1320],
          [880, 1190],
        ],
      ],
      20,
    ),
    field(20, 1000, 0.9),
    field(900, 1490, 0.9),
    field(850, 1570, 0.9),
    hill(1030, 960, 260, 170, 'east'),
    grove(520, 400, 70, 7, ['pine'], 'a'),
    grove(70, 860, 70, 6, ['pine', 'maple'], 'b'),
    grove(1010, 600, 60, 5, ['pine', 'plum'], 'c'),
    grove(960, 1010, 80, 7, ['maple', 'pine'], 'd'),
    grove(430, 1240, 60, 5, ['bamboo', 'plum'], 'e'),
    grove(80, 1640, 80, 8, ['pine', 'plum'], 'f'),
    grove(560, 1720, 50, 4, ['plum', 'willow'], 'g'),
    grove(990, 1740, 70, 6, ['willow', 'pine'], 'h'),
    village
      .map(([x, y, yaw, tiles]) =>
        hall(x, y, 0.34, { width: 150, depth: 110, yaw, bays: 3, tiles, paint: 'sandal', base: 8, steps: false }),
      )
      .join(''),
    bridge(532, 786, 150, 4),
    bridge(560, 1335, 150, 8),
    boat(700, 1010, 74),
    boat(372, 1560, 78),
    hall(130, 480, 0.62, { width: 150, depth: 100, yaw: -22, bays: 3, tiles: 'gold' }),
    hall(452, 480, 0.62, { width: 150, depth: 100, yaw: 22, bays: 3, tiles: 'gold' }),
    hall(290, 530, 0.9, { width: 300, depth: 110, storeys: 2, bays: 7, tiles: 'gold', walls: 66, base: 26 }),
    sign('紫宸宫', 290, 580, true),
    hall(870, 510, 0.92, { width: 230, depth: 120, yaw: 24, bays: 5, tiles: 'jade' }),
    sign('太学', 870, 570),
    hall(230, 850, 0.9, { width: 150, depth: 120, storeys: 3, bays: 3, yaw: -22, tiles: 'ink', roofRise: 54 }),
    lantern(152, 750, 26),
    lantern(306, 736, 26),
    sign('醉仙楼', 230, 910, true),
    hall(860, 830, 0.86, { width: 240, depth: 130, yaw: -24, bays: 5, tiles: 'indigo', paint: 'sandal' }),
    sign('兵部', 860, 890),
    hall(170, 1190, 0.78, {
      width: 106,
      depth: 106,
      storeys: 5,
      pointed: true,
      bays: 3,
      yaw: -24,
      tiles: 'jade',
      walls: 50,
      roofRise: 50,
    }),
    sign('慈恩寺', 170, 1246),
    hall(880, 1270, 0.94, { width: 230, depth: 120, yaw: 24, bays: 3, tiles: 'ink', paint: 'sandal' }),
    sign('商会', 880, 1330, true),
    hall(190, 1520, 0.9, { width: 200, depth: 120, yaw: -26, bays: 3, tiles: 'cinnabar', paint: 'jade' }),
    sign('姻缘祠', 190, 1580),
    gate(720, 1640, 0.92, '承安门'),
    sign('出城', 720, 1694, true),
    cloud(-110, 1060, 260, '#fffaf0', 0.85),
    cloud(960, 330, 240, '#fffaf0', 0.85),
    cloud(-80, 330, 300),
    cloud(900, 1800, 300),
    cloud(-70, 1800, 320),
    cloud(420, 1800, 240, '#fffaf0', 0.7),
    vignette(1080, 1920),
    box(
      0,
      0,
      1080,
      150,
      0,
      linear([
        [0, '#1d0f0b', 0.7],
        [1, '#1d0f0b', 0],
      ]),
    ),
    plaque(540, 74, 400, 96),
    gilded('京城舆图', 540, 72, 64, { spacing: 8 }),
    button(118, 72, 170, 78, 'gold', '返回'),
    letters('点击楼阁前往', 540, 1862, 30, { fill: '#fff3cf', edge: ramps.sandal.deep, edgeWidth: 3 }),
  ].join(''),
);
writeFileSync('out/map.png', await render(screen, { format: 'png', colours: 256 }));
