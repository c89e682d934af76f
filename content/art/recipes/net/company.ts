/*
 * Puts five figures and a bank of clouds into one picture. Later figures cover earlier ones, so
 * the pairs grow from scale 1 to 1.12 and the largest, at 1.34 near the middle, comes last. The
 * clouds form a second group after all the figures and therefore lie in front of them.
 */
import { figure } from '../../kit/figure/figure.ts';
import { folders } from '../../kit/folder.ts';
import { cloud } from '../../kit/scene/land.ts';
import { sink } from '../../kit/svg.ts';

/** The company that the title rises from; it stands in clouds before the sun. */
const gathering = () =>
  sink(
    600,
    800,
    1080,
    -100,
    figure({ role: 'wife', seed: 'title lady', robe: 'rose', trim: 'plum', hair: 'clouds', holds: 'none' }, 150, 1000, 1),
    figure({ role: 'scholar', seed: 'title friend', robe: 'jade', trim: 'ink', hat: 'scholar', holds: 'scroll' }, 935, 1000, 1),
    figure(
      {
        role: 'general',
        seed: 'title general',
        robe: 'cinnabar',
        trim: 'sandal',
        wears: 'scales',
        beard: 'full',
        age: 0.4,
        hat: 'winged',
        metal: 'gold',
        holds: 'sword',
      },
      330,
      1080,
      1.12,
    ),
    figure({ role: 'wife', seed: 'title wife', robe: 'indigo', trim: 'rose', hair: 'loops', holds: 'flower' }, 760, 1080, 1.12),
    figure(
      { role: 'official', seed: 'title hero', robe: 'cinnabar', trim: 'ink', beard: 'none', age: 0.2, holds: 'tablet' },
      545,
      1180,
      1.34,
    ),
  ) +
  sink(
    760,
    860,
    1080,
    0,
    cloud(-70, 700, 480, '#fff6e6', 1),
    cloud(690, 690, 500, '#fff6e6', 1),
    cloud(270, 716, 560, '#fff6e6', 1),
  );

/**
 * The figures are placed at heights of 1000 to 1180, below the lower edge at 880, so a taller
 * picture would show more of what the clouds are meant to hide.
 */
export const company = folders({
  'def/assets/server': {
    'bg_game_icon.png': [1080, 880, gathering],
  },
});
