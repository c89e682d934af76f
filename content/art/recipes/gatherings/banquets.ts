import { skin } from '../../kit/buttons.ts';
import { figure, type Traits } from '../../kit/figure/figure.ts';
import type { GestureName } from '../../kit/figure/gestures.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gift } from '../../kit/items/goods.ts';
import { casket } from '../../kit/items/goodsBoxes.ts';
import { invitation, proclamation } from '../../kit/items/goodsOrders.ts';
import { wineJar } from '../../kit/items/goodsFeasts.ts';
import { oneIngot } from '../../kit/items/goods.ts';
import { gilded } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { plate, slab } from '../../kit/panels.ts';
import { rug } from '../../kit/scene/chamber.ts';
import { dishes, roundTable, stool } from '../../kit/scene/furniture.ts';
import { bridge } from '../../kit/scene/chart.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, petals, sky, tree } from '../../kit/scene/land.ts';
import { board, carpet, column, curtain, panelling, planks, screen } from '../../kit/scene/room.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { blur, box, clip, dot, fade, group, line, linear, move, oval, path, radial, shadow } from '../../kit/svg.ts';
import { animation, type Recipe } from '../../kit/workshop.ts';

const { cinnabar, gold, indigo, sandal } = ramps;

const glow = (width: number, height: number) =>
  box(
    0,
    0,
    width,
    height,
    0,
    radial(
      [
        [0, '#ffd98a', 0.16],
        [0.5, '#1d0f0b', 0],
        [1, '#1d0f0b', 0.5],
      ],
      0.5,
      0.44,
      0.78,
    ),
  );

/** The feast hall from its door: a stage at the back, a carpet for whoever arrives, and room for tables on both sides. */
const feastHall = (width: number, height: number, wall: number, name: string) =>
  panelling(width, wall) +
  screen(width / 2, 130, width * 0.44, wall - 210, name) +
  board(name, width / 2, 132, 56) +
  planks(wall, width, height - wall) +
  carpet(width / 2, wall, 250, height - wall) +
  curtain(-10, 84, width * 0.3, wall * 0.96, cinnabar) +
  curtain(width + 10, 84, width * 0.3, wall * 0.96, cinnabar, true) +
  [0, width].map((x) => column(x, 84, wall + 40, 76)).join('') +
  [0.34, 0.66].map((k) => lantern(width * k, 92, 92)).join('');

/** A table of the house: a plain one for friends, a lacquered one under a canopy for officials. */
const houseTable = (office: boolean): Row => [
  360,
  360,
  () => {
    const tone = office ? 'cinnabar' : 'jade';
    return (
      (office
        ? line('M60 300V70M300 300V70', sandal.deep, 13) +
          line('M60 300V70M300 300V70', gold.mid, 6) +
          path('M34 92L70 40H290L326 92Q180 62 34 92Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), {
            stroke: gold.deep,
            'stroke-width': 4,
          }) +
          Array.from({ length: 9 }, (_, i) =>
            path(`M${40 + i * 31} 88h31l-15.5 22Z`, gold.mid, { stroke: gold.deep, 'stroke-width': 1.6 }),
          ).join('') +
          lantern(90, 100, 34) +
          lantern(270, 100, 34)
        : '') +
      stool(88, 250, 84, tone) +
      stool(272, 250, 84, tone) +
      roundTable(180, 318, 240, tone, dishes(200, office ? 8 : 6, office ? 'office' : 'home'))
    );
  },
];

/** A guest's table in the hall; the guest's place is at its far side. */
const guestTable = () =>
  oval(200, 330, 168, 30, '#1d0f0b', { opacity: 0.35 }) +
  stool(70, 330, 92, 'cinnabar') +
  stool(330, 330, 92, 'cinnabar') +
  roundTable(200, 360, 270, 'cinnabar');

const overturned = () =>
  oval(200, 350, 180, 30, '#1d0f0b', { opacity: 0.35 }) +
  group(
    'translate(200 250) rotate(-62)',
    oval(0, 0, 130, 44, linear([cinnabar.light, cinnabar.mid]), { stroke: cinnabar.deep, 'stroke-width': 3 }),
    path('M-14 10L-10 110H10L14 10Z', linear([sandal.light, sandal.dark], 0), { stroke: sandal.deep, 'stroke-width': 3 }),
    path('M-50 104H50L40 122H-40Z', sandal.mid, { stroke: sandal.deep, 'stroke-width': 3 }),
  ) +
  [
    [70, 350, 20],
    [300, 330, -14],
    [330, 366, 40],
    [140, 372, -30],
  ]
    .map(([x, y, turn]) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        path('M-26 0A26 12 0 0 1 14 -10L4 2L18 10A26 12 0 0 1 -26 0Z', linear(['#ffffff', indigo.light]), {
          stroke: indigo.dark,
          'stroke-width': 2,
        }),
      ),
    )
    .join('') +
  path('M96 366Q120 352 150 362T214 360Q200 378 160 376T96 366Z', '#a5431f', { opacity: 0.7 });

