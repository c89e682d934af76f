import { shopItems, shopPacks } from '../../../content/config/shop.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { dayOf, endOfDay, kept, keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { pay, receive, resources, type Stack } from './purse.ts';
import { vipLevel } from './recharge.ts';

const DAY = 86_400;
/** The gift packs leave the shelves this long before the week is over: on Sunday evening. */
const CLOSED = 7200;

/** Days since a Monday. */
const weekday = (time: number): number => (dayOf(time) + 3) % 7;
const endOfSale = (time: number): number => endOfDay(time) + (6 - weekday(time)) * DAY - CLOSED;

/** How many of each entry a player has bought. */
type Bought = Record<number, number>;
const today = keptToday('shop', (): Bought => ({}));
const packs = kept('shopPacks', () => ({ until: 0, bought: {} as Bought }));

function thisWeek(player: Player): Bought {
  const week = packs(player);
  const until = endOfSale(player.now);
  if (week.until !== until) Object.assign(week, { until, bought: {} });
  return week.bought;
}

const left = (limit: number, bought: Bought, id: number): number => (limit < 0 ? -1 : limit - (bought[id] ?? 0));

interface Offer {
  readonly id: number;
  readonly gold: number;
  readonly vipLevel: number;
  readonly limit: number;
  readonly items: readonly Stack[];
}

/** Gives what was paid for, and answers with the entry's number. */
function buy(player: Player, offer: Offer | undefined, bought: Bought, count: number): string {
  if (!offer || !count) return refuse(Code.INVALID_ID);
  const { id, gold, limit, items } = offer;
  if (vipLevel(player) < offer.vipLevel) refuse(Code.VIP_LEVEL_NO_ENOUGH);
  if (limit >= 0 && left(limit, bought, id) < count) refuse(Code.STORE_ITEM_NO_ENOUGH);
  pay(player, { id: resources.gold, count: gold * count });
  bought[id] = (bought[id] ?? 0) + count;
  receive(player, ...items.map((item) => ({ id: item.id, count: item.count * count })));
  did(player, 'storeBuy', count);
  return String(id);
}

export const shopFeature: Feature = {
  records: {
    storeData: (player) => {
      const ends = endOfSale(player.now);
      const isOpen = player.now < ends;
      return {
        storeItems: shopItems.map(({ id, itemID, gold, perDay, vipLevel }) => {
          return { id, itemId: itemID, gold, vipLevel, buyCount: left(perDay, today(player), id) };
        }),
        storeGifts: (isOpen ? shopPacks : []).map(({ id, name, gold, perWeek, vipLevel, items }) => {
          return { id, name, price: gold, buyCount: left(perWeek, thisWeek(player), id), items, vipLevel };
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
      return buy(player, offer, today(player), count ?? 0);
    },
    [Action.GET_STORE_GIFT]: (player, { id, count }) => {
      const pack = player.now < endOfSale(player.now) ? shopPacks.find((each) => each.id === id) : undefined;
      return buy(player, pack && { ...pack, limit: pack.perWeek }, thisWeek(player), count ?? 0);
    },
  },
};
