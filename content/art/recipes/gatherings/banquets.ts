/*
 * Builds the table of pictures for the banquet screens, where a file name under a folder leads to
 * a recipe, often a row of width, height and drawing function. Small makers such as `title`,
 * `choice` and `place` return whole rows, so pictures of one kind share a size and differ by their
 * argument. The size stands both in the row and in the drawing, and the two have to change
 * together. The dance works out each frame from one shared list of steps, from which the silk
 * takes its delay as well.
 */
import { skin } from '../../kit/buttons.ts';
import { figure, type Traits } from '../../kit/figure/figure.ts';
import type { GestureName } from '../../kit/figure/gestures.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { invitation, proclamation } from '../../kit/items/goodsOrders.ts';
import { wineJar } from '../../kit/items/goodsFeasts.ts';
import { gilded } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { plate, sheet, slab } from '../../kit/panels.ts';
import { rug } from '../../kit/scene/chamber.ts';
import { bridge } from '../../kit/scene/chart.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, petals, sky, tree } from '../../kit/scene/land.ts';
import { stillLife } from '../../kit/stillLife.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, move, oval, path, radial, shadow } from '../../kit/svg.ts';
import { animation, type Recipe } from '../../kit/workshop.ts';
import { banquetHall, bay, bayHeight, hallHeight } from './banquetHall.ts';
import { houseHeight, lakeHouse } from './lakeHouse.ts';
import { foot } from './rooms.ts';
import { backdrop, company, courses, everyday, feast, guestTable, houseTable, overturned, waiter } from './tables.ts';

const { cinnabar, gold, sandal } = ramps;

/** Silk in swags along the top of the hall, with a lantern at each knot. */
const valance = () =>
  Array.from({ length: 6 }, (_, i) =>
    shadow(
      4,
      path(
        `M${i * 180} -4V62Q${i * 180 + 90} 150 ${i * 180 + 180} 62V-4Z`,
        linear([cinnabar.deep, cinnabar.dark, cinnabar.mid]),
        {
          stroke: gold.mid,
          'stroke-width': 4,
        },
      ),
      line(
        `M${i * 180} 34Q${i * 180 + 90} 112 ${i * 180 + 180} 34M${i * 180} 10Q${i * 180 + 90} 72 ${i * 180 + 180} 10`,
        cinnabar.deep,
        3,
        {
          opacity: 0.6,
        },
      ),
    ),
  ).join('') + lantern(84, 104, 84);

/**
 * The words are set at 196, half of the plate's 392; a wider plate needs a new middle too.
 */
const title = (words: string): Row => [392, 100, () => plate(392, 100, 'indigo') + gilded(words, 196, 46, 60, { spacing: 8 })];

/** A heading between two gold threads. */
const heading = (words: string): Row => [
  760,
  70,
  () =>
    gilded(words, 380, 34, 50, { spacing: 6, raised: false }) +
    [-1, 1]
      .map((way) => line(`M${380 + way * 140} 36H${380 + way * 370}`, gold.mid, 2.4) + dot(380 + way * 140, 36, 6, gilt(60)))
      .join(''),
];

