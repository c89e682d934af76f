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

/** Which goods lie there follows from the delivery and from how often it was renewed. */
function stockOf(player: Player) {
  const delivery = Math.floor(player.now / RESTOCKED_EVERY);
  return lastStock(player).delivery === delivery ? lastStock(player) : newStock(delivery);
}

/** No number comes back with other goods: whoever has tapped the old ones buys nothing that he hasn't seen. */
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

/** Goods that have just come are new already. Who asks for new ones now means those before them. */
const SECONDS_TO_BE_SEEN = 3;

export function renewGoods(player: Player): void {
  if (player.now % RESTOCKED_EVERY < SECONDS_TO_BE_SEEN) return;
  if (renewed(player).times >= RENEWALS) refuse(Code.REACH_LIMIT);
  pay(player, { id: resources.gold, count: RENEWAL_GOLD });
  renewed(player).times++;
  const { delivery, renewals } = stockOf(player);
  Object.assign(lastStock(player), newStock(delivery, renewals + 1));
}
