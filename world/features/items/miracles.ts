import { miracleChance } from '../../../content/config/miracle.ts';
import { vipLevels } from '../../../content/config/vip.ts';
import { keptToday } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { vipLevel } from './recharge.ts';

const struck = keptToday('miracles', (): Record<number, number> => ({}));

/** For whoever has no VIP level. */
const TIMES_FOR_ALL = 1;

/** Whether a miracle strikes this time; the VIP level says how often it may in a day. */
export function strikes(player: Player, miracle: number): boolean {
  const times = struck(player)[miracle] ?? 0;
  if (times >= (vipLevels[vipLevel(player)]?.miracle_times ?? TIMES_FOR_ALL) || Math.random() >= miracleChance) return false;
  struck(player)[miracle] = times + 1;
  return true;
}
