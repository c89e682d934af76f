import { Mediator, notice } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { HeroActivityUI } from './HeroActivityUI.ts';

export class HeroActivityUIMediator extends Mediator<HeroActivityUI> {
  /** Sent each second while the page is open and the time of a hero activity counts down. */
  static readonly TIMER_UPDATE = notice('HeroActivityUIMediator_timer_update');

  protected override listen(): void {
    const { view } = this;
    this.on(HeroActivityUIMediator.TIMER_UPDATE, () => view.list.refresh());
    this.on(ActivityCommand.UPDATE_ACTIVITIES, () => view.parent && view.onUpdate());
  }
}
