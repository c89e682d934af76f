import { writeFileSync } from 'node:fs';
import { button, progress, tab, tile, title } from '../kit/controls.ts';
import { figure } from '../kit/figure/figure.ts';
import { emblem } from '../kit/items/emblem.ts';
import * as goods from '../kit/items/goods.ts';
import { letters, seal } from '../kit/lettering.ts';
import { ramps } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { carvedWay, lampPost, paving } from '../kit/scene/court.ts';
import { hall } from '../kit/scene/hall.ts';
import { mountains, sky, tree } from '../kit/scene/land.ts';
import { frame, gilt, notched, tray } from '../kit/surfaces.ts';
import { blur, box, dot, group, line, linear, move, path, picture, radial, shadow } from '../kit/svg.ts';

const bag: readonly (readonly [number, () => string, string])[] = [
  [5, () => goods.ingot('gold'), '680'],
  [1, () => goods.ingot('silver'), '12万'],
  [2, goods.grain, '8万'],
  [4, () => goods.tally(), '35'],
  [6, goods.edict, '1'],
  [5, goods.jadeSeal, '2'],
  [3, () => goods.elixir('indigo'), '20'],
  [2, goods.pills, '14'],
  [4, () => goods.bookOf('兵法', 'indigo'), '6'],
  [3, () => goods.bookOf('诗集', 'cinnabar'), '9'],
  [4, goods.peach, '3'],
  [5, goods.gift, '7'],
  [5, goods.hairpin, '1'],
  [3, goods.pendantJade, '4'],
  [6, () => emblem('tiger-head', 'gold', 'cinnabar'), '1'],
  [2, goods.leafTea, '18'],
  [3, () => emblem('lotus', 'rose', 'paper'), '5'],
  [4, () => emblem('tied-scroll', 'paper', 'plum'), '8'],
  [3, () => emblem('porcelain-vase', 'indigo', 'paper'), '1'],
  [4, () => emblem('pearl-necklace', 'silver', 'gold'), '1'],
];
const chosen = 5;
const caption = (text: string, x: number, y: number) =>
  letters(text, x, y, 26, { face: 'heavy', fill: '#8f4a1c', anchor: 'start' });

const screen = picture(1080, 1920, () =>
  [
    blur(
      6,
      group(
        'translate(-40 -40) scale(1.075)',
        sky(1080, 700, ['#8fc0cf', '#f7ead0']),
        move(0, 560, mountains({ seed: 'near', width: 1080, height: 230, colour: '#5f8f96', mist: '#dfe3c8' })),
        paving(0, 640, 1080, 1280, 'court'),
        carvedWay(540, 830, 1920, 176),
        hall(540, 830, 1.42, { width: 400, depth: 130, walls: 84, bays: 7, base: 24 }),
        tree('plum', 940, 1440, 290, 8),
        lampPost(300, 1700, 150),
        tree('willow', 80, 1700, 300, 8),
      ),
    ),
    box(0, 0, 1080, 1920, 0, '#1d0f0b', { opacity: 0.62 }),
    ['道具', '礼物', '丹药', '信物'].map((label, i) => tab(92 + i * 226, 296, 214, 84, label, i === 0)).join(''),
    frame(40, 362, 1000, 1240),
    title('行囊', 540, 250, 420),
    tray(92, 424, 896, 712),
    bag
      .map(([quality, icon, count], i) => {
        const [x, y] = [118 + (i % 5) * 172, 448 + Math.floor(i / 5) * 170];
        return (
          (i === chosen
            ? path(
                notched(x - 9, y - 9, 170, 170, 16),
                radial([
                  [0, '#fff6c8'],
                  [1, '#ffc94a'],
                ]),
                { opacity: 0.95 },
              )
            : '') + tile(x, y, 152, quality, icon(), count)
        );
      })
      .join(''),
    shadow(
      5,
      path(notched(92, 1160, 896, 250, 16), linear(['#fffaf0', '#f0dfb6']), { stroke: ramps.gold.dark, 'stroke-width': 2.4 }),
    ),
    line(notched(100, 1168, 880, 234, 13), ramps.gold.mid, 1.6),
    tile(120, 1196, 178, 5, goods.jadeSeal()),
    letters('传家玉玺', 330, 1216, 40, { face: 'brush', fill: ramps.cinnabar.dark, anchor: 'start' }),
    seal('珍品', 560, 1214, 44, -6),
    letters('前朝遗玉所琢，印文已不可辨。', 330, 1268, 26, { fill: '#5a3a24', anchor: 'start' }),
    letters('可令一位门客的四项资质各加二十。', 330, 1306, 26, { fill: '#5a3a24', anchor: 'start' }),
    caption('拥有 2', 330, 1356),
    progress(452, 1341, 300, 32, 0.4, 'gold', '合成 2/5'),
    button(230, 1486, 250, 92, 'green', '合成'),
    button(540, 1486, 250, 92, 'gold', '赠送'),
    button(850, 1486, 250, 92, 'red', '使用'),
    group(
      'translate(1006 296)',
      dot(0, 0, 38, gilt(60), { stroke: ramps.gold.deep, 'stroke-width': 2.4 }),
      dot(0, 0, 31, linear([ramps.cinnabar.mid, ramps.cinnabar.deep]), { stroke: ramps.gold.deep, 'stroke-width': 2 }),
      line('M-12 -12L12 12M12 -12L-12 12', '#fff3cf', 7),
    ),
    // A companion explains the page: half figures rise from the lower edge of the screen.
    figure(
      { role: 'wife', seed: 8, robe: 'jade', trim: 'rose', hair: 'side', holds: 'none', accent: 'rose', turn: 1 },
      160,
      2330,
      1,
    ),
    shadow(
      6,
      path(
        'M300 1700Q300 1672 330 1672H1000Q1030 1672 1030 1700V1810Q1030 1838 1000 1838H330Q300 1838 300 1810V1780L262 1762L300 1744Z',
        linear([
          [0, '#fffaf0', 0.97],
          [1, '#f0dfb6', 0.97],
        ]),
        { stroke: ramps.gold.dark, 'stroke-width': 3 },
      ),
    ),
    letters('老爷，此印乃稀世之物，', 334, 1724, 34, { face: 'book', fill: '#4f2d1b', anchor: 'start' }),
    letters('不如赠予新来的门客，以结其心。', 334, 1780, 34, { face: 'book', fill: '#4f2d1b', anchor: 'start' }),
  ].join(''),
);
writeFileSync('out/dialog.png', await render(screen, { format: 'png', colours: 256 }));
