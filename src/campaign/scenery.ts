import type { Air } from '../../content/config/lands.ts';
import { tables } from '../app/tables.ts';

interface Scenery {
  readonly map: string;
  readonly field: string;
  readonly arena: string;
  /** The part of the arena's picture that is in front of the boss's shadow. */
  readonly roofs: string;
  readonly air: Air;
}

/** The pictures for a chapter's map, battlefield and boss fight. Chapters that name none use the existing ones in turn. */
export function sceneryOf(chapter: number): Scenery {
  const { view = chapter % 8, ground = chapter % 4, air = 'petals' } = tables.chaptersConfig[chapter] ?? {};
  // For chapters at night there are other pictures, with light in the windows.
  const hour = air === 'night' ? '_night' : '';
  return {
    map: `bg_level_${view}${hour}_jpg`,
    field: `bg_fight_level_${ground}${hour}_png`,
    arena: `bg_boss_${ground}_jpg`,
    roofs: `bg_boss_roofs_${ground}_png`,
    air,
  };
}
