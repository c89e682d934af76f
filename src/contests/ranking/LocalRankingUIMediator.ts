import { Mediator } from '../../mvc/index.ts';
import { RankCommand } from '../RankCommand.ts';
import type { LocalRankingUI } from './LocalRankingUI.ts';

export class LocalRankingUIMediator extends Mediator<LocalRankingUI> {
  protected override listen(): void {
    this.on(RankCommand.RANK_DATA_RESP, () => this.view.updateListData());
  }
}
