import { stacked } from '../../kit/buttons.ts';
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { mandarinDucks, redThread } from '../../kit/items/goodsGifts.ts';
import { invitation } from '../../kit/items/goodsOrders.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { slab, titledSlab } from '../../kit/panels.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { petals } from '../../kit/scene/land.ts';
import { column, curtain, dais, panelling, planks } from '../../kit/scene/room.ts';
import { potted, table } from '../../kit/scene/furniture.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, move, path, radial, shadow } from '../../kit/svg.ts';

const { cinnabar, gold } = ramps;

/** Two joys in one sign, on a round of red silk. */
const doubleJoy = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    shadow(6, dot(0, 0, size, linear([cinnabar.mid, cinnabar.dark], 60), { stroke: gold.deep, 'stroke-width': size * 0.09 })),
    dot(0, 0, size, 'none', { stroke: gilt(60), 'stroke-width': size * 0.055 }),
    dot(0, 0, size * 0.86, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }),
    letters('囍', 0, 0, size * 1.18, {
      face: 'heavy',
      fill: linear([gold.light, gold.mid]),
      edge: cinnabar.deep,
      edgeWidth: size * 0.03,
    }),
  );

const candle = (x: number, y: number, tall: number) =>
  move(
    x,
    y,
    dot(
      0,
      -tall,
      tall * 0.5,
      radial([
        [0, '#ffe9a8', 0.8],
        [1, '#ffc861', 0],
      ]),
    ),
    box(-tall * 0.08, -tall * 0.86, tall * 0.16, tall * 0.8, 4, linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 0), {
      stroke: cinnabar.deep,
      'stroke-width': 2,
    }),
    path(
      `M0 ${-tall * 1.08}Q${tall * 0.07} ${-tall * 0.94} 0 ${-tall * 0.87}Q${-tall * 0.07} ${-tall * 0.94} 0 ${-tall * 1.08}Z`,
      '#fff3c4',
      {
        stroke: gold.mid,
        'stroke-width': 2,
      },
    ),
    path(`M${-tall * 0.17} ${-tall * 0.08}H${tall * 0.17}L${tall * 0.1} 0H${-tall * 0.1}Z`, linear([gold.light, gold.dark]), {
      stroke: gold.deep,
      'stroke-width': 2,
    }),
  );

/** The shrine of the matchmaker: whoever is of age stands before the altar. */
const shrine = (width: number, height: number, floor: number) =>
  panelling(width, floor) +
  box(width * 0.3, 84, width * 0.4, floor - 84, 0, linear([cinnabar.mid, cinnabar.dark])) +
  line(`M${width * 0.3} 84V${floor}M${width * 0.7} 84V${floor}`, gold.mid, 6) +
  doubleJoy(width / 2, 84 + (floor - 84) * 0.42, floor * 0.19) +
  dais(width / 2, floor + 6, width * 0.72) +
  table(width / 2, floor - 110, width * 0.3, 60, candle(-96, 4, 110), candle(96, 4, 110)) +
  planks(floor, width, height - floor) +
  potted(width * 0.1, floor + 30, floor * 0.34, 'orchid') +
  potted(width * 0.9, floor + 30, floor * 0.34, 'orchid') +
  [0, width].map((x) => column(x, 84, floor + 24, width * 0.06)).join('') +
  curtain(-10, 84, width * 0.24, floor * 0.9, cinnabar) +
  curtain(width + 10, 84, width * 0.24, floor * 0.9, cinnabar, true) +
  [0.27, 0.73].map((k) => lantern(width * k, 96, 74)).join('') +
  petals(width, height, 20, 'shrine');

const row = (tone: RampName): Row => [
  1004,
  210,
  () => {
    const lit = (on: boolean) =>
      slab(1004, 105, tone, 12) +
      (on
        ? box(10, 8, 984, 84, 8, ramps[tone].deep, { opacity: 0.7 }) +
          box(7, 5, 990, 90, 10, 'none', { stroke: gold.light, 'stroke-width': 5 })
        : '');
    return stacked(105, lit(false), lit(true));
  },
];

const tag = (words: string, tone: RampName): Row => [
  130,
  44,
  () => {
    const { mid, dark, deep } = ramps[tone];
    const d = 'M12 3H127V41H12L3 22Z';
    return (
      path(d, linear([mid, dark]), { stroke: deep, 'stroke-width': 3 }) +
      line(d, gold.mid, 1.6) +
      letters(words, 69, 21, 26, { face: 'heavy', fill: '#fff3cf' })
    );
  },
];

/** A way to find a match, as a wide picture that is itself the button. */
const way = (words: string, line2: string, tone: RampName, icon: string): Row => [
  760,
  230,
  () => {
    const { mid, dark, deep, light } = ramps[tone];
    const d = notched(5, 4, 750, 214, 26);
    return (
      shadow(4, path(d, linear([mid, dark, deep], 20))) +
      clip(path(d, '#000'), fade(0.35, move(-40, -130, rays(480, 18))), petals(760, 220, 14, words)) +
      line(d, gold.deep, 9) +
      line(d, gilt(80), 5.4) +
      line(notched(18, 17, 724, 188, 20), mix(light, gold.mid, 0.5), 1.8) +
      group('translate(64 32) scale(1.24)', icon) +
      gilded(words, 470, 88, 104, { spacing: 24 }) +
      letters(line2, 470, 172, 32, { face: 'book', fill: '#fff3cf' })
    );
  },
];

export const marriage = folders({
  'def/assets/marriage': {
    'bg_marriage.jpg': [1080, 900, () => shrine(1080, 900, 690)],
    'btn_marriage_blue.png': row('indigo'),
    'btn_marriage_red.png': row('rose'),
    'bg_marriage_item.png': [1004, 300, () => titledSlab(1004, 300, 'cinnabar', 60, 18)],
    'icon_marriage_line.png': [
      8,
      300,
      () =>
        box(
          2,
          0,
          4,
          300,
          2,
          linear([
            [0, gold.mid, 0],
            [0.5, gold.light, 1],
            [1, gold.mid, 0],
          ]),
        ) + dot(4, 150, 4, gold.light),
    ],
  },
  'zhs/assets/marriage': {
    'bg_marriage_success.png': [
      820,
      300,
      () => fade(0.8, move(260, 0, rays(300, 18))) + doubleJoy(410, 92, 74) + gilded('喜结连理', 410, 210, 150, { spacing: 10 }),
    ],
    'btn_propose_order.png': [190, 200, () => sideEntry(190, 200, invitation(), '求亲帖', 'rose')],
    'btn_propose_recode.png': [190, 200, () => sideEntry(190, 200, redThread(), '联姻录', 'cinnabar')],
    'btn_propose_marriage_rec.png': way('招亲', '看看全服有哪些好人家', 'rose', mandarinDucks()),
    'btn_propose_marriage_req.png': way('提亲', '备上厚礼，登门求娶', 'cinnabar', invitation()),
    'ic_tag_proposing_1.png': tag('提亲中', 'jade'),
    'ic_tag_proposing_2.png': tag('被回绝', 'ink'),
    'ic_tag_proposing_3.png': tag('已超时', 'cinnabar'),
  },
});
