import { type Land, lands } from '../../../content/config/lands.ts';
import { Aggress } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';

/** An enemy's name, the number of his pictures, and what his soldiers look like. */
export function foeOf({ type, typeID }: Aggress.Enemy) {
  const id = typeID ?? 0;
  if (type !== Aggress.Enemy.Type.PRISONER) return { name: tables.enemyConfig[id]?.name ?? '', picture: id, res: `npc_${id}` };
  const { name = '', boss_id: boss = 0 } = tables.prisonerConfig[id] ?? {};
  return { name, picture: tables.bossResConfig[boss], res: 'npc_4' };
}
export const figureOf = (enemy: Aggress.Enemy): string => `boss_full_${foeOf(enemy).picture}_png`;

/** The landscapes that the crusade leads through. After the last one the first comes again. */
const march: readonly Land[] = ['hills', 'mines', 'coast', 'gorge', 'steppe', 'desert', 'pass', 'road'];
const wavesInLand = 5;

/** The picture of the field on which a wave is fought. */
export function fieldOf(batch: number): string {
  const land = march[Math.floor((batch - 1) / wavesInLand) % march.length]!;
  return `bg_fight_level_${lands.indexOf(land)}_png`;
}
