import { Action, ActivityRankingList, Response, StoreActivityItem } from '../../content/proto/messages.ts';
import { oneOf } from '../../world/chance.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import type { Parts } from '../../world/records.ts';
import { dearestFirst } from './fights.ts';
import { type Chore, type Greedy, repeat, type Whole } from './Greedy.ts';

type Activities = Whole<NonNullable<Parts['activityData']>>;
const { USER, UNION } = ActivityRankingList.Type;
const named = ({ type, id }: { type: string; id: number }) => ({ activityType: type, activityID: id });

function claimRank(
  me: Greedy,
  race: Activities['rankActivities'][number] | Activities['storeActivities'][number] | Activities['unionRankActivities'][number],
  type: ActivityRankingList.Type,
  bands: readonly { endRank: number }[],
): void {
  if (race.info.remainTime) return;
  const lists = me.peek(Action.GET_ACTIVITY_RANKING_LIST, Response.ACTIVITY_RANKING_LIST, { ...named(race), type });
  const rank = type === USER ? lists.userRank.myRank : lists.myUnionUserRank?.myRank && lists.unionRank.myRank;
  if (rank && rank <= bands.at(-1)!.endRank) me.ask(Action.ACTIVITY_RANKING_LIST_GET_REWARD, { ...named(race), type });
}

function joinEvent(me: Greedy, event: Activities['storeActivities'][number]): void {
  const { COIN, GOLD } = StoreActivityItem.BuyType;
  const activityID = event.id;
  if (event.info.remainTime > 600 && !event.activeRemainTime) {
    for (const { id: itemID, buyType, price, remainBuyCount } of event.storeItems.toReversed()) {
      const affords = () => (buyType === COIN ? me.has('银两') >= price : buyType === GOLD && me.affords(10 * price));
      for (let left = remainBuyCount; left > 0 && affords(); left--)
        me.ask(Action.STORE_ACTIVITY_BUY_ITEM, { activityID, itemID });
      repeat(me.has(itemID), () => me.ask(Action.STORE_ACTIVITY_USE_ITEM, { activityID, itemID }));
    }
  }
  if (!event.userRankRewardGotten) claimRank(me, event, USER, event.userRankRewards);
  if (!event.unionRankRewardGotten) claimRank(me, event, UNION, event.unionRankRewards);
  // He spends his credit only after the event's end, when he knows how much it is.
  let credit = event.info.remainTime ? 0 : event.credit;
  for (const { id, needCredit, remainBuyCount } of dearestFirst(event.creditItems, (good) => good.needCredit)) {
    const times = Math.min(remainBuyCount, Math.floor(credit / needCredit));
    repeat(times, () => me.ask(Action.BUY_ACTIVITY_CREDIT_ITEM, { ...named(event), id }));
    credit -= times * needCredit;
  }
}

export const takePart: Chore = (me) => {
  const all = me.look('activityData');
  const alive = <One extends { info: { isDead: boolean } }>(list: readonly One[]) => list.filter(({ info }) => !info.isDead);

  for (const ladder of alive(all.timeActivities))
    for (const { id, canGet, gotten } of ladder.targets)
      if (canGet && !gotten) me.ask(Action.GET_ACTIVITY_REWARDS, { ...named(ladder), targetID: id });
  for (const ladder of alive(all.unionChargeActivities)) {
    for (const { id: targetID } of ladder.targets.filter(({ canGet, gotten }) => canGet && !gotten)) {
      const asked = { activityID: ladder.id, targetID };
      const { records, limit } = me.peek(Action.UNION_CHARGE_ACTIVITY_GET_RECORDS, Response.UNION_CHARGE_ACTIVITY_RECORDS, asked);
      if (records.length < limit) me.ask(Action.GET_ACTIVITY_REWARDS, { ...named(ladder), targetID });
    }
  }
  for (const race of alive(all.rankActivities)) if (!race.rewardGotten) claimRank(me, race, USER, race.rankRewards);
  for (const race of alive(all.unionRankActivities)) if (!race.rewardGotten) claimRank(me, race, UNION, race.unionRankRewards);
  for (const event of alive(all.storeActivities)) joinEvent(me, event);
  for (const offer of alive(all.heroActivities)) {
    const next = offer.heroes.find(({ hero, needItemCount }) => !heroes(me)[hero.id] && me.has(offer.itemID) >= needItemCount);
    if (next) me.ask(Action.GET_ACTIVITY_REWARDS, { ...named(offer), targetID: next.id });
  }
  for (const { id, remainChances, rewards } of alive(all.lotteryActivities))
    repeat(remainChances, () => me.ask(Action.GET_LOTTERY_ACTIVITY_REWARD, { activityID: id, item: oneOf(rewards) }));
};
