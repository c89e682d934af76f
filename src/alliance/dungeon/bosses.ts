import { UnionDungeon } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';

export const bossName = (id: number | null | undefined): string => tables.unionCopyConfig[id ?? 0]?.name ?? '';

/** Two bosses with successive numbers share a picture. */
export const bossPicture = (id: number | null): string => `bg_alliance_copy_fight_boss${Math.ceil((id ?? 1) / 2)}_png`;

/** Whether the boss hasn't been opened yet, so that nobody can fight him. */
export const isWaiting = ({ status }: UnionDungeon): boolean => (status ?? UnionDungeon.Status.WAIT) === UnionDungeon.Status.WAIT;
export const healthOf = ({ hp, maxHP }: UnionDungeon): number => (hp ?? 0) / (maxHP || 1);
export const percent = (share: number, decimals: number): string => `${(100 * share).toFixed(decimals)}%`;
