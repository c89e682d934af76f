import { writeFileSync } from 'node:fs';
import { progress, redDot, roundButton } from '../kit/controls.ts';
import { figure, layers } from '../kit/figure/figure.ts';
import { emblem } from '../kit/items/emblem.ts';
import * as goods from '../kit/items/goods.ts';
import { gilded, letters } from '../kit/lettering.ts';
import { ramps, type RampName } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { carvedWay, censer, flowerBed, gardenWall, lampPost, lawn, paving } from '../kit/scene/court.ts';
import { hall, lantern } from '../kit/scene/hall.ts';
import { cloud, mist, mountains, petals, rock, sky, tree, water } from '../kit/scene/land.ts';
import { gilt, notched, plaque } from '../kit/surfaces.ts';
import { box, clip, dot, group, line, linear, move, path, picture, radial, shadow } from '../kit/svg.ts';

function mansion(): string {
  return [
    sky(1080, 760, ['#8fc0cf', '#cfe3d6', '#f7ead0']),
    move(
      0,
      470,
      mountains({ seed: 'far', width: 1080, height: 250, colour: '#9dbfc6', mist: '#e6e8d6', peaks: 9, texture: 0.2 }),
    ),
    cloud(60, 210, 250),
    cloud(760, 300, 300),
    cloud(420, 150, 160, '#fffaf0', 0.7),
    move(
      0,
      560,
      mountains({ seed: 'near', width: 1080, height: 190, colour: '#5f8f96', mist: '#dfe3c8', peaks: 7, texture: 0.3 }),
    ),
    mist(540, 560, 1300, 160, '#fbf1d9', 0.9),
    hall(200, 640, 0.7, { width: 120, depth: 110, storeys: 3, pointed: true, bays: 3, tiles: 'jade', yaw: -16 }),
    hall(880, 640, 0.74, { width: 210, depth: 110, bays: 3, tiles: 'ink', yaw: 20 }),
    [30, 330, 420, 690, 770, 1040]
      .map((x, i) => tree(i % 2 ? 'pine' : 'plum', x, 660 + (i % 3) * 6, 150 + (i % 3) * 22, i))
      .join(''),
    gardenWall(-20, 720, 1120, 74),
    paving(0, 716, 1080, 1204, 'court'),
    box(
      0,
      716,
      1080,
      70,
      0,
      linear([
        [0, '#2b1b17', 0.45],
        [1, '#2b1b17', 0],
      ]),
    ),
    lawn('M-20 1250H250Q330 1256 326 1340V1480Q326 1580 230 1582H-20Z'),
    lawn('M1100 1250H860Q792 1256 794 1330V1420Q796 1500 880 1502H1100Z'),
    lawn('M-20 800H60V880H-20Z'),
    lawn('M1100 800H1020V880H1100Z'),
    carvedWay(540, 890, 1920, 176),
    hall(540, 850, 1.42, { width: 400, depth: 130, walls: 84, bays: 7, tiles: 'gold', base: 24, name: '明德堂', roofRise: 84 }),
    tree('pine', 24, 860, 230, 5),
    tree('pine', 1056, 860, 230, 6),
    hall(112, 1120, 1.08, { width: 230, depth: 140, yaw: -30, bays: 3, tiles: 'indigo', walls: 66 }),
    hall(968, 1120, 1.08, { width: 230, depth: 140, yaw: 30, bays: 3, tiles: 'indigo', walls: 66 }),
    censer(372, 1000, 70),
    censer(708, 1000, 70),
    water('M-20 1340C80 1290 230 1310 270 1380C300 1440 230 1520 110 1530C40 1536 0 1520 -20 1500Z', [0, 1320, 270, 200]),
    [
      [20, 1322],
      [120, 1306],
      [236, 1346],
      [276, 1424],
      [226, 1506],
      [104, 1542],
    ]
      .map(([x, y], i) => rock(x!, y!, 18 + (i % 3) * 8, i))
      .join(''),
    tree('willow', 52, 1350, 270, 3),
    tree('bamboo', 1030, 1330, 190, 2),
    tree('bamboo', 985, 1318, 160, 7),
    tree('plum', 940, 1440, 290, 8),
    flowerBed(
      [
        [860, 1462],
        [930, 1480],
        [1010, 1462],
        [1060, 1440],
        [190, 1558],
        [70, 1566],
        [290, 1530],
      ],
      'beds',
    ),
    rock(870, 1440, 30, 9),
    lampPost(408, 1200, 130),
    lampPost(672, 1200, 130),
    lampPost(408, 1560, 140),
    lampPost(672, 1560, 140),
    figure({ role: 'wife', seed: 5, robe: 'rose', trim: 'plum', hair: 'clouds', holds: 'roundFan' }, 505, 1420, 0.3),
    figure({ role: 'child', seed: 3, robe: 'cinnabar', trim: 'gold' }, 590, 1436, 0.3),
    figure(
      { role: 'scholar', seed: 4, robe: 'jade', trim: 'ink', hat: 'coronet', holds: 'scroll', beard: 'none' },
      730,
      1200,
      0.27,
    ),
    figure({ role: 'official', seed: 9, robe: 'cinnabar', beard: 'goatee', age: 0.5 }, 798, 1230, 0.28),
    lantern(330, 776, 44),
    lantern(750, 776, 44),
    petals(1080, 1900, 46, 'spring'),
    box(
      0,
      0,
      1080,
      1920,
      0,
      radial(
        [
          [0, '#fff1c8', 0.16],
          [0.55, '#fff1c8', 0],
          [1, '#3a1a10', 0.34],
        ],
        0.42,
        0.42,
        0.75,
      ),
    ),
  ].join('');
}

