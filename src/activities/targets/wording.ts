import { tables } from '../../app/tables.ts';

/** The name of what a time-limited activity counts. */
export const eventOf = (id: number | null): string => tables.activityConfig.time[id ?? 0]?.event ?? '';
