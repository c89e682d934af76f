import { notice } from '../mvc/index.ts';

const events = {
  EVENT_NAME_COMPLETED_REGISTRATION: 'EVENT_NAME_COMPLETED_REGISTRATION',
  EVENT_NAME_ADDED_PAYMENT_INFO: 'EVENT_NAME_ADDED_PAYMENT_INFO',
  EVENT_NAME_COMPLETED_TUTORIAL: 'EVENT_NAME_COMPLETED_TUTORIAL',
  EVENT_NAME_UNLOCKED_ACHIEVEMENT: 'EVENT_NAME_UNLOCKED_ACHIEVEMENT',
  EVENT_NAME_ACHIEVED_LEVEL: 'EVENT_NAME_ACHIEVED_LEVEL',
  CUSTOMSIZE_EVENT: 'CUSTOMSIZE_EVENT',
} as const;

export const StatCommand = {
  /** Tells the native shell's analytics what the player has done. */
  STAT_EVENT: notice<{ readonly event: keyof typeof events; readonly data?: object }>('StatCommandStatCommand_stat_event'),
  ...events,
} as const;
