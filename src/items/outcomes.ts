import { Code, type Status } from '../../content/proto/messages.ts';
import { UnionCommand } from '../alliance/UnionCommand.ts';
import { readResults, say, succeeded, toast } from '../app/answers.ts';
import { PropId } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { tables } from '../app/tables.ts';
import { qvConcatText } from '../app/text.ts';
import { LevelCommand } from '../campaign/LevelCommand.ts';
import { RestaurantCommand } from '../gatherings/RestaurantCommand.ts';
import { PublicFunUIMediator } from '../home/affairs/PublicFunUIMediator.ts';
import { StewardUIMediator } from '../home/steward/StewardUIMediator.ts';
import { ChildrenCommand } from '../household/ChildrenCommand.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { isHeard, type Notice, sendNotification } from '../mvc/index.ts';
import { type Gain, gainRows } from '../ui/common/rewards.ts';
import { type ItemUse, PropUseParams } from './PropCommand.ts';
import { PropGuestSelectDialogMediator } from './PropGuestSelectDialogMediator.ts';

const { CLOSE_YAMUN_CHALLENGE_DIALOG, CLOSE_YAMUN_INFO_DIALOG, SHOW_YAMUN_FIGHT_START } = SceneCommand;

type Receiver = (status: Status, use: ItemUse) => void;

const failure = '使用道具失败';

/** What the player has got rises as rows of icons and amounts. */
const riseGains: Receiver = (status) => {
  if (!succeeded(status)) return toast(failure);
  sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: 540, y: 1000, ...gainRows(readResults<Gain>(status)) });
};

/** For a page that tells the gains in a way of its own. Where there is no such page, the player learns of them all the same. */
const shownBy =
  (notice: Notice<Status>): Receiver =>
  (status, use) =>
    isHeard(notice) ? sendNotification(notice, status) : riseGains(status, use);

/** For a page over which the player reads that it worked, or that it didn't. */
const saidBy =
  (notice?: Notice<string>, told: (use: ItemUse) => string = () => qvConcatText('恢复成功')): Receiver =>
  (status, use) => {
    const text = succeeded(status) ? told(use) : qvConcatText(failure);
    if (notice && isHeard(notice)) sendNotification(notice, text);
    else say(text);
  };
const more =
  (what: string) =>
  ({ count }: ItemUse): string =>
    `${qvConcatText(what)} +${count}`;

/** For a use that leads on to another page. */
const leadsTo =
  (...pages: readonly Notice[]): Receiver =>
  (status) => {
    if (!succeeded(status)) return toast(failure);
    for (const page of pages) sendNotification(page);
  };

/** For what the records tell by themselves. */
const quiet: Receiver = (status) => {
  if (!succeeded(status)) toast(failure);
};

const byChance: Receiver = (data, lastUseItemData) => sendNotification(SceneCommand.SHOW_AWARD_RAND, { lastUseItemData, data });

/** A battle order lets a hero fight again, in the place that comes with the use. */
const battles: Readonly<Record<string, Receiver>> = {
  [PropUseParams.Stage]: saidBy(LevelCommand.RECOVER_STATUS),
  [PropUseParams.UnionDungeon]: saidBy(UnionCommand.RECOVER_STATUS),
};

const { jfxz7p, jfxz6p, jfxz5p, jfxz4p, jfxz3p, jfxz2p, jfxz1p } = PropId;
const medals = [jfxz7p, jfxz6p, jfxz5p, jfxz4p, jfxz3p, jfxz2p, jfxz1p] as const;
const { jnjys, sjjys, huan, du, qmxn, mlxn, wryb, bpyb, npyb } = PropId;

/** Items whose outcome goes a way of its own. */
const ways: readonly (readonly [Receiver, ...items: number[]])[] = [
  [saidBy(ChildrenCommand.SHOW_CHILDREN_AWARD_TWEEN), PropId.hld],
  [saidBy(PublicFunUIMediator.SHOW_AFFAIR_AWARD_TWEEN, more('处理政务次数')), PropId.zwl],
  [saidBy(StewardUIMediator.SHOW_STEWARD_AWARD_TWEEN, more('征收次数')), PropId.zsl],
  [saidBy(RestaurantCommand.RECOVER_STATUS), PropId.yhqj],
  [(status, use) => (battles[use.params?.[0] ?? ''] ?? saidBy())(status, use), PropId.czl],
  [shownBy(WivesCommand.SHOW_WIFE_AWARD_TWEEN), PropId.mnx, PropId.mz, PropId.fcx, PropId.jz],
  [leadsTo(CLOSE_YAMUN_CHALLENGE_DIALOG, CLOSE_YAMUN_INFO_DIALOG, SHOW_YAMUN_FIGHT_START), PropId.zbl],
  [leadsTo(SHOW_YAMUN_FIGHT_START), PropId.csl],
  // The dialog in which the player writes his new name hears the answer itself.
  [() => {}, PropId.gmk],
  [byChance, jnjys, sjjys, huan, du, qmxn, mlxn, wryb, bpyb, npyb, ...medals],
];
const byItem = new Map(ways.flatMap(([receiver, ...items]) => items.map((item) => [item, receiver] as const)));

/** All others, by how the item table says that they are used. */
const byUsage = [quiet, riseGains, shownBy(PropGuestSelectDialogMediator.SHOW_GUEST_AWARD_TWEEN), quiet] as const;

/** Tells what a use has brought, or that it failed, where the player looks for it. */
export function tellOutcome(status: Status, use: ItemUse): void {
  const item = tables.itemConfig[use.itemID];
  if (!item) return;
  if (status.code === Code.NO_GIRL) toast('请先解锁红颜');
  else (byItem.get(use.itemID) ?? byUsage[item.usage])(status, use);
}
