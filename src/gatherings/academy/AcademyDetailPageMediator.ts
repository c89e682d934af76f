import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyDetailPage } from './AcademyDetailPage.ts';

export class AcademyDetailPageMediator extends Mediator<AcademyDetailPage> {
  protected override listen(): void {
    const { view } = this;
    this.on(AcademyCommand.UPDATE_DATA, () => view.onUpdate());
    this.on(AcademyCommand.GROUP_TIMER_UPDATE, () => view.timerUpdate());
    this.on(AcademyCommand.PROTECTED_TIMER_UPDATE, () => view.updateProtectedTimer());
    this.on(GameCommand.RECEIVE_GAME, () => void view.lookAgain());
  }
}
