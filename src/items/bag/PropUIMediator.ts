import { Mediator, notice } from '../../mvc/index.ts';
import type { ItemUseOutcome } from '../ItemUseOutcome.ts';
import type { PropUI } from './PropUI.ts';

export class PropUIMediator extends Mediator<PropUI> {
  /** The player holds more or fewer of something. */
  static readonly UPDATE_ITEM = notice('update_item');
  /** Something has left the bag, the recipes or the robes. */
  static readonly UPDATE_ARRAY_DATA = notice('update_array_data');
  static readonly TIMER_UPDATE = notice('propUIMediator_timer_update');
  /** What an item that is used at once has brought. */
  static readonly SHOW_PROP_AWARD_TWEEN = notice<ItemUseOutcome>('show_prop_award_tween');
  static readonly NO_GIRL_STATUS = notice('propUIMediator_no_girl_status');

  protected override listen(): void {
    const { view } = this;
    this.on(PropUIMediator.UPDATE_ITEM, () => view.updateItemData());
    this.on(PropUIMediator.UPDATE_ARRAY_DATA, () => view.findChosenItem());
    this.on(PropUIMediator.TIMER_UPDATE, () => view.updateTimer());
    this.on(PropUIMediator.SHOW_PROP_AWARD_TWEEN, (outcome) => view.showAwardTween(outcome));
    this.on(PropUIMediator.NO_GIRL_STATUS, () => view.noGirlStatus());
  }
}
