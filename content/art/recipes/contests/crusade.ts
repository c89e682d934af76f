import { folders } from '../../kit/folder.ts';
import { broadsword } from '../../kit/items/goodsArms.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { ramps } from '../../kit/palette.ts';
import { bubble, rule, slab, titleRibbon } from '../../kit/panels.ts';
import { banner, palisade, tent } from '../../kit/scene/camp.ts';
import { mountains } from '../../kit/scene/land.ts';
import { smoke, warfield, type Warfield } from '../../kit/scene/war.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { clip, dot, group, line, linear, move, path } from '../../kit/svg.ts';
import { foot } from '../gatherings/rooms.ts';

const dusk = ['#2c1723', '#7a2f2c', '#d8743f', '#f3c27a'];

/** The outlaws' stockade in the evening. The ground before it is bare: nothing looks out between the enemies' rows. */
const stronghold: Warfield = {
  seed: 'crusade',
  sky: dusk,
  ranges: ['#8f4a44', '#5b2f34'],
  haze: '#e0925a',
  ground: ['#a8703f', '#7d4e2c', '#4f2d1b'],
  horizon: 0.26,
  armies: () => '',
  enemy: () =>
    smoke(-346, 0, 400) +
    smoke(367, 0, 350) +
    [-440, -320, 320, 440].map((x) => tent(x, 0, 110)).join('') +
    palisade(-540, 16, 1080, 44) +
    [-1, 1].map((side) => move(side * 441, 142, group(`scale(${-side} 1)`, banner(0, 0, 205, 'ink', 0.4)))).join(''),
};

/** An enemy's row: he stands in a window on the hills, at its left. */
function wanted(): string {
  const window = notched(18, 18, 300, 365, 16);
  return (
    slab(1010, 401, 'sandal', 20) +
    path(window, linear(dusk)) +
    clip(
      path(window, '#000'),
      dot(168, 150, 110, '#ffd79a', { opacity: 0.55 }),
      move(0, 390, mountains({ seed: 'wanted', width: 340, height: 170, colour: '#5b2f34', mist: '#8a5537', peaks: 3 })),
    ) +
    line(window, ramps.gold.deep, 6) +
    line(window, gilt(60), 3) +
    move(335, 100, rule(470, 4))
  );
}

export const crusade = folders({
  'def/assets/world/aggress': {
    'bg_aggress.jpg': [1080, 1920, () => warfield(1080, 1920, stronghold)],
    'bg_aggress_item.png': [1010, 401, wanted],
    'bg_aggress_wave.png': [520, 104, () => titleRibbon(520, 104, 'cinnabar')],
    'bg_aggress_bar.png': foot('sandal'),
    'icon_aggress_tip.png': [170, 100, () => bubble(170, 100, 0.5, 'cinnabar')],
  },
  'zhs/assets/world/aggress': {
    'btn_aggress_fight.png': [156, 164, () => sideEntry(156, 164, broadsword(), '讨伐', 'cinnabar')],
    'bg_aggress_fight_success.png': [620, 250, () => outcome('大捷', true)],
  },
});
