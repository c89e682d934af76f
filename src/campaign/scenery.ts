import type { Air } from '../../content/config/lands.ts';
import { tables } from '../app/tables.ts';

interface Scenery {
  readonly map: string;
  readonly field: string;
  readonly arena: string;
  /** What of the arena stands before a boss's shadow. */
  readonly roofs: string;
  readonly air: Air;
}

/** The pictures of a chapter's map, of its soldiers' field and of its boss's. Chapters that name none take them in turn. */
export function sceneryOf(chapter: number): Scenery {
  const { view = chapter % 8, ground = chapter % 4, air = 'petals' } = tables.chaptersConfig[chapter] ?? {};
  // A night is painted, with light in its windows.
  const hour = air === 'night' ? '_night' : '';
  return {
    map: `bg_level_${view}${hour}_jpg`,
    field: `bg_fight_level_${ground}${hour}_png`,
    arena: `bg_boss_${ground}_jpg`,
    roofs: `bg_boss_roofs_${ground}_png`,
    air,
  };
}
