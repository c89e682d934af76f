import { notice } from '../../mvc/index.ts';

export const TimeLimitRewardUIMediator = {
  /** Time-limited activities have begun, gone or come further. */
  UPDATE_DATA: notice('time_limit_update_data'),
} as const;
