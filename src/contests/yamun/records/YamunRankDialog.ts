/*
 * Shows the ranking from the proxy's data, and the player's own place next to it. The constructor
 * creates the mediator, which calls `showRanking` at each update of the data. `onUpdate` draws
 * what is already there, while `onRenew` only sends a request and draws nothing itself.
 */
import type { RankUser } from '../../../../content/proto/messages.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { rankTitle } from '../../../app/tables.ts';
import { YamunRankDialogUI } from '../../../layouts/contests/yamun/records/YamunRankDialogUI.ts';
import { retrieveProxy } from '../../../mvc/index.ts';
import { ask } from '../../../net/ask.ts';
import { showRank } from '../../../ui/common/rankRow.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { YamunRankDialogMediator } from './YamunRankDialogMediator.ts';

/** The ranking by score in the yamen. */
export class YamunRankDialog extends YamunRankDialogUI implements PageHooks {
  readonly #rows = this.list.of<RankUser>({
    render: (cell, { rank, info, score }) => {
      showRank(cell, rank, cell.userNameLab, cell.numLab);
      cell.userNameLab.text = info?.name ?? '';
      cell.jobLab.text = rankTitle(info?.careerLevel);
      cell.numLab.text = score ?? 0;
    },
  });

  constructor() {
    super();
    new YamunRankDialogMediator(this);
  }

  onUpdate(): void {
    this.#rows.scroll = 0;
    this.showRanking();
  }

  /**
   * Also called by the mediator, so it leaves the scroll position alone. Without a ranking the
   * list is empty, and the player's own part falls back to the score in his record, or to 0.
   */
  showRanking(): void {
    const { scoreRankingList, score } = retrieveProxy(YamunProxy).data ?? {};
    this.#rows.array = scoreRankingList?.users ?? [];
    this.own.show(scoreRankingList ?? { myScore: score ?? 0 });
  }

  /** Asks for the ranking again, because the server doesn't push it. */
  onRenew(): void {
    void ask(this.own, YamunCommand.RANK_REQ);
  }
}
