import { Code, OpenUnionDungeon, Union } from '../../../content/proto/messages.ts';
import { sayUntilRead, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { AllianceCopyStartTypeDialogUI } from '../../layouts/alliance/dungeon/AllianceCopyStartTypeDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceCopyDialogMediator } from './AllianceCopyDialogMediator.ts';
import { bossName } from './bosses.ts';

const purses = [
  {
    type: OpenUnionDungeon.Type.FORTUNE,
    icon: 'gd_icon_alliance_money_png',
    words: {
      title: '联盟财富开启',
      need: '所需财富',
      held: '当前财富',
      noRight: '仅盟主、副盟主可用财富开启',
      short: '费用不足',
    },
    lowestJob: Union.Job.JOB_VICE_PRESIDENT,
    price: 'openNeedFortune',
    held: () => retrieveProxy(UnionProxy).data?.union?.fortune ?? 0,
  },
  {
    type: OpenUnionDungeon.Type.GOLD,
    icon: `item_${PropId.gold}_png`,
    words: {
      title: '元宝开启',
      need: '所需元宝',
      held: '当前元宝',
      noRight: '仅盟主、副盟主及精英可元宝开启',
      short: '元宝不足',
    },
    lowestJob: Union.Job.JOB_ELITE,
    price: 'openNeedGold',
    held: () => ownAmount('gold'),
  },
] as const;
type Purse = (typeof purses)[number];

/** Opens a boss, with the alliance's wealth or with the member's own gold. */
export class AllianceCopyStartTypeDialog extends AllianceCopyStartTypeDialogUI implements PageHooks {
  #dungeonID = 0;
  readonly #rows = this.list.of<Purse>({
    build: (cell, purse) => cell.btn.onTap(() => void this.#startCopy(purse())),
    render: (cell, purse) => {
      cell.moneyImg.skin = purse.icon;
      cell.title.qvKey = purse.words.title;
      cell.needTypeNameLabel.qvKey = purse.words.need;
      cell.needCountLabel.text = this.#priceIn(purse);
      cell.currentTypeNameLabel.qvKey = purse.words.held;
      cell.currentCountLabel.text = purse.held();
      cell.lineImg.visible = purse !== purses.at(-1);
    },
  });

  /** Closes the dialog if another member has opened the boss meanwhile. */
  onRenew(): void {
    if (retrieveProxy(UnionProxy).getCopyBoss(this.#dungeonID)?.status) void this.close();
    else this.onUpdate(this.#dungeonID);
  }
  onUpdate(dungeonID: BodyOf<'ALLIANCE_COPY_START_TYPE_DIALOG'>): void {
    this.#dungeonID = dungeonID;
    this.bossNameLabel.text = bossName(dungeonID);
    this.#rows.array = purses;
  }

  #priceIn({ price }: Purse): number {
    return retrieveProxy(UnionProxy).getCopyBoss(this.#dungeonID)?.[price] ?? 0;
  }

  async #startCopy(purse: Purse): Promise<void> {
    const { type, words, lowestJob } = purse;
    const price = this.#priceIn(purse);
    if ((retrieveProxy(UnionProxy).data?.job ?? Union.Job.JOB_MEMBER) > lowestJob) return toast(words.noRight, this);
    if (price > purse.held()) return toast(words.short, this);
    if (type === OpenUnionDungeon.Type.GOLD)
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '联盟;开启副本', needGold: price });
    const order = { dungeonID: this.#dungeonID, type };
    const status = await ask(this.list, UnionCommand.UNION_OPEN_UNION_DUNGEON_REQ, order);
    if (!succeeded(status)) return toastFailure('开启联盟副本失败', status, this, { [Code.UNION_DUNGEON_END]: '副本已结束' });
    sendNotification(AllianceCopyDialogMediator.UPDATE_DATA);
    sendNotification(AllianceUIMediator.UPDATE_DATA);
    const read = sayUntilRead(qvConcatText('开启成功'), this);
    lockUntil(this.list, read);
    void read.then(() => (order.dungeonID === this.#dungeonID ? this.close() : undefined));
  }
}
