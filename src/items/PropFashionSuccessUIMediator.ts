import { Mediator } from '../mvc/index.ts';
import { PropCommand } from './PropCommand.ts';
import type { PropFashionSuccessUI } from './PropFashionSuccessUI.ts';

export class PropFashionSuccessUIMediator extends Mediator<PropFashionSuccessUI> {
  protected override listen(): void {
    this.on(PropCommand.TIMER_UPDATE, () => this.view.updateTimer());
  }
}
