import type { PageHooks } from '../../app/AppContainer.ts';
import { RankDialogUI } from '../../layouts/shared/RankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { cardLine } from '../../ui/common/RankTable.ts';
import { AggressProxy } from '../AggressProxy.ts';

/** The ranking by score in the crusade. */
export class AggressRankDialog extends RankDialogUI implements PageHooks {
  constructor() {
    super('讨伐榜', '讨伐分数');
  }

  onUpdate(): void {
    const ranking = retrieveProxy(AggressProxy).rank?.userRank;
    this.table.lines = ranking?.users.map(cardLine) ?? [];
    this.own.show(ranking);
  }
}
