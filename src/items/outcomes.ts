import { Code, type Status } from '../../content/proto/messages.ts';
import { UnionCommand } from '../alliance/UnionCommand.ts';
import { succeeded } from '../app/answers.ts';
import { PropId } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { tables } from '../app/tables.ts';
import { qvConcatText } from '../app/text.ts';
import { FightGuestSelectDialogMediator } from '../campaign/boss/FightGuestSelectDialogMediator.ts';
import { RestaurantCommand } from '../gatherings/RestaurantCommand.ts';
import { PublicFunUIMediator } from '../home/affairs/PublicFunUIMediator.ts';
import { StewardUIMediator } from '../home/steward/StewardUIMediator.ts';
import { ChildrenUIMediator } from '../household/children/ChildrenUIMediator.ts';
import { AwardUIMediator } from '../household/wives/AwardUIMediator.ts';
import { type Notice, sendNotification } from '../mvc/index.ts';
import { ChangeNameDialogUIMediator } from '../ui/common/dialogs/ChangeNameDialogUIMediator.ts';
import { type ItemUseOutcome, sayOutcome } from './ItemUseOutcome.ts';
import { type ItemUse, PropUseParams, PropUseType } from './PropCommand.ts';
import { PropGuestSelectDialogMediator } from './bag/PropGuestSelectDialogMediator.ts';
import { PropUIMediator } from './bag/PropUIMediator.ts';

const { CLOSE_YAMUN_CHALLENGE_DIALOG, CLOSE_YAMUN_INFO_DIALOG, SHOW_YAMUN_FIGHT_START } = SceneCommand;

type Receiver = (status: Status, use: ItemUse) => void;
type Words = (use: ItemUse) => string;

/** The outcome of a use. A success without words of its own passes on the server's text. */
const outcomeOf = (status: Status, words = status.desc ?? ''): ItemUseOutcome =>
  succeeded(status) ? words : { message: qvConcatText('使用道具失败'), isfail: true };

const restored = (): string => qvConcatText('恢复成功');
const more =
  (what: string): Words =>
  ({ count }) =>
    `${qvConcatText(what)} +${count}`;

/** Sends the outcome to the page that shows it. */
const to =
  (notice: Notice<ItemUseOutcome>, words?: Words): Receiver =>
  (status, use) =>
    sendNotification(notice, outcomeOf(status, words?.(use)));

/**
 * Sends these notices after a success, to open or close pages. Without any the player sees the success by the changed records
 * alone. A failure is always told.
 */
const leadsTo =
  (...pages: readonly Notice[]): Receiver =>
  (status) => {
    if (!succeeded(status)) return sayOutcome(outcomeOf(status));
    for (const page of pages) sendNotification(page);
  };

const toNursery: Receiver = (status, use) => {
  sendNotification(ChildrenUIMediator.NURSERY_UPDATE);
  to(ChildrenUIMediator.SHOW_CHILDREN_AWARD_TWEEN, restored)(status, use);
};

/** A battle order lets a hero fight again, in the place that comes with the use. */
const toBattle: Receiver = (status, { params }) => {
  const [outcome, place] = [outcomeOf(status, restored()), params?.[0]];
  if (place === PropUseParams.Dungeon) sayOutcome(outcome);
  else if (place === PropUseParams.UnionDungeon) sendNotification(UnionCommand.RECOVER_STATUS, outcome);
  else sendNotification(FightGuestSelectDialogMediator.RECOVER_STATUS, outcome);
};

const byChance: Receiver = (status, lastUseItemData) =>
  sendNotification(SceneCommand.SHOW_AWARD_RAND, { lastUseItemData, data: outcomeOf(status) });

/** What the player can give to a wife of his choice. */
export const presents: readonly number[] = [PropId.mnx, PropId.fcx, PropId.mz, PropId.jz];
const { jfxz7p, jfxz6p, jfxz5p, jfxz4p, jfxz3p, jfxz2p, jfxz1p } = PropId;
/** Medals that give a hero, chosen at random, experience for his skills or for his books. */
export const medals: readonly number[] = [jfxz7p, jfxz6p, jfxz5p, jfxz4p, jfxz3p, jfxz2p, jfxz1p];
const { jnjys, sjjys, huan, du, qmxn, mlxn, wryb, bpyb, npyb } = PropId;

/** What happens after the use of certain items. */
const ways: readonly (readonly [Receiver, ...items: number[]])[] = [
  [toNursery, PropId.hld],
  [to(PublicFunUIMediator.SHOW_AFFAIR_AWARD_TWEEN, more('处理政务次数')), PropId.zwl],
  [to(StewardUIMediator.SHOW_STEWARD_AWARD_TWEEN, more('征收次数')), PropId.zsl],
  [to(AwardUIMediator.SHOW_WIFE_AWARD_TWEEN), ...presents],
  [toBattle, PropId.czl],
  [leadsTo(CLOSE_YAMUN_CHALLENGE_DIALOG, CLOSE_YAMUN_INFO_DIALOG, SHOW_YAMUN_FIGHT_START), PropId.zbl],
  [leadsTo(SHOW_YAMUN_FIGHT_START), PropId.csl],
  [to(RestaurantCommand.RECOVER_STATUS, restored), PropId.yhqj],
  [(status) => sendNotification(ChangeNameDialogUIMediator.HANDLE_USE_ITEM_STATUS, status), PropId.gmk],
  [byChance, jnjys, sjjys, huan, du, qmxn, mlxn, wryb, bpyb, npyb, ...medals],
];
const byItem = new Map(ways.flatMap(([receiver, ...items]) => items.map((item) => [item, receiver] as const)));

/** What happens after the use of all other items, by their `usage` in the item table. */
const byUsage = {
  [PropUseType.NULL]: leadsTo(),
  [PropUseType.USE]: to(PropUIMediator.SHOW_PROP_AWARD_TWEEN),
  [PropUseType.USE_FOR_GUEST]: to(PropGuestSelectDialogMediator.SHOW_GUEST_AWARD_TWEEN),
  [PropUseType.FASHION]: leadsTo(),
} as const;

/** Tells what a use has brought, or that it failed, where the player looks for it. */
export function tellOutcome(status: Status, use: ItemUse): void {
  const item = tables.itemConfig[use.itemID];
  if (status.code === Code.NO_GIRL) sendNotification(PropUIMediator.NO_GIRL_STATUS);
  else if (item) (byItem.get(use.itemID) ?? byUsage[item.usage])(status, use);
}
