import { GuideCommand } from '../../home/GuideCommand.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import type { MarriageUI } from './MarriageUI.ts';

export class MarriageUIMediator extends Mediator<MarriageUI> {
  static readonly MATCHMAKER_UPDATE_DATA = notice('marriageUIMediator_update_data');
  static readonly TIMER_UPDATE = notice('marriageUIMediator_timer_update');

  protected override listen(): void {
    const { view } = this;
    this.on(GuideCommand.SHOW_MEIPO_CLICK_UNION, () => view.showGuideUnion());
    this.on(MarriageUIMediator.MATCHMAKER_UPDATE_DATA, () => view.updateData());
    this.on(MarriageUIMediator.TIMER_UPDATE, () => view.updateTimerData());
  }
}