/** A sedan chair between two lanterns on the evening road. */
const onTheWay = () => {
  const d = notched(6, 6, 1017, 946, 40);
  const chair =
    oval(0, 8, 250, 22, '#1d0f0b', { opacity: 0.4 }) +
    line('M-330 -96H330', sandal.deep, 22) +
    line('M-330 -99H330', sandal.light, 9) +
    path('M-120 -20V-290H120V-20Z', linear([cinnabar.mid, cinnabar.dark, cinnabar.deep], 0), {
      stroke: cinnabar.deep,
      'stroke-width': 5,
    }) +
    path('M-74 -40V-250H74V-40Z', linear([gold.mid, gold.dark]), { stroke: gold.deep, 'stroke-width': 4 }) +
    path('M-62 -40V-238H62V-40Z', linear(['#5b2118', '#2c1710']), { stroke: gold.deep, 'stroke-width': 3 }) +
    path('M-62 -238H62V-40Q30 -70 20 -150Q0 -70 -62 -40Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 20), {
      stroke: cinnabar.deep,
      'stroke-width': 3,
    }) +
    path(
      'M-170 -282Q-90 -300 -60 -350Q0 -376 60 -350Q90 -300 170 -282L150 -262H-150Z',
      linear([gold.light, gold.mid, gold.dark]),
      { stroke: gold.deep, 'stroke-width': 5 },
    ) +
    dot(0, -372, 17, gilt(60), { stroke: gold.deep, 'stroke-width': 4 }) +
    [-142, 142].map((x) => lantern(x, -262, 54)).join('') +
    path('M-134 -20H134V4H-134Z', linear([sandal.light, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 4 });
  return (
    shadow(8, path(d, cinnabar.deep)) +
    clip(
      path(d, '#000'),
      sky(1029, 560, ['#3d4a6d', '#a8768a', '#f0b58a', '#f7d9a8']),
      move(
        -20,
        500,
        mountains({ seed: 'way far', width: 1070, height: 230, colour: '#8f7286', mist: '#eec29a', peaks: 6, texture: 0.2 }),
      ),
      cloud(90, 200, 260, '#ffe4c8', 0.6),
      hall(800, 560, 0.9, { width: 150, depth: 112, storeys: 3, bays: 3, yaw: -22, tiles: 'ink', roofRise: 54 }),
      box(0, 540, 1029, 420, 0, linear(['#b59a6c', '#8a7049', '#57432c'])),
      path('M-10 700Q300 640 520 700T1040 660V830Q700 860 500 830T-10 870Z', linear(['#ead2a0', '#c6a670'])),
      mist(520, 560, 1400, 110, '#f7d9a8', 0.7),
      tree('willow', 110, 700, 380, 'way'),
      bridge(210, 640, 260),
      move(560, 770, group('scale(0.92)', chair)),
      petals(1029, 800, 26, 'way'),
      box(
        0,
        820,
        1029,
        140,
        0,
        linear([
          [0, '#1d0f0b', 0],
          [0.5, '#1d0f0b', 0.75],
          [1, '#1d0f0b', 0.9],
        ]),
      ),
    ) +
    line(d, gold.deep, 12) +
    line(d, gilt(80), 7) +
    line(notched(22, 22, 985, 914, 32), gold.mid, 2, { opacity: 0.7 })
  );
};

/** A kind of banquet to choose: its table on the left, room for what it costs on the right. */
const choice = (tone: RampName, office: boolean): Row => [
  860,
  380,
  () =>
    slab(860, 380, tone, 24) +
    group('translate(18 22) scale(0.88)', houseTable(office)[2]()) +
    fade(0.6, line('M336 40V330', gold.mid, 2.4)),
];

const steps: readonly (readonly [left: GestureName, right: GestureName, lean: number, rise: number])[] = [
  ['wide', 'wide', 0, 0],
  ['raise', 'wide', -3, 3],
  ['up', 'wide', -5, 6],
  ['up', 'raise', -3, 3],
  ['wide', 'wide', 0, 0],
  ['wide', 'raise', 3, 3],
  ['wide', 'up', 5, 6],
  ['raise', 'up', 3, 3],
];
const dancers: readonly Traits[] = [
  { role: 'wife', seed: 'dance a', wears: 'dancer', robe: 'jade', trim: 'rose', accent: 'rose', holds: 'none' },
  { role: 'wife', seed: 'dance b', wears: 'dancer', robe: 'cinnabar', trim: 'gold', accent: 'gold', holds: 'none' },
  { role: 'wife', seed: 'dance c', wears: 'dancer', robe: 'indigo', trim: 'plum', accent: 'plum', holds: 'none' },
];

