import { Code, type Union, type RankUnion } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceRankDialogUI } from '../../layouts/alliance/joining/AllianceRankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { showRank } from '../../ui/common/rankRow.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { COOLING_DOWN, headcount, powerText } from '../words.ts';
import { showCard } from './showCard.ts';

const refusals = {
  [Code.UNION_NOT_FOUND]: '联盟不存在',
  [Code.UNION_FULL]: '联盟成员已满',
  [Code.UNION_NOT_COOLDOWN]: COOLING_DOWN,
} as const;

/** The ranking of the server's alliances. Players without an alliance can apply to one here. */
export class AllianceRankDialog extends AllianceRankDialogUI implements PageHooks {
  readonly #rows = this.list.of<RankUnion>({
    build: (cell, row) => {
      cell.nameBtn.onTap(() => void showCard(this.list, row().union!));
      cell.applyBtn.onTap(() => void this.#join(row().union!));
    },
    render: (cell, row) => {
      const union = row.union!;
      showRank({ rankLab: cell.itemRankingLabel, rankImg: cell.itemRankingTagImg }, row.rank, cell.itemNameLabel);
      cell.itemNameLabel.text = `${union.info?.name ?? ''}(lv:${union.levelData?.level ?? 0})`;
      cell.itemLoadNameLabel.text = caption('盟主', union.info?.presidentName ?? '');
      cell.itemFightLabel.text = caption('总势力', powerText(union));
      cell.itemCountLabel.text = caption('人数', headcount(union));
      cell.applyBtn.visible = !this.#proxy.data?.union;
    },
  });

  constructor() {
    super();
    this.tabbar.selectHandler = (index) => {
      this.rankingBox.visible = index === 0;
      this.fightRankingBox.visible = index === 1;
    };
  }

  get #proxy(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }

  onUpdate(body: BodyOf<'ALLIANCE_RANK_DIALOG'>): void {
    const ranking = this.#proxy.unionRanksData?.expRank;
    this.tabbar.selectedIndex = body?.fight ? 1 : 0;
    this.allianceNameLabel.text = this.#proxy.data?.union?.info?.name ?? qvConcatText('暂无联盟');
    this.allianceRankingLabel.text = ranking?.myRank || qvConcatText('暂无名次');
    this.#rows.array = ranking?.unions.filter(({ union }) => union) ?? [];
    this.#rows.scrollTo(0);
    this.rowsWell.suit(this.list);
  }

  async #join({ id, memberNum, levelData }: Union): Promise<void> {
    if (this.#proxy.isCoolingDown) return toast(COOLING_DOWN, this);
    if (memberNum === levelData?.memberNumLimit) return toast(refusals[Code.UNION_FULL], this);
    const status = await ask(this.list, UnionCommand.UNION_APPLY_FOR_UNION_REQ, { unionID: id!, from: 'rank' });
    if (!succeeded(status)) toastFailure('加入失败', status, this, refusals);
    else if (!this.#proxy.data?.union) toast('已申请', this);
  }
}
