import { tables } from '../../app/tables.ts';

/** The id of the last prisoner, who can be questioned without end. */
const limitless = 3009;

/** A prisoner's name and title, and the pictures that show him. The last one of all has pictures of his own. */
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
