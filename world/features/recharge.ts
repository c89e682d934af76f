import { goldPacks, monthCard, yearCard, type GoldCard } from '../../content/config/shopPayment.ts';
import { vipGifts } from '../../content/config/gift.ts';
import { vipLevels } from '../../content/config/vip.ts';
import { Response } from '../../content/proto/messages.ts';
import { deedsToday, did } from '../deeds.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { receive, resources } from './purse.ts';

const DAY = 86_400;

export const recharge = kept('recharge', () => ({
  /** Gold bought in all: it makes the VIP level. */
  charged: 0,
  /** The packs that were bought before. */
  packs: [] as number[],
  /** When each card ends. */
  cards: {} as Record<number, number>,
  /** VIP levels whose rewards are taken. */
  rewarded: [] as number[],
}));

export const vipLevel = (player: Player): number =>
  Object.values(vipLevels).filter(({ charge }) => charge <= recharge(player).charged).length;

/** A payment has come in. */
export function paid(player: Player, id: number): void {
  const facts = recharge(player);
  const card = [monthCard, yearCard].find((each) => each.id === id);
  const pack = card ?? goldPacks.find((each) => each.id === id);
  if (!pack) throw new Error(`Nothing with the number ${id} is for sale`);
  const isFirst = !card && !facts.packs.includes(id);
  receive(player, { id: resources.gold, count: isFirst ? 2 * pack.gold : pack.gold });
  if (isFirst) facts.packs.push(id);
  if (card) facts.cards[id] = Math.max(player.now, facts.cards[id] ?? 0) + card.days * DAY;
  facts.charged += pack.gold;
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
    expireAt: Math.round(ends),
  };
}

export const rechargeFeature: Feature = {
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
      getRewardsNeedCareerLevel: 0,
      levelDatas: Object.entries(vipLevels).map(([level, { charge }]) => ({
        id: Number(level),
        level: Number(level),
        needCharge: charge,
      })),
    }),
  },
};
