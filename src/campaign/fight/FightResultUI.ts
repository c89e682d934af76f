import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { FightResultPageUI } from '../../layouts/campaign/fight/FightResultPageUI.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { playAside } from '../chapterStory.ts';
import { ResultType } from '../LevelCommand.ts';
import { LevelProxy } from '../LevelProxy.ts';
import { showSoldierTip } from '../../ui/common/battle/soldierTip.ts';

/** Shows how a fight has ended, until the player taps. */
export class FightResultUI extends FightResultPageUI implements PageHooks {
  #next: Notice | undefined;

  constructor() {
    super();
    this.shape.onTap(() => this.#close());
  }

  onShow(report: BodyOf<'FIGHT_RESULT'>): void {
    const { type, result, command } = report;
    this.#next = command;
    const isWon = type === ResultType.Success || type === ResultType.StageClear;
    this.title.show(type === ResultType.Fail ? 'text_level_fail_png' : 'text_level_success_png', type === ResultType.Success);
    this.itemG.visible = isWon;
    this.tipLab.visible = !isWon;
    this.awardInfoBox.visible = type === ResultType.StageClear;

    if (isWon) for (const { id, count } of result.rewards) this.itemG.add(new PropItem(id, count)).itemWidth = PropItem.sWidth;
    if (type === ResultType.Fail) this.#consoleLoser();
    if ('name' in report) {
      const { name, hp, result: blow } = report;
      this.tipLab.text = qvConcatText('对_any_造成_any_伤害', { data_1: name, data_2: hp });
      this.awardLab1.text = `+${blow.fameIncr ?? 0}`;
      this.awardLab2.text = `+${blow.dailyProduceFameIncr ?? 0}`;
    }
  }

  #consoleLoser(): void {
    this.tipLab.qvKey = '请官老爷再接再厉哦！';
    showSoldierTip(() => {
      sendNotification(SceneCommand.CLOSE_FIGHT_RESULT);
      sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);
      sendNotification(SceneCommand.CLOSE_LEVEL);
    });
  }

  onDismiss(): void {
    this.title.hide();
    for (const icon of this.itemG.children) icon.dispose();
  }

  /** Closes the page. After the very first fight a dialogue follows. */
  #close(): void {
    sendNotification(SceneCommand.CLOSE_FIGHT_RESULT);
    const level = retrieveProxy(LevelProxy);
    const lines = level.getLevelAsideConfig()?.extra;
    if (!this.#next) return;
    if (!lines || !level.checkShowExtra()) return sendNotification(this.#next);
    level.saveExtra();
    playAside(lines, this.#next);
  }
}
