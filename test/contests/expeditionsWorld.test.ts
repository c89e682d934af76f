// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { deeds, did } from '../../world/deeds.ts';
import { crusade } from '../../world/features/contests/crusade.ts';
import { route } from '../../world/features/contests/trade.ts';
import { career } from '../../world/features/home/career.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { count, owned, resources } from '../../world/features/items/purse.ts';
import { newcomer, wait } from '../world/newcomer.ts';
import { grow } from './expeditions.ts';

function grown(means?: number) {
  const client = newcomer();
  client.world.happen(() => grow(client.player, means));
  return client;
}

test('what is not open, not next or not affordable is refused and costs nothing', () => {
  const young = newcomer();
  expect(young.ask(Action.TRADE, { placeID: 1 }).code).toBe(Code.LEVEL_NO_ENOUGH);
  expect(young.ask(Action.AGGRESS, { enemyID: 1 }).code).toBe(Code.NO_DONE);

  const client = grown();
  const { player } = client;
  client.ask(Action.TRADE, { placeID: 1 });
  client.ask(Action.AGGRESS, { enemyID: 1 });
  const before = { ...owned(player) };
  const answers = [
    client.ask(Action.TRADE, { placeID: 1 }),
    client.ask(Action.AGGRESS, { enemyID: 1 }),
    client.ask(Action.TRADE_ONE_KEY, { placeID: 5 }),
    client.ask(Action.AGGRESS_ONE_KEY, { batch: 5 }),
  ];
  expect(answers.map(({ code }) => code)).toEqual([Code.ID_MISMATCH, Code.INVALID_ID, Code.NO_DONE, Code.NO_DONE]);
  expect([owned(player), route(player).place, crusade(player).wave]).toEqual([before, 2, 2]);
  // One point for the weakest enemy of the first wave, and three for the strongest one of the second.
  client.ask(Action.AGGRESS, { enemyID: 6 });
  client.ask(Action.AGGRESS_GET_RANK);
  expect(client.got(Response.AGGRESS_RANK)!.userRank!.myScore).toBe(4);
});

test('whoever has too little loses all of it, and the other side is as strong as before', () => {
  const client = grown(1000);
  client.ask(Action.TRADE, { placeID: 1 });
  expect(client.got(Response.TRADE_RESULT)).toMatchObject({ win: false, consumeCoins: 1000, rewards: [] });
  expect(client.got(Response.TRADE_DATA)).toBeUndefined();
  client.ask(Action.AGGRESS, { enemyID: 3 });
  expect(client.got(Response.AGGRESS_RESULT)).toMatchObject({ win: false, consumeSoldiers: 1000 });
  expect(client.got(Response.AGGRESS_DATA)).toBeUndefined();
  expect(client.ask(Action.TRADE, { placeID: 1 }).code).toBe(Code.COIN_NO_ENOUGH);
  expect(client.ask(Action.AGGRESS, { enemyID: 3 }).code).toBe(Code.SOLDIER_NO_ENOUGH);
});

test('fifty places open the one-key trade for good; a run costs what its single trades did, up to the last country', () => {
  const client = grown();
  const { player } = client;
  for (let placeID = 1; placeID <= 50; placeID++) client.ask(Action.TRADE, { placeID });
  const spent = deeds(player).coinSpent!;
  wait(client, 86_400);
  expect(client.got(Response.TRADE_DATA)?.place?.id).toBe(1);

  client.ask(Action.TRADE_ONE_KEY_GET_DATA, {});
  const { consumeCoins } = client.got(Response.TRADE_ONE_KEY_DATA)!;
  expect([consumeCoins.length, consumeCoins[49]]).toEqual([180, spent]);
  expect(client.ask(Action.TRADE_ONE_KEY, { placeID: 181 }).code).toBe(Code.COIN_NO_ENOUGH);
  client.ask(Action.TRADE_ONE_KEY, { placeID: 180 });
  expect(client.got(Response.TRADE_ONE_KEY_RESULT)).toMatchObject({ winNum: 180, score: 180, consumeCoins: consumeCoins[179] });
  expect([deeds(player).tradeWin, deeds(player).coinSpent]).toEqual([230, spent + consumeCoins[179]!]);
  expect(client.ask(Action.TRADE, { placeID: 181 }).code).toBe(Code.END);
  client.ask(Action.TRADE_GET_RANK, {});
  expect(client.got(Response.TRADE_RANK)?.userRank).toMatchObject({ myRank: 1, myScore: 230, users: { length: 1 } });
});

test('whoever has scored is told his place, also far below the list', () => {
  const client = grown();
  wait(client, 90 * 86_400);
  client.ask(Action.TRADE, { placeID: 1 });
  client.ask(Action.TRADE_GET_RANK, {});
  expect(client.got(Response.TRADE_RANK)!.userRank!.myRank).toBeGreaterThan(100);
});

test('a sweep reaches as far as the soldiers do, and its prizes arrive where they belong', () => {
  const client = grown(10_000_000);
  const { player } = client;
  client.world.happen(() => did(player, 'crusadeWin', 50));
  const learnt = () => Object.values(heroes(player)).reduce((sum, { bookExp, skillExp }) => sum + bookExp + skillExp, 0);
  const before = learnt();
  client.ask(Action.AGGRESS_ONE_KEY_GET_DATA, {});
  const { consumeSoldiers } = client.got(Response.AGGRESS_ONE_KEY_DATA)!;
  const waves = consumeSoldiers.length;
  expect(client.ask(Action.AGGRESS_ONE_KEY, { batch: waves + 1 }).code).toBe(Code.SOLDIER_NO_ENOUGH);

  vi.spyOn(Math, 'random').mockReturnValue(0);
  client.ask(Action.AGGRESS_ONE_KEY, { batch: waves });
  expect(client.got(Response.AGGRESS_DATA)).toMatchObject({ batch: waves + 1, enemies: { length: 3 }, oneKeyUnlocked: true });
  expect(client.got(Response.AGGRESS_ONE_KEY_RESULT)?.rewards[0]).toMatchObject({ id: itemID('缴获弯刀'), count: waves });
  expect([count(player, itemID('缴获弯刀')), learnt() - before]).toEqual([waves, 5 * waves]);
  expect(career(player).merit).toBe(client.got(Response.AGGRESS_ONE_KEY_RESULT)!.exp);
  expect(count(player, resources.soldier)).toBe(10_000_000 - consumeSoldiers.at(-1)!);
});

test('a run whose price was told before midnight is not sold after it, when it would begin at the first step', () => {
  const client = grown();
  const { player, world } = client;
  world.happen(() => did(player, 'crusadeWin', 50));
  for (let placeID = 1; placeID <= 50; placeID++) client.ask(Action.TRADE, { placeID });
  world.happen(() => (crusade(player).wave = 51));
  client.ask(Action.TRADE_ONE_KEY_GET_DATA, {});
  client.ask(Action.AGGRESS_ONE_KEY_GET_DATA, {});
  wait(client, 86_400);
  const before = { ...owned(player) };
  const yesterdays = [client.ask(Action.TRADE_ONE_KEY, { placeID: 51 }), client.ask(Action.AGGRESS_ONE_KEY, { batch: 51 })];
  expect([yesterdays.map(({ code }) => code), owned(player)]).toEqual([[Code.ID_MISMATCH, Code.ID_MISMATCH], before]);
});
