import { Mediator } from '../../mvc/index.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyUI } from './AcademyUI.ts';

export class AcademyUIMediator extends Mediator<AcademyUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(AcademyCommand.GROUPS_TIMER_UPDATE, () => view.timerUpdate());
    this.on(AcademyCommand.COOLDOWN_TIMER_UPDATE, () => view.updateCooldownTime());
  }
}
