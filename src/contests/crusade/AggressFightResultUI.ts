import type { Item } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { Box, Label } from '../../kit/index.ts';
import { AggressFightResultPageUI } from '../../layouts/contests/crusade/AggressFightResultPageUI.ts';
import { type Notice, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { gridGap, showGrid, showOutcome, spanOf } from '../outcome.ts';

const cell = { width: 400, height: 40 } as const;
/** Measures of the band: its height without the two lists, the space below the icons, and its greatest height. */
const [frame, underIcons, highest] = [250, 42, 1000];

const wifeGains: Readonly<Record<number, string>> = { [PropId.hymlz]: '魅力值', [PropId.hyqmd]: '亲密度' };

/** The text for a reward that a hero or a wife gets. */
function gainText({ id, count, values: [owner] }: Item): string {
  const ofWife = wifeGains[id ?? 0];
  const name = (ofWife ? tables.girlConfig : tables.guestConfig)[Number(owner)]?.name ?? '';
  return `${name}${ofWife ? qvConcatText(ofWife) : PropItem.getPropName(id ?? 0)}+${count ?? 0}`;
}

/** Shows how a fight, or a run through several waves, has ended, until the player taps. */
export class AggressFightResultUI extends AggressFightResultPageUI implements PageHooks {
  #next: Notice | undefined;

  constructor() {
    super();
    this.onTap(() => sendNotification(SceneCommand.CLOSE_AGGRESS_FIGHT_RESULT));
  }

  onShow(report: BodyOf<'AGGRESS_FIGHT_RESULT'>): void {
    const { score, exp, rewards } = report.result;
    this.#next = report.command;
    showOutcome(this, report.type !== 'aggress' || !!report.result.win, 'bg_aggress_fight_success_png', false);
    this.nameLab.text =
      report.type === 'aggress'
        ? `${qvConcatText('成功讨伐第_any_波犯人', report.batch)}\u00a0\u00a0${report.npcName}`
        : qvConcatText('成功一键讨伐_any_波犯人，获得以下奖励', report.result.winNum ?? 0);
    const gains = rewards.filter(({ values }) => values.length).map(gainText);
    const items = rewards.filter(({ values }) => !values.length);
    this.#showTexts([`${qvConcatText('讨伐分数')}+${score ?? 0}`, `${qvConcatText('政绩')}+${exp ?? 0}`, ...gains]);
    showGrid(this.list, items);
    this.list.set({ y: this.rewardList.height + gridGap, height: items.length ? this.list.height + underIcons : 1 });
    this.resultBox.height = Math.min(this.list.y + this.list.height + frame, highest);
    this.panel.scroll = 0;
  }

  #showTexts(texts: readonly string[]): void {
    for (const old of this.rewardList.children) old.dispose();
    for (const [i, text] of texts.entries()) {
      const place = { x: (i % 2) * (cell.width + gridGap), y: Math.floor(i / 2) * (cell.height + gridGap) };
      const label = this.rewardList
        .add(Box, { ...place, ...cell })
        .add(Label, { centerX: 0, centerY: 0, fontSize: 40, color: '#47ff00' });
      fitText(label, text, cell.width);
    }
    this.rewardList.height = spanOf(Math.ceil(texts.length / 2), cell.height);
  }

  onDismiss(): void {
    const next = this.#next;
    this.#next = undefined;
    if (next) sendNotification(next);
  }
}
