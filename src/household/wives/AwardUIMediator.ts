import type { ItemUseOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { AwardUI } from './AwardUI.ts';

export class AwardUIMediator extends Mediator<AwardUI> {
  /** The number of presents in the bag has changed. */
  static readonly AWARD_DATA_UPDATE = notice('AwardUIMediator_award_data_update');
  /** What a present has brought, as a list of values and amounts. */
  static readonly SHOW_WIFE_AWARD_TWEEN = notice<ItemUseOutcome>('AwardUIMediator_show_wife_award_tween');

  protected override listen(): void {
    const { view } = this;
    this.on(AwardUIMediator.AWARD_DATA_UPDATE, () => view.updateData());
    this.on(AwardUIMediator.SHOW_WIFE_AWARD_TWEEN, (outcome) => view.showWifeAwardTween(outcome));
  }
}
