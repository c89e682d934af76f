import type { PageHooks } from '../../app/AppContainer.ts';
import { formatAmount } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { RankDialogUI } from '../../layouts/shared/RankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { playerLine } from '../../ui/common/RankTable.ts';
import { ActivityType } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { eventOf } from './wording.ts';

/** Shows how far other players have come in a time-limited activity. */
export class TimeLimitRankDialog extends RankDialogUI implements PageHooks {
  constructor() {
    super('玩家进度', '总伤害');
  }

  onUpdate(id: BodyOf<'TIME_LIMIT_RANK_DIALOG'>): void {
    const last = retrieveProxy(ActivityProxy).activityRankData;
    if (last?.activityType !== ActivityType.Time || last.activityID !== id) return;
    const { users = [], myRank = 0, myScore } = last.userRank ?? {};
    this.scoreName = eventOf(id);
    this.own.show({ myRank, myScore: formatAmount(myScore) });
    this.table.lines = users.map((user) => ({ ...playerLine(user), score: formatAmount(user.score) }));
  }

  onDismiss(): void {
    this.table.lines = [];
  }
}
