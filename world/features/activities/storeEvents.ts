import { GOLD_FOR_A_TOOL, storeCreditGoods, storeLoot, type Tool } from '../../../content/config/activityPrizes.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { ActivityRankingList, Code, Response, StoreActivityItem } from '../../../content/proto/messages.ts';
import { HOUR, isWithin, opening } from '../../calendar.ts';
import { oneOf } from '../../chance.ts';
import { buy, type Good, leftOf } from '../../exchange.ts';
import { kept } from '../../facts.ts';
import { peopleOf } from '../../people/people.ts';
import { nameOf } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { count, pay, receive, resources } from '../items/purse.ts';
import { allianceBands, allianceRanking, hasTaken, playerBands, playerRanking } from './races.ts';
import { shareOf } from './scores.ts';
import { hoursOf, type Throw, throwsOf, toolsOf } from './throws.ts';
import { headOf, type Turn } from './turns.ts';

const { USER, UNION } = ActivityRankingList.Type;
/** How many places of the ranking and how many news the boss's page shows. */
const [PLACES, NEWS] = [20, 8];

const toolOf = (turn: Turn, id: number | null) => toolsOf(turn.id).find((tool) => tool.id === id) ?? refuse(Code.INVALID_ID);
const currencies: { readonly [Sold in Tool['sold']]?: number } = { COIN: resources.coin, GOLD: resources.gold };

const goods: readonly Good[] = storeCreditGoods.map(({ item, credit, limit }, index) => ({
  id: index + 1,
  price: credit,
  limit,
  items: [{ id: itemID(item), count: 1 }],
}));

/** Credit that the player hadn't spent when an event's page was gone. He can spend it at the next event. */
const savings = kept('storeSavings', () => ({ credit: 0 }));
function creditOf(player: Player, turn: Turn): number {
  const { score, spent } = shareOf(player, turn);
  return savings(player).credit + score - spent;
}
export const saveCredit = (player: Player, turn: Turn): void => void (savings(player).credit = creditOf(player, turn));

/** An event's part of the record. The tools are items in the bag, so those that are left can be used at the next event. */
export function storeRecord(player: Player, turn: Turn) {
  const share = shareOf(player, turn);
  const hours = hoursOf(turn);
  const next = opening(hours, player.now);
  return {
    ...headOf(player, turn),
    dailyStartTime: hours.startTime,
    dailyEndTime: hours.endTime,
    activeRemainTime: isWithin(next, player.now) ? 0 : new Moment(next.from),
    storeItems: toolsOf(turn.id).map((tool) => ({
      id: tool.id,
      score: tool.score,
      buyType: StoreActivityItem.BuyType[tool.sold],
      price: tool.price,
      remainBuyCount: leftOf(tool, share.tools),
    })),
    hadItems: toolsOf(turn.id).map(({ id }) => ({ id, count: count(player, id) })),
    credit: creditOf(player, turn),
    creditItems: goods.map((good) => ({
      id: good.id,
      itemID: good.items[0]!.id,
      needCredit: good.price,
      remainBuyCount: leftOf(good, share.goods),
    })),
    userRankRewards: playerBands(turn),
    userRankRewardGotten: hasTaken(player, turn, USER),
    unionRankRewards: allianceBands(turn),
    unionRankRewardGotten: hasTaken(player, turn, UNION),
  };
}

/** The latest throws of real players, by server and event. */
const thrown = kept('storeThrows', (): Record<string, Throw[]> => ({}));
const throwsIn = (player: Player, { id }: Turn): Throw[] => (thrown(player.world)[`${player.server} ${id}`] ??= []);

function newsOf(player: Player, turn: Turn): Throw[] {
  const others = peopleOf(player).flatMap((person) => throwsOf(person, turn).last ?? []);
  const lately = [...others, ...throwsIn(player, turn)].filter(({ time }) => time >= Math.max(turn.from, player.now - HOUR));
  return lately.toSorted((a, b) => b.time - a.time).slice(0, NEWS);
}

/** What the boss page shows: the event with its rankings and news. */
function fullRecord(player: Player, turn: Turn) {
  const { info, activeRemainTime, ...record } = storeRecord(player, turn);
  const left = (time: Moment | number): number => (time instanceof Moment ? time.at - player.now : time);
  return {
    ...record,
    info: { ...info, remainTime: left(info.remainTime) },
    activeRemainTime: left(activeRemainTime),
    userRank: playerRanking(player, turn, undefined, PLACES),
    unionRank: allianceRanking(player, turn),
    news: newsOf(player, turn),
  };
}

export const tellOfEvent = (player: Player, turn: Turn): void => player.tell(Response.STORE_ACTIVITY, fullRecord(player, turn));

export function buyTool(player: Player, turn: Turn, id: number | null): void {
  if (player.now >= turn.until) refuse(Code.ACTIVITY_END);
  const tool = toolOf(turn, id);
  const currency = currencies[tool.sold] ?? refuse(Code.INVALID_ID);
  const charge = (price: number) => pay(player, { id: currency, count: price });
  buy(player, { ...tool, items: [{ id: tool.id, count: 1 }] }, { bought: shareOf(player, turn).tools, charge });
}

/**
 * Gives the event's best tool for every so much gold that a player buys while it runs. A remainder counts towards the next tool.
 */
export function presentTools(player: Player, turn: Turn, gold: number): void {
  const share = shareOf(player, turn);
  const earned = (charged: number): number => Math.floor(charged / GOLD_FOR_A_TOOL);
  const due = earned(share.charged + gold) - earned(share.charged);
  share.charged += gold;
  if (due) receive(player, { id: toolsOf(turn.id).find(({ sold }) => sold === 'CHARGE')!.id, count: due });
}

export function throwTool(player: Player, turn: Turn, id: number | null): void {
  if (player.now >= turn.until) refuse(Code.ACTIVITY_END);
  if (!isWithin(opening(hoursOf(turn), player.now), player.now)) refuse(Code.ACTIVITY_NOT_ACTIVE);
  const tool = toolOf(turn, id);
  pay(player, { id: tool.id, count: 1 });
  shareOf(player, turn).score += tool.score;
  const loot = storeLoot[turn.id]![toolsOf(turn.id).findIndex((each) => each.id === id)]!;
  const reward = { id: itemID(oneOf(loot)), count: 1 };
  receive(player, reward);
  const throws = throwsIn(player, turn);
  throws.unshift({ time: player.now, userName: nameOf(player), itemID: tool.id, rewardItemID: reward.id });
  throws.splice(NEWS);
  const result = { score: tool.score, credit: tool.score, reward, storeActivity: fullRecord(player, turn) };
  player.tell(Response.STORE_ACTIVITY_USE_ITEM_RESULT, result);
}

/** Spends credit, which is possible as long as the event's page is there. */
export function exchangeCredit(player: Player, turn: Turn, id: number | null) {
  const share = shareOf(player, turn);
  const charge = (price: number) => (share.spent += price <= creditOf(player, turn) ? price : refuse(Code.NO_ENOUGH));
  return buy(player, goods[(id ?? 0) - 1], { bought: share.goods, charge });
}
