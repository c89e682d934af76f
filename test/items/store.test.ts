import { beforeEach, expect, test } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { StoreCommand } from '../../src/items/StoreCommand.ts';
import { StoreProxy } from '../../src/items/StoreProxy.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { count, receive, resources } from '../../world/features/items/purse.ts';
import { later, shows, tap } from '../screen.ts';
import { type Played, played } from '../played.ts';

let game: Played;

beforeEach(async () => {
  game = await played();
  sendNotification(SceneCommand.SHOW_STORE);
  await later(0);
});

const push = (data: object): void =>
  sendNotification(StoreCommand.STORE_DATA_RESP, { storeItems: [], storeGifts: [], remainTime: null, clear: null, ...data });

test('what may not be bought costs nothing, and each purchase counts', async () => {
  const { player, world } = game;
  const bought = (): number => count(player, itemID('挑战书'));
  tap('购买');
  await later(350);
  expect([shows('限购数: 9'), bought(), shows('50')]).toEqual([true, 1, true]);
  push({ storeItems: [{ id: 1, vipLevel: 3 }] });
  tap('购买');
  push({ storeItems: [{ id: 1, vipLevel: -1, buyCount: 0 }] });
  tap('购买');
  push({ storeItems: [{ id: 1, buyCount: -1, gold: 51 }] });
  tap('购买');
  expect(['达到VIP3才可购买', '已达购买上限', '元宝不足'].map(shows)).toEqual([true, true, true]);
  expect([bought(), count(player, resources.gold)]).toEqual([1, 50]);

  // If the server refuses a purchase, the player is told why.
  world.happen(() => void receive(player, { id: resources.gold, count: 1 }));
  game.way.isSlow = true;
  world.happen(() => void (player.facts['owned'] = { [resources.gold]: 0 }));
  tap('购买');
  game.way.arrive();
  await later(0);
  expect(shows('购买失败，元宝不足')).toBe(true);
});

test('who taps again while the answer is late buys one piece', async () => {
  game.way.isSlow = true;
  tap('购买');
  tap('购买');
  game.way.arrive();
  await later(200);
  tap('购买');
  expect([shows('限购数: 9'), count(game.player, itemID('挑战书'))]).toEqual([true, 1]);
  await later(150);
  tap('购买');
  expect(count(game.player, itemID('挑战书'))).toBe(2);
});

test('a finger that was on its way when a late answer came buys nothing; whoever has seen that may buy more', async () => {
  game.way.isSlow = true;
  tap('购买');
  await later(600);
  game.way.arrive();
  const pieces = [];
  for (const ms of [50, 199, 1]) {
    await later(ms);
    tap('购买');
    pieces.push(count(game.player, itemID('挑战书')));
  }
  expect(pieces).toEqual([1, 1, 2]);
});

test('gift packs run out of time, and a push that ends them says nothing else', async () => {
  const store = retrieveProxy(StoreProxy);
  const items = store.data!.storeItems.length;
  push({ storeGifts: [{ id: 99, name: '试作包', price: 1, buyCount: -1, items: [], vipLevel: 0 }], remainTime: 2 });
  tap('优惠礼包');
  await later(1000);
  expect(shows('距离结束: 00:00:01')).toBe(true);
  await later(5000);
  expect(shows('距离结束: 00:00:00')).toBe(true);

  push({ clear: true, storeItems: [{ id: 500, itemId: 1 }], storeGifts: [{ id: 100 }] });
  expect(shows('暂无特惠礼包活动 请等待官方开启')).toBe(true);
  expect([store.data!.storeItems.length, store.data!.storeGifts]).toEqual([items, []]);
  push({
    storeItems: [
      { id: 1, clear: true },
      { id: 501, clear: true },
    ],
  });
  expect(store.data!.storeItems.map(({ id }) => id).slice(0, 2)).toEqual([2, 3]);
});
