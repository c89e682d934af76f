import { ActivityRankingList } from '../../../content/proto/messages.ts';
import { UnionProxy } from '../../alliance/UnionProxy.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { qvConcatText } from '../../app/text.ts';
import { RankDialogUI } from '../../layouts/shared/RankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { playerLine } from '../../ui/common/RankTable.ts';
import { allianceLine } from '../races/race.ts';

/** Shows one of the two rankings of a store event: players or alliances. */
export class StoreActivityRankDialog extends RankDialogUI implements PageHooks {
  constructor() {
    super('个人榜单', '活动分数');
    this.own.scoreBox.left = 460;
  }

  onUpdate({ type, userRank, unionRank }: BodyOf<'STORE_ACTIVITY_RANK_DIALOG'>): void {
    const isOwn = type === ActivityRankingList.Type.USER;
    this.dialog.qvTitle = isOwn ? '个人榜单' : '联盟榜单';
    this.table.nameLab.qvKey = isOwn ? '玩家昵称' : '联盟名称';
    this.own.nameTitleLab.qvKey = isOwn ? '我的昵称' : '我的联盟';
    this.table.lines = (isOwn ? userRank?.users.map(playerLine) : unionRank?.unions.map(allianceLine)) ?? [];
    const [alliance, none] = [retrieveProxy(UnionProxy).data?.union?.info?.name, qvConcatText('无')];
    if (isOwn) this.own.show(userRank);
    else this.own.show(alliance ? unionRank : { myRank: none, myScore: none }, alliance ?? none);
  }
}
