import { Mediator, notice } from '../../mvc/index.ts';
import type { PropFashionSuccessUI } from './PropFashionSuccessUI.ts';

export class PropFashionSuccessUIMediator extends Mediator<PropFashionSuccessUI> {
  static readonly TIMER_UPDATE = notice('propFashionSuccessUIMediator_timer_update');

  protected override listen(): void {
    this.on(PropFashionSuccessUIMediator.TIMER_UPDATE, () => this.view.updateTimer());
  }
}
