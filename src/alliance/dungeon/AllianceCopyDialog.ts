import { UnionDungeon } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceCopyDialogUI } from '../../layouts/alliance/dungeon/AllianceCopyDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceCopyDialogMediator } from './AllianceCopyDialogMediator.ts';
import { bossName, bossPicture, healthOf, isWaiting, percent } from './bosses.ts';

/** The kinds of buttons: each key is a part of its picture's name, each value the button's label. */
const ways = { see: '查看', start: '开启', enter: '进入' } as const;

function stateOf(boss: UnionDungeon): { way?: keyof typeof ways; health: number; words: string } {
  // A boss who hasn't been opened has all his health, even if the server leaves it out.
  if (isWaiting(boss)) return { way: 'start', health: 1, words: '100%' };
  const health = healthOf(boss);
  if (!boss.hp) return { way: 'see', health, words: qvConcatText('boss已击杀') };
  return boss.status === UnionDungeon.Status.END
    ? { health, words: qvConcatText('boss已逃跑') }
    : { way: 'enter', health, words: percent(health, 1) };
}

/** The alliance's bosses: each waits to be opened, is being fought, or is over. */
export class AllianceCopyDialog extends AllianceCopyDialogUI implements PageHooks {
  readonly #rows = this.list.of<UnionDungeon>({
    build: (cell, boss) => cell.itemEnterCopyBtn.onTap(() => void this.#enterCopy(boss())),
    render: (cell, boss) => {
      const { way, health, words } = stateOf(boss);
      const gains = { 总贡献: boss.rewardContribution, 联盟经验: boss.rewardUnionExp };
      cell.itemTitleLabel.text = bossName(boss.id);
      cell.itemVictoryGetLabel.text = Object.entries(gains)
        .map(([key, gain]) => `${qvConcatText(key)}+${gain ?? 0}`)
        .join('\n');
      cell.iconImg.skin = bossPicture(boss.id);
      cell.itemEnterCopyBtn.visible = !!way;
      if (way) [cell.btnImg.skin, cell.itemEnterCopyBtn.ariaLabel] = [`btn_alliance_copy_list_item_${way}_png`, ways[way]];
      cell.itemProBar.value = health;
      cell.itemProBarLabel.text = words;
      cell.timeBox.visible = way === 'enter';
      cell.timeLabel.text = caption('结束倒计时', convertTime(boss.remainTime ?? 0));
    },
  });

  constructor() {
    super();
    new AllianceCopyDialogMediator(this);
  }

  /** Scrolls to the first boss who is being fought, because the usher has called the members to him. */
  onUpdate(): void {
    this.showBosses();
    const fought = this.#rows.array.findIndex((boss) => stateOf(boss).way === 'enter');
    this.#rows.scrollTo(Math.max(fought, 0));
  }

  showBosses(): void {
    this.#rows.array = retrieveProxy(UnionProxy).unionDungeonData;
    this.listBox.suit(this.list);
    this.footLabel.visible = this.#rows.array.length < Object.keys(tables.unionCopyConfig).length;
  }

  async #enterCopy(boss: UnionDungeon): Promise<void> {
    const dungeonID = boss.id ?? 0;
    if (stateOf(boss).way === 'start') return sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_START_TYPE_DIALOG, dungeonID);
    const status = await ask(this.list, UnionCommand.UNION_ENTER_UNION_DUNGEON_REQ, { dungeonID });
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_FIGHT_PAGE);
    else toastFailure('进入副本失败', status, this);
  }
}
