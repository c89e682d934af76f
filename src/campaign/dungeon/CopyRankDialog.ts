import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDayTime } from '../../app/format.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { CopyRankDialogUI } from '../../layouts/campaign/dungeon/CopyRankDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { playerLine } from '../../ui/common/RankTable.ts';
import { CopyCommand } from '../CopyCommand.ts';
import { CopyProxy } from '../CopyProxy.ts';
import { CopyRankDialogMediator } from './CopyRankDialogMediator.ts';

/** The ranking by score in the dungeon, and the players who have killed its king. */
export class CopyRankDialog extends CopyRankDialogUI implements PageHooks {
  constructor() {
    super();
    new CopyRankDialogMediator(this);
    this.tab.selectHandler = (index) => (this.viewStack.selectedIndex = index);
    this.own.show(undefined);
  }

  onUpdate(): void {
    for (const { scoreList } of [this.scoreTable, this.killTable]) scoreList.scroll = 0;
    void this.#ask();
  }
  onRenew(): void {
    // A refusal isn't shown again: the player was told when the dialog opened.
    void ask(this.own, CopyCommand.COPY_GET_RANK_REQ);
  }

  async #ask(): Promise<void> {
    const status = await ask(this.own, CopyCommand.COPY_GET_RANK_REQ);
    if (!succeeded(status)) toastFailure('获取排行榜数据失败', status, this);
  }

  updateData(): void {
    const { scoreList, killerList = [] } = retrieveProxy(CopyProxy).rankLists ?? {};
    this.scoreTable.lines = scoreList?.users.map(playerLine) ?? [];
    this.own.show(scoreList);
    this.killTable.lines = killerList.map(({ userName, killAt }, index) => {
      return { rank: index + 1, name: userName, score: convertDayTime(killAt ?? 0, '-') };
    });
    this.lastKillLab.text = caption('上次击杀者', killerList[0]?.userName ?? qvConcatText('无'));
  }
}
