/*
 * Draws the crusade's battlefield, the rows and labels of its list, and its entry and victory
 * pictures. The battlefield is described as data in `stronghold` and painted by `warfield`, while
 * the enemy's row is composed here by hand. Both take their sky from the same evening colours,
 * which ties the list to the scene behind it.
 */
import { folders } from '../../kit/folder.ts';
import { broadsword } from '../../kit/items/goodsArms.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { ramps } from '../../kit/palette.ts';
import { bubble, rule, slab, titleRibbon } from '../../kit/panels.ts';
import { banner, palisade, tent } from '../../kit/scene/camp.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mountains } from '../../kit/scene/land.ts';
import { masonry } from '../../kit/scene/masonry.ts';
import { flame, smoke, warfield, type Warfield } from '../../kit/scene/war.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { clip, dot, line, linear, move, path } from '../../kit/svg.ts';
import { foot } from '../gatherings/rooms.ts';

/**
 * Serves the battlefield's sky and the window in `wanted`, so a change here recolours both.
 */
const dusk = ['#2c1723', '#7a2f2c', '#d8743f', '#f3c27a'];

/** The outlaws' stronghold in the evening, as low as the rows of its men leave it to be seen. */
const stronghold: Warfield = {
  seed: 'crusade',
  sky: dusk,
  ranges: ['#8f4a44', '#5b2f34'],
  haze: '#e0925a',
  ground: ['#a8703f', '#7d4e2c', '#4f2d1b'],
  horizon: 440,
  // Placed around an origin of its own, with x = 0 in the middle of the camp. The `side` of -1 or
  // 1 mirrors tents, towers, flames and banners, so the towers stand at -205 and 205. The two
  // palisades run from -560 to -80 and from 80 to 560, leaving a gap of 160 before the hall.
  enemy: () =>
    smoke(-230, -60, 260) +
    smoke(330, -60, 230) +
    [-1, 1]
      .map(
        (side) =>
          tent(side * 300, -6, 120) +
          tent(side * 470, -4, 130, 'sandal') +
          masonry(side * 205, 10, { width: 56, height: 150, batter: 7, colour: ramps.sandal.mid }) +
          flame(side * 205, -150, 34) +
          banner(side * 390, 8, 190, 'cinnabar', 0.5 + side * 0.2),
      )
      .join('') +
    hall(0, -6, 0.86, { width: 170, depth: 80, bays: 3, storeys: 2, tiles: 'sandal', paint: 'cinnabar', base: 8, steps: false }) +
    palisade(-560, 14, 480, 62) +
    palisade(80, 14, 480, 62),
};

/** An enemy's row: he stands in a window on the hills, at its left. */
function wanted(): string {
  // One outline fills the sky, clips the sight and carries the frame. The clip is needed because
  // the hills are 340 wide while the window spans only 18 to 318.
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
