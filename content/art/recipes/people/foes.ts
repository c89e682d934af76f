import { bust, figure, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { bossLooks, prisonerLooks, raiderLooks, sleeperLooks } from './foeLooks.ts';
import { standing } from './frames.ts';
import type { Look } from './heroLooks.ts';

const head = (who: Traits): Row => [200, 210, () => bust({ ...who, holds: 'none' }, 100, 170, 0.9)];
/** Riders need more room than those on foot. */
const raider = (who: Traits): Row => [720, 1040, () => figure(who, 370, 1022, 1.16)];
const kneeling = (who: Traits): Row => [400, 500, () => figure(who, 200, 484, 0.86)];

const rows = (name: string, looks: Readonly<Record<string, Look>>, row: (who: Traits) => Row) =>
  Object.fromEntries(Object.entries(looks).map(([id, look]) => [`${name}_${id}.png`, row({ seed: `${name} ${id}`, ...look })]));

export const foes = folders({
  'def/assets/people/foe': {
    ...rows('boss_full', bossLooks, standing),
    ...rows('boss_head', bossLooks, head),
    ...rows('gd_enemy', raiderLooks, raider),
    ...Object.fromEntries(
      Object.entries(sleeperLooks).map(([id, look]) => [
        `bg_alliance_copy_fight_boss${id}.png`,
        raider({ seed: `sleeper ${id}`, ...look }),
      ]),
    ),
    ...rows('icon_cell', prisonerLooks, kneeling),
    'icon_cell_limitless_role_head.png': head({ seed: 'limitless', ...prisonerLooks.limitless_role, pose: 'stand' }),
  },
});
