import { Mediator, notice } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { TimeLimitRewardUI } from './TimeLimitRewardUI.ts';

export class TimeLimitRewardUIMediator extends Mediator<TimeLimitRewardUI> {
  /** Time-limited activities have begun or ended, or the player has made progress in them. */
  static readonly UPDATE_DATA = notice('time_limit_update_data');

  protected override listen(): void {
    this.on(ActivityCommand.TIMER_UPDATE, () => this.view.list.refresh());
    this.on(TimeLimitRewardUIMediator.UPDATE_DATA, () => this.view.onUpdate());
  }
}