/** A sedan chair and its bearers on the evening road. */
const onTheWay = () => {
  // One outline serves as shadow, clip and both gold edges, so they meet exactly. It leaves 6 free
  // at the left and right (6 + 1017 + 6 = 1029), which gives the 12 wide stroke room for its outer
  // half.
  const d = notched(6, 6, 1017, 946, 40);
  // The chair is drawn around its own ground point, with x = 0 in its middle and heights negative,
  // so one `move` and one scale set it on the road. The poles come before the body, which hides
  // their middle. At a scale of 0.92 they reach from about 236 to 844, past the bearers at 290 and
  // 790.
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
  // Inside the clip the scene is painted from far to near, and the darkening at the foot comes
  // last so that it lies over road and petals alike. The shadow and the gold edges stay outside
  // the clip, which would cut off whatever passes the outline.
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
      move(540, 770, group('scale(0.92)', chair)),
      ...[290, 790].map((x) =>
        figure(
          { role: 'scholar', seed: `bearer ${x}`, wears: 'servant', hat: 'servant', robe: 'indigo', holds: 'none' },
          x,
          800,
          0.4,
        ),
      ),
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
const choice = (tone: RampName, kind: 'home' | 'office'): Row => [
  860,
  380,
  () =>
    slab(860, 380, tone, 24) + group('translate(18 22) scale(0.88)', feast(kind)) + fade(0.6, line('M336 40V330', gold.mid, 2.4)),
];

/**
 * One round of the dance, a row for each frame: both arms, the lean in degrees and the lift off
 * the ground. The second four rows mirror the first four: row 2 is up, wide, -5, 6 and row 6 is
 * wide, up, 5, 6. Dancers half a round apart are therefore mirror images. Keep that symmetry when
 * you change a row, and change the fixed offset of 4 in `dance` if the number of rows changes.
 */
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
/**
 * The order is the order of places from left to right, and index 1 is the middle one who leads. A
 * fourth dancer would need a fourth place in `dance`, or unpacking her place would throw.
 */
const dancers: readonly Traits[] = [
  { role: 'wife', seed: 'dance a', wears: 'dancer', robe: 'jade', trim: 'rose', accent: 'rose', holds: 'none' },
  { role: 'wife', seed: 'dance b', wears: 'dancer', robe: 'cinnabar', trim: 'gold', accent: 'gold', holds: 'none' },
  { role: 'wife', seed: 'dance c', wears: 'dancer', robe: 'indigo', trim: 'plum', accent: 'plum', holds: 'none' },
];

/** Turns the silk below the dancer's belt, one step later than her body. */
const swing = (drawn: string, degrees: number) => {
  // Height of the belt in a figure drawn at full size with its feet at 610. The skew is taken
  // about this height, so nothing moves at the belt and the hem moves most: at 5.5 degrees, a
  // point 374 below it shifts by about 36.
  const belt = 236;
  // A band from -400 to 400 to clip with; whatever a figure has beyond it is lost. The lower band
  // starts at 235 and the upper one ends at 236, and this overlap of one keeps a hairline from
  // opening at the belt.
  const half = (top: number, tall: number) => box(-400, top, 800, tall, 0, '#000');
  // The upper half is painted second and covers the joint.
  return (
    group(`translate(0 ${belt}) skewX(${degrees}) translate(0 ${-belt})`, clip(half(belt - 1, 500), drawn)) +
    clip(half(-400, belt + 400), drawn)
  );
};

/** Three dancers; those at the sides follow the one in the middle by half a round. */
const dance: Recipe = {
  ...animation(288, 225, steps.length, (frame) =>
    dancers
      .map((who, i) => {
        // In frame 6 the middle dancer is at step 6 and the others at (6 + 4) % 8 = 2.
        const step = (frame + (i === 1 ? 0 : 4)) % steps.length;
        const [left, right, lean, rise] = steps[step]!;
        // The lean of the step before, which the silk still follows. Adding the length less one
        // keeps the index from going negative: step 0 looks back to step 7, so the loop closes
        // without a jump.
        const [, , before] = steps[(step + steps.length - 1) % steps.length]!;
        // The places are even about 144, the middle of the 288 wide frame. The outer two stand
        // higher and smaller, and so look further off. In here `foot` is a number and hides the
        // imported function of that name.
        const [x, foot, size] = (
          [
            [58, 196, 0.22],
            [144, 216, 0.25],
            [230, 196, 0.22],
          ] as const
        )[i]!;
        // Transforms work from right to left: the feet go from 610 to the origin, then come size
        // and lean, and last the place. She therefore leans about her feet. In frame 2 the middle
        // dancer stands at 216 - 6 = 210, leaning -5, while her silk is skewed by -3 * 1.1 = -3.3.
        return group(
          `translate(${x} ${foot - rise}) rotate(${lean}) scale(${size}) translate(0 -610)`,
          swing(figure({ ...who, arms: [left, right] }, 0, 610, 1), before * 1.1),
        );
      })
      .join(''),
  ),
  density: 1.5,
};

/** What lies behind a guest's gift, by its worth. */
const place = (tone: RampName): Row => [
  106,
  113,
  () => {
    // Both outlines are centred in the 106 by 113 picture, with margins of 3 and 11.
    const [outer, inner] = [notched(3, 3, 100, 107, 12), notched(11, 11, 84, 91, 8)];
    // The tone changes the fills alone; the gold edges and the pale heart are the same for each
    // worth.
    const { light, mid, dark } = ramps[tone];
    return (
      path(outer, linear([light, mid, dark]), { stroke: gold.deep, 'stroke-width': 3 }) +
      line(outer, gilt(80), 2) +
      path(inner, radial(['#fff3d0', light, mid], 0.5, 0.42, 0.8), { stroke: gold.deep, 'stroke-width': 2 })
    );
  },
];

/**
 * `icon` is finished SVG, not a name. It is made when the table is built, while `sideEntry` waits
 * until the row is drawn.
 */
const entry = (icon: string, name: string, tone: RampName): Row => [216, 206, () => sideEntry(216, 206, icon, name, tone)];

/** The servant who brings the host's present. */
const giftBearer = (holds: 'present' | 'openPresent'): Row => [
  320,
  620,
  () =>
    figure(
      { role: 'child', seed: 'page', robe: 'indigo', trim: 'gold', mop: 'buns', mood: 'laugh', turn: 0.6, holds },
      160,
      606,
      1.25,
    ),
];

/**
 * Pictures that are given Chinese words sit under the `zhs` folders, the rest under `def`. The
 * heights of the large backgrounds come from the modules that draw them, so table and drawing
 * cannot drift apart. The company and everyday icons are numbered by their place in the imported
 * lists, from 0: putting a new drawing anywhere but at the end renames those after it. Scenes that
 * fill their whole rectangle can be JPEG, which has no transparency; shapes with cut corners need
 * PNG.
 */
export const banquets = folders({
  'def/assets/world/restaurant': {
    'bg_restaurant.jpg': [1080, houseHeight, lakeHouse],
    'bg_restaurant_detail.jpg': [1080, hallHeight, banquetHall],
    'bg_restaurant_bay.jpg': [1080, bayHeight, bay],
    'bg_restaurant_valance.png': [1080, 270, valance],
    'bg_restaurant_bar.png': foot('cinnabar'),
    'bg_restaurant_gift.png': [800, 220, () => slab(800, 220, 'sandal', 18)],
    'bg_restaurant_msg.png': [880, 240, () => slab(880, 240, 'sandal', 18)],
    'bg_restaurant_no_msg.png': stillLife(() => group('translate(88 70) scale(3)', invitation())),
    'bg_restaurant_guest_name.png': [64, 160, () => slab(64, 160, 'sandal', 10)],
    'icon_restaurant_rug.png': [418, 200, () => rug(209, 100, 400, ramps.jade)],
    'bg_restaurant_cross.png': [1029, 959, onTheWay],
    'bg_restaurant_hold_1.png': choice('sandal', 'home'),
    'bg_restaurant_hold_2.png': choice('cinnabar', 'office'),
    'bg_restaurant_detail_avatar_1.png': place('gold'),
    'bg_restaurant_detail_avatar_2.png': place('indigo'),
    'bg_restaurant_detail_avatar_3.png': place('ink'),
    'bg_restaurant_info.png': [800, 184, () => slab(800, 184, 'sandal', 18)],
    'bg_restaurant_name.png': [320, 72, () => plate(320, 72, 'sandal')],
    'icon_restaurant_home.png': [360, 360, () => backdrop('home')],
    'icon_restaurant_home_table.png': [360, 360, () => houseTable('home')],
    'icon_restaurant_office.png': [360, 360, () => backdrop('office')],
    'icon_restaurant_office_table.png': [360, 360, () => houseTable('office')],
    'icon_restaurant_waiter.png': [180, 290, () => figure(waiter, 90, 280, 0.34)],
    ...Object.fromEntries(company.map((draw, i): [string, Row] => [`icon_restaurant_company_${i}.png`, [360, 360, draw]])),
    ...Object.fromEntries(everyday.map((draw, i): [string, Row] => [`icon_restaurant_everyday_${i}.png`, [360, 360, draw]])),
    'icon_restaurant_table_left.png': [400, 400, guestTable],
    'icon_restaurant_table_right.png': [400, 400, guestTable],
    'icon_restaurant_table_food.png': [400, 400, courses],
    'icon_restaurant_table_fail.png': [400, 400, overturned],
    'icon_restaurant_join_box_start.png': giftBearer('present'),
    'icon_restaurant_join_box_end.png': giftBearer('openPresent'),
    'dance.png': dance,
  },
  'zhs/assets/basic': { 'btn_restaurant_rank.png': entry(proclamation('榜'), '排行榜', 'plum') },
  'zhs/assets/world/restaurant': {
    'btn_restaurant_exchange.png': entry(wineJar(), '兑换', 'jade'),
    'btn_restaurant_msg.png': entry(invitation(), '消息', 'indigo'),
    'text_restaurant_detail_title_1.png': title('家宴'),
    'text_restaurant_detail_title_2.png': title('官宴'),
    'text_restaurant_number.png': heading('玩家编号'),
    'text_restaurant_found.png': heading('查询结果'),
    'text_restaurant_reward.png': heading('宴会奖励'),
    'text_restaurant_record.png': heading('赴宴记录'),
    'text_restaurant_hold_result.png': [620, 170, () => gilded('宾主尽欢', 310, 82, 136, { spacing: 8 })],
    'text_restaurant_hold_success.png': [620, 170, () => gilded('大宴宾客', 310, 82, 136, { spacing: 8 })],
  },
  'def/assets/basic': {
    'bg_steward_note.png': [1000, 480, () => sheet(1000, 480, 28)],
    'btn_restaurant_hold.png': [640, 130, () => skin(640, 130, 'cinnabar')],
  },
});
