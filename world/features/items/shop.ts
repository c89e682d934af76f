import { shopItems, shopPacks } from '../../../content/config/shop.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { type Bought, buy, type Good, leftOf } from '../../exchange.ts';
import { dayOf, kept, keptToday, momentOf } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { pay, resources } from './purse.ts';
import { vipLevel } from './recharge.ts';

/** Gift packs are sold until Sunday at this hour. */
const CLOSING_HOUR = 22;

/** Days since a Monday. */
const weekday = (time: number): number => (dayOf(time) + 3) % 7;
const endOfSale = (time: number): number => momentOf(dayOf(time) + 6 - weekday(time), CLOSING_HOUR);

const today = keptToday('shop', (): Bought => ({}));
const packs = kept('shopPacks', () => ({ until: 0, bought: {} as Bought }));

function thisWeek(player: Player): Bought {
  const week = packs(player);
  const until = endOfSale(player.now);
  if (week.until !== until) Object.assign(week, { until, bought: {} });
  return week.bought;
}

type Offer = Omit<Good, 'price'> & { readonly gold: number; readonly vipLevel: number };

/** Sells an offer, and returns its number for the answer. */
function sell(player: Player, offer: Offer | undefined, bought: Bought, count: number): string {
  if (!offer) return refuse(Code.INVALID_ID);
  if (vipLevel(player) < offer.vipLevel) refuse(Code.VIP_LEVEL_NO_ENOUGH);
  const charge = (gold: number) => pay(player, { id: resources.gold, count: gold });
  buy(player, { ...offer, price: offer.gold }, { bought, charge, count, soldOut: Code.STORE_ITEM_NO_ENOUGH });
  did(player, 'storeBuy', count);
  return String(offer.id);
}

export const shopFeature: Feature = {
  records: {
    storeData: (player) => {
      const ends = endOfSale(player.now);
      const isOpen = player.now < ends;
      return {
        storeItems: shopItems.map(({ id, itemID, gold, perDay, vipLevel }) => {
          return { id, itemId: itemID, gold, vipLevel, buyCount: leftOf({ id, limit: perDay }, today(player)) };
        }),
        storeGifts: (isOpen ? shopPacks : []).map(({ id, name, gold, perWeek, vipLevel, items }) => {
          return { id, name, price: gold, buyCount: leftOf({ id, limit: perWeek }, thisWeek(player)), items, vipLevel };
        }),
        remainTime: isOpen ? new Moment(ends) : 0,
        clear: !isOpen,
      };
    },
  },
  requests: {
    [Action.GET_STORE_ITEM]: (player, { id, count }) => {
      const entry = shopItems.find((each) => each.id === id);
      const offer = entry && { ...entry, limit: entry.perDay, items: [{ id: entry.itemID, count: 1 }] };
      return sell(player, offer, today(player), count ?? 0);
    },
    [Action.GET_STORE_GIFT]: (player, { id, count }) => {
      const pack = player.now < endOfSale(player.now) ? shopPacks.find((each) => each.id === id) : undefined;
      return sell(player, pack && { ...pack, limit: pack.perWeek }, thisWeek(player), count ?? 0);
    },
  },
};