/** Three dancers; those at the sides follow the one in the middle by half a round. */
const dance: Recipe = {
  ...animation(288, 225, steps.length, (frame) =>
    dancers
      .map((who, i) => {
        const [left, right, lean, rise] = steps[(frame + (i === 1 ? 0 : 4)) % steps.length]!;
        const x = [58, 144, 230][i]!;
        return group(
          `translate(${x} ${(i === 1 ? 216 : 196) - rise}) rotate(${lean})`,
          figure({ ...who, arms: [left, right] }, 0, 0, i === 1 ? 0.25 : 0.22),
        );
      })
      .join(''),
  ),
  density: 1.5,
};

/** What lies behind a guest's face, by the worth of the gift. */
const place = (tone: RampName): Row => [
  106,
  113,
  () => {
    const [outer, inner] = [notched(3, 3, 100, 107, 12), notched(11, 11, 84, 91, 8)];
    const { light, mid, dark } = ramps[tone];
    return (
      path(outer, linear([light, mid, dark]), { stroke: gold.deep, 'stroke-width': 3 }) +
      line(outer, gilt(80), 2) +
      path(inner, radial(['#fff3d0', light, mid], 0.5, 0.42, 0.8), { stroke: gold.deep, 'stroke-width': 2 })
    );
  },
];

const entry = (icon: string, name: string, tone: RampName): Row => [216, 206, () => sideEntry(216, 206, icon, name, tone)];

export const banquets = folders({
  'def/assets/world/restaurant': {
    'bg_restaurant.jpg': [1080, 1920, () => feastHall(1080, 1920, 520, '醉仙楼') + glow(1080, 1920)],
    // Its floor looks the same at every height: the page lengthens it below 700 for more tables.
    'bg_restaurant_detail.jpg': [1080, 1100, () => feastHall(1080, 1100, 560, '高朋满座') + rug(540, 860, 460, cinnabar)],
    'bg_restaurant_cross.png': [1029, 959, onTheWay],
    'bg_restaurant_hold_1.png': choice('jade', false),
    'bg_restaurant_hold_2.png': choice('cinnabar', true),
    'bg_restaurant_detail_avatar_1.png': place('gold'),
    'bg_restaurant_detail_avatar_2.png': place('indigo'),
    'bg_restaurant_detail_avatar_3.png': place('ink'),
    'bg_restaurant_info.png': [696, 154, () => slab(696, 154, 'cinnabar', 18)],
    'bg_restaurant_name.png': [240, 56, () => plate(240, 56, 'cinnabar')],
    'icon_restaurant_home.png': houseTable(false),
    'icon_restaurant_office.png': houseTable(true),
    'icon_restaurant_table_left.png': [400, 400, guestTable],
    'icon_restaurant_table_right.png': [400, 400, guestTable],
    'icon_restaurant_table_food.png': [400, 400, () => move(200, 276, dishes(236, 7, 'guest'))],
    'icon_restaurant_table_fail.png': [400, 400, overturned],
    'icon_restaurant_join_box_start.png': [300, 300, () => group('translate(6 2) scale(2.25)', gift())],
    'icon_restaurant_join_box_end.png': [
      300,
      300,
      () =>
        blur(
          10,
          dot(
            150,
            110,
            120,
            radial([
              [0, '#fff3c4', 0.9],
              [1, '#ffc861', 0],
            ]),
          ),
        ) + group('translate(6 8) scale(2.25)', casket('cinnabar', oneIngot('gold'))),
    ],
    'dance.png': dance,
  },
  'zhs/assets/basic': { 'btn_restaurant_rank.png': entry(proclamation('榜'), '排行榜', 'plum') },
  'zhs/assets/world/restaurant': {
    'btn_restaurant_exchange.png': entry(wineJar(), '兑换', 'jade'),
    'btn_restaurant_msg.png': entry(invitation(), '消息', 'indigo'),
    'text_restaurant_detail_title_1.png': [392, 83, () => gilded('家宴', 196, 40, 66, { spacing: 8 })],
    'text_restaurant_detail_title_2.png': [392, 83, () => gilded('官宴', 196, 40, 66, { spacing: 8 })],
    'text_restaurant_hold_success.png': [620, 170, () => gilded('大宴宾客', 310, 82, 136, { spacing: 8 })],
  },
  'def/assets/basic': { 'btn_restaurant_hold.png': [640, 130, () => skin(640, 130, 'cinnabar')] },
});
