import { academyConf } from '../../content/config/academy.ts';
import { Action, Response, UnionConstruction, UnionDungeon } from '../../content/proto/messages.ts';
import { measure } from '../../world/measures.ts';
import { shopFor } from './bag.ts';
import { dearestFirst, rested } from './fights.ts';
import { best, type Chore } from './Greedy.ts';

/** With so much spare gold he buys the food for a banquet. */
const FEAST_FROM_GOLD = 500;

const serveAlliance: Chore = (me) => {
  const { isUnlocked, union, constructionData, store, contributions } = me.look('unionData');
  if (!union) return isUnlocked ? me.ask(Action.RANDOM_JOIN_UNION) : undefined;
  const { LOW, MIDDLE, ITEM, GREAT_ITME } = UnionConstruction.ID;
  const work = [GREAT_ITME, ITEM, MIDDLE, LOW]
    .map((wanted) => constructionData.constructions.find(({ id }) => id === wanted)!)
    .find(({ id, needItem }) => (id === MIDDLE ? me.affords(needItem.count) : me.has(needItem.id) >= needItem.count));
  if (work && !constructionData.today) me.ask(Action.CONSTRUCT_UNION, { id: work.id });

  const goods = dearestFirst(store.goods, ({ needContributions }) => needContributions).filter(({ isUnlocked }) => isUnlocked);
  const good = goods.find(({ remainBuyTimes, needContributions }) => remainBuyTimes && needContributions <= contributions);
  // He saves until he can afford what is dearer than two thirds of the goods.
  const isRich = contributions >= goods[Math.floor(goods.length / 3)]!.needContributions;
  if (good && (isRich || me.mustDo('allianceExchange'))) me.ask(Action.BUY_UNION_STORE_GOOD, { goodID: good.id });
};

const strikeBosses: Chore = (me) => {
  if (!measure(me, 'allianceMember')) return;
  for (const heroID of rested(me, 'union_dungeon')) {
    const boss = me
      .peek(Action.GET_UNION_DUNGEONS, Response.UNION_DATA)
      .union.dungeons.findLast(({ status }) => status === UnionDungeon.Status.RUN);
    if (!boss) return;
    me.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: boss.id, heroID });
  }
};

const dineOut: Chore = (me) => {
  if (me.has('宴会请柬')) me.use('宴会请柬', { count: me.has('宴会请柬') });
  const { banquets, remainAttendTimes, gifts } = me.look('banquetData');
  const gift = me.has('宴会贺礼') ? gifts[2]! : gifts[0]!;
  if (!remainAttendTimes || !me.affords(gift.item.count)) return;
  // The latest banquet has most free seats.
  const banquetID = banquets?.at(-1)?.id;
  if (!banquetID) return;
  const { seats } = me.peek(Action.GET_BANQUET_INFO, Response.BANQUET, { banquetID });
  const seat = seats.find(({ guestID }) => !guestID);
  if (seat && !seats.some(({ guestID }) => guestID === me.num))
    me.ask(Action.ATTEND_BANQUET, { banquetID, seatID: seat.id, giftID: gift.id });
};

const entertain: Chore = (me) => {
  const { store, myBanquetID, types, credit } = me.look('banquetData');
  if (!store) return;
  const [home] = types;
  if (!myBanquetID && !me.has(home!.needItems[0]!.id) && me.affords(FEAST_FROM_GOLD)) shopFor(me, '家宴食盒');
  const kind = types.findLast(({ needItems, needGold }) => needItems.every(({ id }) => me.has(id)) && me.affords(needGold));
  if (myBanquetID) me.peek(Action.GET_BANQUET_INFO, Response.BANQUET, { banquetID: myBanquetID });
  else if (kind) me.ask(Action.HOST_BANQUET, { type: kind.id, public: true });
  const good = dearestFirst(store.goods, ({ needCredit }) => needCredit).find(
    (each) => each.remainBuyTimes && each.needCredit <= credit,
  );
  if (good) me.ask(Action.BUY_BANQUET_CREDIT_GOOD, { goodID: good.id });
};

const attendAcademy: Chore = (me) => {
  if (measure(me, 'careerLevel') < academyConf.unlockCareerLevel) return;
  const { hasResult, exp, books, bookLevel, myGroupID, cooldownRemain, groups } = me.look('academyData');
  if (hasResult) me.ask(Action.GET_ACADEMY_RESULT);
  if (exp >= (books[bookLevel]?.needExp ?? Infinity)) me.ask(Action.UPGRADE_ACADEMY_BOOK);
  if (myGroupID || cooldownRemain || bookLevel === books.length) return;
  if (me.has('翰林令牌')) return me.ask(Action.CREATE_ACADEMY_GROUP);
  const open = groups.filter(({ seats }) => seats.some(({ hasUser }) => !hasUser));
  const group = best(open, ({ remainTime, expRate }) => remainTime * expRate);
  if (!group) return;
  me.ask(Action.ATTEND_ACADEMY_GROUP, { groupID: group.id, seatID: group.seats.find(({ hasUser }) => !hasUser)!.id });
  if (me.has('黄马褂') && me.look('academyData').myGroupID) me.ask(Action.ACADEMY_SEAT_PROTECT);
};

export const company = [serveAlliance, strikeBosses, dineOut, entertain, attendAcademy];
