import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { RankActivitiesUI } from './RankActivitiesUI.ts';

export class RankActivitiesUIMediator extends Mediator<RankActivitiesUI> {
  protected override listen(): void {
    this.on(ActivityCommand.TIMER_UPDATE, () => this.view.timerUpdate());
    this.on(ActivityCommand.UPDATE_RANK_ACTIVITIES_VIEW, () => this.view.update());
  }
}
