/*
 * Paints the people of the household, one to a picture: fixed looks and a seed settle who it is,
 * and `standing` turns them into a size and a drawing made on demand.
 */
import { figure, type Traits } from '../kit/figure/figure.ts';
import { folders, type Row } from '../kit/folder.ts';
import { heroLooks, speakerLooks } from './peopleHeroLooks.ts';
import { wifeLooks } from './peopleWifeLooks.ts';

/**
 * Centres the figure and sets it 14 above the lower edge, at 626 in a picture 640 high. `scale`
 * doesn't follow the picture's size.
 */
const standing = (who: Traits, width: number, height: number, scale: number): Row => [
  width,
  height,
  () => figure(who, width / 2, height - 14, scale),
];

/** Who waits in the court of the mansion: the nearer, the taller. */
export const household = folders({
  'def/assets/home': {
    'ic_home_guanjia.png': standing({ seed: 1000, ...heroLooks[1000]! }, 261, 640, 0.84),
    'ic_home_shiye.png': standing({ seed: 10002, ...speakerLooks[10002]! }, 137, 300, 0.36),
    'ic_home_hongyan.png': standing({ role: 'wife', seed: 2018, ...wifeLooks[2018]! }, 201, 460, 0.57),
    'ic_home_zisi.png': standing(
      { role: 'child', seed: 'first child', robe: 'cinnabar', trim: 'gold', mop: 'buns', holds: 'pinwheel' },
      172,
      270,
      0.6,
    ),
    'ic_home_meipo.png': standing({ seed: 10003, ...speakerLooks[10003]! }, 174, 410, 0.5),
  },
});
