import { notice } from '../../mvc/index.ts';

export const HeroActivityUIMediator = {
  /** A second of the hero activities' time has passed. */
  TIMER_UPDATE: notice('HeroActivityUIMediator_timer_update'),
} as const;
