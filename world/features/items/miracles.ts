import { miracleChance } from '../../../content/config/miracle.ts';
import { vipLevels } from '../../../content/config/vip.ts';
import { keptToday } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { vipLevel } from './recharge.ts';

const struck = keptToday('miracles', (): Record<number, number> => ({}));

/** How often each miracle can happen in a day without a VIP level. */
const TIMES_FOR_ALL = 1;

/** Decides by chance whether a miracle happens. The VIP level says how often it can in a day. */
export function strikes(player: Player, miracle: number): boolean {
  const times = struck(player)[miracle] ?? 0;
  if (times >= (vipLevels[vipLevel(player)]?.miracle_times ?? TIMES_FOR_ALL) || Math.random() >= miracleChance) return false;
  struck(player)[miracle] = times + 1;
  return true;
}
