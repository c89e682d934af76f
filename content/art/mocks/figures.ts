import { writeFileSync } from 'node:fs';
import { figure, type Traits } from '../kit/figure/figure.ts';
import { letters } from '../kit/lettering.ts';
import { ramps } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { cloud, mist, mountains } from '../kit/scene/land.ts';
import { gilt, plaque } from '../kit/surfaces.ts';
import { box, linear, move, picture } from '../kit/svg.ts';

const people: readonly (readonly [string, Traits])[] = [
  [
    '霍远山',
    {
      role: 'general',
      seed: 1,
      robe: 'cinnabar',
      trim: 'sandal',
      hat: 'winged',
      holds: 'halberd',
      metal: 'gold',
      beard: 'full',
      age: 0.4,
    },
  ],
  [
    '卫铮',
    {
      role: 'general',
      seed: 2,
      robe: 'indigo',
      trim: 'cinnabar',
      hat: 'helmet',
      holds: 'sword',
      metal: 'silver',
      beard: 'none',
      age: 0.2,
    },
  ],
  [
    '温子衡',
    { role: 'scholar', seed: 3, robe: 'paper', trim: 'indigo', hat: 'scholar', holds: 'featherFan', beard: 'long', age: 0.4 },
  ],
  ['陆行舟', { role: 'scholar', seed: 4, robe: 'jade', trim: 'ink', hat: 'coronet', holds: 'scroll', beard: 'none', age: 0.2 }],
  ['苏晚棠', { role: 'wife', seed: 5, robe: 'rose', trim: 'plum', hair: 'clouds', holds: 'roundFan' }],
  ['沈青萝', { role: 'wife', seed: 6, robe: 'jade', trim: 'rose', hair: 'loops', holds: 'none' }],
  ['殷若雪', { role: 'wife', seed: 7, robe: 'cinnabar', trim: 'gold', hair: 'crown', holds: 'none', accent: 'gold' }],
  ['闻人雪', { role: 'wife', seed: 8, robe: 'indigo', trim: 'rose', hair: 'side', holds: 'flower', accent: 'rose' }],
  ['七品知县', { role: 'official', seed: 9, robe: 'cinnabar', trim: 'ink', beard: 'goatee', age: 0.5 }],
  ['顾太傅', { role: 'official', seed: 10, robe: 'indigo', trim: 'ink', beard: 'long', age: 0.85 }],
  ['小石头', { role: 'child', seed: 11, robe: 'cinnabar', trim: 'gold', holds: 'pinwheel', mop: 'buns' }],
  ['阿萝', { role: 'child', seed: 12, robe: 'jade', trim: 'cinnabar', holds: 'none', mop: 'blossoms' }],
];
const [width, tall] = [1860, 1590];
const shelf = (y: number) =>
  [
    move(
      0,
      y + 60,
      mountains({ seed: `shelf${y}`, width, height: 330, colour: '#a9c0b8', mist: '#f0e2bf', peaks: 9, texture: 0.16 }),
    ),
    mist(width / 2, y + 40, width * 1.3, 200, '#f6ead0'),
    cloud(40, y - 420, 240),
    cloud(width - 330, y - 520, 260),
    box(0, y + 62, width, 5, 0, gilt(0)),
  ].join('');
const sheet = picture(width, tall, () =>
  [
    box(0, 0, width, tall, 0, linear(['#f9efd6', '#ecd9ae'])),
    shelf(694),
    shelf(1454),
    people
      .map(([name, who], i) => {
        const [x, y] = [172 + (i % 6) * 304, 720 + Math.floor(i / 6) * 760];
        return (
          figure(who, x, y, 0.82) +
          plaque(x, y + 36, 168, 44) +
          letters(name, x, y + 35, 28, { face: 'brush', fill: ramps.gold.light, spacing: 2 })
        );
      })
      .join(''),
  ].join(''),
);
writeFileSync('out/figures.png', await render(sheet, { format: 'png', colours: 256 }));
