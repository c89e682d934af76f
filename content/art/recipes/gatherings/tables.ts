import { mouse } from '../../kit/items/goodsBeasts.ts';
import { buns, dumplings, mooncake, riceBalls, wineJar } from '../../kit/items/goodsFeasts.ts';
import { feastIngredients } from '../../kit/items/goodsKitchen.ts';
import { ramps } from '../../kit/palette.ts';
import { dishes, potted, roundTable, stool } from '../../kit/scene/furniture.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { screen } from '../../kit/scene/room.ts';
import { group, line, linear, move, oval, path } from '../../kit/svg.ts';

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

/** A table of the house, 360 x 360: before a screen for friends, under a canopy for officials. */
export function houseTable(office: boolean): string {
  const tone = office ? 'cinnabar' : 'jade';
  const courses = office
    ? served(-62, -2, 76, wineJar()) + served(58, 0, 74, buns()) + served(0, 22, 104, feastIngredients())
    : served(-54, 0, 70, riceBalls()) + served(56, -2, 66, wineJar()) + served(2, 22, 88, dumplings());
  return (
    (office
      ? canopy()
      : group('translate(180 84) scale(0.5)', screen(0, 0, 520, 320, 'home')) + potted(322, 262, 130, 'orchid')) +
    stool(48, 306, 84, tone) +
    stool(312, 306, 84, tone) +
    roundTable(180, 322, 260, tone, dishes(250, 8, tone), courses)
  );
}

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
