import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { CrossRankingPageUI } from '../../layouts/contests/ranking/CrossRankingPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { showRank } from '../../ui/common/rankRow.ts';

const ranks = Array.from({ length: 100 }, (_, index) => index + 1);
const conditions = ['势力需先进入本区榜单前100名', '联盟需先进入本区榜单前100名'];
const blank = { player: '虚位以待', union: '无名联盟', server: '1区', power: 0, members: '0/0' } as const;

/** The rankings across servers. No server has them yet: nothing opens the page, its rows are blanks, and a worship sends nothing. */
export class CrossRankingUI extends CrossRankingPageUI implements PageHooks {
  constructor() {
    super();
    this.rankingList.of<number>({
      render: (cell, rank) => {
        [cell.userNameLab.text, cell.jobLab.text, cell.numLab.text] = [blank.player, blank.server, blank.power];
        showRank(cell, rank, cell.userNameLab, cell.numLab);
      },
    }).array = ranks;
    this.rankUnionList.of<number>({
      render: (cell, rank) => {
        [cell.userNameLab.text, cell.lab1.text, cell.lab2.text] = [blank.union, blank.player, blank.power];
        [cell.lab3.text, cell.lab4.text] = [blank.members, blank.server];
        showRank(cell, rank, cell.userNameLab);
      },
    }).array = ranks;
    this.btnTab.selectHandler = (tab) => this.#showTab(tab);
    this.#showTab(0);
    this.worshipBtn.onTap(() => {
      this.worshipBtn.visible = false;
      this.stateImg.visible = true;
      void StateTween(this.stateImg);
    });
  }
  onCloseTap(): void {
    sendNotification(SceneCommand.CLOSE_RANKING_LIST);
    sendNotification(SceneCommand.CLOSE_CROSS_RANKING);
  }

  #showTab(tab: number): void {
    this.viewStack.selectedIndex = tab;
    this.condition.text = caption('上榜条件', qvConcatText(conditions[tab]!));
  }
}
