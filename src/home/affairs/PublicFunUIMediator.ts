import { type ItemUseOutcome, sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { PublicFunUI } from './PublicFunUI.ts';

export class PublicFunUIMediator extends Mediator<PublicFunUI> {
  /** The player's affair orders have become more or fewer. */
  static readonly AFFAIR_DATA_UPDATE = notice('PublicFunUIMediator_affair_data_update');
  /** Says what using them has brought. */
  static readonly SHOW_AFFAIR_AWARD_TWEEN = notice<ItemUseOutcome>('PublicFunUIMediator_show_affair_award_tween');

  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.AFFAIR_TIMER_UPDATE, () => view.updateTime());
    this.on(HomeCommand.HOME_AFFAIR_UPDATE, () => view.updateAffair());
    this.on(PublicFunUIMediator.AFFAIR_DATA_UPDATE, () => view.updateAffair());
    this.on(HomeCommand.HOME_CAREER_UPDATE, () => view.updateMerit());
    this.on(PublicFunUIMediator.SHOW_AFFAIR_AWARD_TWEEN, (outcome) => sayOutcome(outcome, view));
  }
}
