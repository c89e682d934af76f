import { tables } from '../../app/tables.ts';

/** What a time-limited activity measures. */
export const eventOf = (id: number | null): string => tables.activityConfig.time[id ?? 0]?.event ?? '';
