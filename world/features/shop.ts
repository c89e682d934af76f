import { shopItems, shopPacks } from '../../content/config/shop.ts';
import { endOfDay } from '../facts.ts';
import type { Feature } from '../feature.ts';
import { Moment } from '../records.ts';

export const shopFeature: Feature = {
  records: {
    storeData: (player) => ({
      storeItems: shopItems.map(({ id, itemID, gold, perDay, vipLevel }) => ({
        id,
        itemId: itemID,
        gold,
        vipLevel,
        buyCount: perDay,
      })),
      storeGifts: shopPacks.map(({ id, name, gold, perWeek, vipLevel, items }) => ({
        id,
        name,
        price: gold,
        buyCount: perWeek,
        items,
        vipLevel,
      })),
      remainTime: new Moment(endOfDay(player.now)),
    }),
  },
};
