import { chapterBosses } from '../../../config/chapterBosses.ts';
import { enemies } from '../../../config/enemy.ts';
import { bust, figure, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { bossLooks, leaderLooks } from './campaignLooks.ts';
import { minionLooks, prisonerLooks, raiderLooks, sleeperLooks } from './foeLooks.ts';
import { broad } from './frames.ts';
import type { Look } from './heroLooks.ts';

/** The head of a figure, without the chair, the load or the fists beside it. */
const head = ({ extras = [], ...who }: Traits): Row => [
  200,
  210,
  () =>
    bust(
      { ...who, extras: extras.filter((extra) => extra !== 'bundle'), holds: 'none', arms: ['hang', 'hang'], pose: 'stand' },
      100,
      180,
      0.77,
    ),
];
/** Riders need more room than those on foot, and more of it in front. */
const raider = (who: Traits): Row => {
  const [x, scale] = who.pose === 'ride' ? [376, 1.1] : [346, 1.28];
  return [720, 1040, () => figure(who, x, 1022, scale)];
};
const kneeling = (who: Traits): Row => [400, 500, () => figure(who, 200, 484, 0.86)];

/** Pictures of the same people share a `seed`, or a head would not be its figure's. */
const rows = (name: string, looks: Readonly<Record<string, Look>>, row: (who: Traits) => Row, seed = name) =>
  Object.fromEntries(Object.entries(looks).map(([id, look]) => [`${name}_${id}.png`, row({ seed: `${seed} ${id}`, ...look })]));

/** Looks by picture number. Whoever has none stays without a picture, which the content check reports. */
const numbered = (
  looks: Readonly<Record<string, Look>>,
  people: readonly (readonly [picture: number | string, name: string])[],
) => Object.fromEntries(people.flatMap(([picture, name]) => (looks[name] ? [[picture, looks[name]] as const] : [])));

const leaders = numbered(
  leaderLooks,
  Object.entries(enemies).map(([id, { name }]) => [id, name]),
);
const whole = {
  ...minionLooks,
  ...numbered(
    bossLooks,
    chapterBosses.map(({ picture, name }) => [picture, name]),
  ),
};

export const foes = folders({
  'def/assets/people/foe': {
    ...rows('boss_full', whole, broad, 'foe'),
    ...rows('boss_head', { ...leaders, ...whole }, head, 'foe'),
    ...rows('gd_enemy', raiderLooks, raider),
    ...Object.fromEntries(
      Object.entries(sleeperLooks).map(([id, look]) => [
        `bg_alliance_copy_fight_boss${id}.png`,
        raider({ seed: `sleeper ${id}`, ...look }),
      ]),
    ),
    ...rows('icon_cell', prisonerLooks, kneeling),
    'icon_cell_limitless_role_head.png': head({ seed: 'limitless', ...prisonerLooks.limitless_role }),
  },
});
