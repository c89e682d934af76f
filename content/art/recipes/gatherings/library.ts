import { figure, type Traits } from '../../kit/figure/figure.ts';
import { bundle, handscroll } from '../../kit/items/goodsBooks.ts';
import { ramps } from '../../kit/palette.ts';
import { potted, shelves, table } from '../../kit/scene/furniture.ts';
import { paving } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { armillary } from '../../kit/scene/haunts.ts';
import { moonGate } from '../../kit/scene/openings.ts';
import { column, panelling } from '../../kit/scene/room.ts';
import { bronzeCrane } from '../../kit/scene/stairs.ts';
import { box, clip, group, line, linear, move, oval, radial } from '../../kit/svg.ts';
import { lamplight, roomHeight } from './rooms.ts';

const { gold, jade, paper, sandal } = ramps;

const floor = 960;

/** An item's picture as a thing that lies on a table. */
export const piled = (x: number, scale: number, item: string) => group(`translate(${x} ${-112 * scale}) scale(${scale})`, item);

/** An open book and the brush that copies it. */
const copying =
  group(
    'translate(-46 2)',
    box(0, -16, 44, 20, 2, linear([paper.light, paper.mid]), { stroke: paper.deep, 'stroke-width': 1.6 }),
    box(44, -16, 44, 20, 2, linear([paper.light, paper.dark]), { stroke: paper.deep, 'stroke-width': 1.6 }),
    line('M8 -10H36M8 -5H36M8 0H30M52 -10H80M52 -5H80', sandal.light, 1.6),
  ) + line('M62 0L84 -34', sandal.deep, 5);

interface Reader {
  readonly x: number;
  readonly y: number;
  readonly who?: Traits;
  readonly upon: string;
}

/** Somebody on his heels behind a low table; without him it waits. */
const reader = ({ x, y, who, upon }: Reader) =>
  oval(
    x,
    y,
    300,
    140,
    radial([
      [0, '#ffd78a', 0.4],
      [1, '#ffb45a', 0],
    ]),
  ) +
  oval(x, y + 4, 190, 44, linear([jade.dark, jade.deep]), { stroke: jade.deep, 'stroke-width': 3 }) +
  oval(x, y + 2, 172, 37, 'none', { stroke: gold.mid, 'stroke-width': 2.4, opacity: 0.7 }) +
  // Of his girdle nothing hangs out below the table.
  (who ? clip(box(x - 200, y - 400, 400, 396, 0, '#000'), figure({ pose: 'kneel', ...who }, x, y - 12, 0.52)) : '') +
  table(x, y + 26, 270, 50, upon);

const readers: readonly Reader[] = [
  {
    x: 236,
    y: 1372,
    who: { role: 'official', seed: 'library a', robe: 'indigo', trim: 'ink', holds: 'none', hat: 'gauze', age: 0.35 },
    upon: copying + piled(-128, 0.56, bundle('经', 'indigo')),
  },
  {
    x: 844,
    y: 1372,
    who: { role: 'scholar', seed: 'library b', robe: 'paper', trim: 'indigo', holds: 'book', hat: 'recluse', age: 0.85 },
    upon: piled(-120, 0.56, handscroll('文', 'jade')) + piled(46, 0.56, bundle('史', 'cinnabar')),
  },
  {
    x: 236,
    y: 1778,
    upon: copying + piled(50, 0.6, bundle('子', 'jade')),
  },
  {
    x: 844,
    y: 1778,
    who: { role: 'scholar', seed: 'library c', robe: 'jade', trim: 'ink', holds: 'scroll', hat: 'ribbon', age: 0.25 },
    upon: piled(-126, 0.6, bundle('集', 'sandal')),
  },
];

/** A ladder along the books, and the keeper who has come down from it. */
const ladder = (x: number, foot: number, tall: number) => {
  const rungs = Array.from({ length: Math.floor(tall / 62) }, (_, i) => `M${-30 + i * 1.5} ${-30 - i * 62}H${34 - i * 0.2}`).join(
    '',
  );
  return move(
    x,
    foot,
    line(`M-34 0L-14 ${-tall}M38 0L30 ${-tall}`, sandal.deep, 16) + line(`M-34 0L-14 ${-tall}M38 0L30 ${-tall}`, sandal.light, 9),
    line(rungs, sandal.deep, 12) + line(rungs, sandal.light, 6),
  );
};

/**
 * The imperial library by day: books up to the beams, the garden in a round gate, and people who read whether or not a group has met.
 * The groups' storeys cover it from 280 down, 387 each: nobody stands where one of them ends, or his head would be gone.
 */
export const library = () =>
  panelling(1080, floor) +
  shelves(150, floor, 320, 780, 'books', 'library left', 7) +
  shelves(930, floor, 320, 780, 'scrolls', 'library right', 7) +
  moonGate(540, 590, 196, { seed: 'library', trees: ['bamboo', 'plum'] }) +
  [0.34, 0.66].map((k) => lantern(1080 * k, 214, 70)).join('') +
  paving(0, floor, 1080, roomHeight - floor, 'library', '#3d5052', 190) +
  // The gate lays its daylight on the floor.
  oval(
    540,
    floor + 130,
    330,
    150,
    radial([
      [0, '#fff3d0', 0.5],
      [0.7, '#fff3d0', 0.2],
      [1, '#fff3d0', 0],
    ]),
  ) +
  ladder(330, floor + 12, 640) +
  figure(
    { role: 'scholar', seed: 'keeper', wears: 'servant', robe: 'moss', trim: 'sandal', hat: 'servant', holds: 'book', age: 0.3 },
    410,
    floor + 72,
    0.44,
  ) +
  potted(690, floor + 34, 150, 'orchid') +
  armillary(540, 1396, 180) +
  bronzeCrane(540, 1800, 190) +
  readers.map(reader).join('') +
  [0, 1080].map((x) => column(x, 84, floor + 50, 74)).join('') +
  lamplight();
