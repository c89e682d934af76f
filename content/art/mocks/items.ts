import { writeFileSync } from 'node:fs';
import { tile } from '../kit/controls.ts';
import { layers } from '../kit/figure/figure.ts';
import { emblem } from '../kit/items/emblem.ts';
import * as goods from '../kit/items/goods.ts';
import { letters } from '../kit/lettering.ts';
import { render } from '../kit/render.ts';
import { frame } from '../kit/surfaces.ts';
import { group, picture } from '../kit/svg.ts';

const items: [name: string, quality: number, icon: () => string, count?: string][] = [
  ['银两', 1, () => goods.ingot('silver'), '12万'],
  ['元宝', 5, () => goods.ingot('gold'), '680'],
  ['粮草', 2, goods.grain, '8万'],
  ['军令', 4, () => goods.tally(), '35'],
  ['诏书', 6, goods.edict, '1'],
  ['玉玺', 5, goods.jadeSeal, '2'],
  ['回春丹', 3, () => goods.elixir('indigo'), '20'],
  ['大力丸', 2, goods.pills, '14'],
  ['兵法', 4, () => goods.bookOf('兵法', 'indigo'), '6'],
  ['诗集', 3, () => goods.bookOf('诗集', 'cinnabar'), '9'],
  ['寿桃', 4, goods.peach, '3'],
  ['礼盒', 5, goods.gift, '7'],
  ['金钗', 5, goods.hairpin, '1'],
  ['玉佩', 3, goods.pendantJade, '4'],
  [
    '名将卡',
    6,
    () =>
      goods.card(
        'cinnabar',
        group(
          'translate(64 84) scale(0.72)',
          layers({ role: 'general', seed: 1, hat: 'winged', beard: 'full', age: 0.4 }).hairBack +
            layers({ role: 'general', seed: 1, hat: 'winged', beard: 'full', age: 0.4 }).head,
        ),
      ),
    '1',
  ],
  ['香茗', 2, goods.leafTea, '18'],
  ['虎符', 6, () => emblem('tiger-head', 'gold', 'cinnabar'), '1'],
  ['莲花', 3, () => emblem('lotus', 'rose', 'paper'), '5'],
  ['战鼓', 2, () => emblem('drum', 'cinnabar', 'gold'), '2'],
  ['古琴谱', 4, () => emblem('tied-scroll', 'paper', 'plum'), '8'],
  ['瓷瓶', 3, () => emblem('porcelain-vase', 'indigo', 'paper'), '1'],
  ['珍珠链', 4, () => emblem('pearl-necklace', 'silver', 'gold'), '1'],
  ['宝马', 5, () => emblem('horse-head', 'sandal', 'gold'), '1'],
  ['香炉', 1, () => emblem('incense', 'jade', 'gold'), '3'],
];
const sheet = picture(
  1080,
  900,
  () =>
    frame(8, 8, 1064, 884) +
    items
      .map(([name, quality, icon, count], i) => {
        const [x, y] = [66 + (i % 6) * 160, 62 + Math.floor(i / 6) * 200];
        return tile(x, y, 148, quality, icon(), count) + letters(name, x + 74, y + 168, 27, { face: 'heavy', fill: '#4f2d1b' });
      })
      .join(''),
);
writeFileSync('out/items.png', await render(sheet, { format: 'png', colours: 256 }));
