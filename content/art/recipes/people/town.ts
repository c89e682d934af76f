/*
 * Turns two tables of looks into rows of pictures keyed by file name. Visitors get a fixed 500 by
 * 862 canvas, bystanders go through broad, and in both the table number also seeds the figure.
 */
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { broad } from './frames.ts';
import { bystanders, townspeople } from './townLooks.ts';

/** Seen at their own size beside wives, who are drawn 862 high there. */
const met = (who: Traits): Row => [500, 862, () => figure(who, 250, 846, 1.04)];

export const town = folders({
  'def/assets/people/town': {
    ...Object.fromEntries(
      Object.entries(townspeople).map(([id, look]) => [`gd_search_npc_${id}.png`, met({ seed: id, ...look })]),
    ),
    ...Object.fromEntries(Object.entries(bystanders).map(([id, look]) => [`level_npc_${id}.png`, broad({ seed: id, ...look })])),
  },
});
