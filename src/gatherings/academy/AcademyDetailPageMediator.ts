import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import type { AcademyDetailPage } from './AcademyDetailPage.ts';

export class AcademyDetailPageMediator extends Mediator<AcademyDetailPage> {
  protected override listen(): void {
    const { view } = this;
    this.on(AcademyCommand.UPDATE_DATA, () => view.updateData());
    this.on(AcademyCommand.GROUP_TIMER_UPDATE, () => view.timerUpdate());
    this.on(AcademyCommand.PROTECTED_TIMER_UPDATE, () => view.updateProtectedTimer());
    this.on(AcademyCommand.ATTEND_ACADEMY_GROUP_STATUS, (status) => view.attendSeatStatus(status));
    this.on(AcademyCommand.ACADEMY_SEAT_PROTECT_STATUS, (status) => view.academySeatProtectStatus(status));
    this.on(AcademyCommand.ACADEMY_SEAT_KICK_STATUS, (status) => view.academySeatKickStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => view.reconnected());
  }
}
