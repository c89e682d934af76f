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
import { cloud, mist, mountains, petals, sky } from '../../kit/scene/land.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { line, linear, move, path } from '../../kit/svg.ts';

const { cinnabar, gold, sandal } = ramps;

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

const heading = (words: string): Row => [420, 92, () => plate(420, 92, 'cinnabar') + gilded(words, 210, 42, 46, { spacing: 4 })];

/** A sheet with a red head for whoever comes with a gift. As a nine-grid cut at 210 and 40. */
const prize = () =>
  sheet(400, 270, 16, false) +
  path(notched(16, 15, 368, 62, 10), linear([cinnabar.mid, cinnabar.dark]), { stroke: gold.deep, 'stroke-width': 2 }) +
  move(30, 194, rule(340, 6, gold.dark));

/** The night in which miracles happen: a moon over mountains and clouds. */
const wonderNight = () =>
  sky(1080, 1500, ['#1a2440', '#3a3f68', '#8a6a86', '#d9a58c']) +
  cloud(560, 420, 260, '#f0d3c2', 0.55) +
  cloud(120, 330, 260, '#c9b3c6', 0.35) +
  move(0, 900, mountains({ seed: 'far', width: 1080, height: 330, colour: '#6c6488', mist: '#b18a92', peaks: 8 })) +
  move(0, 1120, mountains({ seed: 'near', width: 1080, height: 420, colour: '#3c4666', mist: '#8d7486', peaks: 5 })) +
  mist(540, 1130, 1400, 260, '#c99f97', 0.55) +
  move(0, 1480, mountains({ seed: 'front', width: 1080, height: 330, colour: '#222c46', mist: '#4c4a66', peaks: 4 })) +
  mist(540, 1480, 1500, 300, '#5a5270', 0.8) +
  petals(1080, 1500, 46, 'wonder');

/** What is given to whoever keeps coming. */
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
