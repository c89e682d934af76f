import { banquetGoods } from '../../../content/config/banquet.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { Code } from '../../../content/proto/messages.ts';
import { HOUR } from '../../calendar.ts';
import { chanceOf } from '../../chance.ts';
import { type Bought, buy, leftOf, less } from '../../exchange.ts';
import { kept, keptToday } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { pay, resources } from '../items/purse.ts';
import { host } from './hosts.ts';

const SHELVES = 9;
const RESTOCKED_EVERY = 6 * HOUR;
const [RENEWALS, RENEWAL_GOLD] = [5, 20];

const newStock = (delivery: number, renewals = 0) => ({ delivery, renewals, bought: {} as Bought });
const lastStock = kept('banquetStock', () => newStock(0));
const renewed = keptToday('banquetRenewals', () => ({ times: 0 }));

/** A player's present stock. Its goods follow from the number of the delivery, and from how often he has renewed it. */
function stockOf(player: Player) {
  const delivery = Math.floor(player.now / RESTOCKED_EVERY);
  return lastStock(player).delivery === delivery ? lastStock(player) : newStock(delivery);
}

/** The goods of the present stock. Their ids are never used again for others, so a late tap on old goods can't buy new ones. */
function goodsOf(player: Player) {
  const { delivery, renewals } = stockOf(player);
  const chance = chanceOf('credit shop', player.id, delivery, renewals);
  const left = [...banquetGoods];
  return Array.from({ length: SHELVES }, (_, shelf) => {
    const [item, credit, limit] = left.splice(Math.floor(chance.between(0, left.length)), 1)[0]!;
    const discount = chance.pick([0, 0, 0, 0, 9, 8, 7, 5]);
    return {
      id: (100 * delivery + renewals) * 10 + shelf + 1,
      price: (credit * (discount || 10)) / 10,
      limit,
      discount,
      items: [{ id: itemID(item), count: 1 }],
    };
  });
}

export function shopRecord(player: Player) {
  const { delivery, bought } = stockOf(player);
  return {
    goods: goodsOf(player).map((good) => ({
      id: good.id,
      itemID: good.items[0]!.id,
      needCredit: good.price,
      remainBuyTimes: leftOf(good, bought),
      discount: good.discount,
    })),
    goldRefreshRemain: RENEWALS - renewed(player).times,
    goldRefreshLimit: RENEWALS,
    refreshNeedGold: RENEWAL_GOLD,
    refreshRemainTime: new Moment((delivery + 1) * RESTOCKED_EVERY),
  };
}

export function buyGood(player: Player, goodID: number | null) {
  const { bought } = Object.assign(lastStock(player), stockOf(player));
  const good = goodsOf(player).find(({ id }) => id === goodID);
  return buy(player, good, { bought, charge: (price) => (host(player).credit = less(host(player).credit, price)) });
}

/**
 * If a delivery has come less than so many seconds ago, the player meant to replace the goods before it: he already has new ones.
 */
const SECONDS_TO_BE_SEEN = 3;

export function renewGoods(player: Player): void {
  if (player.now % RESTOCKED_EVERY < SECONDS_TO_BE_SEEN) return;
  if (renewed(player).times >= RENEWALS) refuse(Code.REACH_LIMIT);
  pay(player, { id: resources.gold, count: RENEWAL_GOLD });
  renewed(player).times++;
  const { delivery, renewals } = stockOf(player);
  Object.assign(lastStock(player), newStock(delivery, renewals + 1));
}
