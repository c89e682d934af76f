import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { portraitCard } from '../kit/cards.ts';
import { button, tile } from '../kit/controls.ts';
import { figure, type Role } from '../kit/figure/figure.ts';
import { emblem } from '../kit/items/emblem.ts';
import * as goods from '../kit/items/goods.ts';
import { gilded } from '../kit/lettering.ts';
import { render } from '../kit/render.ts';
import { hall } from '../kit/scene/hall.ts';
import { mountains, sky, tree } from '../kit/scene/land.ts';
import { paving } from '../kit/scene/court.ts';
import { cell, soldierAtlas } from '../kit/sprite/soldier.ts';
import { frame } from '../kit/surfaces.ts';
import { move, picture } from '../kit/svg.ts';
import { makeAll, type Recipe } from '../kit/workshop.ts';

const roles: Role[] = ['general', 'scholar', 'wife', 'official'];
const names = [
  'drum',
  'lotus',
  'tied-scroll',
  'porcelain-vase',
  'pearl-necklace',
  'horse-head',
  'tiger-head',
  'teapot',
  'abacus',
  'flute',
];
const things = [
  () => goods.ingot('gold'),
  goods.grain,
  goods.edict,
  goods.jadeSeal,
  goods.gift,
  goods.peach,
  () => goods.bookOf('兵法', 'indigo'),
];
/** Kinds of picture with their expected share of 3,000. */
const kinds: Record<string, [count: number, sample: number, recipe: (i: number) => Recipe]> = {
  background: [
    70,
    6,
    (i) => ({
      width: 1080,
      height: 1920,
      draw: () =>
        sky(1080, 760, ['#8fc0cf', '#f7ead0']) +
        move(0, 560, mountains({ seed: `m${i}`, width: 1080, height: 260, colour: '#5f8f96', mist: '#dfe3c8' })) +
        paving(0, 700, 1080, 1220, `p${i}`) +
        hall(540, 850, 1.42, { width: 400, depth: 130, walls: 84, bays: 7, base: 24 }) +
        hall(120, 1110, 1, { width: 230, depth: 140, yaw: -30, bays: 3, tiles: 'indigo' }) +
        tree('plum', 900, 1400, 290, i) +
        tree('willow', 160, 1400, 290, i),
    }),
  ],
  'full figure': [
    260,
    16,
    (i) => ({ width: 480, height: 820, draw: () => figure({ role: roles[i % 4]!, seed: i }, 240, 800, 0.92) }),
  ],
  'portrait card': [
    240,
    12,
    (i) => ({
      width: 330,
      height: 470,
      draw: () =>
        portraitCard(5, 3, {
          name: '沈青萝',
          quality: 1 + (i % 6),
          stars: 3,
          note: '亲密 540',
          who: { role: roles[i % 4]!, seed: i },
        }),
    }),
  ],
  'item icon': [
    1000,
    30,
    (i) => ({
      width: 128,
      height: 128,
      draw: () =>
        tile(0, 0, 128, 1 + (i % 6), i % 3 ? emblem(names[i % names.length]!, 'gold', 'cinnabar') : things[i % things.length]!()),
    }),
  ],
  'button or plate': [
    1000,
    30,
    (i) => ({
      width: 260,
      height: 104,
      draw: () => button(130, 48, 240 - (i % 5) * 10, 88, (['red', 'green', 'gold'] as const)[i % 3]!),
    }),
  ],
  frame: [90, 8, (i) => ({ width: 700 + i * 20, height: 500, draw: () => frame(20, 20, 660 + i * 20, 450) })],
  'brush text': [
    300,
    20,
    (i) => ({ width: 320, height: 110, draw: () => gilded('金榜题名大捷十里红妆'.slice(i % 6, (i % 6) + 4), 160, 55, 72) }),
  ],
  'soldier atlas': [
    40,
    6,
    (i) => ({
      width: cell.width * 6,
      height: cell.height * 4,
      draw: () =>
        soldierAtlas((['spear', 'blade', 'bow'] as const)[i % 3]!, (['cinnabar', 'indigo', 'jade', 'plum'] as const)[i % 4]!),
    }),
  ],
};
const totals = { time: 0, webp: 0, png: 0, palette: 0 };
for (const [kind, [count, sample, recipe]] of process.argv.includes('--all-only') ? [] : Object.entries(kinds)) {
  picture(1, 1, recipe(0).draw); // opens fonts
  const sums = { draw: 0, webp: 0, webpSize: 0, png: 0, palette: 0 };
  for (let i = 0; i < sample; i++) {
    const { width, height, draw } = recipe(i);
    let at = performance.now();
    const drawn = picture(width, height, draw);
    sums.draw += performance.now() - at;
    at = performance.now();
    sums.webpSize += (await render(drawn, {})).length;
    sums.webp += performance.now() - at;
    sums.png += (await render(drawn, { format: 'png' })).length;
    sums.palette += (await render(drawn, { format: 'png', colours: 256 })).length;
  }
  const per = (value: number) => value / sample;
  totals.time += (per(sums.draw) + per(sums.webp)) * count;
  totals.webp += per(sums.webpSize) * count;
  totals.png += per(sums.png) * count;
  totals.palette += per(sums.palette) * count;
  console.log(
    `${kind.padEnd(16)} x${count}  draw ${per(sums.draw).toFixed(1)} ms  pixels+webp ${per(sums.webp).toFixed(0)} ms  webp ${(per(sums.webpSize) / 1024).toFixed(1)} KB  png ${(per(sums.png) / 1024).toFixed(1)} KB  png256 ${(per(sums.palette) / 1024).toFixed(1)} KB`,
  );
}
if (totals.time)
  console.log(
    `3000 pictures: ${(totals.time / 1000).toFixed(0)} s one by one, webp ${(totals.webp / 2 ** 20).toFixed(1)} MB, png ${(totals.png / 2 ** 20).toFixed(1)} MB, png256 ${(totals.palette / 2 ** 20).toFixed(1)} MB`,
  );

const work = await mkdtemp(join(tmpdir(), 'art-'));
const catalogue = new Map(
  Object.entries(kinds).flatMap(([kind, [count, , recipe]]) =>
    Array.from({ length: Math.ceil(count / 10) }, (_, i) => [`${kind}/${i}.webp`, recipe(i)] as const),
  ),
);
for (const round of ['cold', 'warm']) {
  const at = performance.now();
  await makeAll(catalogue, join(work, 'out'), join(work, 'store'));
  console.log(`${round}: ${catalogue.size} pictures in ${((performance.now() - at) / 1000).toFixed(1)} s`);
}
await rm(work, { recursive: true });
