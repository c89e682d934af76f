/*
 * Draws the pictures of the welfare page as table rows of width, height and a function returning
 * SVG markup, and hands the table to `folders`. Pictures with lettering stand under `zhs`,
 * wordless ones under `def`. Two groups of rows are computed: one tab per entry of `vipChests`,
 * whose place gives its number, and one title plate per entry of `miracles`, whose key ends the
 * file name. A new miracle in the config therefore gains its title here without further work.
 */
import { miracles } from '../../../config/miracle.ts';
import { folders, type Row } from '../../kit/folder.ts';
import * as goods from '../../kit/items/goods.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { lantern } from '../../kit/items/goodsFestive.ts';
import { jadeTablet } from '../../kit/items/goodsOrders.ts';
import { silkFan } from '../../kit/items/goodsValues.ts';
import { envelope } from '../../kit/items/goodsWealth.ts';
import { gilded } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { plate, rule, sheet, slab } from '../../kit/panels.ts';
import { mountains, stars } from '../../kit/scene/land.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, dot, line, linear, move, path, radial } from '../../kit/svg.ts';

/**
 * Kit functions want either a ramp's name or the ramp itself: `slab` and `plate` get names,
 * `chest` gets whole ramps. These four are picked out for the second use and for single shades
 * such as `gold.deep`.
 */
const { cinnabar, gold, rose, sandal } = ramps;

/**
 * The size stands twice, for the row and for `sideEntry`, and both must agree. `icon` is called
 * only when the row is drawn. For the chests the index sets label, file and last argument: index 0
 * gives V2, 二 and 1, index 3 gives V5, 五 and 1 + ceil(2.1) = 4, index 7 gives V9, 九 and 6. A
 * longer `vipChests` needs more numerals in that string, or the label reads undefined.
 */
const tab = (name: string, tone: RampName, icon: () => string): Row => [204, 220, () => sideEntry(204, 220, icon(), name, tone)];

/** The gifts of VIP 2 to 9 come in ever finer chests: ground, wood and bands. */
const vipChests: readonly (readonly [RampName, RampName, RampName])[] = [
  ['jade', 'sandal', 'silver'],
  ['indigo', 'silver', 'indigo'],
  ['plum', 'moss', 'gold'],
  ['cinnabar', 'indigo', 'gold'],
  ['indigo', 'jade', 'gold'],
  ['plum', 'gold', 'cinnabar'],
  ['cinnabar', 'plum', 'gold'],
  ['gold', 'cinnabar', 'gold'],
];

/**
 * The words are placed at 210, half the plate's width, and at 42, slightly above its middle of 46.
 * Nothing here fits the size to the length, so a long miracle name needs a look at the result.
 */
const heading = (words: string): Row => [420, 92, () => plate(420, 92, 'cinnabar') + gilded(words, 210, 42, 46, { spacing: 4 })];

/** A sheet with a red head for whoever comes with a gift. As a nine-grid cut at 210 and 40. */
const prize = () =>
  sheet(400, 270, 16, false) +
  path(notched(16, 15, 368, 62, 10), linear([cinnabar.mid, cinnabar.dark]), { stroke: gold.deep, 'stroke-width': 2 }) +
  move(30, 194, rule(340, 6, gold.dark));

/**
 * The night in which miracles happen. The page's rows leave narrow gaps, so nothing but light and stars lies behind them; the
 * mountains rise only where the rows end.
 */
const wonderNight = () =>
  box(0, 0, 1080, 1500, 0, linear(['#5b4a7c', '#3d3c6c', '#2a3158', '#3a3d6a', '#7a6490', '#c08f94'])) +
  dot(
    540,
    -60,
    900,
    radial([
      [0, rose.light, 0.6],
      [0.5, rose.light, 0.16],
      [1, rose.light, 0],
    ]),
  ) +
  stars(1080, 1380, 260, 'wonder') +
  move(0, 1500, mountains({ seed: 'wonder far', width: 1080, height: 120, colour: '#5d5480', mist: '#8d7196', peaks: 9 })) +
  move(0, 1520, mountains({ seed: 'wonder near', width: 1080, height: 90, colour: '#2f3157', mist: '#4c4a72', peaks: 6 }));

/** The pictures of the welfare page. */
export const welfare = folders({
  'def/assets/welfare': {
    'bg_welfare_miracle.jpg': [1080, 1500, wonderNight],
    'bg_welfare_miracle_item.png': [1067, 217, () => slab(1067, 217, 'plum', 20)],
    'bg_welfare_tab_open.png': [
      204,
      220,
      () =>
        path(notched(6, 4, 192, 210, 18), linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), {
          stroke: gold.deep,
          'stroke-width': 7,
        }) + line(notched(6, 4, 192, 210, 18), gilt(80), 4),
    ],
    'bg_welfare_prize.png': [400, 270, prize],
    'icon_welfare_item_line.png': [1080, 6, () => rule(1080, 6)],
  },
  'zhs/assets/welfare': {
    'btn_welfare_signIn.png': tab('签到', 'cinnabar', () => lantern('签', 'cinnabar')),
    'btn_welfare_monthCard.png': tab('月卡', 'indigo', () => jadeTablet('月')),
    'btn_welfare_yearCard.png': tab('年卡', 'plum', () => jadeTablet('年')),
    'btn_welfare_firsr_recharge.png': tab('首充', 'cinnabar', () => chest(sandal, gold, 4)),
    'btn_welfare_miracle.png': tab('神迹', 'indigo', () => goods.peach()),
    'btn_welfare_follow.png': tab('关注', 'jade', goods.gift),
    'btn_welfare_second_login.png': tab('次日', 'jade', envelope),
    'btn_welfare_seven_login.png': tab('七日', 'rose', silkFan),
    ...Object.fromEntries(
      vipChests.map(([tone, body, bands], i) => [
        `btn_welfare_V${i + 2}.png`,
        tab(`贵宾${'二三四五六七八九'[i]}`, tone, () => chest(ramps[body], ramps[bands], Math.min(6, 1 + Math.ceil(i * 0.7)))),
      ]),
    ),
    ...Object.fromEntries(
      Object.entries(miracles).map(([id, { name }]) => [`bg_welfare_miracle_item_title${id}.png`, heading(name)]),
    ),
  },
});
