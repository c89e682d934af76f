import { formatDigitalFix } from '../../app/format.ts';
import { tables } from '../../app/tables.ts';

/** What a time-limited activity measures. */
export const eventOf = (id: number | null): string => tables.activityConfig.time[id ?? 0]?.event ?? '';

/** In full, as long as it fits. */
export const amount = (value: number | null | undefined, decimals = 2): string =>
  (value ?? 0) >= 1e8 ? formatDigitalFix(value!, decimals) : String(value ?? 0);
