import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyUI } from './AcademyUI.ts';

export class AcademyUIMediator extends Mediator<AcademyUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(AcademyCommand.ENTER_ACADEMY_GROUP_STATUS, (status) => view.enterAcademyGroupStatus(status));
    this.on(AcademyCommand.GROUPS_TIMER_UPDATE, () => view.timerUpdate());
    this.on(AcademyCommand.COOLDOWN_TIMER_UPDATE, () => view.updateCooldownTime());
    this.on(GameCommand.RECEIVE_GAME, () => view.reconnected());
  }
}
