import { type ItemUseOutcome, sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { PublicFunUI } from './PublicFunUI.ts';

export class PublicFunUIMediator extends Mediator<PublicFunUI> {
  /** The player has more or fewer affair orders (政务令), which let him handle further affairs. */
  static readonly AFFAIR_DATA_UPDATE = notice('PublicFunUIMediator_affair_data_update');
  /** Says what using affair orders has brought. */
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