const resource = (x: number, y: number, icon: string, amount: string) =>
  move(
    x,
    y,
    box(
      0,
      0,
      196,
      44,
      22,
      linear([
        [0, '#2c1710', 0.92],
        [1, '#4f2d1b', 0.92],
      ]),
      { stroke: ramps.gold.dark, 'stroke-width': 2 },
    ),
    shadow(2, group('translate(-14 -10) scale(0.5)', icon)),
    letters(amount, 108, 22, 25, { face: 'heavy', fill: '#fff3cf' }),
    group(
      'translate(174 22)',
      dot(0, 0, 14, gilt(60), { stroke: ramps.gold.deep, 'stroke-width': 1.6 }),
      line('M-6 0H6M0 -6V6', '#6a2a12', 3.4),
    ),
  );

function topBar(): string {
  const portrait = layers({ role: 'official', seed: 21, robe: 'cinnabar', beard: 'none', age: 0.2, turn: 0.6 });
  return [
    box(
      0,
      0,
      1080,
      178,
      0,
      linear([
        [0, '#1d0f0b', 0.82],
        [0.7, '#1d0f0b', 0.55],
        [1, '#1d0f0b', 0],
      ]),
    ),
    shadow(
      7,
      path(notched(18, 16, 138, 138, 14), gilt(60), { stroke: ramps.gold.deep, 'stroke-width': 2.4 }),
      path(notched(27, 25, 120, 120, 12), radial(['#f6dfae', '#b98a58', '#5e3511']), {
        stroke: ramps.gold.deep,
        'stroke-width': 2,
      }),
    ),
    clip(
      path(notched(28, 26, 118, 118, 11), '#000'),
      group('translate(87 106) scale(0.66)', portrait.hairBack, portrait.body, portrait.head),
    ),
    box(24, 132, 126, 32, 16, linear([ramps.cinnabar.mid, ramps.cinnabar.deep]), { stroke: ramps.gold.mid, 'stroke-width': 2.4 }),
    letters('七品知县', 87, 147, 23, { face: 'heavy', fill: '#ffe9a8' }),
    letters('沈知远', 172, 40, 34, { face: 'heavy', fill: '#fff3cf', edge: '#2b1b17', edgeWidth: 2, anchor: 'start' }),
    letters('势力 128.6万', 320, 42, 25, { face: 'book', fill: ramps.gold.light, anchor: 'start' }),
    progress(172, 66, 320, 28, 0.62, 'jade', '政绩 6200/10000'),
    resource(188, 108, goods.ingot('silver'), '12.8万'),
    resource(410, 108, goods.grain(), '8.4万'),
    resource(632, 108, goods.tally('兵'), '5.1万'),
    resource(854, 108, goods.ingot('gold'), '680'),
    shadow(
      4,
      path(notched(530, 22, 190, 60, 12), linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]), {
        stroke: ramps.gold.deep,
        'stroke-width': 2.4,
      }),
    ),
    letters('贵人 三', 625, 51, 31, { face: 'heavy', fill: '#7a1f16', edge: '#fff2c4', edgeWidth: 1.4 }),
  ].join('');
}

