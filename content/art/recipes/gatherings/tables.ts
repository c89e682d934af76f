import { figure, type Traits } from '../../kit/figure/figure.ts';
import { mouse } from '../../kit/items/goodsBeasts.ts';
import { buns, dumplings, mooncake, riceBalls, wineJar } from '../../kit/items/goodsFeasts.ts';
import { feastIngredients } from '../../kit/items/goodsKitchen.ts';
import { ramps } from '../../kit/palette.ts';
import { dishes, potted, roundTable, stool } from '../../kit/scene/furniture.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { screen } from '../../kit/scene/room.ts';
import { box, clip, group, line, linear, move, oval, path } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, sandal } = ramps;

/** An item's picture as a thing that stands at a point. */
const served = (x: number, y: number, size: number, item: string, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${size / 128}) translate(-64 -112)`, item);

const canopy = () =>
  line('M46 290V70M314 290V70', sandal.deep, 13) +
  line('M46 290V70M314 290V70', gold.mid, 6) +
  path('M52 90H308V250H52Z', linear([cinnabar.deep, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 2 }) +
  [-1, 1]
    .map((way) =>
      path(`M180 90Q${180 + way * 40} 170 ${180 + way * 128} 196V90Z`, linear([cinnabar.light, cinnabar.mid], 60), {
        stroke: gold.mid,
        'stroke-width': 3,
      }),
    )
    .join('') +
  path('M18 92L60 34H300L342 92Q180 62 18 92Z', linear([gold.light, gold.mid, gold.dark]), {
    stroke: gold.deep,
    'stroke-width': 4,
  }) +
  Array.from({ length: 10 }, (_, i) =>
    path(`M${25 + i * 31} ${80 + Math.abs(i - 4.5) ** 2 / 2}h31l-15.5 24Z`, cinnabar.mid, {
      stroke: gold.deep,
      'stroke-width': 1.6,
    }),
  ).join('') +
  lantern(30, 100, 44) +
  lantern(330, 100, 44);

type Kind = 'home' | 'office';

/** What stands behind a table of the house, 360 x 360: a screen for friends, a canopy for officials. */
export const backdrop = (kind: Kind) =>
  kind === 'office'
    ? canopy()
    : group('translate(180 84) scale(0.5)', screen(0, 0, 520, 320, 'home')) + potted(296, 262, 130, 'orchid');

/** The table before it; its host sits between the two. */
export function houseTable(kind: Kind): string {
  const tone = kind === 'office' ? 'cinnabar' : 'jade';
  const courses =
    kind === 'office'
      ? served(-74, 4, 70, wineJar()) + served(74, 4, 70, buns()) + served(0, 24, 92, feastIngredients())
      : served(-76, 6, 66, riceBalls()) + served(76, 6, 66, wineJar()) + served(0, 24, 84, dumplings());
  return stool(48, 306, 84, tone) + stool(312, 306, 84, tone) + roundTable(180, 322, 260, tone, dishes(250, 8, tone), courses);
}

const company: Readonly<Record<Kind, readonly Traits[]>> = {
  home: [
    { role: 'wife', seed: 'house guest', robe: 'rose', trim: 'jade', holds: 'none' },
    { role: 'scholar', seed: 'house host', robe: 'indigo', trim: 'silver', hat: 'scholar', holds: 'none', mood: 'laugh' },
  ],
  office: [
    { role: 'official', seed: 'office guest', robe: 'jade', trim: 'ink', holds: 'none', mood: 'smile' },
    { role: 'official', seed: 'office host', robe: 'indigo', trim: 'ink', holds: 'none', mood: 'laugh' },
  ],
};

/** The same with a merry company. */
export const feast = (kind: Kind) =>
  backdrop(kind) +
  clip(
    box(0, 0, 360, 262, 0, '#000'),
    ...company[kind].map((who, i) => figure(who, i ? 234 : 126, 368, kind === 'office' ? 0.36 : 0.4)),
  ) +
  houseTable(kind);

/** An empty plate with its chopsticks. */
const cover = (x: number, y: number) =>
  move(
    x,
    y,
    oval(0, 0, 27, 10, linear(['#ffffff', indigo.light]), { stroke: indigo.dark, 'stroke-width': 1.8 }),
    oval(0, 0, 16, 5, 'none', { stroke: indigo.mid, 'stroke-width': 1.6 }),
    line('M-24 9L22 -7M-21 12L25 -3', gold.light, 2.6),
  );

/** A guest's table in the hall, 400 x 400, laid for him; his place is at its far side. */
export const guestTable = () =>
  oval(200, 350, 168, 30, '#1d0f0b', { opacity: 0.3 }) +
  stool(62, 346, 92, 'cinnabar') +
  stool(338, 346, 92, 'cinnabar') +
  roundTable(200, 366, 280, 'cinnabar') +
  line('M62 322Q84 372 130 346Q165 388 200 354Q235 388 270 346Q316 372 338 322', gold.mid, 3.4) +
  move(200, 280, oval(0, 0, 58, 19, linear([gold.light, gold.mid]), { stroke: gold.dark, 'stroke-width': 2 })) +
  [cover(108, 274), cover(292, 274), cover(152, 304), cover(248, 304)].join('') +
  served(200, 288, 72, wineJar());

/** What lies on it once the guest has come. */
export const courses = () =>
  move(
    200,
    280,
    dishes(270, 8, 'guest'),
    served(-84, 2, 66, buns()),
    served(84, 2, 60, mooncake('nuts')),
    served(0, 24, 104, feastIngredients()),
  );

const shard = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    path('M-26 0A26 12 0 0 1 14 -10L4 2L18 10A26 12 0 0 1 -26 0Z', linear(['#ffffff', indigo.light]), {
      stroke: indigo.dark,
      'stroke-width': 2,
    }),
  );

/** The same table on its side, its legs towards the hall, and the mouse on its way out. */
export const overturned = () =>
  oval(200, 364, 186, 28, '#1d0f0b', { opacity: 0.35 }) +
  path('M30 376Q70 352 130 364T240 372Q220 396 140 392T30 376Z', '#a5431f', { opacity: 0.75 }) +
  group('translate(352 322) rotate(78)', stool(0, 30, 84, 'cinnabar')) +
  group(
    'translate(196 288) rotate(-14)',
    oval(0, -8, 138, 78, linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 3 }),
    oval(0, 2, 126, 66, linear([sandal.mid, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 3 }),
    line('M-70 -24L70 28M70 -24L-70 28', sandal.deep, 12),
    ...[
      [-70, -24],
      [70, -24],
      [-70, 28],
      [70, 28],
    ].map(
      ([x, y]) => line(`M${x} ${y}l${x! * 0.42} -58`, sandal.deep, 20) + line(`M${x} ${y}l${x! * 0.42} -58`, sandal.light, 13),
    ),
  ) +
  served(34, 352, 74, wineJar(), 74) +
  shard(140, 380, -20) +
  shard(196, 388, 30) +
  shard(348, 378, 12) +
  served(276, 394, 104, mouse());
