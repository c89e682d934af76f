import { ActivityRankingList } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { qvConcatText } from '../../app/text.ts';
import { RankDialogUI } from '../../layouts/shared/RankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { playerLine } from '../../ui/common/RankTable.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy, type Race } from '../ActivityProxy.ts';
import { cachedRanking, rankingKeyOf, rowOf } from './race.ts';

const { USER } = ActivityRankingList.Type;

/** What each member of one alliance has contributed to a race. */
export class UnionRankActivityInfoDialog extends RankDialogUI implements PageHooks {
  #race: Race | undefined;
  #unionID = 0;

  constructor() {
    super('涨幅详情', '');
    this.table.hasMedals = false;
    this.own.nameTitleLab.qvKey = '联盟';
    this.own.rankBox.visible = false;
    this.own.scoreBox.left = this.own.nameBox.left;
  }

  onUpdate({ union, score }: BodyOf<'UNION_RANK_ACTIVITY_INFO_DIALOG'>): void {
    const race = (this.#race = retrieveProxy(ActivityProxy).getCurrentUnionRankActivity());
    if (!race) return;
    const event = rowOf(race)?.event ?? '';
    this.table.scoreName = event;
    this.own.scoreName = qvConcatText('联盟') + event;
    this.own.show({ myScore: score }, union?.info?.name ?? '');
    this.table.lines = [];
    this.table.emptyLab.visible = false;
    this.#unionID = union?.id ?? 0;
    this.onRenew();
  }

  onRenew(): void {
    void this.#showMembers();
  }

  /** A list of members doesn't name its alliance, so it is read right after the answer, before another list replaces it. */
  async #showMembers(): Promise<void> {
    const race = this.#race;
    if (!race) return;
    const members = { ...rankingKeyOf(race), type: USER, unionID: this.#unionID };
    await ask(this.own, ActivityCommand.GET_ACTIVITY_RANKING_LIST, members);
    this.table.lines = cachedRanking(race, USER)?.userRank?.users.map(playerLine) ?? [];
  }
}
