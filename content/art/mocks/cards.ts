import { writeFileSync } from 'node:fs';
import { portraitCard, type PortraitCard } from '../kit/cards.ts';
import { button, tab, title } from '../kit/controls.ts';
import { render } from '../kit/render.ts';
import { frame } from '../kit/surfaces.ts';
import { box, linear, picture } from '../kit/svg.ts';

const people: PortraitCard[] = [
  {
    name: '霍远山',
    quality: 6,
    stars: 5,
    note: '武力 968',
    who: {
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
  },
  {
    name: '苏晚棠',
    quality: 5,
    stars: 4,
    note: '亲密 820',
    who: { role: 'wife', seed: 5, robe: 'rose', trim: 'plum', hair: 'clouds', holds: 'roundFan' },
  },
  {
    name: '温子衡',
    quality: 4,
    stars: 3,
    note: '智略 715',
    who: {
      role: 'scholar',
      seed: 3,
      robe: 'paper',
      trim: 'indigo',
      hat: 'scholar',
      holds: 'featherFan',
      beard: 'long',
      age: 0.4,
    },
  },
  {
    name: '沈青萝',
    quality: 3,
    stars: 3,
    note: '亲密 540',
    who: { role: 'wife', seed: 6, robe: 'jade', trim: 'rose', hair: 'loops', holds: 'flower' },
  },
  {
    name: '陆行舟',
    quality: 3,
    stars: 2,
    note: '政务 402',
    who: { role: 'scholar', seed: 14, robe: 'jade', trim: 'ink', hat: 'coronet', holds: 'scroll', beard: 'none', age: 0.2 },
  },
  {
    name: '顾老太傅',
    quality: 5,
    stars: 4,
    note: '智略 890',
    who: { role: 'official', seed: 10, robe: 'plum', trim: 'ink', beard: 'long', age: 0.85 },
  },
  {
    name: '殷若雪',
    quality: 6,
    stars: 5,
    note: '亲密 999',
    who: { role: 'wife', seed: 7, robe: 'cinnabar', trim: 'gold', hair: 'crown', holds: 'none', accent: 'gold' },
  },
  {
    name: '卫铮',
    quality: 4,
    stars: 3,
    note: '武力 733',
    who: {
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
  },
  {
    name: '小石头',
    quality: 2,
    stars: 1,
    note: '资质 上佳',
    who: { role: 'child', seed: 11, robe: 'cinnabar', trim: 'gold', holds: 'pinwheel', mop: 'buns' },
  },
];
const screen = picture(1080, 1920, () =>
  [
    box(0, 0, 1080, 1920, 0, linear(['#3a2015', '#1d0f0b'])),
    ['全部', '武将', '文士', '红颜'].map((label, i) => tab(60 + i * 226, 180, 214, 84, label, i === 0)).join(''),
    frame(12, 246, 1056, 1500),
    title('群英谱', 540, 120, 460),
    people.map((person, i) => portraitCard(48 + (i % 3) * 332, 284 + Math.floor(i / 3) * 478, person)).join(''),
    button(370, 1830, 290, 96, 'gold', '一键升级'),
    button(710, 1830, 290, 96, 'red', '招募贤才'),
  ].join(''),
);
writeFileSync('out/cards.png', await render(screen, { format: 'png', colours: 256 }));
