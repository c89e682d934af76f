import { Mediator } from '../../mvc/index.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import type { RankActivityUI } from './RankActivityUI.ts';

export class RankActivityUIMediator extends Mediator<RankActivityUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ActivityCommand.DATA_RANK_RANKING_UPDATE, () => view.updateView());
    this.on(ActivityCommand.UPDATE_RANK_ACTIVITIES_VIEW, () => view.updateRace());
    this.on(ActivityCommand.TIMER_UPDATE, () => view.timerUpdate());
  }
}
