import { Aggress } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';

/** An enemy's name, the number of his pictures, and what his soldiers look like. */
export function foeOf({ type, typeID }: Aggress.Enemy) {
  const id = typeID ?? 0;
  if (type !== Aggress.Enemy.Type.PRISONER) return { name: tables.enemyConfig[id]?.name ?? '', picture: id, res: `npc_${id}` };
  const { name = '', boss_id: boss = 0 } = tables.prisonerConfig[id] ?? {};
  return { name, picture: tables.bossResConfig[boss], res: 'npc_4' };
}