const side = (x: number, list: readonly (readonly [string, string, RampName, boolean])[]) =>
  list.map(([label, icon, tone, dotted], i) => roundButton(x, 262 + i * 134, icon, label, tone, dotted, 48)).join('');

function bottomBar(): string {
  const entries: readonly (readonly [string, string, boolean])[] = [
    ['府邸', emblem('pagoda', 'gold', 'cinnabar'), false],
    ['门客', goods.tally('将'), true],
    ['红颜', goods.hairpin(), false],
    ['行囊', goods.gift(), true],
    ['联盟', emblem('flying-flag', 'cinnabar', 'gold'), false],
    ['出府', emblem('horse-head', 'sandal', 'gold'), true],
  ];
  return [
    shadow(
      10,
      path('M0 1920V1778Q270 1752 540 1752T1080 1778V1920Z', linear([ramps.sandal.mid, ramps.sandal.dark, ramps.sandal.deep])),
    ),
    line('M0 1778Q270 1752 540 1752T1080 1778', ramps.gold.deep, 10),
    line('M0 1778Q270 1752 540 1752T1080 1778', gilt(0), 5.5),
    line('M0 1792Q270 1766 540 1766T1080 1792', ramps.gold.mid, 1.6, { opacity: 0.6 }),
    entries
      .map(([label, icon, dotted], i) => {
        const [x, y] = [92 + i * 179, 1826 - (i === 0 ? 10 : 0)];
        return (
          shadow(5, group(`translate(${x - 58} ${y - 76}) scale(0.9)`, icon)) +
          gilded(label, x, y + 62, 46, { edgeWidth: 3.6 }) +
          (dotted ? redDot(x + 50, y - 62, 15) : '')
        );
      })
      .join(''),
  ].join('');
}

const task = () =>
  move(
    24,
    1622,
    shadow(
      6,
      path(
        notched(0, 0, 700, 92, 14),
        linear([
          [0, '#fffaf0', 0.96],
          [1, '#ead6ab', 0.94],
        ]),
        { stroke: ramps.gold.deep, 'stroke-width': 2 },
      ),
    ),
    line(notched(6, 6, 688, 80, 11), ramps.gold.mid, 2),
    plaque(70, 46, 96, 58),
    letters('主线', 70, 45, 31, { face: 'brush', fill: '#ffe9a8' }),
    letters('升任六品通判，开府纳贤', 150, 32, 28, { face: 'heavy', fill: '#4f2d1b', anchor: 'start' }),
    letters('赏：元宝 ×50　粮草 ×2000', 150, 67, 22, { fill: '#8f4a1c', anchor: 'start' }),
    group('translate(606 6) scale(0.62)', goods.gift()),
    redDot(688, 8, 14),
  );

const screen = picture(1080, 1920, () =>
  [
    mansion(),
    topBar(),
    side(66, [
      ['签到', emblem('calendar', 'paper', 'cinnabar'), 'cinnabar', true],
      ['福利', goods.gift(), 'plum', true],
      ['任务', goods.edict(), 'indigo', false],
      ['邮件', emblem('envelope', 'paper', 'gold'), 'jade', true],
    ]),
    side(1014, [
      ['活动', emblem('lantern-flame', 'gold', 'cinnabar'), 'cinnabar', true],
      ['排行', emblem('laurel-crown', 'gold', 'gold'), 'indigo', false],
      ['商城', goods.ingot('gold'), 'plum', false],
      ['寻访', emblem('treasure-map', 'paper', 'sandal'), 'jade', false],
    ]),
    task(),
    roundButton(970, 1668, goods.jadeSeal(), '政务', 'cinnabar', true, 66),
    bottomBar(),
  ].join(''),
);
writeFileSync('out/home.png', await render(screen, { format: 'png', colours: 256 }));
