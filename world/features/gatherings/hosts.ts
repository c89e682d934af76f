import { banquetVisits } from '../../../content/config/banquet.ts';
import type { BanquetRecord } from '../../../content/proto/messages.ts';
import { kept, keptToday } from '../../facts.ts';

export interface Enemy {
  readonly userNum: string;
  readonly userName: string;
  readonly time: number;
}

/** What is kept about a player as a host. In the lists the latest come first. */
export const host = kept('banquets', () => ({
  credit: 0,
  past: [] as Omit<BanquetRecord, 'id'>[],
  enemies: [] as Enemy[],
  /** The id of his last banquet whose credit he has got. */
  paid: 0,
  /** How many guests of his running banquet he has seen, and when he last looked. */
  seen: 0,
  lookedAt: 0,
}));

export const visits = keptToday('banquetVisits', () => ({ left: banquetVisits }));
