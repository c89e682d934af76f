import { writeFileSync } from 'node:fs';
import { bitmapFont } from '../kit/bitmapfont.ts';
import { button, progress, redDot, roundButton, tab, title } from '../kit/controls.ts';
import { glint, halo, inkStamp, rays, runningLight } from '../kit/effects.ts';
import * as goods from '../kit/items/goods.ts';
import { gilded, letters, seal } from '../kit/lettering.ts';
import { ramps, type Ramp } from '../kit/palette.ts';
import { render } from '../kit/render.ts';
import { frame, gilt, plaque, tray } from '../kit/surfaces.ts';
import { box, linear, move, picture } from '../kit/svg.ts';

const digits = { face: 'heavy', fill: linear(['#fffbe6', '#ffd96b', '#f08a2c']), edge: '#7a1f16', edgeWidth: 5 } as const;
const sheet = picture(1400, 1180, () =>
  [
    box(0, 0, 1400, 1180, 0, linear(['#8a9a86', '#5f7468'])),
    (Object.entries(ramps) as [string, Ramp][])
      .map(([name, r], i) =>
        move(
          24 + i * 124,
          18,
          [r.light, r.mid, r.dark, r.deep].map((c, k) => box(k * 28, 0, 28, 40, 0, c)).join(''),
          letters(name, 56, 56, 19, { fill: '#fff3cf' }),
        ),
      )
      .join(''),
    frame(24, 96, 420, 330),
    tray(70, 140, 328, 242),
    frame(470, 96, 380, 330, { tone: 'indigo' }),
    frame(876, 96, 500, 330, { tone: 'sandal', plain: true }),
    title('府库', 660, 250, 260),
    plaque(1126, 180, 300, 60, ramps.jade),
    letters('巡视四方', 1126, 179, 36, { face: 'brush', fill: '#fffbe6', spacing: 6 }),
    progress(930, 250, 390, 40, 0.66, 'cinnabar', '6600/10000'),
    progress(930, 310, 390, 30, 0.35, 'jade'),
    progress(930, 360, 390, 30, 0.85, 'gold'),
    (['red', 'green', 'gold', 'grey'] as const)
      .map(
        (tone, i) =>
          button(136 + i * 240, 490, 214, 88, tone, ['出征', '领取', '升级', '未达成'][i]) +
          button(136 + i * 240, 590, 214, 88, tone, ['出征', '领取', '升级', '未达成'][i], { pressed: true }),
      )
      .join(''),
    tab(980, 450, 180, 80, '日常', true),
    tab(1170, 450, 180, 80, '成就', false),
    redDot(1010, 590, 14),
    redDot(1060, 590, 22),
    roundButton(1160, 596, goods.edict(), '任务', 'indigo', true),
    roundButton(1290, 596, goods.gift(), '福利', 'cinnabar', true),
    gilded('金榜题名', 230, 730, 104),
    gilded('大捷', 600, 730, 130),
    letters('十里红妆', 930, 730, 96, { face: 'running', fill: ramps.cinnabar.mid, edge: '#fff3cf', edgeWidth: 6 }),
    seal('御览之宝', 1200, 730, 96, -4),
    seal('私印', 1320, 730, 84, 5),
    inkStamp('已领取', 130, 880, 96),
    inkStamp('通过', 330, 880, 96, ramps.jade.dark),
    inkStamp('已售罄', 530, 880, 96, ramps.ink.mid),
    move(660, 800, rays(170)),
    move(840, 800, halo(170)),
    move(1020, 820, glint(130)),
    [0, 1, 2].map((i) => move(1140 + i * 82, 840, runningLight(90, i * 3, 9))).join(''),
    letters('0123456789+-×%万亿', 700, 1040, 84, digits),
    letters('标题 52　按钮 38　正文 28　注释 22', 700, 1130, 34, { fill: '#fff3cf' }),
    box(24, 985, 1352, 3, 0, gilt(0)),
  ].join(''),
);
writeFileSync('out/parts.png', await render(sheet, { format: 'png', colours: 256 }));
const font = bitmapFont('damage', '0123456789+-×%万亿', 64, digits);
writeFileSync('out/damage.png', await render(font.atlas, { format: 'png' }));
writeFileSync('out/damage.fnt', font.xml);
