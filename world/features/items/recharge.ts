import { type Gift, vipGifts } from '../../../content/config/gift.ts';
import { goldPacks, monthCard, yearCard, type GoldCard } from '../../../content/config/shopPayment.ts';
import { wives } from '../../../content/config/girl.ts';
import { vipLevels } from '../../../content/config/vip.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { deedsToday, did } from '../../deeds.ts';
import { dayOf, kept, momentOf } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { career } from '../home/career.ts';
import { addHero } from '../heroes/heroes.ts';
import { receive, resources } from './purse.ts';
import { addWife } from '../household/wives.ts';

/** The rank from which officials may accept presents for their VIP level. */
const GIFTS_FROM_RANK = 2;

/** The wife who comes with a high VIP level. It has no presents that bring her, so she joins as soon as the player reaches it. */
const PATRONESS = 2024;

export const recharge = kept('recharge', () => ({
  /** All gold that the player has ever bought. It decides his VIP level. */
  charged: 0,
  /** The packs that he has bought at least once. */
  packs: [] as number[],
  /** When each card ends: the day on which it was bought is its first, and it lasts until a midnight. */
  cards: {} as Record<number, number>,
  /** The VIP levels whose rewards he has claimed. */
  rewarded: [] as number[],
}));

const cards = [
  [monthCard, 'monthCard'],
  [yearCard, 'yearCard'],
] as const;

export function vipLevel(player: Player): number {
  const { charged } = recharge(player);
  return Object.values(vipLevels).filter(({ charge }) => charge <= charged).length;
}

/** Gives a player the people and items of a gift. */
export function hand(player: Player, { heroID, girlID, items }: Gift): void {
  if (heroID) addHero(player, heroID);
  if (girlID) addWife(player, girlID);
  receive(player, ...items);
}

/** Completes the daily task of each card that is valid. With that task the player gets the card's daily gold. */
function presentCards(player: Player): void {
  for (const [{ id }, deed] of cards) {
    if ((recharge(player).cards[id] ?? 0) > player.now && !deedsToday(player)[deed]) did(player, deed);
  }
}

/** Gives a player what he has paid for. */
export function paid(player: Player, id: number): void {
  const facts = recharge(player);
  const card = cards.map(([each]) => each).find((each) => each.id === id);
  const pack = card ?? goldPacks.find((each) => each.id === id) ?? refuse(Code.INVALID_ID);
  const isFirst = !card && !facts.packs.includes(id);
  receive(player, { id: resources.gold, count: isFirst ? 2 * pack.gold : pack.gold });
  if (isFirst) facts.packs.push(id);
  if (card) facts.cards[id] = momentOf(dayOf(Math.max(player.now, facts.cards[id] ?? 0)) + card.days);
  presentCards(player);
  facts.charged += pack.gold;
  if (vipLevel(player) >= Number(wives[PATRONESS]!.unlock.value)) addWife(player, PATRONESS);
  if (!deedsToday(player).goldCharged) did(player, 'chargeDay');
  did(player, 'goldCharged', pack.gold);
  player.tell(Response.NEW_PAYMENT, { id });
}

function cardRecord(player: Player, { id, price, gold, dailyGold, days }: GoldCard) {
  const ends = recharge(player).cards[id] ?? 0;
  return {
    id,
    price: price.rmb,
    rewardGold: gold,
    dailyGold,
    validDays: days,
    bought: ends > player.now,
    // A second less, because the page shows the last day on which the card is valid.
    expireAt: Math.max(0, Math.round(ends) - 1),
  };
}

export const rechargeFeature: Feature = {
  standings: { vipLevel },
  records: {
    paymentData: (player) => ({
      golds: goldPacks.map(({ id, gold, price }) => ({
        id,
        gold,
        price: price.rmb,
        bought: recharge(player).packs.includes(id),
      })),
      monthCard: cardRecord(player, monthCard),
      yearCard: cardRecord(player, yearCard),
      show: true,
    }),
    vipData: (player) => ({
      level: vipLevel(player),
      currentCharge: recharge(player).charged,
      levelRewards: Object.entries(vipGifts).map(([level, { heroID = 0, girlID = 0, items }]) => ({
        id: Number(level),
        level: Number(level),
        gotten: recharge(player).rewarded.includes(Number(level)),
        heroID,
        girlID,
        items,
      })),
      getRewardsNeedCareerLevel: GIFTS_FROM_RANK,
      levelDatas: Object.entries(vipLevels).map(([level, { charge }]) => ({
        id: Number(level),
        level: Number(level),
        needCharge: charge,
      })),
    }),
  },
  eachDay: presentCards,
  requests: {
    [Action.GET_VIP_REWARDS]: (player, { level }) => {
      const gift = vipGifts[level ?? 0] ?? refuse(Code.INVALID_ID);
      const { rewarded } = recharge(player);
      if (vipLevel(player) < level!) refuse(Code.VIP_LEVEL_NO_ENOUGH);
      if (career(player).rank < GIFTS_FROM_RANK) refuse(Code.LEVEL_NO_ENOUGH);
      if (rewarded.includes(level!)) refuse(Code.ALREADY_GOTTEN);
      rewarded.push(level!);
      hand(player, gift);
    },
  },
};
