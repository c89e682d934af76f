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

/** The ranking of a race among players. */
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
    // Replaces the lines of the race that was opened before, until the new ranking comes.
    this.updateView();
    this.onRenew();
  }

  /** Asks for the ranking, since the server doesn't push it. */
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
