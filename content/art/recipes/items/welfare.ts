import { miracles } from '../../../config/miracle.ts';
import { stamped } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import * as goods from '../../kit/items/goods.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { lantern } from '../../kit/items/goodsFestive.ts';
import { jadeTablet } from '../../kit/items/goodsOrders.ts';
import { silkFan } from '../../kit/items/goodsValues.ts';
import { envelope, treasureBowl } from '../../kit/items/goodsWealth.ts';
import { gilded } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { plate, rule, slab } from '../../kit/panels.ts';
import { cloud, mist, mountains, petals, sky, tree } from '../../kit/scene/land.ts';
import { box, clip, dot, line, linear, move, radial, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, paper, sandal } = ramps;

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

/** A day of the calendar: a scroll with plum blossom over the place of its number. As a nine-grid cut at 600 and 200. */
const day = () => {
  const silk = box(14, 20, 159, 1050, 4, linear([paper.light, paper.mid, paper.light], 0));
  return (
    shadow(4, silk) +
    clip(
      silk,
      move(14, 320, mountains({ seed: 'day', width: 160, height: 130, colour: '#7f9a9c', mist: paper.light, peaks: 3 })),
      tree('plum', 70, 345, 250, 'day'),
    ) +
    line('M24 30V1060M163 30V1060', gold.mid, 2) +
    dot(93.5, 440, 62, radial([paper.light, paper.mid]), { stroke: cinnabar.mid, 'stroke-width': 4 }) +
    line('M44 560H143', gold.dark, 2, { opacity: 0.7 }) +
    [8, 1052]
      .map((y) =>
        box(2, y, 183, 24, 12, linear([sandal.light, sandal.mid, sandal.deep]), { stroke: gold.deep, 'stroke-width': 2.4 }),
      )
      .join('')
  );
};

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
    'icon_welfare_item_line.png': [1080, 6, () => rule(1080, 6)],
  },
  'zhs/assets/welfare': {
    'btn_welfare_signIn.png': tab('签到', 'cinnabar', () => lantern('签', 'cinnabar')),
    'btn_welfare_monthCard.png': tab('月卡', 'indigo', () => jadeTablet('月')),
    'btn_welfare_yearCard.png': tab('年卡', 'plum', () => jadeTablet('年')),
    'btn_welfare_firsr_recharge.png': tab('首充', 'cinnabar', () => treasureBowl(goods.ingot('gold'))),
    'btn_welfare_miracle.png': tab('神迹', 'indigo', () => goods.peach()),
    'btn_welfare_follow.png': tab('关注', 'jade', envelope),
    'btn_welfare_second_login.png': tab('次日', 'jade', goods.gift),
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
    'bg_signIn_item.png': [187, 1090, day],
    'icon_signIn_state.png': [130, 129, () => stamped('已签', 130, 129)],
  },
});
