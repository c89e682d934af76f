import { tables } from '../../app/tables.ts';

/** An enemy of the campaign: what he says, his portrait, and the pictures of his soldiers. */
export function foeOf(id: number | null | undefined) {
  const foe = id ?? 1;
  const { name = '', dialogs = [], troops = foe } = tables.enemyConfig[foe] ?? {};
  return { name, dialogs, head: `boss_head_${foe}_png`, res: `npc_${troops}` };
}
