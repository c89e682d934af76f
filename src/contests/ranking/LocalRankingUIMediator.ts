import { Mediator } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { RankCommand } from '../RankCommand.ts';
import type { LocalRankingUI } from './LocalRankingUI.ts';

export class LocalRankingUIMediator extends Mediator<LocalRankingUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(RankCommand.RANK_DATA_RESP, () => view.updateListData());
    this.on(GameCommand.RECEIVE_GAME, () => view.loggedIn());
    this.on(RankCommand.HANDLE_WORSHIP_STATUS, (status) => void view.worshipTween(status));
  }
}
