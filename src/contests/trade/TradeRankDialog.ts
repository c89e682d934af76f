import type { PageHooks } from '../../app/AppContainer.ts';
import { RankDialogUI } from '../../layouts/shared/RankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { cardLine } from '../../ui/common/RankTable.ts';
import { TradeProxy } from '../TradeProxy.ts';

/** The ranking by score in trade. */
export class TradeRankDialog extends RankDialogUI implements PageHooks {
  constructor() {
    super('通商榜', '通商分数');
  }

  onUpdate(): void {
    const ranking = retrieveProxy(TradeProxy).rank?.userRank;
    this.table.lines = ranking?.users.map(cardLine) ?? [];
    this.own.show(ranking);
  }
}
