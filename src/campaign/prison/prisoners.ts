import { tables } from '../../app/tables.ts';

/** He can be punished without end. */
const limitless = 3009;

/** Who he was, and the pictures that show him. The last prisoner of all has no name, and pictures of his own. */
export function prisonerOf(id: number | null) {
  const { name = '', title = null, boss_id: boss = 0 } = tables.prisonerConfig[id ?? 0] ?? {};
  const picture = tables.bossResConfig[boss];
  const isLimitless = id === limitless;
  return {
    name,
    title: title ?? '',
    isLimitless,
    head: isLimitless ? 'icon_cell_limitless_role_head_png' : `boss_head_${picture}_png`,
    figure: isLimitless ? 'icon_cell_limitless_role_png' : `boss_full_${picture}_png`,
    inCell: isLimitless ? 'icon_cell_limitless_role_png' : 'icon_cell_role_png',
  };
}
