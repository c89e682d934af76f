import type { StageInfo } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { RankDialogUI } from '../../layouts/shared/RankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { cardLine } from '../../ui/common/RankTable.ts';
import { stageText } from '../../ui/common/stageText.ts';
import { ActivityCommand, ActivityRankID } from '../ActivityCommand.ts';
import { ActivityProxy, type Race } from '../ActivityProxy.ts';
import { cachedRanking, rankingKeyOf, rowOf } from './race.ts';

/** The players of a race. */
export class RankActivityDialog extends RankDialogUI implements PageHooks {
  #race: Race | undefined;

  constructor() {
    super('冲榜排名', '');
  }

  onUpdate(): void {
    const race = (this.#race = retrieveProxy(ActivityProxy).getCurrentRankActivity());
    if (!race) return;
    this.scoreName = rowOf(race)?.event ?? '';
    this.own.scoreBox.left = race.id === ActivityRankID.gq ? 410 : 460;
    // Never the lines of the race that was looked at before.
    this.updateView();
    this.onRenew();
  }

  /** No push brings the ranking. */
  onRenew(): void {
    if (this.#race)
      void ask(this.own, ActivityCommand.GET_ACTIVITY_RANKING_LIST, rankingKeyOf(this.#race)).then(() => this.updateView());
  }

  updateView(): void {
    const race = this.#race;
    if (!race) return;
    const { users = [], myRank = 0, myScore = 0, myStageInfo } = cachedRanking(race)?.userRank ?? {};
    const shown = (score: number | null, stage: StageInfo | null | undefined) =>
      race.id === ActivityRankID.gq && stage ? stageText(stage) : score;
    this.table.lines = users.map((user) => ({ ...cardLine(user), score: shown(user.score, user.info?.stageInfo) }));
    this.own.show({ myRank, myScore: shown(myScore, myStageInfo) });
  }
}
