import type { ActivityRankingList, RankUser } from '../../../content/proto/messages.ts';
import { UnionProxy } from '../../alliance/UnionProxy.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { UnionRankActivityRankDialogUI } from '../../layouts/activities/races/UnionRankActivityRankDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { shrinkTo } from '../../ui/common/fitText.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy, type Race } from '../ActivityProxy.ts';
import { allianceLine, cachedRanking, rankingKeyOf, rowOf } from './race.ts';

/** The ranking of a race among alliances, and what each member of the player's own alliance has contributed. */
export class UnionRankActivityDialog extends UnionRankActivityRankDialogUI implements PageHooks {
  readonly #members = this.myScoreList.of<RankUser>({
    render: (cell, { rank, info, score }) => {
      cell.nameLab.text = `${rank}.${info?.name ?? ''}`;
      cell.scoreLab.text = caption(this.scoreNameLab1.qvKey, score ?? 0);
    },
  });
  #race: Race | undefined;

  onUpdate(): void {
    const [before, race] = [this.#race, retrieveProxy(ActivityProxy).getCurrentUnionRankActivity()];
    this.#race = race;
    if (!race) return;
    this.table.scoreName = this.scoreNameLab1.qvKey = rowOf(race)?.event ?? '';
    this.myUnionNameLab.text = retrieveProxy(UnionProxy).data?.union?.info?.name ?? qvConcatText('无');
    if (race !== before) this.#show(cachedRanking(race));
    this.table.scoreList.scroll = this.#members.scroll = 0;
    this.onRenew();
  }

  /** Asks for the ranking, since the server doesn't push it. */
  onRenew(): void {
    if (this.#race)
      void ask(this.scoreBox, ActivityCommand.GET_ACTIVITY_RANKING_LIST, rankingKeyOf(this.#race)).then(() => this.updateView());
  }

  updateView(): void {
    const list = this.#race && cachedRanking(this.#race);
    if (list) this.#show(list);
  }

  #show(list: ActivityRankingList | undefined): void {
    this.table.lines = (list?.unionRank?.unions ?? []).map((row) => ({
      ...allianceLine(row),
      open: () => sendNotification(SceneCommand.SHOW_UNION_RANK_ACTIVITY_INFO_DIALOG, row),
    }));
    this.myScoreLab.text = list?.unionRank?.myScore ?? 0;
    shrinkTo(this.scoreBox, 400);
    this.#members.array = list?.myUnionUserRank?.users ?? [];
    this.tipLab.visible = !this.#members.array.length;
  }
}
